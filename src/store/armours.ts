import { armours } from '../data/armours';
import { itemAbilities } from '../data/item-abilities';
import { Armure } from '../model/armure';
import { Propriete } from '../model/propriete';
import { catalogue } from './catalogue';

export const Armures = catalogue(Armure, armours);
export const Proprietes = catalogue(Propriete, itemAbilities);
