/** The special abilities at work in a weapon, from itself, its ammunition, an amulet and powers. */

import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { propertyIds } from '../../model/ids/properties';
import { weaponHeads, weaponIds } from '../../model/ids/weapons';
import { abilitiesOf, weaponAbilityOf } from '../items/abilities';
import { computedItem } from '../items/computed-items';
import { isNormalMuni } from '../items/found-items';
import { bloodlineLevel, ownDomainLevel } from '../levels/level-in';
import { baneOf, laid } from './laid-powers';
import { once } from './once';
import type { Strike } from './strike';
import { readWeaponEffect, weaponEffectPowers } from './weapon-effects';

const BLOODLINE_ARCANA_DRACONIC_FIRE = 3299;
const BLOODLINE_ARCANA_DRACONIC_COLD = 3300;
const BLOODLINE_ARCANA_DRACONIC_ACID = 3301;
const BLOODLINE_ARCANA_DRACONIC_ELECTRICITY = 3302;
const BLOOD_OF_DRAGONS_BLUE = 4067;
const BLOOD_OF_DRAGONS_GREEN = 4068;
const BLOOD_OF_DRAGONS_RED = 4069;
const BLOOD_OF_DRAGONS_WHITE = 4070;
const BLOOD_OF_DRAGONS_BRASS = 4071;
const BLOOD_OF_DRAGONS_BRONZE = 4072;
const BLOOD_OF_DRAGONS_COPPER = 4073;
const BLOOD_OF_DRAGONS_GOLD = 4074;
const BLOOD_OF_DRAGONS_SILVER = 4075;
const VORPAL_STRIKE = 4535;
const TOUCH_OF_FLAME = 5076;
const TOUCH_OF_ACID = 5122;
const WINTRY_TOUCH = 5150;
const TOUCH_OF_ELECTRICITY = 5162;

export interface AbilitiesAtWork {
  /** In the order of their ids, bane left out. */
  ids: readonly number[];
  /** The creature types that it is the bane of. */
  banes: readonly number[];
}

export const abilities = {
  flaming: 3,
  frost: 4,
  shock: 5,
  keen: 7,
  distance: 28,
  speed: 24,
  anarchic: 15,
  axiomatic: 16,
  flamingBurst: 18,
  icyBurst: 19,
  holy: 20,
  shockingBurst: 21,
  unholy: 22,
  vorpal: 27,
  returning: 29,
  corrosive: 52,
} as const;

// What its makers gave it

const AMULET_OF_MIGHTY_FISTS = 'Amulet of Mighty Fists';

/** The amulet that enchants all natural attacks of its wearer, unarmed strikes among them. */
export function amuletOfFists({ c, weapon, isDispelled }: Strike) {
  const amulet = weapon.nat && !isDispelled ? computedItem(c.record.objets_equipes_cou) : undefined;
  return amulet?.nom_EN.includes(AMULET_OF_MIGHTY_FISTS) ? amulet : undefined;
}

/** Each ability is kept with the head that has it, a bane with its creature type under a key for each head. */
function madeInto(s: Strike): AbilitiesAtWork {
  const sources = [s.item.pou_arme_txt, amuletOfFists(s)?.pou_arme_txt ?? ''];
  if (s.isRanged && s.ammunition) sources.push(s.ammunition.pou_arme_txt);
  const ids: number[] = [];
  const banes: number[] = [];
  for (const { key, value } of sources.flatMap(abilitiesOf)) {
    const ability = weaponAbilityOf(key);
    if (!ability) continue;
    const isOfSecond = ability.id === propertyIds.bane ? key.endsWith('2') : Number(value) !== weaponHeads.first;
    const isOfFirst =
      ability.id === propertyIds.bane
        ? !isOfSecond
        : Number(value) === weaponHeads.first || Number(value) === weaponHeads.both;
    if (!(s.isSecondHead ? isOfSecond : isOfFirst)) continue;
    if (ability.id === propertyIds.bane) banes.push(Number(value));
    else ids.push(ability.id);
  }
  return { ids, banes };
}

