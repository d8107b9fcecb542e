import type { PouvoirRow } from '../../../model/pouvoir';

/** What the traits of one race share. */
export function ofRace(race: number): Partial<PouvoirRow> {
  return { type: 'trait racial', race_du_trait_racial: race, race_du_trait_racial2: race, toujours_actif: true };
}
