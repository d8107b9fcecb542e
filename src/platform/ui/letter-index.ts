/** The letters at the side of a list. They are tapped, brushed over, or stepped through with the arrow keys. */

import { folded } from '../search';
import { element, scrollerOf } from './element';
import { uiTexts } from './texts';

/** The least height of a letter that can be read, in pixels. */
const legible = 13;

const steps: Readonly<Record<string, number>> = {
  ArrowDown: 1,
  ArrowRight: 1,
  ArrowUp: -1,
  ArrowLeft: -1,
  End: Number.POSITIVE_INFINITY,
  Home: Number.NEGATIVE_INFINITY,
};

export class LetterIndex {
  private readonly bar = element('div', 'letters', { role: 'slider', tabindex: 0, 'aria-orientation': 'vertical' });
  readonly element = element('div', 'index', {}, this.bar);
  private letters: readonly string[] = [];
  private place = 0;
  private readonly sizes = new ResizeObserver(() => this.fit());
  private scroller: HTMLElement | undefined;

  constructor(private readonly jump: (letter: string) => void) {
    const { bar } = this;
    bar.ariaLabel = uiTexts.index;
    bar.addEventListener('pointerdown', (event) => {
      bar.setPointerCapture(event.pointerId);
      this.point(event);
    });
    bar.addEventListener('pointermove', (event) => {
      if (bar.hasPointerCapture(event.pointerId)) this.point(event);
    });
    bar.addEventListener('keydown', (event) => {
      const typed = this.letters.indexOf(folded(event.key).toUpperCase());
      if (!(event.key in steps) && typed < 0) return;
      event.preventDefault();
      this.go(typed < 0 ? this.place + steps[event.key] : typed);
    });
    this.sizes.observe(this.element);
  }

  show(letters: readonly string[]): void {
    this.letters = letters;
    this.bar.replaceChildren(...letters.map((letter) => element('span', '', {}, letter)));
    this.bar.hidden = letters.length < 2;
    this.bar.ariaValueMax = String(letters.length - 1);
    this.standAt(this.place);
    if (this.scroller) this.fit();
  }

  private point({ clientY }: PointerEvent): void {
    const { top, height } = this.bar.getBoundingClientRect();
    this.go(Math.floor(((clientY - top) / height) * this.letters.length));
  }

  private go(place: number): void {
    this.standAt(place);
    this.jump(this.letters[this.place]);
  }

  private standAt(place: number): void {
    this.place = Math.max(0, Math.min(place, this.letters.length - 1));
    this.bar.ariaValueNow = String(this.place);
    this.bar.ariaValueText = this.letters[this.place] ?? '';
  }

  /** All letters stay within what is seen of the list. Where that is little, only every second or third is written out. */
  private fit(): void {
    if (this.element.offsetWidth === 0) return;
    if (!this.scroller) {
      this.scroller = scrollerOf(this.element);
      const { scroller } = this;
      requestAnimationFrame(() => this.sizes.observe(scroller));
    }
    const { scroller, bar } = this;
    const start = this.element.getBoundingClientRect().top - scroller.getBoundingClientRect().top + scroller.scrollTop;
    const needed = this.letters.length * legible;
    // They stay where they begin, so that they do not move under the finger. A list far down is scrolled to first.
    const above = start > Math.max(scroller.clientHeight / 2, scroller.clientHeight - needed) ? 0 : start;
    const room = scroller.clientHeight - above;
    bar.style.top = `${above - Number.parseFloat(getComputedStyle(scroller).paddingTop)}px`;
    bar.style.maxHeight = `${room}px`;
    const every = Math.ceil(needed / room);
    for (const [place, letter] of [...bar.children].entries()) letter.classList.toggle('skipped', place % every !== 0);
  }
}
