/*
 * Checks how loose situational texts become the paragraphs of a section, from the smallest step to
 * the whole sheet. factBonusText merges the clauses under one heading, groupEntete gathers and
 * orders entries by heading, and underTit marks the headings up; finished characters then show how
 * powers act on each other. The marks matter throughout: ' ## ' parts entries, the first ' - '
 * ends a heading, ' ; ' parts clauses and '</br>' parts paragraphs.
 */
import { describe, expect, it } from 'vitest';
import { situationalHeadings } from '../../../src/data/situational-headings';
import type { Perso } from '../../../src/model/perso';
import { Pouvoir } from '../../../src/model/pouvoir';
import { factBonusText } from '../../../src/rules/situational/clauses';
import { groupEntete, underTit } from '../../../src/rules/situational/paragraphs';
import { about, together } from '../../../src/rules/situational/table';
import { Afflictions } from '../../../src/store/afflictions';
import { Pouvoirs } from '../../../src/store/powers';
import { character, type More } from '../character';
import { creature } from '../creature';

describe('bonuses under one heading', () => {
  // Clauses merge only when the words after the bonus agree, so giants and elves stay apart.
  // Untyped bonuses add up, 1 + 3 + 2 = 6, while of three morale bonuses the 3 alone counts.
  // Different types are summed with their parts told, as in +3 (+2 morale, +1 luck). compétence
  // and aptitude are one type, so 2 and 1 stay 2. Dice count as prose: +1d6 twice is told once,
  // not as 2d6.
  it.each([
    [
      'of one type the highest counts',
      '+1 (morale) on saves ; +3 (morale) on saves ; +2 (morale) on saves',
      '+3 (morale) on saves',
    ],
    ['untyped ones add up', '+1 on saves ; +3 on saves ; +2 on saves', '+6 on saves'],
    ['so does dodge', '+1 (dodge) ; +2 (dodge)', '+3 (dodge)'],
    ['types add up', '+2 (morale) on saves ; +1 (luck) on saves', '+3 (+2 morale, +1 luck) on saves'],
    ['a type can have several names', '+2 (compétence) ; +1 (aptitude)', '+2 (compétence)'],
    [
      'what they are for keeps them apart',
      '+2 against giants ; +2 against elves',
      '+2 against giants ; +2 against elves',
    ],
    ['penalties', '+2 ; -3', '-1'],
    ['prose stands once', 'you cannot run ; you cannot run', 'you cannot run'],
    ['dice are no bonus', '+1d6 against giants ; +1d6 against giants', '+1d6 against giants'],
  ])('%s', (_, clauses, merged) => {
    expect(factBonusText(clauses, 'english')).toBe(merged);
  });
});

