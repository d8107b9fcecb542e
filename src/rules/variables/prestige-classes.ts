import type { Context } from '../context';
import { half } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { each } from '../tables/bonuses';
import { gained, growsWithClass, inSteps, level, plus, text, times } from '../tables/growth';
import { variables } from '../tables/variables';

const arcaneArcher = growsWithClass('arcaneArcher');
const assassin = growsWithClass('assassin');
const chronicler = growsWithClass('pathfinderChronicler');
const dragonDisciple = growsWithClass('dragonDisciple');
const duelist = growsWithClass('duelist');

variables(
  {
    4029: arcaneArcher(gained(4, 2)), // Seeker Arrow
    4030: arcaneArcher(gained(6, 2)), // Phase Arrow

    // Death Attack
    4043: assassin((level, c) => 10 + level + levelIn('masterSpy', c.record) + c.modifier('intelligence')),
    4044: assassin(half), // Save Bonus Against Poison

    4054: chronicler(level), // Master Scribe
    4053: chronicler(times(100, level)), // Deep Pockets
    4056: chronicler(half), // Live to Tell the Tale
    4061: chronicler((level, c) => c.said(level >= 9 ? 'standard action' : 'move action')), // Inspire Action
    4065: chronicler(plus(15, level)), // Blood of Dragons

    4076: dragonDisciple((level) => Math.min(3, gained(1, 3)(level))), // Natural Armor Increase

    4085: duelist(level), // Precise Strike
    4086: duelist(times(2, gained(2, 6))), // Improved Reaction
    4092: duelist(gained(3, 3)), // Elaborate Defense
  },
  each([4045, 4046], assassin(plus(15, level))), // Hidden Weapons, True Death
);

const stalwartDefender = growsWithClass('stalwartDefender');
const loremaster = growsWithClass('loremaster');
const battleHerald = growsWithClass('battleHerald');
const masterChymist = growsWithClass('masterChymist');

variables(
  {
    5906: stalwartDefender((level, c) => 2 + c.permanentModifier('constitution') + 2 * level), // Defensive Stance
    5912: stalwartDefender(text('+', level)), // Immobile

    4201: loremaster(half), // Lore

    5943: battleHerald((level, c) => 2 + c.permanentModifier('charisme') + 2 * level), // Inspiring Command
    5973: battleHerald(gained(1, 3)), // Easy March
    5974: battleHerald((level, c) => c.counted(gained(4, 3)(level), 'target')), // Inspire Greatness

    5982: masterChymist(inSteps({ 0: 2, 5: 3, 8: 4, 10: 5 })), // Mutate
    5999: masterChymist(inSteps({ 0: 0, 3: 2, 7: 4, 9: 6 })), // Brutality
  },
  each([5949, 5952], battleHerald(allies)), // Inspired Tactics, Scorn Defeat
  each([5984, 5986], masterChymist(text('+', half))), // Nimble, Burly
);

function allies(level: number, c: Context): string {
  const count = gained(1, 3)(level);
  return `${count} ${c.said(count > 1 ? 'allies' : 'ally')}`;
}

const shadowdancer = growsWithClass('shadowdancer');
const masterSpy = growsWithClass('masterSpy');
const arcaneTrickster = growsWithClass('arcaneTrickster');
const mysticTheurge = growsWithClass('mysticTheurge');

variables({
  4210: shadowdancer(half), // Shadow Illusion
  4214: shadowdancer(gained(4, 2)), // Shadow Call
  4215: shadowdancer((level) => 8 * 2 ** Math.floor((level - 4) / 2)), // Shadow Jump
  4216: shadowdancer(gained(8, 2)), // Shadow Power

  6000: masterSpy(level), // Art of Deception
  6002: masterSpy(plus(15, level)), // Glib Lie
  6005: masterSpy(half), // Superficial Knowledge

  4222: arcaneTrickster((level) => (level >= 7 ? 2 : 1)), // Impromptu Sneak Attack
  4223: arcaneTrickster(gained(1, 2)), // Tricky Spells
  4224: arcaneTrickster(level), // Invisible Thief

  4226: mysticTheurge(gained(1, 2)), // Combined Spells
});

const hunter = growsWithClass('hunter');
const harrower = growsWithClass('harrower');
const hellknight = growsWithClass('hellknight');
const lowTemplar = growsWithClass('lowTemplar');

variables(
  {
    4660: hunter(level), // Animal Focus
    4778: hunter((level, c) => level + c.modifier('charisme')), // One with the Wild

    7585: harrower(level), // Harrow Casting

    7599: hellknight(gained(1, 3)), // Smite Chaos

    7622: lowTemplar(gained(1, 3)), // Crusader
  },
  each([7603, 7608, 7609, 7610, 7612, 7614, 7615, 7616], hellknight(gained(3, 3))), // Disciplines
);
