/*
 * Checks the text that a finished character sheet shows for spells: the lines of the first class,
 * the scrolls and wands in the bag, and a staff in hand. Each test builds a character with its
 * fields, and the computed texts are stripped of markup before they are compared. Damage, DCs and
 * attack bonuses in them are results of the rules, so many expected strings check a calculation as
 * well as the layout.
 */
import { beforeAll, expect, it, onTestFinished } from 'vitest';
import { Objet } from '../../../src/model/objet';
import { noPreparedSpells } from '../../../src/model/perso/spells';
import { Objets } from '../../../src/store/items';
import { ajoutSort, lancerSort } from '../../../src/text/prepared-spells';
import { character, type More } from '../character';
import { addCasters } from './classes';

beforeAll(addCasters);

/**
 * Removes every tag except `<s>` and `</s>`, because striking through is how a spent spell is
 * shown.
 */
const tags = /<(?!\/?s>)[^>]*>/g;
/** The lines of the first class, from the highest spell level to the lowest. */
const lines = (who: string, more: More = {}) =>
  character(who, more)
    .sorts_cla1_txt.split('</div>')
    .map((line) => line.replaceAll(tags, '').replaceAll('&mdash;', '-'))
    .filter(Boolean);

const mist = 1074;
const flame = 2336;
const fireball = 2881;

it('prepared spells show how many are left', () => {
  let list = noPreparedSpells;
  for (const spell of [flame, flame, mist]) list = ajoutSort(list, spell, 0, 0, 1);
  // The mist is cast and has none left, so it is struck through. The empowered fireball sits in
  // slot 5.
  list = ajoutSort(lancerSort(list, mist, 0, 0, 1), fireball, 1084, 0, 5);
  // The DC goes by the spell's own level 3: 10 + 3 + 5 for Wisdom 20 is 18. Using the slot would
  // give 20.
  expect(lines('human druid 9, Wis 20', { with: { sorts_cla1: list } })).toEqual([
    '5th - empowered fireball ([9d6]&times;1.5 dam., DC 18)',
    '1st - <s>obscuring mist</s>, produce flame (1d6+5 dam., 9 min, touch attack +6, ranged touch attack +6) (x2)',
  ]);
});

const [ghoulTouch, command] = [2860, 2666];
const [empower, heighten, reach] = [1084, 1083, 5568];

// Intelligence 18 gives 4 throughout: 10 + 3 + 4 = 17 for the fireball although it lies in slot 4,
// and 10 + 2 + 4 = 16 for ghoul touch. Heighten alone raises the level itself: 10 + 5 + 4 = 19.
// The cleric spell in a wizard's slot keeps level 1 but uses Intelligence: 10 + 1 + 4 = 15.
it.each<[string, number, string, More, [spell: number, feat: number, slot: number]]>([
  ['a feat that costs a level less', 17, 'human wizard 7, Int 18', { owns: [4271] }, [fireball, empower, 4]],
  ['a feat for two levels', 16, 'human wizard 7, Int 18', {}, [ghoulTouch, reach, 4]],
  ['Heighten Spell', 19, 'human wizard 9, Int 18', {}, [fireball, heighten, 5]],
  [
    'the slot of another class',
    15,
    'human wizard 3 cleric 3 mystic theurge 1, Int 18, Wis 12',
    { owns: [4226], with: { PrC_sort_31: 6, PrC_sort_32: 9 } },
    [command, 0, 2],
  ],
])('the save DC of a spell follows its own level: %s', (_, dc, who, more, [spell, feat, slot]) => {
  // These fields are the same in all cases. They come after `more.with` and would win over equal
  // names in it.
  const fields = { ...more.with, grimoire1: `${fireball},${ghoulTouch},`, magical_lineage_sort: fireball };
  const sorts_cla1 = ajoutSort(noPreparedSpells, spell, feat, 0, slot);
  expect(lines(who, { ...more, with: { ...fields, sorts_cla1 } })[0]).toContain(`DC ${dc}`);
});

// A wizard 6 has a base attack of 3; the shield takes 2 from it, for the touch as well as for the
// ray.
it('a shield that a caster is not trained with hinders touches and rays', () => {
  const list = ajoutSort(ajoutSort(noPreparedSpells, ghoulTouch, 0, 0, 2), ghoulTouch, reach, 0, 3);
  expect(lines('human wizard 6', { worn: { bouclier: 1639 }, with: { sorts_cla1: list } })).toEqual([
    '3rd - reached ghoul touch (ranged touch attack +1, DC 12)',
    '2nd - ghoul touch (touch attack +1, DC 12)',
  ]);
});

