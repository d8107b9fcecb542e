/** What a dervish's battle dance gives in light armour, besides dodge and saving throws. */

import { archetypeIds } from '../../model/ids/archetypes';
import { half } from '../levels/by-level';
import { findNivArch } from '../levels/class-levels';
import { bonus } from '../tables/bonuses';
import { amount, ownNumber } from '../tables/entries';
import { type NumberRule, toAll } from './shared-rows';
import { inLightArmour } from './worn';

/** A dervish dancer needs free movement. */
export const inspireCourage: NumberRule = (c, _, id) => (inLightArmour(c) ? ownNumber(c, id) : 0);

toAll(['attaque_comp', 'degats_comp'], { 4454: inspireCourage }); // Inspire Courage (Battle Dance)

// Inspire Greatness
bonus('attaque_comp', { 4455: (c) => (inLightArmour(c) ? 2 : 0) });
bonus('JS_Vig_comp', { 4455: (c) => (inLightArmour(c) ? 1 : 0) }); // Inspire Greatness (Battle Dance)
bonus('PV_temp', { 4455: (c, given) => (inLightArmour(c) ? amount(given) : 0) }); // Inspire Greatness (Battle Dance)

bonus('guerison_acceleree', {
  4459: (c) => (inLightArmour(c) ? findNivArch(c.record, archetypeIds.dervishDancer) : 0), // Leaf on the Wind
});

const dances = [4454, 4455, 4456, 4457, 4458, 4459];

bonus('VD_bon', {
  4460: (c, _, id) => (inLightArmour(c) && dances.some((dance) => c.has(dance)) ? ownNumber(c, id) : 0), // Fleet
});

bonus('representation_danse', {
  4461: (c) => half(findNivArch(c.record, archetypeIds.dervishDancer)), // Versatile Dance
});
