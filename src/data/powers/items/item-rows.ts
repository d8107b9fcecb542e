import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';

type Bonuses = Parameters<typeof gives>[0];

/** What magic items do as long as they are worn or carried. */
export function magic(rows: readonly PouvoirRow[]): PouvoirRow[] {
  return rows.map((row) => ({ type: 'objet', typ_ExtSurMag: 'Mag', toujours_actif: true, ...row }));
}

/** What magic items do when their owner wants it: switched on in play. */
export function onDemand(rows: readonly PouvoirRow[]): PouvoirRow[] {
  return rows.map((row) => ({ type: "pouvoir d'objet", typ_ExtSurMag: 'Mag', activation_utile: true, ...row }));
}

/** What magic items do to the attacks that are made with them. */
export function onWeapon(kind: 'CC' | 'Dist', rows: readonly PouvoirRow[]): PouvoirRow[] {
  return rows.map((row) => ({
    type: "pouvoir d'objet",
    typ_ExtSurMag: 'Mag',
    activation_sur_arme: true,
    [`activation_sur_arme${kind}`]: true,
    ...row,
  }));
}

/** An effect with so many uses a day, a week (`s`) or a month (`o`). How many: a row in `rules/variables/fixed.ts`. */
export function limited(effect: Bonuses, period: 'j' | 's' | 'o' = 'j') {
  const given = gives(effect);
  return { utilisations_quotidiennes: true, typ_util_quot: period, ...given, affecte: `base,${given.affecte}` };
}

/** One item in several strengths: an id for each, the weakest first. */
export function grades<G>(
  given: readonly (readonly [id: number, grade: G])[],
  row: (grade: G) => Omit<PouvoirRow, 'id'>,
) {
  return given.map(([id, grade]): PouvoirRow => ({ id, ...row(grade) }));
}

/** A competence bonus on every skill that rests on Charisma. */
export function charismaSkills(bonus: number) {
  return {
    bluff_apt: bonus,
    deguisement_apt: bonus,
    diplomatie_apt: bonus,
    dressage_apt: bonus,
    intimidation_apt: bonus,
    representation_chant_apt: bonus,
    representation_danse_apt: bonus,
    representation_declamation_apt: bonus,
    representation_farce_apt: bonus,
    representation_claviers_apt: bonus,
    representation_cordes_apt: bonus,
    representation_vent_apt: bonus,
    representation_percussions_apt: bonus,
    representation_scene_apt: bonus,
    utilisation_dobjets_magiques_apt: bonus,
  };
}
