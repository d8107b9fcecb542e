/** Powers that list others which the creature has, known by their ids. */

import { firearms, gunTrainingWith } from '../../data/firearms';
import { powerIds } from '../../model/ids/powers';
import type { Ability } from '../../model/tables/abilities';
import { Domaines } from '../../store/domains';
import { Pouvoirs } from '../../store/powers';
import { languageSuffix } from '../../text/language';
import { intPar } from '../../text/parameters';
import { range } from '../../text/sequences';
import { saveDC } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { stepOf, terrainSteps } from '../levels/training-steps';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { nameIn } from './choices';
import { brackets, bracketsByClass, type Part, uses } from './parts';

const nameOf = (t: PowerTextContext, id: number) => nameIn(Pouvoirs, id, t);
/** "longsword" of "Weapon Focus [Longsword]" */
const parameterOf = (t: PowerTextContext, id: number) => intPar(nameOf(t, id).toLowerCase());
const byName = (names: readonly string[]) => [...names].sort().join(', ');
const owned = ({ c }: PowerTextContext, ids: readonly number[]) => ids.filter((id) => c.owns(id) && Pouvoirs.has(id));

/** The boots have a power for each terrain, from the one after this. */
const BOOTS_OF_FRIENDLY_TERRAIN = 7050;
const MERCY_OF_BRACELET = 3643;
const CENSOR = 7608;
const SHACKLE = 7612;
const VIGILANCE = 7615;
const WRACK = 7616;
const spellMercies = [MERCY_OF_BRACELET, 3645, 3648];

/** Some mercies work like spells. */
function mercies(t: PowerTextContext): string {
  const level = levelIn('paladin', t.c.record);
  const names = owned(t, range(3639, 3653)).map((id) => {
    const isHelped = id === MERCY_OF_BRACELET && t.c.has(powerIds.braceletOfMercy) && t.c.chose(id);
    const mercyLevel = level + (isHelped ? 4 : 0);
    return nameOf(t, id) + (spellMercies.includes(id) ? ` [${t.casterLevel(mercyLevel)}]` : '');
  });
  return `(${byName(names)})`;
}

const parameters = (ids: readonly number[]) => brackets((t) => byName(owned(t, ids).map((id) => parameterOf(t, id))));

/** Steps of training: a bonus with each step, and the kinds in the order of their ids. */
const steps = (ids: readonly number[], bonusOfStep: number) => (t: PowerTextContext) =>
  `(${owned(t, ids)
    .map((id) => `${parameterOf(t, id)} +${bonusOfStep * stepOf(id)}`)
    .join(', ')})`;

type Detail = (t: PowerTextContext) => string;
const roundsBy =
  (levels: number): Detail =>
  (t) =>
    `${Math.floor(t.level / levels)} rd`;
const casterLevel: Detail = (t) => t.casterLevel(t.level);

const crueltyDetails: Readonly<Record<number, Detail>> = {
  5346: roundsBy(1), // Cruelty [Sickened]
  5347: roundsBy(1), // Cruelty [Shaken]
  5348: roundsBy(2), // Cruelty [Staggered]
  5349: casterLevel, // Cruelty [Diseased]
  5350: () => '1 rd', // Cruelty [Dazed]
  5351: casterLevel, // Cruelty [Poisoned]
  5352: roundsBy(2), // Cruelty [Frightened]
  5354: casterLevel, // Cruelty [Cursed]
  5355: roundsBy(3), // Cruelty [Nauseated]
  5356: roundsBy(1), // Cruelty [Deafened]
  5357: roundsBy(1), // Cruelty [Blinded]
  5358: roundsBy(4), // Cruelty [Stunned]
};

const cruelties: Part = (t) => {
  const names = owned(t, range(5345, 5359)).map((id) => {
    const detail = crueltyDetails[id]?.(t);
    return parameterOf(t, id) + (detail ? ` [${detail}]` : '');
  });
  return `${t.dc(saveDC('charisme')(t.level, t.c))} - ${byName(names)}`;
};

const MASTER_OF_ALL_LANDS = 5901;

