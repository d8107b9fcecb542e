import { expect, it } from 'vitest';
import { Pouvoir } from '../../../src/model/pouvoir';
import { genUtQuot } from '../../../src/rules/sheet/daily-uses';
import { variables } from '../../../src/rules/tables/variables';
import { Pouvoirs } from '../../../src/store/powers';
import { creature } from '../creature';

variables({ 9401: 3, 9402: 0, 9403: 1, 9404: 2 });

const power = (id: number, name: string, more: Partial<Pouvoir> = {}) =>
  new Pouvoir({ id, numId: id, nomV_EN: name, nomV_FR: name, utilisations_quotidiennes: true, ...more });
Pouvoirs.add(
  power(9401, 'Stunning Fist'),
  power(9402, 'Not Yet'),
  power(9403, 'Cloak', { type: 'objet', typ_util_quot: 's' }),
  power(9404, 'Ring', { type: 'objet' }),
);

it('tells what is left of limited powers: own ones once, those of items for each item', () => {
  const record = {
    pouvoirs_du_perso: '9401,9402,9401,',
    pouvoirs_des_possessions: '9403,9403,',
    pouvoirs_actifs: '9401,9403,9404,',
    utilQuotPou: '9401_1_4/,9404_1_1/,',
  };
  expect(genUtQuot(creature({ record }))).toBe(
    '<div style = "text-indent: -15px; margin-left: 15px"><b>Remaining Daily Uses</b> Stunning Fist (-1/day), Cloak (1/week), Cloak (1/week), Ring (1/day)</div>',
  );
  expect(genUtQuot(creature({}))).toBe('');
});
