/** What class features, spells and creatures' powers give to skills. */

import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { areFalcatasAndBucklers } from '../items/falcata-and-buckler';
import { itemsInUse } from '../items/weapons-in-hand';
import { halfAtLeast1, reached } from '../levels/by-level';
import { optionBonus } from '../levels/favoured-class';
import { bloodlineLevel, levelIn } from '../levels/level-in';
import { bearsCurse } from '../levels/option-levels';
import { bonus, each } from '../tables/bonuses';
import { amount, givesOwnNumber, ifChosen, ownNumber, penalty } from '../tables/entries';
import { asIn, type NumberField, type NumberRule, toAll } from './shared-rows';
import { knowledge, performances } from './skills';
import { hasShield, wearsArmour } from './worn';

type SkillsOfPowers = Readonly<Record<number, readonly NumberField[]>>;

function sameRule(rule: NumberRule, powers: SkillsOfPowers): void {
  for (const [power, fields] of Object.entries(powers)) toAll(fields, { [power]: rule });
}

sameRule(givesOwnNumber, {
  4: knowledge, // Bardic Knowledge
  36: ['sabotage'], // Trapfinding
  52: ['intimidation_mor', 'psychologie_mor'], // Stern Gaze
  3574: ['bluff', 'diplomatie', 'intimidation'], // Enchanting Smile
  4054: ['linguistique', 'profession_scribe'], // Master Scribe
  4201: knowledge, // Lore
  6000: ['bluff', 'deguisement', 'psychologie'], // Art of Deception
  6122: ['bluff', 'deguisement', 'escamotage', 'connaissances_folklore_local'], // Streetwise
  6699: ['acrobaties_mor'], // Daring
  6705: ['bluff_mor', 'diplomatie_mor'], // Rake's Smile
});

sameRule((c) => halfAtLeast1(levelIn('bard', c.record)), {
  // Heraldic Expertise
  6131: ['diplomatie', 'connaissances_folklore_local', 'connaissances_histoire', 'connaissances_noblesse'],
  // World Traveler
  6137: ['linguistique', 'connaissances_folklore_local', 'connaissances_geographie', 'connaissances_nature'],
  6143: ['perception', 'psychologie', 'connaissances_folklore_local'], // Eye for Detail
  6153: ['bluff', 'discretion', 'escamotage'], // Master of Deception
  6159: ['art_de_la_magie', 'connaissances_mysteres', 'utilisation_dobjets_magiques'], // Magical Talent
});

// Knowledge

toAll(knowledge, {
  6599: (c) => (c.usesSpent(powerIds.kiPool) < ownNumber(c, powerIds.kiPool) ? 2 : 0), // Ki Mystic
});

// Charisma

const onStage = ['bluff', 'deguisement', 'diplomatie', 'dressage', 'utilisation_dobjets_magiques'] as const;

toAll([...onStage, ...performances], {
  1190: (c, _, id) => (bearsCurse(c, id) ? -4 : 0), // Wasting
  5685: ifChosen(5, -4), // Oracle's Burden
});
toAll([...onStage, ...performances, 'intimidation', 'test_de_charisme'], {
  6129: (_, given) => penalty(given), // Mockery
});

const INTIMIDATING_PROWESS = 1387;

/** Bonuses to Strength count for those who intimidate by it. */
const byStrength =
  (strength: NumberRule): NumberRule =>
  (c, given, id) =>
    c.owns(INTIMIDATING_PROWESS) ? strength(c, given, id) : 0;

bonus('intimidation', {
  1387: (c) => Math.max(0, c.modifier('force')), // Intimidating Prowess
  3725: byStrength((_, given) => amount(given)), // Strength Surge
  3726: byStrength(asIn('test_de_force')), // Might of the Gods
  5335: (c) => Math.floor(optionBonus(c.record, classIds.inquisitor, raceIds.halfOrc) / 2), // Favored Class Bonus [Half-Orc Inquisitor]
});

// Movement

bonus('acrobaties', {
  7556: (c) => (hasShield(c) && areFalcatasAndBucklers(itemsInUse(c.record)) ? 2 : 0), // Taldan Duelist
});

toAll(['acrobaties', 'vol'], {
  6696: (c) => (wearsArmour(c) ? 0 : 2), // Expert Acrobat
});

bonus('acrobaties_sauts_alt', {
  1186: (_, given) => 10 * Math.min(3, Math.floor((amount(given) + 3) / 4)), // Jump
});
bonus('acrobaties_sauts', {
  3622: (c) => levelIn('monk', c.record), // High Jump
});

bonus('evasion', {
  5320: (c) => Math.floor(optionBonus(c.record, classIds.monk, raceIds.halfElf) / 2), // Favored Class Bonus [Half-Elf Monk]
  6383: (c, _, id) => Math.max(1, Math.floor((bloodlineLevel(c, id) - 5) / 4)), // Snakeskin
});

const supremacy: NumberRule = (c) => 2 + Math.floor(levelIn('wizard', c.record) / 5);

bonus('natation', { 6508: supremacy }); // Water Supremacy

bonus('vol', {
  6505: supremacy, // Air Supremacy
  // Fly, Overland Flight, Fly, Mass
  ...each([2599, 2948, 4560], ((_, given) => Math.floor(amount(given) / 2)) as NumberRule),
});

// Others

bonus('perception', {
  1182: ifChosen(2, -2), // Polypurpose Panacea
  6408: (c) => Math.floor((levelIn('fighter', c.record) + 2) / 4), // Hawkeye
  7722: (_, given) => reached(amount(given), { 0: 10, 8: 20, 16: 30 }), // Acute Senses
});

bonus('artisanat_pieges', {
  4613: (c) => c.creature?.dragon_vet_cat_age ?? 0, // Trap Master
});
