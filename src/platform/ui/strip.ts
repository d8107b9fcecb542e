/** Things in a line that scrolls sideways. An arrow at each end where it goes on says so, and leads there. */

import { element, glyph } from './element';

/** How much of its width a tap on an arrow moves it. */
const stride = 0.7;

export class Strip {
  /**
   * @param frame holds the line, and gets the arrows
   * @param chosen finds what is to be kept in sight
   */
  constructor(
    private readonly frame: HTMLElement,
    private readonly line: HTMLElement,
    private readonly chosen: string,
  ) {
    frame.classList.add('sideways');
    frame.append(this.arrow('back', -1), this.arrow('forward', 1));
    line.addEventListener('scroll', () => this.showEnds(), { passive: true });
    // Its words get longer and shorter, and come and go.
    new MutationObserver(() => this.showEnds()).observe(line, {
      subtree: true,
      childList: true,
      attributeFilter: ['hidden'],
    });
    new ResizeObserver(() => this.showChosen()).observe(line);
  }

  /** Brings the chosen one to the middle, as far as the line goes. */
  showChosen(): void {
    const { line } = this;
    const chosen = line.querySelector(this.chosen)?.getBoundingClientRect();
    const all = line.getBoundingClientRect();
    if (chosen) line.scrollLeft += (chosen.left + chosen.right - all.left - all.right) / 2;
    this.showEnds();
  }

  private showEnds(): void {
    const { scrollLeft, scrollWidth, clientWidth } = this.line;
    const margin = Number.parseFloat(getComputedStyle(this.line).paddingLeft) + 1;
    this.frame.classList.toggle('goes-back', scrollLeft > margin);
    this.frame.classList.toggle('goes-forward', scrollWidth - clientWidth - scrollLeft > margin);
  }

  /** For fingers and mice: the keyboard and screen readers go from one thing to the next. */
  private arrow(side: 'back' | 'forward', direction: number): HTMLElement {
    const arrow = element('span', `onward ${side}`, { 'aria-hidden': 'true' }, glyph(side));
    arrow.addEventListener('click', () => {
      const behavior = matchMedia('(prefers-reduced-motion: reduce)').matches ? 'instant' : 'smooth';
      this.line.scrollBy({ left: direction * stride * this.line.clientWidth, behavior });
    });
    return arrow;
  }
}
