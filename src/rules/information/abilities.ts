/** Powers that follow from hit dice and ability scores. */

import type { Ability } from '../../model/tables/abilities';
import type { Context } from '../context';
import { half, halfAtLeast1, saveDC } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { each } from '../tables/bonuses';
import { atLeast, type Growth, gained, level, modifier } from '../tables/growth';
import { information } from '../tables/information';
import {
  bonus,
  brackets,
  bracketsByHitDice,
  bracketsByRacialHitDice,
  casterLevel,
  count,
  counted,
  dc,
  feet,
  figure,
  type Part,
  pair,
  uses,
  value,
} from './parts';

const constitutionDC = dc(saveDC('constitution'));
const charismaDC = dc(saveDC('charisme'));

const touchWith =
  (harder: number): Part =>
  (t) => {
    const resisted = saveDC('constitution')(t.level, t.c) + harder;
    return `+${t.value} ${t.said('ranged touch')}, ${t.dc(resisted)}`;
  };

information(
  each([4233, 7496], bracketsByHitDice(constitutionDC)), // Smoke, Roar
  each([4904, 4905], bracketsByHitDice(charismaDC)), // Mind Thrust, Psychic Crush
  each([5985, 7540], bracketsByHitDice(figure('1d8+', level))), // Restoring Change, Godless Healing
  {
    2571: bracketsByHitDice(figure('contact +', value), dc(saveDC('dexterite'))), // Entangle
    4509: bracketsByHitDice(bonus(value), constitutionDC), // Spittle
    4540: bracketsByHitDice(charismaDC, uses()), // Death-Stealing Gaze
    4842: bracketsByHitDice(touchWith(2)), // Eye Rays
    4891: bracketsByHitDice(touchWith(0)), // Pollen Spray
    5428: bracketsByHitDice(dc(saveDC('sagesse')), uses()), // Punishing Kick
    7234: bracketsByHitDice(figure('', halfAtLeast1, 'd6'), dc(value)), // Fiery Death
    7629: bracketsByHitDice(bonus(level)), // Ruthless

    4568: bracketsByRacialHitDice(casterLevel(level), uses()), // Ice Shape
    // Ice Tomb
    4570: bracketsByRacialHitDice(
      casterLevel(level),
      dc((_, c) => saveDC('charisme')(c.level, c)),
      uses(),
    ),
    4582: bracketsByRacialHitDice(casterLevel(level), dc(value)), // Desert Thirst
    4600: bracketsByRacialHitDice(casterLevel(level)), // Move Sand
  },
);

const intelligence = modifier('intelligence');
const wisdom = modifier('sagesse');
const charisma = modifier('charisme');
const charismaBonus = atLeast(0, charisma);
const permanent =
  (ability: Ability): Growth<number> =>
  (_, c) =>
    c.permanentModifier(ability);

const withCharisma = (base: number) => dc((_, c) => base + c.modifier('charisme'));

information(
  each([4966, 4968, 4981, 4989], brackets(bonus(charismaBonus))), // Knight's Challenge, Calling, Moment of Triumph, For the King
  each([5558, 7766], brackets(count(atLeast(1, charisma), 'rd'))), // Sociable, Channeled Shield Wall
  each([6399, 6401], brackets(bonus(atLeast(1, (_, c) => half(c.modifier('dexterite')))))), // Deadshot
  each([7670, 7685], brackets(bonus(atLeast(0, intelligence)))), // Spell Shield, Arcane Accuracy
  {
    1492: brackets(dc(value), count(atLeast(0, wisdom), 'rd')), // Scorpion Style
    2244: brackets(bonus((_, c) => c.record.resistance_a_la_canalisation)), // Channel Resistance
    4567: brackets(withCharisma(16), uses()), // Freezing Fog
    4588: brackets(withCharisma(18), uses()), // Charm Reptiles
    4611: brackets(withCharisma(19), uses()), // Deadly Joke
    4792: brackets((t) => `${t.c.creature?.FP ?? 0}d6`, dc(value)), // Corrupting Touch
    4808: brackets(withCharisma(12)), // Change Size
    4936: brackets((t) => `max ${counted(atLeast(1, permanent('intelligence')), 'day')(t)}`), // Elixir of Life
    4969: brackets(pair(bonus(charismaBonus), bonus(atLeast(1, (_, c) => half(c.modifier('charisme'))))), uses()), // For the Faith
    5087: brackets(bonus(charismaBonus), feet(30)), // Friend to the Animals
    5090: brackets(bonus(charismaBonus), uses()), // Natural Divination
    // Transcendental Bond
    5092: brackets(
      (t) => `${charismaBonus(0, t.c, t.id)} ${t.said(t.c.modifier('charisme') > 1 ? 'allies' : 'ally')}`,
      uses('rd'),
    ),
    5109: brackets(count(charismaBonus, 'rd'), uses()), // Raise the Dead
    5416: brackets(count(atLeast(0, modifier('constitution')), 'temporary hp')), // Fight On
    5454: brackets(count(atLeast(1, wisdom), 'rd')), // Shared Insight
    5935: brackets(counted(atLeast(1, permanent('sagesse')), 'area')), // Guarded Lands
    5975: brackets(count(charismaBonus, 'rd')), // Persistent Commands
    6295: brackets(bonus(atLeast(0, wisdom)), uses()), // Recall
    6403: brackets(bonus(atLeast(1, modifier('dexterite')))), // Deadshot, Greater
    7659: brackets(counted(atLeast(1, permanent('intelligence')), 'spell')), // Knowledge Pool
    7669: brackets(count(atLeast(0, intelligence), 'rd')), // Hasted Assault
    7701: brackets(figure('4d8+', charisma)), // Painful Anchor
    7747: brackets(bonus(charismaBonus), uses()), // Loyal Oath
    7756: brackets(figure('+', charismaBonus, ' AO')), // Hordebreaker
    7880: brackets(count(charismaBonus, 'hp')), // Reward of Life
  },
);

const leadershipBonuses: readonly (readonly [bonus: number, powers: readonly number[]])[] = [
  [2, [3749]], // Leadership of the Nobility domain
  [2, [1638]], // Breastplate of Command
  [1, [4282]], // Natural-Born Leader
  [1, [7825]],
  [1, [7632, 7633, 7637, 7638]], // Damnation, Redemption
];
const IMPROVED_LEADERSHIP = 5971;

/** How powerful followers are. */
function leadershipScore(c: Context): number {
  const own = leadershipBonuses.filter(([, powers]) => powers.some((power) => c.holds(power)));
  const herald = c.owns(IMPROVED_LEADERSHIP) ? gained(1, 3)(levelIn('battleHerald', c.record)) : 0;
  const prestige = c.character?.prestige_mod ?? 0;
  return own.reduce((sum, [bonus]) => sum + bonus, c.level + c.permanentModifier('charisme') + prestige + herald);
}

information({ 1474: brackets((t) => String(leadershipScore(t.c))) }); // Leadership
