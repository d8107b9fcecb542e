/** Natural armour: from powers, and from the form taken. */

import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { sizes } from '../../model/ids/sizes';
import type { Context } from '../context';
import {
  allChangers,
  both,
  byForm,
  bySize,
  type FormRule,
  formRecord,
  isElemental,
  isOf,
  isSub,
  possessedBody,
  type SizeTable,
  shapeSpells,
} from '../forms/shape-spells';
import { half } from '../levels/by-level';
import { optionBonus } from '../levels/favoured-class';
import { calcNivLignage } from '../levels/feature-levels';
import { bloodlineLevel, levelIn } from '../levels/level-in';
import { calcNivPouDeRage } from '../levels/option-levels';
import { type BonusRule, bonus, each } from '../tables/bonuses';
import { amount, ownNumber } from '../tables/entries';
import { hasAdapted } from './adaptation';
import { wearsArmour } from './worn';

type NumberRule = BonusRule<number>;

// Forms

const isSolid = isSub('terre', 'eau');
const isFleeting = isSub('air', 'feu');
const isOoze = isOf('vase');
const isUndead = isOf('mort-vivant');

/**
 * Two points for each size step above small, but at least 1 from diminutive up: small gives max(1,
 * 0) = 1, one step larger 2, two steps 4. Anything below diminutive gives 0.
 */
const ofAnimals = (size: number) => (size < sizes.diminutive ? 0 : Math.max(1, 2 * (size - sizes.small)));
const isVermin = isOf('vermine');

/**
 * The rows overlap, so narrow ones stand above broad ones: an elemental that is both solid and
 * fleeting also fits the next three rows, the last of them empty. Keys are sizes; the formula at
 * the end gives 1 at size 4, 2 at 5 and 4 at 6.
 */
const armourOfForm: SizeTable = [
  [both(isElemental, isSolid, isFleeting), { 4: 6, 5: 8, 6: 10, 7: 10 }],
  [both(isElemental, isSolid), { 4: 4, 5: 5, 6: 6, 7: 6 }],
  [both(isElemental, isFleeting), { 4: 2, 5: 3, 6: 4, 7: 4 }],
  [isElemental, {}],
  [isOf('animal'), ofAnimals],
  [isVermin, { 3: 1, 4: 2, 5: 3, 6: 5 }],
  [isOf('creature magique', 'vase'), { 3: 3, 4: 2, 5: 4, 6: 6 }],
  [isOf('plante'), { 4: 2, 5: 2, 6: 4, 7: 6 }],
  [isOf('dragon'), { 5: 4, 6: 6, 7: 8 }],
  [isSub('geant'), { 6: 4, 7: 6 }],
  [isOf('humanoide monstrueux', 'mort-vivant'), (size) => Math.max(1, 2 * (size - 4))],
];

const beastShapes: readonly number[] = shapeSpells.beastShape;

/**
 * The spell matters as well as the form: vermin taken by a beast shape spell follow the animal
 * formula, by any other spell the vermin row of the table.
 */
const armourInForm: FormRule<number> = (form, spell) => {
  // Druids take vermin's forms as they take those of animals.
  if (isVermin(form) && beastShapes.includes(spell)) return ofAnimals(form.typ_taille_temp);
  // Only this one spell with a Large undead form earns 2 points on top of the table's value.
  const isStrong = spell === powerIds.undeadAnatomyIV && isUndead(form) && form.typ_taille_temp === sizes.large;
  return bySize(armourOfForm, form) + (isStrong ? 2 : 0);
};

/**
 * Alter Self is dropped from the flattened lists, so `armourInForm` is not registered for it here.
 */
const spells = Object.values(shapeSpells)
  .flat()
  .filter((spell) => spell !== powerIds.alterSelf);

const shapes = byForm({
  spells: each(spells, armourInForm),
  countingAs: allChangers,
  nothing: 0,
});

