/** The spells that a druid's wild shape stands for, by level. */

import { archetypeIds } from '../../model/ids/archetypes';
import { powerIds } from '../../model/ids/powers';
import { Pouvoirs } from '../../store/powers';
import { listOf } from '../../text/id-lists';
import { findNivArch } from '../levels/class-levels';
import { calcNivFormeAni } from '../levels/feature-levels';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { idToName } from '../texts/names';
import { bracketsBy, uses } from './parts';

const animals = { I: powerIds.beastShapeI, II: powerIds.beastShapeII, III: powerIds.beastShapeIII };
const elementals = {
  I: powerIds.elementalBodyI,
  II: powerIds.elementalBodyII,
  III: powerIds.elementalBodyIII,
  IV: powerIds.elementalBodyIV,
};
/**
 * `forms` strips whatever is listed here for the druids without plants, so a plant spell used in
 * the level table has to be here too.
 */
const plants = { I: powerIds.plantShapeI, II: powerIds.plantShapeII, III: powerIds.plantShapeIII };
const giants = { I: powerIds.giantFormI, II: powerIds.giantFormII };

/**
 * Highest level first, because `forms` takes the first row whose start is not above the level:
 * level 9 skips 12 and 10 and stops at 8. In ascending order the row for 0 would match every time.
 */
const formsByLevel: readonly (readonly [from: number, forms: readonly number[]])[] = [
  [12, [animals.III, elementals.IV, plants.III]],
  [10, [animals.III, elementals.III, plants.II]],
  [8, [animals.III, elementals.II, plants.I]],
  [6, [animals.II, elementals.I]],
  [0, [animals.I]],
];

/** Druids of caves, deserts and mountains do not turn into plants. */
const withoutPlants = [archetypeIds.caveDruid, archetypeIds.desertDruid, archetypeIds.mountainDruid];

/** Shamans take the strongest forms of their own animals from the start, and for longer. */
const shamans: readonly (readonly [archetype: number, animals: string])[] = [
  [36, 'for felines'],
  [37, 'for canines'],
  [38, 'for bears'],
  [39, 'for reptiles'],
  [35, 'for eagle or roc'],
];

const isA = ({ c }: PowerTextContext, archetype: number) => findNivArch(c.record, archetype) > 0;
/**
 * With levels in several of these archetypes, the one listed first counts.
 */
const shamanOf = (t: PowerTextContext) => shamans.find(([archetype]) => isA(t, archetype));

/**
 * Here `t.level` is already the wild shape level that `bracketsBy` put in. A shaman at 8 reads
 * "max 8 hr/12 hr", the second figure being for the favoured animals.
 */
function duration(t: PowerTextContext): string {
  const hours = (level: number) => `${level} ${t.said('hr')}`;
  return `max ${hours(t.level)}${shamanOf(t) ? `/${hours(t.level + 4)}` : ''}`;
}

function forms(t: PowerTextContext): string {
  let spells = formsByLevel.find(([from]) => t.level >= from)?.[1] ?? [animals.I];
  if (withoutPlants.some((archetype) => isA(t, archetype))) {
    // `filter` builds a new array, as the spread below does, so the shared rows of `formsByLevel`
    // stay unchanged.
    spells = spells.filter((spell) => !Object.values<number>(plants).includes(spell));
  }
  // Giants come with the levels of the druid, not with those of its wild shape.
  const mountain = findNivArch(t.c.record, archetypeIds.mountainDruid);
  if (mountain >= 12) spells = [...spells, mountain >= 16 ? giants.II : giants.I];
  const names = idToName(listOf(spells), Pouvoirs, t.language);
  const shaman = shamanOf(t);
  // From level 8 the table itself grants the third beast shape, so a shaman has nothing to add.
  if (!shaman || spells.includes(animals.III)) return names;
  const beastShape = t.said('Beast Shape');
  const own = `${beastShape} ${spells.includes(animals.II) ? 'II' : 'I'}`;
  // Works on the finished text, so the translated "Beast Shape" plus numeral must match the
  // spell's name exactly; otherwise `replace` changes nothing. At level 6 a feline shaman gets
  // "Beast Shape II/Beast Shape III for felines".
  return names.replace(own, `${own}/${beastShape} III ${t.said(shaman[1])}`);
}

information({ 2825: bracketsBy(calcNivFormeAni)(uses(), duration, forms) }); // Wild Shape
