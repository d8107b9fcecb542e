/** Which natural weapons an attack is made with, whom it works on, and what it deals. */

import { evolutionIds } from '../../model/ids/evolutions';
import { powerIds } from '../../model/ids/powers';
import { entriesOf } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { convTaiName } from '../../text/units';
import type { Context } from '../context';
import { abilityCode, ownCode } from '../creatures/coded-abilities';
import { attacksPerRank, calcAttDefEidolon, getAttNatEidolon } from '../creatures/eidolon-attacks';
import { convPluArmNat } from '../creatures/natural-attack-kinds';
import { damage, naturalWeapon, sizeSteps } from '../creatures/natural-damage';
import { evolutionList } from '../evolution-list';
import { chgtTaiArme2 } from '../forms/damage-dice';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { convFrtoENAttNat } from '../texts/rules-words';
import { rakeItem, rendCode } from '../variables/natural-attacks';
import { brackets, dc, type Part, value } from './parts';

const weaponName = (t: PowerTextContext, item: string | number) =>
  naturalWeapon(Number(item))?.weapon[`nat_nomDon_${languageSuffix(t.language)}`].toLowerCase() ?? '';

const sizeName = (t: PowerTextContext, size: number) => t.said(convTaiName(size));

/** What follows the damage in "1d6/1.5_ and 1d6 acid" */
function constriction(t: PowerTextContext): string {
  const further = t.c.owns(powerIds.evolvedConstrict) ? '' : abilityCode(t.c, 'constriction').split('_')[1];
  return `${t.value || ''}${further ? t.said(further) : ''}`;
}

function rend(t: PowerTextContext): string {
  const [item] = rendCode(t.c).split('_');
  const weapon = naturalWeapon(Number(item))?.weapon;
  return weapon ? `${weaponName(t, item)} (x${weapon.nat_nb}), ${t.value}` : '';
}

function rake(t: PowerTextContext): string {
  const weapon = naturalWeapon(rakeItem(t.c))?.weapon;
  if (!weapon) return '';
  const name = convFrtoENAttNat(weapon.nat_nom, t.language, weapon.id);
  return `${weapon.nat_nb > 1 ? `${weapon.nat_nb} ${convPluArmNat(name)}` : name} ${t.value}`;
}

const GRABS_ANY_SIZE = 4877;
const GRABS_LARGER = 4780;

function grabbed(t: PowerTextContext): string {
  const { c } = t;
  if (c.owns(GRABS_ANY_SIZE)) return t.said('any size');
  // Eidolons hold only what is smaller than they are.
  const less = c.owns(powerIds.evolvedGrab) ? 1 : 0;
  const more = (c.owns(GRABS_LARGER) ? 2 : 0) + (c.has(powerIds.wildShape) && c.owns(powerIds.powerfulShape) ? 1 : 0);
  return sizeName(t, c.record.typ_taille_temp + more - less);
}

/** A dragon falls on or sweeps away creatures that are much smaller. */
const crushing =
  (dice: string, diceSize: number, smaller: number): Part =>
  (t) => {
    const { record } = t.c;
    const resized = chgtTaiArme2(dice, record.typ_taille_temp - diceSize, record.typ_taille);
    const strength = Math.floor(t.c.modifier('force') * 1.5);
    return `${t.said('size')} ${sizeName(t, record.typ_taille_temp - smaller)}, ${resized}+${strength}`;
  };

/** Beards and spines: dice by size with a part of the Strength */
const spines =
  (dice: string, strength: number): Part =>
  ({ c }) =>
    damage(chgtTaiArme2(dice, sizeSteps(c), c.record.typ_taille), Math.floor(c.modifier('force') * strength));

information({
  // Powerful Charge
  2199: brackets(
    (t) => weaponName(t, ownCode(t.c, 'charge_puissante').split('_')[0]),
    (t) => String(t.value || ''),
  ),
  2201: brackets(constriction), // Constrict
  2205: brackets(grabbed), // Grab
  2206: brackets(rend), // Rend
  2220: brackets(rake), // Rake
  2552: brackets(spines('1d8', 0.5), dc(value)), // Beard
  2611: brackets(spines('3d8', 1.5)), // Impale
  2612: brackets(spines('1d8', 1)), // Barbed Defense
  3523: brackets((t) => sizeName(t, t.c.record.typ_taille_temp)), // Pushing Assault
  4563: brackets(crushing('2d8', 7, 3), dc(value)), // Crush
  4564: brackets(crushing('2d6', 8, 4), dc(value)), // Tail Sweep
});

/** The natural weapons that an evolution was taken for, in a code such as "3362/3371/_5" */
function evolvedCode(c: Context, evolution: number): string {
  const list = evolutionList(c);
  const weapons = entriesOf(list)
    .filter((entry) => entry.startsWith(`${evolution}_1_`))
    .map((entry) => entry.split('_')[2])
    .map((kind) => getAttNatEidolon(kind, calcAttDefEidolon(c, list, kind) || attacksPerRank(kind)));
  return `${weapons.map((item) => `${item}/`).join('')}_5`;
}

/** "3362/_5": the natural weapons and how far they move the victim. */
function moved(t: PowerTextContext, code: string, sizeWord: string): string {
  if (code === '') return '';
  const [weapons, distance] = code.split('_');
  const names = weapons.split('/').filter(Boolean);
  return [
    names.map((item) => weaponName(t, item)).join('/'),
    t.feet(Number(distance) || 0),
    `${t.said(sizeWord)} ${sizeName(t, t.c.record.typ_taille_temp)}`,
  ].join(', ');
}

information({
  // Pull
  2195: brackets((t) => {
    const code = t.c.owns(powerIds.evolvedPull) ? evolvedCode(t.c, evolutionIds.pull) : abilityCode(t.c, 'attirer');
    return moved(t, code, 'Size');
  }),
  // Push
  5267: brackets((t) => {
    const code = t.c.owns(powerIds.evolvedPush) ? evolvedCode(t.c, evolutionIds.push) : ownCode(t.c, 'repousser');
    return moved(t, code, 'size');
  }),
});
