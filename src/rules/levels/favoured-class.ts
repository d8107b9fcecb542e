/**
 * What a favoured class offers to each race beside hit points and skill points. How often an option was taken
 * stands in a code: one counter, several ("0_2"), or a list of the things chosen with a counter each ("3046_2,").
 * Half-elves and half-orcs also choose from the human options and from those of their other parent, so that their
 * code has three parts: "3/0/0_1".
 */

import { type Being, isCreature } from '../../model/being';
import { raceIds } from '../../model/ids/races';
import type { Perso } from '../../model/perso';
import { entryStartingWith, type Id, listOf } from '../../text/id-lists';
import { addOneTiretCode, getValTiretCode } from '../../text/numbered-codes';

interface Counter {
  /** What readers ask for. */
  key: string;
  /** How many choices make one point, and what such a point gives. */
  choices: number;
  gives: number;
}

interface Option {
  /** Id in the class catalogue. */
  class: number;
  /** None given is one counter that is read as a number. */
  counters?: readonly Counter[];
  /** A list instead: how many choices of one thing make one point. */
  listPer?: 1 | 2;
  /** Each choice is a further spell known. */
  addsSpell?: true;
  /** Each choice names two counters. */
  choosesTwo?: true;
  /** The power that gives what was chosen. */
  power?: number;
}

/** The races from whose options a race of mixed blood chooses, in the order of the parts of its code. */
export const racesOfParts: Readonly<Record<number, readonly number[] | undefined>> = {
  [raceIds.halfElf]: [raceIds.halfElf, raceIds.human, 3],
  [raceIds.halfOrc]: [raceIds.halfOrc, raceIds.human, 8],
};

const counter = (key: string, choices = 1, gives = 1): Counter => ({ key, choices, gives });
const counters = (...keys: string[]) => keys.map((key) => counter(key));

