/** Special abilities of an item, kept by key: "__pou_armure_defense_legere:true__pou_armure_resistance_au_froid:2__". */

import type { Propriete } from '../../model/propriete';
import { Proprietes } from '../../store/armours';

export interface KeptAbility {
  key: string;
  value: string;
}

export function abilitiesOf(text: string): KeptAbility[] {
  return text
    .split('__')
    .filter((pair) => pair.includes(':'))
    .map((pair) => {
      const place = pair.indexOf(':');
      return { key: pair.slice(0, place), value: pair.slice(place + 1) };
    });
}

export function abilityOf(code: string): Propriete | undefined {
  return Proprietes.find('code', code);
}

const BANE = 'pou_arme_tueuse';

/** Bane is kept for each head of a weapon: "pou_arme_tueuse_tete2". */
export function weaponAbilityOf(key: string): Propriete | undefined {
  return abilityOf(key.startsWith(BANE) ? BANE : key);
}
