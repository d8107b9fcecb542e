import type { PouvoirRow } from '../../../model/pouvoir';
import { powers } from '../features';
import { craftChoices, professionChoices, type SkillChoice } from '../skill-choices';

/** Traits that members of a race can have in place of standard ones, which they name. */
export function alternateTraits(race: number, rows: readonly PouvoirRow[]): PouvoirRow[] {
  const ofRace = { race_du_trait_racial: race, race_du_trait_racial2: race };
  return powers({ type: 'trait racial', toujours_actif: true, ...ofRace }, rows);
}

/** Traits that members of a race have from the start. */
export function standardTraits(race: number, rows: readonly PouvoirRow[]): PouvoirRow[] {
  return alternateTraits(race, rows).map((row) => ({ trait_de_base: true, ...row }));
}

export interface Trait {
  readonly race: number;
  readonly nom_EN: string;
  readonly nom_FR: string;
}

/** A trait for one skill. The wizard finds the choices by the French name of the trait. */
export function forOneSkill(
  { race, nom_EN, nom_FR }: Trait,
  choice: Omit<SkillChoice, 'skill'>,
  own: Partial<PouvoirRow>,
) {
  return {
    type: 'trait racial',
    race_du_trait_racial2: race,
    nom_EN: `${nom_EN} [${choice.nom_EN}]`,
    nom_FR: `${nom_FR} [${choice.nom_FR}]`,
    ...own,
    id: choice.id,
  };
}

export const trades = [...craftChoices, ...professionChoices];
