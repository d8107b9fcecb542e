/** The special attacks and qualities that a creature has now: a flag or an amount, and for some a code beside it. */

import { powerIds } from '../../model/ids/powers';
import { Monstre } from '../../model/monstre';
import { specialAbilities } from '../../model/monstre/special-abilities';
import type { Context } from '../context';
import { isOfSubtype } from '../creature-fields';
import { formInEffect } from '../forms/shape';
import type { SpecialAbility } from '../powers/ability-powers';
import { isGiven } from '../powers/form-powers';
import { anyHolds, highest } from '../tables/stacking';
import { ofKind } from './base-creature';
import { slamOf } from './natural-attacks';
import { chgtVarDragon } from './true-dragons';

type Value = string | number | boolean;
type Part = '' | '_code';

const fieldsOf = (creature: object) => creature as Readonly<Record<string, Value>>;

// Demon lords

const greatestDemons = 'any demon or combination of demons whose total combined CR is 20 or lower';
/** How often a day they call other demons. */
const calls: Readonly<Record<string, number>> = { 'demon lord': 3, 'nascent demon lord': 1 };

/**
 * Gives undefined for a creature of neither subtype, which lets inPlay go on to its other cases. A
 * demon lord gets a code that starts with "20///3j_9_text:".
 */
function summons(creature: Monstre): string | undefined {
  const rank = Object.keys(calls).find((subtype) => isOfSubtype(creature, subtype));
  return rank && `20///${calls[rank]}j_9_text:${greatestDemons}:100`;
}

// True dragons

const animalsAndHumanoids = 'animal or humanoid_2943//3j';
/** The ages from which some of them change their shape. */
const shapechangers: Readonly<Record<string, number>> = { 'Dragon de bronze': 3, "Dragon d'or": 2 };

function ofDragon(creature: Monstre, field: string, own: Value): Value {
  const { dragon_vet_cat_age: age, race_FR_base: race, souffle_code_base, typ_taille } = creature;
  // A race missing from the table gets an infinite age limit and so never passes. A Dragon de
  // bronze passes from age category 3 on, not at 2.
  const changesShape = age >= (shapechangers[race] ?? Number.POSITIVE_INFINITY);
  switch (field) {
    // Two lookups are nested: the inner one turns souffle_code_base into the value for this age,
    // and the outer one works on that value joined to the size by an underscore.
    case 'souffle_code':
      return chgtVarDragon(
        race,
        age,
        `${chgtVarDragon(race, age, souffle_code_base, 'souf')}_${typ_taille}`,
        'souf_code',
      );
    // Flag and code come from the same lookup, so the flag is true just when the amount for the
    // age is above 0.
    case 'presence_terrifiante':
      return Number(chgtVarDragon(race, age, 0, 'pres')) > 0;
    case 'presence_terrifiante_code':
      return String(chgtVarDragon(race, age, 0, 'pres'));
    case 'changement_de_forme':
      return changesShape || own;
    // This tests the same condition as the flag above, so that both change at the same age; a
    // younger dragon keeps its own code.
    case 'changement_de_forme_code':
      return changesShape ? animalsAndHumanoids : own;
    default:
      return own;
  }
}

// Diseases that come with a power

function disease(c: Context, creature: Monstre): string | undefined {
  // The carrier's fixed code wins when both powers apply. The code of the plague zombie begins
  // with what slamOf finds for the creature.
  if (c.has(powerIds.plagueCarrier)) return '0_9_C_0';
  return c.owns(powerIds.plagueZombie) ? `${slamOf(creature)}_116_H_0` : undefined;
}

// In play

/** What a creature keeps in another shape. */
const ofTheMind: readonly SpecialAbility[] = ['changement_de_forme', 'convocation'];

/**
 * The empty value has the type of the one it replaces, so a code stays a string, an amount a
 * number and a flag a boolean.
 */
const nothing = (value: Value): Value => (typeof value === 'string' ? '' : typeof value === 'number' ? 0 : false);

/**
 * The first case that fits decides. A disease or summoning gained comes before everything, even
 * before the loss of abilities as a skeleton, a zombie or in a magic jar; then comes another
 * shape, and last what the creature has of its own.
 */
function inPlay(c: Context, creature: Monstre, ability: SpecialAbility, part: Part): Value {
  const own = fieldsOf(creature)[`${ability}${part}_base`];
  const gained =
    ability === 'maladie' ? disease(c, creature) : ability === 'convocation' ? summons(creature) : undefined;
  // The plain field only tells that the ability is there, and the text goes to the "_code" field.
  if (gained) return part === '' ? true : gained;
  if (c.owns(powerIds.skeleton) || c.owns(powerIds.zombie) || c.has(powerIds.magicJar)) return nothing(own);
  const form = ofTheMind.includes(ability) ? undefined : formInEffect(c);
  // In another shape the creature's own ability is no fallback: it has what the form gives, or
  // nothing.
  if (form) return isGiven(c, form, ability) ? fieldsOf(form)[ability + part] : nothing(own);
  return creature.dragon_veritable ? ofDragon(creature, ability + part, own) : own;
}

// Attached for each

const all = [...Object.entries(specialAbilities), ['absorption_energie', 'coded']] as [SpecialAbility, string][];

// Each ability gets up to two rules for each part: one for the "_base" field that it is born with,
// and one for what it has now. Coded abilities have two parts, the others one.
for (const [ability, kind] of all) {
  const parts: readonly Part[] = kind === 'coded' ? ['', '_code'] : [''];
  for (const part of parts) {
    const [base, now] = [`${ability}${part}_base`, ability + part];
    // Only base fields declared as computed take a rule. This comes before the continue below, so
    // the two abilities skipped there still get their born value.
    if (Monstre.fields.find(({ name }) => name === base)?.kind === 'computed') {
      Monstre.rules<Context<Monstre>>({
        [base]: (c: Context, given: Value) => ofKind(c, given as never, base as never),
      });
    }
    // Fast healing is among the hit points, and what powers do to a body comes with it.
    if (ability === 'guerison_acceleree' || ability === 'intangible') continue;
    Monstre.rules<Context<Monstre>>({
      [now]: (c: Context, _: Value, creature: Monstre) => inPlay(c, creature, ability, part),
    });
  }
}

Monstre.rules<Context<Monstre>>({
  // This ability is skipped in the loop because a power can also grant it, whatever inPlay says.
  intangible: (c, _, creature) =>
    Boolean(inPlay(c, creature, 'intangible', '')) || anyHolds(c.active, 'rend_intangible'),
  // The best power is added to the born value, where most stacking here would choose one of them.
  resistance_a_la_canalisation: (c, _, creature) =>
    highest(c.active, 'resistance_a_la_canalisation') + creature.resistance_a_la_canalisation_base,
});
