/*
 * Builds the formatted name that opens a weapon's part of the line. The name comes from the
 * weapon, the item or the kind of natural attack, and then goes with its sizes and magic to
 * genObjNomHtml.
 */
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import { languageSuffix } from '../../text/language';
import { convPluArmNat } from '../creatures/natural-attack-kinds';
import { genObjNomHtml } from '../items/attack-names';
import { convFrtoENAttNat } from '../texts/rules-words';
import { once } from './once';
import type { Strike } from './strike';

const ABSORBING_SHIELD = 4165;

function nameOf(s: Strike): string {
  const { weapon, item } = s;
  const { langue } = s.c.master;
  const displayed = `nomV_${languageSuffix(langue)}` as const;
  if (s.isItem(itemIds.serpentsFang)) return s.phrase("serpent's fang");
  if (s.isItem(ABSORBING_SHIELD, itemIds.spinedShieldSpine)) return weapon[displayed];
  // The special items are settled above because this test would otherwise name them by their item
  // or their natural kind.
  if (!s.isNatural || weapon.id === weaponIds.incorporealTouch) return item[displayed];
  const kind = convFrtoENAttNat(weapon.nat_nom, langue, weapon.id);
  // The plural is made only when there are several: one attack gives the bare kind, three give "3
  // " and its plural.
  return s.naturalCount > 1 ? `${s.naturalCount} ${convPluArmNat(kind)}` : kind;
}

/** "<i>longsword +1</i>, ": the weapon as its part of the line opens with it */
export const openingName = once((s): string => {
  const isMagic = s.weapon.sort || s.item.NLS > 0;
  const undersized = s.c.owns(powerIds.undersizedWeapons) ? 1 : 0;
  return genObjNomHtml(nameOf(s), s.itemSize, s.fittingSize, undersized, isMagic, 0, s.c.language);
});
