import { expect, it } from 'vitest';
import { Pouvoir } from '../../../src/model/pouvoir';
import { isCalculating } from '../../../src/platform/calculation';
import { equip } from '../../../src/rules/items/equip';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { bonus } from '../../../src/rules/tables/bonuses';
import { Pouvoirs } from '../../../src/store/powers';
import { character } from '../character';

const RAGE = 3;

it.each([
  ['rage is over', '', { force_temp: 16, JS_Vol: 0 }],
  ['rage begins', `${RAGE}_-1_-1_-1,`, { force_temp: 20, JS_Vol: 2 }],
])('computes what was asked for: %s', (_, pouvoirs_actives, expected) => {
  const perso = character('human barbarian 1, Str 16');
  Object.assign(perso, { pouvoirs_actives, recalc_perso: 'base,' });
  recalculate(perso);
  expect(perso).toMatchObject({ ...expected, recalc_perso: '' });
});

it('needs no second run: telepathy stands among the languages', () => {
  const DEMONIC_MIGHT = 3291;
  expect(character('human sorcerer 20', { owns: [DEMONIC_MIGHT] }).ajout_langues).toBe('telepathy 60 ft');
});

it('armour disturbs the spells of who puts it on', () => {
  const perso = character('human sorcerer 1, Cha 16');
  equip(perso, 0, 'armure', 1618); // Leather
  recalculate(perso);
  expect(perso.classe1_nbsorts_txt).toContain('Spell failure 10%');
});

it('leaves alone what was not', () => {
  const perso = character('human barbarian 1, Str 16');
  Object.assign(perso, { force: 10, comp_txt: 'as it was', res_txt: 'as it was', recalc_perso: 'base,' });
  recalculate(perso);
  expect(perso).toMatchObject({ force_temp: 10, comp_txt: 'as it was', res_txt: 'as it was' });
  recalculate(perso, { everything: true });
  expect(perso.res_txt).not.toBe('as it was');
});

it('works a text added by a power out without the statistics', () => {
  const perso = character('human barbarian 1, Str 16');
  Object.assign(perso, { force: 10, pouvoirs_actives: '1268_-1_-1_-1,', recalc_perso: 'pouAct,txt,' });
  recalculate(perso);
  expect(perso).toMatchObject({ force_temp: 16, etats_prej: '1268,' });
});

it('changes nothing when a step fails', () => {
  const FAILING = 9500;
  Pouvoirs.add(new Pouvoir({ id: FAILING, numId: FAILING }));
  bonus('guerison_acceleree', {
    [FAILING]: () => {
      throw new Error('a rule that fails');
    },
  });
  const perso = character('human barbarian 1, Str 16');
  Object.assign(perso, { force: 20, pouvoirs_actives: `${FAILING}_1_-1_-1,`, recalc_perso: 'tout,', allie_etudie: 3 });
  expect(() => recalculate(perso)).toThrow('a rule that fails');
  expect(perso).toMatchObject({ force_temp: 16, pouvoirs_actifs: '2,', recalc_perso: 'tout,', allie_etudie: 0 });
  expect(isCalculating()).toBe(false);
});
