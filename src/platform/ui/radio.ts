/*
 * A radio button as a field whose value is that of its whole group. The group is looked up in the
 * surrounding form at each use, so the radios share no object; the browser unchecks the others
 * when one is checked.
 */
import { controlsIn } from './control';
import { element } from './element';
import type { EventName } from './event-name';
import { Field, type FieldOptions, sameValue, type Value } from './field';

export interface RadioOptions extends FieldOptions {
  /** The radios of one group in one screen exclude each other, wherever they stand. */
  group: string;
  /** The group's value while this one is checked. */
  value: string | number;
  checked?: boolean;
  check?: EventName;
}

export class Radio extends Field {
  private readonly input: HTMLInputElement;

  constructor(private readonly options: RadioOptions) {
    const input = element('input', 'radio', { type: 'radio', name: options.group });
    input.checked = options.checked ?? false;
    super(options, 'yes-no', input);
    this.input = input;
    this.element.dataset.group = options.group;
    // The browser fires change for the user's choice only, not when code assigns checked, so the
    // setter below raises the event itself.
    input.addEventListener('change', () => this.raise(options.check, options.value, this));
  }

  /** The value of the whole group; undefined while none is checked. */
  get value(): string | number | undefined {
    return this.group.find((radio) => radio.checked)?.options.value;
  }
  /**
   * With radios 1, 2 and 3 and the first checked, setting 2 raises the second one's check event
   * with 2. Setting 9 matches none and unchecks them all without an event.
   */
  set value(value: Value) {
    const chosen = this.group.find((radio) => sameValue(radio.options.value, value));
    if (chosen) chosen.checked = true;
    else for (const radio of this.group) radio.checked = false;
  }

  get checked(): boolean {
    return this.input.checked;
  }
  set checked(checked: boolean) {
    if (checked === this.input.checked) return;
    this.input.checked = checked;
    if (checked) this.raise(this.options.check, this.options.value, this);
  }

  /**
   * Outside a form a radio knows only itself, so reading or setting the group's value then reaches
   * no other.
   */
  private get group(): Radio[] {
    const { form } = this.input;
    if (!form) return [this];
    return controlsIn(form, `[data-group="${CSS.escape(this.options.group)}"]`).filter(
      (control): control is Radio => control instanceof Radio && control.input.form === form,
    );
  }
}

export const radio = (options: RadioOptions): Radio => new Radio(options);
