import { getTextLangue } from '../../../app/language';
import { chgtCharHtmlNorm } from '../../../text/entities';
import { isPouIn } from '../../../text/id-lists';
import { getLisPouMagFreqBrut } from '../../../text/spell-like-codes';
import { convLongueur, convPoids } from '../../../text/units';
import type { Context } from '../../context';
import { classLevels, findNivCla } from '../../levels/class-levels';
import { calcNivLignage } from '../../levels/feature-levels';
import { domainLevel } from '../../levels/level-in';
import { frenchRace } from '../../texts/race';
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
export function spellTelling(c: Context, spell: number, variable: SpellVariable, line: Line) {
  const language = c.master.langue;
  const isFrench = language === 'francais';
  const isSpellLike = line.kind === 'spellLike';
  const { level } = variable;
  const amount = variable.amount || String(level);
  const [first, second = first] = variable.amount.split('/');
  const said = (text: string) => getTextLangue(text, language);
  const castingClass = line.classId ?? classLevels(c.record)[c.record.sorts_etude_du_moment - 1]?.[0] ?? 0;
  return {
    c,
    spell,
    language,
    isFrench,
    isSpellLike,
    /** The staff that the spell is listed with. */
    item: line.item ?? 0,
    level,
    amount,
    /** The two rolls of spells that have two. */
    first,
    second,
    said,
    /** "3 creatures", "1 creature" */
    counted: (count: number, word: string) => `${count} ${said(word)}${count > 1 ? 's' : ''}`,
    /** "30 ft" */
    feet: (length: number) => `${convLongueur(length, language)} ${said('ft')}`,
    length: (feet: number) => convLongueur(feet, language),
    weight: (pounds: number) => convPoids(pounds, language),
    owns: (power: number) => c.owns(power),
    has: (power: number) => c.has(power),
    /** What a power changes where the spell is a spell-like ability. */
    likeWith: (power: number) => isSpellLike && c.owns(power),
    classLevel: (classId: number) => findNivCla(c.record, classId),
    /** The levels in several domains, added up. */
    domains: (...ids: readonly number[]) => ids.reduce((sum, id) => sum + domainLevel(c, id), 0),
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
      return chgtCharHtmlNorm(frenchRace(c.record));
    },
    castingClass,
  };
}

export type SpellTelling = ReturnType<typeof spellTelling>;
