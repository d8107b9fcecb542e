import { entriesOf } from '../../text/id-lists';
import { convTaiName } from '../../text/units';
import type { Context } from '../context';
import { abilityCode, ownCode } from '../creatures/coded-abilities';
import { calcAttDefEidolon, getAttNatEidolon } from '../creatures/eidolon-attacks';
import { convPluArmNat } from '../creatures/natural-attack-kinds';
import { damage, naturalWeapon, sizeSteps } from '../creatures/natural-damage';
import { chgtTaiArme2 } from '../forms/damage-dice';
import { information } from '../tables/information';
import type { Telling } from '../tables/telling';
import { ending } from '../texts/names';
import { convFrtoENAttNat } from '../texts/rules-words';
import { rakeItem, rendCode } from '../variables/natural-attacks';
import { dc, type Part, tell, value } from './parts';

/** Which natural weapons an attack is made with, whom it works on, and what it deals. */
const weaponName = (t: Telling, item: string | number) =>
  naturalWeapon(Number(item))?.weapon[`nat_nomDon_${ending(t.language)}`].toLowerCase() ?? '';

const sizeName = (t: Telling, size: number) => t.said(convTaiName(size));

const evolvedConstriction = 5276;

/** What follows the damage in "1d6/1.5_ and 1d6 acid" */
function constriction(t: Telling): string {
  const further = t.c.owns(evolvedConstriction) ? '' : abilityCode(t.c, 'constriction').split('_')[1];
  return `${t.value}${further ? t.said(further) : ''}`;
}

function rend(t: Telling): string {
  const [item] = rendCode(t.c).split('_');
  const weapon = naturalWeapon(Number(item))?.weapon;
  return weapon ? `${weaponName(t, item)} (x${weapon.nat_nb}), ${t.value}` : '';
}

function rake(t: Telling): string {
  const weapon = naturalWeapon(rakeItem(t.c))?.weapon;
  if (!weapon) return '';
  const name = convFrtoENAttNat(weapon.nat_nom, t.language, weapon.id);
  return `${weapon.nat_nb > 1 ? `${weapon.nat_nb} ${convPluArmNat(name)}` : name} ${t.value}`;
}

const grabsAnySize = 4877;
const grabsLarger = 4780;
const wildShape = 2825;
const powerfulShape = 7852;

function grabbed(t: Telling): string {
  const { c } = t;
  if (c.owns(grabsAnySize)) return t.said('any size');
  const more = (c.owns(grabsLarger) ? 2 : 0) + (c.has(wildShape) && c.owns(powerfulShape) ? 1 : 0);
  return sizeName(t, c.record.typ_taille_temp + more);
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
  2199: tell(
    (t) => weaponName(t, ownCode(t.c, 'charge_puissante').split('_')[0]),
    (t) => String(t.value || ''),
  ),
  2201: tell(constriction), // Constrict
  2205: tell(grabbed), // Grab
  2206: tell(rend), // Rend
  2220: tell(rake), // Rake
  2552: tell(spines('1d8', 0.5), dc(value)), // Beard
  2611: tell(spines('3d8', 1.5)), // Impale
  2612: tell(spines('1d8', 1)), // Barbed Defense
  3523: tell((t) => sizeName(t, t.c.record.typ_taille_temp)), // Pushing Assault
  4563: tell(crushing('2d8', 7, 3), dc(value)), // Crush
  4564: tell(crushing('2d6', 8, 4), dc(value)), // Tail Sweep
});

const evolvedPull = 5248;
const evolvedPush = 5268;

/** The natural weapons that an evolution was taken for, in a code such as "3362/3371/_5" */
function evolvedCode(c: Context, evolution: number): string {
  const list = c.isCharacter ? c.record.evolutions : (c.allies?.eidolon_evolutions ?? '');
  const weapons = entriesOf(list)
    .filter((entry) => entry.startsWith(`${evolution}_1_`))
    .map((entry) => entry.split('_')[2])
    .map((kind) => getAttNatEidolon(kind, calcAttDefEidolon(c, list, kind)));
  return `${weapons.map((item) => `${item}/`).join('')}_5`;
}

/** "3362/_5": the natural weapons and how far they move the victim. */
function moved(t: Telling, code: string, metresOf: (feet: number) => number, sizeWord: string): string {
  if (code === '') return '';
  const [weapons, distance] = code.split('_');
  const names = weapons.split('/').filter(Boolean);
  const feet = Number(distance) || 0;
  return [
    names.map((item) => weaponName(t, item)).join('/'),
    `${t.language === 'francais' ? metresOf(feet) : feet} ${t.said('ft')}`,
    `${t.said(sizeWord)} ${sizeName(t, t.c.record.typ_taille_temp)}`,
  ].join(', ');
}

information({
  // Pull
  2195: tell((t) => {
    const code = t.c.owns(evolvedPull) ? evolvedCode(t.c, 4) : abilityCode(t.c, 'attirer');
    return moved(t, code, (feet) => Math.floor(feet / 5) * 1.5, 'Size');
  }),
  // Push
  5267: tell((t) => {
    const code = t.c.owns(evolvedPush) ? evolvedCode(t.c, 25) : ownCode(t.c, 'repousser');
    return moved(t, code, (feet) => Math.floor((feet / 5) * 1.5), 'size');
  }),
});
