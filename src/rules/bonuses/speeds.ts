/** Speeds, but for those of other forms. */

import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import { evolutionIds } from '../../model/ids/evolutions';
import { flightGrades } from '../../model/ids/grades';
import { loads } from '../../model/ids/loads';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { sizes } from '../../model/ids/sizes';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { timesEvolved } from '../forms/eidolon';
import { reached } from '../levels/by-level';
import { optionBonus } from '../levels/favoured-class';
import { calcNivLignage } from '../levels/feature-levels';
import { domainLevel, levelIn, ownDomainLevel } from '../levels/level-in';
import { bearsCurse } from '../levels/option-levels';
import { calcVD, unhinderedLandSpeed } from '../stats/speeds';
import { bonus, each } from '../tables/bonuses';
import { amount, givesOwnNumber, ifChosen, ownNumber, part } from '../tables/entries';
import { favouredClassBonus } from '../tables/growth';
import { highest } from '../tables/stacking';
import { draconicLevel } from './draconic-blood';
import type { NumberRule } from './shared-rows';
import { inLightArmour, isUnburdened, lightlyLoaded } from './worn';

const CLIMB = 15;
const FLIGHT = 17;
const SWIM = 22;
const FAST_MOVEMENT = 3614;
const FUR_DOMAIN = 166;
const WINGS_DRAGON_DISCIPLE = 4083;

/** The land speed, and more each time that the evolution is taken again. */
const evolved =
  (evolution: number): NumberRule =>
  (c) =>
    unhinderedLandSpeed(c) + 20 * (timesEvolved(c, evolution) - 1);

// On land

const isLight = (c: Context) => lightlyLoaded(c) && inLightArmour(c);

const isHeavy = ({ record }: Context) => Math.max(record.charge_transportee, record.typ_armure_portee) >= loads.heavy;

bonus('VD_reduite', {
  1189: (c, _, id) => (bearsCurse(c, id) ? 1 : 0), // Lame
  5685: ifChosen(3, 1), // Oracle's Burden
});

bonus('VD_bon', {
  134: (c) => ([powerIds.shaken, powerIds.frightened, powerIds.panicked].some((fear) => c.has(fear)) ? 10 : 0), // Craven
  3614: givesOwnNumber, // Fast Movement
  5630: ifChosen(1, 30), // Blessing of Fervor
});

bonus('VD_aut', {
  2: (c) => (isHeavy(c) ? 0 : 10 + favouredClassBonus(c, 'VDbase')), // Fast Movement
  1475: (c, _, id) => (isLight(c) ? 5 * c.timesOwned(id) : 0), // Fleet
  // Limbs [Legs], as an aspect: a summoner has the first pair anyway.
  5298: (c) =>
    c.isCharacter && !c.has(powerIds.twinEidolon) ? 10 * Math.max(0, timesEvolved(c, evolutionIds.legs) - 1) : 0,
  5322: (c) => (isUnburdened(c) ? 5 * Math.floor(optionBonus(c.record, classIds.monk, raceIds.elf) / 5) : 0), // Favored Class Bonus [Elf Monk]
  6110: (c) => (contextOf(c.master).owns(powerIds.fastRider) ? 10 : 0), // Mounted Fury
  6227: (c) => (isLight(c) ? 10 : 0), // Run Like the Wind
  6260: (c) => 10 + 5 * Math.floor(domainLevel(c, FUR_DOMAIN) / 5), // Predator's Grace
});

// In the air

bonus('VD_vol_change', {
  3314: (c) => (c.owns(WINGS_DRAGON_DISCIPLE) && draconicLevel(c) >= 15 ? 90 : 60), // Wings
  5160: (c, _, id) => reached(ownDomainLevel(c, id), { 0: 60, 10: 90 }), // Wings of Air
  5263: unhinderedLandSpeed, // Flight [Wings]
  5264: (c) => unhinderedLandSpeed(c) + 20 * Math.max(0, timesEvolved(c, FLIGHT) - 2), // Flight [Magic]
  5778: (_, given) => (part(given, 2) === 1 ? 0 : 10), // Divine Vessel
  6586: unhinderedLandSpeed, // Aspect of the Ki-Rin
});

