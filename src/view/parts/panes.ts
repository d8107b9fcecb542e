import { type Control, label, row, segmented, stack } from '../../platform/ui';
import './panes.css';

interface Pane {
  title: string;
  /** Its part of the width where the panes stand side by side. */
  share?: number;
  content: Control[];
}

/**
 * Lists that belong together, each scrolling by itself: side by side, or one at a time on a narrow screen, where a strip
 * of their titles raises `showPane`.
 */
export function panes(all: readonly Pane[]): Control {
  const strip = segmented({
    itemId: 'pane',
    value: 0,
    press: 'showPane',
    buttons: all.map(({ title }, place) => ({ text: title, value: place })),
  });
  const contents = all.map(({ title, share, content }) =>
    stack({ share, fill: true }, [label({ text: title, look: 'heading' }), ...content]),
  );
  const box = stack({ itemId: 'panes', fill: true }, [strip, row({ fill: true }, contents)]);
  markPane(box, 0);
  return box;
}

/** Puts one of the panes in front on a narrow screen. */
export function markPane(box: Control, place: number): void {
  box.element.dataset.pane = String(place);
}

/**
 * Opens a list that takes the place of the one above it, as the members of a family do, or closes it. It starts at its
 * top; the other one waits where it was.
 */
export function openInPlace(panel: Control, opens: boolean): void {
  if (panel.hidden !== opens) return;
  const pane = panel.element.parentElement as HTMLElement;
  const hadFocus = pane.contains(document.activeElement);
  if (opens) panel.element.dataset.left = String(pane.scrollTop);
  panel.hidden = !opens;
  pane.scrollTop = opens ? 0 : Number(panel.element.dataset.left);
  if (hadFocus) rowToGoOnWith(pane)?.focus({ preventScroll: true });
}

/** On the way back it is the row that led away. */
const rowToGoOnWith = (pane: HTMLElement) =>
  [...pane.querySelectorAll<HTMLElement>('.lines button[tabindex="0"]')].find((row) => row.checkVisibility());
