/*
 * Checks natural weapons, shield bashes and furious weapons on a few made-up items. They are added
 * to the shared stores once, under ids that the tests then look up.
 */
import { expect, it } from 'vitest';
import { Arme } from '../../../src/model/arme';
import { Objet } from '../../../src/model/objet';
import { Perso } from '../../../src/model/perso';
import { chgtArmNatName, findAttNat } from '../../../src/rules/items/natural-weapons';
import { getFuriousWeaponBon, isBash } from '../../../src/rules/items/weapons-in-hand';
import { Objets } from '../../../src/store/items';
import { Armes } from '../../../src/store/weapons';

const names = { nom_EN: '2 fangs (1d4e)', nom_FR: '2 crocs (1d4e)' };
const [fangs, largeFangs, shield, axe] = [9101, 9102, 9103, 9104];
Armes.add(new Arme({ ...names, id: 9100, nat: true, nat_nom: 'croc', nat_nb: 2, nat_deg: '1d4', typeB: 4 }));
// Both fangs point to weapon 9100 and differ just in size; the first has none set and is found as
// size 5.
Objets.add(
  new Objet({ ...names, id: fangs, type1: 13, arme: 9100 }),
  new Objet({ ...names, id: largeFangs, type1: 13, arme: 9100, taille: 6 }),
  new Objet({ ...names, id: shield, bouclier: 23 }),
  new Objet({ ...names, id: axe, arme_alt: 3, pou_arme_txt: '__pou_arme_furieuse:1__' }),
);

it('a natural weapon is found by kind, number, damage and size', () => {
  expect(findAttNat('croc', 2, '1d4', 5)).toBe(fangs);
  expect(findAttNat('croc', 2, '1d4', 6)).toBe(largeFangs);
  // A wrong die or number gives 0 rather than the nearest match.
  expect([findAttNat('croc', 2, '1d6', 5), findAttNat('croc', 0, '1d4', 5)]).toEqual([0, 0]);
});

it('its name tells the damage of its size', () => {
  const nameOf = (id: number) => chgtArmNatName(Objets.getById(id) as Objet, names.nom_EN);
  // The axe is no natural weapon, so its name comes back untouched despite the dice in it.
  expect([nameOf(fangs), nameOf(largeFangs), nameOf(axe)]).toEqual([names.nom_EN, '2 fangs (2d4E)', names.nom_EN]);
});

it('an attack with a shield is a bash', () => {
  expect(isBash(`1200///${axe}_0_1///${shield}_0_1///`)).toBe(true);
  // Both attack strings name the same axe and shield and differ in one leading digit, so a shield
  // in the string is not enough for a bash.
  expect([isBash(`1100///${axe}_0_1///${shield}_0_1///`), isBash('')]).toEqual([false, false]);
});

it('the best furious weapon in hand counts', () => {
  // The axe's arme_alt of 3 is the result; empty hands give 0.
  const hero = new Perso({ objets_equipes_arme2: axe, objets_equipes_arme3: shield });
  expect([getFuriousWeaponBon(hero), getFuriousWeaponBon(new Perso())]).toEqual([3, 0]);
});
