/** The buttons that the keyboard pressed on each screen: whoever comes back to a screen goes on where it was left. */

/** By the names of the screens, the latest last. A screen that is built anew is the same to the player. */
const pressed = new Map<string, Set<string>>();

/** The words of a row change with what it shows. */
const signOf = (button: Element) =>
  [
    button.closest<HTMLElement>('[data-item]')?.dataset.item,
    button.className,
    button.closest<HTMLElement>('[data-id]')?.dataset.id ?? button.ariaLabel ?? button.textContent,
  ].join('|');

export function notePress({ target, detail }: MouseEvent): void {
  const button = (target as Element).closest('button');
  const name = button?.closest<HTMLElement>('.stage > [data-screen]')?.dataset.screen;
  if (!button || !name || detail !== 0 || button.matches('.back')) return;
  const sign = signOf(button);
  const signs = pressed.get(name) ?? new Set();
  signs.delete(sign);
  pressed.set(name, signs.add(sign));
}

/** The screen that the player has just come back to. */
let resumed: HTMLElement | undefined;

export function noteEntry(screen: HTMLElement, isBack: boolean): void {
  resumed = isBack ? screen : undefined;
  if (!isBack) pressed.delete(screen.dataset.screen ?? '');
}

/** Coming back, puts the focus on the button that was pressed last and is in sight. False where there is none. */
export function focusPressed(screen: HTMLElement): boolean {
  const signs = pressed.get(screen.dataset.screen ?? '');
  if (screen !== resumed || !signs) return false;
  const inSight = [...screen.querySelectorAll<HTMLElement>('button:enabled')].filter((button) =>
    button.checkVisibility(),
  );
  const buttons = new Map(inSight.map((button) => [signOf(button), button]));
  const button = buttons.get([...signs].findLast((sign) => buttons.has(sign)) ?? '');
  button?.focus({ preventScroll: true });
  // Beneath the mask nothing takes the focus yet.
  const isFocused = button !== undefined && document.activeElement === button;
  if (isFocused) resumed = undefined;
  return isFocused;
}
