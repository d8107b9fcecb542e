/** A gesture counts once, and only for what the player saw. */

type Place = Element | string | undefined;

/** Screens go by their names: one that was built anew is the same to the player. */
function placeOf(target: Element): Place {
  return target.closest('dialog') ?? target.closest<HTMLElement>('[data-screen]')?.dataset.screen;
}

const rowOf = (target: Element) => target.closest<HTMLElement>('[data-id]');

interface Tap {
  x: number;
  y: number;
  place: Place;
  row: string | undefined;
}

let lastTap: Tap | undefined;

/**
 * The second tap of a double tap is not meant for the screen, the question or the row that the first one brought up,
 * nor to press a button again.
 */
function isLeftOver(target: Element, first: Tap | undefined): boolean {
  if (!first || placeOf(target) !== first.place) return true;
  const liesUnderBoth = (part: Element | null) => part?.contains(document.elementFromPoint(first.x, first.y)) ?? false;
  const row = rowOf(target);
  if (liesUnderBoth(row) && row?.dataset.id !== first.row) return true;
  return liesUnderBoth(target.closest('.button:not([data-repeats])'));
}

function dropStrayTap(event: MouseEvent): void {
  const { target, detail, x, y } = event;
  if (!(target instanceof Element)) return;
  const before = lastTap;
  lastTap = { x, y, place: placeOf(target), row: rowOf(target)?.dataset.id };
  // What was masked, covered or closed keeps the focus until the next frame, and a key would press it again.
  const isOutOfReach = target.closest('[inert], dialog:not([open])') !== null;
  if (isOutOfReach || (detail === 2 && isLeftOver(target, before))) drop(event);
}

/** A key that is held would press one button after the other, as the focus moves on, or leave all screens at once. */
function dropHeldKey(event: KeyboardEvent): void {
  const { key, repeat, target } = event;
  if (repeat && (key === 'Escape' || (key === 'Enter' && !(target instanceof HTMLTextAreaElement)))) drop(event);
}

function drop(event: Event): void {
  event.preventDefault();
  event.stopPropagation();
}

export function dropStrayGestures(): void {
  addEventListener('click', dropStrayTap, { capture: true });
  addEventListener('keydown', dropHeldKey, { capture: true });
}
