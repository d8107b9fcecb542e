/** Ways of channelling energy, with the level of each. */

import { powerIds } from '../../model/ids/powers';
import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { saveDC } from '../levels/by-level';
import { calcNbDesCana, calcNivCana } from '../levels/channelling';
import { each } from '../tables/bonuses';
import { amount } from '../tables/entries';
import { favouredClassChoices, level } from '../tables/growth';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { perfectedTouches } from './paladin';
import { bracketsBy, count, dc, type Part, uses } from './parts';

const channelling = bracketsBy(calcNivCana);

const channelTraits = [4261, 6755];
const ofClerics = [31, 32];
const MORE_HEALING = 5325;

/** What a holy symbol adds, from what was entered for it: "caster level/DC/dice". */
const fromSymbol = (c: Context, place: 2 | 3) =>
  c.has(powerIds.divineBondWithHolySymbol)
    ? getValSlCode(c.variable(powerIds.divineBondWithHolySymbol), place) || 0
    : 0;

const CONSECRATE = 2621;
const DESECRATE = 2385;
const ofNegativeEnergy: readonly number[] = [
  powerIds.channelNegativeEnergy,
  powerIds.channelNegativeEnergyOfAntipaladin,
];

/** What a consecrated or desecrated place lends to its energy, twice as much near an altar. */
function ofPlace({ c, id }: PowerTextContext): number {
  const spell = ofNegativeEnergy.includes(id) ? DESECRATE : CONSECRATE;
  if (!c.has(spell)) return 0;
  return amount(c.variable(spell)) === 0 ? 3 : 6;
}

const IMPROVED_CHANNEL = 1488;
const improved = (c: Context) => (c.owns(IMPROVED_CHANNEL) ? 2 : 0);

function resisted(t: PowerTextContext): string {
  const trait = channelTraits.some((power) => t.c.owns(power)) ? 1 : 0;
  const symbol = t.id === powerIds.channelPositiveEnergyOfPaladin ? fromSymbol(t.c, 2) : 0;
  return dc((level, c) => saveDC('charisme')(level, c) + improved(c) + trait + symbol + ofPlace(t))(t);
}

function diceCount(t: PowerTextContext): number {
  return (
    calcNbDesCana(t.c, t.id, t.level) + (t.id === powerIds.channelPositiveEnergyOfPaladin ? fromSymbol(t.c, 3) : 0)
  );
}

function dice(t: PowerTextContext): string {
  const more =
    ofClerics.includes(t.id) && t.c.owns(MORE_HEALING) ? favouredClassChoices(t.c.master, 'cleric', 'halfElf') : 0;
  return `${diceCount(t)}d6${more > 0 ? `+${Math.floor(more / 3)}` : ''}`;
}

/** Champions always channel the most. */
const diceOrMost =
  (champions: readonly number[]): Part =>
  (t) =>
    champions.some((power) => t.c.owns(power)) ? `${6 * diceCount(t)} points` : dice(t);

/** What the undead resist the commands of a channeller with. */
export const undeadDC = dc((level, c) => saveDC('charisme')(level, c) + improved(c));

/** Undead Master lets one command more Hit Dice, but makes them no less able to resist. */
const commandDC: Part = (t) => undeadDC(t.at(t.level - (t.c.owns(powerIds.undeadMaster) ? 4 : 0)));

information(
  each([31, 32, 5172], channelling(resisted, dice, uses())), // Channel Energy
  {
    5183: channelling(resisted, diceOrMost(perfectedTouches), uses()), // Channel Positive Energy, of hospitalers
    3654: channelling(resisted, diceOrMost(perfectedTouches)), // Channel Positive Energy, of paladins
    5376: channelling(resisted, diceOrMost([5340])), // Channel Negative Energy, of antipaladins
    1353: channelling(commandDC, (t) => `${t.level} ${t.said('HD')} max`), // Command Undead
    1483: channelling(undeadDC), // Turn Undead
    7866: channelling(count(level, 'min')), // Untold: 7866
  },
);
