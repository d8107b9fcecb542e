/*
 * The line of remaining daily uses is built from four made-up powers and compared as a whole,
 * markup included. Their limits are registered in the table of variables and the powers in the
 * store before the test runs, because genUtQuot finds in the record only ids and counts of uses.
 */
import { expect, it } from 'vitest';
import { Pouvoir } from '../../../src/model/pouvoir';
import { genUtQuot } from '../../../src/rules/sheet/daily-uses';
import { variables } from '../../../src/rules/tables/variables';
import { Pouvoirs } from '../../../src/store/powers';
import { creature } from '../creature';

variables({ 99401: 3, 99402: 0, 99403: 1, 99404: 2 });

const power = (id: number, name: string, more: Partial<Pouvoir> = {}) =>
  new Pouvoir({ id, numId: id, nomV_EN: name, nomV_FR: name, utilisations_quotidiennes: true, ...more });
Pouvoirs.add(
  power(99401, 'Stunning Fist'),
  power(99402, 'Not Yet'),
  power(99403, 'Cloak', { type: 'objet', typ_util_quot: 's' }),
  power(99404, 'Ring', { type: 'objet' }),
);

it('tells what is left of limited powers: own ones once, those of items for each item', () => {
  // Stunning Fist was used 4 times out of 3 and shows 0, not -1; Ring has 2 - 1 = 1 left. Not Yet
  // has a limit of 0 and is left out. Cloak is listed twice because two items grant it.
  const record = {
    pouvoirs_du_perso: '99401,99402,99401,',
    pouvoirs_des_possessions: '99403,99403,',
    pouvoirs_actifs: '99401,99403,99404,',
    utilQuotPou: '99401_1_4/,99404_1_1/,',
  };
  expect(genUtQuot(creature({ record }))).toBe(
    '<div style = "text-indent: -15px; margin-left: 15px"><b>Remaining Daily Uses</b> Stunning Fist (0/day), Cloak (1/week), Cloak (1/week), Ring (1/day)</div>',
  );
  expect(genUtQuot(creature({}))).toBe('');
});
