/*
 * Registers the bracketed texts of powers that count by wizard level. `wizard` puts that level
 * into the text context, and the shared parts and growths below, such as `resisted` and
 * `everyFive`, work from it. The table is built while the module loads, so the constants it uses
 * must stand above it. The helpers after it are function declarations, which are hoisted; as
 * `const` arrows they would not exist yet when the table needs them.
 */
import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';
import { half, halfAtLeast1, reached, saveDC } from '../levels/by-level';
import { findNLSCla } from '../levels/class-levels';
import { each } from '../tables/bonuses';
import { atLeast, gained, level, plus, times } from '../tables/growth';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { attackWith } from '../variables/statistics';
import { undeadDC } from './channelling';
import { bonus, bracketsByClass, casterLevel, count, dc, feet, figure, pair, uses, value } from './parts';

const wizard = bracketsByClass('wizard');
/**
 * Read from the record, not from the level in the text context, so entries that use it ignore the
 * level passed to them.
 */
const spellLevel = (c: Context) => findNLSCla(c.record, classIds.wizard);

const resisted = dc(saveDC('intelligence'));
/**
 * The minimum keeps a wizard of level 1 at 1 rd instead of none.
 */
const halfRounds = count(halfAtLeast1, 'rd');
const everyFive = gained(0, 5);
const elemental = figure('1d6+', half);

// Conditional parts return an empty text until their level is reached, and `written` then leaves
// them out along with their comma. Parts appear in the order given here.
information(
  each([6505, 6508, 6514], wizard(bonus(plus(1, everyFive)))), // Air, Water and Earth Supremacy
  each([6506, 6509, 6512, 6515], wizard(elemental, resisted, uses())), // Lightning Flash, Cold Blast, Fire Jet, Acid Cloud
  each([6517, 6519], wizard(halfRounds, uses())), // Unstable Bonds, Disruption
  each([6532, 6539], wizard(weight, uses())), // Wind Servant, Create Gear
  {
    3569: wizard(bonus(everyFive), uses()), // Protective Ward
    3572: wizard(bonus(halfAtLeast1), uses()), // Diviner's Fortune
    3579: wizard(
      uses('rd'),
      figure('2d6+', (level) => Math.min(20, level)),
      wall,
      ring,
    ), // Elemental Wall
    3586: wizard(uses(), undeadDC, controlledDead), // Power over Undead
    3588: wizard(uses('rd'), feet(times(10, atLeast(0, gained(8, 4))))), // Life Sight
    3589: wizard(bonus(value), (t) => (t.level === 20 ? `2 ${t.said('abilities')}` : '')), // Physical Enhancement
    4655: wizard(bonus(everyFive), halfRounds, uses()), // Bolster
    6507: wizard(
      size(10, 10),
      dc((_, c) => 10 + spellLevel(c)),
      uses('rd'),
    ), // Cyclone
    6510: wizard(
      size(20, 5),
      dc((_, c, _id) => saveDC('intelligence')(spellLevel(c), c)),
      uses('rd'),
    ), // Wave
    6511: wizard(count(halfAtLeast1, 'dam.')), // Fire Supremacy
    6518: wizard(resisted, uses('rd')), // Aura of Banishment
    6523: wizard(rangeText, halfRounds, casterLevel(level), uses()), // Send Senses
    6528: wizard(resisted, halfRounds, uses()), // Beguiling Touch
    6535: wizard(rangedTouch, darkness, uses()), // Binding Darkness
    6530: wizard(uses('rd')), // Shape Emotions
    6537: wizard(uses()), // Terror
    6541: wizard(feet(times(5, halfAtLeast1)), uses()), // Shift
    6543: wizard(elemental, uses()), // Share Essence
    6544: wizard(pair(bonus(augmented), bonus(everyFive)), halfRounds, uses()), // Augment
    6545: wizard(bonus(half), uses()), // Perfection of Self
    // Battleshaping
    6546: wizard(
      (t) => (t.level >= 4 ? bonus(gained(4, 4))(t) : ''),
      (t) => (t.level >= 11 ? `2 ${t.said('natural weapons')}` : ''),
      uses(),
    ),
    7388: wizard(
      bonus((_, c) => spellLevel(c)),
      halfRounds,
      uses(),
    ), // Assume Control
    7390: wizard(resisted, uses('min')), // False Face
  },
);

/**
 * A step, not a steady growth: 2 up to level 9, 4 from level 10 on.
 */
function augmented(level: number): number {
  return reached(level, { 0: 2, 10: 4 });
}

/** A pound a level, which French writes as half a kilogram. */
function weight(t: PowerTextContext): string {
  return `${t.weight(t.level)} ${t.said('lbs')}`;
}

/**
 * Twenty feet a level, so level 6 gives 120 feet.
 */
function wall(t: PowerTextContext): string {
  return t.said('wall - ') + feet(times(20, level))(t);
}

/**
 * The unit is in the text that follows, so this takes the bare number from `t.length` where `feet`
 * would write a unit of its own. Level 6 gives a radius of 5 * 3 = 15.
 */
function ring(t: PowerTextContext): string {
  return `${t.said('ring - ')}${t.length(5 * half(t.level))} ${t.said('ft radius')}`;
}

/**
 * The width is fixed and the height grows: `size(10, 10)` at level 6 is 10 by 60 feet, `size(20,
 * 5)` is 20 by 30. The times sign is an HTML entity, so the result has to be output as markup.
 */
function size(width: number, heightALevel: number) {
  return (t: PowerTextContext) => `${feet(width)(t)}&times;${feet(times(heightALevel, level))(t)}`;
}

/**
 * Level 6 gives 100 + 10 * 6 = 160 feet.
 */
function rangeText(t: PowerTextContext): string {
  return t.said('range: ') + feet(plus(100, times(10, level)))(t);
}

/**
 * One hit die a level, and 4 more for owners of `undeadMaster`: level 8 gives 12 instead of 8.
 */
function controlledDead(t: PowerTextContext): string {
  return `${t.level + (t.c.owns(powerIds.undeadMaster) ? 4 : 0)} ${t.said('HD')} max`;
}

function rangedTouch(t: PowerTextContext): string {
  return `+${attackWith('dexterite')(t.c)} ${t.said('ranged touch')}`;
}

/** Whoever resists is bound for half as long. */
function darkness(t: PowerTextContext): string {
  // `everyFive` is called directly because the number is needed twice. Four rounds read "4/2 rd",
  // and the minimum of 1 makes a single round "1/1 rd".
  const rounds = everyFive(t.level);
  return `${rounds}/${Math.max(1, half(rounds))} rd`;
}
