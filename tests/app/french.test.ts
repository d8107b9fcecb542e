/*
 * Guards the table of French texts against loss, duplicates, empty entries, unexpected characters
 * and mixed-up meanings. The table is a list of pairs of English key and French text, and keys are
 * compared exactly, with their capitals and blanks. After that, the translation of whole
 * comma-separated lists is tested.
 */
import { describe, expect, it } from 'vitest';
import { getTextLangueListe } from '../../src/app/language';
import { frenchTexts } from '../../src/data/french/texts';
import { letterEntities } from '../../src/text/entities';

const others = 'others';

/** The branch of a key: its first letter, a to y, or "others". */
const branchOf = (english: string) => english.match(/^[a-y]/i)?.[0].toLowerCase() ?? others;

/**
 * The first pair with this exact key wins, and a key that is not in the table gives undefined.
 */
const frenchOf = (english: string) => frenchTexts.find(([key]) => key === english)?.[1];

describe('the French texts', () => {
  it.each([
    ['a', 249],
    ['b', 83],
    ['c', 197],
    ['d', 119],
    ['e', 77],
    ['f', 97],
    ['g', 53],
    ['h', 80],
    ['i', 67],
    ['j', 7],
    ['k', 23],
    ['l', 58],
    ['m', 74],
    ['n', 79],
    ['o', 59],
    ['p', 103],
    ['q', 1],
    ['r', 74],
    ['s', 224],
    ['t', 86],
    ['u', 20],
    ['v', 17],
    ['w', 89],
    ['x', 4],
    ['y', 34],
    [others, 161],
  ])('branch %s: none of its %i texts is lost', (branch, keys) => {
    const english = frenchTexts.map(([key]) => key).filter((key) => branchOf(key) === branch);
    // The numbers are lower limits: new texts may be added without touching the table above, but a
    // branch that shrinks below its number fails.
    expect(english.length).toBeGreaterThanOrEqual(keys);
  });

  it('have each key once', () => {
    const keys = frenchTexts.map(([english]) => english);
    // `indexOf` finds the first place of a key, so a later copy is reported. With the keys a, b,
    // a, the last one has place 2 but is first found at 0.
    expect(keys.filter((key, place) => keys.indexOf(key) < place)).toEqual([]);
  });

  it('take the right one of two meanings', () => {
    // Building an object from pairs lets the last of two equal keys win, so this check relies on
    // keys being unique.
    expect(Object.fromEntries(frenchTexts)).toMatchObject({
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
    // The key is not trimmed, since blanks at its edges carry meaning, but a French text made only
    // of blanks counts as empty.
    expect(frenchTexts.filter(([english, french]) => !english || !french.trim())).toEqual([]);
  });

  it('hold accented letters as plain letters and no other special character', () => {
    const letterEntity = /&[a-z]+(acute|grave|circ|uml|cedil|lig);/i;
    const unexpected = /[^\x20-\x7e]/;
    // Two ways to fail: an accented letter already written as an entity such as `&eacute;`, or a
    // character outside printable ASCII that is left once `letterEntities` has turned the accented
    // letters into entities. A plain é passes, a curly apostrophe does not.
    expect(
      frenchTexts.filter(([, french]) => letterEntity.test(french) || unexpected.test(letterEntities(french))),
    ).toEqual([]);
  });

  it('name a campaign alike in its trait group and alone', () => {
    // Removes the prefix from each group key and looks up what remains. Campaigns whose name has
    // no entry of its own are left out of the comparison.
    const alone = frenchTexts
      .filter(([english]) => english.startsWith('Campaign - '))
      .map(([english, french]) => [french, frenchOf(english.replace('Campaign - ', ''))] as const)
      .filter(([, name]) => name !== undefined);
    // Without this line the comparison below would also pass if no pair were found at all.
    expect(alone.length).toBeGreaterThan(0);
    expect(alone.map(([group]) => group)).toEqual(alone.map(([, name]) => `Campagne - ${name}`));
  });

  // Each object is one row, holding keys that would fall together if they were trimmed or
  // lower-cased. 'Belt' is the place on the body, 'Belt ' the start of an item's name, and they
  // need different French words.
  it.each([
    { abilities: 'caractéristiques', Abilities: 'Pouvoirs', 'Abilities ': 'Caractéristiques', ' Abilities': ' Carac.' },
    { Ability: 'Pouvoir', 'Ability ': 'Caractéristique ' },
    { All: 'Tous', 'All ': 'Toutes ' },
    { Belt: 'Taille', 'Belt ': 'Ceinture ' },
    { broken: 'brisé', Broken: 'Brisé', 'Broken ': 'Brisée' },
    { Competence: 'Compétence', competence: 'aptitude' },
    { Cure: 'Guérir', cure: 'guérison' },
    { curse: 'malédiction', Curse: 'Malédiction' },
    { distracting: 'de diversion', Distracting: 'Arme de diversion' },
    { 'flat-footed': 'dépourvu', 'Flat-footed': 'Pris au dépourvu' },
    { gate: 'portail', Gate: 'Grille' },
    { good: 'bonne', Good: 'Bien' },
    { Light: 'légers', light: 'léger', ' Light': ' Légère' },
    { Medium: 'Moyenne', ' Medium': ' Intermédiaire' },
    { Moderate: 'modérés', moderate: 'modéré' },
    { Mount: 'Monture', 'Mount ': 'Destrier ' },
    { 'Non-Lethal': 'Non-létaux', 'non-lethal': 'non létaux' },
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
    { Year: 'Année', year: 'année' },
  ])('differ for keys that differ in a capital or a blank at an edge: %o', (expected) => {
    const found = Object.keys(expected).map((english) => [english, frenchOf(english)]);
    expect(Object.fromEntries(found)).toEqual(expected);
  });
});

// Each entry is preceded by a comma and a blank, so a filled list begins with them and can be
// appended to other text, while an empty list stays empty. An unknown entry such as 'Zyx' is kept
// as it is.
it.each([
  ['Fire, Cold', 'english', ', Fire, Cold'],
  ['Fire, Zyx, Cold', 'francais', ', Feu, Zyx, Froid'],
  ['', 'francais', ''],
] as const)('the list "%s" in %s', (texts, language, expected) => {
  expect(getTextLangueListe(texts, language)).toBe(expected);
});
