/*
 * Generates item rows from a starting id, names and the abilities raised. `three`, `pairs` and
 * `iounStone` build the rows, and all of them get their bonuses from `raising`. The finished rows
 * pass through `magic`, while the skill rows that go with the Intelligence headband pass through
 * `onDemand` and are appended at the end. Ids are counted up from each start, so the starts must
 * leave enough room.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { skillChoices } from '../skill-choices';
import { magic, onDemand } from './item-rows';

/** Belts, headbands and ioun stones that raise abilities for good. */

const abilities = {
  force_alt: ['Str', 'For'],
  dexterite_alt: ['Dex', 'Dex'],
  constitution_alt: ['Con', 'Con'],
  intelligence_alt: ['Int', 'Int'],
  sagesse_alt: ['Wis', 'Sag'],
  charisme_alt: ['Cha', 'Cha'],
} as const;
/**
 * The keys are written into the bonuses as field names, so a new key must be a field that `gives`
 * accepts. The values are only labels for names, English first.
 */
type Ability = keyof typeof abilities;

/** Intelligence from an item brings ranks in chosen skills instead of skill points. */
function raising(bonus: number, ...raised: readonly Ability[]) {
  // For +4 to Strength and Dexterity this passes `force_alt: 4` and `dexterite_alt: 4`. Without
  // Intelligence the last spread is `false`, which adds no field.
  return gives({
    bonus_carac_permanent: true,
    ...Object.fromEntries(raised.map((ability) => [ability, bonus])),
    ...(raised.includes('intelligence_alt') && { comp_integrees: true }),
  });
}

/** +2, +4 and +6, with ids that follow each other. */
function three(first: number, english: string, french: string, ...raised: readonly Ability[]): PouvoirRow[] {
  // From 1834 the rows are 1834, 1835 and 1836. A fourth bonus would take 1837, where the next
  // belt begins.
  return [2, 4, 6].map((bonus, place) => ({
    id: first + place,
    nom_EN: `${english} +${bonus}`,
    nom_FR: `${french} +${bonus}`,
    ...raising(bonus, ...raised),
  }));
}

/** Two of three abilities: for each bonus the first two, the outer two and the last two. */
function pairs(
  first: number,
  english: string,
  french: string,
  all: readonly [Ability, Ability, Ability],
): PouvoirRow[] {
  const [a, b, c] = all;
  // The order of these pairs is part of the ids, so swapping two of them would give existing ids
  // to other items.
  const choices: readonly (readonly [Ability, Ability])[] = [
    [a, b],
    [a, c],
    [b, c],
  ];
  // Each bonus takes a block of three ids. The belt from 1993 at +4 for the outer two gets 1993 +
  // 3 + 1 = 1997 and the label `[Str, Con]`. The block for +6 ends at 2001, right before the
  // headbands at 2002.
  return [2, 4, 6].flatMap((bonus, grade) =>
    choices.map((raised, place) => ({
      id: first + 3 * grade + place,
      nom_EN: `${english} +${bonus} [${raised.map((ability) => abilities[ability][0]).join(', ')}]`,
      nom_FR: `${french} +${bonus} [${raised.map((ability) => abilities[ability][1]).join(', ')}]`,
      ...raising(bonus, ...raised),
    })),
  );
}

function iounStone(id: number, english: string, french: string, ability: Ability): PouvoirRow {
  // The French name is lowered because it follows the comma, while `nomV_FR` keeps its capital and
  // drops the words for the stone.
  return {
    id,
    nom_EN: `Ioun Stone, ${english}`,
    nomV_EN: `${english} Ioun Stone`,
    nom_FR: `Pierre ioun, ${french.toLowerCase()}`,
    nomV_FR: french,
    ...raising(2, ability),
  };
}

/**
 * Ids follow the order of `skillChoices`, so a skill inserted in the middle would shift the later
 * ones. From 1853 there is room for 96 skills before the first ioun stone at 1949.
 */
const headbandSkills = onDemand(
  skillChoices.map(({ skill, nom_EN, nom_FR }, place) => ({
    id: 1853 + place,
    nom_EN: `Skill of the Headband of Vast Intelligence [${nom_EN}]`,
    nom_FR: `Compétence du bandeau d'Intelligence [${nom_FR}]`,
    resume_EN: 'You have as many ranks in this skill as you have Hit Dice.',
    resume_FR: 'Vous avez autant de rangs dans cette compétence que de DV.',
    affecte: `${skill},`,
  })),
);

export const abilityItems = [
  ...magic([
    ...three(1834, 'Belt of Giant Strength', 'Ceinturon de force de géant', 'force_alt'),
    ...three(1837, 'Belt of Incredible Dexterity', 'Ceinturon de dextérité du chat', 'dexterite_alt'),
    ...three(1840, 'Belt of Mighty Constitution', "Ceinturon de constitution de l'ours", 'constitution_alt'),
    ...three(1844, 'Headband of Alluring Charisma', 'Bandeau de belle allure', 'charisme_alt'),
    ...three(1847, 'Headband of Inspired Wisdom', "Bandeau d'inspiration", 'sagesse_alt'),
    ...three(1850, 'Headband of Vast Intelligence', "Bandeau d'Intelligence", 'intelligence_alt'),
    iounStone(1949, 'Pale Blue Rhomboid', 'Rhomboïde bleu pâle', 'force_alt'),
    iounStone(1950, 'Deep Red Sphere', 'Sphère rouge sombre', 'dexterite_alt'),
    iounStone(1951, 'Pink Rhomboid', 'Rhomboïde rose', 'constitution_alt'),
    iounStone(1952, 'Scarlet and Blue Sphere', 'Sphère bleu et écarlate', 'intelligence_alt'),
    iounStone(1953, 'Incandescent Blue Sphere', 'Sphère bleue incandescente', 'sagesse_alt'),
    iounStone(1954, 'Pink and Green Sphere', 'Sphère rose et verte', 'charisme_alt'),
    ...pairs(1993, 'Belt of Physical Might', 'Ceinturon de puissance de géant', [
      'force_alt',
      'dexterite_alt',
      'constitution_alt',
    ]),
    ...pairs(2002, 'Headband of Mental Prowess', 'Bandeau de prouesse mentale', [
      'intelligence_alt',
      'sagesse_alt',
      'charisme_alt',
    ]),
    ...three(
      2025,
      'Belt of Physical Perfection',
      'Ceinturon de la perfection physique',
      'force_alt',
      'dexterite_alt',
      'constitution_alt',
    ),
    ...three(
      2029,
      'Headband of Mental Superiority',
      'Bandeau de supériorité mentale',
      'intelligence_alt',
      'sagesse_alt',
      'charisme_alt',
    ),
  ]),
  ...headbandSkills,
];
