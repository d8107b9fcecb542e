import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { calcNbDesCana, calcNivCana } from '../levels/channelling';
import { each } from '../tables/bonuses';
import { favouredClassChoices, level, saveDC } from '../tables/growth';
import { information } from '../tables/information';
import type { Telling } from '../tables/telling';
import { count, dc, type Part, tellBy, uses } from './parts';

/** Ways of channelling energy, with the level of each. */
const channelling = tellBy(calcNivCana);

const channelTraits = [4261, 6755];
const holySymbol = 6623;
const moreHealing = 5325;

/** What a holy symbol adds, from what was entered for it: "caster level/DC/dice". */
const fromSymbol = (c: Context, place: 2 | 3) =>
  c.has(holySymbol) ? getValSlCode(c.variable(holySymbol), place) || 0 : 0;

const paladin = 3654;

function resisted(t: Telling): string {
  const traits = channelTraits.filter((trait) => t.c.owns(trait)).length;
  const symbol = t.id === paladin ? fromSymbol(t.c, 2) : 0;
  return dc((reached, c) => saveDC('charisme')(reached, c) + traits + symbol)(t);
}

function diceCount(t: Telling): number {
  return calcNbDesCana(t.c, t.id, t.level) + (t.id === paladin ? fromSymbol(t.c, 3) : 0);
}

function dice(t: Telling): string {
  const more = t.id === 31 && t.c.owns(moreHealing) ? favouredClassChoices(t.c.master, 'cleric', 'halfElf') : 0;
  return `${diceCount(t)}d6${more > 0 ? `+${Math.floor(more / 3)}` : ''}`;
}

/** Champions always channel the most. */
const diceOrMost =
  (champions: readonly number[]): Part =>
  (t) =>
    champions.some((power) => t.c.owns(power)) ? `${6 * diceCount(t)} points` : dice(t);

const undeadDC = dc(saveDC('charisme'));

information(
  each([31, 32, 5172, 5183], channelling(resisted, dice, uses())), // Channel Energy
  {
    3654: channelling(resisted, diceOrMost([3685, 7763])), // Channel Positive Energy, of paladins
    5376: channelling(resisted, diceOrMost([5340])), // Channel Negative Energy, of antipaladins
    1353: channelling(undeadDC, (t) => `${t.level} DV max`), // Command Undead
    1483: channelling(undeadDC), // Turn Undead
    7866: channelling(count(level, 'min')),
  },
);
