/**
 * The defences that a creature has by nature, from a text such as "__res_feu_base:10__RD_ferfroid:5__". Characters have
 * none.
 */

import { powerIds } from '../../model/ids/powers';
import { sizes } from '../../model/ids/sizes';
import type { Monstre } from '../../model/monstre';
import { getValBazChp } from '../../text/bazar';
import type { Context } from '../context';
import { isOfSubtype } from '../creature-fields';
import { baseCreature } from '../creature-records';
import { hasGrown } from './base-creature';
import { chgtVarDragon } from './true-dragons';
import { isWalkingDead } from './walking-dead';

/** Companions are as sturdy as their kind; a familiar has all of its defences. */
function defencesOf(c: Context, creature: Monstre, isShared = false): string {
  // Allies other than familiars use their own text unless the caller asks for the shared one.
  // Where no base creature is found, the creature's own text stands in.
  const base = isShared || c.slot.kind === 'familiar' ? baseCreature(c) : undefined;
  return (base ?? creature).resImm_base;
}

/**
 * Covers resistances, vulnerabilities, inborn immunities and spell resistance. Damage reduction
 * has a narrower test of its own, and hardness is not tested at all.
 */
const isLost = (c: Context) => c.has(powerIds.magicJar) || isWalkingDead(c);

const ELECTRIC_EEL = 388;

export function naturalResistance(c: Context, field: `res_${string}`): number {
  const creature = c.creature;
  if (!creature || isLost(c)) return 0;
  // The eel's 10 comes before the lookup, because the text read below is that of the base creature
  // and does not change when the companion grows.
  if (field === 'res_elec' && baseCreature(c)?.id === ELECTRIC_EEL && hasGrown(c)) return 10;
  return getValBazChp(defencesOf(c, creature, true), `${field}_base`, 'res');
}

export function isVulnerableByNature(c: Context, field: `vul_${string}`): boolean {
  const creature = c.creature;
  if (!creature || isLost(c)) return false;
  return getValBazChp(defencesOf(c, creature, true), `${field}_base`, 'vul') === 'true';
}

// Immunities

const byKind: Readonly<Record<string, (creature: Monstre) => boolean>> = {
  // Swarms of the smallest creatures
  imm_degats_des_armes: (creature) => creature.typ_taille_temp < sizes.tiny && isOfSubtype(creature, 'nuee'),
  // The mindless
  imm_effets_mentaux: ({ type, intelligence }) => ['vase', 'vermine'].includes(type) && intelligence === 0,
  imm_prise_en_tenaille: ({ vis_360 }) => vis_360,
};

export function isImmuneByNature(c: Context, field: `imm_${string}`): boolean {
  const creature = c.creature;
  if (!creature) return false;
  // Only immunities from the text are lost with the body. Those in byKind are tested on the
  // creature as it is now, so they hold even when isLost is true.
  const isBorn = !isLost(c) && getValBazChp(defencesOf(c, creature), `${field}_base`, 'imm') === 'true';
  return isBorn || (byKind[field]?.(creature) ?? false);
}

// Damage reduction, spell resistance and hardness

/** What a creature leaves behind with its body. */
const ofTheBody = ['RD_epique', 'RD_ada', 'RD_arg', 'RD_contondant', 'RD_ferfroid', 'RD_tout'];

function aged(creature: Monstre, value: number, statistic: 'RD' | 'RM'): number {
  return creature.dragon_veritable
    ? Number(chgtVarDragon(creature.race_FR_base, creature.dragon_vet_cat_age, value, statistic))
    : value;
}

export function naturalReduction(c: Context, field: `RD_${string}`): number {
  const creature = c.creature;
  // The walking dead lose every reduction, a mind in a magic jar only those in ofTheBody: RD_ada
  // becomes 0 for it, while RD_magie is still looked up.
  if (!creature || isWalkingDead(c) || (c.has(powerIds.magicJar) && ofTheBody.includes(field))) return 0;
  // The field is looked up as it stands, without the _base ending that the other defences need.
  const reduction = getValBazChp(defencesOf(c, creature), field, 'red');
  return field === 'RD_magie' ? aged(creature, reduction, 'RD') : reduction;
}

export function naturalSpellResistance(c: Context): number {
  const creature = c.creature;
  if (!creature || isLost(c)) return 0;
  // For a true dragon the value starts from FP, so an RM_base entry in its text has no effect.
  if (creature.dragon_veritable) return aged(creature, creature.FP, 'RM');
  return getValBazChp(defencesOf(c, creature), 'RM_base', 'res');
}

export function naturalHardness({ creature }: Context): number {
  return getValBazChp(creature?.resImm_base ?? '', 'solidite_base', 'res');
}
