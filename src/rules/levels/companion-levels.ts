/**
 * The levels of a character's familiar, animal companion and mount. A wizard asks with the class that gains a level,
 * which then counts one more, and with the powers that come with it.
 */

import { archetypeIds } from '../../model/ids/archetypes';
import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import { powerIds } from '../../model/ids/powers';
import type { NouveauPerso } from '../../model/nouveau-perso';
import { Perso } from '../../model/perso';
import { Archetypes } from '../../store/archetypes';
import { getValBazChp } from '../../text/bazar';
import { Context } from '../context';
import { idSet } from '../id-sets';
import { findNivArch, findNivCla } from './class-levels';
import { heritageLevel } from './feature-levels';
import { calcNivDestrier, calcNivRev } from './option-levels';

interface Master {
  character: Perso | undefined;
  classTaken: number;
  levelUp: NouveauPerso | undefined;
  has: (power: number) => boolean;
}

function masterOf(character: Perso | undefined, classTaken: number, gained: string, levelUp?: NouveauPerso): Master {
  const powers = idSet((character?.pouvoirs_du_perso ?? '') + gained);
  return { character, classTaken, levelUp, has: (power) => powers.has(power) };
}

const { barbarian, cleric, druid, hunter, inquisitor, magus, natureWarden, oracle, ranger, sorcerer, witch, wizard } =
  classIds;

const taken = (master: Master, classId: number) => (master.classTaken === classId ? 1 : 0);
const masterLevelIn = (master: Master, classId: number) =>
  findNivCla(master.character, classId) + taken(master, classId);

/** A companion that comes some levels later, but never below the level being taken. */
function laterBy(levels: number, master: Master, classId: number): number {
  return Math.max(0, findNivCla(master.character, classId) - levels) + taken(master, classId);
}

// Animal companions

const SEA_SINGER = 22;

function revelationLevel(master: Master): number {
  const { character } = master;
  const level = character ? calcNivRev(new Context(character, character, undefined), powerIds.bondedMount) : 0;
  return level + taken(master, oracle);
}

/** Domains whose priests have a companion: any animal, a snake or a dinosaur. */
const animalDomains = [domainIds.animalDomain, 165, 166];
const serpentDomains = [239, 242];
const saurianDomains = [241];

const domainFields = [
  [cleric, ['domaine_pre1', 'domaine_pre2']],
  [druid, ['domaine_dru']],
  [inquisitor, ['domaine_inq']],
] as const;

/** The levels in the classes that have one of the domains, each some levels behind. */
function domainLevels(domains: readonly number[], behind: number, master: Master): number {
  const { character, levelUp } = master;
  return domainFields
    .filter(([, fields]) => fields.some((field) => domains.includes(character?.[field] || levelUp?.[field] || 0)))
    .reduce((sum, [classId]) => sum + Math.max(0, masterLevelIn(master, classId) - behind), 0);
}

type Terms = readonly (readonly [power: number, level: (master: Master) => number])[];

const MOUNTED_BOND = 6653;
const STRONG_BOND = 6654;

const rangerLevel = (master: Master) => laterBy(master.has(STRONG_BOND) ? 0 : 3, master, ranger);

/** What each power that gives a companion adds to its level. */
const companionTerms: Terms = [
  [3241, (master) => masterLevelIn(master, druid)], // Nature Bond
  [powerIds.bondedMount, revelationLevel],
  [3244, (master) => (master.has(MOUNTED_BOND) ? 0 : rangerLevel(master))], // Hunter's Bond
  [MOUNTED_BOND, rangerLevel],
  [1255, (master) => laterBy(4, master, barbarian)],
  [3717, (master) => masterLevelIn(master, hunter) + domainLevels(animalDomains, 3, master)], // Animal Companion
  [7414, (master) => domainLevels(serpentDomains, 2, master)], // Serpent Companion
  [8184, (master) => domainLevels(saurianDomains, 2, master)], // Dinosaur Companion
  [5924, (master) => masterLevelIn(master, natureWarden)], // Companion Bond
];

