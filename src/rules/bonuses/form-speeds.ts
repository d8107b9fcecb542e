/** Speeds in another form or another creature's body. */

import { flightGrades } from '../../model/ids/grades';
import { powerIds } from '../../model/ids/powers';
import { sizes } from '../../model/ids/sizes';
import type { Monstre } from '../../model/monstre';
import {
  allChangers,
  BALEFUL_POLYMORPH,
  byForm,
  type FormRule,
  greaterChangers,
  possessedBody,
} from '../forms/shape-spells';
import { bonus, each } from '../tables/bonuses';
import { type Limits, outright, upTo } from './form-limits';

/**
 * The middle part of the pattern may be empty, so the land speed `VD_base` belongs to this type
 * along with the flying, burrowing, swimming and climbing speeds.
 */
type Speed = Extract<keyof Monstre, `VD${string}_base`>;

const ELEMENTAL_BODY_IV = powerIds.elementalBodyIV;

/**
 * A missing body and a body without that speed both read as 0, so callers can pass the result of
 * `possessedBody` without checking it first.
 */
function speedOf(form: Monstre | undefined, speed: Speed): number {
  return form?.[speed] ?? 0;
}

/** Elemental Body IV is as fast in the air or the water for every form that moves there. */
const fastestElemental =
  (speed: Speed): FormRule<number> =>
  (form) =>
    speedOf(form, speed) > 0 ? 120 : 0;

/**
 * No finite speed or flight grade exceeds this cap, so rows that use it leave the form's own value
 * as it is.
 */
const NO_LIMIT = Number.POSITIVE_INFINITY;

/**
 * Each row pairs a cap with the powers it holds for. Elemental Body IV and the dragon forms have
 * no row here because the loop below adds their flight separately.
 */
const flight: Limits = [
  [30, [powerIds.beastShapeI, powerIds.verminShapeI, powerIds.undeadAnatomyI, powerIds.monstrousPhysiqueI]],
  [
    60,
    [
      powerIds.beastShapeII,
      powerIds.elementalBodyI,
      powerIds.elementalBodyII,
      powerIds.elementalBodyIII,
      powerIds.verminShapeII,
      powerIds.mantisForm,
      powerIds.undeadAnatomyII,
      powerIds.monstrousPhysiqueII,
    ],
  ],
  [90, [powerIds.beastShapeIII, powerIds.undeadAnatomyIII, powerIds.monstrousPhysiqueIII]],
  [120, [powerIds.beastShapeIV, powerIds.undeadAnatomyIV, powerIds.monstrousPhysiqueIV]],
];
/**
 * Unlike the capped tables, this one is built without a reader of the form's speed: the figures
 * stand whatever `VD_vol_base` says.
 */
const dragonWings = outright([
  [60, [powerIds.formOfTheDragonI]],
  [90, [powerIds.formOfTheDragonII]],
  [120, [powerIds.formOfTheDragonIII]],
]);
const burrowing: Limits = [
  [30, [powerIds.beastShapeIII, powerIds.verminShapeII, powerIds.undeadAnatomyIII, powerIds.monstrousPhysiqueIII]],
  [60, [powerIds.beastShapeIV, powerIds.undeadAnatomyIV, powerIds.monstrousPhysiqueIV]],
  [NO_LIMIT, [powerIds.formOfTheDragonI, powerIds.formOfTheDragonII, powerIds.formOfTheDragonIII]],
];
/**
 * Alter Self and the two Giant Forms appear in this limits table and in none of the other three.
 */
const swimming: Limits = [
  [
    30,
    [
      powerIds.alterSelf,
      powerIds.beastShapeI,
      powerIds.verminShapeI,
      powerIds.undeadAnatomyI,
      powerIds.monstrousPhysiqueI,
    ],
  ],
  [
    60,
    [
      powerIds.beastShapeII,
      powerIds.giantFormI,
      powerIds.giantFormII,
      powerIds.elementalBodyI,
      powerIds.elementalBodyII,
      powerIds.elementalBodyIII,
      powerIds.verminShapeII,
      powerIds.undeadAnatomyII,
      powerIds.monstrousPhysiqueII,
    ],
  ],
  [90, [powerIds.beastShapeIII, powerIds.undeadAnatomyIII, powerIds.monstrousPhysiqueIII]],
  [120, [powerIds.beastShapeIV, powerIds.undeadAnatomyIV, powerIds.monstrousPhysiqueIV]],
  [NO_LIMIT, [powerIds.formOfTheDragonI, powerIds.formOfTheDragonII, powerIds.formOfTheDragonIII]],
];
/**
 * The third and fourth steps share the cap of 90 here, while flight and swimming rise to 120 at
 * the fourth.
 */
