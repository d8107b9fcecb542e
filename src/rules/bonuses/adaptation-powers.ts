/** The powers among the traits that a ranger can take on, by the favoured enemy: choice and power. */

import { Pouvoirs } from '../../store/powers';
import { Competences } from '../../store/skills';
import { entriesOf, listOf } from '../../text/id-lists';
import type { Context } from '../context';
import { adaptations, hasAdapted } from './adaptation';

type Trait = readonly [choice: number, power: number];

const GREAT_FORTITUDE = 1510;
const IRON_WILL = 1513;
const LIGHTNING_REFLEXES = 1481;
const FOCUS_ON_STEALTH = 194;
const FOCUS_ON_PERCEPTION = 204;

const traits: Readonly<Record<number, readonly Trait[]>> = {
  // Favored Enemy I [Aberration]
  3771: [
    [1, 2194],
    [3, IRON_WILL],
  ],
  // Favored Enemy I [Animal]
  3772: [
    [4, LIGHTNING_REFLEXES],
    [3, GREAT_FORTITUDE],
  ],
  // Favored Enemy I [Construct]
  3773: [
    [3, LIGHTNING_REFLEXES],
    [2, GREAT_FORTITUDE],
  ],
  3774: [[2, GREAT_FORTITUDE]], // Favored Enemy I [Magical beast]
  // Favored Enemy I [Dragon]
  3775: [
    [4, LIGHTNING_REFLEXES],
    [3, IRON_WILL],
    [2, GREAT_FORTITUDE],
  ],
  // Favored Enemy I [Fey]
  3776: [
    [1, IRON_WILL],
    [2, LIGHTNING_REFLEXES],
  ],
  // Favored Enemy I [Undead]
  3777: [
    [3, IRON_WILL],
    [2, GREAT_FORTITUDE],
    [5, FOCUS_ON_STEALTH],
  ],
  // Favored Enemy I [Plant]
  3778: [
    [3, IRON_WILL],
    [2, GREAT_FORTITUDE],
  ],
  // Favored Enemy I [Vermin]
  3779: [
    [4, IRON_WILL],
    [3, GREAT_FORTITUDE],
  ],
  // Favored Enemy I [Outsider (air)]
  3780: [
    [7, IRON_WILL],
    [6, GREAT_FORTITUDE],
    [8, LIGHTNING_REFLEXES],
  ],
  3789: [[2, LIGHTNING_REFLEXES]], // Favored Enemy I [Monstrous humanoid]
  // Favored Enemy I [Humanoid (elf)]
  3791: [
    [1, 76], // Elf Blood
    [3, 98], // Elven Immunities
    [4, 99], // Elven Magic
    [5, 100], // Keen Senses
    [7, 101], // Weapon Familiarity
  ],
  3792: [[2, 420]], // Favored Enemy I [Humanoid (gnoll)]: Exotic Weapon Proficiency (flail, dire)
  // Favored Enemy I [Humanoid (gnome)]
  3793: [
    [1, 109], // Defensive Training
    [2, 111], // Gnome Magic
    [3, 110], // Hatred
    [4, 113], // Illusion Resistance
    [5, 114], // Keen Senses
    [8, 115], // Weapon Familiarity
  ],
  // Favored Enemy I [Humanoid (halfling)]
  3794: [
    [1, 123], // Fearless
    [2, 124], // Halfling Luck
    [3, 125], // Keen Senses
    [4, 126], // Sure-Footed
    [5, 127], // Weapon Familiarity
  ],
  // Favored Enemy I [Humanoid (human)]
  3795: [
    [1, GREAT_FORTITUDE],
    [2, IRON_WILL],
    [3, LIGHTNING_REFLEXES],
  ],
  // Favored Enemy I [Humanoid (dwarf)]
  3796: [
    [2, 142], // Defensive Training
    [3, 140], // Greed
    [4, 143], // Hatred
    [5, 144], // Hardy
    [6, 4383], // Slow and Steady
    [7, 145], // Stability
    [8, 141], // Stonecunning
    [9, 146], // Weapon Familiarity
  ],
  // Favored Enemy I [Humanoid (giant)]
  3797: [
    [7, 1398], // Throw Anything
  ],
  // Favored Enemy I [Humanoid (orc)]
  3798: [
    [2, 86], // Orc Ferocity
    [3, 84], // Intimidating
    [4, 85], // Orc Blood
    [5, 87], // Weapon Familiarity
  ],
  3799: [[3, FOCUS_ON_STEALTH]], // Favored Enemy I [Humanoid (goblinoid)]
  // Favored Enemy I [Humanoid (reptilian)]
  3800: [
    [3, 2409], // Hold Breath
    [5, 156], // Skill Focus (Acrobatics)
    [6, FOCUS_ON_PERCEPTION],
    [7, FOCUS_ON_STEALTH],
  ],
  // Favored Enemy I [Ooze]
  4470: [
    [2, GREAT_FORTITUDE],
    [3, IRON_WILL],
    [4, 197], // Skill Focus (Climb)
    [5, 200], // Skill Focus (Escape Artist)
    [6, FOCUS_ON_PERCEPTION],
  ],
};

/** Lunge is the ranger's to use, and not in effect by itself. */
const lunging: Readonly<Record<number, number>> = {
  3775: 6, // Favored Enemy I [Dragon]
  3797: 2, // Favored Enemy I [Humanoid (giant)]
};

export const canLunge = (c: Context, enemy: number) => hasAdapted(c, enemy, enemy, lunging[enemy]);

/** Traits for a skill of the player's choice: the power of that family and skill. */
const skillTraits: Readonly<Record<number, readonly [choice: number, family: string]>> = {
  3791: [6, 'Skill Focus'], // Favored Enemy I [Humanoid (elf)]
  3793: [7, 'Obsessive'], // Favored Enemy I [Humanoid (gnome)]
  3795: [4, 'Skill Focus'], // Favored Enemy I [Humanoid (human)]
};

export function adaptationPowers(c: Context, enemy: number): string {
  const chosen = entriesOf(adaptations(c, enemy));
  const powers = (traits[enemy] ?? []).filter(([choice]) => chosen.includes(`${choice}`)).map(([, power]) => power);
  const [skillChoice, family] = skillTraits[enemy] ?? [];
  const skill = chosen.find((choice) => choice.startsWith(`${skillChoice}#`))?.split('#')[1];
  const name = skill && Competences.getById(Number(skill))?.nom_EN;
  const power = name && Pouvoirs.find('nom_EN', `${family} [${name}]`);
  return listOf(power ? [...powers, power.numId] : powers);
}
