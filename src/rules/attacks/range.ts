/** How far an attack reaches, and what it shoots. */

import { classIds } from '../../model/ids/classes';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { weaponIds } from '../../model/ids/weapons';
import { getValBazChp } from '../../text/bazar';
import { safeText } from '../../text/entities';
import { languageSuffix } from '../../text/language';
import { formInEffect } from '../forms/shape';
import { isNormalMuni } from '../items/found-items';
import { optionBonus } from '../levels/favoured-class';
import { modes } from './combat-modes';
import { gripOf } from './grip';
import { itemText } from './item-texts';
import type { Strike } from './strike';
import { abilities, isMadeOrGranted } from './weapon-abilities';

// Range

const hurling = [modes.handOfTheApprentice, modes.handOfTheAcolyte];
const HURLED_RANGE = 30;

/** Giant forms throw rocks no farther than this. */
export const farthestOfForm: Readonly<Record<number, number>> = {
  2827: 60, // Giant Form I
  2828: 120, // Giant Form II
};

const DWARVEN_THROWER = 2681;
const FARTHER_BOMBS = 5333;
const DISTANT_ARROWS = 4025;
const HAWKEYE = 6408;
const SKILLED_THROWER = 1259;

/** Acid, alchemist's fire, holy water and tanglefoot bags fly half as far as bombs. */
const flasks = [2055, 2056, 2059, 2062];
const FLASK_RANGE = 10;

function ofWeapon(s: Strike): number {
  const { c, item } = s;
  if (s.isItem(...flasks)) return FLASK_RANGE;
  const limit = s.isKind('rocher') && formInEffect(c) ? farthestOfForm[c.shape?.power ?? 0] : undefined;
  if (limit) return Math.min(item.portee, limit);
  return s.isItem(DWARVEN_THROWER) && c.character?.race === raceIds.dwarf
    ? Math.max(item.portee, HURLED_RANGE)
    : item.portee;
}

/** Doubled by enchanted arrows and by a power laid on the weapon, unless the weapon reaches twice as far by itself. */
function distanceFactor(s: Strike): number {
  if (getValBazChp(s.item.pou_arme_txt, 'pou_arme_longue_portee', 'pou_arm')) return 1;
  const arrows = isNormalMuni(s.weapon.id, s.entry.ammunition) && s.c.owns(DISTANT_ARROWS);
  return (arrows ? 2 : 1) * (isMadeOrGranted(s, abilities.distance) ? 2 : 1);
}

/** Raging barbarians throw things of the size that fits them farther. */
function hurledRange(s: Strike): number | undefined {
  const { c, item } = s;
  if (item.id !== itemIds.smallestHurledObject - 4 + c.record.typ_taille + gripOf(s).hands) return undefined;
  if (c.owns(powerIds.greaterHurling)) return 30;
  return c.owns(powerIds.hurling) ? 20 : undefined;
}

function rangeOf(s: Strike): number {
  const { c } = s;
  if (s.uses(...hurling)) return HURLED_RANGE;
  const bombs = s.isWeapon(weaponIds.splashWeapon) && c.owns(FARTHER_BOMBS);
  const farther = bombs ? 5 * Math.floor(optionBonus(c.record, classIds.alchemist, raceIds.halfElf) / 5) : 0;
  const thrown = s.isThrown ? [c.owns(SKILLED_THROWER), c.has(powerIds.bombersEye)].filter(Boolean).length * 10 : 0;
  const hawkeye = s.isBow && c.owns(HAWKEYE) ? 5 * Math.floor((s.levelIn('fighter') + 2) / 4) : 0;
  return hurledRange(s) ?? (ofWeapon(s) + farther) * distanceFactor(s) + thrown + hawkeye;
}

/** ", 100 ft", '' for a lasso */
export function rangeText(s: Strike): string {
  const range = rangeOf(s);
  return range > 0 ? s.phrase(', ', s.c.length(range), ' ', 'ft') : '';
}

// Ammunition

const SLEEP_ARROW = 2619;
/** Each kind comes for every type of creature. */
const slayingArrows: readonly (readonly [first: number, last: number, effect: string])[] = [
  [2620, 2648, 'Fort DC 20 or take additional 50 points of damage'],
  [2649, 2677, 'Fort DC 23 or take additional 100 points of damage'],
];

function effectOf(s: Strike, id: number, name: string): string {
  if (s.isDispelled) return '';
  if (id === SLEEP_ARROW) return s.phrase(' (', 'nonlethal damage, Will DC 11 or fall asleep', ')');
  const slaying = slayingArrows.find(([first, last]) => id >= first && id <= last);
  return slaying ? s.phrase(' (', /\[.*\]/.exec(name)?.[0] ?? '', ' : ', slaying[2], ')') : '';
}

const ROD_OF_NEGATION = 2878;

/** " ; ammunition - sleep arrow (...)" for weapons that shoot something. */
export function ammunitionText(s: Strike): string {
  const isSlung = [weaponIds.sling, weaponIds.slingStaff].some((id) => id === s.weapon.id);
  const shoots = (!s.isThrown || isSlung || s.isItem(itemIds.magicStone)) && s.isManufactured && !s.uses(...hurling);
  if (!shoots || s.isItem(itemIds.spinedShieldSpine, ROD_OF_NEGATION)) return '';
  const name = safeText(s.ammunition?.[`nom_${languageSuffix(s.c.language)}`] ?? 'normal');
  return ` ; <i>${s.phrase('ammunition')}</i> - ${name}${effectOf(s, s.entry.ammunition, name)}${itemText(s, 'ammunition')}`;
}
