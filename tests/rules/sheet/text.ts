/** What a reader sees of a piece of the page. */
export const textOf = (html: string) => html.replaceAll(/<[^>]*>/g, '').trim();
