/** Combat manoeuvre bonus and defence, and the manoeuvres for which they differ. */

import { powerIds } from '../../model/ids/powers';
import { sizes } from '../../model/ids/sizes';
import { bilingual } from '../../text/language';
import { getValTiretCode } from '../../text/numbered-codes';
import { enlevePlM } from '../../text/signs';
import { modCATai } from '../../text/units';
import type { Context } from '../context';
import { forEveryone } from '../everyone';
import { formInEffect } from '../forms/shape';
import { possessedBody } from '../forms/shape-spells';
import { levelIn } from '../levels/level-in';
import { highest, total } from '../tables/stacking';
import { deflection, dodgeBonus, isHelpless, isOffGuard, profaneBonus } from './defences';

/**
 * Lets the better of Strength and Dexterity count in manoeuvreAbility.
 */
const AGILE_MANEUVERS = 1465;
const NEGATIVE_LEVELS = 1304;
/** Negative levels lower the manoeuvre bonus itself. Which manoeuvres a grapple hinders, the sheet tells. */
const onAttacksOnly: readonly number[] = [NEGATIVE_LEVELS, powerIds.grappled];
/**
 * Owning this is enough; it need not be active as the powers tested with has.
 */
const DEFENSIVE_COMBAT_TRAINING = 1404;
const MANEUVER_TRAINING = 3615;
/** Its bonus to armour class is cover, which keeps off no manoeuvre. */
const SEAMANTLE = 5038;

/**
 * Size works the other way round than for armour class, where being big is a drawback, so the sign
 * is turned. A powerful wild shape counts as one size larger.
 */
function sizeModifier(c: Context): number {
  const grows = c.has(powerIds.wildShape) && c.owns(powerIds.powerfulShape);
  return 0 - modCATai(c.record.typ_taille_temp + (grows ? 1 : 0));
}

/**
 * Turns what helps ordinary attacks into a bonus on manoeuvres.
 */
function attackBonuses(c: Context): number {
  // Bonuses of one type do not stack, so the highest of each type is taken and these are added up.
  // Morale is kept out of the list because calmed emotions suppress it.
  const types = ['alt', 'cha', 'circ', 'comp', 'int', 'mal', 'sac'] as const;
  const typed = types.reduce((sum, type) => sum + highest(c.active, `attaque_${type}`), 0);
  const morale = c.has(powerIds.calmEmotions) ? 0 : highest(c.active, 'attaque_mor');
  // Untyped bonuses and penalties all add up, which is why the ones that must not count are
  // removed first.
  const untyped = c.active.filter(({ id }) => !onAttacksOnly.includes(id));
  return typed + morale + total(untyped, 'attaque_aut');
}

/**
 * Only calcBMO uses this choice; the defence takes Strength and agility together.
 */
function manoeuvreAbility(c: Context): number {
  const [strength, dexterity] = [c.modifier('force'), c.modifier('dexterite')];
  if (c.hasFeat(AGILE_MANEUVERS)) return Math.max(strength, dexterity);
  // Below small size, or without a body, Dexterity replaces Strength even when it is lower.
  return c.record.typ_taille_temp >= sizes.small && !c.record.intangible ? strength : dexterity;
}

export function calcBMO(c: Context): number {
  const monk = c.has(MANEUVER_TRAINING) ? levelIn('monk', c.record) : 0;
  // Monk levels count in full instead of at three quarters. Eight levels gave 6 to the base
  // attack, so 8 is added and 6 taken away. Other classes keep their share.
  const baseAttack = c.record.BBA + monk - Math.floor((3 * monk) / 4);
  const own = highest(c.active, 'BMO_alt') + total(c.active, 'BMO_aut');
  return baseAttack + manoeuvreAbility(c) + own + sizeModifier(c) + attackBonuses(c);
}

export function calcDMD(c: Context): number {
  const { active, record } = c;
  // The feat puts the full level in place of the base attack, but only where that is higher.
  const baseAttack = c.owns(DEFENSIVE_COMBAT_TRAINING) ? Math.max(record.BBA, c.level) : record.BBA;
  // Minus infinity can never win the comparison below. A 0 would wrongly lift a negative Dexterity
  // modifier.
  const whispers =
    c.owns(powerIds.naturesWhispers) && !isHelpless(c) ? c.modifier('charisme') : Number.NEGATIVE_INFINITY;
  const agility = Math.max(c.modifier('dexterite'), whispers);
  // Insight to the defence itself and insight to armour class are the same type, so only the
  // better one counts.
  const insight = Math.max(highest(active, 'DMD_int'), highest(active, 'CA_int'));
  const own = highest(active, 'DMD_bou') + highest(active, 'DMD_trait') + total(active, 'DMD_aut');
  const uncovered = active.filter(({ id }) => id !== SEAMANTLE);
  // Armour, shield and natural armour are absent on purpose: they do not help against manoeuvres.
  const armourClass =
    highest(active, 'CA_cha') +
    dodgeBonus(c) +
    deflection(c) +
    profaneBonus(c) +
    highest(active, 'CA_sac') +
    total(uncovered, 'CA_aut');
  // Off guard, a bonus is lost but a penalty stays: 3 becomes 0, and -1 remains -1.
  const abilities = c.modifier('force') + (isOffGuard(c) ? Math.min(agility, 0) : agility);
  return 10 + baseAttack + abilities + sizeModifier(c) + insight + own + armourClass;
}

