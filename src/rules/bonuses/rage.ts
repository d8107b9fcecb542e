import type { Context } from '../context';
import { getFuriousWeaponBon } from '../items/weapons-in-hand';
import { bonus } from '../tables/bonuses';
import { amount, ownNumber } from '../tables/entries';
import { asIn, type NumberRule } from './shared-rows';

/** What rage gives, by itself and with rage powers. */
const RAGE = 3;
const RAGE_OF_MONSTERS = 2469;
const FURIOUS = 6209;

const timesFasterMovement = (c: Context) => Math.min(3, c.timesOwned(1232));

bonus('constitution_mor', {
  [RAGE]: (c, given, id) => asIn('force_mor')(c, given, id) + (c.owns(5603) ? 2 : 0), // 2 with Raging Vitality
});
bonus('VD_aut', { [RAGE]: (c) => 5 * timesFasterMovement(c) });
bonus('odorat', { [RAGE]: (c) => (c.owns(1231) ? 1 : 0) });

/** A furious weapon adds to what rage powers give skills. */
const skilledInRage =
  (bonusInRage: (c: Context, power: number) => number): NumberRule =>
  (c, _, id) => {
    const isRaging = c.has(RAGE) || c.has(RAGE_OF_MONSTERS);
    const furious = c.has(FURIOUS) ? getFuriousWeaponBon(c.record) + (isRaging ? 2 : 0) : 0;
    return (isRaging ? bonusInRage(c, id) : 0) + furious;
  };

bonus('escalade', { 1224: skilledInRage(ownNumber) }); // Raging Climber
bonus('natation', { 1229: skilledInRage(ownNumber) }); // Raging Swimmer
bonus('acrobaties_sauts', { 1243: skilledInRage(ownNumber) }); // Raging Leaper
bonus('evasion', { 6063: skilledInRage(() => 4) }); // Chaos Totem

bonus('attaque_mor', {
  1236: (c, given, id) => (c.has(RAGE) ? ownNumber(c, id) : amount(given)), // Surprise Accuracy
});
bonus('intimidation_mor', {
  6092: (c, given) => (c.has(RAGE) ? amount(given) : 0), // Roaring Drunk
});
bonus('vis_noc', {
  1246: (c, given) => (c.has(RAGE) ? 1 : amount(given)), // Low-Light Vision
});
bonus('vis_noi', {
  1247: (c, given) => (c.has(RAGE) ? 60 : amount(given)), // Night Vision
});
