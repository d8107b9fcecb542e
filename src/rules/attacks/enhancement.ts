/** The enhancement bonus that counts for a weapon: the best of its own and of what is laid on it. */

import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import { attackCodeInUse } from '../../model/numbered-fields';
import { readAttack } from '../../text/attack-code';
import { computedItem } from '../items/computed-items';
import { isNormalMuni } from '../items/found-items';
import { ownDomainLevel } from '../levels/level-in';
import { isBashing } from './damage-dice';
import { laid } from './laid-powers';
import { once } from './once';
import type { Strike } from './strike';
import { abilitiesAtWork, amuletOfFists, isIcicleDagger } from './weapon-abilities';
import { readWeaponEffect, weaponEffectPowers } from './weapon-effects';

/**
 * The result comes from enhancementOf at the end, which draws on the helpers above it. Weapon,
 * wielder and spells each offer a bonus; these do not add up, only the highest goes on to
 * withEffects, which raises it by effects up to this cap. That sum then competes with two borrowed
 * bonuses, from a sabre in the attack in use and from a shield. Gray flame and fury are added
 * outside the cap, and a dispelled strike gets 0 before anything is worked out.
 */
const most = 5;

// The weapon itself

const ENHANCED_ARROWS = 4022;

function ofAmmunition(s: Strike): number {
  if (!s.isRanged) return 0;
  const isPlain = isNormalMuni(s.weapon.id, s.entry.ammunition);
  // Plain ammunition gains 1 through the wielder's power; otherwise its own bonus counts, or 0
  // when there is none.
  return isPlain && s.c.owns(ENHANCED_ARROWS) ? 1 : (s.ammunition?.arme_alt ?? 0);
}

function ofWeapon(s: Strike): number {
  const own = s.isSecondHead ? s.item.arme_alt2 : s.item.arme_alt;
  return Math.max(own, ofAmmunition(s), isBashing(s) ? 1 : 0);
}

// Its wielder

const INFUSE_WEAPON = 4538;

function ofWielder(s: Strike): number {
  const { c } = s;
  // Both lists are worked out, but only the one that fits the strike enters the maximum below.
  const natural = [c.has(powerIds.battleshaping) ? Math.floor(s.levelIn('wizard') / 4) : 0];
  const manufactured = [
    c.owns(INFUSE_WEAPON) ? 1 : 0,
    isIcicleDagger(s) && s.activeValue(powerIds.icicleDagger) >= 6 ? 1 : 0,
    s.isWeapon(weaponIds.mightyPebble) ? Math.floor(ownDomainLevel(c, powerIds.mightyPebble) / 4) : 0,
    s.isShield ? Math.min(Math.floor(s.activeValue(powerIds.gorumsArmorOnShield) / 5), 2) : 0,
  ];
  return Math.max(
    s.naturalEnhancement,
    amuletOfFists(s)?.arme_alt ?? 0,
    s.isOfRace('Python (sceptre)') ? 1 : 0,
    ...(s.isNatural ? natural : manufactured),
  );
}

// What is laid on it

function ofSpells(s: Strike): number {
  // One of these is enough for the full 5, whatever number was entered for another spell.
  if (s.bears(laid.holySword) || s.bears(laid.unholySword) || s.bears(laid.swornEnemy)) return most;
  return Math.max(
    s.bears(laid.magicWeapon) || s.bears(laid.shillelagh) ? 1 : 0,
    Number(s.entered(laid.greaterMagicWeapon)) || 0,
  );
}

/** Effects add to what the weapon has, up to the greatest bonus. */
function withEffects(s: Strike, bonus: number): number {
  // Effects fill up to 5 but never lower a higher start: 4 with an effect of +2 gives 5, while 6
  // stays 6.
  return weaponEffectPowers.reduce((sum, power) => {
    const added = s.bears(power) ? readWeaponEffect(s.c, power, s.entered(power)).bonus : 0;
    return sum < most ? Math.min(sum + added, most) : sum;
  }, bonus);
}

// Weapons that lend their bonus to another one

const MANTIS_CLAW = 3947;

/** The claws of a red mantis are as good as the sabres that it fights with. */
function ofSabre({ c, place, item }: Strike): number {
  if (!c.isCharacter || !c.has(powerIds.mantisForm) || item.id !== MANTIS_CLAW) return 0;

  // Places count from 1, so a claw is paired with the weapon at the same position in the attack
  // code in use. No weapon there, or one that is no sawtooth sabre, lends nothing.
  const sabre = readAttack(attackCodeInUse(c.record))?.weapons[place - 1];
  const weapon = sabre && computedItem(sabre.item);
  if (weapon?.arme !== weaponIds.sawtoothSabre) return 0;
  const spells = [laid.magicWeapon, laid.greaterMagicWeapon].map((power) => Number(sabre?.powers.get(power)) || 0);
  return Math.max(weapon.arme_alt, ...spells);
}

const FURIOUS_ABILITY = 56;
const rages: readonly number[] = [powerIds.rage, powerIds.rageOfAnimals];

export const enhancementOf = once((s): number => {
  const { c } = s;
  if (s.isDispelled || s.bears(laid.dispelled)) return 0;
  // This enemy cancels only what the weapon and its ammunition bring; wielder and spells still
  // count.
  const own = Math.max(s.bears(laid.otherEnemy) ? 0 : ofWeapon(s), ofWielder(s), ofSpells(s));
  const bonus = Math.max(
    withEffects(s, own) + (s.bears(laid.grayflame) ? 1 : 0),
    ofSabre(s),
    s.isShield && c.owns(powerIds.shieldMaster) ? s.item.armure_bou_alt : 0,
  );
  // The ability needs a rage that is going on, and its 2 comes on top of whichever bonus won.
  const isFurious = abilitiesAtWork(s).ids.includes(FURIOUS_ABILITY) && rages.some((rage) => c.has(rage));
  return bonus + (isFurious ? 2 : 0);
});