// Single manoeuvres

const manoeuvres = {
  bousculade: { name: 'Bull Rush', impossible: ', cannot be bull rushed' },
  croc_en_jambe: { name: 'Trip', impossible: ', cannot be tripped' },
  desarmement: { name: 'Disarm', impossible: ', cannot be disarmed' },
  destruction: { name: 'Sunder', impossible: ', cannot be sundered' },
  entrainement: { name: 'Drag', impossible: ', cannot be dragged' },
  lutte: { name: 'Grapple', impossible: ', cannot be grappled' },
  subtilisation: { name: 'Steal', impossible: ', cannot be stolen' },
  renversement: { name: 'Overrun', impossible: ', cannot be overrun' },
  repositionnement: { name: 'Reposition', impossible: ', cannot be repositioned' },
  sale_coup: { name: 'Dirty Trick', impossible: ', cannot be dirty tricked' },
} as const;

type Manoeuvre = keyof typeof manoeuvres;
/**
 * Sets the order in which both texts list the manoeuvres.
 */
const names = Object.keys(manoeuvres) as Manoeuvre[];

/** A defence this much higher stands for a manoeuvre that cannot succeed. */
const impossible = 99;

/** Eidolons without legs. */
const leglessForms = [3, 4];

/**
 * Only tripping has a defence of the creature's own. The body in effect is asked first, so a
 * changed form hides the natural values, a legless eidolon's included.
 */
function ownDefence(c: Context, manoeuvre: Manoeuvre): number {
  if (manoeuvre !== 'croc_en_jambe') return 0;
  const body = formInEffect(c) ?? possessedBody(c);
  if (body) return body.bonus_croc_en_jambe;
  const form = getValTiretCode(c.allies?.eidolon_profil_modele ?? '', 1);
  if (c.slot.kind === 'eidolon' && leglessForms.includes(form)) return impossible;
  return c.creature?.bonus_croc_en_jambe ?? 0;
}

/** Who grabs is good at holding on. */
function grip(c: Context): number {
  // At least 4, or the creature's own bonus when higher: 6 stays 6, and 2 becomes 4.
  return c.has(powerIds.grab) || c.has(powerIds.lockjaw) ? Math.max(4, c.creature?.bonus_BMO_lutte ?? 0) : 0;
}

/**
 * Gives an empty text rather than empty brackets, so callers can append the result without
 * checking.
 */
function inBrackets(entries: readonly string[]): string {
  return entries.length === 0 ? '' : ` (${enlevePlM(entries.join(', ').toLowerCase())})`;
}

/** " (+7 to trip, +9 to grapple)" */
export function genBMOtxt(c: Context): string {
  const entries = names.map((manoeuvre) => {
    // Only what differs from the general bonus. What applies to every manoeuvre is already in BMO.
    const bonus = total(c.active, `${manoeuvre}_BMO`) + (manoeuvre === 'lutte' ? grip(c) : 0);
    const to = bilingual(['to', 'en'], c.language);
    // The text shows the total, not the difference: a BMO of 7 with 2 more to trip reads "+9 to
    // trip". Differences of 0 or less are left out.
    return bonus > 0 ? `+${c.record.BMO + bonus} ${to} ${c.said(manoeuvres[manoeuvre].name)}` : '';
  });
  return inBrackets(entries.filter(Boolean));
}

/** " (25 against bull rush, cannot be tripped)" */
export function genDMDtxt(c: Context): string {
  const against = bilingual(['against', 'contre'], c.language);
  const entries = names.map((manoeuvre) => {
    const { name, impossible: text } = manoeuvres[manoeuvre];
    // The two are added before the test below, so further bonuses on top of 99 still mean
    // impossible. A large enough penalty would bring the sum back under it.
    const bonus = total(c.active, `${manoeuvre}_DMD`) + ownDefence(c, manoeuvre);
    // The stored phrase begins with a comma and a space, which slice removes because inBrackets
    // does the joining.
    if (bonus >= impossible) return c.said(text).slice(2);
    return bonus > 0 ? `${c.record.DMD + bonus} ${against} ${c.said(name)}` : '';
  });
  return inBrackets(entries.filter(Boolean));
}

// The texts read BMO and DMD from the record, so they build on the values of the two calculations
// attached beside them.
forEveryone({
  BMO: calcBMO,
  BMO_txt: genBMOtxt,
  DMD: calcDMD,
  DMD_txt: genDMDtxt,
});
