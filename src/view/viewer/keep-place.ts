import type { HtmlPanel } from '../../platform/ui';

/**
 * Changes a page, or the room that it has. What is being read stays where it is, also when lines above it come or go.
 * A page that stood at its top stays there.
 */
export function keepPlace({ element }: HtmlPanel, change: () => void): void {
  if (element.scrollTop === 0) {
    change();
    return;
  }
  const placeOf = (block: Element) => block.getBoundingClientRect().top - element.getBoundingClientRect().top;
  const blocks = () =>
    [...element.querySelectorAll('.chapter > :not(.hit-points, .qualities), .qualities > *')].map((block) => ({
      text: block.textContent,
      place: placeOf(block),
    }));
  const inSight = blocks().filter(({ text, place }) => text !== '' && place >= 0);
  change();
  if (inSight.length === 0) return;
  const now = new Map(blocks().map(({ text, place }) => [text, place]));
  const kept = inSight.find(({ text }) => now.has(text));
  if (kept) element.scrollTop += (now.get(kept.text) ?? 0) - kept.place;
}
