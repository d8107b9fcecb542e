/** A section of the sheet, kept as it was last built: on the character, or in the slot of an ally. */

import type { SlotValues } from '../../model/allies-per';
import type { Context } from '../context';
import { htmlView3a } from './abilities';
import { htmlView1b } from './armour-class';
import { htmlViewObj } from './belongings';
import { htmlViewRes } from './defences';
import { htmlView3b } from './feats-and-skills';
import { htmlView1 } from './header';
import { htmlViewPv } from './hit-points';
import { htmlViewSortsObj } from './item-spells';
import { htmlView2a } from './offence';
import { htmlView3c } from './qualities';
import { htmlView2b } from './reach-and-special-attacks';
import { htmlViewJS } from './saving-throws';
import { situations, situationsOfSpells } from './situations';
import { htmlViewSorts } from './spells';

export interface SheetSection {
  readonly field: Extract<keyof SlotValues, `html${string}`>;
  /** Reads what is settled by then, and the sections above it. */
  readonly build: (c: Context) => string;
  /** Shows what is switched on in play, and is built anew also when nothing but that has changed. */
  readonly inPlay?: true;
}

/** The sections from the top of the page to its end, which is also the order in which they are built. */
export const sheetSections: readonly SheetSection[] = [
  { field: 'html1', build: htmlView1, inPlay: true },
  { field: 'html1b', build: htmlView1b },
  { field: 'html_txtCA', build: situations('txtCA'), inPlay: true },
  { field: 'html_pv', build: htmlViewPv },
  { field: 'htmlJS', build: htmlViewJS },
  { field: 'html_txtJS', build: situations('txtJS'), inPlay: true },
  { field: 'htmlRes', build: htmlViewRes },
  { field: 'html_txtRes', build: situations('txtRes'), inPlay: true },
  { field: 'html2a', build: htmlView2a },
  { field: 'html_txtComb', build: situations('txtComb'), inPlay: true },
  { field: 'html2b', build: htmlView2b },
  { field: 'html_sortsObj', build: htmlViewSortsObj },
  { field: 'html_sorts', build: htmlViewSorts },
  { field: 'html_txtSorts', build: situationsOfSpells, inPlay: true },
  { field: 'html3a', build: htmlView3a },
  { field: 'html_txtMan', build: situations('txtMan'), inPlay: true },
  { field: 'html3b', build: htmlView3b },
  { field: 'html_txtComp', build: situations('txtComp'), inPlay: true },
  { field: 'html3c', build: htmlView3c },
  { field: 'html_obj', build: htmlViewObj, inPlay: true },
];
