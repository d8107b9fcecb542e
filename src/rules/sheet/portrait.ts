/** The picture at the head of a page. It is put in, and given its width, as text. */

/** Pictures come from the page itself or from the app's own files, never from elsewhere. */
const ownPicture = /^(data:image\/(png|jpeg|gif|webp);base64,[\w+/=]+|resources\/icons\/[\w ./'-]+)$/;

const attributes = (source: string) => `"${source}" alt=""`;

export function portrait(source: string, look = ''): string {
  return ownPicture.test(source) ? `<img src=${attributes(source)} style="width:20%;${look}"></img>` : '';
}

/** The page with another portrait. */
export function chgtAvatar(html: string, source: string): string {
  const shown = ownPicture.test(source) ? source : '';
  return html.replace(/(<img src=).*?(?= style=)/s, (_, start) => start + attributes(shown));
}

/** The page with its portrait in a width, in percent. The progress of a character takes the rest of the line. */
export function chgtTailleAvatar(html: string, width: number, ofAlly: boolean): string {
  const page = ofAlly ? html : withWidth(html, /(<progress .*?style="width:)[^%]*/s, 99 - width);
  return withWidth(page, /(<img src=.*? style="width:)[^%]*/s, width);
}

function withWidth(html: string, place: RegExp, width: number): string {
  return html.replace(place, (_, start) => start + Number(width.toFixed(2)));
}
