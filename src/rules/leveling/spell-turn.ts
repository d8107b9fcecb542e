import type { Classe } from '../../model/classe';
import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import type { Pouvoir } from '../../model/pouvoir';
import { Domaines } from '../../store/domains';
import { Sorts } from '../../store/power-lists';
import { Pouvoirs } from '../../store/powers';
import { enleveNum, findNumPou, isPouIn } from '../../text/id-lists';
import { spellLevels } from '../../text/spell-levels';
import { idSet } from '../id-sets';
import { findNivCla, slotOfClass } from '../levels/class-levels';
import { powersIn } from '../powers-in';
import { levelForClass } from '../spells/class-spells';
import { getNivSort } from '../spells/spell-levels';
import { givenSpells } from './given-spells';
import type { NewLevel } from './new-level';
import { type SpellsLeft, type SpellsToLearn, spellsLeft, spellsToLearn } from './spells-to-learn';

/** Spells of the assassins of the Red Mantis, by the class level from which they learn them. */
const ofRedMantis: readonly (readonly [level: number, spells: string])[] = [
  [1, '1074,1121,'],
  [3, '2384,2858,'],
  [5, '2519,2551,'],
  [7, '2876,2590,'],
  [9, '2914,3146,'],
];

const BLESSING_OF_THE_HARROW = 7584;
const summonNaturesAlly = '2490,2491,2492,2493,2494,2495,2496,2497,2498,';

/** Spells that a class can learn although they are not on its list. */
function offTheList({ character, powers }: NewLevel, classe: Classe): string {
  const classLevel = findNivCla(character, classIds.redMantisAssassin);
  const learnable = classe.id === classIds.redMantisAssassin ? ofRedMantis.filter(([from]) => classLevel >= from) : [];
  return [
    isPouIn(powers, powerIds.friendToTheAnimals) ? summonNaturesAlly : '',
    isPouIn(powers, BLESSING_OF_THE_HARROW) ? `${powerIds.harrowing},` : '',
    ...learnable.map(([, spells]) => spells),
  ].join('');
}

/** The assassins of the Red Mantis cast like sorcerers, but learn only some of their spells. */
function levelToLearn(spell: Pouvoir, { id }: Classe): number | undefined {
  return id === classIds.redMantisAssassin ? spell.Ass : levelForClass(spell, id);
}

const NONE_LEFT = 'Your character cannot exchange any spell';
const TOO_HIGH = 'Your character cannot exchange any spell of that level';

/** One class learns its spells of a level. The record keeps what is learnt and what is given away for it. */
export class SpellTurn {
  readonly toLearn: SpellsToLearn;
  private readonly levelOf = new Map<number, number>();
  private readonly byLevel = new Map<number, Pouvoir[]>(spellLevels.map((spellLevel) => [spellLevel, []]));
  private readonly before: string;
  private readonly given: ReadonlySet<number>;

  constructor(
    private readonly level: NewLevel,
    readonly classe: Classe,
    /** The first or the second class that learns at this level. */
    private readonly place: 1 | 2,
  ) {
    this.toLearn = spellsToLearn(level, classe);
    const others = idSet(offTheList(level, classe));
    for (const spell of Sorts.records) {
      const spellLevel = levelToLearn(spell, classe) ?? (others.has(spell.id) ? getNivSort(spell) : undefined);
      if (spellLevel === undefined) continue;
      this.levelOf.set(spell.id, spellLevel);
      this.byLevel.get(spellLevel)?.push(spell);
    }
    const { character } = level;
    const slot = character && slotOfClass(character, classe.id);
    this.before = slot ? character[`grimoire${slot}`] : '';
    this.given = idSet(spellLevels.map(givenSpells(level, classe)).join(''));
  }

  /** Forgets what was chosen in this turn. */
  start(): void {
    const cantrips = this.toLearn.withCantrips ? this.ofLevel(0).map(({ id }) => `${id},`) : [];
    this.level.record[`cla_de_sorts${this.place}`] = this.classe.id;
    this.learnt = cantrips.join('');
    this.exchanged = '';
  }

