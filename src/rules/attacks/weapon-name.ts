import { convPluArmNat } from '../creatures/natural-attack-kinds';
import { genObjNomHtml } from '../items/attack-names';
import { ending } from '../texts/names';
import { convFrtoENAttNat } from '../texts/rules-words';
import { once } from './once';
import type { Strike } from './strike';

const ABSORBING_SHIELD = 4165;
const SPINED_SHIELD = 4166;
const SERPENTS_FANG = 4279;
const INCORPOREAL_TOUCH = 216;

function nameOf(s: Strike): string {
  const { weapon, item } = s;
  const { langue } = s.c.master;
  const displayed = `nomV_${ending(langue)}` as const;
  if (s.isItem(SERPENTS_FANG)) return s.tell("serpent's fang");
  if (s.isItem(ABSORBING_SHIELD, SPINED_SHIELD)) return weapon[displayed];
  if (!s.isNatural || weapon.id === INCORPOREAL_TOUCH) return item[displayed];
  const kind = convFrtoENAttNat(weapon.nat_nom, langue, weapon.id);
  return s.naturalCount > 1 ? `${s.naturalCount} ${convPluArmNat(kind)}` : kind;
}

const UNDERSIZED_WEAPONS = 4518;

/** "<i>longsword +1</i>, ": the weapon as its part of the line opens with it */
export const openingName = once((s): string => {
  const isMagic = s.weapon.sort || s.item.NLS > 0;
  const undersized = s.c.owns(UNDERSIZED_WEAPONS) ? 1 : 0;
  return genObjNomHtml(nameOf(s), s.itemSize, s.fittingSize, undersized, isMagic, 0, s.c.master.langue);
});
