/** What powers, the body and armour do to skills. */

import type { Competence } from '../../model/competence';
import { armourGrades, flightGrades } from '../../model/ids/grades';
import { powerIds } from '../../model/ids/powers';
import { sizes } from '../../model/ids/sizes';
import type { Skill } from '../../model/tables/skills-list';
import { skillIds } from '../../model/tables/skills-list';
import { getValBazChp } from '../../text/bazar';
import type { Context } from '../context';
import { evolutions } from '../forms/eidolon';
import { beyond, highest, total } from '../tables/stacking';
import { isOf, skillFields } from './field-names';

/**
 * A power, asked for with c.owns. The 8 below it is a number of another kind, which goes to
 * evolutions, so the two are not interchangeable.
 */
const SKILLED = 5251;
const SKILLED_EVOLUTION = 8;
const MOUNTED_MASTERY = 4965;

/** The racial bonuses that the bestiary gives: "__perception_rac:4__". */
function bestiaryBonus(c: Context, skill: Skill): number {
  const comp = c.creature?.comp ?? '';
  // A racial bonus to performance as a whole counts for each single performance skill. It competes
  // with the skill's own entry and is not added: 2 and 4 give 4.
  const ofFamily = isOf(skill, 'representation') ? getValBazChp(comp, 'representation_rac', 'comp') : 0;
  return Math.max(getValBazChp(comp, skillFields[skill].racial, 'comp'), ofFamily);
}

export function powerBonus(c: Context, skill: Skill): number {
  const fields = skillFields[skill];
  const best = (type: 'competence' | 'morale' | 'racial' | 'trait') => highest(c.active, fields[type]);
  // Racial bonuses do not add up, whether they come from powers or the bestiary: 2 and 4 give 4.
  // Without a creature there is no bestiary entry to ask.
  const racial = c.creature ? Math.max(best('racial'), bestiaryBonus(c, skill)) : best('racial');
  // Bonuses to all skills count already.
  const competence = beyond(best('competence'), highest(c.active, 'comp_glob_com'));
  const morale = beyond(best('morale'), highest(c.active, 'comp_glob_mor'));
  // The option is converted because it is compared strictly with a numeric id. Since some only
  // asks whether a match exists, the same skill chosen twice still brings 8 once.
  const isSkilled =
    c.owns(SKILLED) && evolutions(c, SKILLED_EVOLUTION).some(({ option }) => Number(option) === skillIds[skill]);
  return total(c.active, skill) + competence + best('trait') + racial + morale + (isSkilled ? 8 : 0);
}

/** What size, wings, fins and claws do to some skills. */
export const bodyBonuses: Partial<Record<Skill, (c: Context) => number>> = {
  // Size numbers grow with size, so one step below medium gives 4 and one step above gives -4.
  discretion: ({ record }) => 4 * (sizes.medium - record.typ_taille_temp),
  // Size counts even for those who cannot fly, manoeuvrability only with a fly speed. One step
  // below medium and one grade above average give 2 + 4 = 6, or 2 without the speed.
  vol: ({ record }) =>
    2 * (sizes.medium - record.typ_taille_temp) + (record.VD_vol > 0 ? 4 * (record.vol_man - flightGrades.average) : 0),
  natation: ({ record }) => (record.VD_nage > 0 ? 8 : 0),
  escalade: ({ record }) => (record.VD_escalade > 0 ? 8 : 0),
};

// Armour

const PLATE_OF_THE_DEEP = 2699;
/** Mounted Mastery, Armored Charger, Skilled Rider. */
const armouredRiders: readonly number[] = [MOUNTED_MASTERY, powerIds.armoredCharger, powerIds.skilledRider];
const EXPERT_ACROBAT = 6696;
const acrobatics: readonly Skill[] = ['acrobaties', 'discretion', 'escalade', 'escamotage', 'vol'];

export function armourPenalty(c: Context, skill: Skill, { penalite }: Competence): number {
  const { objets_equipes_armure, typ_armure_portee, pen_armure } = c.record;
  const isSpared =
    (skill === 'natation' && objets_equipes_armure === PLATE_OF_THE_DEEP) ||
    (skill === 'equitation' && armouredRiders.some((power) => c.owns(power))) ||
    (acrobatics.includes(skill) && c.owns(EXPERT_ACROBAT) && typ_armure_portee < armourGrades.medium);
  // The skill's own factor scales the penalty, so a factor of 0 leaves the skill untouched. A
  // missing or unreadable pen_armure counts as 0, which keeps NaN out of the total. The breakdown
  // subtracts the result.
  return isSpared ? 0 : penalite * (Number(pen_armure) || 0);
}

// Jumps and rides

const POWERFUL_LEAPER = 7247;

/** Fast creatures jump farther. */
function jumpBonus(c: Context): number {
  const { VD } = c.record;
  const comp = c.creature?.comp ?? '';
  const steps = (VD - 30) / 10;
  // Rounds towards zero, so that only full steps of 10 count: a speed of 45 gives 4, and 15 gives
  // -4, where floor alone would give -8. A speed of 0 is left out, or it would cost 12.
  const ofSpeed = VD === 0 ? 0 : 4 * (steps < 0 ? Math.ceil(steps) : Math.floor(steps));
  // Adding the difference swaps Dexterity for Strength in a total that holds Dexterity: with 4 and
  // 1 it adds 3.
  const ofLegs = c.owns(POWERFUL_LEAPER) ? c.modifier('force') - c.modifier('dexterite') : 0;
  // These competence bonuses are in the normal modifier already, so the one for jumps may only add
  // what goes beyond the higher of them.
  const forAll = Math.max(highest(c.active, 'acrobaties_apt'), highest(c.active, 'comp_glob_com'));
  const ofPowers =
    total(c.active, 'acrobaties_sauts') +
    highest(c.active, 'acrobaties_sauts_alt') +
    beyond(highest(c.active, 'acrobaties_sauts_apt'), forAll);
  return ofSpeed + ofPowers + getValBazChp(comp, 'acrobaties_sauts', 'comp') + ofLegs;
}

/** What counts only for jumps, or on the own mount. */
export function specialBonus(c: Context, skill: Skill, penalty: number): number {
  // The result comes on top of the normal total. Giving back the penalty cancels what armour took
  // off, and 0 makes the breakdown leave out its special modifier.
  if (skill === 'acrobaties') return jumpBonus(c);
  return skill === 'equitation' && c.owns(powerIds.cavaliersMount) ? penalty : 0;
}
