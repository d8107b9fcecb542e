/**
 * What is cut, overlaps or breaks inside a word on the screen or box in front. It runs in the page, so all that it needs
 * stands inside it.
 */
export function layoutFaults(): string[] {
  // Only the four sides are needed, so a plain object can take the place of a DOMRect, as the
  // trimmed lines of a text do.
  type Area = Pick<DOMRect, 'left' | 'right' | 'top' | 'bottom'>;
  /** Something that is seen, and what it moves with when the player scrolls. */
  type Piece = { owner: Element; name: string; area: Area; layer: Element };

  // Each of these is a piece as a whole, besides the texts inside it.
  const boxes = '.button, .input, .spinner, .yes-no > input, .disclose, .letters, img';
  /** Laid over other things on purpose. */
  const overlays = '.badge, .onward';
  /** The beginning of a text that is shown whole elsewhere. */
  const previews = '.attack small, .note small';
  // In CSS pixels, against rounding: with an edge at 100, a text that ends at 101 passes and one
  // that ends at 102 is cut.
  const leeway = 1.5;
  const leastToScrollIn = 44;

  // An open box goes before the screen, which lies beneath it.
  const front = document.querySelector('dialog[open]') ?? document.querySelector('.stage > .screen:not([inert])');
  if (!front) return ['nothing is shown'];
  // A set, since one text can be cut by several edges or on several lines.
  const faults = new Set<string>();
  const pieces: Piece[] = [];

  // Every piece walks up through its ancestors, so the same styles are asked for again and again.
  const styles = new Map<Element, CSSStyleDeclaration>();
  const styleOf = (element: Element) =>
    styles.get(element) ?? (styles.set(element, getComputedStyle(element)).get(element) as CSSStyleDeclaration);
  const nameOf = (element: Element, text = element.textContent || element.ariaLabel || element.className) =>
    `"${text.trim().slice(0, 30)}" (${element.closest<HTMLElement>('[data-item]')?.dataset.item ?? ''})`;
  const isWider = (inner: Area, outer: Area) => inner.left < outer.left - leeway || inner.right > outer.right + leeway;
  const isHigher = (inner: Area, outer: Area) => inner.top < outer.top - leeway || inner.bottom > outer.bottom + leeway;
  const scrolls = (overflow: string) => overflow === 'auto' || overflow === 'scroll';

  /** Beyond the edge of what scrolls nothing is lost; beyond any other edge that hides, it is. */
  function place(owner: Element, name: string, area: Area, within: Element | null): void {
    // The nearest ancestor that scrolls or sticks. Pieces of different layers may pass over each
    // other when the player scrolls.
    let layer: Element | undefined;
    let [movesAcross, movesDown] = [false, false];
    for (let outer = within; outer && !(movesAcross && movesDown); outer = outer.parentElement) {
      const { overflowX, overflowY, position } = styleOf(outer);
      if (position === 'sticky' || scrolls(overflowX) || scrolls(overflowY)) layer ??= outer;
      // Set before the edges are judged, so that a scroller does not cut in its own direction. A
      // list that scrolls down but hides across still cuts a name that is too wide.
      movesAcross ||= scrolls(overflowX);
      movesDown ||= scrolls(overflowY);
      // A text that runs out of a button is a fault even where the style lets it show.
      const isEdge = outer.matches('.button, .input');
      const cutsAcross = !movesAcross && (isEdge || overflowX !== 'visible');
      const cutsDown = !movesDown && (isEdge || overflowY !== 'visible');
      if (!cutsAcross && !cutsDown) continue;
      const edges = outer.getBoundingClientRect();
      if ((cutsAcross && isWider(area, edges)) || (cutsDown && isHigher(area, edges))) faults.add(`cut: ${name}`);
    }
    pieces.push({ owner, name, area, layer: styleOf(owner).position === 'sticky' ? owner : (layer ?? document.body) });
  }

  function readText(text: Text, owner: Element): void {
    // A range gives one rectangle for each line of the text; the element would give only its whole
    // box.
    const range = new Range();
    range.selectNode(text);
    const lines = [...range.getClientRects()].filter(({ width }) => width > 0);
    for (const { left, right, top, bottom, height } of lines) {
      // The box of a line is higher than its letters.
      const letters = { left, right, top: top + height / 5, bottom: bottom - height / 5 };
      place(owner, nameOf(owner, text.data), letters, owner);
    }
    // A text on one line has no broken word.
    if (lines.length < 2) return;
    // Hyphens and apostrophes end a word here, so a line may break after the hyphen of
    // "two-handed".
    for (const { 0: word, index } of text.data.matchAll(/[\p{L}\d]{2,}/gu)) {
      range.setStart(text, index);
      range.setEnd(text, index + word.length);
      // A word whose parts have different tops stands on more than one line.
      const parts = [...range.getClientRects()].filter(({ width }) => width > 0);
      if (new Set(parts.map(({ top }) => top)).size > 1) faults.add(`broken: ${nameOf(owner, word)}`);
    }
  }

  function read(element: Element): void {
    const { display, visibility, overflowY, clipPath } = styleOf(element);
    if (display === 'none' || visibility === 'hidden' || element.matches(`${overlays}, ${previews}, select, svg`))
      return;
    const isOnlyReadOut = clipPath === 'inset(50%)';
    if (isOnlyReadOut) return;
    const area = element.getBoundingClientRect();
    // Long lists and pages that are turned are read as far as they are in the window.
    if (element.matches('.block') && display !== 'contents' && (area.top > innerHeight || area.bottom < 0)) return;
    if (element.matches('.carousel > *') && (area.left >= innerWidth - leeway || area.right <= leeway)) return;
    const isScrolling = scrolls(overflowY) && element.scrollHeight > element.clientHeight + leeway;
    if (isScrolling && area.height < leastToScrollIn) faults.add(`no room: ${nameOf(element)}`);
    // The search for edges begins at the parent, as an element cannot be cut by itself; a text
    // begins at its owner.
    if (isScrolling || element.matches(boxes)) place(element, nameOf(element), area, element.parentElement);
    // The value of an input is no text node, so the loop over the children would miss it.
    if (element instanceof HTMLInputElement && element.scrollWidth > element.clientWidth + leeway) {
      const isTyped = element.matches('.text > :read-write');
      if (!isTyped) faults.add(`cut: ${nameOf(element, element.value)}`);
    }
    if (element.matches('textarea, .letters')) return;
    for (const child of element.childNodes) {
      if (child instanceof Element) read(child);
      else if (child instanceof Text && child.data.trim()) readText(child, element);
    }
  }

  read(front);
  // In order of their tops, the inner loop can stop at the first piece that begins beneath the
  // current one.
  pieces.sort((a, b) => a.area.top - b.area.top);
  for (const [at, a] of pieces.entries()) {
    for (let next = at + 1; next < pieces.length && pieces[next].area.top < a.area.bottom - leeway; next++) {
      const b = pieces[next];
      // Negative if they stand apart. From 10 to 50 and from 45 to 90 they share 5, which is more
      // than the leeway.
      const across = Math.min(a.area.right, b.area.right) - Math.max(a.area.left, b.area.left);
      // A button and its label belong together, and so do two lines of one text, since an element
      // contains itself.
      const isPart = a.owner.contains(b.owner) || b.owner.contains(a.owner);
      if (across > leeway && a.layer === b.layer && !isPart) faults.add(`overlap: ${a.name} and ${b.name}`);
    }
  }
  return [...faults];
}
