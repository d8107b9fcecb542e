/**
 * What a character can cast once it has the level that a wizard is collecting: prerequisites and pickers ask for it.
 * Without such a level they ask for what it can cast now, and before the character exists for the level alone.
 */

import type { Classe } from '../../model/classe';
import { casterLevelKinds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import type { NouveauPerso } from '../../model/nouveau-perso';
import type { Perso } from '../../model/perso';
import { classSlots } from '../../model/tables/class-slots';
import { Classes } from '../../store/classes';
import { range } from '../../text/sequences';
import { contextOf } from '../character-context';
import { idSet } from '../id-sets';
import { findNivCla, getNumCla } from '../levels/class-levels';
import { advancedClasses } from './caster-levels';
import { castsSpells, grimoireTousSorts } from './class-spells';
import { sortsSupDom } from './extra-spells';
import { maxNivSorts } from './spells-per-day';

type Character = Perso | undefined;
type LevelUp = NouveauPerso | undefined;

/** Kinds of casters by the words that conditions use. */
const casterKinds = {
  tou: { list: '', spontaneous: false },
  pro: { list: 'pro', spontaneous: false },
  div: { list: 'div', spontaneous: false },
  tos: { list: '', spontaneous: true },
  prs: { list: 'pro', spontaneous: true },
  dis: { list: 'div', spontaneous: true },
} as const;
export type CasterKind = keyof typeof casterKinds;

function isOfKind(classe: Classe, kind: CasterKind): boolean {
  const { list, spontaneous } = casterKinds[kind];
  return classe.typeLS.startsWith(list) && (classe.LS_spontane || !spontaneous);
}

/** The classes of the character, with the one being taken. */
function classesOf(character: Character, levelUp: LevelUp): Classe[] {
  const slots = character ? classSlots.map((slot) => character[`classe${slot}`]) : [];
  return [...new Set([...slots, levelUp?.classe ?? 0])]
    .map((id) => Classes.getById(id))
    .filter((classe) => classe !== undefined);
}

/** Whether the level being taken is one of a prestige class that advances the spells of the class. */
function isAdvanced(character: Character, levelUp: LevelUp, classId: number): boolean {
  const prestige = levelUp && Classes.getById(levelUp.classe);
  if (!prestige || prestige.liste_de_sorts) return false;
  const slot = character ? getNumCla(character, prestige.id) : 0;
  const [first, second] =
    character && slot ? advancedClasses(character, slot) : [levelUp.PrC_sort_1, levelUp.PrC_sort_2];
  const newLevel = findNivCla(character, prestige.id) + 1;
  const flags = second === classId ? prestige.sorts_PrC2 : first === classId ? prestige.sorts_PrC1 : '';
  return flags[newLevel - 1] === '1';
}

/** Paladins and rangers cast from this level on. */
const firstLateSpells = 4;

/** The level that will count the spells of a class. */
export function calcNLSPuiClaCond(character: Character, levelUp: LevelUp, classId: number): number {
  const classe = Classes.getById(classId);
  if (!classe?.liste_de_sorts || (character && !castsSpells(character, classId))) return 0;
  const slot = character ? getNumCla(character, classId) : 0;
  let level = character && slot ? character[`classe${slot}_nls_nb`] : 0;
  if (isAdvanced(character, levelUp, classId)) level += 1;
  const isLate = classe.type_nls === casterLevelKinds.late && findNivCla(character, classId) + 1 < firstLateSpells;
  if (levelUp?.classe === classId && !isLate) level += 1;
  const hasKnack =
    character?.magical_knack_cla === classId && idSet(character.pouvoirs_du_perso).has(powerIds.magicalKnack);
  return hasKnack ? Math.min(level + 2, character.niveau + (levelUp ? 1 : 0)) : level;
}

/** The highest caster level among the casters of a kind. Alchemists brew extracts and do not count. */
export function calcNLSCondMax(character: Character, levelUp: LevelUp, kind: CasterKind): number {
  const casters = classesOf(character, levelUp).filter((classe) => classe.typeLS !== 'alc' && isOfKind(classe, kind));
  const behind = ({ type_nls }: Classe) => (type_nls === casterLevelKinds.late ? firstLateSpells - 1 : 0);
  return Math.max(0, ...casters.map((classe) => calcNLSPuiClaCond(character, levelUp, classe.id) - behind(classe)));
}

/** The highest spell level that a class of a kind will cast, -1 without such a class. */
export function calcNivSortCondMax(character: Character, levelUp: LevelUp, kind: CasterKind): number {
  const levels = classesOf(character, levelUp)
    .filter((classe) => isOfKind(classe, kind))
    .map((classe) =>
      Math.max(0, maxNivSorts(calcNLSPuiClaCond(character, levelUp, classe.id), classe.type_nb_sorts_jour)),
    );
  return Math.max(-1, ...levels);
}

const levelsUpTo = (highest: number) => range(0, highest);

/** The spells that a class will know, as an id list that can hold a spell twice. */
export function aggregateSpellsCla(character: Character, levelUp: LevelUp, classId: number): string {
  const classe = Classes.getById(classId);
  if (!classe) return '';
  const level = calcNLSPuiClaCond(character, levelUp, classId);
  const slot = character ? getNumCla(character, classId) : 0;
  const learnt = character && slot ? character[`grimoire${slot}`] : '';
  const known = classe.tous_les_sorts_connus
    ? levelsUpTo(maxNivSorts(level, classe.type_nb_sorts_jour)).map((level) => grimoireTousSorts(classId, level))
    : [learnt];
  const extra = character
    ? levelsUpTo(9).map((spellLevel) => sortsSupDom(contextOf(character), spellLevel, classId, level))
    : [];
  const chosen = levelUp?.classe === classId ? levelUp.sorts1 + levelUp.sorts2 : '';
  return [...known, ...extra, chosen].join('');
}

/** The same for all classes of a kind but one. */
export function aggregateSpells(
  character: Character,
  levelUp: LevelUp,
  kind: CasterKind = 'tou',
  exceptClass = 0,
): string {
  return classesOf(character, levelUp)
    .filter((classe) => classe.id !== exceptClass && isOfKind(classe, kind))
    .map((classe) => aggregateSpellsCla(character, levelUp, classe.id))
    .join('');
}
