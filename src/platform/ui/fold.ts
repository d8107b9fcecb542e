import { Box } from './box';
import type { Control, ControlOptions } from './control';
import { element, glyph, uniqueId } from './element';

export interface FoldOptions extends ControlOptions {
  /** Says what is in it. */
  text?: string;
}

/** Lines that are seldom needed. On a small screen they show only when they are asked for. */
export class Fold extends Box {
  private readonly words: HTMLElement;

  constructor(options: FoldOptions, children: Control[]) {
    const inner = element('div', 'folded', { id: uniqueId() });
    const words = element('span', 'words', {}, options.text);
    const attributes = { type: 'button', 'aria-expanded': 'false', 'aria-controls': inner.id };
    const handle = element('button', 'handle', attributes, words, glyph('down'));
    super(element('div', 'fold', {}, handle, inner), options, children, inner);
    this.words = words;
    handle.addEventListener('click', () => {
      handle.ariaExpanded = String(handle.ariaExpanded !== 'true');
    });
  }

  set text(text: string) {
    this.words.textContent = text;
  }
}

export const fold = (options: FoldOptions, children: Control[]): Fold => new Fold(options, children);
