import { Pouvoirs } from '../../store/powers';
import { listOf } from '../../text/id-lists';
import { findNivArch } from '../levels/class-levels';
import { calcNivFormeAni } from '../levels/feature-levels';
import { information } from '../tables/information';
import type { Telling } from '../tables/telling';
import { idToName } from '../texts/names';
import { tellBy, uses } from './parts';

/** The spells that a druid's wild shape stands for, by level. */
const animals = { I: 2542, II: 2543, III: 2544 };
const elementals = { I: 2835, II: 2836, III: 2837, IV: 1080 };
const plants = { I: 2829, II: 2830, III: 2831 };
const giants = { I: 2827, II: 2828 };

const formsByLevel: readonly (readonly [from: number, forms: readonly number[]])[] = [
  [12, [animals.III, elementals.IV, plants.III]],
  [10, [animals.III, elementals.III, plants.II]],
  [8, [animals.III, elementals.II, plants.I]],
  [6, [animals.II, elementals.I]],
  [0, [animals.I]],
];

const mountainDruid = 31;
/** Druids of caves, deserts and mountains do not turn into plants. */
const withoutPlants = [28, 29, mountainDruid];

/** Shamans take the strongest forms of their own animals from the start, and for longer. */
const shamans: readonly (readonly [archetype: number, animals: string])[] = [
  [36, 'for felines'],
  [37, 'for canines'],
  [38, 'for bears'],
  [39, 'for reptiles'],
  [35, 'for eagle or roc'],
];

const isA = ({ c }: Telling, archetype: number) => findNivArch(c.record, archetype) > 0;
const shamanOf = (t: Telling) => shamans.find(([archetype]) => isA(t, archetype));

function duration(t: Telling): string {
  const hours = (level: number) => `${level} ${t.said('hr')}`;
  return `max ${hours(t.level)}${shamanOf(t) ? `/${hours(t.level + 4)}` : ''}`;
}

function forms(t: Telling): string {
  let spells = formsByLevel.find(([from]) => t.level >= from)?.[1] ?? [animals.I];
  if (withoutPlants.some((archetype) => isA(t, archetype))) {
    spells = spells.filter((spell) => !Object.values(plants).includes(spell));
  }
  // Giants come with the levels of the druid, not with those of its wild shape.
  const mountain = findNivArch(t.c.record, mountainDruid);
  if (mountain >= 12) spells = [...spells, mountain >= 16 ? giants.II : giants.I];
  const names = idToName(listOf(spells), Pouvoirs, t.language);
  const shaman = shamanOf(t);
  if (!shaman || spells.includes(animals.III)) return names;
  const beastShape = t.said('Beast Shape');
  const own = `${beastShape} ${spells.includes(animals.II) ? 'II' : 'I'}`;
  return names.replace(own, `${own}/${beastShape} III ${t.said(shaman[1])}`);
}

information({ 2825: tellBy(calcNivFormeAni)(uses(), duration, forms) }); // Wild Shape
