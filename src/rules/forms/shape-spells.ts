/**
 * What a creature's shape gives it. The bonuses are those of the spell by which the form was taken; some powers count
 * as one spell or another, depending on the form.
 */

import { powerIds } from '../../model/ids/powers';
import type { Monstre } from '../../model/monstre';
import { getValBazChp } from '../../text/bazar';
import type { Context } from '../context';
import { creatureRecord } from '../creature-records';
import { levelIn } from '../levels/level-in';
import { type BonusRule, each } from '../tables/bonuses';
import { chgtIdMeta } from './polymorph';

export const shapeSpells = {
  beastShape: [powerIds.beastShapeI, powerIds.beastShapeII, powerIds.beastShapeIII, powerIds.beastShapeIV],
  alterSelf: [powerIds.alterSelf],
  giantForm: [powerIds.giantFormI, powerIds.giantFormII],
  plantShape: [powerIds.plantShapeI, powerIds.plantShapeII, powerIds.plantShapeIII],
  formOfTheDragon: [powerIds.formOfTheDragonI, powerIds.formOfTheDragonII, powerIds.formOfTheDragonIII],
  elementalBody: [
    powerIds.elementalBodyI,
    powerIds.elementalBodyII,
    powerIds.elementalBodyIII,
    powerIds.elementalBodyIV,
  ],
  verminShape: [powerIds.verminShapeI, powerIds.verminShapeII],
  mantisForm: [powerIds.mantisForm],
  undeadAnatomy: [
    powerIds.undeadAnatomyI,
    powerIds.undeadAnatomyII,
    powerIds.undeadAnatomyIII,
    powerIds.undeadAnatomyIV,
  ],
  monstrousPhysique: [
    powerIds.monstrousPhysiqueI,
    powerIds.monstrousPhysiqueII,
    powerIds.monstrousPhysiqueIII,
    powerIds.monstrousPhysiqueIV,
  ],
} as const;

export const BALEFUL_POLYMORPH: readonly number[] = [powerIds.balefulPolymorph, powerIds.mindLostToBalefulPolymorph];

/** Powers that count as one of the shape spells, by the form taken. Polymorph reaches only the lesser of them. */
export const greaterChangers: readonly number[] = [
  powerIds.wildShape,
  powerIds.changeShape,
  ...BALEFUL_POLYMORPH,
  powerIds.greaterPolymorph,
  powerIds.shapechange,
];
export const allChangers: readonly number[] = [...greaterChangers, powerIds.polymorph];

/** The creature whose form was taken. */
export function formRecord(c: Context): Monstre | undefined {
  return c.shape && creatureRecord(c.shape.creature);
}

/** The creature whose body the caster of Magic Jar is in. */
export function possessedBody(c: Context): Monstre | undefined {
  return creatureRecord(Number(c.variable(powerIds.magicJar)));
}

type FormTest = (form: Monstre) => boolean;

export function isOf(...types: string[]): FormTest {
  return (form) => types.includes(form.type_base);
}

/** Whether the form has one of the subtypes. */
export function isSub(...subtypes: string[]): FormTest {
  return (form) => subtypes.some((subtype) => getValBazChp(form.sous_types_base, subtype, 'sstyp') !== false);
}

export const isElemental = isSub('elementaire');

const isAnimal = isOf('animal');
const isHumanoid = isOf('humanoide');
const isPlant = isOf('plante');
const isDragon = isOf('dragon');
const isBeast = isOf('animal', 'creature magique');
const isAny = () => true;

type Counterparts = readonly (readonly [FormTest, spell: number])[];

const countsAs: Readonly<Record<number, (c: Context, form: Monstre) => Counterparts>> = {
  [powerIds.wildShape]: (c, form) => [[isAny, chgtIdMeta(c, powerIds.wildShape, form.id)]],
  [powerIds.changeShape]: (c) => {
    const better = c.owns(powerIds.changeShape) && levelIn('wizard', c.record) >= 12;
    return [
      [isAnimal, better ? powerIds.beastShapeIII : powerIds.beastShapeII],
      [isElemental, better ? powerIds.elementalBodyII : powerIds.elementalBodyI],
      [isOf('creature magique'), powerIds.beastShapeIII],
    ];
  },
  [powerIds.polymorph]: () => [
    [isAnimal, powerIds.beastShapeII],
    [isElemental, powerIds.elementalBodyI],
    [isHumanoid, powerIds.alterSelf],
  ],
  [powerIds.greaterPolymorph]: () => [
    [isBeast, powerIds.beastShapeIV],
    [isElemental, powerIds.elementalBodyIII],
    [isHumanoid, powerIds.alterSelf],
    [isPlant, powerIds.plantShapeII],
    [isDragon, powerIds.formOfTheDragonI],
  ],
  [powerIds.shapechange]: () => [
    [isBeast, powerIds.beastShapeIV],
    [isElemental, powerIds.elementalBodyIV],
    [isSub('geant'), powerIds.giantFormII],
    [isHumanoid, powerIds.alterSelf],
    [isPlant, powerIds.plantShapeIII],
    [isDragon, powerIds.formOfTheDragonIII],
  ],
  ...each(BALEFUL_POLYMORPH, () => [[isAny, powerIds.beastShapeIII]] as const),
};

/** The spell that gives the form. Giants are humanoids too: the first kind that fits counts. */
export function spellOfForm(c: Context, power: number, form: Monstre): number {
  return countsAs[power]?.(c, form).find(([holds]) => holds(form))?.[1] ?? power;
}

/** What a form gives under a spell. */
export type FormRule<V> = (form: Monstre, spell: number, c: Context) => V;

interface FormRules<V> {
  spells: Readonly<Record<number, FormRule<V>>>;
  /** The powers that count as one of these spells in some forms. */
  countingAs: readonly number[];
  /** The spells that keep their fixed value while no form is chosen; all others give nothing. */
  keptWithoutForm?: readonly number[];
  nothing: V;
}

/** The rows of all powers that give something by the form taken. */
export function byForm<V>(rules: FormRules<V>): Record<number, BonusRule<V>> {
  const { spells, countingAs, keptWithoutForm = [], nothing } = rules;
  const rule: BonusRule<V> = (c, given, id) => {
    const form = formRecord(c);
    if (!form) return keptWithoutForm.includes(id) && given !== '' ? given : nothing;
    const spell = countingAs.includes(id) ? spellOfForm(c, id, form) : id;
    return spells[spell]?.(form, spell, c) ?? nothing;
  };
  return each([...Object.keys(spells).map(Number), ...countingAs], rule);
}

/** Bonuses by the form's kind and size code: the first row that holds counts. */
export type SizeTable = readonly (readonly [FormTest, Readonly<Record<number, number>> | ((size: number) => number)])[];

export function bySize(table: SizeTable, form: Monstre): number {
  const size = form.typ_taille_temp;
  const bonuses = table.find(([holds]) => holds(form))?.[1] ?? {};
  return (typeof bonuses === 'function' ? bonuses(size) : bonuses[size]) ?? 0;
}

export function both<Form>(...tests: readonly ((form: Form) => boolean)[]): (form: Form) => boolean {
  return (form) => tests.every((holds) => holds(form));
}
