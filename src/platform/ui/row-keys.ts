/** The keyboard in a list: it is one Tab stop, the arrows go through its rows, and typing a name leads to it. */

import { folded } from '../search';
import { scrollToLine } from './blocks';

/** The rows of a list. Each is a button, or holds some, and has its place as `data-index`. */
export interface Walked {
  count: () => number;
  /** Writes the row if need be. */
  rowAt: (index: number) => HTMLElement | undefined;
  nameAt: (index: number) => string;
}

/** Letters that follow each other within this time, in milliseconds, are one name. */
const typingPause = 1000;
const rowsInPage = 10;

const buttonsOf = (row: HTMLElement | undefined): HTMLElement[] =>
  !row ? [] : row.matches('button') ? [row] : [...row.querySelectorAll('button')].filter(isVisible);
const isVisible = (button: HTMLElement) => getComputedStyle(button).visibility !== 'hidden';

/** Where the focus is in a list: in which row, and on which of its buttons. */
export interface Spot {
  index: number;
  button: number;
}

export class RowKeys {
  private stop: HTMLElement | undefined;
  private typed = '';
  private typedAt = 0;

  constructor(
    private readonly parent: HTMLElement,
    private readonly rows: Walked,
  ) {
    parent.addEventListener('focusin', ({ target }) => {
      if (target instanceof HTMLButtonElement) this.moveStop(target);
    });
    parent.addEventListener('keydown', (event) => {
      const { spot } = this;
      if (!spot || event.ctrlKey || event.metaKey || event.altKey) return;
      const next = this.leadsTo(event, spot);
      if (!next) return;
      event.preventDefault();
      scrollToLine(this.focus(next), 'nearest');
    });
  }

  /** None while the focus is elsewhere. */
  get spot(): Spot | undefined {
    return this.spotOf(document.activeElement as HTMLElement);
  }

  /** Where Tab leads to. */
  get entry(): Spot | undefined {
    return this.stop && this.spotOf(this.stop);
  }

  private spotOf(button: HTMLElement): Spot | undefined {
    const row = this.parent.contains(button) ? button.closest<HTMLElement>('[data-index]') : null;
    return row ? { index: Number(row.dataset.index), button: buttonsOf(row).indexOf(button) } : undefined;
  }

  /** Makes a row the one that Tab leads to. */
  enterAt(index: number, button = 0): void {
    const row = this.rows.rowAt(index);
    this.moveStop((button > 0 ? buttonsOf(row)[button] : row?.querySelector('button')) ?? row);
  }

  /** Puts the focus on the nearest button that there is, without scrolling. */
  focus({ index, button }: Spot): HTMLElement | undefined {
    const buttons = buttonsOf(this.rows.rowAt(Math.max(0, Math.min(index, this.rows.count() - 1))));
    const nearest = buttons.at(button) ?? buttons[0];
    nearest?.focus({ preventScroll: true });
    return nearest;
  }

  private moveStop(stop: HTMLElement | undefined): void {
    if (this.stop) this.stop.tabIndex = -1;
    if (stop) stop.tabIndex = 0;
    this.stop = stop;
  }

  private leadsTo({ key, timeStamp }: KeyboardEvent, spot: Spot): Spot | undefined {
    const { index, button } = spot;
    const last = this.rows.count() - 1;
    const isLetter = key.length === 1;
    if (timeStamp - this.typedAt > typingPause || !(isLetter || key === 'Shift' || key === 'Dead')) this.typed = '';
    switch (key) {
      case 'ArrowDown':
        return { index: this.inNextLine(index, 1), button };
      case 'ArrowUp':
        return { index: this.inNextLine(index, -1), button };
      case 'ArrowRight':
        if (button + 1 < buttonsOf(this.rows.rowAt(index)).length) return { index, button: button + 1 };
        return this.isBeside(index, index + 1) ? { index: index + 1, button: 0 } : spot;
      case 'ArrowLeft':
        if (button > 0) return { index, button: button - 1 };
        return this.isBeside(index, index - 1) ? { index: index - 1, button: -1 } : spot;
      case 'PageDown':
        return { index: index + rowsInPage, button };
      case 'PageUp':
        return { index: index - rowsInPage, button };
      case 'Home':
        return { index: 0, button };
      case 'End':
        return { index: last, button };
    }
    // A blank that begins no name presses the button.
    if (!isLetter || (key === ' ' && this.typed === '')) return undefined;
    this.typed += folded(key);
    this.typedAt = timeStamp;
    return { index: this.typedRow(index) ?? index, button };
  }

  /** The row whose name begins as typed. A letter that is repeated leads through its rows, unless a name begins so. */
  private typedRow(index: number): number | undefined {
    const { typed } = this;
    const [letter] = typed;
    const named = typed === letter ? undefined : this.named(typed, index);
    return named ?? (typed === letter.repeat(typed.length) ? this.named(letter, index + 1) : undefined);
  }

  private isBeside(index: number, other: number): boolean {
    const [one, two] = [index, other].map((at) => this.rows.rowAt(at)?.getBoundingClientRect());
    return one !== undefined && two !== undefined && Math.abs(one.top - two.top) < 1 && one.left !== two.left;
  }

  /** The row below or above; where there are two columns, the one in the same column. */
  private inNextLine(index: number, step: 1 | -1): number {
    const leftOf = (at: number) => this.rows.rowAt(at)?.getBoundingClientRect().left;
    const next = index + (this.isBeside(index, index + step) ? 2 : 1) * step;
    return leftOf(next) !== leftOf(index) && leftOf(next + step) === leftOf(index) && this.isBeside(next, next + step)
      ? next + step
      : next;
  }

  /** The first row from there on, and then from the top, whose name begins so. */
  private named(beginning: string, from: number): number | undefined {
    const count = this.rows.count();
    for (let tried = 0; tried < count; tried++) {
      const index = (from + tried) % count;
      if (folded(this.rows.nameAt(index)).startsWith(beginning)) return index;
    }
    return undefined;
  }
}
