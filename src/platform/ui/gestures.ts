/** A gesture counts once, and only for what the player saw. */

type Place = Element | string | undefined;

/** Screens go by their names: one that was built anew is the same to the player. */
function placeOf(target: Element): Place {
  return target.closest('dialog') ?? target.closest<HTMLElement>('[data-screen]')?.dataset.screen;
}

let lastTapped: Place;

function dropStrayTap(event: MouseEvent): void {
  const { target, detail } = event;
  if (!(target instanceof Element)) return;
  const before = lastTapped;
  lastTapped = placeOf(target);
  // The second tap of a double tap is not meant for the screen or the question that the first one brought up.
  const isLeftOver = detail === 2 && lastTapped !== before;
  // What was masked, covered or closed keeps the focus until the next frame, and a key would press it again.
  const isOutOfReach = target.closest('[inert], dialog:not([open])') !== null;
  if (isLeftOver || isOutOfReach) drop(event);
}

/** A key that is held would press one button after the other, as the focus moves on. */
function dropHeldKey(event: KeyboardEvent): void {
  if (event.repeat && event.key === 'Enter' && !(event.target instanceof HTMLTextAreaElement)) drop(event);
}

function drop(event: Event): void {
  event.preventDefault();
  event.stopPropagation();
}

export function dropStrayGestures(): void {
  addEventListener('click', dropStrayTap, { capture: true });
  addEventListener('keydown', dropHeldKey, { capture: true });
}