describe('paragraphs', () => {
  // The ranger trap test expects a DC and a duration for this very creature, so its levels and
  // Wisdom can only change together with those numbers.
  const inEnglish = creature({ levels: { 1: 9 }, record: { sagesse_temp: 14 } });
  const inFrench = creature({ record: { langue: 'francais' } });

  // Only headings known to the sheet are merged and sorted: the two equal Agility texts both stay.
  // Ability checks and Modifiers come before the alphabet, hence ahead of AO. Each paragraph ends
  // in one full stop, whether its text came with none, with one, or with one before a blank. A
  // list heading such as When raging needs two texts to become a list.
  it.each([
    [
      'texts of one heading share one',
      'Fear effects - +2 (morale) ## Fear effects - +4 (morale).',
      'Fear effects - +4 (morale).',
    ],
    [
      'in the order of the alphabet, with the modifiers first',
      'Poison - +4 ## AO - +2 ## Modifiers - Fort +1 ## Ability checks - Str +1',
      'Ability checks - Str +1. </br>Modifiers - Fort +1. </br>AO - +2. </br>Poison - +4.',
    ],
    ['other headings stand alone', 'Agility - +2. ## Agility - +2.', 'Agility - +2. </br>Agility - +2.'],
    [
      'some headings make lists',
      'When raging - you can bite. ## When raging - you can climb ## Traps - +1',
      'Traps - +1. </br>When raging - <ul><li>you can bite.<li>you can climb.</ul>',
    ],
    ['but not of one text', 'When raging - you can bite', 'When raging - you can bite.'],
    ['what has no heading', 'You never sleep', 'You never sleep.'],
    ['a full stop before a blank is one', 'Challenge - +1. ', 'Challenge - +1.'],
    ['nothing', '', ''],
  ])('%s', (_, texts, paragraphs) => {
    expect(groupEntete(inEnglish, texts)).toBe(paragraphs);
  });

  it('French texts share the French headings', () => {
    const texts = [about('Fear effects', '+2 (morale)'), about('Fear effects', '+3 (morale)')];
    // Index 1 is the French half of the pair. The merge runs on words already translated, so moral
    // has to be known as a type there too: 2 and 3 must give 3, not 5.
    expect(groupEntete(inFrench, together(...texts)[1])).toBe('Effets de terreur - +3 (moral).');
  });

  it('every heading can be given to a text in both languages', () => {
    const silent = ['Knowledge (History) -', 'Gaze attacks'];
    const same = situationalHeadings.filter((key) => {
      // The dash at the end of some keys is cut off because about takes the bare heading. The cast
      // only satisfies the compiler, as the keys are not typed as headings here.
      const [english, french] = about(key.replace(/ -?$/, '') as 'AO', '+1');
      return english === french;
    });
    // An exact list of headings that read alike in both languages, in the order of
    // situationalHeadings. A new heading without a French name turns up here and fails, unless it
    // is added to silent.
    expect(same.filter((key) => !silent.includes(key))).toEqual([
      'Perception -',
      'Profession',
      'Poison -',
      'AO',
      'Illusions -',
      'Charge -',
    ]);
  });

  it('ranger traps begin with what holds for all of them', () => {
    // Anchored at both ends: the general rules must open the paragraph and the trap itself must
    // close it.
    expect(groupEntete(inEnglish, 'Ranger Traps - fire trap')).toMatch(
      /^Ranger Traps - setting .* DC 14 and lasts 4 days .* You cannot set magical traps\. .*fire trap\.$/,
    );
  });

  it('their headings are underlined', () => {
    // Only the first ' - ' of a paragraph ends its heading, so "More - or less" keeps its dash.
    // The cases below add the other places where a heading can start, after <br> and after a
    // closing list, and a dash inside square brackets, which belongs to the heading.
    expect(underTit('Fear effects - +2 (morale). More - or less. </br>Poison - +4.')).toBe(
      '<u>Fear effects</u> &ndash; +2 (morale). More - or less. </br><u>Poison</u> &ndash; +4.',
    );
    expect(underTit('Grab - free.<br>Poison - 1 Str.')).toBe(
      '<u>Grab</u> &ndash; free.<br><u>Poison</u> &ndash; 1 Str.',
    );
    expect(underTit('Traps - <ul><li>a.<li>b.</ul> Poison - +4.')).toBe(
      '<u>Traps</u> &ndash; <ul><li>a.<li>b.</ul> <u>Poison</u> &ndash; +4.',
    );
    expect(underTit('Robe [Draconic - copper] - you count as a sorcerer.')).toBe(
      '<u>Robe [Draconic - copper]</u> &ndash; you count as a sorcerer.',
    );
  });
});

