import { beforeAll, expect, it } from 'vitest';
import { noPreparedSpells } from '../../../src/model/perso/spells';
import { ajoutSort, lancerSort } from '../../../src/text/prepared-spells';
import { character, type More } from '../character';
import { addCasters } from './classes';

beforeAll(addCasters);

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
  list = ajoutSort(lancerSort(list, mist, 0, 0, 1), fireball, 1084, 0, 5);
  expect(lines('human druid 9, Wis 20', { with: { sorts_cla1: list } })).toEqual([
    '5th - empowered fireball ([9d6]&times;1.5 dam., DC 18)',
    '1st - <s>obscuring mist</s>, produce flame (1d6+5 dam., 9 min, touch attack +6, ranged touch attack +6) (x2)',
  ]);
});

it('spontaneous casters show what is left of a level', () => {
  const known = { grimoire1: '1138,1102,', lignage: 75, classe1_nbsorts1_utilises: 2 };
  expect(lines('human sorcerer 3, Cha 16', { with: known })).toEqual([
    '1st [4] - mage armor, magic missile (2 projectiles, 1d4+1/projectile)',
    '0 [&infin;] - drench (DC 13)',
    'Bloodline Draconic - Black',
  ]);
});

it('information can be switched off', () => {
  const [line] = lines('human sorcerer 3, Cha 16', { with: { grimoire1: '1138,', spellInfo_opt: false } });
  expect(line).toBe('1st [6] - magic missile');
});

it('scrolls and wands tell how many there are, and what a class does not help', () => {
  const bag = '122_2_-1/_-1/,3970_2_12/3/_5/5/,';
  const perso = character('human barbarian 1', { with: { sac_a_dos: bag } });
  expect(perso.pou_bag_txt.replaceAll('</br>', '|').replaceAll(tags, '')).toBe(
    'Scrolls|bull&apos;s strength &mdash; CL 3rd, x2Wands|cure light wounds (1d8+1 hp) &mdash; CL 1st, x2, 15 charges',
  );
});

it.each([
  ['someone who cannot cast', 'human barbarian 1', 'CL 15th ; 7 charges', 'fireball (10d6 dam., DC 17)'],
  ['a better caster', 'human sorcerer 18, Cha 30', 'CL 18th ; 7 charges', 'fireball (10d6 dam., DC 25)'],
])('a staff in the hands of %s', (_, who, strength, spell) => {
  const { pou_bat_txt } = character(who, { with: { sac_a_dos: '2928_1_7/_5/,' }, worn: { arme1: 2928 } });
  const shown = pou_bat_txt.replaceAll(tags, '');
  expect(shown).toContain(strength);
  expect(shown).toContain(spell);
});
