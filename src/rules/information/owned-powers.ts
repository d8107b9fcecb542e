import { Domaines } from '../../store/domains';
import { Pouvoirs } from '../../store/powers';
import { getValTiretCode } from '../../text/numbered-codes';
import { intPar } from '../../text/parameters';
import { levelIn } from '../levels/level-in';
import { stepOf } from '../levels/training-steps';
import { saveDC } from '../tables/growth';
import { information } from '../tables/information';
import type { Telling } from '../tables/telling';
import { range } from '../tables/variables';
import { ending } from '../texts/names';
import { nameIn } from './choices';
import { type Part, tell, tellByClass, uses } from './parts';

/** Powers that list others which the creature has, known by their ids. */
const nameOf = (t: Telling, id: number) => nameIn(Pouvoirs, id, t);
/** "longsword" of "Weapon Focus [Longsword]" */
const parameterOf = (t: Telling, id: number) => intPar(nameOf(t, id).toLowerCase());
const byName = (names: readonly string[]) => [...names].sort().join(', ');
const owned = ({ c }: Telling, ids: readonly number[]) => ids.filter((id) => c.owns(id) && Pouvoirs.has(id));

const braceletOfMercy = 7116;
const mercyOfBracelet = 3643;
const spellMercies = [mercyOfBracelet, 3645, 3648];

/** Some mercies work like spells. */
function mercies(t: Telling): string {
  const level = levelIn('paladin', t.c.record);
  const names = owned(t, range(3639, 3653)).map((id) => {
    const isHelped = id === mercyOfBracelet && t.c.has(braceletOfMercy) && t.c.chose(id);
    const mercyLevel = level + (isHelped ? 4 : 0);
    return nameOf(t, id) + (spellMercies.includes(id) ? ` [${t.casterLevel(mercyLevel)}]` : '');
  });
  return `(${byName(names)})`;
}

const parameters = (ids: readonly number[]) => (t: Telling) =>
  `(${byName(owned(t, ids).map((id) => parameterOf(t, id)))})`;

/** Steps of training: a bonus with each step, and the kinds in the order of their ids. */
const steps = (ids: readonly number[], bonusOfStep: number) => (t: Telling) =>
  `(${owned(t, ids)
    .map((id) => `${parameterOf(t, id)} +${bonusOfStep * stepOf(id)}`)
    .join(', ')})`;

type Detail = (t: Telling) => string;
const roundsBy =
  (levels: number): Detail =>
  (t) =>
    `${Math.floor(t.level / levels)} rd`;
const casterLevel: Detail = (t) => t.casterLevel(t.level);

const crueltyDetails: Readonly<Record<number, Detail>> = {
  5346: roundsBy(1),
  5347: roundsBy(1),
  5348: roundsBy(2),
  5349: casterLevel,
  5351: casterLevel,
  5352: roundsBy(2),
  5354: casterLevel,
  5355: roundsBy(3),
  5356: roundsBy(1),
  5357: roundsBy(1),
  5358: roundsBy(4),
};

const cruelties: Part = (t) => {
  const names = owned(t, range(5345, 5359)).map((id) => {
    const detail = crueltyDetails[id]?.(t);
    return nameOf(t, id).toLowerCase() + (detail ? ` [${detail}]` : '');
  });
  return `${t.dc(saveDC('charisme')(t.level, t.c))} - ${byName(names)}`;
};

const terrainMastery = 5901;

/** Favoured terrains; boots of friendly terrain help in one of them, mastery in all. */
function terrains(t: Telling): string {
  const chosen = t.c.optionText('envPred');
  const isMaster = t.c.owns(terrainMastery);
  const names = range(1, 44).flatMap((terrain) => {
    const bonus = 2 * (getValTiretCode(chosen, terrain) || 0) + (t.c.has(7050 + terrain) ? 2 : 0);
    return bonus > 0 ? [`${parameterOf(t, 3940 + terrain)} +${bonus + (isMaster ? 2 : 0)}`] : [];
  });
  return `(${[...names.sort(), ...(isMaster ? [`${t.said('others')} +2`] : [])].join(', ')})`;
}

function masteries(t: Telling): string {
  const names = range(5841, 5864)
    .filter((id) => t.c.chose(id))
    .map((id) => parameterOf(t, id));
  return `${Math.max(1, t.c.modifier('sagesse'))} rd - ${byName(names)}`;
}

/** The forms that a shapeshifter has learnt */
function shifterForms(t: Telling): string {
  const names = owned(t, range(6627, 6632)).map((id) => nameOf(t, id));
  return `${names.join(', ')} - ${levelIn('ranger', t.c.record) + t.c.modifier('sagesse')} rd`;
}

const disciplines = range(7607, 7616);

function disciplineDetail(t: Telling, id: number): string {
  if ([7608, 7612, 7616].includes(id)) return t.dc(10 + t.level + t.c.modifier('charisme'));
  if (id === 7615) return `${t.level} rd`;
  return id === 7611 ? nameIn(Domaines, t.c.option('domaine_cheInf'), t) : '';
}

const knownDisciplines: Part = (t) => {
  const names = owned(t, disciplines).map((id) => {
    const detail = disciplineDetail(t, id);
    return nameOf(t, id) + (detail && ` [${detail}]`);
  });
  return `${uses()(t)} ; ${byName(names)}`;
};

const transmuterForms = { weaker: [2543, 2835], stronger: [2544, 2836] };

function formsOfTransmuter(t: Telling): string {
  const forms = levelIn('wizard', t.c.record) >= 12 ? transmuterForms.stronger : transmuterForms.weaker;
  return forms.map((spell) => nameOf(t, spell)).join(', ');
}

/** The metamagic that strengthens cures of the vindicator's own wounds: Empower Spell, later Maximize Spell */
function faithHealing(t: Telling): string {
  const spell = Pouvoirs.getById(t.level >= 8 ? 1091 : 1084);
  return spell?.[`nomCS_${ending(t.language)}`] ?? '';
}

information({
  33: steps([...range(3771, 3920), ...range(4470, 4474)], 2), // Favored Enemy
  3212: parameters(range(3213, 3221)), // Versatile Performance
  3591: tell(uses('rd'), formsOfTransmuter), // Change Shape
  3637: mercies, // Mercy
  3770: steps(range(3390, 3453), 1), // Weapon Training
  3985: terrains, // Favored Terrain
  4023: parameters([4022, ...range(4024, 4027)]), // Enhance Arrows
  5343: tellByClass('antipaladin')(cruelties), // Cruelty
  5865: tell(masteries), // Terrain Mastery
  5890: parameters([...range(5866, 5889), ...range(5891, 5899)]), // Terrain Dominance
  6030: tellByClass('holyVindicator')(faithHealing), // Faith Healing
  6409: (t) => `(${byName(owned(t, range(6415, 6420)).map((id) => intPar(nameOf(t, id))))})`, // Trick Shot
  6624: tell(shifterForms, uses()), // Shifter's Blessing
  7603: tellByClass('hellknight')(knownDisciplines), // Disciplines
});
