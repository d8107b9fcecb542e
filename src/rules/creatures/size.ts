/** Size, space, reach and natural armour of creatures. */

import { classIds } from '../../model/ids/classes';
import { raceIds } from '../../model/ids/races';
import { sizes } from '../../model/ids/sizes';
import { Monstre } from '../../model/monstre';
import { getEspaceTai } from '../../text/units';
import type { Context } from '../context';
import { isOfSubtype } from '../creature-fields';
import { baseCreature } from '../creature-records';
import { formInEffect } from '../forms/shape';
import { possessedBody } from '../forms/shape-spells';
import { getAllongeTai } from '../forms/size';
import { optionBonus } from '../levels/favoured-class';
import { familiarLevel } from './ability-scores';
import { eidolonForm, hasGrown } from './base-creature';
import { calcVarCompAni } from './progression';
import { chgtVarDragon } from './true-dragons';

/**
 * A true dragon goes by its age category, a companion by its base creature, and the rest keep the
 * given size. The dragon test comes first, so it wins over a base creature.
 */
function bornSize(c: Context, given: number, creature: Monstre): number {
  if (creature.dragon_veritable) {
    return Number(chgtVarDragon(creature.race_FR_base, creature.dragon_vet_cat_age, given, 'tai'));
  }
  const base = baseCreature(c);
  return base ? base.typ_taille + (hasGrown(c) ? base.compAniEvo_taille : 0) : given;
}

function bornSpace(c: Context, given: number, creature: Monstre): number {
  const base = baseCreature(c);
  if (!base) return given;
  // Once a companion has grown, the space stored for its base creature no longer fits, so it is
  // derived from the creature's own size.
  return hasGrown(c) ? getEspaceTai(creature.typ_taille, false, 0) : base.espace_base;
}

function bornReach(c: Context, given: number, creature: Monstre): number {
  const { dragon_veritable, dragon_vet_cat_age, race_FR_base, typ_taille } = creature;
  if (dragon_veritable) return Number(chgtVarDragon(race_FR_base, dragon_vet_cat_age, typ_taille, 'allonge'));
  const base = baseCreature(c);
  if (!base) return given;
  // Growth scales the reach of the base creature from its old size to the new one, with body type
  // and base space taken into account.
  return hasGrown(c)
    ? getAllongeTai(base.type_de_corps, base.typ_taille, typ_taille, base.allonge_base, base.espace_base)
    : base.allonge_base;
}

const BIPED = 1;

/** The reach of the character's eidolon in a size. Only a biped reaches further as soon as it is Large. */
export function eidolonReach(c: Context, size: number): number {
  // Without an eidolon form the id is undefined, which counts as a quadruped.
  const body = eidolonForm(c)?.id === BIPED ? 'bipede' : 'quadrupede';
  // The scaling starts from a Medium body with 5 feet of reach in 5 feet of space.
  return getAllongeTai(body, sizes.medium, size, 5, 5);
}

const isSwarm = (creature: Monstre) => isOfSubtype(creature, 'nuee');

/**
 * The order of the cases matters. A form in effect settles the reach by itself, then a possessed
 * body is looked for, and the eidolon's own rule holds only while it is in its own body.
 */
function reach(c: Context, creature: Monstre): number {
  const form = formInEffect(c);
  if (form) return form.allonge;
  const possessed = possessedBody(c);
  if (c.slot.kind === 'eidolon' && !possessed) return eidolonReach(c, creature.typ_taille_temp);
  // A possessed body brings its own reach, space and size as the starting point. Otherwise the
  // creature starts from its born values, so that only the step from typ_taille to typ_taille_temp
  // changes its reach.
  const { allonge, espace, type_de_corps, typ_taille_temp } = possessed ?? {
    allonge: creature.allonge_base,
    espace: creature.espace_base,
    type_de_corps: creature.type_de_corps,
    typ_taille_temp: creature.typ_taille,
  };
  return getAllongeTai(type_de_corps, typ_taille_temp, creature.typ_taille_temp, allonge, espace, isSwarm(creature));
}

/** The thick skin of companions. */
function bornArmour(c: Context, given: number): number {
  // Four points of the option make one point of armour: 7 give 1, 8 give 2.
  const favoured = (classId: number) => Math.floor(optionBonus(c.master, classId, raceIds.dwarf) / 4);
  if (c.slot.kind === 'eidolon') {
    const form = eidolonForm(c);
    return form ? form.arm_nat + calcVarCompAni(c.master, 'eidolon', 'nat') + favoured(classIds.summoner) : given;
  }
  const base = baseCreature(c);
  if (!base) return given;
  // The bonus rises at odd levels: a familiar of level 4 gets 2, one of level 5 gets 3. This case
  // returns before growth is considered.
  if (c.slot.kind === 'familiar')
    return base.CA_nat + Math.floor((familiarLevel(c) + 1) / 2) + favoured(classIds.witch);
  const progressed = calcVarCompAni(c.master, c.slot.kind === 'mount' ? 'destrier' : 'compAni', 'nat');
  return base.CA_nat + progressed + (hasGrown(c) ? base.compAniEvo_CAnat : 0);
}

// The first four rules give what the creature is born with. The last two give what it has at the
// moment and build on those values and on typ_taille_temp.
Monstre.rules<Context<Monstre>>({
  typ_taille: (c, given, creature) => bornSize(c, Number(given), creature),
  espace_base: (c, given, creature) => bornSpace(c, Number(given), creature),
  allonge_base: (c, given, creature) => bornReach(c, Number(given), creature),
  CA_nat: (c, given) => bornArmour(c, Number(given)),
  espace: (_, __, creature) => getEspaceTai(creature.typ_taille_temp, isSwarm(creature), creature.espace_base),
  allonge: (c, _, creature) => reach(c, creature),
});
