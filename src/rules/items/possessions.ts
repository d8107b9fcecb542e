/** Weights in pounds: of the places, and of all that a character carries. */

import { powerIds } from '../../model/ids/powers';
import { Perso } from '../../model/perso';
import { storagePlaces } from '../../model/tables/storage-places';
import type { Context } from '../context';
import { meldsGear } from '../forms/shape';
import { possessedBody } from '../forms/shape-spells';
import { gearWeight } from '../forms/size';
import { wealthOf } from './coins';
import { computedItem } from './computed-items';
import type { PlaceField } from './places';
import { calcPoidsEnt, calcPoidsTotEnt } from './worth';

/** What the body has that the character is in. */
function ofPossessedBody(c: Context): string {
  return c.has(powerIds.magicJar) ? (possessedBody(c)?.possessions ?? '') : '';
}

/** The mount bears what is on it. A store weighs where it was put, and by itself only when it is carried. */
function ofPlaces(perso: Perso): number {
  return storagePlaces.reduce((sum, place) => {
    if ('label' in place) return place.field === 'monture' ? sum : sum + calcPoidsTotEnt(perso, place.field);
    const isCarried = perso[`${place.field}_porte`] && perso[`${place.field}_emp`] === -1;
    return isCarried ? sum + calcPoidsEnt(perso[place.field]) : sum;
  }, 0);
}

function carriedWeight(c: Context<Perso>): number {
  if (meldsGear(c)) return 0;
  const weight = c.switchedOn(powerIds.magicJar) ? calcPoidsEnt(ofPossessedBody(c)) : gearWeight(c, ofPlaces(c.record));
  return c.has(powerIds.instantArmor)
    ? weight - (computedItem(c.record.objets_equipes_armure_base)?.poids ?? 0)
    : weight;
}

const ofFixedPlace = (field: PlaceField) => (c: Context<Perso>) => calcPoidsTotEnt(c.record, field);
const ofStore = (field: PlaceField) => (c: Context<Perso>) => calcPoidsEnt(c.record[field]);

Perso.rules<Context<Perso>>({
  sac_a_dos_pds: ofFixedPlace('sac_a_dos'),
  dos_pds: ofFixedPlace('dos'),
  ceinture_pds: ofFixedPlace('ceinture'),
  bottes_pds: ofFixedPlace('bottes'),
  monture_pds: ofFixedPlace('monture'),
  entrepot1_pds: ofStore('entrepot1'),
  entrepot2_pds: ofStore('entrepot2'),
  entrepot3_pds: ofStore('entrepot3'),
  entrepot4_pds: ofStore('entrepot4'),
  entrepot5_pds: ofStore('entrepot5'),
  entrepot_sup: ofPossessedBody,
  entrepot_sup_pds: (c) => calcPoidsEnt(c.record.entrepot_sup),
  poids_porte: carriedWeight,
  richesse: (c) => wealthOf(c.record),
});
