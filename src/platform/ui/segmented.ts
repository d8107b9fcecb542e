/*
 * A row of buttons that acts as one field, its value being that of the pressed button. The pressed
 * state lives in the buttons alone and is searched for when needed. Taps and assigned values go
 * through the same change, which raises the event; the first value and a release only set the
 * buttons.
 */
import { Button, type ButtonOptions } from './button';
import { element } from './element';
import type { EventName } from './event-name';
import { Field, type FieldOptions, sameValue, type Value } from './field';
import { Strip } from './strip';

interface SegmentOptions extends ButtonOptions {
  value: string | number;
}

export interface SegmentedOptions extends FieldOptions {
  buttons: SegmentOptions[];
  value?: string | number;
  /** A tap on the pressed button releases it, without an event. */
  releasable?: boolean;
  /** The sections of a page, in a strip that can be swiped. */
  strip?: boolean;
  press?: EventName;
}

/** Buttons of which one at most is pressed. */
export class Segmented extends Field {
  readonly buttons: readonly Button[];
  private readonly strip: Strip | undefined;

  constructor(private readonly options: SegmentedOptions) {
    const buttons = options.buttons.map((segment) => new Button({ pressed: false, ...segment }));
    const group = element('fieldset', 'segments', {}, ...buttons.map((button) => button.element));
    super(options, options.strip ? 'strip' : 'segmented', group);
    this.buttons = buttons;
    if (options.strip) this.strip = new Strip(this.element, group, '[aria-pressed="true"]');
    // The buttons and the strip are assigned before the first press below, which uses both.
    buttons.forEach((button, place) => {
      button.element.addEventListener('click', () => this.tap(place));
    });
    this.press(this.placeOf(options.value));
  }

  /** The value of the pressed button; undefined while none is pressed. */
  get value(): string | number | undefined {
    return this.options.buttons[this.pressedPlace]?.value;
  }
  set value(value: Value) {
    this.change(this.placeOf(value));
  }

  private get pressedPlace(): number {
    return this.buttons.findIndex((button) => button.pressed);
  }

  private placeOf(value: Value): number {
    return this.options.buttons.findIndex((segment) => sameValue(segment.value, value));
  }

  /**
   * With the second button pressed, a tap on the third moves the press there and raises the event.
   * Another tap on the third releases it if that is allowed, and otherwise does nothing.
   */
  private tap(place: number): void {
    if (place !== this.pressedPlace) this.change(place);
    else if (this.options.releasable) this.press(-1);
  }

  /**
   * Setting the value already held ends here, even where a tap would release it. An unknown value
   * has place -1: it releases the pressed button and raises nothing.
   */
  private change(place: number): void {
    if (place === this.pressedPlace) return;
    // Pressing comes first, so that the event carries the new value.
    this.press(place);
    if (place >= 0) this.raise(this.options.press, this.value, this);
  }

  private press(place: number): void {
    this.buttons.forEach((button, at) => {
      button.pressed = at === place;
    });
    // The strip finds the chosen button by its pressed state, so it is told once all buttons are
    // set.
    this.strip?.showChosen();
  }
}

export const segmented = (options: SegmentedOptions): Segmented => new Segmented(options);
