import { each } from '../bonuses/table';
import { levelIn } from '../bonuses/levels';
import type { Context } from '../context';
import { optionBonus } from '../favoured-class';
import { findNivArch, findNivClaAvecArch } from '../levels/class-levels';
import { calcNivAttSour } from '../levels/option-levels';
import {
  atLeast,
  favouredClassBonus,
  favouredClassBonuses,
  gained,
  growsWithClass,
  half,
  level,
  saveDC,
  times,
} from './growth';
import { range, variables } from './table';

const barbarian = growsWithClass('barbarian');
const fighter = growsWithClass('fighter');
const monk = growsWithClass('monk');
const paladin = growsWithClass('paladin');
const ranger = growsWithClass('ranger');
const rogue = growsWithClass('rogue');
const cavalier = growsWithClass('cavalier');
const antipaladin = growsWithClass('antipaladin');

/** The level in a class for one of its features, which an archetype may have replaced. */
const levelFor = (c: Context, classe: number, feature: number) => findNivClaAvecArch(c.record, classe, feature);

variables(
  {
    1264: barbarian(level), // Keen Senses
    1248: barbarian(gained(3, 6)), // Naked Courage
  },
  each([1253, 1263], barbarian(gained(3, 3))), // Elemental Fury, Sixth Sense
  each([1252, 1257, 1258], barbarian(gained(6, 3))), // Battle Scavenger, Extreme Endurance
  each([1251, 1256], barbarian(atLeast(1, half))), // Destructive, Invulnerability
  each([1215, 1249], barbarian(gained(7, 3))), // Damage Reduction, Natural Toughness
  {
    // Trap Sense
    1213: (c, id) => {
      const levels = [levelFor(c, 1, id), levelFor(c, 11, id), findNivArch(c.record, 24)];
      return levels.reduce((sum, reached) => sum + Math.floor(reached / 3), favouredClassBonus(c, 'sensPieges'));
    },
    // Improved Uncanny Dodge
    1214: (c, id) =>
      levelFor(c, 1, id) +
      levelFor(c, 11, id) +
      levelIn('shadowdancer', c.record) +
      levelIn('stalwartDefender', c.record),
  },
);
