/** An attack as a player puts it together. Items and powers that are not chosen are 0. */

import { weaponOf } from '../../store/items';
import { type AttackCode, type AttackType, attackTypes, genPouCodeArme } from '../../text/attack-code';
import { givenAttack } from '../../text/given-attack';
import { getAttNatPri } from '../creatures/natural-attack-kinds';
import { typesOfAttack } from './attack-types';

export interface DefinedAttack {
  type: AttackType;
  /** The hands on the first weapon. */
  hands: number;
  weapons: readonly DefinedWeapon[];
  /** Items of natural weapons. */
  natural: readonly number[];
  modes: readonly number[];
}

export interface DefinedWeapon {
  item: number;
  ammunition: number;
  /** Used as if its wielder were trained with it. */
  trained: boolean;
  powers: readonly LaidPower[];
}

/** A power laid on a weapon, with what was entered for it. */
export type LaidPower = readonly [power: number, entered: string | number];

export function genCodeAtt({ type, hands, weapons, natural, modes }: DefinedAttack): AttackCode {
  const { weapons: count, isRanged = false, isDouble } = typesOfAttack[type];
  const isNatural = count === 0;
  const held = isNatural ? [] : weapons.filter(({ item }) => item !== 0);
  const natives = natural.filter((item) => item !== 0);
  const isSpatOrThrown =
    isNatural && natives.length > 0 && natives.every((item) => weaponOf(item)?.distance_uniquement);
  const chosen = new Set(modes.filter((mode) => mode !== 0));
  const other = held[1] && weaponOf(held[1].item);
  return givenAttack([], {
    ranged: isRanged || isSpatOrThrown,
    twoWeapons: count === 2,
    lightOffHand: count === 1 || isDouble || !other || other.nb_mains === 0,
    type,
    naturalAttacks: natives.length,
    modesChosen: chosen.size,
    hands,
    modes: chosen,
    weapons: [
      ...held.map(({ item, ammunition, trained, powers }, place) => ({
        item,
        ammunition,
        rank: place + 1,
        // A bow takes both hands, whatever is said of it.
        hands: place > 0 ? 1 : type === attackTypes.ranged ? 2 : hands,
        trained,
        powers: genPouCodeArme(powers),
      })),
      ...natives.map((item) => {
        const rank = isNatural ? getAttNatPri(undefined, item, natives.length) : 2;
        return { item, ammunition: 0, rank, hands: 1, trained: true, powers: new Map() };
      }),
    ],
  });
}

/** An attack as its player put it together, from its code. */
export function definedAttack({ type, hands, naturalAttacks, modes, weapons }: AttackCode): DefinedAttack {
  const held = weapons.length - naturalAttacks;
  return {
    type: type in typesOfAttack ? type : attackTypes.oneWeapon,
    hands,
    weapons: weapons.slice(0, held).map(({ powers, ...weapon }) => ({ ...weapon, powers: [...powers] })),
    natural: weapons.slice(held).map(({ item }) => item),
    modes: [...modes],
  };
}
