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
  private readonly words: HTMLElement;

  /**
   * @param native the element that the user acts on
   * @param shown what stands at the right of the line, when that is more than the native element
   */
  constructor(options: FieldOptions, look: string, native: HTMLElement, shown: HTMLElement = native) {
    native.id ||= uniqueId();
    const words = element('label', 'words', { for: native.id }, options.label);
    if (options.name) native.ariaLabel = options.name;
    super(element('div', `line ${look}`, {}, words, shown), options, shown === native ? native : shown);
    this.words = words;
  }

  abstract get value(): Value;
  abstract set value(value: Value);

  get label(): string {
    return this.words.textContent;
  }
  set label(label: string) {
    this.words.textContent = label;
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
