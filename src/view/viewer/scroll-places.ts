import type { Control } from '../../platform/ui';

/** How far down the pages of the character were read, by their item ids. */
const places = new Map<string, number>();

/** Scrolls to where the page was left when it was last on the screen, and notes from now on where it is. */
export function resumePlace({ itemId, element }: Control): void {
  const place = places.get(itemId);
  if (place) element.scrollTop = place;
  element.addEventListener('scroll', () => places.set(itemId, element.scrollTop), { passive: true });
}

export function forgetPlaces(): void {
  places.clear();
}
