import { Box } from './box';
import type { Control, ControlOptions } from './control';
import { element } from './element';

export interface CarouselOptions extends ControlOptions {
  /** Stays on the card shown. */
  locked?: boolean;
  change?: string;
}

/** Cards side by side, one shown at a time, changed by a swipe. */
export class Carousel extends Box {
  private shown = 0;

  constructor(
    private readonly options: CarouselOptions,
    cards: Control[],
  ) {
    super(element('div', 'carousel fill', { tabindex: 0 }), options, cards);
    this.locked = options.locked ?? false;
    this.element.addEventListener('scroll', () => this.settle(), { passive: true });
  }

  /** The index of the card shown. */
  get value(): number {
    return this.shown;
  }
  set value(index: number) {
    const card = this.children[index];
    if (!card) return;
    this.element.scrollTo({ left: card.element.offsetLeft - this.element.offsetLeft, behavior: 'instant' });
    this.change(index);
  }

  get active(): Control | undefined {
    return this.children[this.shown];
  }

  get locked(): boolean {
    return this.element.classList.contains('locked');
  }
  set locked(locked: boolean) {
    this.element.classList.toggle('locked', locked);
  }

  private settle(): void {
    const { scrollLeft, clientWidth } = this.element;
    if (clientWidth > 0) this.change(Math.round(scrollLeft / clientWidth));
  }

  private change(index: number): void {
    const old = this.shown;
    if (index === old) return;
    this.shown = index;
    this.raise(this.options.change, index, old, this);
  }
}

export const carousel = (options: CarouselOptions, cards: Control[] = []): Carousel => new Carousel(options, cards);