const options: Readonly<Record<number, readonly Option[]>> = {
  [raceIds.halfElf]: [
    { class: 1, counters: [counter('sensPieges', 4)] },
    { class: 2, counters: counters('nbRdRep') },
    { class: 3, listPer: 2 },
    { class: 4, listPer: 2 },
    { class: 5, counters: counters('DMDdesa', 'DMDren'), power: 5312 },
    { class: 6, power: 5316 },
    { class: 7, power: 5320 },
    { class: 9, power: 5325 },
    { class: 11, power: 5329 },
    { class: 12, power: 5333 },
    { class: 16, addsSpell: true },
    { class: 17, addsSpell: true },
  ],
  [raceIds.halfOrc]: [
    { class: 1, counters: counters('nbRdRage') },
    { class: 2, counters: counters('nbRdRep') },
    { class: 4, power: 5310 },
    { class: 5, power: 5313 },
    { class: 6, power: 5317 },
    { class: 7, power: 5321 },
    { class: 8, power: 5324 },
    { class: 9, listPer: 2 },
    { class: 11, power: 5330 },
    { class: 15, power: 5335 },
    { class: 16, addsSpell: true },
    { class: 17, power: 9320 },
  ],
  // Elf
  3: [
    { class: 1, counters: [counter('VDbase', 5, 5)] },
    { class: 2, counters: counters('DMDdesa', 'DMDdest'), power: 5308 },
    { class: 4, listPer: 2 },
    { class: 5, counters: counters('DMDdesa', 'DMDdest'), power: 5308 },
    { class: 6, listPer: 2 },
    { class: 7, power: 5322 },
    { class: 9, listPer: 2 },
    { class: 10, listPer: 1, power: 5326 },
    { class: 11, counters: counters('mineur', 'majeur') },
    { class: 12, addsSpell: true },
    { class: 15, addsSpell: true },
    { class: 16, listPer: 1 },
    { class: 17, addsSpell: true },
  ],
  // Gnome
  4: [
    { class: 1, counters: [counter('sensPieges', 2)] },
    { class: 2, counters: counters('nbRdRep') },
    { class: 3, counters: counters('resFeu', 'resFroid', 'resElec', 'resAcide'), power: 4414 },
    { class: 4, listPer: 2 },
    { class: 5, counters: counters('DMDsal', 'DMDsub'), power: 4415 },
    { class: 6, listPer: 2 },
    { class: 9, power: 4413 },
    { class: 11, power: 4418 },
    { class: 16, listPer: 1 },
    { class: 19, power: 9321 },
    { class: 21, power: 9322 },
  ],
  // Halfling
  5: [
    { class: 1, counters: [counter('sensPieges', 2), counter('precisionEtonnante', 3)] },
    { class: 2, power: 5306 },
    { class: 4, listPer: 2 },
    { class: 5, counters: counters('DMDlut', 'DMDcro'), power: 5314 },
    // Only the first counter is raised and read; codes of this class have always had two.
    { class: 7, counters: counters('', ''), power: 5321 },
    { class: 9, listPer: 2 },
    { class: 10, power: 5327 },
    { class: 11, listPer: 1, power: 5331 },
    { class: 12, addsSpell: true, power: 5334 },
    { class: 13, power: 5334 },
    { class: 16, listPer: 1 },
    { class: 17, power: 5337 },
  ],
  [raceIds.human]: [
    { class: 1, counters: [counter('sensPieges', 2), counter('superstition', 3)] },
    { class: 2, addsSpell: true },
    { class: 3, power: 4409 },
    { class: 4, addsSpell: true },
    {
      class: 5,
      counters: [
        ...counters('DMDbou', 'DMDsal', 'DMDdesa', 'DMDent', 'DMDlut'),
        ...counters('DMDren', 'DMDrep', 'DMDsub', 'DMDdest', 'DMDcro'),
      ],
      choosesTwo: true,
      power: 4411,
    },
    { class: 6, addsSpell: true },
    { class: 7, counters: counters('nbKi') },
    { class: 9, power: 4410 },
    { class: 8, counters: counters('resFeu', 'resFroid', 'resElec', 'resAcide', 'resSon'), power: 4412 },
    { class: 10, counters: counters('pvCompAni', 'pcCompAni') },
    { class: 12, addsSpell: true },
    { class: 14, counters: counters('pvEidolon', 'pcEidolon') },
    { class: 15, addsSpell: true },
    { class: 16, addsSpell: true },
    { class: 17, addsSpell: true },
  ],
  // Dwarf
  7: [
    { class: 1, counters: counters('nbRdRage') },
    { class: 2, power: 5307 },
    { class: 3, listPer: 2 },
    { class: 4, power: 5311 },
    { class: 5, counters: counters('DMDbou', 'DMDcro'), power: 5315 },
    { class: 6, listPer: 1, power: 5319 },
    { class: 7, power: 5323 },
    { class: 8, power: 4416 },
    { class: 9, listPer: 2 },
    { class: 10, power: 5328 },
    { class: 11, power: 5332 },
    {
      class: 15,
      counters: [
        ...counters('chatiment', 'destruction', 'guerison', 'justice', 'penetrant'),
        ...counters('protection', 'purete', 'resilience', 'resistance'),
      ],
    },
    { class: 16, listPer: 1, power: 5336 },
  ],
  // Orc
  8: [{ class: 1, counters: counters('nbRdRage') }],
};

const oneCounter = counters('');

function optionOf(classId: number, raceId: number): Option {
  return options[raceId]?.find((option) => option.class === classId) ?? { class: classId };
}

function countersOf(option: Option): readonly Counter[] {
  return option.counters ?? oneCounter;
}

export function isTroisPlusCode(classId: number, raceId: number): boolean {
  return optionOf(classId, raceId).listPer === 2;
}

export function isDblCode(classId: number, raceId: number): boolean {
  return countersOf(optionOf(classId, raceId)).length === 2;
}

/** Whether the option is a further spell known. */
export function isAddSortCode(classId: number, raceId: number): boolean {
  return optionOf(classId, raceId).addsSpell === true;
}

/** The code of a favoured class before anything was chosen. */
export function createOptCode(classId: number, raceId: number): string {
  return (racesOfParts[raceId] ?? [raceId]).map((race) => emptyCode(optionOf(classId, race))).join('/');
}

function emptyCode(option: Option): string {
  return countersOf(option)
    .map(() => 0)
    .join('_');
}

/**
 * The code after one more choice. `part` says from which race a half-elf or half-orc chooses: 1 the own one, 2 human,
 * 3 the other parent. `key` is the number of the counter or the id of the thing chosen.
 */