// Familiars

const isOfBloodline = (master: Master, bloodline: number) => master.character?.lignage === bloodline;

/** The level in the class of an archetype that gives a familiar. */
function archetypeLevel(archetype: number, master: Master): number {
  const level = findNivArch(master.character, archetype);
  return level > 0 ? level + taken(master, Archetypes.getById(archetype)?.classe ?? 0) : 0;
}

const familiarTerms: Terms = [
  [powerIds.arcaneBondWithFamiliar, (master) => masterLevelIn(master, wizard) + masterLevelIn(master, classIds.adept)],
  [
    powerIds.arcaneBondWithFamiliar,
    (master) => (isOfBloodline(master, domainIds.arcaneBloodline) ? masterLevelIn(master, sorcerer) : 0),
  ],
  [6382, (master) => (isOfBloodline(master, domainIds.serpentineBloodline) ? masterLevelIn(master, sorcerer) - 2 : 0)], // Serpentfriend
  [58, (master) => masterLevelIn(master, witch)],
  [6139, (master) => archetypeLevel(SEA_SINGER, master)],
  [6235, (master) => archetypeLevel(archetypeIds.blightDruid, master)],
  [7674, (master) => masterLevelIn(master, magus)],
];

/** Eldritch Heritage counts the levels of all classes, so nothing adds to it. */
function levelByHeritage({ character, classTaken, has }: Master): number {
  const bloodline = Number(getValBazChp(character?.option_baz ?? '', 'etrangeHeritage_1'));
  if (!character || bloodline !== domainIds.arcaneBloodline || !has(powerIds.arcaneBondWithFamiliar)) return 0;
  return heritageLevel(character.niveau + (classTaken ? 1 : 0), has);
}

function sumOf(terms: Terms, master: Master): number {
  return terms.reduce((sum, [power, level]) => sum + (master.has(power) ? level(master) : 0), 0);
}

export function calcNivCompAni(
  character: Perso | undefined,
  classTaken = 0,
  gained = '',
  levelUp?: NouveauPerso,
): number {
  return sumOf(companionTerms, masterOf(character, classTaken, gained, levelUp));
}

/** The classes whose levels raise the companion, each with the power that gives it. */
const raising: readonly (readonly [classId: number, power: number, domains?: readonly number[]])[] = [
  [druid, 3241],
  [ranger, 3244],
  [ranger, MOUNTED_BOND],
  [barbarian, 1255],
  [hunter, 3717],
  [oracle, powerIds.bondedMount],
  [cleric, 3717, animalDomains],
  [druid, 3717, animalDomains],
  [inquisitor, 3717, animalDomains],
  [cleric, 7414, serpentDomains],
  [inquisitor, 7414, serpentDomains],
  [cleric, 8184, saurianDomains],
  [inquisitor, 8184, saurianDomains],
  [natureWarden, 5924],
];

/** Whether a level in the class raises the animal companion. */
export function getUpComAni(character: Perso, classId: number): boolean {
  const { pouvoirs_du_perso } = character;
  const chosen = domainFields.flatMap(([id, fields]) =>
    id === classId ? fields.map((field) => character[field]) : [],
  );
  return raising.some(
    ([id, power, domains]) =>
      id === classId &&
      idSet(pouvoirs_du_perso).has(power) &&
      (!domains || chosen.some((domain) => domains.includes(domain))),
  );
}

export function calcNivFamilier(character: Perso | undefined, classTaken = 0, gained = ''): number {
  const master = masterOf(character, classTaken, gained);
  return Math.max(sumOf(familiarTerms, master), levelByHeritage(master));
}

Perso.alwaysRules({
  familier_niv: (record) => calcNivFamilier(record),
  compagnon_animal_niv: (record) => calcNivCompAni(record),
  destrier_niv: calcNivDestrier,
});