it('spontaneous casters show what is left of a level', () => {
  // Six a day less two spent shows as 4. Two spells are in the book but three appear, since the
  // bloodline brings mage armor.
  const known = { grimoire1: '1138,1102,', lignage: 75, classe1_nbsorts1_utilises: 2 };
  expect(lines('human sorcerer 3, Cha 16', { with: known })).toEqual([
    '1st [4] - mage armor, magic missile (2 projectiles, 1d4+1/projectile)',
    '0 [&infin;] - drench (DC 13)',
    'Bloodline Draconic - Black',
  ]);
});

// With nothing prepared, the first line is the one about schools. Where the school itself gets no
// line, the opposition comes first, worded by whether it is a school or an element.
it.each([
  ['a focused school', 48, 'Focused Arcane School Banishment'],
  ['no common one', 33, 'Opposition Schools Illusion'],
  ['no element', 37, 'Opposition Element Illusion'],
])('the sheet of a wizard names %s', (_, ecole, line) => {
  const illusion = 41;
  expect(lines('human wizard 5', { with: { ecole, ecole_opp1: illusion } })[0]).toBe(line);
});

it('information can be switched off', () => {
  // Just the details in brackets disappear; the number of spells left still shows.
  const [line] = lines('human sorcerer 3, Cha 16', { with: { grimoire1: '1138,', spellInfo_opt: false } });
  expect(line).toBe('1st [6] - magic missile');
});

it('scrolls and wands tell how many there are, and what a class does not help', () => {
  // The third part of an entry lists the charges of each single wand: 12 + 3 gives the 15 on the
  // sheet. For scrolls, -1 means no charges.
  const bag = '122_2_-1/_-1/,3970_2_12/3/_5/5/,';
  const perso = character('human barbarian 1', { with: { sac_a_dos: bag } });
  expect(perso.pou_bag_txt.replaceAll('</br>', '|').replaceAll(tags, '')).toBe(
    'Scrolls|bull&apos;s strength &mdash; CL 3rd, x2Wands|cure light wounds (1d8+1 hp) &mdash; CL 1st, x2, 15 charges',
  );
});

const [SCROLL, WAND] = [17, 19];

// A plain scroll costs 3 × 9 × 25 = 675. At 1125 its level is 5, which heightening turns into a DC
// of 17, while empowering leaves the DC at 14. At 1575 the level is 7, two of which pay for the
// empowering. The 1000 extra for components must not pass for a higher level. Cypher Magic adds a
// die for a scroll, but not for a wand.
it.each<[string, string, Partial<Objet>, number[]?]>([
  ['an empowered one', '[9d6]&times;1.5 dam., DC 14', { prix_base: 1125, meta_lie1: empower }],
  ['one with dear components', '9d6 dam., DC 14', { prix_base: 1675 }],
  ['a heightened one', '9d6 dam., DC 17', { prix_base: 1125, meta_lie2: heighten }],
  [
    'a heightened one at the same time',
    '&times;1.5 dam., DC 17',
    { prix_base: 1575, meta_lie1: empower, meta_lie2: heighten },
  ],
  ['one with Cypher Magic', '10d6 dam., DC 14', { prix_base: 675 }, [7529]],
  ['a wand with Cypher Magic', '9d6 dam., DC 14', { type1: WAND, prix_base: 20_250 }, [7529]],
])('a scroll of Fireball: %s', (_, told, fields, owns = []) => {
  const id = 99_001;
  const scroll = new Objet({ id, nom_EN: 'Scroll', type1: SCROLL, NLS_base: 9, sort_lie: fireball, ...fields });
  Objets.add(scroll);
  // Runs even if an expectation fails, so the next case can register its own item under the same
  // id.
  onTestFinished(() => Objets.remove(scroll));
  const { pou_bag_txt } = character('human fighter 1', { owns, with: { sac_a_dos: `${id}_1_-1/_-1/,` } });
  expect(pou_bag_txt).toContain(told);
});

// The staff's level 15 gives way to 18, but the damage stays at ten dice, the limit of a fireball.
// Charisma 30 counts 10 where the staff itself counts 2, so the DC rises from 17 to 25.
it.each([
  ['someone who cannot cast', 'human barbarian 1', 'CL 15th ; 7 charges', 'fireball (10d6 dam., DC 17)'],
  ['a better caster', 'human sorcerer 18, Cha 30', 'CL 18th ; 7 charges', 'fireball (10d6 dam., DC 25)'],
])('a staff in the hands of %s', (_, who, strength, spell) => {
  const { pou_bat_txt } = character(who, { with: { sac_a_dos: '2928_1_7/_5/,' }, worn: { arme1: 2928 } });
  const shown = pou_bat_txt.replaceAll(tags, '');
  expect(shown).toContain(strength);
  expect(shown).toContain(spell);
});
