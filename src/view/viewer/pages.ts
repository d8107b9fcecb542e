/** The pages of the Summary, and the strip that says whose page is shown and which others there are. */

import { type Control, type HtmlPanel, htmlPanel, segmented } from '../../platform/ui';

/** A page scrolls by itself, also by the keyboard. */
export const sheetPage = (itemId: string, name: string, look = ''): HtmlPanel =>
  htmlPanel({ itemId, name, page: `sheet ${look}`, fill: true });

export function pageNames(pages: readonly Control[], shown: number): Control {
  const buttons = pages.map(({ element }, value) => ({ text: element.ariaLabel ?? '', value }));
  return segmented({ itemId: 'pageNames', strip: true, buttons, value: shown, press: 'turnPage' });
}
