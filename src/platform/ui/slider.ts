/*
 * Shows a range input with its figure beside it. Moving the thumb rewrites the figure and raises
 * `drag`; letting go raises `change`, if the value differs from the one kept in `before`. Setting
 * the value or a bound from code raises neither.
 */
import { element } from './element';
import type { EventName } from './event-name';
import { Field, type FieldOptions, type Value } from './field';

export interface SliderOptions extends FieldOptions {
  value?: number;
  min?: number;
  max?: number;
  step?: number;
  /** Raised when the thumb is let go. */
  change?: EventName;
  /** Raised while the thumb moves. */
  drag?: EventName;
}

export class Slider extends Field {
  /**
   * The value at the last release or assignment. It stays put during a drag, so `drag` handlers
   * get the starting value as the old one.
   */
  private before = 0;
  private readonly input: HTMLInputElement;
  private readonly shown: HTMLOutputElement;

  constructor(options: SliderOptions) {
    const { min = 0, max = 100, step = 1 } = options;
    const input = element('input', '', { type: 'range', min, max, step });
    const shown = element('output');
    super(options, 'slide', input, element('fieldset', 'slider', {}, input, shown));
    this.input = input;
    this.shown = shown;
    this.value = options.value ?? min;
    input.addEventListener('input', () => {
      shown.value = input.value;
      this.raise(options.drag, this.value, this.before, this);
    });
    input.addEventListener('change', () => {
      const old = this.before;
      this.before = this.value;
      if (this.before !== old) this.raise(options.change, this.before, old, this);
    });
  }

  get value(): number {
    return Number(this.input.value);
  }
  set value(value: Value) {
    // What is no number, such as undefined, becomes 0.
    const given = String(Number(value) || 0);
    this.input.value = given;
    // Read back from the input, which clamps: with a maximum of 100, setting 130 keeps 100 here.
    this.before = this.value;
    // The thumb halts at the end of the range, but the figure may lie beyond.
    this.shown.value = given;
  }

  get min(): number {
    return Number(this.input.min);
  }
  set min(min: number) {
    this.input.min = String(min);
    // The browser may have moved the thumb to fit the new bound, so the figure and `before` are
    // set from it again.
    this.value = Number(this.input.value);
  }

  get max(): number {
    return Number(this.input.max);
  }
  set max(max: number) {
    this.input.max = String(max);
    this.value = Number(this.input.value);
  }
}

export const slider = (options: SliderOptions): Slider => new Slider(options);
