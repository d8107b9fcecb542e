/** A section of the sheet, kept as it was last built: on the character, or in the slot of an ally. */

import type { Context } from '../context';
import { htmlView3a } from './abilities';
import { htmlView1b } from './armour-class';
import { htmlViewObj } from './belongings';
import { htmlViewRes } from './defences';
import { htmlView3b } from './feats-and-skills';
import { htmlView1 } from './header';
import { htmlViewPv } from './hit-points';
import { htmlViewSortsObj } from './item-spells';
import { type SectionField, sectionFields } from './layout';
import { htmlView2a } from './offence';
import { htmlView3c } from './qualities';
import { htmlView2b } from './reach-and-special-attacks';
import { htmlViewJS } from './saving-throws';
import { situations, situationsOfSpells } from './situations';
import { htmlViewSorts } from './spells';

interface Section {
  /** Reads what is settled by then, and the sections above it. */
  readonly build: (c: Context) => string;
  /** Shows what is switched on in play, and is built anew also when nothing but that has changed. */
  readonly inPlay?: true;
}

const sections: Readonly<Record<SectionField, Section>> = {
  html1: { build: htmlView1, inPlay: true },
  html1b: { build: htmlView1b },
  html_txtCA: { build: situations('txtCA'), inPlay: true },
  html_pv: { build: htmlViewPv },
  htmlJS: { build: htmlViewJS },
  html_txtJS: { build: situations('txtJS'), inPlay: true },
  htmlRes: { build: htmlViewRes },
  html_txtRes: { build: situations('txtRes'), inPlay: true },
  html2a: { build: htmlView2a },
  html_txtComb: { build: situations('txtComb'), inPlay: true },
  html2b: { build: htmlView2b },
  html_sortsObj: { build: htmlViewSortsObj },
  html_sorts: { build: htmlViewSorts },
  html_txtSorts: { build: situationsOfSpells, inPlay: true },
  html3a: { build: htmlView3a },
  html_txtMan: { build: situations('txtMan'), inPlay: true },
  html3b: { build: htmlView3b },
  html_txtComp: { build: situations('txtComp'), inPlay: true },
  html3c: { build: htmlView3c },
  html_obj: { build: htmlViewObj, inPlay: true },
};

export interface SheetSection extends Section {
  readonly field: SectionField;
}

/** In their order. */
export const sheetSections: readonly SheetSection[] = sectionFields.map((field) => ({ field, ...sections[field] }));
