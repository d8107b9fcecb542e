/** The hit dice of creatures, with what they give: base attack bonus and hit points. */

import { creatureIds } from '../../model/ids/creatures';
import { powerIds } from '../../model/ids/powers';
import { Monstre } from '../../model/monstre';
import { Classes } from '../../store/classes';
import { addDes, deM, deM2 } from '../../text/dice';
import { isPouIn } from '../../text/id-lists';
import { enlevePlM } from '../../text/signs';
import type { Context } from '../context';
import { baseCreature } from '../creature-records';
import { possessedBody } from '../forms/shape-spells';
import { classLevels, isOneClassPJ } from '../levels/class-levels';
import { optionBonus } from '../levels/favoured-class';
import { total } from '../tables/stacking';
import { calcVarCompAni } from './progression';
import { chgtVarDragon } from './true-dragons';
import { isWalkingDead, typeOfHitDice } from './walking-dead';

/** A familiar, and a shadow that its summoner calls, live and fight by the one who has them. */
const followsMaster = (c: Context, { id }: Monstre) => c.slot.kind === 'familiar' || id === creatureIds.summonedShadow;

// Hit dice

/** The undead that an oracle raises are as strong as the oracle. */
const raisedDead = { first: 780, last: 785 };

/**
 * The order of the checks matters: an eidolon is settled before any base record is looked up, and
 * a familiar before the companions' progression is read. An eidolon whose progression yields 0
 * keeps the given number.
 */
function bornDice(c: Context, given: number, { id }: Monstre): number {
  if (c.slot.kind === 'eidolon') return calcVarCompAni(c.master, 'eidolon', 'DV') || given;
  const base = baseCreature(c);
  if (base && c.slot.kind === 'familiar') return base.nbDVbase;
  if (base) return calcVarCompAni(c.master, c.slot.kind === 'mount' ? 'destrier' : 'compAni', 'DV');
  // Both ends of the range count as raised dead. Their dice equal the master's level if the master
  // has the power, otherwise 1.
  if (id < raisedDead.first || id > raisedDead.last) return given;
  return isPouIn(c.master.pouvoirs_du_perso, powerIds.raiseTheDead) ? c.master.niveau : 1;
}

/** By size. */
const addedToZombies: Readonly<Record<number, number>> = { 4: 1, 5: 1, 6: 2, 7: 4, 8: 6, 9: 10 };

/**
 * Turns the born dice into the racial ones. The steps build on each other: a true dragon's age
 * category first, then awakening, the minimum for the walking dead, and last what the templates
 * add.
 */
function racialDice(c: Context, creature: Monstre): number {
  const { dragon_veritable, dragon_vet_cat_age, intelligence, nbDVbase, race_FR_base, type_base, typ_taille } =
    creature;
  let dice = dragon_veritable ? Number(chgtVarDragon(race_FR_base, dragon_vet_cat_age, nbDVbase, 'DV')) : nbDVbase;
  if (c.has(powerIds.awaken) && type_base === 'animal' && intelligence <= 2) dice += 2;
  // The minimum is set before the zombie dice are added, so a walking dead zombie of size 6 with 0
  // dice gets 1 + 2 = 3, not 2.
  if (isWalkingDead(c)) dice = Math.max(1, dice);
  if (c.owns(powerIds.zombie)) dice += addedToZombies[typ_taille] ?? 0;
  return c.owns(powerIds.skeletalChampion) ? dice + 2 : dice;
}

/**
 * Dice, base attack bonus and the dice text all take their classes from here, so they agree on the
 * same first five entries.
 */
const ownClasses = (c: Context) => classLevels(c.record).slice(0, 5);

function allDice(c: Context, { nbDV }: Monstre): number {
  const dice = ownClasses(c).reduce((sum, [, level]) => sum + level, nbDV);
  // The master's level is a lower bound, not an addition: a familiar with 2 dice and a master of
  // level 7 counts as 7, and one with 9 keeps 9.
  return c.slot.kind === 'familiar' ? Math.max(dice, c.master.niveau) : dice;
}

// Base attack bonus

const attackOfTypes: Readonly<Record<string, number>> = {
  fee: 0.5,
  'creature artificielle': 1,
  'creature magique': 1,
  dragon: 1,
  exterieur: 1,
  'humanoide monstrueux': 1,
};
const usualAttack = 0.75;

function baseAttack(c: Context, creature: Monstre): number {
  if (followsMaster(c, creature)) return c.master.BBA_base;
  const type = typeOfHitDice(c, creature);
  // Racial dice and each class are rounded down separately before they are summed. With 0.75 for
  // both, 3 racial dice and 5 class levels give 2 + 3 = 5, although 8 × 0.75 would be 6. A class
  // without a record adds 0.
  return ownClasses(c).reduce(
    (sum, [id, level]) => sum + Math.floor(level * (Classes.getById(id)?.BBA ?? 0)),
    Math.floor(creature.nbDV * (attackOfTypes[type] ?? usualAttack)),
  );
}

// Hit points

const sidesOfTypes: Readonly<Record<string, number>> = {
  '': 6,
  fee: 6,
  'creature artificielle': 10,
  'creature magique': 10,
  exterieur: 10,
  'humanoide monstrueux': 10,
  dragon: 12,
};
const usualSides = 8;

const halfBloods = [powerIds.halfCelestial, powerIds.halfFiend, powerIds.halfDragon];

/** Outsiders and dragons by half keep the dice that they were born with. */
function sidesOf(c: Context, { type, type_base }: Monstre): number {
  // The undead are left out, so an undead half-dragon is looked up by its present type, which the
  // table lacks, and rolls the usual d8 whatever it was born as.
  const isHalfBlood = type !== 'mort-vivant' && halfBloods.some((template) => c.owns(template));
  return sidesOfTypes[isHalfBlood ? type_base : type] ?? usualSides;
}

