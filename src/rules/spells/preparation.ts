import type { Classe } from '../../model/classe';
import { casterLevelKinds, classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { type ClassSlot, classSlots } from '../../model/tables/class-slots';
import { Classes } from '../../store/classes';
import { Pouvoirs } from '../../store/powers';
import { isPouIn } from '../../text/id-lists';
import { ajoutSort, COMBINED, effacerSort, type PreparedSpell, readPrepared } from '../../text/prepared-spells';
import { range } from '../../text/sequences';
import { spellLevels } from '../../text/spell-levels';
import type { Context } from '../context';
import { findNLSCla } from '../levels/class-levels';
import { availableSpells, levelKnown, type Way } from './available-spells';
import { castingClass, castsSpells, hasShieldOfTheSun } from './class-spells';
import { sortsSupDom } from './extra-spells';
import { type Refusal, refusalOf } from './preparation-limits';
import { compteSortsNivAvecEcole } from './schools';
import { preparedList, setPreparedList } from './spell-lists';
import { calcNbSortsCla, hasDomainSlot, maxNivSorts, UNLIMITED } from './spells-per-day';

/** One preparation of a spell, as a row of a list. */
export interface Prepared extends Pick<PreparedSpell, 'first' | 'second'> {
  readonly id: string;
  readonly spell: Pouvoir;
}

/** An extract that is to go into a slot with another one. */
export interface Extract {
  readonly spell: Pouvoir;
  readonly level: number;
}

/** What a class that prepares its spells does with the slots of its day. */
export class Preparation {
  readonly classe: Classe;

  constructor(
    readonly c: Context<Perso>,
    readonly slot: ClassSlot,
  ) {
    this.classe = Classes.getById(castingClass(c, slot)) as Classe;
  }

  /** The highest spell level that the class casts. */
  get highest(): number {
    const { id, type_nb_sorts_jour } = this.classe;
    return hasShieldOfTheSun(this.c, id) ? 4 : maxNivSorts(findNLSCla(this.c.record, id), type_nb_sorts_jour);
  }

  /** The spell levels that it has slots of. */
  get levels(): number[] {
    const { id, type_nb_sorts_jour } = this.classe;
    const hasCantrips = type_nb_sorts_jour !== 'rod' && id !== classIds.alchemist && id !== classIds.redMantisAssassin;
    return spellLevels.filter((level) => level <= this.highest && (level > 0 || hasCantrips));
  }

  private get list(): string {
    return preparedList(this.c, this.slot);
  }

  /** The slots of a level that are free. */
  readonly free = (level: number): number => {
    const perDay = calcNbSortsCla(this.c, this.slot, level);
    if (perDay === UNLIMITED) return Number.POSITIVE_INFINITY;
    const used = compteSortsNivAvecEcole(this.c.record, this.classe.id, this.list, level);
    return (Number(perDay) || 0) - used;
  };

  available(level: number, way: Way): Pouvoir[] {
    return availableSpells(this.c, this.slot, level, way);
  }

  /** A row for each preparation. */
  readonly prepared = (level: number): Prepared[] =>
    (readPrepared(this.list)[level] ?? []).flatMap(({ spell: id, prepared, first, second }) => {
      const spell = Pouvoirs.getById(id);
      if (!spell) return [];
      return Array.from({ length: prepared }, (_, time) => ({
        id: `${id}_${first}_${second}_${time}`,
        ...{ spell, first, second },
      }));
    });

  /** The level at which a domain has the spell, if that is no higher than another one. */
  levelInDomain(spell: Pouvoir, highest: number): number | undefined {
    const { id } = this.classe;
    if (!hasDomainSlot(this.c, id)) return undefined;
    return range(1, highest).findLast((level) => isPouIn(sortsSupDom(this.c, level, id), spell.id));
  }

  /** Prepares a spell in a slot of a level, or says why not. */
  prepare(spell: Pouvoir, level: number, way: Way = {}): Refusal | undefined {
    const refusal = refusalOf(this, spell, level, way);
    const [first = 0, second = 0] = way.feats ?? [];
    if (!refusal) setPreparedList(this.c, this.slot, ajoutSort(this.list, spell.id, first, second, level));
    return refusal;
  }

  unprepare({ spell, first, second }: Prepared, level: number): void {
    setPreparedList(this.c, this.slot, effacerSort(this.list, spell.id, first, second, level));
  }

  /** Whether a magus can prepare spells that are not in its book. */
  get hasPool(): boolean {
    return this.classe.id === classIds.magus && this.c.owns(powerIds.knowledgePool);
  }

  /** How many of them are prepared, however often each, and how many can be. */
  get pool(): { used: number; size: number } {
    return { used: this.fromPool.size, size: this.c.permanentModifier('intelligence') };
  }

  /** The spells that are prepared without being in the book. */
  get fromPool(): ReadonlySet<Pouvoir> {
    const spells = spellLevels.flatMap(this.prepared).map(({ spell }) => spell);
    return new Set(spells.filter((spell) => levelKnown(this.c, this.slot, spell) === undefined));
  }

  get canCombineExtracts(): boolean {
    return this.classe.id === classIds.alchemist && this.c.owns(COMBINED);
  }

  /** Prepares two extracts in a slot two levels above the higher one. Gives its level, or why not. */
  combine(first: Extract, second: Extract): number | Refusal {
    const level = Math.max(first.level, second.level) + 2;
    const [main, added] = first.level >= second.level ? [first, second] : [second, first];
    return this.prepare(main.spell, level, { feats: [COMBINED, added.spell.id] }) ?? level;
  }
}

const firstLevelOfLateCasters = 4;

/** The classes of a character that prepare their spells. */
export function preparations(c: Context<Perso>): Preparation[] {
  const preparing = classSlots.filter((slot) => {
    const classe = Classes.getById(castingClass(c, slot));
    if (!classe || classe.LS_spontane || !castsSpells(c.record, classe.id)) return false;
    const isBorrowed = c.record[`classe${slot}`] !== classe.id;
    const isReady =
      classe.type_nls !== casterLevelKinds.late || findNLSCla(c.record, classe.id) >= firstLevelOfLateCasters;
    return isReady || isBorrowed;
  });
  return preparing.map((slot) => new Preparation(c, slot));
}
