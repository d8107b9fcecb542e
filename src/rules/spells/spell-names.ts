import type { Pouvoir } from '../../model/pouvoir';
import { letterEntities } from '../../text/entities';
import { COMBINED } from '../../text/prepared-spells';
import { genClasLang } from '../../text/vocabulary';
import { majGest } from '../texts/capitals';
import { ending } from '../texts/names';

/** The name of a spell as the sheet writes it: in italics, in lower case but for numerals and the names of gods. */
export function writtenSpell(spell: Pouvoir, language: string): string {
  return `<i>${majGest(spell[`nomV_${ending(language)}`].toLowerCase())}</i>`;
}

/** A metamagic feat that a spell is cast with, and what was chosen for it. */
export interface Metamagic {
  readonly feat: number;
  readonly chosen?: number | '';
}

type Words = readonly [before: string, after: string];

/** What metamagic feats add to the name: before it in English, after it in French. */
const words: Readonly<Record<number, Words>> = {
  1084: ['empowered ', " à extension d'effet"],
  1085: ['extended ', '  à extension de durée'],
  1086: ['enlarged ', '  à extension de portée'],
  1087: ['widened ', "  à extension de zone d'effet"],
  1088: ['quickened ', '  en incantation rapide'],
  1089: ['silent ', '  en incantation silencieuse'],
  1090: ['stilled ', '  en incantation statique'],
  1091: ['maximized ', '  en quintessence des sorts'],
  4630: ['snowcaster ', '  en lanceur des neiges'],
  8103: ['consacrate ', '  consacré'],
};

/** Feats for which a level or a number of steps is chosen. */
const chosenWords: Readonly<Record<number, (chosen: number | '') => Words>> = {
  1083: (level) =>
    level === ''
      ? ['heightened ', ' augmenté']
      : [`heightened to ${genClasLang(level, 'english')} level `, ` augmenté au niveau ${level}`],
  5568: (steps) => {
    if (steps === '') return ['reached ', ' éloigné'];
    const plural = steps > 1 ? 's' : '';
    return [`reached of ${steps} range categorie${plural} `, ` éloigné de ${steps} catégorie${plural}`];
  },
};

const STILL_SPELL = 1090;

function wordsOf({ feat, chosen = '' }: Metamagic, isSecond: boolean): Words {
  if (isSecond && feat === STILL_SPELL) return ['still ', words[STILL_SPELL][1]];
  return chosenWords[feat]?.(chosen) ?? words[feat] ?? ['', ''];
}

/** A spell's name with the words of the feats that it is cast with. */
export function genSortMetaNom(name: string, metamagic: readonly Metamagic[], language: string): string {
  const [first, second] = metamagic;
  const isOneSpell = first?.feat !== COMBINED;
  const feats = second && isOneSpell && second.feat !== first.feat ? [first, second] : [first];
  return feats.filter(Boolean).reduce((written, feat, place) => {
    const [before, after] = wordsOf(feat, place === 1);
    return language === 'english' ? before + written : written + letterEntities(after);
  }, name);
}
