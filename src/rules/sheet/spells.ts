import { getTextLangue } from '../../app/language';
import { Classes } from '../../store/classes';
import type { Context } from '../context';
import { isWalkingDead } from '../creatures/walking-dead';
import { classLevels } from '../levels/class-levels';
import { labelled, line } from '../texts/markup';
import { ending } from '../texts/names';

const alchemist = 12;

function spellsOfClass({ record, master }: Context, classId: number, slot: number): string {
  const texts = record as unknown as Readonly<Record<string, string | undefined>>;
  const perDay = texts[`classe${slot}_nbsorts_txt`];
  if (!perDay) return '';
  const kind = getTextLangue(classId === alchemist ? 'Extracts' : 'Spells', master.langue);
  const name = Classes.getById(classId)?.[`nom_${ending(master.langue)}`] ?? '';
  return line(labelled(`${kind} - ${name}`, perDay + texts[`sorts_cla${slot}_txt`]));
}

/** Spell-like abilities, then the spells of each class. */
export function htmlViewSorts(c: Context): string {
  const classes = isWalkingDead(c) ? [] : classLevels(c.record);
  return (
    c.record.pou_mag_txt +
    (c.isCharacter ? c.record.pou_mag_int_txt : '') +
    classes.map(([classId], place) => spellsOfClass(c, classId, place + 1)).join('')
  );
}