/** What constructs have instead of a Constitution, by size. */
const pointsOfConstructs: Readonly<Record<number, number>> = { 4: 10, 5: 20, 6: 30, 7: 40, 8: 60, 9: 80 };

const STURDY_CREATURE = 533; // Untold: 533

/**
 * The ability modifier counts for all dice, class levels included, and the undead use Charisma for
 * it. With 4 dice in all, a modifier of 2 and a pv_pred of 3, the sum is 4 × 2 + 3 = 11. The
 * construct bonus goes by type_base, so a changed type does not remove it.
 */
function fixedPoints(c: Context, creature: Monstre): number {
  const { id, nbDV, nbDVtot, pv_pred, type, type_base, typ_taille } = creature;
  return (
    nbDVtot * c.modifier(type === 'mort-vivant' ? 'charisme' : 'constitution') +
    (isWalkingDead(c) ? 0 : pv_pred) +
    (type_base === 'creature artificielle' ? (pointsOfConstructs[typ_taille] ?? 0) : 0) +
    (id === STURDY_CREATURE ? 5 * nbDV : 0)
  );
}

/** Class and race of the masters whose companions grow tougher, with what the bonus is kept under. */
const favoured: Partial<Record<Context['slot']['kind'], readonly (readonly [number, number, string?])[]>> = {
  companion: [
    [10, 6, 'pvCompAni'],
    [10, 2],
  ],
  mount: [
    [13, 2],
    [13, 3],
  ],
  eidolon: [
    [14, 6, 'pvEidolon'],
    [14, 2],
    [14, 4],
  ],
};

function addedPoints(c: Context, { id, nbDVtot, type }: Monstre): number {
  const ofMaster = (favoured[c.slot.kind] ?? []).reduce(
    (sum, [classId, race, key]) => sum + optionBonus(c.master, classId, race, key),
    0,
  );
  // A negative slot value counts as 0. A value of 2 gives an undead creature with 5 dice 10
  // points.
  const desecrated = type === 'mort-vivant' ? Math.max(0, Number(c.slotValue('lieuDeProfa'))) * nbDVtot : 0;
  // The swarm's 60 stands in place of the master's bonus and the desecrated ground, while points
  // from active effects are added on top in either case.
  return (id === creatureIds.centipedeSwarm ? 60 : ofMaster + desecrated) + total(c.active, 'PV');
}

/** "2d8+4" */
function hitDice(c: Context, creature: Monstre): string {
  const ofClasses = ownClasses(c).map(([id, level]) => {
    const classe = Classes.getById(id);
    return classe && level > 0 ? `${level}d${classe.DV}` : '';
  });
  const racial = creature.nbDV > 0 ? `${creature.nbDV}d${sidesOf(c, creature)}` : '';
  const isFixedBySpell = creature.id === creatureIds.centipedeSwarm;
  // The swarm has no dice of its own in the text; its points come from addedPoints alone.
  const own = isFixedBySpell ? '' : [...ofClasses, racial, fixedPoints(c, creature)].reduce<string>(addDes, '');
  // The dice of a possessed body replace the creature's own, fixed points included, but the added
  // points still follow them.
  return enlevePlM(addDes(possessedBody(c)?.DV ?? own, addedPoints(c, creature)));
}

/** What a summoner takes on itself of its eidolon's life: half of it, or three quarters. */
function sharedLife(c: Context): number {
  const chosen = c.has(powerIds.lifeLink) ? Number(c.variable(powerIds.lifeLink)) || 0 : 0;
  // A choice of 1 gives 50 and 2 gives 75, the percentage that maximum takes off: an eidolon with
  // 40 points keeps 20 or 10. Without the power or a choice nothing is taken.
  return chosen > 0 ? 25 + 25 * chosen : 0;
}

/**
 * Starts from the entered roll or the average of the dice text, then lets the later steps override
 * or reduce it. Each step rounds down, so their order can change the result.
 */
function maximum(c: Context, creature: Monstre): number {
  const rolled = Number(c.slotValue('pvAut'));
  const hasClassDieFirst = creature.nbDVbase === 0 && isOneClassPJ(c.record);
  const average = hasClassDieFirst ? deM2(creature.DV) : deM(creature.DV);
  // An entry that is empty, zero or not a number falls back to the average. Either way there is at
  // least one point per die.
  let points = Math.max(rolled > 0 ? rolled : average, creature.nbDVtot);
  // This discards the roll and the creature's own dice: a master with 45 points gives 22. A puppet
  // curse would then halve that to 11.
  if (followsMaster(c, creature)) points = Math.floor(c.master.pv_max / 2);
  if (c.slot.kind === 'eidolon') points = Math.floor((points * (100 - sharedLife(c))) / 100);
  return c.has(powerIds.puppetCurse) ? Math.floor(points / 2) : points;
}

// The fields build on one another: racialDice reads nbDVbase, allDice reads nbDV, and hit points
// read both nbDVtot and DV. A change to the born dice therefore carries through to pv_max.
Monstre.rules<Context<Monstre>>({
  nbDVbase: (c, given, creature) => bornDice(c, Number(given), creature),
  nbDV: (c, _, creature) => racialDice(c, creature),
  nbDVtot: (c, _, creature) => allDice(c, creature),
  BBA_base: (c, _, creature) => baseAttack(c, creature),
  DV: (c, _, creature) => hitDice(c, creature),
  pv_max: (c, _, creature) => maximum(c, creature),
});
