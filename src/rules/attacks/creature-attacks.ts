/**
 * The attacks of creatures, by their layout: sections for each attack, joined by "/", with weapons joined by "_".
 * "nat1/arm1b2_nat1" attacks with the first natural weapon, then with the first manufactured one in two hands and the
 * natural one beside it. "classic" stands for all natural weapons together, then each manufactured one.
 */

import type { Arme } from '../../model/arme';
import type { Monstre } from '../../model/monstre';
import { weaponOf } from '../../store/items';
import { type AttackCode, type AttackType, type AttackWeapon, attackTypes } from '../../text/attack-code';
import { attackWeapon, givenAttack } from '../../text/given-attack';
import { getAttNatBra, getAttNatPri, naturalSlots } from '../creatures/natural-attack-kinds';
import { weaponSlots } from '../items/weapons-in-hand';
import { laid } from './laid-powers';
import { type Slot, weaponsBornWith } from './weapons-of-allies';

type Creature = Partial<Monstre>;

/** The natural weapons that a creature is born with, by slot. */
export function naturalWeaponsOf(creature: Creature): Slot[] {
  return naturalSlots.map((slot) => creature[`att_nat${slot}_base`] ?? '');
}

/** All natural weapons in one attack. */
function allNatural(creature: Creature, items: readonly number[]): AttackCode {
  const isRanged = weaponOf(items[0])?.distance_uniquement ?? false;
  return givenAttack(
    items.map((item) => ({
      item,
      rank: getAttNatPri(creature, item, items.length),
      hands: getAttNatBra(creature, item, items.length),
    })),
    {
      ranged: isRanged,
      type: isRanged ? attackTypes.ranged : attackTypes.natural,
      naturalAttacks: items.length,
    },
  );
}

// Sections that name their weapons

/** A weapon of a section: where it is used at range, and whether it is the other end of a double weapon. */
interface Use {
  weapon: AttackWeapon;
  kind: Arme;
  isNatural: boolean;
  atRange: boolean;
  isOtherEnd: boolean;
  /** A natural weapon that is as good beside manufactured ones. */
  isPrimary?: boolean;
}

/** "nat2" is the second natural weapon; a number is an item, with a "p" one that stays primary. */
function naturalUse(natural: readonly Slot[], token: string): Use[] {
  const slot = /^nat(\d)$/.exec(token)?.[1];
  const item = slot ? Number(natural[Number(slot) - 1]) : Number.parseInt(token, 10);
  const kind = weaponOf(item);
  if (!kind) return [];
  return [
    {
      weapon: attackWeapon({ item }),
      kind,
      isNatural: true,
      atRange: false,
      isOtherEnd: false,
      isPrimary: token.endsWith('p'),
    },
  ];
}

/** "arm1b2m45dc": the first weapon in two hands, with ammunition 45, at range, broken. */
const armed = /^arm(\d)(?:b(\d+))?(?:m(\d+))?(d)?(c)?/;

function armedUse(held: readonly Slot[], token: string): Use[] {
  const [, slot, hands = 1, ammunition = 0, atRange, isBroken] = armed.exec(token) ?? [];
  const item = Number(held[Number(slot) - 1]);
  const kind = weaponOf(item);
  if (!kind) return [];
  const weapon = {
    ...attackWeapon({ item, hands: Math.max(Number(hands), kind.nb_mains) }),
    ammunition: Number(ammunition),
    powers: new Map(isBroken ? [[laid.broken, '1']] : []),
  };
  const use = { weapon, kind, isNatural: false, atRange: atRange !== undefined, isOtherEnd: false };
  return kind.arm_double ? [use, { ...use, isOtherEnd: true }] : [use];
}

function typeOf(armedUses: readonly Use[], isRanged: boolean): AttackType {
  if (armedUses.some(({ isOtherEnd }) => isOtherEnd)) return attackTypes.doubleWeapon;
  if (armedUses.length > 1) return isRanged ? attackTypes.twoRanged : attackTypes.twoWeapons;
  return isRanged ? attackTypes.ranged : attackTypes.oneWeapon;
}

/** Beside manufactured weapons, natural ones are secondary. */
function combined(creature: Creature, { natural, held }: Weapons, section: string): AttackCode | undefined {
  const uses = section
    .split('_')
    .flatMap((token) => (token.startsWith('arm') ? armedUse(held, token) : naturalUse(natural, token)));
  if (uses.length === 0) return undefined;
  const armedUses = uses.filter(({ isNatural }) => !isNatural);
  const naturalAttacks = uses.length - armedUses.length;
  const isRanged = uses.every(({ atRange, kind }) => atRange || kind.distance_uniquement);
  const weapons = uses.map((use): AttackWeapon => {
    const { weapon, isNatural } = use;
    if (!isNatural) return { ...weapon, rank: use === armedUses[0] ? 1 : 2 };
    if (armedUses.length > 0) return { ...weapon, rank: use.isPrimary ? 1 : 2 };
    const rank = getAttNatPri(creature, weapon.item, naturalAttacks);
    return { ...weapon, rank, hands: getAttNatBra(creature, weapon.item, naturalAttacks) };
  });
  return {
    ...givenAttack([]),
    ranged: isRanged,
    twoWeapons: armedUses.length > 1,
    lightOffHand: !armedUses.slice(1).some(({ kind, isOtherEnd }) => !isOtherEnd && kind.nb_mains > 0),
    type: typeOf(armedUses, isRanged),
    naturalAttacks,
    weapons,
  };
}

// The layout

/** What a creature fights with now, by slot. */
export interface Weapons {
  natural: readonly Slot[];
  held: readonly Slot[];
}

/**
 * What each attack is made of. A layout tells of the weapons that the creature is described with; before them come those
 * that a template or its master has given it. "classic" tells of none.
 */
function sectionsOf(layout: string, creature: Creature, { natural, held }: Weapons): string[] {
  if (layout === 'nat') return ['nat'];
  const sections = layout.split('/');
  const isClassic = sections[0] === 'classic';
  const born = { natural: naturalWeaponsOf(creature), held: weaponsBornWith(creature) };
  const isOwn = (place: number) => held[place] === born.held[place];
  const isLeft = (token: string) => !token.startsWith('arm') || isOwn(Number(token[3]) - 1);
  const grown = naturalSlots.filter((_, place) => natural[place] !== '' && born.natural[place] === '');
  const given = weaponSlots.filter((_, place) => held[place] !== '' && (isClassic || !isOwn(place)));
  const made = [
    isClassic ? 'nat' : grown.map((slot) => `nat${slot}`).join('_'),
    ...given.map((slot) => `arm${slot}`),
    ...sections.slice(isClassic ? 1 : 0).map((section) => section.split('_').filter(isLeft).join('_')),
  ];
  const hasNatural = natural.some((item) => item !== '');
  return [...new Set(made)].filter((section) => section !== '' && (section !== 'nat' || hasNatural));
}

/** The n-th attack of a creature with these weapons. */
export function attackOfCreature(
  creature: Creature,
  weapons: Weapons,
  n: number,
  layout = creature.code_attaques ?? 'classic',
): AttackCode | undefined {
  const items = weapons.natural.filter((item) => item !== '');
  const section = sectionsOf(layout, creature, weapons)[n - 1];
  if (!section) return undefined;
  if (section === 'nat') return items.length > 0 ? allNatural(creature, items) : undefined;
  return combined(creature, weapons, section);
}
