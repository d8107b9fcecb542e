import type { HtmlPanel } from '../platform/ui';

/** Writes a page anew. The part that is being read stays where it is, also when something above it comes or goes. */
export function rewrite(panel: HtmlPanel, html: string): void {
  const { element } = panel;
  const headings = () => [...element.querySelectorAll('h3')];
  const placeOf = (heading: Element) => heading.getBoundingClientRect().top - element.getBoundingClientRect().top;
  const read = headings().findLast((heading) => placeOf(heading) <= 0);
  const place = read && placeOf(read);
  panel.html = html;
  const same = headings().find((heading) => heading.textContent === read?.textContent);
  if (same && place !== undefined) element.scrollTop += placeOf(same) - place;
}
