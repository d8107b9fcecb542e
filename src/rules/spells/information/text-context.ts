import { Domaines } from '../../../store/domains';
import { chgtCharHtmlNorm } from '../../../text/entities';
import { isPouIn } from '../../../text/id-lists';
import { getLisPouMagFreqBrut } from '../../../text/spell-like-codes';
import type { Context } from '../../context';
import { findNivCla, getClaMonstre } from '../../levels/class-levels';
import { calcNivLignage } from '../../levels/feature-levels';
import { frenchRace } from '../../texts/race';
import { domainsWith } from '../extra-spells';
import { getModPouCar } from '../one-spell';
import type { SpellVariable } from '../spell-variables';

/** Where a spell is listed: with the spells of a class, with scrolls and wands, in a staff, as a spell-like ability. */
export interface Line {
  readonly kind: 'class' | 'carried' | 'charged' | 'spellLike';
  readonly classId?: number;
  /** The staff. */
  readonly item?: number;
  /** A spell-like ability that an item gives. */
  readonly fromItem?: boolean;
}

/**
 * What a text about a spell is written from: its rolls, the caster level, the creature and the language. Rows take what
 * they need: `({ amount, said }) => `${amount} ${said('dam.')}``.
 */
export function spellTextContext(c: Context, spell: number, variable: SpellVariable, line: Line) {
  const { language, said, counted, ordinal, measure, feet, length, thickness, weight } = c;
  const isSpellLike = line.kind === 'spellLike';
  const { level } = variable;
  const amount = variable.amount || String(level);
  const [first, second = first] = variable.amount.split('/');
  const castingClass = line.classId ?? getClaMonstre(c.record, c.record.sorts_etude_du_moment);
  return {
    c,
    spell,
    language,
    isSpellLike,
    /** The staff that the spell is listed with. */
    item: line.item ?? 0,
    level,
    amount,
    /** The two rolls of spells that have two. */
    first,
    second,
    said,
    counted,
    ordinal,
    measure,
    feet,
    length,
    thickness,
    weight,
    owns: (power: number) => c.holds(power),
    has: (power: number) => c.has(power),
    /** What a power changes where the spell is a spell-like ability. */
    likeWith: (power: number) => isSpellLike && c.holds(power),
    classLevel: (classId: number) => findNivCla(c.record, classId),
    /** Whether the class has the spell from one of these domains, or a sub-domain of theirs. */
    fromDomains: (...ids: readonly number[]) =>
      line.kind === 'class' &&
      domainsWith(c, castingClass, spell).some((own) =>
        ids.some((id) => id === own || isPouIn(Domaines.getById(id)?.sous_domaines ?? '', own)),
      ),
    bloodline: (id: number) => calcNivLignage(c, id),
    /** A spell-like ability that never ends. */
    get isConstant() {
      return isSpellLike && isPouIn(getLisPouMagFreqBrut('c', c.record.pou_mag), spell);
    },
    get baseAttack() {
      return c.record.BBA;
    },
    /** Of the casting ability. */
    get modifier() {
      return getModPouCar(c, spell, line.fromItem ? undefined : castingClass);
    },
    /** The French name in letters without accents. */
    get race() {
      return chgtCharHtmlNorm(frenchRace(c));
    },
    castingClass,
  };
}

export type SpellTextContext = ReturnType<typeof spellTextContext>;