/** Favoured terrains; boots of friendly terrain help in one of them, mastery in all. */
function terrains(t: PowerTextContext): string {
  const { character } = t.c;
  const isMaster = t.c.owns(MASTER_OF_ALL_LANDS);
  const names = range(1, 44).flatMap((terrain) => {
    const steps = character ? terrainSteps(character, terrain) : 0;
    // Run: 7051-7094. Untold: 7083-7094
    const bonus = 2 * steps + (t.c.has(BOOTS_OF_FRIENDLY_TERRAIN + terrain) ? 2 : 0);
    return bonus > 0 ? [`${parameterOf(t, 3940 + terrain)} +${bonus + (isMaster ? 2 : 0)}`] : []; // Run: 3941-3984. Untold: 3973-3984
  });
  return `(${[...names.sort(), ...(isMaster ? [`${t.said('others')} +2`] : [])].join(', ')})`;
}

function masteries(t: PowerTextContext): string {
  const names = range(5841, 5864)
    .filter((id) => t.c.chose(id))
    .map((id) => parameterOf(t, id));
  return `${Math.max(1, t.c.modifier('sagesse'))} rd - ${byName(names)}`;
}

/** The forms that a shapeshifter has learnt */
function shifterForms(t: PowerTextContext): string {
  const names = owned(t, range(6627, 6632)).map((id) => nameOf(t, id));
  return `${names.join(', ')} - ${levelIn('ranger', t.c.record) + t.c.modifier('sagesse')} rd`;
}

const disciplines = range(7607, 7616);

function disciplineDetail(t: PowerTextContext, id: number): string {
  if ([CENSOR, SHACKLE, WRACK].includes(id)) return t.dc(10 + t.level + t.c.modifier('charisme'));
  if (id === VIGILANCE) return `${t.level} rd`;
  return id === powerIds.pentamicFaith ? nameIn(Domaines, t.c.option('domaine_cheInf'), t) : '';
}

const knownDisciplines: Part = (t) => {
  const names = owned(t, disciplines).map((id) => {
    const detail = disciplineDetail(t, id);
    return nameOf(t, id) + (detail && ` [${detail}]`);
  });
  return `${uses()(t)} ; ${byName(names)}`;
};

const transmuterForms = { weaker: [2543, 2835], stronger: [2544, 2836] };

function formsOfTransmuter(t: PowerTextContext): string {
  const forms = levelIn('wizard', t.c.record) >= 12 ? transmuterForms.stronger : transmuterForms.weaker;
  return forms.map((spell) => nameOf(t, spell)).join(', ');
}

/** The metamagic that strengthens cures of the vindicator's own wounds: Empower Spell, later Maximize Spell */
function faithHealing(t: PowerTextContext): string {
  const spell = Pouvoirs.getById(t.level >= 8 ? powerIds.maximizeSpell : powerIds.empowerSpell);
  return spell?.[`nomCS_${languageSuffix(t.language)}`] ?? '';
}

/** The deeds that can be resisted, with the ability that sets their DC. */
const resistedDeeds: Readonly<Record<number, Ability>> = {
  8343: 'sagesse', // Menacing Shot
  8346: 'dexterite', // Death's Shot
  8347: 'sagesse', // Stunning Shot
};

const deeds: Part = (t) => {
  const dcOf = (id: number) => (id in resistedDeeds ? ` [${t.dc(saveDC(resistedDeeds[id])(t.level, t.c))}]` : '');
  return byName(owned(t, range(8330, 8347)).map((id) => nameOf(t, id).toLowerCase() + dcOf(id)));
};

information({
  33: steps([...range(3771, 3920), ...range(4470, 4474)], 2), // Favored Enemy
  3212: parameters(range(3213, 3221)), // Versatile Performance
  3591: brackets(uses('rd'), formsOfTransmuter), // Change Shape
  3637: mercies, // Mercy
  3770: steps(range(3390, 3453), 1), // Weapon Training
  3985: terrains, // Favored Terrain
  4023: parameters([4022, ...range(4024, 4027)]), // Enhance Arrows
  5343: bracketsByClass('antipaladin')(cruelties), // Cruelty
  5865: brackets(masteries), // Terrain Mastery
  5890: parameters([...range(5866, 5889), ...range(5891, 5899)]), // Terrain Dominance
  6030: bracketsByClass('holyVindicator')(faithHealing), // Faith Healing
  6409: (t) => `(${byName(owned(t, range(6415, 6420)).map((id) => intPar(nameOf(t, id))))})`, // Trick Shot
  6624: brackets(shifterForms, uses()), // Shifter's Blessing
  7603: bracketsByClass('hellknight')(knownDisciplines), // Disciplines
  8144: bracketsByClass('gunslinger')(deeds), // Deeds
  8148: parameters(firearms.map(({ id }) => gunTrainingWith(id))), // Gun Training
});
