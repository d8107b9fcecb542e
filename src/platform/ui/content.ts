import { Control, type ControlOptions } from './control';
import { element } from './element';
import type { EventName } from './event-name';

export interface HtmlPanelOptions extends ControlOptions {
  html?: string;
  /** Style class of the page, for its own style sheet. */
  page?: string;
  /** Read out when the keyboard comes to a page. */
  name?: string;
  /** Data attribute to event: `{ power: 'openPower' }` for taps on `<button data-power="12">`. */
  taps?: Record<string, EventName>;
}

export class HtmlPanel extends Control {
  constructor(options: HtmlPanelOptions) {
    super(element('div', `html ${options.page ?? ''}`.trim()), options);
    this.html = options.html ?? '';
    // A page may be longer than its room, and the keyboard must be able to scroll it.
    if (options.fill || options.page) this.element.tabIndex = 0;
    if (options.name) Object.assign(this.element, { role: 'region', ariaLabel: options.name });
    const taps = Object.entries(options.taps ?? {});
    if (taps.length === 0) return;
    this.element.addEventListener('click', (event) => {
      for (const [name, raised] of taps) {
        const tapped = (event.target as Element).closest(`[data-${name}]`);
        if (!tapped) continue;
        event.preventDefault();
        this.raise(raised, tapped.getAttribute(`data-${name}`) ?? '', this);
        return;
      }
    });
  }

  get html(): string {
    return this.element.innerHTML;
  }
  /** Replaces the page in one step, at the same scroll position. */
  set html(html: string) {
    this.element.innerHTML = html;
  }
}

export const htmlPanel = (options: HtmlPanelOptions): HtmlPanel => new HtmlPanel(options);

export interface LabelOptions extends ControlOptions {
  text?: string;
  look?: 'heading';
}

/** A text that stands by itself. */
export class Label extends Control {
  constructor(options: LabelOptions) {
    super(element('p', `label ${options.look ?? ''}`.trim(), {}, options.text), options);
  }

  get text(): string {
    return this.element.textContent;
  }
  set text(text: string) {
    this.element.textContent = text;
  }
}

export const label = (options: LabelOptions): Label => new Label(options);

export interface PictureOptions extends ControlOptions {
  src?: string;
  /** Read out; none for a picture that only decorates. */
  name?: string;
  width?: number;
}

export class Picture extends Control {
  private readonly image: HTMLImageElement;

  constructor(options: PictureOptions) {
    const image = element('img', '', { alt: options.name ?? '', width: options.width });
    super(element('div', 'picture', {}, image), options);
    this.image = image;
    this.src = options.src ?? '';
  }

  get src(): string {
    return this.image.getAttribute('src') ?? '';
  }
  set src(src: string) {
    this.image.hidden = src === '';
    if (src) this.image.src = src;
    else this.image.removeAttribute('src');
  }
}

export const picture = (options: PictureOptions): Picture => new Picture(options);
