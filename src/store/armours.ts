import { armours } from '../data/armours';
import { itemAbilities } from '../data/item-abilities';
import { moreItemAbilities } from '../data/more-item-abilities';
import { Armure } from '../model/armure';
import { Propriete } from '../model/propriete';
import { catalogue } from './catalogue';
import { inIdOrder } from './in-id-order';

export const Armures = catalogue(Armure, armours);
export const Proprietes = catalogue(Propriete, inIdOrder(itemAbilities, moreItemAbilities));
