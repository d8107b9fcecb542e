/** Saving throws: Reflex, Fortitude and Will. */

import type { Being } from '../../model/being';
import { creatureIds } from '../../model/ids/creatures';
import { powerIds } from '../../model/ids/powers';
import { Classes } from '../../store/classes';
import { EidolonProfils } from '../../store/eidolons';
import { getValTiretCode } from '../../text/numbered-codes';
import { enlevePlM } from '../../text/signs';
import type { Context } from '../context';
import { typeOfHitDice } from '../creatures/walking-dead';
import { forEveryone } from '../everyone';
import { classLevels } from '../levels/class-levels';
import { calcBaseJS } from '../levels/progressions';
import { highest, total } from '../tables/stacking';
import { dragonDefences } from './dragon-orbs';

/**
 * These codes are spliced into field names such as JS_Ref, JS_Vig_tra or JS_change_fav_Vol, so
 * they must match the records' spelling exactly.
 */
export type Save = 'Ref' | 'Vig' | 'Vol';

// Base saves

const POOR = 1;
const GOOD = 2;

const goodSaves: Readonly<Record<string, readonly Save[]>> = {
  aberration: ['Vol'],
  animal: ['Vig', 'Ref'],
  'creature magique': ['Vig', 'Ref'],
  dragon: ['Vig', 'Ref', 'Vol'],
  exterieur: ['Ref', 'Vol'],
  fee: ['Ref', 'Vol'],
  humanoide: ['Ref'],
  'humanoide monstrueux': ['Ref', 'Vol'],
  'mort-vivant': ['Vol'],
  plante: ['Vig'],
  vermine: ['Vig'],
};

/** How a save grows with a creature's own hit dice. */
export function getMonstreJSFort(c: Context, baseType: string, save: Save): number {
  // An eidolon goes by the profile of its form and never reaches the type table. A missing profile
  // or field counts as a poor save.
  if (c.slot.kind === 'eidolon') {
    const form = getValTiretCode(c.allies?.eidolon_profil_modele ?? '', 1);
    return EidolonProfils.getById(form)?.[`JS_${save}`] ?? POOR;
  }
  const creature = c.creature;
  const choosesSaves = baseType === 'exterieur' || baseType === 'humanoide';
  // A creature with this flag set brings its own growth for all three saves, so the table is
  // skipped even for its listed good ones.
  if (choosesSaves && creature?.JS_change_hum_ext) return creature[`JS_change_fav_${save}`];
  // Vermin that go with a character grow as its animals do.
  const isLikeAnimal = baseType === 'vermine' && (c.slot.kind === 'companion' || c.slot.kind === 'mount');
  // A type that the table lacks has poor saves throughout. A companion of type vermine is looked
  // up as animal, so its Ref is good although the vermine row lists Vig alone.
  return goodSaves[isLikeAnimal ? 'animal' : baseType]?.includes(save) ? GOOD : POOR;
}

/** What the classes of a record give. */
export function calcBaseJSPerso(record: Being, save: Save): number {
  // Levels are converted class by class and then added, not pooled first. Entries after the fifth
  // are left out, and an unknown class passes a growth of 0.
  return classLevels(record)
    .slice(0, 5)
    .reduce((sum, [id, level]) => sum + calcBaseJS(Classes.getById(id)?.[`JS${save}`] ?? 0, level), 0);
}

/**
 * The parts are kept beside the sum because the text shows them singly. The sum can exceed both
 * together, through the familiar's minimum.
 */
interface BaseSave {
  classes: number;
  hitDice: number;
  sum: number;
}

/** A familiar and a summoned shadow save as their master does. */
function baseSave(c: Context, save: Save): BaseSave {
  const creature = c.creature;
  const isFamiliar = c.slot.kind === 'familiar';
  const likeMaster = isFamiliar || creature?.id === creatureIds.summonedShadow;
  const classes = calcBaseJSPerso(likeMaster ? c.master : c.record, save);
  // Whoever saves like the master gets 0 here, or its own hit dice would come on top of the
  // master's classes.
  const hitDice =
    creature?.nbDV && !likeMaster
      ? calcBaseJS(getMonstreJSFort(c, typeOfHitDice(c, creature), save), creature.nbDV)
      : 0;
  // With a master's class base of 1 for Vig, a familiar's sum is raised to 2 while classes stays
  // 1. Vol has no such minimum.
  const least = isFamiliar && save !== 'Vol' ? 2 : 0;
  return { classes, hitDice, sum: Math.max(classes + hitDice, least) };
}

// Abilities

const MADNESS = 4548;

