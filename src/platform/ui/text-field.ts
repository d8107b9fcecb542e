/*
 * Wraps a text input or textarea and raises `change` when its value differs from the last one
 * known. A value set from code becomes that last one and raises no event. `NumberField` reuses
 * this but reads the text as a number, and the functions at the end choose the input, its look and
 * the event it listens to.
 */
import { device } from '../device';
import { typedNumber } from '../typed-number';
import { element } from './element';
import type { EventName } from './event-name';
import { Field, type FieldOptions, type Value } from './field';
import { sayFigure } from './status';
import { uiTexts } from './texts';

export interface TextOptions extends FieldOptions {
  value?: Value;
  placeholder?: string;
  readOnly?: boolean;
  change?: EventName;
}

export class TextField extends Field {
  private before: Value;

  constructor(
    options: TextOptions,
    look: string,
    protected readonly input: HTMLInputElement | HTMLTextAreaElement,
    changesAt: 'change' | 'input' = 'change',
  ) {
    super(options, look, input);
    input.placeholder = options.placeholder ?? '';
    input.readOnly = options.readOnly ?? false;
    this.value = options.value;
    input.addEventListener(changesAt, () => {
      const old = this.before;
      // In a `NumberField` these are numbers, so text rewritten to the same number raises nothing.
      this.before = this.value;
      if (this.before !== old) this.raise(options.change, this.before, old, this);
    });
  }

  get value(): Value {
    return this.input.value;
  }
  set value(value: Value) {
    const text = value === undefined ? '' : String(value);
    const isOnlyShown = this.input.readOnly || this.disabled;
    // The user cannot have typed this, so it is said aloud. The comparison must come before the
    // text is replaced.
    if (isOnlyShown && text !== this.input.value) sayFigure(this, text);
    this.input.value = text;
    this.before = this.value;
  }
}

export class NumberField extends TextField {
  /** A unit behind the number does not count: "1,200 XP". */
  override get value(): number | undefined {
    return typedNumber(this.input.value.replace(/\s*[a-z]+\s*$/i, ''));
  }
  /**
   * Overriding the getter alone would hide the inherited setter, so it is passed on here.
   */
  override set value(value: Value) {
    super.value = value;
  }
}

const singleLine = (type: string) => element('input', 'input', { type, autocomplete: 'off' });

export const textField = (options: TextOptions): TextField => new TextField(options, 'text', singleLine('text'));

export const textArea = (options: TextOptions): TextField =>
  new TextField(options, 'area', element('textarea', 'input', { rows: 5 }));

export function numberField(options: TextOptions): NumberField {
  const input = singleLine('text');
  // The digits that an iPhone offers for it have no minus.
  input.inputMode = device.system === 'iOS' ? 'text' : 'decimal';
  return new NumberField(options, 'text number', input);
}

/**
 * Listens to `input`, so `change` comes while typing, not when the field is left. The caller's
 * options are spread last and win over the two defaults.
 */
export const searchField = (options: TextOptions): TextField =>
  new TextField(
    { name: uiTexts.search, placeholder: uiTexts.search, ...options },
    'search',
    singleLine('search'),
    'input',
  );
