/** From what a player said about a new item to the text that it is stored as. */

import { isItemText } from '../../app/item-text';
import { itemKinds } from '../../model/ids/item-kinds';
import { sizes } from '../../model/ids/sizes';
import type { Propriete } from '../../model/propriete';
import { Armures } from '../../store/armours';
import { Materiaux } from '../../store/materials';
import { changeValBazChp } from '../../text/bazar';
import { letterEntities } from '../../text/entities';
import { bilingual, type Language } from '../../text/language';
import { isInt, type Scalar } from '../../text/numbers';
import { typedAmount } from '../../text/units';
import { bonusOf, keptWithOption, optionsFor } from './ability-options';
import { type CustomKind, customKindOf, isDouble, takesSpikes, takesStrength } from './custom-kinds';

export interface ChosenAbility {
  ability: Propriete;
  option: number;
}

/** A weapon has two heads when it is a double one; everything else has the first. */
export interface Head {
  enhancement: number;
  material: number;
  abilities: readonly ChosenAbility[];
}

export interface CustomItem {
  category: number;
  nameEN: string;
  nameFR: string;
  /** What it is made from. */
  base: number;
  size: number;
  isMasterwork: boolean;
  heads: readonly [Head, Head];
  strength: number;
  hasSpikes: boolean;
  /** As typed: in pounds, or in French in kilograms. */
  weight: string;
  price: string;
  casterLevel: number;
  spellLevel: number;
  /** What the spell costs besides, in gold pieces. */
  extraCost: string;
  spell: number;
  metamagic: readonly number[];
}

/** What a head counts for in all. The first special ability needs an enhancement bonus of 1. */
export function effectiveBonus({ enhancement, abilities }: Head): { enhancement: number; effective: number } {
  const ofAbilities = abilities.reduce((sum, { ability, option }) => sum + bonusOf(ability, option), 0);
  const needed = enhancement === 0 && abilities.length > 0 ? 1 : enhancement;
  return { enhancement: needed, effective: needed + ofAbilities };
}

type Pair = readonly [field: string, value: Scalar | undefined];

/** The text; undefined when a name or something else is missing or cannot be kept. */
export function customItemText(item: CustomItem, language: Language): string | undefined {
  const names = namesOf(item);
  const kind = customKindOf(item.category);
  const worth = kind.isValuable ? valuable(item, language) : kind.holds ? spellHolder(kind.holds, item) : [];
  if (!names || !worth) return undefined;
  const isMasterwork = item.isMasterwork || headsInUse(kind, item).some((head) => head.enhancement > 0);
  const pairs: Pair[] = [
    ['livre', 'perso'],
    ['type1', item.category],
    ['taille', item.size === sizes.medium ? undefined : item.size],
    ...made(kind, item),
    ['maitre_base', isMasterwork || undefined],
    ...magic(kind, item),
    ...worth,
  ];
  const written = pairs.flatMap(([field, value]) => (value === undefined ? [] : [`${field}:${value}`]));
  const text = `${[names, ...written].join('||')}||`;
  return isItemText(text) ? text : undefined;
}

/** What separates the parts of the text cannot stand in a name, nor begin or end at its edges. */
const unkept = /___|\|\||^[_|]|[_|]$/;

function namesOf({ nameEN, nameFR }: CustomItem): string | undefined {
  const names = [nameEN.trim() || nameFR.trim(), nameFR.trim() || nameEN.trim()];
  return names.every((name) => name !== '' && !unkept.test(name)) ? names.map(letterEntities).join('___') : undefined;
}

// Weapons, armours, shields, ammunition

function made(kind: CustomKind, { base, heads, strength, hasSpikes }: CustomItem): Pair[] {
  if (!kind.base) return [];
  const spikes = takesSpikes(kind, base) && hasSpikes;
  const shield = kind.base === 'bouclier' ? Armures.getById(base) : undefined;
  const bash = shield?.[spikes ? 'arme_pointes' : 'arme'] || undefined;
  return [
    [kind.base, base],
    [kind.worksAs === 'arme' ? 'arme_alt_base' : 'armure_bou_alt', heads[0].enhancement],
    ['arme', bash],
    ['type2', bash && itemKinds.weapon],
    ['arme_alt2', isDouble(kind, base) ? heads[1].enhancement : undefined],
    ['arc_for', takesStrength(kind, base) ? strength : undefined],
    ['pointes', takesSpikes(kind, base) ? spikes : undefined],
  ];
}

/** What a form held for another item before does not count. */
function headsInUse(kind: CustomKind, { base, heads }: CustomItem): readonly Head[] {
  if (!kind.worksAs) return [];
  return isDouble(kind, base) ? heads : [heads[0]];
}

function magic(kind: CustomKind, item: CustomItem): Pair[] {
  if (!kind.worksAs) return [];
  const inUse = headsInUse(kind, item);
  const codes = inUse.map(({ material }) => Materiaux.getById(material)?.code);
  const materials = codes.reduce(
    (text: string, code, head) => (code ? changeValBazChp(text, code + (head === 0 ? '' : '2'), true, 'mat') : text),
    '',
  );
  const isWeapon = kind.worksAs === 'arme';
  return [
    ['materiau', materials || undefined],
    [isWeapon ? 'pou_arme_txt_base' : 'pou_armure_txt', abilitiesText(inUse, isWeapon) || undefined],
  ];
}

/** A weapon's ability says which heads have it: 1, 2 or both with 3. */
function abilitiesText(heads: readonly Head[], isWeapon: boolean): string {
  const kind = isWeapon ? 'pou_arm' : 'pou_armu';
  const chosen = heads.flatMap(({ abilities }, head) => abilities.map((one) => ({ ...one, head: head + 1 })));
  const headsWith = (ability: Propriete) =>
    chosen.reduce((sum, one) => sum + (one.ability.id === ability.id ? one.head : 0), 0);
  return chosen.reduce((text, { ability, option, head }) => {
    if (optionsFor(ability)) {
      const { key, value } = keptWithOption(ability, option, head);
      return changeValBazChp(text, key, value, kind);
    }
    return changeValBazChp(text, ability.code, isWeapon ? headsWith(ability) : true, kind);
  }, '');
}

// Gems and art objects

function valuable({ weight, price }: CustomItem, language: Language): Pair[] | undefined {
  const [pounds, gold] = [weight, price].map((typed) => (typed.trim() === '' ? 0 : typedAmount(typed, language)));
  if (pounds === undefined || gold === undefined || Math.min(pounds, gold) < 0) return undefined;
  return [
    ['poids_base', bilingual([pounds, 2 * pounds], language)],
    ['prix_base', gold],
  ];
}

// Potions, scrolls and wands

function spellHolder(holds: NonNullable<CustomKind['holds']>, item: CustomItem): Pair[] | undefined {
  const { casterLevel, spellLevel, extraCost, spell, metamagic } = item;
  if (!isInt(extraCost) || (holds.isNamed && spell === 0)) return undefined;
  const { price, charges, weight, isNamed } = holds;
  const gold = casterLevel * (spellLevel || 0.5) * price + (charges ?? 1) * Number(extraCost);
  return [
    ['NLS_base', casterLevel],
    ['prix_base', Math.max(0, gold)],
    ...(isNamed ? ([['sort_lie', spell]] as const) : []),
    ['poids_base', weight],
    ['charges_max', charges],
    ...(isNamed ? metamagic.map((feat, place): Pair => [`meta_lie${place + 1}`, feat || undefined]) : []),
  ];
}
