/** The statistics of an item follow from what was entered, from the kind of thing it is, and for some from the wielder. */

import { Objet } from '../../model/objet';
import { Armes } from '../../store/weapons';
import { getValBazChp } from '../../text/bazar';
import type { Context } from '../context';
import { casterLevelOf } from './caster-level';
import { hardnessOf, hitPointsOf } from './durability';
import { isOf } from './materials';
import { getItemIcon } from './picture';
import { priceOf } from './price';
import { armourBonus, checkPenalty, dexterityLimit, shieldBonus, spellFailure, weightClass } from './protection';
import { weightOf } from './weight';
import { enhancementBonus, isAwakened, weaponAbilities } from './wielded';

/**
 * Reads the item's computed abilities, so pou_arme_txt must be settled first. Text that is not a
 * number gives NaN, which counts as not having the ability.
 */
function hasAbility(item: Objet, code: string): boolean {
  return Number(getValBazChp(item.pou_arme_txt, code, 'pou_arm')) > 0;
}

const THROWN = 10;
const THROWN_FAR = 30;

/**
 * The longer of the weapon's own range and that of throwing counts; they do not add up. A range of
 * 20 with throwing stays 20, and the long range ability makes it 40.
 */
function rangeIncrement(c: Context, item: Objet): number {
  const reach = Armes.getById(item.arme)?.portee ?? 0;
  const thrown = hasAbility(item, 'pou_arme_lancer') ? (isAwakened(c, item) ? THROWN_FAR : THROWN) : 0;
  return Math.max(reach, thrown) * (hasAbility(item, 'pou_arme_longue_portee') ? 2 : 1);
}

/**
 * Magic and special materials make an item masterwork even when this was not entered. It needs the
 * computed arme_alt, and the check penalty, picture and price read its result.
 */
function isMasterwork(item: Objet): boolean {
  const isMagic = Math.max(item.arme_alt, item.arme_alt2, item.armure_bou_alt) > 0;
  return item.maitre_base || isMagic || isOf(item, 'adamantium', 'ebenite', 'mithral', 'peaudedragon');
}

// Each function computes one statistic from the item, and many read statistics computed by others.
// A new rule that does so must stand after them in the list below, which sets the order.
Objet.rules<Context>({
  pou_arme_txt: (c, _, item) => weaponAbilities(c, item),
  arme_alt: (c, _, item) => enhancementBonus(c, item),
  maitre: (_c, _, item) => isMasterwork(item),
  // Goes by the weapon enhancement, not by that of the shield's armour bonus.
  bouclier_att_maitre: (_c, _, item) => item.bouclier_att_maitre_base || item.arme_alt > 0 || isOf(item, 'adamantium'),
  portee: (c, _, item) => rangeIncrement(c, item),
  // The throwing ability makes even a melee weapon count as ranged.
  tir: (_c, _, item) => Boolean(Armes.getById(item.arme)?.tir) || hasAbility(item, 'pou_arme_lancer'),
  pen_armure: (_c, _, item) => checkPenalty(item),
  // Takes the class as worn, so medium mithral armour counts as light here, though the training it
  // asks for stays medium.
  typ_armure: (_c, _, item) => weightClass(item),
  // Needs the wearer, because the bonus is halved for the smallest sizes.
  bonus_armure: (c, _, item) => armourBonus(c, item),
  bonus_bouclier: (_c, _, item) => shieldBonus(item),
  bon_dex_max: (_c, _, item) => dexterityLimit(item),
  echec_sorts: (_c, _, item) => spellFailure(item),
  // The entered picture is kept in icone_base, so computing the icon again does not start from an
  // earlier result.
  icone: (_c, _, item) => getItemIcon(item.icone_base, item),
  NLS: (_c, _, item) => casterLevelOf(item),
  poids: (_c, _, item) => weightOf(item),
  // Follows poids, as mithral weapons and things of ebenite are priced by weight.
  prix: (_c, _, item) => priceOf(item),
  pr: (_c, _, item) => hitPointsOf(item),
  ps: (_c, _, item) => hardnessOf(item),
});

/** In this order each statistic finds those that it reads. */
export const statistics = [
  ...(['pou_arme_txt', 'arme_alt', 'maitre', 'bouclier_att_maitre', 'portee', 'tir', 'pen_armure'] as const),
  ...(['typ_armure', 'bonus_armure', 'bonus_bouclier', 'bon_dex_max', 'echec_sorts', 'icone', 'NLS'] as const),
  ...(['poids', 'prix', 'pr', 'ps'] as const),
];

/** What depends on who wears or wields the item. */
export const statisticsOfWielder = ['pou_arme_txt', 'arme_alt', 'portee', 'tir', 'bonus_armure'] as const;
