import '../../../src/rules';
import { expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import { contextOf } from '../../../src/rules/character-context';
import { recalcPJ } from '../../../src/rules/recalculation/run';

const breastplate = 1627;
const heavyShield = 1639;
const shieldFocus = 1462;

/** A half-elf, barbarian 5 and druid 4, in a breastplate. */
const hero = {
  race: 1,
  classe1_niv: 5,
  classe2: 3,
  classe2_niv: 4,
  force: 18,
  dexterite: 14,
  constitution: 14,
  pv_classes: 70,
  pouvoirs_du_perso_base: `${shieldFocus},`,
  objets_equipes_armure_base: breastplate,
  objets_equipes_bouclier_base: heavyShield,
  dos: `${breastplate}_1_-1/_30/,${heavyShield}_1_-1/_20/,`,
};

it.each([
  [
    'at rest',
    '',
    { force_temp: 18, pv_max: 88, BMO: 12, DMD: 24, JS_Vig: 10, JS_Vol: 5, VD: 20 },
    '21, touch 12, flat-footed 19',
  ],
  [
    'raging',
    '3_-1_-1_5,',
    { force_temp: 22, pv_max: 106, BMO: 14, DMD: 24, JS_Vig: 12, JS_Vol: 7, VD: 20 },
    '19, touch 10, flat-footed 17',
  ],
])('a character %s', (_, pouvoirs_actives, expected, armourClass) => {
  const perso = new Perso({ ...hero, pouvoirs_actives });
  recalcPJ(contextOf(perso), 'tout');
  expect(perso).toMatchObject({ ...expected, poids_porte: 45, charge_transportee: 1, pen_armure: 6 });
  expect(perso.CA).toContain(`</b> ${armourClass}</br>`);
});
