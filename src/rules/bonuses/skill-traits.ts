/** Traits and feats whose skill the player chose: a bonus to it, and for most of them it becomes a class skill. */

import { powerIds } from '../../model/ids/powers';
import type { Skill } from '../../model/tables/skills-list';
import { skillIds } from '../../model/tables/skills-list';
import { bonus } from '../tables/bonuses';
import { fieldOf } from '../tables/entries';
import { type NumberRule, toAll } from './shared-rows';
import { crafts, knowledge, performances, professions } from './skills';

interface Pick {
  power: number;
  /** Where the choice is kept. */
  key: string;
  among: readonly Exclude<Skill, 'vol'>[];
  bonus?: number;
  classSkill?: false;
}

const picks: readonly Pick[] = [
  // Love Lost
  { power: 6761, key: 'loveLost', among: [...crafts, ...performances, ...professions], bonus: 2, classSkill: false },
  // Looking for Work
  {
    power: 6770,
    key: 'lookWork',
    among: ['bluff', 'diplomatie', 'intimidation', 'perception', ...crafts, ...performances],
  },
  // Missionary
  {
    power: 6779,
    key: 'missionnaire',
    among: ['bluff', 'diplomatie', 'intimidation', 'psychologie', 'connaissances_religion', ...performances],
  },
  // Conspiracy Hunter
  {
    power: 6786,
    key: 'conspHunter',
    among: ['bluff', 'diplomatie', 'perception', 'psychologie', 'discretion', 'connaissances_folklore_local'],
  },
  // Jenivere Crew
  {
    power: 6814,
    key: 'jenivereCrew',
    among: ['acrobaties', 'escalade', 'connaissances_geographie', 'connaissances_nature', 'survie', 'natation'],
  },
  { power: 6826, key: 'chouchou', among: knowledge }, // Teacher's Pet
  { power: 6833, key: 'fosterChild', among: knowledge }, // Foster Child
  // Varisian Wanderer
  { power: 7364, key: 'varisianWanderer', among: ['escamotage', 'profession_devin', ...performances] },
];

for (const { power, key, among, bonus: value = 1, classSkill = true } of picks) {
  for (const skill of among) {
    toAll([`${skill}_tra`], { [power]: (c) => (c.option(key) === skillIds[skill] ? value : 0) });
  }
  if (classSkill) bonus('comp_de_classe', { [power]: (c) => `${c.option(key)},` });
}

for (const skill of performances) {
  bonus(skill, {
    6746: (c) => (fieldOf(c.optionText('eager_performer'), 1) === skillIds[skill] ? 1 : 0), // Eager Performer
    7819: (c) => (c.option('appDiva') === skillIds[skill] ? 1 : 0), // Diva in Training
  });
}

bonus('comp_de_classe', {
  4342: ({ character }) => (character ? `${character.sagesse_inc_comp},` : ''), // Wisdom in the Flesh
  // Cosmopolitan: two skills, then two languages
  5419: (c) => [1, 2].map((place) => `${fieldOf(c.optionText('cosmopolite'), place)},`).join(''),
  7545: (c) => c.optionText('sangHermeen'), // Hermean Blood
});

// Traits that knowing technology makes better

const technological: NumberRule = (c) => (c.owns(powerIds.technologist) ? 3 : 1);

bonus('sabotage_tra', { 6887: technological }); // Local Ties [Disable Device]
bonus('connaissances_geographie_tra', { 6891: technological }); // Stargazer
bonus('connaissances_ingenierie_tra', { 6893: technological }); // Local Ties [Knowledge (engineering)]
