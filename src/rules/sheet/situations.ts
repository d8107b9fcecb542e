import { slotField } from '../../model/allies-per';
import type { Context } from '../context';
import { underTit } from '../situational/paragraphs';
import type { Section } from '../situational/table';

/** What powers in effect change in some situations, as a block of its own behind the section that it belongs to. */
export function situations(section: Section): (c: Context) => string {
  return ({ record }) => (record[section] === '' ? '' : `<div id="para">${underTit(record[section])}</div>`);
}

/** Only who has spells needs to know what changes them. */
export function situationsOfSpells(c: Context): string {
  const allies = c.allies;
  const spells =
    c.slot.kind === 'character' ? c.master.html_sorts : allies && slotField(allies, c.slot.prefix, 'html_sorts');
  return spells ? situations('txtSorts')(c) : '';
}
