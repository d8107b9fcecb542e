/** The buttons that the keyboard pressed on each screen: whoever comes back to a screen goes on where it was left. */

/** By the names of the screens, the latest last. A screen that is built anew is the same to the player. */
const pressed = new Map<string, string[]>();
/** One that opened a strip of commands is there when the command itself is not. */
const remembered = 2;

const signOf = (button: Element) =>
  [
    button.closest<HTMLElement>('[data-item]')?.dataset.item,
    button.closest<HTMLElement>('[data-id]')?.dataset.id,
    button.className,
    button.ariaLabel ?? button.textContent,
  ].join('|');

export function notePress({ target, detail }: MouseEvent): void {
  const button = (target as Element).closest('button');
  const name = button?.closest<HTMLElement>('.stage > [data-screen]')?.dataset.screen;
  if (!button || !name || detail !== 0 || button.matches('.back')) return;
  const sign = signOf(button);
  const others = (pressed.get(name) ?? []).filter((other) => other !== sign);
  pressed.set(name, [...others, sign].slice(-remembered));
}

/** The screen that the player has just come back to. */
let resumed: HTMLElement | undefined;

export function noteEntry(screen: HTMLElement, isBack: boolean): void {
  resumed = isBack ? screen : undefined;
  if (!isBack) pressed.delete(screen.dataset.screen ?? '');
}

/** Coming back, puts the focus on the button that was pressed last and is in sight. False where there is none. */
export function focusPressed(screen: HTMLElement | undefined): boolean {
  if (!screen || screen !== resumed) return false;
  const signs = pressed.get(screen.dataset.screen ?? '')?.toReversed() ?? [];
  const buttons = signs.length > 0 ? [...screen.querySelectorAll('button')] : [];
  const isFocused = signs.some((sign) => {
    const button = buttons.find((one) => signOf(one) === sign);
    button?.focus({ preventScroll: true });
    return button !== undefined && document.activeElement === button;
  });
  // Beneath the mask nothing takes the focus yet.
  if (isFocused) resumed = undefined;
  return isFocused;
}
