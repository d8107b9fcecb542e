/** What diseases, poisons and curses do, as a stat block tells it. */

import { getTextLangue } from '../../app/language';
import type { Affliction } from '../../model/affliction';
import { domainIds } from '../../model/ids/domains';
import { Afflictions } from '../../store/afflictions';
import { Objets } from '../../store/items';
import { Armes } from '../../store/weapons';
import type { Id } from '../../text/id-lists';
import { bilingual, type Language, languageSuffix } from '../../text/language';
import { isInt } from '../../text/numbers';
import type { Context } from '../context';
import { calcNivLignage } from '../levels/feature-levels';
import { wordingIn } from '../wording';
import { effectsOf } from './affliction-effects';
import { frenchRace } from './race';
import { convFrtoENAttNat } from './rules-words';

const DEMON_FEVER = 16;
/** The venom of the serpentine bloodline grows with it. */
export const serpentVenom = 112;

const transmissions = [
  ['trans_blessure', 'injury'],
  ['trans_inhalation', 'inhaled'],
  ['trans_contact', 'contact'],
  ['trans_ingestion', 'ingested'],
  ['trans_sort', 'spell'],
  ['trans_piege', 'trap'],
  ['trans_regard', 'gaze'],
] as const;

/**
 * Words missing from these tables stand in English as the record has them, so only those that
 * differ need a row.
 */
const englishUnits: Readonly<Record<string, string>> = { j: 'd', semaine: 'week' };
export const englishSaves: Readonly<Record<string, string>> = { Vig: 'Fort', Vol: 'Will' };

/**
 * The text of an affliction. `source` is what brings it: the item of a natural attack, or an English text. Without a DC
 * given that of the affliction counts.
 */
export function affToTxt(c: Context, id: number, language: Language, source: Id = '', dc: Id = ''): string {
  const found = Afflictions.getById(id);
  if (!found) return '';
  // The rest of the function reads `affliction`, not `found`, so that the venom's level-dependent
  // values reach the text.
  const affliction = id === serpentVenom ? venomOf(found, calcNivLignage(c, domainIds.serpentineBloodline)) : found;
  const inEnglish = (words: Readonly<Record<string, string>>, word: string) =>
    bilingual([words[word] ?? word, word], language);
  const { said } = wordingIn(language);
  const written = (field: 'incubation_spe' | 'freq_spe' | 'spe' | 'guerison_spe') =>
    affliction[`${field}_${languageSuffix(language)}`];

  const ways = transmissions.filter(([field]) => affliction[field]).map(([, word]) => said(word));
  const save = inEnglish(englishSaves, affliction.JS_typ);

  // The written onset holds only while `incubation_val` is the string '0'. In English '2' with
  // 'semaine' gives "2 weeks" and '1' gives "1 week"; other units take no plural. The exception
  // for one race comes last because it overrides both.
  let onset = written('incubation_spe');
  const { incubation_val, incubation_type } = affliction;
  const ending = incubation_type === 'semaine' && incubation_val !== '1' ? 's' : '';
  if (incubation_val !== '0') onset = `${incubation_val} ${inEnglish(englishUnits, incubation_type)}${ending}`;
  if (id === DEMON_FEVER && frenchRace(c) === 'Guenaude noire') onset = said('immediate');

  let frequency = written('freq_spe');
  const { freq_val, freq_type, duree_rd, duree_min } = affliction;
  // A frequency in numbers replaces the written one. `duree_min` is in minutes and is told in
  // hours when the frequency is hourly: 120 with 'h' gives "2 h".
  if (freq_val !== 0) {
    frequency = `${freq_val}/${inEnglish(englishUnits, freq_type)}`;
    if (duree_rd > 0) frequency += ` ${said('during')} ${duree_rd} rd`;
    const lasting = freq_type === 'h' ? `${duree_min / 60} h` : `${duree_min} min`;
    if (duree_min > 0) frequency += ` ${said('during')} ${lasting}`;
  }

  const first = effectsOf(affliction, '', said);
  const second = effectsOf(affliction, '2', said);
  const further = (first && written('spe') ? ', ' : '') + written('spe');

  let cure = written('guerison_spe');
  // A count of saves replaces the written cure; 0 keeps it.
  if (affliction.guerison === 1) cure = said('1 save');
  else if (affliction.guerison > 1) cure = `${affliction.guerison} ${said('consecutive saves')}`;

  // Without a secondary effect all goes under 'effect'. With one, the first becomes 'initial
  // effect' and the free text moves behind the secondary. Labels whose text is '' vanish when the
  // parts are joined.
  const labelled = [
    ['onset', onset],
    ['frequency', frequency],
    ['initial effect', second && first],
    ['secondary effect', second && second + further],
    ['effect', second ? '' : first + further],
    ['cure', cure],
  ];
  // The poison of a spell has none of its own.
  const difficulty = dc || affliction.JS_val;
  // Source and ways of transmission share one part, as in "bite/injury"; if either is empty, the
  // slash goes too.
  const parts = [
    [sourceName(source, language), ways.join(', ')].filter(Boolean).join('/'),
    `<i>${said('save')} </i>${save}${difficulty ? ` ${said('DC')} ${difficulty}` : ''}`,
    ...labelled.map(([label, text]) => text && `<i>${said(label)}</i> ${text}`),
  ];
  const name = affliction[`nom_${languageSuffix(language)}`];
  const text = `<b>${name} (${affliction.ExtSurMag}).</b> ${parts.filter(Boolean).join(', ')}`;
  // A free text at the end may bring its own full stop, which must not be doubled.
  return text.endsWith('.') ? text : `${text}.`;
}

/**
 * A whole number is the id of an item, whose weapon gives the name of the natural attack; an item
 * without a known weapon gives ''. Other sources are texts to translate.
 */
function sourceName(source: Id, language: Language): string {
  if (!isInt(source)) return getTextLangue(String(source), language);
  const weapon = Armes.getById(Objets.getById(Number(source))?.arme ?? 0);
  return weapon ? convFrtoENAttNat(weapon.nat_nom, language, weapon.id) : '';
}

/**
 * The catalogue record is shared, so the changed values go on a new object that inherits the other
 * fields from it. At level 8 the damage is 1d2 and the cure takes 2 saves; 1d4 starts at level 11.
 */
function venomOf(affliction: Affliction, level: number): Affliction {
  const damage = level >= 11 ? '1d4' : level >= 5 ? '1d2' : affliction.aff_temp_constitution;
  const guerison = level >= 7 ? 2 : affliction.guerison;
  return Object.assign(Object.create(affliction), { aff_temp_constitution: damage, guerison });
}
