/** What rage gives, by itself and with rage powers. */

import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';
import { getFuriousWeaponBon } from '../items/weapons-in-hand';
import { bonus } from '../tables/bonuses';
import { amount, ownNumber } from '../tables/entries';
import { asIn, type NumberRule } from './shared-rows';

const FURIOUS = 6209;
const SCENT_RAGE = 1231;
const SWIFT_FOOT = 1232;
const RAGING_VITALITY = 5603;

const timesFasterMovement = (c: Context) => Math.min(3, c.timesOwned(SWIFT_FOOT));

bonus('constitution_mor', {
  3: (c, given, id) => asIn('force_mor')(c, given, id) + (c.owns(RAGING_VITALITY) ? 2 : 0), // Rage
});
bonus('VD_aut', { 3: (c) => 5 * timesFasterMovement(c) });
bonus('odorat', { 3: (c) => (c.owns(SCENT_RAGE) ? 1 : 0) });

/** A furious weapon adds to what rage powers give skills. */
const skilledInRage =
  (bonusInRage: (c: Context, power: number) => number): NumberRule =>
  (c, _, id) => {
    const isRaging = c.has(powerIds.rage) || c.has(powerIds.rageOfAnimals);
    const furious = c.has(FURIOUS) ? getFuriousWeaponBon(c.record) + (isRaging ? 2 : 0) : 0;
    return (isRaging ? bonusInRage(c, id) : 0) + furious;
  };

bonus('escalade', { 1224: skilledInRage(ownNumber) }); // Raging Climber
bonus('natation', { 1229: skilledInRage(ownNumber) }); // Raging Swimmer
bonus('acrobaties_sauts_alt', { 1243: skilledInRage(ownNumber) }); // Raging Leaper
bonus('evasion', { 6063: skilledInRage(() => 4) }); // Chaos Totem

bonus('attaque_mor', {
  1236: (c, given, id) => (c.has(powerIds.rage) ? ownNumber(c, id) : amount(given)), // Surprise Accuracy
});
bonus('intimidation_mor', {
  6092: (c, given) => (c.has(powerIds.rage) ? amount(given) : 0), // Roaring Drunk
});
bonus('vis_noc', {
  1246: (c, given) => (c.has(powerIds.rage) ? 1 : amount(given)), // Low-Light Vision
});
bonus('vis_noi', {
  1247: (c, given) => (c.has(powerIds.rage) ? 60 : amount(given)), // Night Vision
});
