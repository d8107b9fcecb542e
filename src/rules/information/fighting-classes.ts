import { challengeDamage } from '../attacks/adjustments';
import { half, saveDC } from '../levels/by-level';
import { each } from '../tables/bonuses';
import { atLeast, gained, inSteps, level, modifier, times } from '../tables/growth';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import {
  bonus,
  brackets,
  bracketsByClass,
  count,
  dc,
  feet,
  figure,
  ofLevel,
  pair,
  penalty,
  uses,
  value,
} from './parts';

const barbarian = bracketsByClass('barbarian');
const fighter = bracketsByClass('fighter');

const quarter = gained(4, 4);
const fromThird = gained(3, 4);

information(
  { 1253: barbarian(pair(figure('+', value, ' rd'), count(level, 'DP'))) }, // Elemental Fury
  // Defensive Flurry, Elusive, Weapon Training, Mirror Move, Steadfast Pike
  each([6421, 6437, 6469, 6471, 6476], fighter(bonus(fromThird))),
  // Shattering Strike, Deceptive Strike, Agility, Spark of Life, Weapon Guard, Steadfast Mount, Stand Firm
  each([6429, 6436, 6442, 6447, 6468, 6490, 6498], fighter(bonus(gained(2, 4)))),
  // Twin Blades, Leaping Attack, Natural Savagery, Shield Fighter, Mounted Mettle
  each([6422, 6443, 6448, 6484, 6492], fighter(bonus(gained(5, 4)))),
  {
    6402: fighter(bonus(half)), // Quick Sniper
    6408: fighter(bonus(gained(2, 4)), feet(times(5, gained(2, 4)), '+')), // Hawkeye
    6412: fighter(bonus(times(2, gained(13, 4)))), // Evasive Archer
    6438: fighter(bonus(gained(5, 6))), // Singleton
    6449: fighter(pair(bonus(half), penalty(half))), // Savage Charge
    6450: fighter((t) => `${penalty(half)(t)} ${t.said('dam.')}`), // Careful Claw
    6451: fighter(pair(bonus(half), penalty(quarter))), // Savage Charge, Greater
    6475: fighter(penalty((level) => Math.max(0, Math.floor((21 - level) / 4)))), // Pole Fighting
    6483: fighter(
      pair(
        bonus(fromThird),
        bonus((level) => half(fromThird(level))),
      ),
    ), // Active Defense
    6485: fighter((t) => t.said(t.level >= 13 ? 'swift action' : 'move action')), // Shield Buffet
    6501: fighter(penalty(inSteps({ 0: 1, 11: 2 }))), // Deft Shield
  },
);

const ranger = bracketsByClass('ranger');
const rogue = bracketsByClass('rogue');
const cavalier = bracketsByClass('cavalier');
const charismaBonus = atLeast(0, modifier('charisme'));

const SNIPER_GOGGLES = 7167;
const SECOND_FOCUS = 4694;
const MASTER_HUNTER = 4779;

/** Hunters learn to take on two animals' aspects at once, and to keep a third all day. */
function aspects({ c }: PowerTextContext): string {
  if (!c.owns(SECOND_FOCUS)) return '';
  return c.owns(MASTER_HUNTER) ? '2+1 aspects' : '2 aspects';
}

information({
  6639: ranger(bonus(times(2, gained(0, 5))), uses()), // Ranger's Focus
  6655: ranger(count(level, 'hp')), // Spiritual Bond
  3991: ranger(dc(saveDC('sagesse')), uses()), // Master Hunter

  6689: rogue(dc(saveDC('intelligence'))), // Knock-Out Blow
  // Sneak Attack
  35: brackets((t) => `${t.value}d6${t.c.has(SNIPER_GOGGLES) ? `+${2 * Number(t.value)}` : ''}`),

  4660: brackets(uses('min'), aspects), // Animal Focus

  42: brackets((t) => `+${challengeDamage(t.c)}, ${uses()(t)}`), // Challenge
  44: cavalier(ofLevel(level)), // Mount
  4988: cavalier(bonus(charismaBonus), count(level, 'rd')), // Lion's Call
});