// What powers add

type Row = readonly [holds: (s: Strike) => boolean, ability: number];

const judgments = [5008, 5009, 5010, 5011, 5012, 5013, 5014, 5015, 5016, 5303];
export const isUnderJudgment = ({ c }: Strike) => judgments.some((judgment) => c.has(judgment));

const is =
  (power: number, value?: string) =>
  (s: Strike): boolean =>
    value === undefined ? s.bears(power) : s.entered(power) === value;

const laidOnIt: readonly Row[] = [
  [(s) => s.isRanged && s.bears(laid.flameArrow), abilities.flaming],
  [is(laid.holyLance), abilities.holy],
  [is(laid.chaosBlade), abilities.anarchic],
  [is(laid.staffOfOrder), abilities.axiomatic],
  [is(laid.scytheOfEvil), abilities.unholy],
  [(s) => s.bears(laid.flamesOfTheFaithful) && !isUnderJudgment(s), abilities.flaming],
  [(s) => s.bears(laid.flamesOfTheFaithful) && isUnderJudgment(s), abilities.flamingBurst],
  [is(laid.hellsKnight, '1'), abilities.axiomatic],
  [is(laid.hellsKnight, '2'), abilities.flamingBurst],
  [is(laid.hellsKnight, '3'), abilities.unholy],
];

/** Claws and bites of dragon blood take on the energy of its dragon. */
const ofClaws =
  (weapon: number, power: number, arcana?: number) =>
  ({ c, weapon: { id } }: Strike): boolean =>
    id === weapon && c.owns(power) && bloodlineLevel(c, power) >= 11 && (arcana === undefined || c.owns(arcana));
const ofBite =
  (...colours: number[]) =>
  (s: Strike): boolean =>
    s.weapon.id === weaponIds.draconicBite &&
    s.c.owns(powerIds.dragonBite) &&
    s.levelIn('dragonDisciple') >= 6 &&
    colours.some((power) => s.c.owns(power));

const ofBloodlines: readonly Row[] = [
  [ofClaws(weaponIds.abyssalClaws, powerIds.abyssalClaws), abilities.flaming],
  [ofClaws(weaponIds.draconicClaws, powerIds.draconicClaws, BLOODLINE_ARCANA_DRACONIC_FIRE), abilities.flaming],
  [ofClaws(weaponIds.draconicClaws, powerIds.draconicClaws, BLOODLINE_ARCANA_DRACONIC_COLD), abilities.frost],
  [ofClaws(weaponIds.draconicClaws, powerIds.draconicClaws, BLOODLINE_ARCANA_DRACONIC_ACID), abilities.corrosive],
  [ofClaws(weaponIds.draconicClaws, powerIds.draconicClaws, BLOODLINE_ARCANA_DRACONIC_ELECTRICITY), abilities.shock],
  [ofBite(BLOOD_OF_DRAGONS_RED, BLOOD_OF_DRAGONS_BRASS, BLOOD_OF_DRAGONS_GOLD), abilities.flaming], // Dragon Bite
  [ofBite(BLOOD_OF_DRAGONS_WHITE, BLOOD_OF_DRAGONS_SILVER), abilities.frost],
  [ofBite(powerIds.firstBloodOfDragons, BLOOD_OF_DRAGONS_GREEN, BLOOD_OF_DRAGONS_COPPER), abilities.corrosive],
  [ofBite(BLOOD_OF_DRAGONS_BLUE, BLOOD_OF_DRAGONS_BRONZE), abilities.shock],
];

export const isIcicleDagger = (s: Strike) => s.isItem(itemIds.icicleDagger, itemIds.smallIcicleDagger);
/** What a mystery's touch lends to the weapons that its oracle wields, not to the touch itself. */
const ofMystery =
  (power: number) =>
  ({ c, weapon }: Strike): boolean =>
    c.owns(power) && !weapon.contact && ownDomainLevel(c, power) >= 11;

