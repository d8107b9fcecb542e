import type { Pouvoir } from '../model/pouvoir';
import { Store } from '../platform/store';
import { getPouDeClaLi } from '../text/vocabulary';
import { Pouvoirs } from './powers';

/** Part of the catalogue. Each screen narrows and sorts a view of its own. */
const powersThat = (belong: (power: Pouvoir) => boolean) => new Store(() => Pouvoirs.where(belong));

/** A variant is a power for one choice of a family: Weapon Focus for daggers. */
const isVariant = (power: Pouvoir) => power.deroule_sur_pouId !== 0;
const isLearned = (power: Pouvoir) => ['don', 'pouvoir de classe', 'pouvoir de monstre'].includes(power.type);

export const Dons = powersThat((power) => power.type === 'don');
export const Dons_deroulePas = powersThat((power) => power.type === 'don' && !isVariant(power));

/** Feats, class features and monster abilities that can be picked, then the variants of those that are families. */
export const Pouvoirs_donsClaMon1 = powersThat(
  (power) => isLearned(power) && !isVariant(power) && (power.electif || power.type === 'don'),
);
export const Pouvoirs_donsClaMon2 = powersThat((power) => isLearned(power) && isVariant(power));

export const Pouvoirs_a_ajouter = powersThat(
  (power) => getPouDeClaLi().includes(power.type) && !isVariant(power) && power.electif,
);

export const Traits = powersThat((power) => power.type === 'trait');
export const TraitsRac = powersThat((power) => power.type === 'trait racial' && power.race_du_trait_racial2 !== 0);
export const Sorts = powersThat((power) => power.type === 'sort');

/** What is switched on and off in play, and what is put on a weapon. */
export const Pouvoirs_a_activer = powersThat((power) => power.activation_utile);
export const Pouvoirs_armAct = powersThat((power) => power.activation_sur_arme);
