import { glyphs } from '../glyphs';

type Content = Node | string | undefined | false;

/** An element with classes, attributes and content. Texts become text, never markup. */
export function element<K extends keyof HTMLElementTagNameMap>(
  tag: K,
  className = '',
  attributes: Record<string, string | number | boolean | undefined> = {},
  ...content: Content[]
): HTMLElementTagNameMap[K] {
  const made = document.createElement(tag);
  if (className) made.className = className;
  for (const name in attributes) {
    const value = attributes[name];
    if (value === true) made.setAttribute(name, '');
    else if (value !== undefined && value !== false) made.setAttribute(name, String(value));
  }
  for (const part of content) if (part !== undefined && part !== false) made.append(part);
  return made;
}

/** A text; or the same at length and in brief, of which the style sheet shows what the window has room for. */
export type Wording = string | readonly [atLength: string, inBrief: string];

export function write(holder: HTMLElement, wording: Wording): void {
  if (typeof wording === 'string') {
    holder.textContent = wording;
    return;
  }
  const [atLength, inBrief] = wording;
  holder.replaceChildren(element('span', 'at-length', {}, atLength), element('span', 'in-brief', {}, inBrief));
}

/** The picture of an icon's name; nothing for a name without picture. */
export function glyph(name: string | undefined): SVGSVGElement | undefined {
  const path = name && Object.hasOwn(glyphs, name) ? glyphs[name] : undefined;
  if (!path) return undefined;
  const svg = document.createElementNS('http://www.w3.org/2000/svg', 'svg');
  svg.setAttribute('viewBox', '0 0 512 512');
  svg.setAttribute('class', 'glyph');
  svg.setAttribute('aria-hidden', 'true');
  const drawn = document.createElementNS(svg.namespaceURI as 'http://www.w3.org/2000/svg', 'path');
  drawn.setAttribute('d', path);
  svg.append(drawn);
  return svg;
}

let lastId = 0;
/** An id of its own, to tie a label to its control. */
export const uniqueId = (): string => `ui${++lastId}`;

/** What a piece of HTML says. Its pictures are not loaded. */
export function wordsIn(html: string): string {
  const holder = document.createElement('template');
  holder.innerHTML = html;
  return wordsOf(holder.content);
}

/** What an element says, with a space between its parts. A sign of the icon font says its name, not its letter. */
export function wordsOf(parent: Node): string {
  const spaced = (node: Node): string => {
    if (node instanceof Text) return node.data;
    if (node instanceof Element && node.matches('[role=img], [aria-hidden=true]')) return node.ariaLabel ?? '';
    return [...node.childNodes].map(spaced).join(' ');
  };
  return spaced(parent).replace(/\s+/g, ' ').trim();
}

/** The name of a button that stands in many lines: what it does, and to what. */
export const nameWith = (action: string, subject: string): string => (subject ? `${action}, ${subject}` : action);

/** The element itself if it scrolls, else the nearest one around it that does. */
export function scrollerOf(inner: HTMLElement): HTMLElement {
  let at = inner;
  while (at.parentElement && getComputedStyle(at).overflowY !== 'auto') at = at.parentElement;
  return at;
}
