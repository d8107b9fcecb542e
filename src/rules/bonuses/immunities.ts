/** Immunities that depend on the creature, and spell resistance. */

import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';
import { calcFP } from '../creatures/challenge-rating';
import { formRecord, isElemental, isOf, possessedBody } from '../forms/shape-spells';
import { calcNivFormeAni } from '../levels/feature-levels';
import { bloodlineLevel, levelIn } from '../levels/level-in';
import { type BonusRule, bonus } from '../tables/bonuses';
import { amount, endsWithMark, isSet, part } from '../tables/entries';
import { hasDrunkenKi } from './drunken-ki';

const AURA_OF_COURAGE = 3638;

type FlagRule = BonusRule<boolean>;
type NumberRule = BonusRule<number>;

// Forms

const isOoze = isOf('vase');

function isOozeNow(c: Context): boolean {
  const form = formRecord(c);
  return form !== undefined && isOoze(form);
}

function isElementalNow(c: Context): boolean {
  const form = formRecord(c);
  return form !== undefined && isElemental(form);
}

/** A druid's elemental forms have an elemental's immunities from wild shape level 10 on. */
function isWildElemental(c: Context): boolean {
  return isElementalNow(c) && calcNivFormeAni(c) >= 10;
}

const elementalImmunity: FlagRule = (c, given) => isElementalNow(c) || isSet(given);

for (const field of ['imm_coups_critiques', 'imm_attaques_sournoises'] as const) {
  bonus(field, {
    2825: (c: Context, given: boolean | '') => isWildElemental(c) || isOozeNow(c) || isSet(given), // Wild Shape
    2953: elementalImmunity, // Polymorph, Greater
    3062: elementalImmunity, // Shapechange
  });
}

bonus('imm_saignement', {
  2825: isWildElemental, // Wild Shape
  2953: elementalImmunity, // Polymorph, Greater
  3062: elementalImmunity, // Shapechange
  6610: (_, given) => amount(given) >= 12, // Shared Defense
});

bonus('imm_poison', {
  2825: (c: Context, given: boolean | '') => isOozeNow(c) || isSet(given), // Wild Shape
  4916: (c) => levelIn('alchemist', c.record) >= 10, // Poison Resistance
});

bonus('imm_terreur', {
  4482: (c, given, id) => bloodlineLevel(c, id) >= 9 || isSet(given), // Fearless
  5626: (c) => c.has(AURA_OF_COURAGE), // Aura of Greater Courage
  6562: (c, _, id) => hasDrunkenKi(c, id), // Drunken Courage
  7104: (c) => c.chose(powerIds.fearlessRage) && c.has(powerIds.rage), // Torc of Lionheart Fury
});

// Extreme Endurance of martial artists

const endured = {
  imm_fatigue: 5,
  imm_epuisement: 10,
  imm_etourdissement: 15,
  imm_effets_de_mort: 20,
  imm_absorption_denergie: 20,
} as const;

for (const [field, from] of Object.entries(endured)) {
  bonus(field as keyof typeof endured, { 8207: (c) => levelIn('monk', c.record) >= from }); // Extreme Endurance
}

// Spell resistance

const robeOfTheArchmagi: NumberRule = (c, given) => (c.record.nls_profane_max > 0 ? 18 : amount(given));

/** With what templates add to it, but for a familiar: it has its master's hit dice. */
function rating(c: Context): number {
  return c.slot.kind === 'familiar' ? Number(c.creature?.FP_base) : calcFP(c);
}

const template: NumberRule = (c) => 5 + Math.floor(c.slot.kind === 'mount' ? levelIn('paladin', c.master) : rating(c));
const halfOutsider: NumberRule = (c) => Math.min(35, 11 + Math.floor(rating(c)));
const elevenAndLevel: NumberRule = (c) => 11 + c.level;

bonus('RM', {
  2109: robeOfTheArchmagi, // Robe of the Archmagi [White]
  2110: robeOfTheArchmagi, // Robe of the Archmagi [Gray]
  2111: robeOfTheArchmagi, // Robe of the Archmagi [Black]
  5778: (_, given) => 12 + part(given, 1), // Divine Vessel
  4541: (_, given) => 19 + Math.floor(amount(given) / 2), // Consume Life
  154: (c) => 5 + c.level, // Magic Resistant
  6155: (_, given) => (endsWithMark(given, '0') ? 0 : part(given, 1)), // Stealspell, Greater
  1627: (c) => 5 + levelIn('paladin', c.record), // Holy Avenger
  // Fiendish Servant
  5383: (c, given) => {
    const level = levelIn('antipaladin', c.master);
    return level >= 15 ? 11 + level : amount(given);
  },
  5295: (c) => 11 + levelIn('summoner', c.master), // Spell Resistance
  3109: (_, given) => 12 + amount(given), // Spell Resistance
  3598: (c) => 5 + c.master.familier_niv, // Spell Resistance
  4755: (c) => 6 + c.level, // Spell Resistance
  4760: elevenAndLevel, // Spell Resistance
  7242: elevenAndLevel, // Spell Resistance [Svirfneblin]
  3677: (c) => 11 + levelIn('paladin', c.master), // Spell Resistance
  3283: (c, _, id) => 10 + bloodlineLevel(c, id), // Alien Resistance
  8585: (c, _, id) => 6 + bloodlineLevel(c, id), // Fearsome Survival
  3627: (c) => 10 + levelIn('monk', c.record), // Diamond Soul
  2338: template, // Celestial Creature
  2340: template, // Fiendish Creature
  2343: halfOutsider, // Half-Celestial
  2344: halfOutsider, // Half-Fiend
  2566: (c) => possessedBody(c)?.RM ?? 0, // Magic Jar
});
