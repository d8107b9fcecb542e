/*
 * Turns stored evolution entries of the form `id_rank_option` into readable text. Each id is
 * looked up in the store, and the `store` value of the record found decides which table explains
 * the option. The pieces are then joined and sorted, either as full names with details or as the
 * chosen options alone.
 */
import { Evolutions } from '../../store/eidolons';
import { entriesOf, sortString } from '../../text/id-lists';
import { type Language, languageSuffix } from '../../text/language';
import { wordingIn } from '../wording';

/** Kinds of natural attack that an evolution can be bound to. */
export const attackNames: Readonly<Record<string, string>> = {
  coup: 'slam',
  queue: 'tail slap',
  dard: 'sting',
  ailes: 'wings',
  griffes: 'claws',
  morsure: 'bite',
  pinces: 'pincers',
  tentacule: 'tentacle',
  corne: 'gore',
  pattesArriere: 'rake',
};

/**
 * Options are stored as positions in these lists, so their order must not change. Energies count
 * from 0.
 */
export const energyNames = ['fire', 'electricity', 'cold', 'acid', 'sonic'];
/**
 * Abilities and alignments count from 1: the empty first entry makes option 0 show nothing, and 2
 * is Dexterity.
 */
export const abilityNames = ['', 'Strength', 'Dexterity', 'Constitution', 'Intelligence', 'Wisdom', 'Charisma'];
export const alignmentNames = ['', 'lawful', 'chaotic', 'good', 'evil'];

/**
 * Splits "griffes2" into "griffes" and "2"; the number may be absent, as in "morsure".
 */
const NUMBERED = /^(\D+)(\d*)$/;

/** The option chosen with an evolution, by the list that it was chosen from. */
function optionName(list: string, option: string, language: Language): string {
  const { said } = wordingIn(language);
  if (list.startsWith('elem')) return said(energyNames[Number(option)] ?? '');
  if (list === 'car') return said(abilityNames[Number(option)] ?? '');
  if (list === 'alig') return said(alignmentNames[Number(option)] ?? '');
  if (list !== 'att' && !list.startsWith('typ_att')) return '';
  const [, kind = '', number] = NUMBERED.exec(option) ?? [];
  // With "griffes2" the translated name for claws is followed by " #2".
  return said(attackNames[kind] ?? '') + (number ? ` #${number}` : '');
}

/** The names of evolutions such as "9_2_0,29_1_3,", by name; `optionsOnly` gives what was chosen with them. */
export function idToNameEvo(evolutions: string, language: Language, optionsOnly = false): string {
  const names = entriesOf(evolutions).map((entry) => {
    const [id, rank, option = ''] = entry.split('_');
    const evolution = Evolutions.getById(Number(id));
    if (!evolution) return '';
    const chosen = optionName(evolution.store, option, language);
    if (optionsOnly) return chosen;
    // Rank 1 goes without saying; "9_2_0" adds "x2" after the option, if that has a name.
    const details = [chosen, Number(rank) > 1 ? `x${rank}` : ''].filter(Boolean).join(' ');
    return evolution[`nom_${languageSuffix(language)}`] + (details && ` (${details})`);
  });
  return sortString(names.filter(Boolean).join(', '));
}
