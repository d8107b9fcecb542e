/** Works a character or creature out, in the order of the steps. */

import { AlliesPer, setSlotField } from '../../model/allies-per';
import { Monstre } from '../../model/monstre';
import { Perso } from '../../model/perso';
import { type AllySlot, allySlots } from '../../model/tables/creature-slots';
import { emptySlotItem, equipmentSlots } from '../../model/tables/equipment-slots';
import { calculating, storing } from '../../platform/calculation';
import { reapply, recompute } from '../../platform/record';
import { Objets } from '../../store/items';
import { Context } from '../context';
import { formRecord, possessedBody } from '../forms/shape-spells';
import { AskedCategories, genTypRecalc, together } from '../slots/categories';
import { ownerOf } from '../slots/slots';
import { peuplerStoreActif, recalcPouvoir } from '../tables/bonus-records';
import { noteSettled, settledSince } from './changes';
import { foundation, powersInPlay, type Step, sheet, type Work } from './order';

type Fields = Record<string, unknown>;

const works: Record<Work, (c: Context) => void> = {
  missingItems: ({ record }) => {
    const missing = equipmentSlots.filter((slot) => !Objets.has(record[`objets_equipes_${slot}`]));
    storing(() =>
      Object.assign(record, Object.fromEntries(missing.map((slot) => [`objets_equipes_${slot}`, emptySlotItem]))),
    );
  },
  powersOfSlot: (c) => {
    recomputeOfSlot(c, 'pouvoirs_actives_liId');
    if (c.isCharacter || c.slot.kind === 'eidolon') recomputeOfSlot(c, 'evolutions');
  },
  putInEffect: (c) => peuplerStoreActif(c, c.record.pouvoirs_actifs),
  grantedPowers: (c) => recalcPouvoir(c, c.record.pouvoirs_actifs, c.record.pouvoirs_du_perso, true),
  bonuses: (c) => recalcPouvoir(c, c.record.pouvoirs_actifs, c.record.pouvoirs_du_perso),
  combatInitiative: (c) => {
    if (c.character) c.character.init_calc = c.record.init;
  },
  hitPoints: (c) => {
    if (c.allies && !c.isCharacter) {
      setSlotField(c.allies, (c.slot as AllySlot).prefix, 'constit_temp', c.record.constitution_temp);
    }
    recomputeOfSlot(c, 'pv_total', 'pv_temp');
  },
};

function recomputeOfSlot(c: Context, ...fields: string[]): void {
  const { prefix } = c.slot;
  recompute(ownerOf(c.master, prefix) ?? {}, ...fields.map((field) => prefix + field));
}

type Kind = NonNullable<Step['only']>;

/** A field without a rule keeps what it was given. */
function stepsOfKind(kind: Kind, steps: readonly Step[]): Step[] {
  const { hasRule } = kind === 'creature' ? Monstre : Perso;
  return steps
    .filter((step) => (step.only ?? kind) === kind)
    .map((step) => ({ ...step, fields: step.fields?.filter(hasRule), again: step.again?.filter(hasRule) }));
}

/** Sorted out at the first run, when all rules are attached. */
const knownSteps = new Map<readonly Step[], Record<Kind, Step[]>>();

/** The steps of this run. */
function stepsFor(c: Context, steps: readonly Step[], asked: AskedCategories): Step[] {
  const known = knownSteps.get(steps) ?? {
    character: stepsOfKind('character', steps),
    creature: stepsOfKind('creature', steps),
  };
  knownSteps.set(steps, known);
  return known[c.creature ? 'creature' : 'character'].filter((step) => asked.has(step.when));
}

const fieldsOf = (steps: readonly Step[]) => steps.flatMap((step) => step.fields ?? []);

function run(c: Context, steps: readonly Step[]): void {
  const record: Fields = c.record;
  for (const { again, fields, work } of steps) {
    if (again) reapply(record, ...again);
    if (fields) recompute(record, ...fields);
    if (work) works[work](c);
  }
}

const mostRounds = 8;

/**
 * Settles powers, bonuses and statistics. They start from what was entered, never from an earlier result: a power that
 * ended leaves no trace, and the order in which things were switched on makes no difference.
 */
function settle(c: Context, asked: AskedCategories): void {
  workOutOtherBodies(c);
  const steps = stepsFor(c, foundation, asked);
  const fields = fieldsOf(steps);
  const record: Fields = c.record;
  c.active = [];
  c.bonusRecords.clear();
  storing(() => recompute(record, ...fields));
  // Spell-like abilities stand before the bonuses that they come from: a constant one puts its spell in effect.
  const settled = () => [
    ...fields.map((field) => record[field]),
    ...c.active.map((power) => power.pou_mag + power.pou_mag_int),
  ];
  let values = settled();
  for (let round = 0; round < mostRounds; round++) {
    run(c, steps);
    const before = values;
    values = settled();
    if (values.every((value, place) => value === before[place])) return;
  }
}

let nobody: Perso | undefined;

/** A creature as the bestiary has it, whoever takes its shape or its body. */
function contextOfKind(creature: Monstre): Context<Monstre> {
  nobody ??= new Perso();
  const [slot] = allySlots;
  return new Context(creature, nobody, new AlliesPer({ [slot.name]: creature.id }), slot);
}

const AS_IN_BESTIARY = '0';

function workOutOtherBodies(c: Context): void {
  for (const body of [formRecord(c), possessedBody(c)]) {
    if (!body || body.calculFait === AS_IN_BESTIARY) continue;
    body.calculFait = AS_IN_BESTIARY;
    recalcPJ(contextOfKind(body), 'tout');
  }
}

/**
 * Works out these categories, and those that the new powers, bonuses and statistics turn out to concern besides.
 * Gives them all.
 */
export function recalcPJ(c: Context, categories: string): AskedCategories {
  return calculating(c, () => {
    const asked = new AskedCategories(categories);
    settle(c, asked);
    const further = asked.everything ? '' : genTypRecalc(settledSince(c));
    if (!asked.covers(further)) return recalcPJ(c, together(categories, further));
    run(c, stepsFor(c, asked.onlyPowersInPlay ? powersInPlay : sheet, asked));
    noteSettled(c, fieldsOf(stepsFor(c, foundation, new AskedCategories('tout'))));
    return asked;
  });
}
