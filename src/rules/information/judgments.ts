/** An inquisitor's judgments, each with what it gives at its own level. */

import { bilingual } from '../../text/language';
import { calcNivJugement, type Judgment } from '../levels/feature-levels';
import { gained } from '../tables/growth';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';

const SECOND = 5017;
const THIRD = 5018;
const WITCHS_BANE = 5304;

/** Everyone smites who stands against them: the words for the ends of an alignment such as "LE". */
const ends = [
  { has: (alignment: string) => alignment.endsWith('E'), own: 'evil', opposed: 'good' },
  { has: (alignment: string) => alignment.endsWith('G'), own: 'good', opposed: 'evil' },
  { has: (alignment: string) => alignment.startsWith('L'), own: 'law', opposed: 'chaotic' },
  { has: (alignment: string) => alignment.startsWith('C'), own: 'chaotic', opposed: 'law' },
] as const;

/**
 * Joins the words in the order of `ends`, good or evil before law or chaos: "LE" with 'own' gives
 * the words for evil and law, with 'opposed' those for good and chaotic. A plain "N" matches no
 * end and gives an empty string, which both callers have to cope with.
 */
function alignmentWords(t: PowerTextContext, side: 'own' | 'opposed'): string {
  const { alignement } = t.c.master;
  return ends
    .filter((end) => end.has(alignement))
    .map((end) => t.said(end[side]))
    .join('/');
}

function judgments(t: PowerTextContext): string {
  const level = (judgment: Judgment) => calcNivJugement(t.c, judgment);
  const everyThree = (judgment: Judgment) => gained(0, 3)(level(judgment));
  const everyFive = (judgment: Judgment) => gained(0, 5)(level(judgment));
  /** Twice as high against some attacks from level 10 on. */
  const doubled = (judgment: Judgment) => {
    const bonus = everyFive(judgment);
    // A bonus of 3 reads "+3" up to level 9 and "+3/+6" from level 10.
    return level(judgment) >= 10 ? `+${bonus}/+${2 * bonus}` : `+${bonus}`;
  };

  const smiting = level('chatiment');
  const magic = t.said('magic');
  // Entries not yet reached stay as empty strings, as do the alignment words of a neutral master;
  // `filter(Boolean)` drops them below, so no stray " + " appears.
  const weapons = [magic, smiting >= 6 ? alignmentWords(t, 'own') : '', smiting >= 10 ? t.said('adamantine') : ''];
  // `||` falls back to magic both below level 10 and when the alignment has no opposite.
  const overcome = (level('resilience') >= 10 && alignmentWords(t, 'opposed')) || magic;

  // The space after "piercing" belongs to the text given to `said`, so the template adds none
  // before its bracket.
  const entries = [
    `${t.said('smiting')} [${weapons.filter(Boolean).join(' + ')}]`,
    `destruction [+${everyThree('destruction')}]`,
    `${t.said('healing')} [${everyThree('guerison')}]`,
    `justice [${doubled('justice')}]`,
    `${t.said('piercing ')}[+${everyThree('penetrant')}]`,
    `protection [${doubled('protection')}]`,
    `${t.said('purity')} [${doubled('purete')}]`,
    `${t.said('resiliency')} [${everyFive('resilience')}, ${overcome}]`,
    `${t.said('resistance')} [${2 * everyThree('resistance')}]`,
    ...(t.c.owns(WITCHS_BANE) ? [t.said("witch's bane")] : []),
  ];
  const atOnce = 1 + [SECOND, THIRD].filter((power) => t.c.owns(power)).length;
  // The count, 2 or 3, is shown only when several judgments can run together. The parentheses keep
  // the value and uses outside the conditional; without them they would vanish whenever a count is
  // shown.
  const head = (atOnce > 1 ? `${atOnce} ${t.said('judgments')}, ` : '') + t.value + t.perDay;
  return `(${head}${bilingual([';', ' ;'], t.language)} ${entries.join(', ')})`;
}

information({ 51: judgments }); // Judgment
