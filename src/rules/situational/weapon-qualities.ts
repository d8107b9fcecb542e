/** What the special qualities of the weapons in use do, by the words of the weapon catalogue. */

import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import type { Objet } from '../../model/objet';
import { Objets, weaponOf } from '../../store/items';
import type { AttackWeapon } from '../../text/attack-code';
import { chgtCharHtmlNorm } from '../../text/entities';
import { optionNumbers } from '../attacks/attack-options';
import { attackAt } from '../attacks/own-attacks';
import { areFistsDeadly } from '../attacks/special-qualities';
import type { Context } from '../context';
import type { Section } from './table';

interface Quality {
  /**
   * One matching word is enough, so "lutte" and "etreinte" both lead to Grapple. The comparison is
   * by whole word, and each has to be spelled exactly as chgtCharHtmlNorm leaves the words of the
   * catalogue, without accents.
   */
  words: readonly string[];
  section: Section;
  /**
   * Heading and text are given in English and pass through c.said on the way out, so a changed
   * wording here also has to be known there.
   */
  heading: string;
  text: string;
  /** Weapons with the word that do not have the quality. */
  spares?: (item: Objet) => boolean;
  /** A power that gives it to every weapon. */
  alsoBy?: number;
}

const SWEEPING_FEND = 6479;
/**
 * A constant because two places must agree on it: the first quality below, and weaponWith, which
 * takes the word away from deadly fists.
 */
const nonlethal = 'non-letaux';

/**
 * The order of this list is the order of the texts within a section, since qualityTexts filters it
 * without sorting.
 */
const qualities: readonly Quality[] = [
  { words: [nonlethal], section: 'txtComb', heading: 'Non-lethal', text: 'deals nonlethal damage' },
  {
    words: ['blocage'],
    section: 'txtCA',
    heading: 'Blocking',
    text: 'when you use such a weapon to fight defensively, you gain a +1 (shield) to AC',
  },
  {
    words: ['reception'],
    section: 'txtComb',
    heading: 'Brace',
    text: 'if you use a readied action to set a brace weapon against a charge, you deal double damage on a successful hit against a charging creature',
  },
  {
    words: ['mortel', 'meurtriere'],
    section: 'txtComb',
    heading: 'Deadly',
    text: 'when you use this weapon to deliver a coup de grace, you add 4 to the damage dealt when calculating the DC of the Fortitude save that the target makes to survive',
  },
  {
    words: ['desarmement'],
    section: 'txtMan',
    heading: 'Disarm',
    text: 'when you use a disarm weapon, you get a +2 bonus on Combat Maneuver Checks to disarm an enemy',
  },
  {
    words: ['de diversion'],
    section: 'txtComb',
    heading: 'Distracting',
    text: 'you gain a +2 bonus on Bluff skill checks to feint in combat while wielding this weapon',
  },
  {
    words: ['fragile'],
    section: 'txtComb',
    heading: 'Fragile',
    text: 'a fragile weapon gains the broken condition when its wielder rolls a natural 1 on an attack roll; if it is already broken, it is destroyed instead',
    // An item with maitre set, or with any arme_alt but 0, is left out. This is judged for each
    // weapon by itself: a second fragile weapon that is not spared still brings the text.
    spares: (item) => item.maitre || item.arme_alt !== 0,
  },
  {
    words: ['lutte', 'etreinte'],
    section: 'txtMan',
    heading: 'Grapple',
    text: 'on a successful critical hit with a grapple weapon, you can attempt to grapple the target as a free action; this provokes no attack of opportunity from a target that does not threaten you',
  },
  {
    words: ['de spectacle'],
    section: 'txtComb',
    heading: 'Performance',
    text: 'when wielding this weapon, if an attack or combat maneuver made with this weapon prompts a combat performance check, you gain a +2 bonus on that check',
  },
  {
    words: ['destruction'],
    section: 'txtMan',
    heading: 'Sunder',
    text: 'when you use a sunder weapon, you get a +2 bonus on Combat Maneuver Checks to sunder attempts',
  },
  {
    words: ['croc-en-jambe'],
    section: 'txtMan',
    heading: 'Trip',
    text: 'you can use a trip weapon to make trip attacks. If you are tripped during your own trip attempt, you can drop the weapon to avoid being tripped',
    alsoBy: SWEEPING_FEND,
  },
  {
    words: ['allonge'],
    section: 'txtComb',
    heading: 'Reach',
    text: "you use a reach weapon to strike opponents 10 feet away, but you can't use it against an adjacent foe",
  },
];

/**
 * The words are kept beside the item because they can differ from the catalogue: weaponWith adds
 * or removes some to suit the creature.
 */
interface Weapon {
  item: Objet;
  words: readonly string[];
}

/**
 * Gives undefined for an id that has no item. weaponsInAttacks sifts these out, so the code after
 * it can rely on the item being there.
 */
function weaponWith(c: Context, { item: id, powers }: AttackWeapon): Weapon | undefined {
  const item = Objets.getById(id);
  // The words are parted at commas only, which keeps "de diversion" in one piece. A weapon without
  // special words yields a list with one empty string, and that matches no quality.
  const special = chgtCharHtmlNorm(weaponOf(id)?.special ?? '').split(',');
  if (!item) return undefined;
  // The array comes fresh from split, so adding to it does not touch the catalogue. A weapon that
  // already has the word gets it twice without harm, since the later test only asks whether it is
  // there.
  if (item.arme === weaponIds.quarterstaff && c.owns(powerIds.trippingStaff)) special.push('croc-en-jambe');
  // Asks about the powers that belong to this attack, not about all that the creature owns, so the
  // same fists can be deadly in one attack and not in another.
  const isDeadly = areFistsDeadly(c, item.arme, (power) => powers.has(power));
  // Only the nonlethal word is taken away. Any other word of the weapon stays, even when the fists
  // are deadly.
  return { item, words: special.filter((word) => !(word === nonlethal && isDeadly)) };
}

/** The weapons in the attacks that a creature makes of its own. */
function weaponsInAttacks(c: Context): Weapon[] {
  // An option without an attack counts as an empty list, so gaps among the numbers do no harm. The
  // same weapon may come up several times here.
  return optionNumbers
    .flatMap((number) => attackAt(c, number)?.weapons ?? [])
    .map((weapon) => weaponWith(c, weapon))
    .filter((weapon) => weapon !== undefined);
}

/** The texts of a section, each once: two lances give one on reach. */
export function qualityTexts(c: Context, section: Section): string[] {
  // Collected once, before the filters run, because each quality is tested against the same
  // weapons.
  const weapons = weaponsInAttacks(c);
  // The qualities are filtered, not the weapons, and this is what keeps a text from appearing
  // twice. The word and the exception must be judged on the same weapon. A power named in alsoBy
  // replaces the word but still needs at least one weapon in use: Sweeping Fend gives the text on
  // tripping to an armed creature, and none to one without attacks.
  return qualities
    .filter((quality) => quality.section === section)
    .filter(
      ({ words, spares, alsoBy }) =>
        weapons.some((weapon) => words.some((word) => weapon.words.includes(word)) && !spares?.(weapon.item)) ||
        (alsoBy !== undefined && weapons.length > 0 && c.owns(alsoBy)),
    )
    .map(({ heading, text }) => `${c.said(heading)} - ${c.said(text)}`);
}
