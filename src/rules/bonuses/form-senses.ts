/** Senses in another form or another creature's body. */

import { giants } from '../../model/ids/creatures';
import { powerIds } from '../../model/ids/powers';
import { allChangers, byForm, formRecord, greaterChangers, possessedBody, shapeSpells } from '../forms/shape-spells';
import { bonus, each } from '../tables/bonuses';
import { type Limits, outright, upTo } from './form-limits';
import type { NumberRule } from './shared-rows';

/**
 * Spell lists with a limit become rules that read a sense from the form, and one loop registers
 * them sense by sense. Amounts given outright join the same rows, and a possessed body supplies
 * its senses through power 2566. All-round vision and the giants' masks skip the limits machinery
 * and look up the form record themselves.
 */
const beastly = [
  powerIds.alterSelf,
  powerIds.beastShapeI,
  powerIds.beastShapeII,
  powerIds.beastShapeIII,
  powerIds.beastShapeIV,
  powerIds.verminShapeI,
  powerIds.verminShapeII,
  powerIds.undeadAnatomyI,
  powerIds.undeadAnatomyII,
  powerIds.undeadAnatomyIII,
  powerIds.undeadAnatomyIV,
  powerIds.monstrousPhysiqueI,
  powerIds.monstrousPhysiqueII,
  powerIds.monstrousPhysiqueIII,
  powerIds.monstrousPhysiqueIV,
];

const lowLight: Limits = [
  [1, [...beastly, ...shapeSpells.plantShape, ...shapeSpells.giantForm, powerIds.maskOfGiantsForm]],
];
/**
 * The number is a ceiling, not a grant: a form with darkvision 120 gives 60 under beastShapeIII
 * and 90 under beastShapeIV, while a form with none still gives 0.
 */
const darkvision: Limits = [
  [
    60,
    [
      powerIds.alterSelf,
      powerIds.beastShapeI,
      powerIds.beastShapeII,
      powerIds.beastShapeIII,
      powerIds.giantFormI,
      powerIds.giantFormII,
      powerIds.plantShapeI,
      powerIds.plantShapeII,
      powerIds.plantShapeIII,
      powerIds.maskOfGiantsForm,
      powerIds.verminShapeI,
      powerIds.verminShapeII,
      powerIds.mantisForm,
      powerIds.undeadAnatomyI,
      powerIds.undeadAnatomyII,
      powerIds.undeadAnatomyIII,
      powerIds.monstrousPhysiqueI,
      powerIds.monstrousPhysiqueII,
      powerIds.monstrousPhysiqueIII,
    ],
  ],
  [90, [powerIds.beastShapeIV, powerIds.undeadAnatomyIV, powerIds.monstrousPhysiqueIV]],
];
const blindsense: Limits = [
  [30, [powerIds.beastShapeIII, powerIds.undeadAnatomyIII, powerIds.monstrousPhysiqueIII]],
  [60, [powerIds.beastShapeIV, powerIds.undeadAnatomyIV, powerIds.monstrousPhysiqueIV]],
];
const tremorsense: Limits = [
  [30, [powerIds.verminShapeII]],
  [60, [powerIds.undeadAnatomyIV, powerIds.monstrousPhysiqueIV]],
];
const scent: Limits = [[1, beastly]];

const { formOfTheDragonI, formOfTheDragonII, formOfTheDragonIII } = powerIds;
/**
 * These amounts ignore the form's own value, so formOfTheDragonIII gives darkvision 120 even if
 * the form's record says 60. A sense without an entry here simply gets no such rows.
 */
const givenOutright: Readonly<Record<string, Limits>> = {
  vis_noi: [
    [60, [...shapeSpells.elementalBody, formOfTheDragonI, formOfTheDragonII]],
    [120, [formOfTheDragonIII]],
  ],
  per_av: [[60, [formOfTheDragonIII]]],
};

const senses = [
  { sense: 'vis_noc', limits: lowLight, countingAs: allChangers },
  { sense: 'vis_noi', limits: darkvision, countingAs: allChangers },
  { sense: 'per_av', limits: blindsense, countingAs: greaterChangers },
  { sense: 'per_vib', limits: tremorsense, countingAs: [] },
  { sense: 'odorat', limits: scent, countingAs: allChangers },
] as const;

for (const { sense, limits, countingAs } of senses) {
  // The outright rows are spread last, so they would replace a limited row if a spell were listed
  // in both for one sense.
  const spells = { ...upTo(limits, (form) => form[sense]), ...outright(givenOutright[sense] ?? []) };
  bonus(sense, {
    ...byForm({ spells, countingAs, nothing: 0 }),
    // A possessed body's sense is taken whole, without the spell limits: darkvision 120 stays 120.
    2566: (c) => possessedBody(c)?.[sense] ?? 0, // Magic Jar
  });
}

bonus('vis_av', { 2566: (c) => possessedBody(c)?.vis_av ?? 0 }); // Magic Jar

// Without a form record this gives 0, and Number keeps the result numeric whatever the record
// holds.
bonus(
  'vis_360',
  each(
    [powerIds.undeadAnatomyIII, powerIds.undeadAnatomyIV, powerIds.monstrousPhysiqueIII, powerIds.monstrousPhysiqueIV],
    ((c) => Number(formRecord(c)?.vis_360 ?? 0)) as NumberRule,
  ),
);

/**
 * The scent limits list no giant form spell; this rule covers giants reached through wildShape. It
 * needs a form record, that power as the current shape and an id among the giants, and caps the
 * form's scent at 1.
 */
const maskOfGiants: NumberRule = (c) => {
  const form = formRecord(c);
  const isGiant = form !== undefined && c.shape?.power === powerIds.wildShape && giants.includes(form.id);
  return isGiant ? Math.min(form.odorat, 1) : 0;
};

bonus('odorat', each([7170, 7171], maskOfGiants)); // Mask of Giants, Lesser and Greater
