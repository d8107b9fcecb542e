import { describe, expect, it } from 'vitest';
import { frenchAToD } from '../../src/data/french/keys-a-to-d';
import { frenchEToP } from '../../src/data/french/keys-e-to-p';
import { frenchQToYAndOthers } from '../../src/data/french/keys-q-to-y-and-others';

const allTexts = [...frenchAToD, ...frenchEToP, ...frenchQToYAndOthers];
const others = 'others';

/** The branch of a key: its first letter, a to y, or "others". */
const branchOf = (english: string) => english.match(/^[a-y]/i)?.[0].toLowerCase() ?? others;

const firstFrench = (english: string) => allTexts.find(([key]) => key === english)?.[1];

describe('the French texts', () => {
  it.each([
    ['a', 249, 250],
    ['b', 83, 85],
    ['c', 197, 199],
    ['d', 119, 120],
    ['e', 78, 79],
    ['f', 98, 101],
    ['g', 53, 53],
    ['h', 80, 80],
    ['i', 67, 67],
    ['j', 7, 7],
    ['k', 23, 23],
    ['l', 58, 59],
    ['m', 74, 74],
    ['n', 79, 80],
    ['o', 59, 59],
    ['p', 103, 104],
    ['q', 1, 1],
    ['r', 74, 75],
    ['s', 224, 226],
    ['t', 86, 86],
    ['u', 20, 20],
    ['v', 17, 17],
    ['w', 89, 89],
    ['x', 4, 4],
    ['y', 34, 34],
    [others, 161, 162],
  ])('branch %s: %i keys in %i entries', (branch, keys, entries) => {
    const english = allTexts.map(([key]) => key).filter((key) => branchOf(key) === branch);
    expect([new Set(english).size, english.length]).toEqual([keys, entries]);
  });

  it('stand branch by branch, a to y and then the others', () => {
    const branches = allTexts.map(([english]) => branchOf(english));
    const changes = branches.filter((branch, i) => branch !== branches[i - 1]);
    expect(changes).toEqual([...'abcdefghijklmnopqrstuvwxy', others]);
  });

  it('repeat only these keys, whose first text counts', () => {
    const seen = new Set<string>();
    const repeated = new Set<string>();
    for (const [english] of allTexts) {
      if (seen.has(english)) repeated.add(english);
      seen.add(english);
    }
    expect(Object.fromEntries([...repeated].map((english) => [english, firstFrench(english)]))).toEqual({
      "Add +1 hit point to the summoner's eidolon.": "L'eidolon du conjurateur gagne 1 pv.",
      Basics: 'Base',
      Body: 'Corps',
      Change: 'Changer',
      claws: 'griffes',
      Direct: 'Directe',
      'Enhancement bonus (head #2)': "Bonus d'altération (tête 2)",
      'Fiendish Boon': 'Faveur des fiélons',
      Formula: 'Formule',
      'low-light vision': 'vision nocturne',
      'Natural Weapon': 'Arme naturelle',
      Planes: 'Plans',
      Religion: 'Religieux',
      'Simple Weapon Proficiency': "Maniement d'une arme courante",
      'Skill Focus': 'Talent',
      ' and infernal wound': ' et blessure infernale',
    });
  });

  it('are never empty', () => {
    expect(allTexts.filter(([english, french]) => !english || !french.trim())).toEqual([]);
  });

  it('hold accented letters as plain letters and no other special character', () => {
    const letterEntity = /&[a-z]+(acute|grave|circ|uml|cedil|lig);/i;
    const unexpected = /[^\x20-\x7eàâçèéêëîïôùûœÀÂÇÈÉÊÎÔŒ]/;
    expect(allTexts.filter(([, french]) => letterEntity.test(french) || unexpected.test(french))).toEqual([]);
  });

  it('name a campaign alike in its trait group and alone', () => {
    const alone = allTexts
      .filter(([english]) => english.startsWith('Campaign - '))
      .map(([english, french]) => [french, firstFrench(english.replace('Campaign - ', ''))] as const)
      .filter(([, name]) => name !== undefined);
    expect(alone.length).toBeGreaterThan(0);
    expect(alone.map(([group]) => group)).toEqual(alone.map(([, name]) => `Campagne - ${name}`));
  });

  it.each([
    { abilities: 'caractéristiques', Abilities: 'Pouvoirs', 'Abilities ': 'Caractéristiques', ' Abilities': ' Carac.' },
    { Ability: 'Pouvoir', 'Ability ': 'Caractéristique ' },
    { All: 'Tous', 'All ': 'Toutes ' },
    { Belt: 'Taille', 'Belt ': 'Ceinture ' },
    { broken: 'brisé', Broken: 'Brisé', 'Broken ': 'Brisée' },
    { Competence: 'Compétence', competence: 'aptitude' },
    { Cure: 'Guérir', cure: 'guérison' },
    { curse: 'malédiction', Curse: 'Malediction' },
    { distracting: 'de diversion', Distracting: 'Arme de diversion' },
    { 'flat-footed': 'dépourvu', 'Flat-footed': 'Pris au dépourvu' },
    { gate: 'portail', Gate: 'Grille' },
    { good: 'bonne', Good: 'Bien' },
    { Light: 'légers', light: 'léger', ' Light': ' Légère' },
    { Medium: 'Moyenne', ' Medium': ' Intermédiaire' },
    { Moderate: 'modérés', moderate: 'modéré' },
    { Mount: 'Monture', 'Mount ': 'Destrier ' },
    { 'Non-Lethal': 'Non-létaux', 'non-lethal': 'non letaux' },
    { Other: 'Autre', other: 'autres' },
    { performance: 'de spectacle', Performance: 'Arme de spectacle' },
    { phantasms: 'phantasmes', Phantasms: 'Fantasmes' },
    { piercing: 'perforant', 'piercing ': 'pénétrant ' },
    { save: 'JS', Save: 'Sauvegarde' },
    { SP: 'PC', sp: 'ps' },
    {
      'Special Material (Head #2)': 'Matériau spécial (tête 2)',
      'Special Material (head #2)': 'Matériau spécial (tête #2)',
    },
    { Swim: 'Natation', swim: 'nage' },
    { tongues: 'don des langues', Tongues: 'Multilingue' },
    { undead: 'mort-vivant', Undead: 'Morts-vivants' },
    { water: 'eau', Water: 'Aquatique', 'Water ': 'Eau' },
    { Will: 'Vol', 'Will ': 'Volonté ' },
    { Year: 'Annee', year: 'année' },
  ])('differ for keys that differ in a capital or a blank at an edge: %o', (expected) => {
    const found = Object.keys(expected).map((english) => [english, firstFrench(english)]);
    expect(Object.fromEntries(found)).toEqual(expected);
  });
});
