/*
 * Wraps a native checkbox input as a field and keeps the state in that input alone. A tap reaches
 * the handlers through the input's change event, an assignment through the value setter, and both
 * raise the same events.
 */
import { element } from './element';
import type { EventName } from './event-name';
import { Field, type FieldOptions, type Value } from './field';

export interface CheckboxOptions extends FieldOptions {
  value?: boolean;
  check?: EventName;
  uncheck?: EventName;
  /** Raised both ways, after `check` or `uncheck`. */
  change?: EventName;
}

/** Yes or no: a check box, or a toggle. */
export class Checkbox extends Field {
  private readonly input: HTMLInputElement;

  constructor(
    private readonly options: CheckboxOptions,
    look: 'check' | 'toggle',
  ) {
    const input = element('input', look, { type: 'checkbox', role: look === 'toggle' ? 'switch' : undefined });
    // Set on the input itself, before there is a listener, so the starting value raises no event.
    input.checked = options.value ?? false;
    super(options, 'yes-no', input);
    this.input = input;
    input.addEventListener('change', () => this.changed());
  }

  get value(): boolean {
    return this.input.checked;
  }
  set value(value: Value) {
    const checked = Boolean(value);
    if (checked === this.input.checked) return;
    this.input.checked = checked;
    // Browsers fire no change event when code sets checked, so the events are raised from here.
    this.changed();
  }

  private changed(): void {
    const { check, uncheck, change } = this.options;
    const { value } = this;
    this.raise(value ? check : uncheck, value, this);
    this.raise(change, value, this);
  }
}

export const checkbox = (options: CheckboxOptions): Checkbox => new Checkbox(options, 'check');
export const toggle = (options: CheckboxOptions): Checkbox => new Checkbox(options, 'toggle');
