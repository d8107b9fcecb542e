/** What every attack with a weapon adds to its roll and to its damage, but for abilities. */

import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { modCATai } from '../../text/units';
import { areFalcatasAndBucklers } from '../items/falcata-and-buckler';
import { halfAtLeast1 } from '../levels/by-level';
import { domainLevel } from '../levels/level-in';
import { calcCANat } from '../stats/natural-armour';
import { activeFor } from '../tables/attack-and-damage';
import { highest, total } from '../tables/stacking';
import { adjustmentsOf } from './adjustments';
import { modes } from './combat-modes';
import { enhancementOf } from './enhancement';
import { isTrained, wearsBracersOfArchery } from './handling';
import { laid } from './laid-powers';
import { once } from './once';
import type { Strike } from './strike';
import { calcBonGpeArme } from './weapon-training';

/**
 * Both sums are finished when modifiersOf returns them: bonuses of one type have competed, the
 * rest have been added up, and the adjustments are in. Helpers that take 'attaque' or 'degats' use
 * that word as the start of the field name they read, so it must match the names of the bonus
 * fields.
 */
export interface Modifiers {
  attack: number;
  damage: number;
}

// Feats and training

/** The feats for short swords, which count for a sun blade. */
const shortSwordFeats = { pou_pred: 282, pou_pred2: 469, pou_spe: 574, pou_spe2: 679 };

/**
 * The weapon names the power that is its own version of the feat. A sun blade accepts either that
 * or the short sword's, and owning both still counts once.
 */
function hasFeat({ c, weapon, item }: Strike, feat: keyof typeof shortSwordFeats): boolean {
  return c.owns(weapon[feat]) || (item.id === itemIds.sunBlade && c.owns(shortSwordFeats[feat]));
}

const TWO_HANDED_TRAINING = 6431;
const STRONG_SWING = 7384;

/**
 * With the two-handed training, a weapon of fewer than two hands loses its weapon group bonus, but
 * not the bonus of the strong swing. That one depends on all weapons of the attack together, not
 * on this one alone.
 */
function training(s: Strike): number {
  const { c, attack, weapon } = s;
  const isWithout = c.owns(TWO_HANDED_TRAINING) && weapon.nb_mains < 2;
  const swings = c.owns(STRONG_SWING) && areFalcatasAndBucklers(attack.weapons.map(({ item }) => item));
  return (isWithout ? 0 : calcBonGpeArme(c, weapon)) + (swings ? s.worth(STRONG_SWING) : 0);
}

// Typed bonuses: of each type the highest counts

const GREATER_BRACERS = 3086;

function competence(s: Strike, to: 'attaque' | 'degats'): number {
  const { c } = s;
  const isHelped = wearsBracersOfArchery(s) && isTrained(s);
  const isGreater = c.record.objets_equipes_poignets === GREATER_BRACERS;
  // Greater bracers give 2 to attack and 1 to damage, the others 1 and 0. This competes with other
  // competence bonuses: an active 1 and greater bracers make 2 on the attack, not 3.
  const bracers = !isHelped ? 0 : to === 'attaque' ? (isGreater ? 2 : 1) : isGreater ? 1 : 0;
  const falcon = to === 'attaque' && s.isRanged && c.has(powerIds.aspectOfTheFalcon) ? 1 : 0;
  return Math.max(highest(c.active, `${to}_comp`), bracers, falcon);
}

function insight(s: Strike): number {
  // The improved quarry is asked for first, so its 4 replaces the 2 when both modes are in use.
  const quarry = s.uses(modes.improvedQuarry) ? 4 : s.uses(modes.quarry) ? 2 : 0;
  return Math.max(highest(s.c.active, 'attaque_int'), quarry, s.isThrown && s.c.has(powerIds.bombersEye) ? 1 : 0);
}

const DESTRUCTION = 9;

