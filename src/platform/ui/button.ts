import { Control, type ControlOptions } from './control';
import { element, glyph, type Wording, write } from './element';
import type { EventName } from './event-name';
import { sayOf } from './status';

export interface ButtonOptions extends ControlOptions {
  text?: Wording;
  icon?: string;
  /** Read out where there is only an icon. */
  name?: string;
  /** What is read out in place of a text and a badge that are only numbers. */
  said?: (badge: string) => string;
  look?: 'back' | 'forward' | 'action' | 'secondary';
  badge?: string | number;
  /** Highlighted, as a switch that is on. */
  pressed?: boolean;
  /** Takes a step, and is tapped again and again: a double tap counts twice. */
  repeats?: boolean;
  tap?: EventName;
}

export class Button extends Control {
  private iconName = '';
  private readonly words = element('span', 'words');
  /** Keeps the words and the badge apart where they are read as one text. */
  private readonly gap = new Text();
  private readonly mark = element('span', 'badge');

  constructor(private readonly options: ButtonOptions) {
    super(
      element('button', `button ${options.look ?? ''}`.trim(), { type: 'button', 'data-repeats': options.repeats }),
      options,
    );
    this.element.append(this.words, this.gap, this.mark);
    if (options.name) this.name = options.name;
    if (options.said) this.element.ariaLabel = options.said('');
    this.text = options.text ?? '';
    this.badge = options.badge ?? '';
    if (options.icon) this.icon = options.icon;
    if (options.pressed !== undefined) this.pressed = options.pressed;
    if (options.tap) this.element.addEventListener('click', () => this.raise(options.tap, this));
  }

  get text(): string {
    return this.words.textContent;
  }
  set text(text: Wording) {
    write(this.words, text);
  }

  set name(name: string) {
    this.element.ariaLabel = name;
    this.element.title = name;
  }

  get icon(): string {
    return this.iconName;
  }
  set icon(name: string) {
    this.iconName = name;
    this.element.dataset.icon = name;
    this.element.querySelector('.glyph')?.remove();
    this.element.prepend(glyph(name) ?? '');
  }

  /** A small number or word at its corner; '' and 0 show none. */
  get badge(): string {
    return this.mark.textContent;
  }
  set badge(badge: string | number) {
    const text = badge === 0 ? '' : String(badge);
    if (text === this.badge) return;
    this.mark.textContent = text;
    this.gap.data = text && ' ';
    const { said } = this.options;
    if (said) this.element.ariaLabel = said(text);
    sayOf(this, said?.(String(badge)) ?? `${this.text} ${badge}`);
  }

  get pressed(): boolean {
    return this.element.ariaPressed === 'true';
  }
  set pressed(pressed: boolean) {
    this.element.ariaPressed = String(pressed);
  }
}

export const button = (options: ButtonOptions): Button => new Button(options);
