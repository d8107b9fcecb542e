/** Effective levels of what players choose or use: revelations, hexes, performances, companions, feats. */

import { addedPerformance, archetypePerformances, bardPerformances } from '../../data/bard-performances';
import { asCharacter, asCreature, type Being } from '../../model/being';
import { archetypeIds } from '../../model/ids/archetypes';
import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { levels } from '../../model/levels';
import type { Perso } from '../../model/perso';
import { Archetypes } from '../../store/archetypes';
import { Classes } from '../../store/classes';
import { enleveNumLis, isPouIn, listOf } from '../../text/id-lists';
import { getValSlCode } from '../../text/numbered-codes';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { half } from './by-level';
import { archetypesOfSlot, findNivArch, findNivCla, findNivClaAvecArch, getNumCla, slotOfClass } from './class-levels';
import { optionBonus } from './favoured-class';
import { calcNivDomaine } from './feature-levels';
import { armourTraining } from './training-steps';

const SAVAGE_SEER = 6014;
const FIGHTER_TRAINING = 7662;
const ORACLES_VESSEL = 8050;

const owns = (record: Being, power: number) => isPouIn(record.pouvoirs_du_perso, power);

/** A rage prophet's levels count for an oracle's features and for rage powers. */
const rageProphet = (record: Being) => (owns(record, SAVAGE_SEER) ? findNivCla(record, classIds.rageProphet) : 0);

/** The levels that a revelation has beyond those of the oracle. */
export function revelationBonus({ record }: Context, revelation: number): number {
  return half(optionBonus(record, classIds.oracle, raceIds.elf, revelation)) + rageProphet(record);
}

export function calcNivRev(c: Context, revelation: number): number {
  return findNivCla(c.record, classIds.oracle) + revelationBonus(c, revelation);
}

/** Whether a curse also hampers the creature: Oracle's Vessel lends its benefits alone. */
export const bearsCurse = (c: Context, curse: number): boolean => !c.has(ORACLES_VESSEL) || c.owns(curse);

/** The level of an oracle's curse or a witch's hex. */
export function calcNivMal(c: Context, power: number): number {
  const { record } = c;
  if (c.has(ORACLES_VESSEL)) return Number(getValSlCode(c.variable(ORACLES_VESSEL), 1)) || 0;
  const favoured = [4, 5].map((race) => Math.floor(optionBonus(record, classIds.oracle, race, power) / 2));
  return findNivCla(record, classIds.oracle) + favoured[0] + favoured[1] + rageProphet(record);
}

/** A mount that shares its rider's rage powers has them at the rider's level. */
export function calcNivPouDeRage(c: Context): number {
  if (!c.isCharacter) return calcNivPouDeRage(contextOf(c.master));
  return (
    findNivCla(c.record, classIds.barbarian) +
    rageProphet(c.record) +
    half(calcNivDomaine(c, domainIds.rageDomain, true))
  );
}

/** The level that lay on hands heals with. */
export function calcNivImp(record: Being): number {
  const paladin = owns(record, powerIds.layOnHands)
    ? findNivClaAvecArch(record, classIds.paladin, powerIds.layOnHands)
    : 0;
  return paladin + (owns(record, powerIds.calling) ? half(findNivCla(record, classIds.cavalier)) : 0);
}

/** Classes whose levels raise the mount, each with the power that gives it. */
const mountClasses: Readonly<Record<number, number>> = { 8: 3657, 13: 44 };

export function getUpDes(record: Perso, classId: number): boolean {
  return owns(record, mountClasses[classId]);
}

/** What a class adds to the mount's level. */
export function mountLevelOf(record: Perso, classId: number): number {
  return getUpDes(record, classId) ? findNivCla(record, classId) : 0;
}

export function calcNivDestrier(record: Perso): number {
  return mountLevelOf(record, classIds.paladin) + mountLevelOf(record, classIds.cavalier);
}

export function getUpEidolon(record: Perso, classId: number): boolean {
  return classId === classIds.summoner && owns(record, powerIds.eidolon);
}

export function calcNivEidolon(record: Perso): number {
  return getUpEidolon(record, classIds.summoner) ? findNivCla(record, classIds.summoner) : 0;
}

