/**
 * Bonuses against something are told as far as they add to what saves and armour class have of their type: with +3
 * (resistance) on all saves, "Mind-affecting effects - +8 (resistance)" reads "+5 (resistance)".
 */

import type { PouvoirBaz } from '../../model/pouvoir-baz';
import type { Language } from '../../text/language';
import type { Context } from '../context';
import { typedDefences } from '../stats/armour-class';
import { type Save, saveBonusTypes, typedBonus } from '../stats/saving-throws';
import { typeNamed } from '../texts/bonus-types';
import { frenchHeading, type Heading } from './headings';
import { SEPARATOR, type Section } from './table';

/** What is resisted with one save. Everything else can ask for any of them. */
const resisted: Readonly<Record<Save, readonly Heading[]>> = {
  Vig: ['Fortitude', 'Poison', 'Diseases'],
  Ref: ['Reflex', 'Traps'],
  Vol: [
    ...(['Will', 'Fear effects', 'Charms', 'Compulsions', 'Charms and compulsions', 'Mind-affecting effects'] as const),
    ...(['Enchantment spells and effects', 'Sleep effects', 'Illusions'] as const),
  ],
};

const allSaves = Object.keys(resisted) as Save[];

function savesAgainst(heading: string, language: Language): readonly Save[] {
  const named = (known: Heading) => (language === 'francais' ? frenchHeading(known) : known) === heading;
  const save = allSaves.find((save) => resisted[save].some(named));
  return save ? [save] : allSaves;
}

/** What counts already, by the English name of the type. */
function countedBonus(c: Context, section: Section, heading: string, type: string): number {
  const defences: Partial<Record<string, number>> = typedDefences(c);
  if (section === 'txtCA') return defences[type] ?? 0;
  const key = saveBonusTypes.get(type);
  return key ? Math.min(...savesAgainst(heading, c.language).map((save) => typedBonus(c, save, key))) : 0;
}

/** These tell how much they add to their own bonus. */
const ownBonuses: Readonly<Record<number, (power: PouvoirBaz) => number>> = {
  5013: (power) => Math.max(power.CA_sac, power.CA_mal), // Judgment [Protection]
  5014: (power) => Math.max(power.JS_sac, power.JS_mal), // Judgment [Purity]
};

/** "Heading - +2 (resistance), no possession" */
const typedEntry = /^(.*?) - \+(\d+) \(([^)]*)\)(.*)$/s;

function stillTold(c: Context, section: Section, power: PouvoirBaz, entry: string): string {
  const [, heading, bonus, type, rest] = typedEntry.exec(entry) ?? [];
  if (heading === undefined) return entry;
  const counted = countedBonus(c, section, heading, typeNamed(type));
  if (counted <= 0) return entry;
  const own = ownBonuses[power.numId]?.(power) ?? 0;
  const more = Math.min(Number(bonus), Number(bonus) + own - counted);
  if (more > 0) return `${heading} - +${more} (${type})${rest}`;
  const [, further = ''] = /^(?:, |.*?\. )(.*)/s.exec(rest) ?? [];
  return further && `${heading} - ${further}`;
}

export function beyondCounted(c: Context, section: Section, power: PouvoirBaz, text: string): string {
  if (section !== 'txtJS' && section !== 'txtCA') return text;
  const entries = text.split(SEPARATOR).map((entry) => stillTold(c, section, power, entry));
  return entries.filter(Boolean).join(SEPARATOR);
}