describe('a section tells', () => {
  const reach = 'Reach - you use a reach weapon';

  // A bonus that counts only in some situation is told as what it adds to the modifiers already
  // counted. The banner's +2 morale on charges leaves +1 beside a blessing of +1 morale. Against
  // fear a halfling has +2 racial and +1 morale, but once 2603 gives more morale to the saves only
  // the racial +2 is told. Expected texts that run across '</br>' also prove that no other
  // paragraph stands between the two.
  it.each<[string, string, More, keyof Perso, string]>([
    ['its powers', 'human barbarian 1', { on: [1286] }, 'txtCA', 'Stabilization - Constitution check DC'],
    ['the saves', 'human barbarian 1, Con 14', {}, 'txtJS', 'Modifiers - Fort +4 (Con +2, classes +2), Ref +0'],
    ['ability checks', 'human barbarian 1, Str 14', {}, 'txtMan', 'Ability checks - Str +2, Con +0'],
    [
      'ability checks in French',
      'human barbarian 1, Str 14',
      { with: { langue: 'francais' } },
      'txtMan',
      'For +2, Con +0',
    ],
    ['how far spells reach', 'human sorcerer 5', {}, 'txtSorts', 'Range - Sorcerer: 35 ft/150 ft/600 ft.'],
    ['what adds to attacks', 'human barbarian 1', { on: [2603] }, 'txtComb', 'Modifiers - Attack +2 (morale +2).'],
    [
      'what a banner adds on charges beside a blessing',
      'human barbarian 1',
      { on: [2351, [4998, 10]] },
      'txtComb',
      'Modifiers - Attack +1 (morale +1). </br>Charge - +1 (morale).',
    ],
    [
      'what fear adds to a save with less morale',
      'halfling barbarian 1',
      { on: [2351] },
      'txtJS',
      'Fear effects - +3 (+2 racial, +1 morale).',
    ],
    ['and with more', 'halfling barbarian 1', { on: [2351, 2603] }, 'txtJS', 'Fear effects - +2 (racial).'],
    [
      'only what is left of a ward beside a cloak',
      'human barbarian 1',
      { on: [3012, 1117], worn: { epaules: 2967 } },
      'txtJS',
      'Evil creatures - no possession or mental control. </br>Mind-affecting effects - +5 (resistance).',
    ],
    [
      'one ward where two spells give the same',
      'halfling barbarian 1',
      { on: [1117, 2533] },
      'txtJS',
      '(Wis +0, other +1). </br>Evil creatures - +2 (resistance), no possession or mental control. </br>Fear effects',
    ],
    [
      'how far rage and superstition go together',
      'human barbarian 12',
      { owns: [1244], on: [3] },
      'txtJS',
      'When raging - +5 (morale) against spells, spell-like abilities and supernatural abilities, +2 on Will saves.',
    ],
    [
      'what superstition forbids, where it adds nothing',
      'human barbarian 2',
      { owns: [1244], on: [3, 2603] },
      'txtJS',
      'When raging - You cannot be a willing target',
    ],
    [
      'twice the judgment where it counts twice',
      'human inquisitor 10',
      { on: [5014], with: { alignement: 'LG' } },
      'txtJS',
      'Curses - +3 (sacred).',
    ],
    [
      'also where it protects from critical hits',
      'human inquisitor 10',
      { on: [5013], with: { alignement: 'LG' } },
      'txtCA',
      'Critical Hits - +3 (sacred) against confirmation.',
    ],
  ])('%s', (_, who, more, section, text) => {
    expect(character(who, more)[section]).toContain(text);
  });

  it('weapons tell their qualities once', () => {
    const longspear = 36;
    const attacks = { att1: `01000000///${longspear}_0_///`, att2: `01000000///${longspear}_0_///` };
    const { txtComb } = character('human barbarian 1', { with: attacks });
    // Splitting gives one part more than there are matches, so a length of 2 means that the
    // sentence stands exactly once, although both attacks use the longspear.
    expect(txtComb.split(reach)).toHaveLength(2);
  });

  it('afflictions stand behind everything else', () => {
    // Takes the first disease of the table, so the expected name is read from the data and does
    // not depend on which disease that is.
    const [disease] = Afflictions.where(({ type }) => type === 'maladie');
    const illness = new Pouvoir({
      id: 9400,
      numId: 9400,
      type: 'affliction',
      effet_nefaste: true,
      affliction: disease.id,
    });
    // Has to happen before character is called, since the affliction is switched on by its id
    // alone.
    Pouvoirs.add(illness);
    const ill = character('human barbarian 1', { on: [illness.id, 2603] });
    expect(ill.txtComb).toContain(`Modifiers - Attack +2 (morale +2).<br><b>${disease.nom_EN}`);
  });
});
