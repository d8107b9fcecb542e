import type { Pouvoir } from '../model/pouvoir';
import { type Rows, Store, type View, type ViewOptions } from '../platform/store';
import { getPouDeClaLi } from '../text/vocabulary';
import { Pouvoirs } from './powers';

/** Part of the catalogue, gathered when it is first read. Each screen narrows and sorts a view of its own. */
class PowerList implements Rows<Pouvoir> {
  private gathered: Store<Pouvoir> | undefined;

  constructor(private readonly belongs: (power: Pouvoir) => boolean) {}

  private get store(): Store<Pouvoir> {
    this.gathered ??= new Store(Pouvoirs.where(this.belongs));
    return this.gathered;
  }

  get version(): number {
    return this.store.version;
  }

  get records(): readonly Pouvoir[] {
    return this.store.records;
  }

  view(options?: ViewOptions<Pouvoir>): View<Pouvoir> {
    return this.store.view(options);
  }
}

/** A variant is a power for one choice of a family: Weapon Focus for daggers. */
const isVariant = (power: Pouvoir) => power.deroule_sur_pouId !== 0;
const isLearned = (power: Pouvoir) => ['don', 'pouvoir de classe', 'pouvoir de monstre'].includes(power.type);

export const Dons = new PowerList((power) => power.type === 'don');
export const Dons_deroulePas = new PowerList((power) => power.type === 'don' && !isVariant(power));

/** Feats, class features and monster abilities that can be picked, then the variants of those that are families. */
export const Pouvoirs_donsClaMon1 = new PowerList((power) => isLearned(power) && !isVariant(power) && power.electif);
export const Pouvoirs_donsClaMon2 = new PowerList((power) => isLearned(power) && isVariant(power));

export const Pouvoirs_a_ajouter = new PowerList(
  (power) => getPouDeClaLi().includes(power.type) && !isVariant(power) && power.electif,
);

export const Traits = new PowerList((power) => power.type === 'trait');
export const TraitsRac = new PowerList((power) => power.type === 'trait racial' && power.race_du_trait_racial2 !== 0);
export const Sorts = new PowerList((power) => power.type === 'sort');

/** What is switched on and off in play, and what is put on a weapon. */
export const Pouvoirs_a_activer = new PowerList((power) => power.activation_utile);
export const Pouvoirs_armAct = new PowerList((power) => power.activation_sur_arme);
