/*
 * Lays cards out in a scrolling element and keeps track of the one shown. Swipes come in through
 * the scroll listener and assignments through the value setter; both end in one place, which
 * raises the event only when the index differs.
 */
import { Box } from './box';
import type { Control, ControlOptions } from './control';
import { element } from './element';
import type { EventName } from './event-name';

export interface CarouselOptions extends ControlOptions {
  /** Stays on the card shown. */
  locked?: boolean;
  change?: EventName;
}

/** Cards side by side, one shown at a time, changed by a swipe. */
export class Carousel extends Box {
  private shown = 0;

  constructor(
    private readonly options: CarouselOptions,
    cards: Control[],
  ) {
    super(element('div', 'carousel fill'), options, cards);
    this.locked = options.locked ?? false;
    this.element.addEventListener('scroll', () => this.settle(), { passive: true });
  }

  /** The index of the card shown. */
  get value(): number {
    return this.shown;
  }
  set value(index: number) {
    if (!this.children[index]) return;
    this.element.scrollTo({ left: index * this.element.clientWidth, behavior: 'instant' });
    // Recorded before the scroll event arrives, which then finds the same index and raises nothing
    // more.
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
    // The nearest card counts: at a width of 400, a scroll of 230 gives 0.575 and so card 1.
    // Without layout the width is 0, and 0 / 0 would make the index NaN.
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
