/** Where the keyboard goes on when what had the focus is gone, and what becomes of what it typed. */

import { focusPressed } from './pressed';

/** Whoever comes back goes on where the screen was left. A new one has what Page Down scrolls: a page, else the body. */
export function focusScreen(screen: HTMLElement | undefined): void {
  if (screen && !focusPressed(screen))
    focusFirst([...screen.querySelectorAll('.html.fill'), screen.querySelector('.body')]);
}

/** Gives the focus back to an element, else to what has taken its place or stands nearest, else to the screen. */
export function restoreFocus(before: Element | null, screen: HTMLElement | undefined): void {
  if (isReachable(document.activeElement)) return;
  const itemId = before?.closest<HTMLElement>('[data-item]')?.dataset.item ?? '';
  const anew = screen?.querySelectorAll(`[data-item="${CSS.escape(itemId)}"]`) ?? [];
  if (!focusFirst([before, ...anew]) && !focusFirst(around(before))) focusScreen(screen);
}

/** What is near lies within one of these. */
const edges = '.body, .middle, .screen, :root';

/**
 * Buttons, from the nearest group outwards, first those that come next: one before it may lead back. Never a text field:
 * on a phone it would bring up the keyboard.
 */
function* around(lost: Element | null): Generator<Element> {
  for (let group = lost?.parentElement; group && !group.matches(edges); group = group.parentElement) {
    const near = [...group.querySelectorAll('button:not([tabindex="-1"]), .lines:not(:has(button))')];
    yield* near.filter((one) => lost && lost.compareDocumentPosition(one) & Node.DOCUMENT_POSITION_FOLLOWING);
    yield* near;
  }
}

/** What has just been hidden, dimmed or made inert may hold the focus a moment longer. */
const isReachable = (element: Element | null | undefined): element is HTMLElement =>
  element instanceof HTMLElement &&
  element !== document.body &&
  element.checkVisibility() &&
  !element.matches(':disabled, [inert], [inert] *');

function focusFirst(candidates: Iterable<Element | null | undefined>): boolean {
  for (const candidate of candidates) {
    if (!isReachable(candidate)) continue;
    candidate.focus({ preventScroll: true });
    if (document.activeElement === candidate) return true;
  }
  return false;
}

/** A field raises its change when it is left. This is for the ways out that leave the focus where it is. */
export function finishTyping(): void {
  const field = document.activeElement;
  if (field?.matches(':read-write')) field.dispatchEvent(new Event('change'));
}
