/** What a player can make, and what has to be said about it. */

import type { Arme } from '../../model/arme';
import { armourIds } from '../../model/ids/armours';
import { itemKinds } from '../../model/ids/item-kinds';
import type { Propriete } from '../../model/propriete';
import { inOrder } from '../../platform/store';
import { Proprietes } from '../../store/armours';
import { Armes } from '../../store/weapons';
import type { LanguageSuffix } from '../../text/language';

export interface CustomKind {
  category: number;
  name: string;
  /** It is made from a weapon, an armour and so on: the item's field for which one. */
  base?: 'arme' | 'armure' | 'bouclier' | 'munition';
  /** What it counts as for special materials, enhancement and special abilities. */
  worksAs?: 'arme' | 'armure' | 'bouclier';
  /** Its weight and its price are typed. */
  isValuable?: true;
  holds?: HeldSpell;
}

interface HeldSpell {
  highestLevel: number;
  /** For each caster level and spell level. */
  price: number;
  /** Whether it says which spell it holds. */
  isNamed?: true;
  charges?: number;
  weight?: number;
}

export const customKinds: readonly CustomKind[] = [
  { category: itemKinds.ammunition, name: 'Ammunition', base: 'munition', worksAs: 'arme' },
  { category: itemKinds.armour, name: 'Armor', base: 'armure', worksAs: 'armure' },
  { category: itemKinds.artObject, name: 'Art Object', isValuable: true },
  { category: itemKinds.gem, name: 'Gem', isValuable: true },
  { category: itemKinds.potion, name: 'Potion', holds: { highestLevel: 3, price: 50 } },
  { category: itemKinds.scroll, name: 'Scroll', holds: { highestLevel: 9, price: 25, isNamed: true } },
  { category: itemKinds.shield, name: 'Shield', base: 'bouclier', worksAs: 'bouclier' },
  {
    category: itemKinds.wand,
    name: 'Wand',
    holds: { highestLevel: 4, price: 750, isNamed: true, charges: 50, weight: 0.05 },
  },
  { category: itemKinds.weapon, name: 'Weapon', base: 'arme', worksAs: 'arme' },
];

export function customKindOf(category: number): CustomKind {
  const kind = customKinds.find((one) => one.category === category);
  if (!kind) throw new Error(`No item of category ${category} can be made`);
  return kind;
}

// What depends on what it is made from

export const compositeBows = [66, 68];
const KLAR = 26;

export const isDouble = (kind: CustomKind, base: number): boolean =>
  kind.base === 'arme' && Boolean(Armes.getById(base)?.arm_double);

/** A composite bow is made for a Strength. */
export const takesStrength = (kind: CustomKind, base: number): boolean =>
  kind.base === 'arme' && compositeBows.includes(base);

export const takesSpikes = (kind: CustomKind, base: number): boolean =>
  kind.base === 'bouclier' && ![armourIds.buckler, armourIds.towerShield, KLAR].includes(base);

function suits(ability: Propriete, weapon: Arme): boolean {
  const { portee, distance_uniquement, arm_double, typ_deg, typ_deg2 } = weapon;
  const damage = arm_double ? `${typ_deg},${typ_deg2}` : typ_deg;
  const isUsed =
    (ability.arme_a_distance && (distance_uniquement || portee > 0)) || (ability.arme_de_melee && !distance_uniquement);
  return isUsed && (['P', 'T', 'C'] as const).some((type) => damage.includes(type) && ability[`armes_${type}`]);
}

/** The special abilities that it can have, the cheapest first. */
export function abilitiesFor({ base: field }: CustomKind, base: number, language: LanguageSuffix): Propriete[] {
  if (!field) return [];
  const weapon = field === 'arme' ? Armes.getById(base) : undefined;
  const fitting = Proprietes.where((ability) =>
    field === 'arme' ? !weapon || suits(ability, weapon) : ability[field],
  );
  return inOrder(fitting, ['bonus', `nom_${language}`]);
}
