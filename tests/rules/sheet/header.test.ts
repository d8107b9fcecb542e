/*
 * The head of the sheet is tested from identity down to the effects that are active on a creature.
 * Full characters are used where computed fields matter, and light creatures with a hand-written
 * record for the rest. Most comparisons are made on the text without tags, so neighbouring blocks
 * run together, as in 'LGBarbarian 5Sex M'. The progress bar is the exception, because its value
 * stands in an attribute that textOf would remove.
 */
import { expect, it } from 'vitest';
import { htmlView1 } from '../../../src/rules/sheet/header';
import { character } from '../character';
import { creature, form, type Who } from '../creature';
import { textOf } from './text';

const headOf = (who: Who) => textOf(htmlView1(creature(who)));

it('a character: identity, languages, initiative and senses, in both languages', () => {
  // The same entries serve both languages. The weight is typed as 180 pounds and appears in French
  // as 90 kg, and the height of 5'10 as 1,75 m, while typed words such as 'dark' stay as they are.
  const more = {
    with: {
      sexe: 'M',
      age: 30,
      poids: 180,
      peau: 'dark',
      yeux: 'blue',
      cheveux: 'red',
      lateralite: 'left-handed',
      origine_sup: 'Abyss',
      dieu_sup: 'Nobody',
      langues: '1,',
    },
  };
  const { html1 } = character('human barbarian 5, Dex 14', more);
  expect(textOf(html1)).toContain("Human, humanoid (human), size M, LGBarbarian 5Sex M, Age 30 yrs, Height 5'10");
  expect(textOf(html1)).toContain(
    'Weight 180 lbs, Skin dark, Eyes blue, Hair red, Laterality left-handed, Origin Abyss, God Nobody' +
      'Languages AbolethInit +2, Senses - ; Perception +0',
  );
  const french = character('human barbarian 5', { with: { ...more.with, langue: 'francais' } });
  expect(textOf(french.html1)).toContain('Sexe M, &Acirc;ge 30 ans, Taille 1,75 m, Poids 90 kg, Peau dark, Yeux blue');
});

// Each row enters the word for 'no deity' of the other language. It must be shown in the language
// of the sheet and not be taken for the name of a god.
it.each([
  ['english', 'Aucun', 'God None'],
  ['francais', 'None', 'Dieu Aucun'],
] as const)('a deity that was left empty in the other language: %s', (langue, dieu_sup, expected) => {
  expect(textOf(character('human barbarian 1', { with: { langue, dieu_sup } }).html1)).toContain(expected);
});

// The bar measures progress within the current level: at level 5, 19000 points give (19000 -
// 15000) / (23000 - 15000) = 50 percent. Points beyond the next goal stop at 100, and level 20 has
// no further goal and shows 0.
it.each([
  ['before the first goal', 1, 0, 0],
  ['half way from 15000 to 23000', 5, 19_000, 50],
  ['beyond the next level', 5, 60_000, 100],
  ['at the last level', 20, 4_000_000, 0],
])('experience: %s', (_, niveau, px, percent) => {
  const { html1 } = character(`human barbarian ${niveau}`, { with: { px, px_prog: 2 } });
  expect(html1).toContain(`<progress max="100" value="${percent}"`);
});

const beast = (type: string) => ({ shape: [2543, form(type, 6, { nom_EN: 'Thing' } as object)] }) as const;

// Points appear only with their option: Deshonneur is 3 in the second row but has no option set,
// so it's absent. The effects are sorted by kind and not by their order in the record, where the
// harmful Slow may stand among helpful ones.
it.each<[name: string, who: Who, expected: string]>([
  ['nothing', {}, ''],
  [
    'points that are in play',
    { record: { PH_opt: true, PH: 2, Deshonneur: 3, Infamie_opt: true, Infamie: 4 } },
    'Hero Points 2 ; Infamy 4',
  ],
  [
    'effects in order: helpful, harmful, conditions',
    { record: { etats_prej: '1277,', pouvoirs_actives_liId: '2689,866,2351,' } },
    'Activated Effects Haste, BlessInflicted Effects SlowConditions Fatigued',
  ],
  ['the form of a beast melts all gear', beast('animal'), 'Polymorph Thing (all of your gear melts into your body)'],
  ['the form of a humanoid does not', beast('humanoide'), 'Polymorph Thing'],
  ['in an antimagic field there is no other form', { ...beast('animal'), has: [2957] }, ''],
])('what affects a creature: %s', (_, who, expected) => {
  // What affects the creature follows directly after its senses, so the head is cut there. This
  // relies on each creature of the table having a Perception of +0.
  const [, effects = ''] = headOf(who).split('Perception +0');
  expect(effects).toBe(expected);
});

const wolf = form('animal', 5, { nom_EN: 'Wolf' } as object);
/**
 * The arguments are spread last, so a row can override the form, the name or the languages given
 * here.
 */
const companion = (allies: Who['allies'], bestiary: Who['bestiary'] = {}): Who => ({
  slot: 'compagnon_animal',
  of: creature({}),
  allies: { compagnon_animal: wolf, ...allies },
  bestiary: { nom_EN: 'Companion', type_txt: 'N Medium animal', langues: '', ...bestiary },
});

// Only the beginning of the head is compared, and the whole text is passed as the message to show
// on failure. A given name is followed by the kind of companion, as in 'Rex - Animal Companion';
// otherwise the bestiary's name stands alone.
it.each<[name: string, who: Who, expected: string]>([
  [
    'a companion has the name that it was given, and its kind',
    companion({ compagnon_animal_nom: 'Rex' }),
    'Rex - Animal CompanionN Medium animal (Wolf)Languages -Init',
  ],
  ['without one, that of the bestiary', companion({}), 'CompanionN Medium animal (Wolf)Languages -Init'],
  [
    'levels, and speech',
    companion(
      {},
      { niveau_txt: 'Dwarf warrior 1', ne_sait_pas_parler: true, langues: '1,', ajout_langues: 'telepathy' },
    ),
    'CompanionDwarf warrior 1N Medium animal (Wolf)Languages Aboleth (cannot speak) ; telepathyInit',
  ],
])('%s', (_, who, expected) => expect(headOf(who).startsWith(expected), headOf(who)).toBe(true));