bonus('vol_man', {
  5160: (c, _, id) => reached(ownDomainLevel(c, id), { 0: flightGrades.good, 10: flightGrades.perfect }), // Wings of Air
  // Flight [Wings]
  5263: ({ record }) => {
    if (record.typ_taille_temp <= sizes.medium) return flightGrades.good;
    return record.typ_taille_temp === sizes.large ? flightGrades.average : flightGrades.poor;
  },
  // Feathered Flight: one grade better while a spell lets it fly
  6259: (c, given) => {
    const spells = c.active.filter((power) => power.type === 'sort');
    const flies = (['VD_vol_aut', 'VD_vol_change'] as const).some((field) => highest(spells, field) > 0);
    return flies ? highest(spells, 'vol_man') + 1 : amount(given);
  },
});

// Under ground, in water, on walls

/** Half the land speed, in whole squares. */
const halfAsFast = (c: Context) => 5 * Math.floor(unhinderedLandSpeed(c) / 10);

bonus('VD_cre_change', {
  5125: unhinderedLandSpeed, // Earth Glide of oracles
  6516: unhinderedLandSpeed, // Earth Glide of wizards
  6372: halfAsFast, // Earth Glide of sorcerers
  5286: halfAsFast, // Burrow
});

/** Whether the creature can swim without the help of a power. */
function swimsWithout(c: Context, power: number): boolean {
  const others = c.active.filter(({ id }) => id !== power);
  return calcVD(Object.create(c, { active: { value: others } }), 'VD_nag') > 0;
}

bonus('VD_nag_aut', {
  5866: (c, _, id) => (swimsWithout(c, id) ? 20 : 0), // Terrain Dominance [Water]
});

bonus('VD_nag_change', {
  4623: (c) => (c.owns(powerIds.seaborn) ? unhinderedLandSpeed(c) : halfAsFast(c)), // Natural Swimmer
  5038: unhinderedLandSpeed, // Seamantle
  ...each<NumberRule>([5157, 5159], (c, _, id) => (ownDomainLevel(c, id) >= 7 ? 60 : 0)), // Fluid Travel
  5265: evolved(SWIM), // Swim
  5866: (c, _, id) => (swimsWithout(c, id) ? 0 : 20), // Terrain Dominance [Water]
  6337: (c) => (calcNivLignage(c, domainIds.aquaticBloodline) >= 15 ? 60 : 9), // Aquatic Adaptation
  6508: (c) => (levelIn('wizard', c.record) >= 10 ? unhinderedLandSpeed(c) : 0), // Water Supremacy
  6584: unhinderedLandSpeed, // Aspect of the Carp
});

bonus('VD_esc_change', {
  5261: evolved(CLIMB), // Climb
  6588: unhinderedLandSpeed, // Aspect of the Monkey
});

// A monk who takes on an aspect flies, swims or climbs as fast as he runs.

const fastMovement: NumberRule = (c) => (c.has(FAST_MOVEMENT) ? ownNumber(c, FAST_MOVEMENT) : 0);

bonus('VD_vol_bon', { 6586: fastMovement }); // Aspect of the Ki-Rin
bonus('VD_nag_bon', { 6584: fastMovement }); // Aspect of the Carp
bonus('VD_esc_bon', { 6588: fastMovement }); // Aspect of the Monkey

// One speed of the player's choice: "1/60/4" is flight at 60 feet with good manoeuvrability.

const movements = [
  [1, 'VD_vol_change'],
  [2, 'VD_esc_change'],
  [3, 'VD_nag_change'],
  [4, 'VD_cre_change'],
] as const;

for (const [choice, field] of movements) {
  bonus(field, { 8044: (_, given) => (part(given, 1) === choice ? part(given, 2) : 0) }); // Lend Movement
}
bonus('vol_man', { 8044: (_, given) => (part(given, 1) === 1 ? part(given, 3) : 0) }); // Lend Movement
