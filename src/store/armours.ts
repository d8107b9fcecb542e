/*
 * Fills two stores: armour kinds keep the order of their data file, while weapon and protective
 * abilities are merged into one list by id.
 */
import { armours } from '../data/armours';
import { protectiveAbilities } from '../data/protective-abilities';
import { weaponAbilities } from '../data/weapon-abilities';
import { Armure } from '../model/armure';
import { Propriete } from '../model/propriete';
import { catalogue } from './catalogue';
import { inIdOrder } from './in-id-order';

export const Armures = catalogue(Armure, armours);
export const Proprietes = catalogue(Propriete, inIdOrder(weaponAbilities, protectiveAbilities));