function morale(s: Strike, to: 'attaque' | 'degats'): number {
  const { c } = s;
  if (c.switchedOn(powerIds.calmEmotions)) return 0;
  const wrath = Math.floor(Number(s.entered(laid.wrath)) / 3);
  // A third of the entered number, rounded down and held between 1 and 3: 2 gives 1, 7 gives 2, 12
  // gives 3.
  const onWeapon = s.bears(laid.wrath) ? Math.min(Math.max(1, wrath), 3) : 0;
  const ofMode = {
    attaque: onWeapon,
    degats: Math.max(onWeapon, s.uses(modes.destructiveSmite) ? halfAtLeast1(domainLevel(c, DESTRUCTION)) : 0),
  };
  // Wrath, a destructive smite and active morale bonuses do not add up. The smite counts for
  // damage alone.
  return Math.max(highest(activeFor(c, s.isRanged), `${to}_mor`), ofMode[to]);
}

function sacred(s: Strike, to: 'attaque' | 'degats'): number {
  // Different powers serve the two sums, so a weapon that bears one of them gains 2 on that side
  // alone.
  const power = { attaque: laid.challengeEvil, degats: laid.weaponOfAwe }[to];
  return Math.max(highest(s.c.active, `${to}_sac`), s.bears(power) ? 2 : 0);
}

/**
 * Insight and circumstance are left out because modifiersOf adds them to the attack alone;
 * enhancement is left out because it must first compete with other values there.
 */
function typed(s: Strike, to: 'attaque' | 'degats'): number {
  const active = activeFor(s.c, s.isRanged);
  const others = highest(active, `${to}_cha`) + highest(active, `${to}_mal`) + total(active, `${to}_aut`);
  return others + competence(s, to) + morale(s, to) + sacred(s, to);
}

/** Spines made of natural armour: natural attacks hit harder, but no better. */
function spines(s: Strike): number {
  // The result competes with the enhancement in the damage sum, so spines of 3 on a +1 weapon add
  // 3, not 4.
  return s.isNatural ? Math.min(s.activeValue(powerIds.bristle), calcCANat(s.c, true)) : 0;
}

// Together

/** Masterwork weapons are a little better; the ammunition's quality counts, too. */
function quality(s: Strike): number {
  const isMasterwork = s.isShield ? s.item.bouclier_att_maitre : s.item.maitre;
  return isMasterwork || (s.isRanged && s.ammunition?.maitre) ? 1 : 0;
}

const TWILIGHT_KNIFE = 4236;
const withoutModifiers = [
  ...[itemIds.spiritualWeapon, itemIds.clenchedFist, itemIds.spiritualAlly, itemIds.spiritTotem],
  TWILIGHT_KNIFE,
];

/**
 * The result is kept for each strike, so whatever it depends on must be settled before the first
 * call.
 */
export const modifiersOf = once((s): Modifiers => {
  const enhancement = enhancementOf(s);
  // This leaves before the adjustments, so they do not reach these items either.
  if (s.isItem(...withoutModifiers)) return { attack: 0, damage: 0 };
  if (s.isItem(itemIds.magesSword)) return { attack: enhancement, damage: enhancement };
  const active = activeFor(s.c, s.isRanged);
  const trained = training(s);
  const focus = (['pou_pred', 'pou_pred2'] as const).filter((feat) => hasFeat(s, feat)).length;
  const specialization = (['pou_spe', 'pou_spe2'] as const).filter((feat) => hasFeat(s, feat)).length;
  // Quality shares one maximum with enhancement: a masterwork +3 weapon adds 3, while a masterwork
  // weapon without enhancement adds 1.
  const attack =
    trained +
    focus +
    Math.max(quality(s), enhancement, highest(active, 'attaque_alt')) +
    typed(s, 'attaque') +
    insight(s) +
    highest(active, 'attaque_circ') +
    modCATai(s.c.record.typ_taille_temp);
  // Both specializations together add 4. Quality is missing here, as it helps the attack roll
  // alone.
  const damage =
    trained + 2 * specialization + Math.max(enhancement, highest(active, 'degats_alt'), spines(s)) + typed(s, 'degats');
  return {
    attack: attack + adjustmentsOf(s, 'attack'),
    damage: damage + adjustmentsOf(s, 'damage'),
  };
});