  private get learnt(): string {
    return this.level.record[`sorts${this.place}`];
  }
  private set learnt(spells: string) {
    this.level.record[`sorts${this.place}`] = spells;
  }

  private get exchanged(): string {
    return this.level.record[`sorts_moins${this.place}`];
  }
  private set exchanged(spells: string) {
    this.level.record[`sorts_moins${this.place}`] = spells;
  }

  private ofLevel(spellLevel: number): readonly Pouvoir[] {
    return this.byLevel.get(spellLevel) ?? [];
  }

  known(spellLevel: number): Pouvoir[] {
    const gone = idSet(this.exchanged);
    return powersIn(this.before + this.learnt).filter(({ id }) => this.levelOf.get(id) === spellLevel && !gone.has(id));
  }

  private unknown(spellLevel: number): Pouvoir[] {
    const known = idSet(this.before + this.learnt);
    return this.ofLevel(spellLevel).filter(({ id }) => !known.has(id) && !this.given.has(id));
  }

  /** What can be learnt of a level. A spell that was given away can be taken back at every level. */
  available(spellLevel: number): Pouvoir[] {
    return [...powersIn(this.exchanged), ...this.unknown(spellLevel)];
  }

  private counted(learnt: string, exchanged: string): SpellsLeft | undefined {
    const levelsOf = (spells: string) => [...idSet(spells)].map((id) => this.levelOf.get(id) ?? -1);
    const chosen = levelsOf(learnt).filter((spellLevel) => !this.toLearn.withCantrips || spellLevel > 0);
    return spellsLeft(this.toLearn, chosen, levelsOf(exchanged));
  }

  /** What is left to learn, as far as there are spells for it. */
  get left(): SpellsLeft {
    const { byLevel, lower, any, exchanges } = this.counted(this.learnt, this.exchanged) ?? { ...this.toLearn };
    const gone = powersIn(this.exchanged).map(({ id }) => this.levelOf.get(id));
    const room = spellLevels.map(
      (spellLevel) => this.unknown(spellLevel).length + gone.filter((level) => level === spellLevel).length,
    );
    const roomUpTo = (highest: number) => room.slice(0, highest + 1).reduce((sum, count) => sum + count, 0);
    const { highest } = this.toLearn;
    return {
      byLevel: byLevel.map((count, spellLevel) => Math.min(count, room[spellLevel])),
      lower: Math.min(lower, roomUpTo(highest - 1)),
      any: Math.min(any, roomUpTo(highest)),
      exchanges,
    };
  }

  get isDone(): boolean {
    const { byLevel, lower, any } = this.left;
    return lower === 0 && any === 0 && byLevel.every((count) => count === 0);
  }

  /** Learns a spell, or takes back one that was given away. False when there is no room for it. */
  learn({ id }: Pouvoir): boolean {
    const takesBack = isPouIn(this.exchanged, id);
    const learnt = takesBack ? this.learnt : `${this.learnt}${id},`;
    const exchanged = enleveNum(id, this.exchanged);
    if (!this.counted(learnt, exchanged)) return false;
    Object.assign(this, { learnt, exchanged });
    return true;
  }

  /** Gives a known spell away for another one of its level; what keeps the character from it, in English. */
  exchange({ id }: Pouvoir): string | undefined {
    if (this.left.exchanges === 0) return NONE_LEFT;
    if ((this.levelOf.get(id) ?? 0) >= this.toLearn.highest) return TOO_HIGH;
    this.exchanged += `${id},`;
    return undefined;
  }

  /** The spell that the bloodline or mystery gives at a spell level. */
  bonusSpell(spellLevel: number): Pouvoir | undefined {
    const { character, record } = this.level;
    const field = { [classIds.sorcerer]: 'lignage', [classIds.oracle]: 'mystere_ora' }[this.classe.id] as
      | 'lignage'
      | 'mystere_ora'
      | undefined;
    const source = field && Domaines.getById(character?.[field] || record[field]);
    return spellLevel > 0
      ? Pouvoirs.getById(Number.parseInt(findNumPou(source?.sorts ?? '', spellLevel), 10))
      : undefined;
  }
}