const ofWielder: readonly Row[] = [
  [(s) => isIcicleDagger(s) && s.activeValue(powerIds.icicleDagger) >= 6, abilities.frost],
  [(s) => isIcicleDagger(s) && s.activeValue(powerIds.icicleDagger) >= 11, abilities.returning],
  [(s) => s.isShield && s.activeValue(powerIds.gorumsArmorOnShield) >= 15, abilities.anarchic], // Gorum's Armor
  [(s) => s.c.owns(VORPAL_STRIKE) && !s.isNatural && s.damageTypes.includes('T'), abilities.vorpal],
  [ofMystery(TOUCH_OF_FLAME), abilities.flaming],
  [ofMystery(TOUCH_OF_ACID), abilities.corrosive],
  [ofMystery(WINTRY_TOUCH), abilities.frost],
  [ofMystery(TOUCH_OF_ELECTRICITY), abilities.shock],
];

/** Enhance Arrows: abilities of arrows that have no magic of their own. */
const ofArrows: Readonly<Record<number, number>> = {
  4033: abilities.flaming, // Enhance Arrows (flaming)
  4034: abilities.frost, // Enhance Arrows (frost)
  4035: abilities.shock, // Enhance Arrows (shock)
  4036: abilities.flamingBurst, // Enhance Arrows (flaming burst)
  4037: abilities.icyBurst, // Enhance Arrows (icy burst)
  4038: abilities.shockingBurst, // Enhance Arrows (shocking burst)
  4039: abilities.anarchic, // Enhance Arrows (anarchic)
  4040: abilities.axiomatic, // Enhance Arrows (axiomatic)
  4041: abilities.holy, // Enhance Arrows (holy)
  4042: abilities.unholy, // Enhance Arrows (unholy)
};

function chosenAbilities(s: Strike): number[] {
  return weaponEffectPowers
    .filter((power) => s.bears(power))
    .flatMap((power) => readWeaponEffect(s.c, power, s.entered(power)).abilities);
}

/** These change the attack itself, and are told with the power that gives them. */
const ofTheAttack: readonly number[] = [abilities.keen, abilities.distance, abilities.speed];

const DRAGONS = 4;

function ofPowers(s: Strike): AbilitiesAtWork {
  const chosen = chosenAbilities(s).filter((id) => !ofTheAttack.includes(id));
  const arrows = isNormalMuni(s.weapon.id, s.entry.ammunition)
    ? Object.entries(ofArrows).filter(([power]) => s.c.switchedOn(Number(power)))
    : [];
  const rows = [...laidOnIt, ...ofBloodlines, ...ofWielder].filter(([holds]) => holds(s));
  const dragons = chosen.includes(propertyIds.bane) ? [DRAGONS] : [];
  return {
    ids: [
      ...chosen.filter((id) => id !== propertyIds.bane),
      ...rows.map(([, id]) => id),
      ...arrows.map(([, id]) => id),
    ],
    banes: s.bears(laid.bane) ? [...dragons, baneOf(s.entered(laid.bane))] : dragons,
  };
}

// All of them

/** These spells leave a weapon no other ability. */
const overruling = [laid.holySword, laid.unholySword, laid.dispelled];

export const abilitiesAtWork = once((s): AbilitiesAtWork => {
  if (s.isDispelled || overruling.some((power) => s.bears(power))) return { ids: [], banes: [] };
  const [made, added] = [madeInto(s), ofPowers(s)];
  return {
    ids: [...new Set([...made.ids, ...added.ids])].sort((a, b) => a - b),
    banes: [...new Set([...made.banes, ...added.banes])].filter(Boolean),
  };
});

/** Whether the weapon is keen, fast or far-reaching, by its making or by a power laid on it. */
export function isMadeOrGranted(s: Strike, ability: number): boolean {
  const isMagic = !s.isDispelled && !s.bears(laid.dispelled);
  return (isMagic && madeInto(s).ids.includes(ability)) || chosenAbilities(s).includes(ability);
}
