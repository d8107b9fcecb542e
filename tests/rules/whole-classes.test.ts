import { expect, it } from 'vitest';
import type { Perso } from '../../src/model/perso';
import { optionForm } from '../../src/rules/leveling/class-options/form';
import type { NewLevel } from '../../src/rules/leveling/new-level';
import { Classes } from '../../src/store/classes';
import { character } from './character';
import { Player } from './leveling/career';

/**
 * Every class at its highest level as the rulebook has it: base attack, Fortitude, Reflex and Will, and the spells per
 * day from level 0 of a caster with a score of 19, who has one more of each level up to 4.
 */
const classes: Readonly<Record<string, string>> = {
  Barbarian: '+20, 12 6 6',
  Bard: '+15, 6 12 12, ∞666655',
  Druid: '+15, 12 6 12, 4555544444',
  Sorcerer: '+10, 6 6 12, ∞777766666',
  Fighter: '+20, 12 6 6',
  Wizard: '+10, 6 6 12, 4555544444',
  Monk: '+15, 12 12 12',
  // Divine Grace adds Charisma to the saves.
  Paladin: '+20, 16 10 16, -5544',
  // With a domain spell of each level
  Cleric: '+15, 12 6 12, 4666655555',
  Ranger: '+20, 12 12 6, -5544',
  Rogue: '+15, 6 12 6',
  Alchemist: '+15, 12 12 6, -666655',
  Cavalier: '+20, 12 6 6',
  Summoner: '+15, 6 6 12, ∞666655',
  Inquisitor: '+15, 12 6 12, ∞666655',
  Oracle: '+15, 6 6 12, ∞777766666',
  Witch: '+10, 6 6 12, 4555544444',
  Antipaladin: '+20, 16 10 16, -5544',
  Magus: '+15, 12 6 12, 5666655',
  Gunslinger: '+20, 12 12 6',
  Hunter: '+15, 12 12 6, ∞666655',
  Adept: '+10, 6 6 12, 344442',
  Expert: '+15, 6 6 12',
  Warrior: '+20, 12 6 6',
  Commoner: '+10, 6 6 6',
  Aristocrat: '+15, 6 6 12',
  'Arcane Archer': '+10, 5 5 3',
  'Horizon Walker': '+10, 5 3 3',
  Assassin: '+7, 3 5 3',
  'Eldritch Knight': '+10, 5 3 3',
  'Pathfinder Chronicler': '+7, 3 5 5',
  // Ability Boost raises Constitution.
  'Dragon Disciple': '+7, 6 3 5',
  // Grace adds 2 to Reflex saves.
  Duelist: '+10, 3 7 3',
  'Stalwart Defender': '+10, 5 3 5',
  'Nature Warden': '+7, 5 3 5',
  Loremaster: '+5, 3 3 5',
  'Battle Herald': '+10, 5 3 5',
  'Master Chymist': '+10, 5 5 3',
  Shadowdancer: '+7, 3 5 3',
  'Master Spy': '+7, 3 5 5',
  'Arcane Trickster': '+5, 3 5 5',
  'Rage Prophet': '+7, 5 3 5',
  'Mystic Theurge': '+5, 3 3 5',
  'Holy Vindicator': '+10, 5 3 5',
  Harrower: '+5, 3 3 5',
  Hellknight: '+10, 5 3 3',
  'Low Templar': '+10, 5 3 3',
  'Red Mantis Assassin': '+7, 3 5 5, -6542',
};

const spellLevels = Array.from({ length: 10 }, (_, level) => level);

function numbersOf(who: Perso): string {
  const slots = spellLevels.map((level) => String(who[`classe1_nbsorts${level}` as keyof Perso]));
  const spells = slots.join('').replaceAll('&infin;', '∞').replace(/-+$/, '');
  const saves = [who.JS_Vig, who.JS_Ref, who.JS_Vol - 4].join(' ');
  return [`+${who.BBA}`, saves, spells].filter(Boolean).join(', ');
}

it('every class of the table is shipped', () => {
  expect(Classes.records.map(({ nom_EN }) => nom_EN)).toEqual(expect.arrayContaining(Object.keys(classes)));
});

it.each(Object.entries(classes))('%s: %s', (name, numbers) => {
  const highest = Classes.records.find(({ nom_EN }) => nom_EN === name)?.niv_max;
  expect(numbersOf(character(`human ${name} ${highest}, Str 10, Dex 10, Con 10, Int 19, Wis 19, Cha 19`))).toBe(
    numbers,
  );
});

// Careers

const HUMAN = 6;
const [SORCERER, FIGHTER, WIZARD, CLERIC, ALCHEMIST, ORACLE] = [4, 5, 6, 9, 12, 16];
const PRESTIGE = 2;

/** What a character has been before it takes up a prestige class: those that raise spells want casters of their kind. */
const casters: Readonly<Record<string, readonly number[]>> = { profane: [SORCERER], divin: [ORACLE], alc: [ALCHEMIST] };

function careerBefore(classId: number): readonly number[] {
  const { typ_classe, sorts_PrC1, sorts_PrC2, typ_classe_sorts1 } = Classes.getById(classId) ?? {};
  if (typ_classe !== PRESTIGE) return [];
  if (sorts_PrC2?.includes('1')) return [WIZARD, WIZARD, WIZARD, CLERIC, CLERIC, CLERIC];
  const [before] = sorts_PrC1?.includes('1') ? casters[typ_classe_sorts1 || 'profane'] : [FIGHTER];
  return Array(6).fill(before);
}

/** Whose Intelligence is low learns the first secret of loremasters late. */
const comesLate = 'lev3_secretLore';

/** Features that open a choice and find nothing to choose from; feats are only asked for where a talent brings one. */
function withoutChoice(level: NewLevel): string[] {
  return optionForm(level)
    .filter(({ option, fields }) => fields.length > 0 && !option.isFeat)
    .filter(({ fields }) => fields.every(({ choices, question }) => choices.length === 0 && question.look !== 'text'))
    .map(({ fields }) => fields[0].question.itemId)
    .filter((itemId) => itemId !== comesLate);
}

it.each(Classes.records.map(({ nom_EN, id, niv_max }) => [nom_EN, id, niv_max] as const))(
  '%s: whoever gains a choice finds something to choose from',
  (_, id, highest) => {
    const [first, ...others] = [...careerBefore(id), ...Array<number>(highest).fill(id)];
    const player = new Player(id);
    const empty = new Set<string>();
    player.onChoice = (level, _question, _choices, given) => {
      if (given.size > 0) return;
      for (const itemId of withoutChoice(level)) empty.add(`${itemId} at level ${level.classLevel}`);
    };
    const who = player.create(HUMAN, first, 1);
    for (const classId of others) player.raise(who, classId);
    expect([...empty]).toEqual([]);
    expect(who.niveau).toBe(others.length + 1);
  },
);
