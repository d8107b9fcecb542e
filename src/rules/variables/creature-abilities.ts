/** The DCs of saving throws against what creatures do. Powers of characters in a creature's form count here, too. */

import { creatureIds } from '../../model/ids/creatures';
import { powerIds } from '../../model/ids/powers';
import type { Ability } from '../../model/tables/abilities';
import { range } from '../../text/sequences';
import type { Context } from '../context';
import { ownCode } from '../creatures/coded-abilities';
import { formInEffect } from '../forms/shape';
import { saveDC } from '../levels/by-level';
import { each } from '../tables/bonuses';
import { type Growth, growsWith, plus } from '../tables/growth';
import { variables } from '../tables/variables';
import { abilityOfLetter } from '../texts/affliction-dc';

const hitDice = growsWith((c) => c.level);
/** Without the levels of classes. */
const racialHitDice = growsWith((c) => c.creature?.nbDV ?? 0);

/** Dead bodies hold together by will. */
const vitality = (c: Context): Ability => (c.record.type === 'mort-vivant' ? 'charisme' : 'constitution');
export const vitalDC = (dice: number, c: Context) => saveDC(vitality(c))(dice, c);

/** Ability Focus: the feat that makes the attack harder to resist. */
const withFocus =
  (feat: number, dc: Growth<number>): Growth<number> =>
  (dice, c, id) =>
    dc(dice, c, id) + (c.hasFeat(feat) ? 2 : 0);

/** In another form the spell that gave it sets the DC. */
const spellInForm =
  <V>(dc: Growth<V>): Growth<V | string> =>
  (dice, c, id) =>
    formInEffect(c) ? c.said('spell') : dc(dice, c, id);

variables(
  each(
    [
      // Untold: 3264
      2461,
      2546,
      2550,
      2552,
      2598,
      2614,
      2665,
      2840,
      3264,
      4494,
      4495,
      4502,
      4515,
      4516,
      4522,
      4523,
      4527,
      4530,
      4532,
      // Untold: 4801 4803 7491-7492 7498
      4554,
      4587,
      4773,
      4801,
      4803,
      4811,
      4821,
      4829,
      4831,
      4862,
      6334,
      6740,
      7215,
      7220,
      7269,
      7270,
      7491,
      7492,
      7498,
      7500, // Untold: 7500
    ],
    hitDice(saveDC('constitution')),
  ),
  each(
    [
      // Untold: 4880
      2499,
      2555,
      2558,
      2578,
      2606,
      2656,
      2682,
      4507,
      4520,
      4550,
      4582,
      4787,
      4792,
      4836,
      4839,
      4841,
      4860,
      4879,
      4880,
      4881,
      4892,
      4899,
      5836,
      5838,
      7227,
      7234,
      7273,
      7514, // Untold: 7514
    ],
    hitDice(saveDC('charisme')),
  ),
  // Untold: 7494-7495 7497
  each([2596, 2661, 4529, 4537, 4555, 4813, 4882, 7494, 7495, 7497, 8105], hitDice(saveDC('force'))),
  each([9534, 9535], hitDice(saveDC('constitution'))), // Death Throes of a boilborn, Black Bile
  each([9538, 9539, 9542, 9543, 9545], hitDice(saveDC('charisme'))), // Death Throes, Irritant, Steal Breath, Steal Voice, Starvation
  each([4797, 7520], hitDice(saveDC('dexterite'))), // Untold: 4797 7520
  each([1492, 1493, 5424], hitDice(saveDC('sagesse'))), // Scorpion Style, Gorgon's Fist, Cockatrice Strike
);

const FOCUS_ON_GAZE = 4896;
const ABILITY_FOCUS_PARALYSIS = 2212;
const ABILITY_FOCUS_ENERGY_DRAIN = 2213;
const ABILITY_FOCUS_BURN = 2214;
const ABILITY_FOCUS_DISTRACTION = 2215;
const ABILITY_FOCUS_FRIGHTFUL_PRESENCE = 2223;
const ABILITY_FOCUS_STENCH = 2226;
const ABILITY_FOCUS_FEAR = 2236;
const ABILITY_FOCUS_FEAR_AURA = 2237;
const ABILITY_FOCUS_FEAR_CONE = 2238;
const ABILITY_FOCUS_FEAR_RAY = 2239;

