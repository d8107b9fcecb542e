import { Control, type ControlOptions } from './control';
import { element, uniqueId } from './element';

/** What a field can hold; undefined is nothing. */
export type Value = string | number | boolean | undefined;

export interface FieldOptions extends ControlOptions {
  label?: string;
  /** Read out where there is no label. */
  name?: string;
}

/** A line with a label at the left and a control at the right. */
export abstract class Field extends Control {
  private readonly words: HTMLLabelElement;
  private spoken: string | undefined;
  private named: HTMLElement | undefined;

  /**
   * @param native the element that the user acts on
   * @param shown what stands at the right of the line, when that is more than the native element
   */
  constructor(options: FieldOptions, look: string, native: HTMLElement, shown: HTMLElement = native) {
    const words = element('label', 'words', { id: uniqueId() }, options.label);
    super(element('div', `line ${look}`, {}, words, shown), options, shown === native ? native : shown);
    this.words = words;
    this.spoken = options.name;
    this.giveNameTo(native);
  }

  /** Ties the label to the element that the user acts on. It names it also where a style sheet hides it. */
  protected giveNameTo(native: HTMLElement): void {
    for (const tie of ['aria-label', 'aria-labelledby']) this.named?.removeAttribute(tie);
    this.named = native;
    native.id ||= uniqueId();
    this.words.htmlFor = native.id;
    if (this.spoken) native.ariaLabel = this.spoken;
    else native.setAttribute('aria-labelledby', this.words.id);
  }

  /** What is read out for it. */
  get name(): string {
    return this.spoken ?? this.label;
  }
  set name(name: string) {
    this.spoken = name;
    if (this.named) this.giveNameTo(this.named);
    this.renamed();
  }

  /** For the fields whose parts are named after them. */
  protected renamed(): void {}

  abstract get value(): Value;
  abstract set value(value: Value);

  get label(): string {
    return this.words.textContent;
  }
  set label(label: string) {
    this.words.textContent = label;
    this.renamed();
  }

  /** Stands out as something to look at: too expensive, of the wrong size. */
  get marked(): boolean {
    return this.element.classList.contains('marked');
  }
  set marked(marked: boolean) {
    this.element.classList.toggle('marked', marked);
  }
}

/** Stored values come as numbers or as texts: 2 and "2" are the same option. */
export const sameValue = (a: Value, b: Value): boolean =>
  a === b || (a !== undefined && b !== undefined && String(a) === String(b));