const climbing: Limits = [
  [30, [powerIds.beastShapeI, powerIds.verminShapeI, powerIds.undeadAnatomyI, powerIds.monstrousPhysiqueI]],
  [
    60,
    [
      powerIds.beastShapeII,
      powerIds.verminShapeII,
      powerIds.mantisForm,
      powerIds.undeadAnatomyII,
      powerIds.monstrousPhysiqueII,
    ],
  ],
  [
    90,
    [
      powerIds.beastShapeIII,
      powerIds.beastShapeIV,
      powerIds.undeadAnatomyIII,
      powerIds.undeadAnatomyIV,
      powerIds.monstrousPhysiqueIII,
      powerIds.monstrousPhysiqueIV,
    ],
  ],
];

/**
 * `as const` keeps the field names as literals, which lets `own` pass as a `Speed` and `field` be
 * compared and handed to `bonus` by name.
 */
const speeds = [
  { field: 'VD_vol_change', own: 'VD_vol_base', limits: flight, countingAs: allChangers },
  { field: 'VD_cre_change', own: 'VD_cre_base', limits: burrowing, countingAs: greaterChangers },
  { field: 'VD_nag_change', own: 'VD_nag_base', limits: swimming, countingAs: allChangers },
  { field: 'VD_esc_change', own: 'VD_esc_base', limits: climbing, countingAs: allChangers },
] as const;

for (const { field, own, limits, countingAs } of speeds) {
  const spells = upTo(limits, (form) => speedOf(form, own));
  // This has to come before `byForm` receives `spells`. A form that flies at 30 gets 120 from
  // Elemental Body IV, and one with no flying speed stays at 0.
  if (field === 'VD_vol_change' || field === 'VD_nag_change') spells[ELEMENTAL_BODY_IV] = fastestElemental(own);
  // The dragon forms are not in `flight`, so this adds entries and replaces none.
  if (field === 'VD_vol_change') Object.assign(spells, dragonWings);
  bonus(field, {
    ...byForm({ spells, countingAs, nothing: 0 }),
    // The possessed body's own speed counts in full, with no cap from `limits`.
    2566: (c) => speedOf(possessedBody(c), own), // Magic Jar
  });
}

// On land

const ROOTED = 5;

// `||` rather than `??` matters, because `speedOf` turns a missing speed into 0: a plant form with
// speed 0 gets 5, one with 30 keeps 30.
bonus('VD_change', {
  ...byForm({
    spells: each([2829, 2830, 2831], (form) => speedOf(form, 'VD_base') || ROOTED), // Plant Shape
    countingAs: [powerIds.wildShape, powerIds.greaterPolymorph, powerIds.shapechange],
    nothing: 0,
  }),
  // The rooted minimum does not apply here, so a body without a land speed gives 0.
  2566: (c) => speedOf(possessedBody(c), 'VD_base'), // Magic Jar
});

// The size must equal huge exactly; any other size, larger ones included, adds 0.
bonus(
  'VD_bon',
  byForm({
    spells: { 2828: (form) => (form.typ_taille_temp === sizes.huge ? 10 : 0) }, // Giant Form II
    countingAs: [powerIds.wildShape, powerIds.shapechange],
    keptWithoutForm: [powerIds.giantFormII],
    nothing: 0,
  }),
);

// How well it flies

const grades = upTo(
  [
    [
      flightGrades.average,
      [powerIds.beastShapeI, powerIds.verminShapeI, powerIds.undeadAnatomyI, powerIds.monstrousPhysiqueI],
    ],
    [
      flightGrades.good,
      [
        powerIds.beastShapeII,
        powerIds.beastShapeIII,
        powerIds.beastShapeIV,
        powerIds.verminShapeII,
        powerIds.mantisForm,
        powerIds.undeadAnatomyII,
        powerIds.undeadAnatomyIII,
        powerIds.undeadAnatomyIV,
        powerIds.monstrousPhysiqueII,
        powerIds.monstrousPhysiqueIII,
        powerIds.monstrousPhysiqueIV,
      ],
    ],
    [NO_LIMIT, [powerIds.elementalBodyI, powerIds.elementalBodyII, powerIds.elementalBodyIII, ELEMENTAL_BODY_IV]],
  ],
  (form) => form.vol_man_base,
);

/**
 * Both groups of powers below share the same grades and differ only in which powers count and in
 * the grade given when there is none from a form.
 */
function flying(countingAs: readonly number[], withoutFlight: number) {
  return byForm({ spells: grades, countingAs, nothing: withoutFlight });
}

// Where both spreads hold the same power id, the later one wins, so swapping them could change the
// fallback from clumsy to 0.
bonus('vol_man', {
  ...flying([powerIds.wildShape, powerIds.changeShape], 0),
  ...flying(
    [...BALEFUL_POLYMORPH, powerIds.polymorph, powerIds.greaterPolymorph, powerIds.shapechange],
    flightGrades.clumsy,
  ),
  // `??` falls back to clumsy only when the body or its grade is missing; a stored grade of 0 is
  // kept.
  2566: (c) => possessedBody(c)?.vol_man_base ?? flightGrades.clumsy, // Magic Jar
});
