/** What a favoured-class option is taken for: an energy, a combat manoeuvre, a weapon, one of the character's powers. */

import type { Arme } from '../../model/arme';
import type { Domaine } from '../../model/domaine';
import { classIds } from '../../model/ids/classes';
import { weaponGrades } from '../../model/ids/grades';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import type { Pouvoir } from '../../model/pouvoir';
import { Domaines } from '../../store/domains';
import { Armes_temp1 } from '../../store/items';
import { idSet } from '../id-sets';
import { findNivCla } from '../levels/class-levels';
import { isTroisPlusCode, optionBonus } from '../levels/favoured-class';
import { powersIn } from '../powers-in';
import { type Choice, choicesOf, countedChoices } from '../texts/choices';
import type { NewLevel } from './new-level';

interface Row {
  classes: readonly number[];
  race: number;
  texts?: readonly string[];
  things?: (level: NewLevel) => Choice[];
}

const { barbarian, bard, cleric, druid, fighter, inquisitor, oracle, paladin, ranger, rogue } = classIds;
const { sorcerer, summoner, wizard } = classIds;

const powersThat = (belongs: (power: Pouvoir) => boolean) => (level: NewLevel) =>
  choicesOf(powersIn(level.powers).filter(belongs), level.language);

const weaponsThat = (belongs: (weapon: Arme) => boolean) => (level: NewLevel) =>
  choicesOf(Armes_temp1.where(belongs), level.language);

/** Weapons that carry the name of a people, and others that it knows from home. */
const weaponsOf = (people: string, others: readonly number[]) =>
  weaponsThat(({ id, nom_EN }) => others.includes(id) || ` ${nom_EN.toLowerCase()} `.includes(` ${people} `));

/** A spell of the major talent is cast as often as one of the minor one at most. */
function magicTalents(level: NewLevel): Choice[] {
  const powers = idSet(level.powers);
  const [minor, major] = ['mineur', 'majeur'].map((key) =>
    level.character ? optionBonus(level.character, rogue, raceIds.elf, key) : 0,
  );
  const [minorMagic, majorMagic] = countedChoices(['Minor Magic', 'Major Magic'], level.language);
  if (!powers.has(powerIds.minorMagic)) return [];
  return powers.has(powerIds.majorMagic) && minor > major ? [minorMagic, majorMagic] : [minorMagic];
}

const rows: readonly Row[] = [
  { classes: [barbarian], race: raceIds.halfling, texts: ['Trap Sense', 'Surprise Accuracy'] },
  { classes: [barbarian], race: raceIds.human, texts: ['Trap Sense', 'Superstition'] },
  { classes: [bard, fighter], race: raceIds.elf, texts: ['Disarm', 'Sunder'] },
  { classes: [druid], race: raceIds.gnome, texts: ['Fire', 'Cold', 'Electricity', 'Acid'] },
  { classes: [fighter], race: raceIds.halfElf, texts: ['Disarm', 'Overrun'] },
  { classes: [fighter], race: raceIds.gnome, texts: ['Dirty Trick', 'Steal'] },
  { classes: [fighter], race: raceIds.halfling, texts: ['Grapple', 'Trip'] },
  {
    classes: [fighter],
    race: raceIds.human,
    texts: [
      ...['Bull Rush', 'Dirty Trick', 'Disarm', 'Drag', 'Grapple'],
      ...['Overrun', 'Reposition', 'Steal', 'Sunder', 'Trip'],
    ],
  },
  { classes: [fighter], race: raceIds.dwarf, texts: ['Bull Rush', 'Trip'] },
  {
    classes: [wizard],
    race: raceIds.dwarf,
    things: powersThat((power) => power.don_sup_mag && !power.don_metamagie && power.id !== powerIds.spellMastery),
  },
  { classes: [paladin], race: raceIds.human, texts: ['Fire', 'Cold', 'Electricity', 'Acid', 'Sonic'] },
  { classes: [ranger], race: raceIds.elf, things: weaponsOf('elven', [67, 42, 47, 65, 28]) },
  { classes: [ranger], race: raceIds.human, texts: ['Animal Companion Hit Point', 'Animal Companion Skill Point'] },
  { classes: [rogue], race: raceIds.elf, things: magicTalents },
  { classes: [rogue], race: raceIds.halfling, things: weaponsOf('halfling', [5, 24]) },
  { classes: [summoner], race: raceIds.human, texts: ['Eidolon Hit Point', 'Eidolon Skill Point'] },
  {
    classes: [inquisitor],
    race: raceIds.dwarf,
    texts: [
      ...['smiting', 'destruction', 'healing', 'justice', 'piercing'],
      ...['protection', 'purity', 'resilience', 'resistance'],
    ],
  },
  { classes: [oracle], race: raceIds.elf, things: powersThat((power) => power.type === 'revelation') },
  { classes: [oracle], race: raceIds.gnome, things: powersThat((power) => power.type === 'malediction') },
  { classes: [oracle], race: raceIds.halfling, things: powersThat((power) => power.type === 'malediction') },
  { classes: [oracle], race: raceIds.dwarf, things: weaponsThat((weapon) => weapon.typ_entr >= weaponGrades.martial) },
];

/** The bloodline, school or domains that a class has, or chooses with this level. */
const sources: Readonly<Record<number, readonly ('lignage' | 'ecole' | 'domaine_dru' | `domaine_pre${1 | 2}`)[]>> = {
  [sorcerer]: ['lignage'],
  [wizard]: ['ecole'],
  [druid]: ['domaine_dru'],
  [cleric]: ['domaine_pre1', 'domaine_pre2'],
};

const steps = [1, 2, 3, 4, 5] as const;

const firstPowers = (source: Domaine) =>
  steps.map((step) => (source[`niv_pou${step}`] === 1 ? source[`pou${step}`] : '')).join('');

/** The powers of the first level that can be used three times a day and more. */
function dailyPowers(level: NewLevel, classId: number): Choice[] {
  const { character, record } = level;
  const who = character && findNivCla(character, classId) > 0 ? character : record;
  const powers = (sources[classId] ?? [])
    .map((field) => Domaines.getById(who[field]))
    .map((s) => (s ? firstPowers(s) : ''));
  return choicesOf(
    powersIn(powers.join('')).filter((power) => power.utilisable_3plus),
    level.language,
  );
}

const rowOf = (classId: number, raceId: number) =>
  rows.find(({ classes, race }) => classes.includes(classId) && race === raceId);

/** The things that an option of a race is taken for; none for an option that asks for nothing. */
export function favouredThings(level: NewLevel, raceId: number): Choice[] {
  const classId = level.record.classe;
  const row = rowOf(classId, raceId);
  if (row) return row.things?.(level) ?? countedChoices(row.texts ?? [], level.language);
  return isTroisPlusCode(classId, raceId) ? dailyPowers(level, classId) : [];
}

/** Whether an option is taken for a thing, and the character has none. A half-elf druid may have a companion instead. */
export function lacksThings(level: NewLevel, raceId: number): boolean {
  const { character, record } = level;
  const needsOne = rowOf(record.classe, raceId) !== undefined || isTroisPlusCode(record.classe, raceId);
  const hasCompanion = record.classe === druid && !character?.domaine_dru && !record.domaine_dru;
  if (hasCompanion && raceId === raceIds.halfElf) return false;
  return needsOne && favouredThings(level, raceId).length === 0;
}

/** A human fighter chooses two manoeuvres, or one twice. */
export const choosesTwoThings = (classId: number, raceId: number): boolean =>
  classId === fighter && raceId === raceIds.human;
