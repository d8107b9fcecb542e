/*
 * Builds the path of the icon shown for an item. A shipped item with a picture of its own uses
 * that one; otherwise the item's type picks a folder and a base name from its slot, armour,
 * shield, weapon or scroll data. Armours, shields and weapons then get a suffix for enhancement or
 * masterwork. Nothing is stored: the path is worked out from the item as it stands, so the
 * enhancement and masterwork values must be settled before.
 */
import { firstCustomId } from '../../app/custom-items';
import { itemKinds } from '../../model/ids/item-kinds';
import type { Objet } from '../../model/objet';
import { Armures } from '../../store/armours';
import { Armes } from '../../store/weapons';

const folder = 'resources/icons/objets/';

/** The picture of an item: its own, else that of its kind with a mark for its enhancement bonus. */
export function getItemIcon(own: string, item: Objet): string {
  // Items from firstCustomId upwards get the picture of their kind even when they name one of
  // their own.
  const isShipped = item.id < firstCustomId;
  return `${folder}${own && isShipped ? `particuliers/${own}` : pictureOfKind(item)}.png`;
}

function pictureOfKind(item: Objet): string {
  switch (item.type1) {
    case itemKinds.wondrous:
      return `objets_${item.emplacement}`;
    case itemKinds.armour:
      return `armures/armure${withPicture(item.armure)}${mark(item, item.armure_bou_alt)}`;
    case itemKinds.shield:
      return `boucliers/bouclier${withPicture(plainShields[item.bouclier] ?? item.bouclier)}${mark(item, item.armure_bou_alt)}`;
    case itemKinds.weapon:
      return `armes/${weaponPicture(item.arme)}${mark(item, item.arme_alt)}`;
    case itemKinds.scroll:
      return `parchemins/parchemin_${scrollPicture(item)}`;
    default:
      return `objets_${item.type1}`;
  }
}

/** Quickdraw shields look like the plain ones. */
const plainShields: Readonly<Record<number, number>> = {
  21: 19, // Shield, light wooden (quickdraw)
  22: 20, // Shield, light steel (quickdraw)
};

/**
 * Kinds without an icon, or not found at all, share picture number 0.
 */
function withPicture(armour: number): number {
  return Armures.getById(armour)?.icone ? armour : 0;
}

/**
 * An enhancement of 2 gives "_2", masterwork alone gives "_0", and a plain item gets no suffix.
 */
function mark(item: Objet, enhancement: number): string {
  if (enhancement !== 0) return `_${enhancement}`;
  return item.maitre ? '_0' : '';
}

/**
 * The order matters: a weapon in several groups takes the picture of the first one listed.
 */
const groups = [
  ['gpe_arbaletes', 'Arbalete'],
  ['gpe_arcs', 'Arc'],
  ['gpe_lameslegeres', 'LameLegere'],
  ['gpe_lamelourdes', 'LameLourde'],
  ['gpe_armesdhast', 'ArmeDHast'],
  ['gpe_armesdeproximite', 'ArmeDeProximite'],
  ['gpe_armesdoubles', 'ArmeDouble'],
  ['gpe_fleauxdarmes', 'Fleau'],
  ['gpe_haches', 'Hache'],
  ['gpe_lances', 'Lance'],
  ['gpe_marteaux', 'Marteau'],
  ['gpe_armesafeu', 'ArmeAFeu'],
  ['gpe_enginsdesiege', 'EnginDeSiege'],
  ['gpe_armesdelancer', 'ArmeDeLancer'],
  ['gpe_armesdemoine', 'ArmeDeMoine'],
] as const;

function weaponPicture(id: number): string {
  const weapon = Armes.getById(id);
  if (weapon?.icone) return `Arme${id}`;
  return groups.find(([group]) => weapon?.[group])?.[1] ?? 'LameLegere';
}

/** Scrolls look richer with the level of their spell. */
function scrollPicture({ prix_base: price, NLS_base: casterLevel }: Objet): number {
  // Leaves before the division, as 0 divided by a caster level of 0 would give NaN.
  if (price === 0) return 0;
  // A price of 375 at caster level 5 gives 375 / 125 = 3. The result is held between 0 and 9.
  return Math.min(9, Math.max(0, Math.round(price / (25 * casterLevel))));
}
