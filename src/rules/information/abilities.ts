import type { Ability, Context } from '../context';
import { creatureFields } from '../creature-fields';
import { levelIn } from '../levels/level-in';
import { each } from '../tables/bonuses';
import { atLeast, type Growth, gained, half, level, modifier, saveDC } from '../tables/growth';
import { information } from '../tables/information';
import {
  bonus,
  casterLevel,
  count,
  counted,
  dc,
  feet,
  figure,
  type Part,
  pair,
  tell,
  tellByHitDice,
  tellByRacialHitDice,
  uses,
  value,
} from './parts';

/** Powers that follow from hit dice and ability scores. */

const constitutionDC = dc(saveDC('constitution'));
const charismaDC = dc(saveDC('charisme'));

const touchWith =
  (harder: number): Part =>
  (t) => {
    const resisted = saveDC('constitution')(t.level, t.c) + harder;
    return `+${t.value} ${t.said('ranged touch')}, ${t.dc(resisted)}`;
  };

information(
  each([4233, 7496], tellByHitDice(constitutionDC)), // Smoke, Roar
  each([4904, 4905], tellByHitDice(charismaDC)), // Mind Thrust, Psychic Crush
  each([5985, 7540], tellByHitDice(figure('1d8+', level))), // Restoring Change, Godless Healing
  {
    2571: tellByHitDice(figure('contact +', value), dc(saveDC('dexterite'))), // Entangle
    4509: tellByHitDice(bonus(value), constitutionDC), // Spittle
    4540: tellByHitDice(charismaDC, uses()), // Death-Stealing Gaze
    4842: tellByHitDice(touchWith(2)), // Eye Rays
    4891: tellByHitDice(touchWith(0)), // Pollen Spray
    5428: tellByHitDice(dc(saveDC('sagesse')), uses()), // Punishing Kick
    7234: tellByHitDice(figure('', atLeast(1, half), 'd6'), dc(value)), // Fiery Death
    7629: tellByHitDice(bonus(level)), // Ruthless

    4568: tellByRacialHitDice(casterLevel(level), uses()), // Ice Shape
    4570: tellByRacialHitDice(
      casterLevel(level),
      dc((_, c) => saveDC('charisme')(c.level, c)),
      uses(),
    ),
    4582: tellByRacialHitDice(casterLevel(level), dc(value)), // Desert Thirst
    4600: tellByRacialHitDice(casterLevel(level)), // Move Sand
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
const charismaScore = (_: number, c: Context) => c.record.charisme_temp;

information(
  each([4966, 4968, 4981, 4989], tell(bonus(charisma))), // Knight's Challenge, Calling, Moment of Triumph, For the King
  each([5558, 7766], tell(count(atLeast(1, charisma), 'rd'))), // Sociable, Channeled Shield Wall
  each([6399, 6401], tell(bonus(atLeast(1, (_, c) => half(c.modifier('dexterite')))))), // Deadshot
  each([7670, 7685], tell(bonus(atLeast(0, intelligence)))), // Spell Shield, Arcane Accuracy
  {
    1492: tell(dc(value), count(wisdom, 'rd')), // Scorpion Style
    2244: tell(bonus((_, c) => c.record.resistance_a_la_canalisation)), // Channel Resistance
    2530: tell(dc(value), (t) => `${t.c.record.charisme_temp}/${t.said('day')}`), // Pixie Dust
    4567: tell(withCharisma(16), uses()), // Freezing Fog
    4588: tell(withCharisma(18), uses()), // Charm Reptiles
    4611: tell(withCharisma(19), uses()),
    4792: tell((t) => `${creatureFields(t.c.record)?.FP ?? 0}d6`, dc(value)), // Corrupting Touch
    4808: tell(withCharisma(12)), // Change Size
    4936: tell((t) => `max ${counted(atLeast(1, permanent('intelligence')), 'day')(t)}`), // Elixir of Life
    4969: tell(pair(bonus(charisma), bonus(atLeast(1, (_, c) => half(c.modifier('charisme'))))), uses()), // For the Faith
    5087: tell(bonus(charismaBonus), feet(30)), // Friend to the Animals
    5090: tell(bonus(charismaScore), uses()), // Natural Divination
    // Transcendental Bond
    5092: tell(
      (t) => `${charismaBonus(0, t.c, t.id)} ${t.said(t.c.modifier('charisme') > 1 ? 'allies' : 'ally')}`,
      uses('rd'),
    ),
    5109: tell(count(charisma, 'rd'), uses()), // Raise the Dead
    5454: tell(count(atLeast(1, wisdom), 'rd')), // Shared Insight
    5935: tell(counted(atLeast(1, permanent('sagesse')), 'area')), // Guarded Lands
    5975: tell(count(charismaBonus, 'rd')), // Persistent Commands
    6295: tell(bonus(wisdom), uses()), // Recall
    6403: tell(bonus(atLeast(1, modifier('dexterite')))), // Deadshot, Greater
    7659: tell(counted(permanent('intelligence'), 'spell')), // Knowledge Pool
    7669: tell(count(atLeast(0, intelligence), 'rd')), // Hasted Assault
    7701: tell(figure('4d8+', charisma)), // Painful Anchor
    7747: tell(bonus(charismaBonus), uses()), // Loyal Oath
    7756: tell(figure('+', charismaBonus, ' AO')),
    7880: tell(count(charismaBonus, 'hp')), // Reward of Life
  },
);

const leadershipBonuses: readonly (readonly [bonus: number, powers: readonly number[]])[] = [
  [2, [3749]], // Leadership of the Nobility domain
  [2, [1638]],
  [1, [4282]], // Natural-Born Leader
  [1, [7825]],
  [1, [7632, 7633, 7637, 7638]], // Damnation, Redemption
];
const improvedLeadership = 5971;

/** How powerful followers are. */
function leadershipScore(c: Context): number {
  const own = leadershipBonuses.filter(([, powers]) => powers.some((power) => c.owns(power)));
  const herald = c.owns(improvedLeadership) ? gained(1, 3)(levelIn('battleHerald', c.record)) : 0;
  const prestige = creatureFields(c.record) ? 0 : c.record.prestige_mod;
  return own.reduce((sum, [bonus]) => sum + bonus, c.level + c.permanentModifier('charisme') + prestige + herald);
}

information({ 1474: tell((t) => String(leadershipScore(t.c))) }); // Leadership