const charismaDC = saveDC('charisme');

variables(
  {
    2530: (c) => Number(c.record.charisme_temp) || 0, // Pixie Dust
    2261: hitDice(plus(2, charismaDC)), // Aura of Menace
    4382: hitDice(withFocus(ABILITY_FOCUS_PARALYSIS, charismaDC)), // Paralyzing Touch
    4783: hitDice((dice, c) => dice + c.modifier('charisme') + (c.creature?.race_FR === 'Ettercap' ? 4 : 0)), // Spider Empathy
    4897: hitDice((dice, c) => charismaDC(dice, c) + (c.owns(FOCUS_ON_GAZE) ? 2 : 0)), // Charming Gaze
    7268: hitDice(plus(4, saveDC('constitution'))), // Kiss

    // Energy Drain
    2169: racialHitDice(
      withFocus(ABILITY_FOCUS_ENERGY_DRAIN, (dice, c) =>
        c.has(powerIds.mantisForm)
          ? 20 + c.modifier('constitution')
          : charismaDC(c.owns(powerIds.vampire) ? c.level : dice, c),
      ),
    ),
    2200: racialHitDice(spellInForm(withFocus(ABILITY_FOCUS_BURN, vitalDC))), // Burn
    // Distraction
    2203: racialHitDice((dice, c, id) => {
      return c.creature?.id === creatureIds.centipedeSwarm
        ? c.said('spell')
        : withFocus(ABILITY_FOCUS_DISTRACTION, vitalDC)(dice, c, id);
    }),
    2225: racialHitDice(withFocus(ABILITY_FOCUS_STENCH, vitalDC)), // Stench
    2438: racialHitDice(vitalDC), // Allergic Reaction
    2232: racialHitDice(withFocus(ABILITY_FOCUS_FEAR, charismaDC)), // Fear, of an attack
    // Fear, of an aura
    2233: racialHitDice((dice, c, id) => {
      if (c.creature?.race_FR === 'Ch&egrave;vre de la terreur') return 16;
      return withFocus(ABILITY_FOCUS_FEAR_AURA, charismaDC)(c.owns(powerIds.lich) ? c.level : dice, c, id);
    }),
    2234: racialHitDice(withFocus(ABILITY_FOCUS_FEAR_CONE, charismaDC)), // Fear, of a cone
    2235: racialHitDice(withFocus(ABILITY_FOCUS_FEAR_RAY, charismaDC)), // Fear, of a ray
  },
  each([4563, 4564], racialHitDice(saveDC('constitution'))), // Crush, Tail Sweep
);

/** The last letter of a code says which ability counts; without one, Constitution does. */
const codedDC =
  (ability: 'aff_temp' | 'dim_perm' | 'paralysie'): Growth<number> =>
  (dice, c) => {
    const chosen = abilityOfLetter[ownCode(c, ability).slice(-1)] ?? 'constitution';
    return saveDC(chosen === 'constitution' ? vitality(c) : chosen)(dice, c);
  };

/** Creatures with as many hit dice do not fear. */
const frightful: Growth<string> = (dice, c, id) => {
  const dc = spellInForm(withFocus(ABILITY_FOCUS_FRIGHTFUL_PRESENCE, charismaDC))(dice, c, id);
  return `${dc}, ${c.said('max HD')} ${c.level - 1}`;
};

variables(
  each(range(2170, 2181), racialHitDice(codedDC('aff_temp'))), // Ability Damage
  each(range(2182, 2193), racialHitDice(codedDC('dim_perm'))), // Ability Drain
  { 2210: racialHitDice(withFocus(ABILITY_FOCUS_PARALYSIS, codedDC('paralysie'))) }, // Paralysis
  { 2224: racialHitDice(frightful), 5289: hitDice(frightful) }, // Frightful Presence
);
