import { range } from '../../text/sequences';
import { transNumToRom } from '../../text/vocabulary';
import type { Context } from '../context';
import { bombDice } from '../levels/bombs';
import { half, halfAtLeast1, saveDC } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { each } from '../tables/bonuses';
import { gained, level } from '../tables/growth';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { activated, bonus, brackets, bracketsByClass, casterLevel, count, dc, type Part, uses } from './parts';

const bard = bracketsByClass('bard');
const druid = bracketsByClass('druid');
const sorcerer = bracketsByClass('sorcerer');

/** Harder to resist and to notice; the second bonus comes later. */
function sneakspell({ level }: PowerTextContext): string {
  const difficulty = gained(2, 8)(level);
  const resistance = 2 * gained(6, 8)(level);
  return `+${difficulty}${resistance === 0 ? '' : `/+${resistance}`}`;
}

const totemTransformation = activated({ 0: 'standard action', 7: 'move action', 12: 'swift action' });

information(
  each([6131, 6137], bard(bonus(halfAtLeast1), uses())), // Heraldic Expertise, World Traveler
  each(range(6240, 6244), druid(totemTransformation, uses('min'))), // Totem Transformation
  {
    3237: bard((t) => t.said(t.level >= 16 ? 'Heavy Armor' : 'Medium Armor')), // Arcane Armor
    3238: bard(uses(), casterLevel(level)), // Enhance Healing
    6154: bard(sneakspell), // Sneakspell
    7853: sorcerer((t) => `&#8805; ${half(t.level)} ${t.said('HD')}`), // Sorcerous Bloodstrike
  },
);

const alchemist = bracketsByClass('alchemist');
const summoner = bracketsByClass('summoner');
const inquisitor = bracketsByClass('inquisitor');
const magus = bracketsByClass('magus');

const PERSISTENT_MUTAGEN = 4914;
const EXTENDED_MUTAGEN = 5997;
const intelligenceDC = saveDC('intelligence');

const bomb: Part = ({ c }) => `${bombDice(c)}d6`;

/** How long a mutagen lasts, and how hard it is for others to drink. */
const mutagen =
  (levelOf: (c: Context) => number): Part =>
  (t) => {
    const level = levelOf(t.c);
    const isLong = t.c.owns(PERSISTENT_MUTAGEN);
    const duration = level * (isLong ? 1 : 10) * (t.c.owns(EXTENDED_MUTAGEN) ? 2 : 1);
    return `${duration} ${t.said(isLong ? 'hr' : 'min')}, ${t.dc(intelligenceDC(level, t.c))}`;
  };

const alchemistLevel = (c: Context) => levelIn('alchemist', c.record);

/** What a summoner calls: up to Summon Monster IX, then a gate. */
function summons(t: PowerTextContext): string {
  return t.level >= 19 ? t.said('gate') : transNumToRom(gained(1, 2)(t.level));
}

information({
  38: alchemist(bomb, dc(intelligenceDC), uses()), // Bomb
  40: brackets(mutagen(alchemistLevel)), // Mutagen
  // Mutate
  5982: brackets(
    mutagen((c) => alchemistLevel(c) + levelIn('masterChymist', c.record)),
    uses(),
  ),
  4916: alchemist((t) => (t.level >= 10 ? t.said('immunity') : `+${2 * gained(2, 3)(t.level)}`)), // Poison Resistance
  4944: alchemist(casterLevel(level), uses()), // Enhance Potion

  47: summoner(summons, uses()), // Summon Monster
  7801: summoner(count(level, 'rd')), // Resilient Eidolon

  5300: inquisitor(bonus((level) => Math.min(5, gained(2, 4)(level)))), // Knowledgeable Defense

  63: magus(bonus(gained(1, 4)), uses()), // Arcane Pool
  7676: magus(casterLevel(level)), // Dispelling Strike
});