export function predOptCode(
  code: Id,
  classId: number,
  raceId: number,
  part = 0,
  key: Id = '',
  secondKey: Id = '',
): string {
  const races = racesOfParts[raceId];
  if (!races || part === 0) return raised(String(code), optionOf(classId, raceId), key, secondKey);
  const chosen = (code: string, i: number) =>
    i === part - 1 ? raised(code, optionOf(classId, races[i]), key, secondKey) : code;
  return String(code).split('/').map(chosen).join('/');
}

function raised(code: string, option: Option, key: Id, secondKey: Id): string {
  const counters = countersOf(option);
  if (option.listPer) return raisedInList(code, key);
  if (counters.length === 1) return String((Number.parseInt(code, 10) || 0) + 1);
  const first = addOneTiretCode(code, Number(key) || (counters[0].key === '' ? 1 : 0));
  return option.choosesTwo ? addOneTiretCode(first, Number(secondKey)) : first;
}

function raisedInList(list: string, key: Id): string {
  const isList = list.includes('_');
  if (!key) return isList ? list : String((Number.parseInt(list, 10) || 0) + 1);
  if (!isList) return `${key}_1,`;
  const entries = list.split(',').slice(0, -1);
  const place = entries.findIndex((entry) => entry.startsWith(`${key}_`));
  if (place < 0) return `${list}${key}_1,`;
  return listOf(entries.with(place, addOneTiretCode(entries[place], 2)));
}

/** The bonus that a code gives under a key. */
export function predOptDecode(code: Id, classId: number, raceId: number, key: Id): number {
  const races = String(code).includes('/') ? racesOfParts[raceId] : undefined;
  if (!races) return bonusOf(String(code), optionOf(classId, raceId), key);
  const parts = String(code).split('/');
  return races.reduce((sum, race, i) => sum + bonusOf(parts[i] ?? '', optionOf(classId, race), key), 0);
}

function bonusOf(code: string, option: Option, key: Id): number {
  if (option.listPer) {
    return Math.floor((getValTiretCode(entryStartingWith(code, `${key}_`), 2) || 0) / option.listPer);
  }
  const place = countersOf(option).findIndex((counter) => counter.key !== '' && counter.key === key);
  if (place < 0) return 0;
  const { choices, gives } = countersOf(option)[place];
  return Math.floor((getValTiretCode(code, place + 1) || 0) / choices) * gives;
}

/**
 * The favoured-class bonus of a record that is of the race asked: under a key when it is decoded, else how often the
 * first thing of the own race's options was chosen. Creatures have none.
 */
export function getValFavClass(record: Being, classId: number, raceId: number, decoded = false, key: Id = ''): number {
  if (isCreature(record) || record.race !== raceId) return 0;
  const read = (code: string) => (decoded ? predOptDecode(code, classId, raceId, key) : firstCounter(code));
  return Math.max(0, ...codesOf(record, classId).map(read)) || 0;
}

function codesOf(record: Perso, classId: number): string[] {
  return ([1, 2] as const).filter((n) => record[`classe_pred${n}`] === classId).map((n) => record[`bonspe_pred${n}`]);
}

function firstCounter(code: string): number {
  const [own] = code.split('/', 1);
  return own.includes(',') ? 0 : Number.parseInt(own, 10);
}

/**
 * The same for rules, to which a half-elf or half-orc is also of its parents' races: each race's part of the code is
 * read by itself, so that each choice counts once. Without a key it is how often the option was taken.
 */
export function optionBonus(record: Being, classId: number, raceId: number, key: Id = ''): number {
  if (isCreature(record)) return 0;
  const races = racesOfParts[record.race];
  if (!races) return getValFavClass(record, classId, raceId, key !== '', key);
  const part = races.indexOf(raceId);
  const read = (code: string) => {
    const own = code.split('/')[part] ?? '';
    return key === '' ? firstCounter(own) || 0 : bonusOf(own, optionOf(classId, raceId), key);
  };
  return part < 0 ? 0 : Math.max(0, ...codesOf(record, classId).map(read));
}

/** The powers through which the options of two favoured classes act. */
export function genAddPouClasPred(raceId: number, classId1: number, classId2: number): string {
  const [own, human, other] = racesOfParts[raceId] ?? [raceId];
  return listOf(
    [own, other, human]
      .flatMap((race) => options[race] ?? [])
      .filter((option) => option.power && [classId1, classId2].includes(option.class))
      .map((option) => option.power as number),
  );
}
