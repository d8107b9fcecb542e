/*
 * Keeps a number within a range and lets a player change it by buttons, arrow keys or typing.
 * These ways meet in `changeTo`, which refuses numbers that are too far out, stores the rest and
 * raises the events. Assigning `value`, `min` or `max` from code goes through the `value` setter
 * instead, which fits the number and raises nothing.
 */
import { typedNumber } from '../typed-number';
import { topDialog } from './dialog';
import { element, glyph, nameWith } from './element';
import type { EventName } from './event-name';
import { Field, type FieldOptions, type Value } from './field';
import { alertBox } from './messages';
import { fitted, type Range, stepped } from './range';
import { uiTexts } from './texts';

export interface SpinnerOptions extends FieldOptions, Range {
  value?: number;
  /** How far from 0 a player can take it where its range has no end. */
  limit?: number;
  up?: EventName;
  down?: EventName;
  /** Raised by steps in both directions, after `up` or `down`. */
  change?: EventName;
}

type Direction = 'up' | 'down';
const usualLimit = 999;
const holdDelay = 450;
const repeatDelay = 90;

/** A number with a button at each side. Holding a button repeats its step. */
export class Spinner extends Field {
  /**
   * The number that counts. The text in the input may differ from it while someone types, until
   * the input's `change` event.
   */
  private current = 0;
  private readonly range: Range;
  private readonly input: HTMLInputElement;
  private readonly steppers: Record<'less' | 'more', HTMLElement>;
  private readonly options: SpinnerOptions;

  constructor(options: SpinnerOptions) {
    // No minimum counts as -1 here, so that the keyboard offered can type a minus.
    const mayBeNegative = (options.min ?? -1) < 0;
    const input = element('input', '', {
      role: 'spinbutton',
      inputmode: mayBeNegative ? 'text' : 'decimal',
      autocomplete: 'off',
    });
    const less = element('button', 'less', { type: 'button', tabindex: -1 }, glyph('minus'));
    const more = element('button', 'more', { type: 'button', tabindex: -1 }, glyph('plus'));
    super(options, 'spin', input, element('fieldset', 'spinner', {}, less, input, more));
    this.input = input;
    this.steppers = { less, more };
    this.renamed();
    this.options = options;
    // A copy, so that later changes to the bounds leave the caller's options alone.
    this.range = { min: options.min, max: options.max, step: options.step, cycle: options.cycle };
    this.value = options.value ?? options.min ?? 0;
    this.stepsBy(less, 'down');
    this.stepsBy(more, 'up');
    input.addEventListener('change', () => this.take(typedNumber(input.value)));
    input.addEventListener('focus', () => input.select());
    input.addEventListener('keydown', (event) => {
      if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return;
      event.preventDefault();
      this.go(event.key === 'ArrowUp' ? 'up' : 'down');
    });
  }

  get value(): number {
    return this.current;
  }
  set value(value: Value) {
    this.current = fitted(Number(value) || 0, this.range);
    this.input.value = String(this.current);
    this.input.ariaValueNow = this.input.value;
  }

  get min(): number | undefined {
    return this.range.min;
  }
  set min(min: number | undefined) {
    this.range.min = min;
    this.value = this.current;
  }

  get max(): number | undefined {
    return this.range.max;
  }
  set max(max: number | undefined) {
    this.range.max = max;
    this.value = this.current;
  }

  get step(): number {
    return this.range.step ?? 1;
  }
  set step(step: number) {
    // Unlike a new bound, a new step leaves the current number as it is.
    this.range.step = step;
  }

  protected override renamed(): void {
    this.steppers.less.ariaLabel = nameWith(uiTexts.less, this.name);
    this.steppers.more.ariaLabel = nameWith(uiTexts.more, this.name);
  }

  private go(direction: Direction): void {
    this.changeTo(stepped(this.current, direction, this.range), direction);
  }

  private take(typed: number | undefined): void {
    // Text that gives no number falls back to the current one, and `changeTo` then writes that
    // over it.
    const value = fitted(typed ?? this.current, this.range);
    this.changeTo(value, value > this.current ? 'up' : 'down');
  }

  private isOutOfBounds(value: number): boolean {
    const end = value > 0 ? this.range.max : this.range.min;
    // Only a side without an end has this limit. A number that code has set beyond it widens it:
    // from 1500, with the usual 999, a player can go down to 1499 but not up to 1501.
    const farthest = Math.max(this.options.limit ?? usualLimit, Math.abs(this.current));
    return !Number.isFinite(end) && Math.abs(value) > farthest;
  }

  private changeTo(value: number, direction: Direction): void {
    if (this.isOutOfBounds(value)) {
      this.value = this.current;
      void alertBox(this.name, uiTexts.tooLarge);
      return;
    }
    // Compared before the setter overwrites `current`. The setter runs even for an equal number,
    // to replace what was typed.
    const changes = value !== this.current;
    this.value = value;
    if (!changes) return;
    this.raise(this.options[direction], value, direction, this);
    this.raise(this.options.change, value, direction, this);
  }

  /**
   * A hold takes its first step after 450 ms and then one about every 90: at 450, 540, 630 and so
   * on, until `stop` or until `repeat` finds the button out of use.
   */
  private stepsBy(button: HTMLElement, direction: Direction): void {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let repeated = false;
    const repeat = () => {
      // With no dialog open the left side is undefined, not false, so the button counts as
      // uncovered. A dialog that a step opens over it ends the repeating.
      const isCovered = topDialog()?.contains(button) === false;
      const isShown = button.getClientRects().length > 0;
      if (!isShown || this.disabled || isCovered) return;
      repeated = true;
      this.go(direction);
      timer = setTimeout(repeat, repeatDelay);
    };
    const stop = () => clearTimeout(timer);
    button.addEventListener('pointerdown', () => {
      stop();
      repeated = false;
      timer = setTimeout(repeat, holdDelay);
      // A button that was moved from under the finger does not hear it lift.
      for (const end of ['pointerup', 'pointercancel']) addEventListener(end, stop, { capture: true, once: true });
    });
    button.addEventListener('pointerleave', stop);
    button.addEventListener('click', () => {
      // The click that ends a hold must not add a step. A short tap, or a click made without a
      // pointer, steps here.
      if (!repeated) this.go(direction);
      repeated = false;
    });
    button.addEventListener('contextmenu', (event) => event.preventDefault());
  }
}

export const spinner = (options: SpinnerOptions): Spinner => new Spinner(options);
