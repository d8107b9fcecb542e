import type { Monstre } from '../../model/monstre';
import { Objets } from '../../store/items';
import { Armes } from '../../store/weapons';
import { type AttackCode, type AttackWeapon, attackTypes } from '../../text/attack-code';
import { creatureRecord } from '../creature-records';
import { givenAttack } from './given-attack';
import { laid } from './laid-powers';
import { getAttDragon, getAttNatBra, getAttNatPri } from './natural-attacks';

/**
 * The attacks of creatures, by their layout: sections for each attack, joined by "/", with weapons joined by "_".
 * "nat1/arm1b2_nat1" attacks with the first natural weapon, then with the first manufactured one in two hands and the
 * natural one beside it. "classic" stands for all natural weapons together, then each manufactured one.
 */
type Creature = Partial<Monstre>;

const slots = [1, 2, 3, 4, 5, 6] as const;

/** The natural weapons that a creature is born with, by slot. */
export function naturalWeaponsOf(creature: Creature): (number | '')[] {
  return slots.map((slot) => {
    if (creature.dragon_veritable) return getAttDragon(slot, creature.typ_taille ?? 0);
    return creature[`att_nat${slot}_base`] ?? '';
  });
}

const kindOf = (item: number) => Armes.getById(Objets.getById(item)?.arme ?? 0);

/** What a section is made of: its natural weapons, and its manufactured ones with how they are used. */
interface Armed {
  slot: number;
  isBroken: boolean;
  atRange: boolean;
  ammunition: number;
  hands: number;
}

/** "arm1b2m45dc": the first weapon in two hands, with ammunition 45, at range, broken. */
function readArmed(token: string): Armed | undefined {
  const [, slot, hands, ammunition, atRange, isBroken] = /^arm(\d)(?:b(\d+))?(?:m(\d+))?(d)?(c)?/.exec(token) ?? [];
  if (!slot) return undefined;
  return {
    slot: Number(slot),
    isBroken: Boolean(isBroken),
    atRange: Boolean(atRange),
    ammunition: Number(ammunition) || 0,
    hands: Number(hands) || 1,
  };
}

/** All natural weapons in one attack. */
function allNatural(creature: Creature, items: readonly number[]): AttackCode {
  const isRanged = kindOf(items[0])?.distance_uniquement ?? false;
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

/** The weapons of a section, the natural ones being secondary beside manufactured ones. */
function combined(creature: Creature, natural: readonly (number | '')[], section: string): AttackCode | undefined {
  const tokens = section.split('_');
  const naturalCount = tokens.filter((token) => !token.startsWith('arm')).length;
  const isMixed = tokens.length > naturalCount;
  const weapons: AttackWeapon[] = [];
  let ranged = true;
  let manufactured = 0;
  let lightOffHand = true;
  let isDouble = false;
  let powers: AttackWeapon['powers'] = new Map();

  for (const token of tokens) {
    const armed = readArmed(token);
    if (!armed) {
      const slot = /^nat(\d)$/.exec(token)?.[1];
      const item = Number(slot ? natural[Number(slot) - 1] : token);
      const kind = kindOf(item);
      if (!kind) continue;
      ranged = kind.distance_uniquement;
      const rank = isMixed ? 2 : getAttNatPri(creature, item, naturalCount);
      const hands = isMixed ? 1 : getAttNatBra(creature, item, naturalCount);
      weapons.push({ item, ammunition: 0, rank, hands, trained: false, powers });
      continue;
    }
    const item = Number(creature[`arme${armed.slot}` as 'arme1']);
    const kind = kindOf(item);
    if (!kind) continue;
    manufactured++;
    ranged &&= armed.atRange || kind.distance_uniquement;
    powers = new Map(armed.isBroken ? [[laid.broken, '1']] : []);
    const rank = manufactured > 1 ? 2 : 1;
    if (rank === 2 && kind.nb_mains > 0) lightOffHand = false;
    const weapon = { item, ammunition: armed.ammunition, hands: Math.max(armed.hands, kind.nb_mains), powers };
    weapons.push({ ...weapon, rank, trained: false });
    if (!kind.arm_double) continue;
    weapons.push({ ...weapon, rank: 2, trained: false });
    manufactured++;
    isDouble = true;
  }
  if (weapons.length === 0) return undefined;
  const twoWeapons = manufactured > 1;
  const type = isDouble
    ? attackTypes.doubleWeapon
    : twoWeapons
      ? ranged
        ? attackTypes.twoRanged
        : attackTypes.twoWeapons
      : ranged
        ? attackTypes.ranged
        : attackTypes.oneWeapon;
  const naturalAttacks = weapons.length - manufactured;
  return { ...givenAttack([]), ranged, twoWeapons, lightOffHand, type, naturalAttacks, weapons };
}
