/** Special abilities that come with a choice: of a grade, or of the creatures that they strike. */

import type { TypeDeMonstre } from '../../model/pick-list-entries';
import type { Propriete } from '../../model/propriete';
import type { Rows } from '../../platform/store';
import { TypeDeMonstres } from '../../store/creature-types';
import { ProprieteOptions, ProprieteOptions2, ProprieteOptions3 } from '../../store/pick-lists';
import type { KeptAbility } from './abilities';

type AbilityOption = TypeDeMonstre & { bonus?: number };
type OptionList = Rows<AbilityOption> & { getById(id: number): AbilityOption | undefined };

const optionLists: Readonly<Record<string, OptionList>> = {
  legintlou: ProprieteOptions,
  norsupsup: ProprieteOptions2,
  rm: ProprieteOptions3,
  TypeDeMonstres,
};

export function optionsFor(ability: Propriete): OptionList | undefined {
  return ability.deroule ? optionLists[ability.deroule_sur] : undefined;
}

/** What the ability counts for in the item's bonus. */
export function bonusOf(ability: Propriete, option: number): number {
  return optionsFor(ability)?.getById(option)?.bonus ?? ability.bonus;
}

/** How grades end the key of their ability. */
const grades: Readonly<Record<string, Readonly<Record<number, string>>>> = {
  legintlou: { 1: '_legere', 2: '_intermediaire', 3: '_lourde' },
  norsupsup: { 1: '', 2: '_superieure', 3: '_supreme' },
};

/** How an item keeps an ability with its option. Only the ability against creatures is kept for each head. */
export function keptWithOption({ code, deroule_sur }: Propriete, option: number, head: number): KeptAbility {
  if (deroule_sur === 'TypeDeMonstres') return { key: `${code}_tete${head}`, value: String(option) };
  const isResistance = code.includes('pou_armure_resistance_a');
  return isResistance
    ? { key: code, value: String(option) }
    : { key: code + (grades[deroule_sur]?.[option] ?? ''), value: 'true' };
}
