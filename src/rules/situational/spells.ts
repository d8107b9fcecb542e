/** The situational texts of spellcasting: how far spells reach, how to cast in another form, and those of powers. */

import { powerIds } from '../../model/ids/powers';
import { casterLevelAt } from '../../model/numbered-fields';
import { Classes } from '../../store/classes';
import { bilingual, languageSuffix } from '../../text/language';
import type { Context } from '../context';
import { half } from '../levels/by-level';
import { getClaMonstre } from '../levels/class-levels';
import { isTransformed } from '../powers/transformation';
import { casterSlots } from '../spells/caster-levels';
import { groupEntete } from './paragraphs';
import { textsOfPowers } from './sections';
import { SEPARATOR } from './table';

/**
 * Needed together with Wild Shape in inOtherForm. The feat alone does not remove the warning for a
 * creature that is transformed in some other way.
 */
const NATURAL_SPELL = 1396;
const ESCHEW_MATERIALS = 16;

/**
 * This wording is both a text of its own and the tail of withoutMaterials. It must read well after
 * "Polymorph - " and after a comma.
 */
const components =
  "you can only cast spells with somatic or verbal components if the form in which you're transformed has the capability to make such movements or speak";
const withoutMaterials = `you cannot cast any spells that require material components, ${components}`;

/**
 * The result is a list and not a string, so that genTxtSorts can spread it: an empty list adds
 * neither a line nor a stray separator.
 */
function inOtherForm(c: Context): string[] {
  if (!isTransformed(c) || (c.has(powerIds.wildShape) && c.hasFeat(NATURAL_SPELL))) return [];
  return [`${c.said('Polymorph')} - ${c.said(c.hasFeat(ESCHEW_MATERIALS) ? components : withoutMaterials)}`];
}

/** Close, medium and long range of each class: "Druid: 35/150/600 ft." */
function ranges(c: Context): string[] {
  return casterSlots.flatMap((slot) => {
    // Slots are read one by one, and a level of 0 or less drops the slot, so a creature that casts
    // nothing gets an empty list.
    const level = casterLevelAt(c.record, slot);
    if (level <= 0) return [];
    const name = Classes.getById(getClaMonstre(c.record, slot))?.[`nom_${languageSuffix(c.language)}`];
    // Close range grows by 5 ft for every two levels, the others at every level. Level 5 gives 25
    // + 5 * 2 = 35, 100 + 50 = 150 and 400 + 200 = 600. The sums stay in feet until c.feet writes
    // them for the sheet.
    const distances = [25 + 5 * half(level), 100 + 10 * level, 400 + 40 * level].map((feet) => c.feet(feet));
    return `${name}${bilingual([':', ' :'], c.language)} ${distances.join('/')}.`;
  });
}

export function genTxtSorts(c: Context): string {
  // The warning about the other form comes before the texts of powers, and both are joined with
  // SEPARATOR before grouping.
  const texts = groupEntete(c, [...inOtherForm(c), ...textsOfPowers(c, 'txtSorts')].join(SEPARATOR));
  const reach = ranges(c);
  const title = `${c.said('Range')} - `;
  // Two or more casting classes make a list, with the remaining texts after it.
  if (reach.length > 1) return `${title}<ul>${reach.map((line) => `<li>${line}`).join('')}</ul> ${texts}`;
  // A single class stands on the title's line. Without any, the title is left out too, and empty
  // texts add no line break.
  return (reach.length === 1 ? `${title}${reach[0]} ` : '') + (texts && `</br>${texts}`);
}