/** The ability behind a save, with its modifier. */
function abilityOf(c: Context, save: Save): readonly [label: string, modifier: number] {
  const charisma = ['Cha', c.modifier('charisme')] as const;
  // The swap to Charisma is unconditional here, even where Wisdom is higher; the Reflex case below
  // compares the two.
  if (save === 'Vol') return c.owns(MADNESS) ? charisma : ['Wis', c.modifier('sagesse')];
  if (save === 'Vig') return c.record.type === 'mort-vivant' ? charisma : ['Con', c.modifier('constitution')];
  const dexterity = [
    'Dex',
    c.has(powerIds.treeShape) ? c.permanentModifier('dexterite') : c.modifier('dexterite'),
  ] as const;
  // Charisma must be strictly higher: with Cha +4 and Dex +2 it replaces Dexterity, while a tie
  // keeps Dexterity.
  return c.owns(powerIds.sidestepSecret) && charisma[1] > dexterity[1] ? charisma : dexterity;
}

// Bonuses

const bonusNames = {
  alc: 'alchemical',
  cha: 'luck',
  comp: 'competence',
  int: 'insight',
  mal: 'profane',
  mor: 'morale',
  res: 'resistance',
  sac: 'sacred',
} as const;

type BonusType = keyof typeof bonusNames;
/**
 * The key order above is also the order in which the bonuses appear in the text.
 */
const bonusTypes = Object.keys(bonusNames) as BonusType[];

/** By their English names. */
export const saveBonusTypes: ReadonlyMap<string, BonusType> = new Map(
  bonusTypes.map((type) => [bonusNames[type], type]),
);

/** Of the bonuses to all saves and to this one the higher counts, but luck adds up. */
export function typedBonus(c: Context, save: Save, type: BonusType): number {
  // This drops the morale bonuses to all saves and to the single save alike.
  if (type === 'mor' && c.has(powerIds.calmEmotions)) return 0;
  const general = highest(c.active, `JS_${type}`);
  const special = highest(c.active, `JS_${save}_${type}`);
  // With +2 to all saves and +3 to Ref, a resistance bonus comes to 3, but luck to 5.
  return type === 'cha' ? general + special : Math.max(general, special);
}

/**
 * Values of 0 stay in the list and are left out only when the text is made. Trait bonuses are
 * looked up for the single save alone, whereas untyped ones add up from both the general and the
 * special field.
 */
function bonusesOf(c: Context, save: Save): readonly (readonly [name: string, value: number])[] {
  return [
    ...bonusTypes.map((type) => [bonusNames[type], typedBonus(c, save, type)] as const),
    ['trait', highest(c.active, `JS_${save}_tra`)],
    ['other', total(c.active, 'JS_aut') + total(c.active, `JS_${save}_aut`)],
  ];
}

// Saving throws

function savingThrow(c: Context, save: Save) {
  const base = baseSave(c, save);
  const [ability, modifier] = abilityOf(c, save);
  const bonuses = bonusesOf(c, save);
  const total = bonuses.reduce((sum, [, value]) => sum + value, base.sum + modifier);
  const fixed = dragonDefences(c).map((dragon) => dragon[save]);
  // Any dragon value replaces the computed total, even a higher one, and the best of several
  // counts. The parts stay as computed, so in that case they need not add up to the total in the
  // text.
  return { base, ability, modifier, bonuses, total: fixed.length > 0 ? Math.max(...fixed) : total };
}

export function calcJS(c: Context, save: Save): number {
  return savingThrow(c, save).total;
}

const saveNames = {
  english: { Vig: 'Fort', Ref: 'Ref', Vol: 'Will' },
  francais: { Vig: 'Vig', Ref: 'Ref', Vol: 'Vol' },
} as const;

/** "Fort +5 (Con +2, classes +3)" */
export function genJSTxt(c: Context, save: Save): string {
  const { base, ability, modifier, bonuses, total } = savingThrow(c, save);
  const parts = [`${c.said(ability)} +${modifier}`];
  if (!c.isCharacter) parts.push(`${c.said('HD')} +${base.hitDice}`);
  if (base.classes > 0) parts.push(`classes +${base.classes}`);
  for (const [name, value] of bonuses) if (value !== 0) parts.push(`${c.said(name)} +${value}`);
  // A negative part is first written like "+-1", so enlevePlM has to run last, over the whole
  // finished string.
  return enlevePlM(`${saveNames[c.language][save]} +${total} (${parts.join(', ')})`);
}

forEveryone({
  JS_Ref: (c) => calcJS(c, 'Ref'),
  JS_Vig: (c) => calcJS(c, 'Vig'),
  JS_Vol: (c) => calcJS(c, 'Vol'),
});
