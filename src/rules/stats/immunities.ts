/*
 * Decides which energies, conditions and attacks a creature resists, is immune to or is vulnerable
 * to, and puts the result into words. Loops over the field tables attach one rule per field, each
 * joining what active powers give with what the creature has by nature. The texts then read those
 * fields back from the record. An energy immunity is a resistance equal to IMMUNE, while the other
 * immunities are simple yes or no values.
 */
import { IMMUNE } from '../../model/ids/resistances';
import type { Context } from '../context';
import {
  isImmuneByNature,
  isVulnerableByNature,
  naturalResistance,
  naturalSpellResistance,
} from '../creatures/natural-defences';
import { forEveryone } from '../everyone';
import { anyHolds, highest } from '../tables/stacking';

/** Energy resistances and immunities, in the order in which the sheet lists them. */
const energies = {
  res_acide: 'acid',
  res_elec: 'electricity',
  res_feu: 'fire',
  res_froid: 'cold',
  res_nrjneg: 'negative energy',
  res_nrjpos: 'positive energy',
  res_son: 'sonic',
} as const;

/**
 * Each key is both a field of the record and a field of powers. An entry added here gets its rule
 * and its place in the text, in this order.
 */
const immunities = {
  imm_poison: 'poison',
  imm_eblouissement: 'dazzlement',
  imm_petrification: 'petrification',
  imm_degats_des_armes: 'weapon damage',
  imm_effets_mentaux: 'mind-affecting effects',
  imm_effets_de_mort: 'death effects',
  imm_charmes: 'charms',
  imm_sommeil: 'sleep',
  imm_paralysie: 'paralysis',
  imm_fantasmes: 'phantasms',
  imm_metamorphose: 'polymorph',
  imm_etourdissement: 'stunning',
  imm_coups_critiques: 'critical hits',
  imm_degats_de_precision: 'precision damage',
  imm_maladies: 'diseases',
  imm_lycanthropie: 'lycanthropy',
  imm_magie: 'magic',
  imm_fievreux: 'sickness',
  imm_nausee: 'nausea',
  imm_compulsions: 'compulsions',
  imm_maledictions: 'curses',
  imm_prise_en_tenaille: 'flanking',
  imm_terreur: 'fear',
  imm_degats_perforants: 'piercing damage',
  imm_degats_tranchants: 'slashing damage',
  imm_degats_contondants: 'bludgeoning damage',
  imm_aveuglement: 'blindness',
  imm_affaiblissements_temporaires: 'ability damage',
  imm_saignement: 'bleed',
  imm_blessures_permanentes: 'permanent wounds',
  imm_eaux_du_Styx: 'waters of the river Styx',
  imm_attaques_sournoises: 'sneak attacks',
  imm_regards: 'gaze attacks',
  imm_effets_visuels: 'visual effects',
  imm_illusions: 'illusions',
  imm_attaques_necessitant_la_vue: 'attacks relying on sight',
  imm_enchantements: 'enchantments',
  imm_sorts_denergie: 'energy spells',
  imm_confusion: 'confusion',
  imm_effets_debilitants: 'insanity effects',
  imm_vieillissement: 'aging',
  imm_absorption_denergie: 'energy drain',
  imm_necromancie: 'necromancy',
  imm_fatigue: 'fatigue',
  imm_epuisement: 'exhaustion',
  imm_degatsNL: 'non-lethal damage',
  imm_diminution_permanente: 'ability drain',
} as const;

type Energy = keyof typeof energies;
type Immunity = keyof typeof immunities;

/**
 * Object.keys returns plain strings, hence the cast. The order of the table is kept.
 */
const energyFields = Object.keys(energies) as Energy[];
const immunityFields = Object.keys(immunities) as Immunity[];
const vulnerabilities = ['vul_feu', 'vul_froid', 'vul_elec', 'vul_son', 'vul_acide'] as const;

/** "acid, fire, poison" */
export function genImmunites(c: Context): string {
  // Energies need the exact comparison, since a resistance of 10 is also truthy.
  const byEnergy = energyFields.filter((field) => c.record[field] === IMMUNE).map((field) => c.said(energies[field]));
  const others = immunityFields.filter((field) => c.record[field]).map((field) => c.said(immunities[field]));
  return [...byEnergy, ...others].join(', ');
}

/** "fire 10, cold 5" */
function resistances(c: Context): string {
  // A value equal to IMMUNE is left out because genImmunites names it, so no energy appears in
  // both texts.
  return energyFields
    .filter((field) => c.record[field] > 0 && c.record[field] < IMMUNE)
    .map((field) => `${c.said(energies[field])} ${c.record[field]}`)
    .join(', ');
}

const AURA_OF_COWARDICE = 5344;
const FEARFUL_TOUCH = 6305;

/**
 * The order of the tests matters: what takes an immunity away comes before what grants it.
 */
function isImmune(c: Context, immunity: Immunity): boolean {
  // These two powers cancel immunity to fear from any source, nature included.
  if (immunity === 'imm_terreur' && (c.has(AURA_OF_COWARDICE) || c.has(FEARFUL_TOUCH))) return false;
  if (isImmuneByNature(c, immunity)) return true;
  // Active powers do not grant immunity to dazzlement here; only nature does.
  return immunity !== 'imm_eblouissement' && anyHolds(c.active, immunity);
}

const GREATER_STEALSPELL = 6155;

/** Spells taken from a foe can lower the spell resistance that protects it: "5/0" takes 5 away, "5/1" gives it. */
function spellResistance(c: Context): number {
  // Spell resistances do not add up: 15 from a power and 12 by nature give 15.
  const best = Math.max(highest(c.active, 'RM'), naturalSpellResistance(c));
  // The variable holds an amount, a slash and a flag for the direction.
  const stolen = c.has(GREATER_STEALSPELL) ? c.variable(GREATER_STEALSPELL) : '';
  // The last character is the flag, and parseInt stops at the slash. With a best of 15, "5/0"
  // leaves 10, while "5/1" leaves 15 as it is. The result never drops below 0.
  return stolen.endsWith('0') ? Math.max(0, best - Number.parseInt(stolen, 10)) : best;
}

// The constant of the loop is new in each round, so every rule keeps its own field. The higher of
// power and nature counts; they are not added.
for (const field of energyFields) {
  forEveryone({ [field]: (c: Context) => Math.max(highest(c.active, field), naturalResistance(c, field)) });
}
// Vulnerability is yes or no, so one source is enough and a second changes nothing.
for (const field of vulnerabilities) {
  forEveryone({ [field]: (c: Context) => anyHolds(c.active, field) || isVulnerableByNature(c, field) });
}
for (const field of immunityFields) forEveryone({ [field]: (c: Context) => isImmune(c, field) });

// Both texts depend on the fields attached by the loops above, not on the powers themselves.
forEveryone({
  RM: spellResistance,
  res_txt: resistances,
  immunites: genImmunites,
});
