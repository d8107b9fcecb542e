import { getValBazChp } from '../../text/bazar';
import type { Context } from '../context';
import { type CreatureRecord, creatureRecord } from '../creature-records';
import { levelIn } from '../levels/level-in';
import { type BonusRule, each } from '../tables/bonuses';
import { chgtIdMeta } from './polymorph';

/**
 * What a creature's shape gives it. The bonuses are those of the spell by which the form was taken; some powers count
 * as one spell or another, depending on the form.
 */
export const shapeSpells = {
  beastShape: [2542, 2543, 2544, 2545],
  alterSelf: [2577],
  giantForm: [2827, 2828],
  plantShape: [2829, 2830, 2831],
  formOfTheDragon: [2832, 2833, 2834],
  elementalBody: [2835, 2836, 2837, 1080],
  verminShape: [7401, 7402],
  mantisForm: [7645],
  undeadAnatomy: [7906, 7907, 7908, 7909],
  monstrousPhysique: [8030, 8031, 8032, 8033],
} as const;

export const WILD_SHAPE = 2825;
export const CHANGE_SHAPE = 3591;
export const POLYMORPH = 2943;
export const GREATER_POLYMORPH = 2953;
export const BALEFUL_POLYMORPH = [2944, 2954];
export const SHAPECHANGE = 3062;

/** The creature whose form was taken. */
export function formRecord(c: Context): CreatureRecord | undefined {
  return c.shape && creatureRecord(c.shape.creature);
}

/** The creature whose body the caster of Magic Jar is in. */
export function possessedBody(c: Context): CreatureRecord | undefined {
  return creatureRecord(Number(c.variable(2566)));
}

type FormTest = (form: CreatureRecord) => boolean;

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

const countsAs: Readonly<Record<number, (c: Context, form: CreatureRecord) => Counterparts>> = {
  [WILD_SHAPE]: (c, form) => [[isAny, chgtIdMeta(c, WILD_SHAPE, form.id)]],
  [CHANGE_SHAPE]: (c) => {
    const better = c.owns(CHANGE_SHAPE) && levelIn('wizard', c.record) >= 12;
    return [
      [isAnimal, better ? 2544 : 2543],
      [isElemental, better ? 2836 : 2835],
      [isOf('creature magique'), 2544],
    ];
  },
  [POLYMORPH]: () => [
    [isAnimal, 2543],
    [isElemental, 2835],
    [isHumanoid, 2577],
  ],
  [GREATER_POLYMORPH]: () => [
    [isBeast, 2545],
    [isElemental, 2837],
    [isHumanoid, 2577],
    [isPlant, 2830],
    [isDragon, 2832],
  ],
  [SHAPECHANGE]: () => [
    [isBeast, 2545],
    [isElemental, 1080],
    [isSub('geant'), 2828],
    [isHumanoid, 2577],
    [isPlant, 2831],
    [isDragon, 2834],
  ],
  ...each(BALEFUL_POLYMORPH, () => [[isAny, 2544]] as const),
};

/** The spell that gives the form; where a form is of two kinds, the first or the last one of the list above. */
export function spellOfForm(c: Context, power: number, form: CreatureRecord, ofTwoKinds: 'first' | 'last'): number {
  const kinds = countsAs[power]?.(c, form).filter(([holds]) => holds(form)) ?? [];
  return kinds.at(ofTwoKinds === 'first' ? 0 : -1)?.[1] ?? power;
}

/** What a form gives under a spell. */
export type FormRule<V> = (form: CreatureRecord, spell: number, c: Context) => V;

interface FormRules<V> {
  spells: Readonly<Record<number, FormRule<V>>>;
  /** The powers that count as one of these spells in some forms. */
  countingAs: readonly number[];
  /** Which spell it is when a form is of two kinds: the first or the last one of the list above. */
  ofTwoKinds: 'first' | 'last';
  /** The spells that keep their fixed value while no form is chosen; all others give nothing. */
  keptWithoutForm?: readonly number[];
  nothing: V;
}

/** The rows of all powers that give something by the form taken. */
export function byForm<V>(rules: FormRules<V>): Record<number, BonusRule<V>> {
  const { spells, countingAs, ofTwoKinds, keptWithoutForm = [], nothing } = rules;
  const rule: BonusRule<V> = (c, given, id) => {
    const form = formRecord(c);
    if (!form) return keptWithoutForm.includes(id) && given !== '' ? given : nothing;
    const spell = countingAs.includes(id) ? spellOfForm(c, id, form, ofTwoKinds) : id;
    return spells[spell]?.(form, spell, c) ?? nothing;
  };
  return each([...Object.keys(spells).map(Number), ...countingAs], rule);
}

/** Bonuses by the form's kind and size code: the first row that holds counts. */
export type SizeTable = readonly (readonly [FormTest, Readonly<Record<number, number>> | ((size: number) => number)])[];

export function bySize(table: SizeTable, form: CreatureRecord): number {
  const size = form.typ_taille_temp;
  const bonuses = table.find(([holds]) => holds(form))?.[1] ?? {};
  return (typeof bonuses === 'function' ? bonuses(size) : bonuses[size]) ?? 0;
}

export function both(...tests: FormTest[]): FormTest {
  return (form) => tests.every((holds) => holds(form));
}
