import type { CreatureRecord } from '../creature-records';
import {
  BALEFUL_POLYMORPH,
  byForm,
  CHANGE_SHAPE,
  type FormRule,
  GREATER_POLYMORPH,
  POLYMORPH,
  possessedBody,
  SHAPECHANGE,
  WILD_SHAPE,
} from '../forms/shape-spells';
import { bonus, each } from '../tables/bonuses';
import { type Limits, upTo } from './form-limits';

/** Speeds in another form or another creature's body. */
type Speed = Extract<keyof CreatureRecord, `VD${string}_base`>;

const ELEMENTAL_BODY_IV = 1080;
const MAGIC_JAR = 2566;

function speedOf(form: CreatureRecord | undefined, speed: Speed): number {
  return form?.[speed] ?? 0;
}

/** Elemental Body IV is as fast in the air or the water for every form that moves there. */
const fastestElemental =
  (speed: Speed): FormRule<number> =>
  (form) =>
    speedOf(form, speed) > 0 ? 120 : 0;

const NO_LIMIT = Number.POSITIVE_INFINITY;

const flight: Limits = [
  [30, [2542, 7401, 7906, 8030]],
  [60, [2543, 2835, 2836, 2837, 7402, 7645, 7907, 8031]],
  [90, [2544, 7908, 8032]],
  [120, [2545, 7909, 8033]],
];
const burrowing: Limits = [
  [30, [2544, 7402, 7908, 8032]],
  [60, [2545, 7909, 8033]],
  [NO_LIMIT, [2832, 2833, 2834]],
];
const swimming: Limits = [
  [30, [2577, 2542, 7401, 7906, 8030]],
  [60, [2543, 2827, 2828, 2835, 2836, 2837, 7402, 7907, 8031]],
  [90, [2544, 7908, 8032]],
  [120, [2545, 7909, 8033]],
  [NO_LIMIT, [2832, 2833, 2834]],
];
const climbing: Limits = [
  [30, [2542, 7401, 7906, 8030]],
  [60, [2543, 7402, 7645, 7907, 8031]],
  [90, [2544, 2545, 7908, 7909, 8032, 8033]],
];

const greaterChangers = [WILD_SHAPE, CHANGE_SHAPE, ...BALEFUL_POLYMORPH, GREATER_POLYMORPH, SHAPECHANGE];
const changers = [...greaterChangers, POLYMORPH];

const speeds = [
  { field: 'VD_vol_change', own: 'VD_vol_base', limits: flight, countingAs: changers, ofTwoKinds: 'last' },
  { field: 'VD_cre_change', own: 'VD_cre_base', limits: burrowing, countingAs: greaterChangers, ofTwoKinds: 'first' },
  { field: 'VD_nag_change', own: 'VD_nag_base', limits: swimming, countingAs: changers, ofTwoKinds: 'first' },
  { field: 'VD_esc_change', own: 'VD_esc_base', limits: climbing, countingAs: changers, ofTwoKinds: 'last' },
] as const;

for (const { field, own, limits, countingAs, ofTwoKinds } of speeds) {
  const spells = upTo(limits, (form) => speedOf(form, own));
  if (field === 'VD_vol_change' || field === 'VD_nag_change') spells[ELEMENTAL_BODY_IV] = fastestElemental(own);
  bonus(field, {
    ...byForm({ spells, countingAs, ofTwoKinds, nothing: 0 }),
    [MAGIC_JAR]: (c) => speedOf(possessedBody(c), own),
  });
}

// On land

const ROOTED = 5;

bonus('VD_change', {
  ...byForm({
    spells: each([2829, 2830, 2831], (form) => speedOf(form, 'VD_base') || ROOTED), // Plant Shape
    countingAs: [WILD_SHAPE, GREATER_POLYMORPH, SHAPECHANGE],
    ofTwoKinds: 'last',
    nothing: 0,
  }),
  [MAGIC_JAR]: (c) => speedOf(possessedBody(c), 'VD_base'),
});

const HUGE = 7;

bonus(
  'VD_bon',
  byForm({
    spells: { 2828: (form) => (form.typ_taille_temp === HUGE ? 10 : 0) }, // Giant Form II
    countingAs: [WILD_SHAPE, SHAPECHANGE],
    ofTwoKinds: 'last',
    keptWithoutForm: [2828],
    nothing: 0,
  }),
);

// How well it flies

const CLUMSY = 1;
const AVERAGE = 3;
const GOOD = 4;

const grades = upTo(
  [
    [AVERAGE, [2542, 7401, 7906, 8030]],
    [GOOD, [2543, 2544, 2545, 7402, 7645, 7907, 7908, 7909, 8031, 8032, 8033]],
    [NO_LIMIT, [2835, 2836, 2837, ELEMENTAL_BODY_IV]],
  ],
  (form) => form.vol_man_base,
);

function flying(countingAs: readonly number[], withoutFlight: number) {
  return byForm({ spells: grades, countingAs, ofTwoKinds: 'last', nothing: withoutFlight });
}

bonus('vol_man', {
  ...flying([WILD_SHAPE, CHANGE_SHAPE], 0),
  ...flying([...BALEFUL_POLYMORPH, POLYMORPH, GREATER_POLYMORPH, SHAPECHANGE], CLUMSY),
  [MAGIC_JAR]: (c) => possessedBody(c)?.vol_man_base ?? CLUMSY,
});
