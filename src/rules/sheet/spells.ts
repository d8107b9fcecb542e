/*
 * Builds the spell section from texts already in the record: spell-like abilities first, then a
 * line for each class that has spells per day. situationsOfSpells shows its block only if this
 * section is not empty, so a stray text here would bring that block up.
 */
import { classIds } from '../../model/ids/classes';
import type { WithFields } from '../../model/numbered-fields';
import { Classes } from '../../store/classes';
import { languageSuffix } from '../../text/language';
import type { Context } from '../context';
import { isWalkingDead } from '../creatures/walking-dead';
import { classLevels } from '../levels/class-levels';
import { castingClass } from '../spells/class-spells';
import { labelled, line } from '../texts/markup';

/**
 * Slots count from 1 and are part of the field names: the third class reads classe3_nbsorts_txt
 * and sorts_cla3_txt. Without spells per day there is no line, even if spells are noted.
 */
function spellsOfClass(c: Context, slot: number): string {
  const { record, language, said } = c;
  const texts: WithFields<`classe${number}_nbsorts_txt` | `sorts_cla${number}_txt`, string> = record;
  const perDay = texts[`classe${slot}_nbsorts_txt`];
  if (!perDay) return '';
  const classId = castingClass(c, slot);
  const kind = said(classId === classIds.alchemist ? 'Extracts' : 'Spells');
  const name = Classes.getById(classId)?.[`nom_${languageSuffix(language)}`] ?? '';
  return line(labelled(`${kind} - ${name}`, perDay + texts[`sorts_cla${slot}_txt`]));
}

/** Spell-like abilities, then the spells of each class. */
export function htmlViewSorts(c: Context): string {
  // The walking dead get no class lines, but their spell-like abilities stay.
  const classes = isWalkingDead(c) ? [] : classLevels(c.record);
  return (
    c.record.pou_mag_txt +
    (c.character?.pou_mag_int_txt ?? '') +
    classes.map((_, place) => spellsOfClass(c, place + 1)).join('')
  );
}
