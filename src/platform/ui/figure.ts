import { element } from './element';
import { Field, type FieldOptions, type Value } from './field';
import { sayFigure } from './status';

export interface FigureOptions extends FieldOptions {
  value?: Value;
}

/** What is worked out and cannot be changed: a price, a count, a name. It is never cut. */
export class Figure extends Field {
  private readonly output: HTMLOutputElement;

  constructor(options: FigureOptions) {
    const output = element('output', '', { 'aria-live': 'off' });
    super(options, 'figure', output);
    this.output = output;
    this.value = options.value;
  }

  get value(): string {
    return this.output.value;
  }
  set value(value: Value) {
    const text = String(value ?? '');
    if (text !== this.output.value) sayFigure(this, text);
    this.output.value = text;
  }
}

export const figure = (options: FigureOptions): Figure => new Figure(options);
