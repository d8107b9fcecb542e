import {
  BALEFUL_POLYMORPH,
  byForm,
  CHANGE_SHAPE,
  formRecord,
  GREATER_POLYMORPH,
  POLYMORPH,
  possessedBody,
  SHAPECHANGE,
  WILD_SHAPE,
} from '../forms/shape-spells';
import { bonus, each } from '../tables/bonuses';
import { type Limits, upTo } from './form-limits';
import type { NumberRule } from './shared-rows';

/** Senses in another form or another creature's body. */
const MAGIC_JAR = 2566;

const changers = [WILD_SHAPE, CHANGE_SHAPE, ...BALEFUL_POLYMORPH, GREATER_POLYMORPH, SHAPECHANGE];
const allChangers = [...changers, POLYMORPH];

const beastly = [2577, 2542, 2543, 2544, 2545, 7401, 7402, 7906, 7907, 7908, 7909, 8030, 8031, 8032, 8033];

const lowLight: Limits = [[1, [...beastly, 2829, 2830, 2831]]];
const darkvision: Limits = [
  [60, [2577, 2542, 2543, 2544, 2827, 2828, 2829, 2830, 2831, 7179, 7401, 7402, 7645, 8030, 8031, 8032]],
  [90, [2545, 7909, 8033]],
];
const blindsense: Limits = [
  [30, [2544, 7908, 8032]],
  [60, [2545, 7909, 8033]],
];
const tremorsense: Limits = [
  [30, [7402]],
  [60, [7909, 8033]],
];
const scent: Limits = [[1, beastly]];

const senses = [
  { sense: 'vis_noc', limits: lowLight, countingAs: allChangers },
  { sense: 'vis_noi', limits: darkvision, countingAs: allChangers },
  { sense: 'per_av', limits: blindsense, countingAs: changers },
  { sense: 'per_vib', limits: tremorsense, countingAs: [] },
  { sense: 'odorat', limits: scent, countingAs: allChangers },
] as const;

for (const { sense, limits, countingAs } of senses) {
  const spells = upTo(limits, (form) => form[sense]);
  bonus(sense, {
    ...byForm({ spells, countingAs, ofTwoKinds: 'last', nothing: 0 }),
    [MAGIC_JAR]: (c) => possessedBody(c)?.[sense] ?? 0,
  });
}

bonus('vis_av', { [MAGIC_JAR]: (c) => possessedBody(c)?.vis_av ?? 0 });

bonus('vis_360', each([7908, 7909, 8032, 8033], ((c) => Number(formRecord(c)?.vis_360 ?? 0)) as NumberRule));

/** The giants whose forms the masks open to druids. */
const giants = [138, 147, 148, 700, 753];

const maskOfGiants: NumberRule = (c) => {
  const form = formRecord(c);
  const isGiant = form !== undefined && c.shape?.power === WILD_SHAPE && giants.includes(form.id);
  return isGiant ? Math.min(form.odorat, 1) : 0;
};

bonus('odorat', each([7170, 7171], maskOfGiants)); // Mask of Giants, Lesser and Greater
