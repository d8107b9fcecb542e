import { powerIds } from '../../model/ids/powers';
import { Objets } from '../../store/items';
import { Armes } from '../../store/weapons';
import { de } from '../../text/dice';
import type { RollEntry } from '../../text/roll-code';
import type { Context } from '../context';
import { type Hatreds, hatredsOf, told, withBane } from './enemies';
import { added, d20, diceOf, noDamage, type RolledDamage, roll } from './rolls';

/** One attack of a full attack: whom it hits, and what it deals. */
export interface Attack {
  entry: RollEntry;
  /** The number of the weapon, and of the attack with it. */
  weapon: number;
  turn: number;
  bonus: number;
}

/** The attacks in the order in which they are made. */
export function attacksOf(entries: readonly RollEntry[]): Attack[] {
  return entries
    .flatMap((entry, place) =>
      entry.bonuses.map((bonus, index) => ({ entry, weapon: place + 1, turn: index + 1, bonus })),
    )
    .sort((a, b) => b.bonus - a.bonus);
}

/** A roll of a die with its total. */
export interface Roll {
  die: number;
  bonus: number;
  total: number;
}

export type Outcome = 'miss' | 'hit' | 'critical';

export interface RolledAttack {
  attack: Attack;
  roll: Roll;
  /** A natural 1, which the second roll can make worse. */
  isFumble: boolean;
  isBadFumble: boolean;
  /** The second roll of a fumble or a threat. */
  confirmation: Roll | undefined;
  damage: RolledDamage;
  critical: RolledDamage | undefined;
  /** Against the armour class as it is, and against the types of creature that are hit more easily or harder. */
  outcome: Outcome;
  hated: readonly HatedOutcome[];
  /** Extra damage by what it hurts: evil, good, lawful and chaotic creatures. */
  against: readonly number[];
  sneak: number;
  vicious: number;
}

interface HatedOutcome {
  type: number;
  outcome: Outcome;
  /** What the type takes beyond everyone else, and how much of it is for the hatred alone. */
  totals: readonly number[];
  extra: number;
}

// The die

function rolled(bonus: number): Roll {
  const die = d20();
  return { die, bonus, total: die + bonus };
}

/** A natural 20 always hits, a natural 1 never. */
function hits({ die, total }: Roll, armourClass: number): boolean {
  return die !== 1 && (die === 20 || total >= armourClass);
}

const CRITICAL_FOCUS = 1356;
const TOXOPHILITE = 8094;

function confirmationBonus(c: Context, { bonus, entry }: Attack): number {
  const isBow = Armes.getById(Objets.getById(entry.item)?.arme ?? 0)?.gpe_arcs;
  return bonus + (c.owns(CRITICAL_FOCUS) ? 4 : 0) + (isBow && c.owns(TOXOPHILITE) ? 2 : 0);
}

// Damage

/** The bane that a great inquisitor lays on a weapon hurts more than one that the weapon was made with. */
function diceOfBane(c: Context, { item }: RollEntry): string {
  const isMade = Objets.getById(item)?.pou_arme_txt.includes('pou_arme_tueuse');
  return c.owns(powerIds.greaterBane) && !isMade ? '4d6' : '2d6';
}

/** What hated creatures take beyond all others: a harder hit, and what the hatred adds. */
function againstHated(
  hatreds: Hatreds,
  outcomeAgainst: (easier: number) => Outcome,
  dealt: Readonly<Record<Outcome, readonly number[]>>,
): HatedOutcome[] {
  const usual = dealt[outcomeAgainst(0)];
  return [...hatreds].flatMap(([type, { attack, damage, dice }]) => {
    const outcome = outcomeAgainst(attack);
    if (outcome === 'miss') return [];
    const extra = (outcome === 'critical' ? 2 : 1) * damage + (dice ? de(dice) : 0);
    const harder = dealt[outcome].map((total, place) => Math.max(0, total - usual[place]));
    return [{ type, outcome, extra, totals: added(harder, [extra, 0, 0, 0, 0, 0]) }];
  });
}

export function rollAttack(c: Context, attack: Attack, armourClass: number): RolledAttack {
  const { entry, bonus } = attack;
  const first = rolled(bonus);
  const isFumble = first.die === 1;
  const isThreat = !isFumble && first.die >= entry.threat;
  const isAsked = isThreat && !entry.isConfirmed;
  const confirmation = isFumble ? rolled(bonus) : isAsked ? rolled(confirmationBonus(c, attack)) : undefined;
  const outcomeAgainst = (easier: number): Outcome => {
    if (!hits(first, armourClass - easier)) return 'miss';
    const isConfirmed = entry.isConfirmed || (confirmation && hits(confirmation, armourClass - easier));
    return isThreat && isConfirmed ? 'critical' : 'hit';
  };

  const dice = diceOf(entry, attack.turn);
  const damage = roll(isFumble ? '0' : dice.hit, c.language);
  const critical = isThreat ? roll(dice.critical, c.language) : undefined;
  const dealt = { miss: noDamage, hit: damage.totals, critical: critical?.totals ?? noDamage };
  const outcome = outcomeAgainst(0);
  const hated = againstHated(withBane(hatredsOf(c), entry.bane, diceOfBane(c, entry)), outcomeAgainst, dealt);
  const isHit = outcome !== 'miss';
  const sneak = c.owns(powerIds.sneakAttack) ? told(c, powerIds.sneakAttack) : '';
  return {
    attack,
    roll: first,
    isFumble,
    isBadFumble: isFumble && confirmation !== undefined && !hits(confirmation, armourClass),
    confirmation,
    damage,
    critical,
    outcome,
    hated,
    against: entry.against.map((hurts) => (hurts && isHit ? de('2d6') : 0)),
    sneak: sneak && isHit ? de(sneak) : 0,
    vicious: entry.vicious && (isHit || isThreat || hated.length > 0) ? de('1d6') : 0,
  };
}
