import { Box } from './box';
import type { Control, ControlOptions } from './control';
import { element, glyph } from './element';
import { finishTyping } from './focus';
import { uiTexts } from './texts';

export interface FoldOptions extends ControlOptions {
  /** Says what is in it. */
  text?: string;
}

/**
 * Lines of a fieldset that are seldom needed. A small screen shows a handle in their place, which brings up the whole
 * fieldset as a drawer above the screen.
 */
export class Fold extends Box {
  private readonly words: HTMLElement;
  private readonly handle: HTMLElement;

  constructor(options: FoldOptions, children: Control[]) {
    const inner = element('div', 'folded');
    const words = element('span', 'words', {}, options.text);
    const handle = element('button', 'handle', { type: 'button', 'aria-haspopup': 'dialog' }, words, glyph('down'));
    super(element('div', 'fold', {}, handle, inner), options, children, inner);
    this.words = words;
    this.handle = handle;
    handle.addEventListener('click', () => this.open());
  }

  set text(text: string) {
    this.words.textContent = text;
  }

  /** Closes the drawer, if it is open. */
  close(): void {
    this.element.closest('dialog')?.close();
  }

  /** The drawer stands inside the fieldset, so its controls stay those of their screen. */
  private open(): void {
    const fieldset = this.element.closest('fieldset');
    const card = this.element.closest('.card');
    if (!fieldset || !card) return;
    const drawer = drawerNamed(fieldset.querySelector('legend')?.textContent ?? '');
    // Nothing behind the drawer moves.
    fieldset.style.height = `${fieldset.offsetHeight}px`;
    card.replaceWith(drawer);
    drawer.append(card);
    drawer.addEventListener('close', () => {
      finishTyping();
      drawer.replaceWith(card);
      fieldset.style.height = '';
      this.handle.focus({ preventScroll: true });
    });
    drawer.showModal();
  }
}

/** Its cross closes it, and so does a tap beside it. */
function drawerNamed(title: string): HTMLDialogElement {
  const cross = element('button', 'button', { type: 'button', 'aria-label': uiTexts.close }, glyph('close'));
  const header = element('header', '', {}, element('h2', '', {}, title), cross);
  const drawer = element('dialog', 'drawer', { 'aria-label': title }, header);
  cross.addEventListener('click', () => drawer.close());
  drawer.addEventListener('click', ({ target }) => {
    if (target === drawer) drawer.close();
  });
  return drawer;
}

export const fold = (options: FoldOptions, children: Control[]): Fold => new Fold(options, children);
