import { getTextLangue } from '../../app/language';
import { Classes } from '../../store/classes';
import { convLongueur } from '../../text/units';
import type { Context } from '../context';
import { classLevels } from '../levels/class-levels';
import { isTransformed } from '../powers/transformation';
import { casterSlots } from '../spells/caster-levels';
import { ending } from '../texts/names';
import { groupEntete } from './paragraphs';
import { textsOfPowers } from './sections';
import { SEPARATOR } from './table';

/** The situational texts of spellcasting: how far spells reach, how to cast in another form, and those of powers. */

const WILD_SHAPE = 2825;
const NATURAL_SPELL = 1396;
const ESCHEW_MATERIALS = 16;

const components =
  "you can only cast spells with somatic or verbal components if the form in wich you're transformed has the capability to make such movements or speak";
const withoutMaterials = `you cannot cast any spells that require material components, ${components}`;

function inOtherForm(c: Context): string[] {
  if (!isTransformed(c) || (c.has(WILD_SHAPE) && c.hasFeat(NATURAL_SPELL))) return [];
  const said = (text: string) => getTextLangue(text, c.master.langue);
  return [`${said('Polymorph')} - ${said(c.hasFeat(ESCHEW_MATERIALS) ? components : withoutMaterials)}`];
}

/** Close, medium and long range of each class: "Druid: 35/150/600 ft." */
function ranges(c: Context): string[] {
  const language = c.master.langue;
  return casterSlots.flatMap((slot) => {
    const level = (c.record as unknown as Record<string, number>)[`classe${slot}_nls_pui`];
    if (!(level > 0)) return [];
    const name = Classes.getById(classLevels(c.record)[slot - 1][0])?.[`nom_${ending(language)}`];
    const distances = [25 + 5 * Math.floor(level / 2), 100 + 10 * level, 400 + 40 * level].map(
      (feet) => `${convLongueur(feet, language)} ${getTextLangue('ft', language)}`,
    );
    return `${name}${language === 'francais' ? ' ' : ''}: ${distances.join('/')}.`;
  });
}

export function genTxtSorts(c: Context): string {
  const texts = groupEntete(c, [...inOtherForm(c), ...textsOfPowers(c, 'txtSorts')].join(SEPARATOR));
  const reach = ranges(c);
  const title = `${getTextLangue('Range', c.master.langue)} - `;
  if (reach.length > 1) return `${title}<ul>${reach.map((line) => `<li>${line}`).join('')}</ul> ${texts}`;
  return (reach.length === 1 ? `${title}${reach[0]} ` : '') + (texts && `</br>${texts}`);
}