/** Elves and half-orcs can raise the armour of their wild shapes as favoured-class bonus. */
const wildShape: NumberRule = (c, given, id) => {
  const form = formRecord(c);
  // Leaving here also withholds the favoured-class part, so an ooze form gives 0 although the
  // table has a row for oozes.
  if (!form || isOoze(form)) return 0;
  const chosen =
    optionBonus(c.record, classIds.druid, raceIds.elf) + optionBonus(c.record, classIds.druid, raceIds.halfOrc);
  // Both races' choices are added before dividing, so 2 and 1 together already give 1 point, where
  // rounding each apart would give none.
  return shapes[id](c, given, id) + Math.floor(chosen / 3);
};

// Powers

const dragonResistances: NumberRule = (c, _, id) => 2 ** Math.floor(Math.max(bloodlineLevel(c, id) - 3, 0) / 6);

/** The third choice of a totem's transformation. */
const totemHide: NumberRule = (c, _, id) => (Number(c.variable(id)) === 3 ? 2 : 0);

function mutagen(c: Context): number {
  const owns = (...ids: number[]) => ids.some((id) => c.owns(id));
  // Tested from the strongest down, because the tiers replace one another instead of adding up: 8,
  // 6, 4, or 2 with none of them.
  const bonus = owns(powerIds.trueMutagen)
    ? 8
    : owns(powerIds.grandMutagen, powerIds.grandMutagenOfMasterChymist)
      ? 6
      : owns(powerIds.greaterMutagen, powerIds.greaterMutagenOfMasterChymist)
        ? 4
        : 2;
  const nimble = owns(powerIds.nimble) ? half(levelIn('masterChymist', c.record)) : 0;
  return bonus + nimble + Math.floor(optionBonus(c.record, classIds.alchemist, raceIds.dwarf) / 4);
}

/** The traits of favoured enemies that toughen a ranger's skin. */
const toughTraits: readonly (readonly [enemy: number, ...traits: number[]])[] = [
  [3771, 4],
  [3772, 6],
  [3774, 4],
  [3777, 4],
  [3789, 4],
  [3790, 2],
  [3792, 3],
  [3797, 3],
  [3799, 4],
  [3800, 4],
];

// The spread has to come first: the later 2825 row replaces any that `shapes` holds for Wild
// Shape, while `wildShape` still calls that one through `shapes[id]`. Spread last, it would
// discard the favoured-class bonus and the ooze exception.
bonus('CA_nat', {
  ...shapes,
  2825: wildShape, // Wild Shape
  4482: (c, _, id) => (bloodlineLevel(c, id) >= 9 ? 2 : 1), // Fearless
  6243: totemHide, // Totem Transformation [Bear]
  6244: totemHide, // Totem Transformation [Serpent]
  6337: (c) => (calcNivLignage(c, domainIds.aquaticBloodline) >= 9 ? 1 : 0), // Aquatic Adaptation
  // Stays at 1 through bloodline level 12, then grows every four levels: 13 gives 2, 17 gives 3.
  // The evasion row for 6383 in skill-powers.ts repeats this formula.
  6383: (c, _, id) => Math.max(1, Math.floor((bloodlineLevel(c, id) - 5) / 4)), // Snakeskin
  4541: (_, given) => 8 + Math.floor(amount(given) / 2), // Consume Life
  4940: mutagen, // Mutagen
  3304: dragonResistances, // Dragon Resistances [Fire]
  3305: dragonResistances, // Dragon Resistances [Cold]
  3306: dragonResistances, // Dragon Resistances [Acid]
  3307: dragonResistances, // Dragon Resistances [Electricity]
  // Counts only during rage; a rage power level of 8 gives 1 + 2 = 3.
  6060: (c) => (c.has(powerIds.rage) ? 1 + Math.floor(calcNivPouDeRage(c) / 4) : 0), // Beast Totem
  1249: (c, _, id) => (wearsArmour(c) ? 0 : ownNumber(c, id)), // Natural Toughness
  // Adaptation
  6646: (c, given) =>
    toughTraits.some(([enemy, ...traits]) => traits.some((trait) => hasAdapted(c, given, enemy, trait))) ? 2 : 0,
  2566: (c) => possessedBody(c)?.CA_nat ?? 0, // Magic Jar
});
