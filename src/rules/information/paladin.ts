import { powerIds } from '../../model/ids/powers';
import { deMax } from '../../text/dice';
import { bilingual } from '../../text/language';
import { enlevePlM } from '../../text/signs';
import { transNumToRom } from '../../text/vocabulary';
import { smitingHitDice } from '../attacks/smiting';
import type { Context } from '../context';
import { half, saveDC } from '../levels/by-level';
import { calcNivImp } from '../levels/option-levels';
import { each } from '../tables/bonuses';
import { ownNumber } from '../tables/entries';
import { atLeast, favouredClassChoices, type Growth, gained, level, modifier, plus, times } from '../tables/growth';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import {
  bonus,
  brackets,
  bracketsByClass,
  casterLevel,
  count,
  dc,
  feet,
  figure,
  ofLevel,
  pair,
  uses,
  value,
} from './parts';

const paladin = bracketsByClass('paladin');
const paladinDC = dc(saveDC('charisme'));
const charismaBonus = bonus(atLeast(0, modifier('charisme')));

const celestialTemplates = [powerIds.celestialCreature, powerIds.halfCelestial];
const fiendishTemplates = [powerIds.fiendishCreature, powerIds.halfFiend];

const smiteDamage: Growth<number> = (level, c) =>
  Math.max(level + (c.has(powerIds.silverSmiteBracelet) ? 4 : 0), smitingHitDice(c, celestialTemplates));

/** A bestowed grace makes a paladin of half the caster level, but of one who heals: paladins do so from level 2. */
const championLevel = (c: Context) =>
  c.has(powerIds.bestowGraceOfTheChampion)
    ? Math.max(2, half(Number(c.variable(powerIds.bestowGraceOfTheChampion)) || 0))
    : 0;

/** What heals or harms: dice and what favoured classes add, or the most that they can give. */
function touch(t: PowerTextContext, dice: number, classe: 'paladin' | 'antipaladin', isMost: boolean): string {
  const races = ['elf', 'gnome', 'halfling'] as const;
  const chosen = races.reduce((sum, race) => sum + favouredClassChoices(t.c.record, classe, race), 0);
  const line = enlevePlM(`${dice}d6+${half(chosen)}`);
  return isMost ? String(deMax(line)) : line;
}

export const perfectedTouches = [3685, 7740, 7763];
const GREATER_MERCY = 7854;

function layOnHands(t: PowerTextContext): string {
  const dice = half(Math.max(calcNivImp(t.c.record), championLevel(t.c)));
  const isMost = perfectedTouches.some((power) => t.c.owns(power));
  const healing = touch(t, dice, 'paladin', isMost);
  if (isMost) return `${healing}${t.c.owns(GREATER_MERCY) ? '+6' : ''} points`;
  return healing + (t.c.owns(GREATER_MERCY) ? '+1d6' : '');
}

function smiteOfChampion(t: PowerTextContext): string {
  return `+${Math.max(smiteDamage(t.level, t.c, t.id), championLevel(t.c))}`;
}

/** Every touch that is left goes into the charge. */
function radiantCharge({ c }: PowerTextContext): string {
  const left = ownNumber(c, powerIds.layOnHands) - c.usesSpent(powerIds.layOnHands);
  return `${left}d6+${c.modifier('charisme')}`;
}

/** "2 bonuses", which French writes like one */
function bondBonuses(t: PowerTextContext): string {
  const bonuses = gained(5, 3)(t.level);
  return `${bonuses} ${bilingual([bonuses > 1 ? 'bonuses' : 'bonus', 'bonus'], t.language)}`;
}

/** The aura of faith reaches farther at level 20, and protects from level 12 on. */
function powerOfFaith(t: PowerTextContext): string {
  const [reach, more, resistance] = t.level >= 20 ? [60, 2, ', res 20'] : [30, 1, t.level >= 12 ? ', res 10' : ''];
  return `${feet(reach)(t)}, +${more}${resistance}`;
}

information(
  each([3656, 6609], paladin(bonus(gained(5, 3)), count(level, 'min'), uses())), // Divine Bond
  {
    27: paladin(pair(charismaBonus, smiteOfChampion), uses()), // Smite Evil
    7719: paladin(pair(charismaBonus, bonus(smiteDamage)), uses()), // Smite Chaos
    3634: brackets(layOnHands, uses()), // Lay on Hands
    7776: brackets(radiantCharge), // Radiant Charge
    3657: paladin(ofLevel(gained(3, 3)), uses()), // Divine Bond (mount)
    4633: paladin(feet(30), count(level, 'rd')), // Aura of Healing
    6606: paladin(paladinDC, count(half, 'rd')), // Knight's Charge
    6608: paladin(bonus(gained(3, 6)), feet(times(5, gained(0, 6))), count(atLeast(0, modifier('charisme')), 'rd')), // Shared Defense
    6611: paladin(paladinDC, (t) => `${t.said('HD')} max ${2 * t.level}`), // Undead Annihilation
    6614: paladin(powerOfFaith), // Power of Faith
    6615: paladin(paladinDC, figure('', half, 'd6'), uses()), // Shining Light
    6619: paladin(bondBonuses, uses()), // Divine Bond (holy symbol)
    7740: paladin(paladinDC), // Cast into the Void
    7743: paladin(paladinDC, feet(value)), // Anchoring Aura
    7763: paladin(casterLevel(plus(10, level))), // Dragon-Slaying Strike
  },
);

const antipaladin = bracketsByClass('antipaladin');

const fiendishSmite: Growth<number> = (level, c) => Math.max(level, smitingHitDice(c, fiendishTemplates));

function touchOfCorruption(t: PowerTextContext): string {
  const isMost = t.c.owns(powerIds.unholyChampion);
  return touch(t, half(t.level), 'antipaladin', isMost) + (isMost ? ' points' : '');
}

information({
  2339: antipaladin(uses(), pair(charismaBonus, bonus(fiendishSmite))), // Smite Good
  5339: antipaladin(touchOfCorruption, uses()), // Touch of Corruption
  5378: antipaladin(bonus(gained(5, 3)), count(level, 'min'), uses()), // Fiendish Boon [Weapon]
  // Fiendish Boon [Servant]
  5379: antipaladin(
    (t) => `${t.said('Summon Monster')} ${transNumToRom(Math.min(9, gained(1, 2)(t.level)))}`,
    ofLevel(gained(3, 3)),
    uses(),
  ),
});
