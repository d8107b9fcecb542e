import { deMax } from '../../text/dice';
import { enlevePlM } from '../../text/signs';
import { transNumToRom } from '../../text/vocabulary';
import type { Context } from '../context';
import { creatureFields } from '../creature-fields';
import { calcNivImp } from '../levels/option-levels';
import { each } from '../tables/bonuses';
import { ownNumber } from '../tables/entries';
import {
  atLeast,
  favouredClassChoices,
  type Growth,
  gained,
  half,
  level,
  modifier,
  plus,
  saveDC,
  times,
} from '../tables/growth';
import { information } from '../tables/information';
import type { Telling } from '../tables/telling';
import { bonus, casterLevel, count, dc, feet, figure, nth, pair, tell, tellByClass, uses, value } from './parts';

const paladin = tellByClass('paladin');
const paladinDC = dc(saveDC('charisme'));
const charismaBonus = bonus(atLeast(0, modifier('charisme')));

const silverSmiteBracelet = 7159;
const graceOfTheChampion = 7900;
const celestialTemplates = [2338, 2343];
const fiendishTemplates = [2340, 2344];

/** Templates smite with the hit dice of the creature. */
const withHitDiceOf = (templates: readonly number[], c: Context) =>
  templates.some((template) => c.owns(template)) ? (creatureFields(c.record)?.nbDV ?? 0) : 0;

const smiteDamage: Growth<number> = (reached, c) =>
  reached + (c.has(silverSmiteBracelet) ? 4 : 0) + withHitDiceOf(celestialTemplates, c);

/** The level of the champion whose grace was bestowed. */
const championLevel = (c: Context) => (c.has(graceOfTheChampion) ? Number(c.variable(graceOfTheChampion)) || 0 : 0);

/** What heals or harms: dice and what favoured classes add, or the most that they can give. */
function touch(t: Telling, dice: number, classe: 'paladin' | 'antipaladin', isMost: boolean): string {
  const races = ['elf', 'gnome', 'halfling'] as const;
  const chosen = races.reduce((sum, race) => sum + favouredClassChoices(t.c.record, classe, race), 0);
  const line = enlevePlM(`${dice}d6+${half(chosen)}`);
  return isMost ? String(deMax(line)) : line;
}

const perfectedTouches = [3685, 7740, 7763];
const betterHealing = 7854;

function layOnHands(t: Telling): string {
  const dice = half(Math.max(calcNivImp(t.c.record), championLevel(t.c)));
  const isMost = perfectedTouches.some((power) => t.c.owns(power));
  const healing = touch(t, dice, 'paladin', isMost);
  if (isMost) return `${healing}${t.c.owns(betterHealing) ? '+6' : ''} points`;
  return healing + (t.c.owns(betterHealing) ? '+1d6' : '');
}

const layOnHandsPower = 3634;

function smiteOfChampion(t: Telling): string {
  return `+${Math.max(smiteDamage(t.level, t.c, t.id), half(championLevel(t.c)))}`;
}

/** Every touch that is left goes into the charge. */
function radiantCharge({ c }: Telling): string {
  const left = ownNumber(c, layOnHandsPower) - c.usesSpent(layOnHandsPower);
  return `${left}d6+${c.modifier('charisme')}`;
}

/** "2 bonuses", which French writes like one */
function bondBonuses(t: Telling): string {
  const bonuses = gained(5, 3)(t.level);
  return `${bonuses} bonus${bonuses > 1 && t.language !== 'francais' ? 'es' : ''}`;
}

/** The aura of faith reaches farther at level 20, and protects from level 12 on. */
function powerOfFaith(t: Telling): string {
  const [reach, more, resistance] = t.level >= 20 ? [60, 2, ', res 20'] : [30, 1, t.level >= 12 ? ', res 10' : ''];
  return `${feet(reach)(t)}, +${more}${resistance}`;
}

information(
  each([3656, 6609], paladin(bonus(gained(5, 3)), count(level, 'min'), uses())), // Divine Bond
  {
    27: paladin(pair(charismaBonus, smiteOfChampion), uses()), // Smite Evil
    7719: paladin(pair(charismaBonus, bonus(smiteDamage)), uses()), // Smite Chaos
    3634: tell(layOnHands, uses()), // Lay on Hands
    7776: tell(radiantCharge), // Radiant Charge
    3657: paladin(nth('level', gained(3, 3)), uses()), // Divine Bond (mount)
    4633: paladin(feet(30), count(level, 'rd')), // Aura of Healing
    6606: paladin(paladinDC, count(half, 'rd')), // Knight's Charge
    6608: paladin(bonus(gained(3, 6)), feet(times(5, gained(0, 6))), count(modifier('charisme'), 'rd')), // Shared Defense
    6611: paladin(paladinDC, (t) => `${t.said('HD')} max ${2 * t.level}`), // Undead Annihilation
    6614: paladin(powerOfFaith), // Power of Faith
    6615: paladin(paladinDC, figure('', half, 'd6'), uses()), // Shining Light
    6619: paladin(bondBonuses, uses()), // Divine Bond (holy symbol)
    7740: paladin(paladinDC), // Cast into the Void
    7743: paladin(paladinDC, feet(value)), // Anchoring Aura
    7763: paladin(casterLevel(plus(10, level))), // Holy Champion against dragons
  },
);

const antipaladin = tellByClass('antipaladin');
const unholyChampion = 5340;

const fiendishSmite: Growth<number> = (reached, c) => reached + withHitDiceOf(fiendishTemplates, c);

function touchOfCorruption(t: Telling): string {
  const isMost = t.c.owns(unholyChampion);
  return touch(t, half(t.level), 'antipaladin', isMost) + (isMost ? ' points' : '');
}

information({
  2339: antipaladin(uses(), pair(charismaBonus, bonus(fiendishSmite))), // Smite Good
  5339: antipaladin(touchOfCorruption, uses()), // Touch of Corruption
  5378: antipaladin(bonus(gained(5, 3)), count(level, 'min'), uses()), // Fiendish Boon [Weapon]
  // Fiendish Boon [Servant]
  5379: antipaladin(
    (t) => `${t.said('Summon Monster')} ${transNumToRom(gained(1, 2)(t.level))}`,
    nth('level', gained(3, 3)),
    uses(),
  ),
});
