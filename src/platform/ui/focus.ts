/** Where the keyboard goes on when what had the focus is gone, and what becomes of what it typed. */

/** What Page Down scrolls on a screen: its first page that is in sight, else its body. */
export function focusScreen(screen: HTMLElement | undefined): void {
  focusFirst([...(screen?.querySelectorAll('.html.fill') ?? []), screen?.querySelector('.body')]);
}

/** Gives the focus back to an element, else to what has taken its place on the screen, else to the screen. */
export function restoreFocus(before: Element | null, screen: HTMLElement | undefined): void {
  if (isReachable(document.activeElement)) return;
  const itemId = before?.closest<HTMLElement>('[data-item]')?.dataset.item ?? '';
  const anew = screen?.querySelectorAll(`[data-item="${CSS.escape(itemId)}"]`) ?? [];
  if (!focusFirst([before, ...anew])) focusScreen(screen);
}

/** What has just become inert may hold the focus a moment longer. */
const isReachable = (element: Element | null | undefined): element is HTMLElement =>
  element instanceof HTMLElement && element !== document.body && !element.closest('[inert]');

function focusFirst(candidates: (Element | null | undefined)[]): boolean {
  return candidates.some((candidate) => {
    if (!isReachable(candidate)) return false;
    candidate.focus({ preventScroll: true });
    return document.activeElement === candidate;
  });
}

/** A field raises its change when it is left. This is for the ways out that leave the focus where it is. */
export function finishTyping(): void {
  const field = document.activeElement;
  if (field?.matches(':read-write')) field.dispatchEvent(new Event('change'));
}
