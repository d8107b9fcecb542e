import { getTextLangue } from '../../app/language';
import { emptySlotItem } from '../../model/tables/equipment-slots';
import { Classes } from '../../store/classes';
import type { Context } from '../context';
import { isCreature, isOfSubtype } from '../creature-fields';
import { forEveryone } from '../everyone';
import { computedItem } from '../items/computed-items';
import { bestiaryItem } from '../items/equipment-sets';
import { classLevels } from '../levels/class-levels';
import { levelIn } from '../levels/level-in';

/** Proficiency with armour (0 none, 1 light, 2 medium, 3 heavy) and shields (0 none, 1 shields, 2 tower shields too). */
const LIGHT = 1;
const MEDIUM = 2;
const HEAVY = 3;
const SHIELDS = 1;
const TOWER_SHIELDS = 2;

const armourFeats = { 1466: LIGHT, 1467: MEDIUM, 1468: HEAVY };
const armourPowers = { 7660: MEDIUM, 2389: HEAVY, 5045: HEAVY, 7664: HEAVY };
const shieldFeats = { 1458: SHIELDS, 1464: TOWER_SHIELDS };
const shieldPowers = { 2389: TOWER_SHIELDS };

const ARCANE_ARMOR = 3237;
const WAR_TRAINED = 2168;

type Grades = Readonly<Record<number, number>>;

function best(grades: Grades, counts: (id: number) => boolean): number {
  return Math.max(0, ...Object.entries(grades).map(([id, grade]) => (counts(Number(id)) ? grade : 0)));
}

function ofClasses(c: Context, field: 'armures' | 'boucliers'): number {
  const classes = classLevels(c.record).slice(0, 5);
  return Math.max(...classes.map(([id]) => Classes.getById(id)?.[field] ?? 0));
}

const typesWithGear = ['aberration', 'exterieur', 'fee', 'humanoide', 'humanoide monstrueux', 'mort-vivant'];

/** Whether a creature is one that wears and wields things. */
function usesGear(c: Context): boolean {
  if (!isCreature(c.record)) return false;
  return (
    typesWithGear.includes(c.record.type) || isOfSubtype(c.record, 'elementaire') || isOfSubtype(c.record, 'metamorphe')
  );
}

export function getExpArmure(c: Context): number {
  if (isCreature(c.record) && c.record.type === 'animal' && c.has(WAR_TRAINED)) return HEAVY;
  const arcane = c.owns(ARCANE_ARMOR) ? (levelIn('bard', c.record) >= 16 ? HEAVY : MEDIUM) : 0;
  return Math.max(
    best(armourFeats, (id) => c.hasFeat(id)),
    best(armourPowers, (id) => c.owns(id)),
    arcane,
    ofClasses(c, 'armures'),
    usesGear(c) ? (computedItem(bestiaryItem(c.record, 'armure'))?.typ_armure ?? 0) : 0,
  );
}

export function getExpBouclier(c: Context): number {
  const hasOwn = () => c.record.expertise_armures > 0 || bestiaryItem(c.record, 'bouclier') !== emptySlotItem;
  return Math.max(
    best(shieldFeats, (id) => c.hasFeat(id)),
    best(shieldPowers, (id) => c.owns(id)),
    ofClasses(c, 'boucliers'),
    usesGear(c) && hasOwn() ? SHIELDS : 0,
  );
}

const armourTexts = ['No armor', 'Light armors', 'Medium armors', 'Heavy armors'];
const shieldTexts = ['No shield', 'Shields', 'Tower shield'];

export function getExpArmureTxt(c: Context): string {
  const { expertise_armures, expertise_boucliers } = c.record;
  const texts = [armourTexts[expertise_armures], shieldTexts[expertise_boucliers]];
  return texts.map((text) => getTextLangue(text, c.master.langue)).join(', ');
}

forEveryone({
  expertise_armures: getExpArmure,
  expertise_boucliers: getExpBouclier,
  expertise_armures_txt: getExpArmureTxt,
});
