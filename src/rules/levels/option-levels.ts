import { addedPerformance, archetypePerformances, bardPerformances } from '../../data/bard-performances';
import { levels } from '../../model/levels';
import type { Perso } from '../../model/perso';
import { Archetypes } from '../../store/archetypes';
import { Classes } from '../../store/classes';
import { enleveNumLis, isPouIn, listOf } from '../../text/id-lists';
import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { creatureFields } from '../creature-fields';
import { archetypesOfSlot, findNivArch, findNivCla, findNivClaAvecArch, getNumCla, slotOfClass } from './class-levels';
import { optionBonus } from './favoured-class';
import { calcNivDomaine } from './feature-levels';
import { armourTraining } from './training-steps';

/** Effective levels of what players choose or use: revelations, hexes, performances, companions, feats. */
const owns = (record: Perso, power: number) => isPouIn(record.pouvoirs_du_perso, power);

/** A rage prophet's levels count for an oracle's features and for rage powers. */
const rageProphet = (record: Perso) => (owns(record, 6014) ? findNivCla(record, 38) : 0);

export function calcNivRev(c: Context, revelation: number): number {
  const { record } = c;
  return findNivCla(record, 16) + Math.floor(optionBonus(record, 16, 3, revelation) / 2) + rageProphet(record);
}

/** The level of an oracle's curse or a witch's hex. */
export function calcNivMal(c: Context, power: number): number {
  const { record } = c;
  if (c.has(8050)) return Number(getValSlCode(c.variable(8050), 1)) || 0;
  const favoured = [4, 5].map((race) => Math.floor(optionBonus(record, 16, race, power) / 2));
  return findNivCla(record, 16) + favoured[0] + favoured[1] + rageProphet(record);
}

export function calcNivPouDeRage(c: Context): number {
  return findNivCla(c.record, 1) + rageProphet(c.record) + Math.floor(calcNivDomaine(c, 190, true) / 2);
}

/** The level that lay on hands heals with. */
export function calcNivImp(record: Perso): number {
  const paladin = owns(record, 3634) ? findNivClaAvecArch(record, 8, 3634) : 0;
  return paladin + (owns(record, 4968) ? Math.floor(findNivCla(record, 13) / 2) : 0);
}

/** Classes whose levels raise the mount, each with the power that gives it. */
const mountClasses: Readonly<Record<number, number>> = { 8: 3657, 13: 44 };

export function getUpDes(record: Perso, classId: number): boolean {
  return owns(record, mountClasses[classId]);
}

export function calcNivDestrier(record: Perso): number {
  return [8, 13].reduce((level, id) => level + (getUpDes(record, id) ? findNivCla(record, id) : 0), 0);
}

export function getUpEidolon(record: Perso, classId: number): boolean {
  return classId === 14 && owns(record, 48);
}

export function calcNivEidolon(record: Perso): number {
  return getUpEidolon(record, 14) ? findNivCla(record, 14) : 0;
}

/** The level of bardic performance; one of the given powers makes it at least 1. */
export function calcNivRepBard(record: Perso, powers = ''): number {
  const level = findNivClaAvecArch(record, 2, 5) + Math.max(0, findNivCla(record, 27) - 2);
  return level === 0 && isPouIn(powers, 7194) ? 1 : level;
}

/** The performances known at a performance level, with the record's archetypes, or with one archetype alone. */
export function genRepBard(record: Perso | undefined, level: number, archetype = 0): string {
  const slot = record ? getNumCla(record, 2) : 0;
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
export function calcNivGueDon(record: Perso | undefined, classTaken = 0, isMonkWeapon = false): number {
  if (!record) return 0;
  let level = findNivCla(record, 5) + findNivCla(record, 26) + (classTaken === 5 || classTaken === 26 ? 1 : 0);
  if (isMonkWeapon) {
    const martialArtist = findNivArch(record, 14);
    if (martialArtist >= 4) level += martialArtist;
    if (level === 7) level = 8;
  }
  return level + (isPouIn(record.pouvoirs_du_perso_base, 7662) ? Math.floor(findNivCla(record, 19) / 2) : 0);
}

const sneakAttackOfRaces: Readonly<Record<string, number>> = {
  Derro: 1,
  'Fureteur obscur': 1,
  Morlock: 1,
  Babau: 2,
  Nabasu: 2,
  'D&eacute;voreur d&#145;intellect': 3,
  'Traqueur obscur': 3,
};

/** Dice of sneak attack, also while a class is being taken. */
export function calcNivAttSour(record: Perso, classTaken = 0): number {
  const taken = (classId: number) => (classTaken === classId ? 1 : 0);
  const dice = [
    (findNivClaAvecArch(record, 11, 35) + taken(11) + 1) / 2,
    (findNivCla(record, 25) + taken(25) + 1) / 2,
    (findNivCla(record, 37) + taken(37)) / 2,
    (findNivCla(record, 36) + 2) / 3,
    findNivArch(record, 24) / 5,
    (findNivCla(record, 49) + 2) / 5,
    (findNivCla(record, 50) + 2) / 3,
  ];
  const race = creatureFields(record)?.race_FR ?? '';
  return dice.reduce((sum, value) => sum + Math.floor(value), sneakAttackOfRaces[race] ?? 0);
}

/** The levels at which a fighter with these archetypes gets the steps of armour training, 99 for never. */
export function getEntArmureNiv(record: Perso): string {
  const slot = slotOfClass(record, 5);
  const fighter = Classes.getById(5) as unknown as Record<string, string> | undefined;
  const archetypes = (slot ? archetypesOfSlot(record, slot) : [])
    .map((id) => Archetypes.getById(id) as unknown as Record<string, string> | undefined)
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