/** The level of bardic performance; one of the given powers makes it at least 1. */
export function calcNivRepBard(record: Being, powers = ''): number {
  const level =
    findNivClaAvecArch(record, classIds.bard, powerIds.bardicPerformance) +
    Math.max(0, findNivCla(record, classIds.pathfinderChronicler) - 2) +
    (asCreature(record)?.race_FR === 'Lillende' ? 7 : 0);
  return level === 0 && isPouIn(powers, powerIds.perfectGoldenLute) ? 1 : level;
}

/** The performances known at a performance level, with the record's archetypes, or with one archetype alone. */
export function genRepBard(record: Being | undefined, level: number, archetype = 0): string {
  const slot = record ? getNumCla(record, classIds.bard) : 0;
  const archetypes = record && slot ? archetypesOfSlot(record, slot) : [archetype];
  let known = bardPerformances.filter(([from]) => level >= from).map(([, power]) => power);
  for (const [id, replaced] of Object.entries(archetypePerformances)) {
    if (archetypes.includes(Number(id))) known = known.flatMap((power) => replaced[power] ?? power);
  }
  if (archetypes.includes(addedPerformance.archetype) && level >= addedPerformance.level) {
    known.push(addedPerformance.power);
  }
  return listOf(known);
}

/** The level that counts for a fighter's feats, also while a class is being taken. */
export function calcNivGueDon(record: Being | undefined, classTaken = 0, isMonkWeapon = false): number {
  if (!record) return 0;
  let level =
    findNivCla(record, classIds.fighter) +
    findNivCla(record, classIds.eldritchKnight) +
    (classTaken === classIds.fighter || classTaken === classIds.eldritchKnight ? 1 : 0);
  if (isMonkWeapon) {
    const martialArtist = findNivArch(record, archetypeIds.martialArtist);
    if (martialArtist >= 4) level += martialArtist;
    if (level === 7) level = 8;
  }
  return (
    level +
    (isPouIn(asCharacter(record)?.pouvoirs_du_perso_base, FIGHTER_TRAINING)
      ? half(findNivCla(record, classIds.magus))
      : 0)
  );
}

const sneakAttackOfRaces: Readonly<Record<string, number>> = {
  Derro: 1,
  'Fureteur obscur': 1,
  Morlock: 1,
  Babau: 2,
  Nabasu: 2,
  "D&eacute;voreur d'intellect": 3,
  'Traqueur obscur': 3,
};

/** Dice of sneak attack, also while a class is being taken. */
export function calcNivAttSour(record: Being, classTaken = 0): number {
  const taken = (classId: number) => (classTaken === classId ? 1 : 0);
  const dice = [
    (findNivClaAvecArch(record, classIds.rogue, powerIds.sneakAttack) + taken(classIds.rogue) + 1) / 2,
    (findNivCla(record, classIds.assassin) + taken(classIds.assassin) + 1) / 2,
    (findNivCla(record, classIds.arcaneTrickster) + taken(classIds.arcaneTrickster)) / 2,
    (findNivCla(record, classIds.masterSpy) + 2) / 3,
    findNivArch(record, archetypeIds.sandman) / 5,
    (findNivCla(record, classIds.lowTemplar) + 2) / 5,
    (findNivCla(record, classIds.redMantisAssassin) + 2) / 3,
  ];
  const race = asCreature(record)?.race_FR ?? '';
  return dice.reduce((sum, value) => sum + Math.floor(value), sneakAttackOfRaces[race] ?? 0);
}

/** The levels at which a fighter with these archetypes gets the steps of armour training, 99 for never. */
export function getEntArmureNiv(record: Being): string {
  const slot = slotOfClass(record, classIds.fighter);
  const fighter = Classes.getById(classIds.fighter);
  const archetypes = (slot ? archetypesOfSlot(record, slot) : [])
    .map((id) => Archetypes.getById(id))
    .filter((archetype) => archetype !== undefined);
  const steps = armourTraining.map((power) => {
    const gained = (slot ? levels : []).findLast((level) => {
      const replaced = archetypes.map((archetype) => archetype[`pou_remp_niv${level}`]).join('');
      const added = archetypes.map((archetype) => archetype[`pou_niv${level}`]).join('');
      return isPouIn(enleveNumLis(replaced, fighter?.[`pou_niv${level}`] ?? '') + added, power);
    });
    return gained ?? 99;
  });
  return steps.join('_');
}
