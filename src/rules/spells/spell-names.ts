import type { Pouvoir } from '../../model/pouvoir';
import { letterEntities } from '../../text/entities';
import { type Bilingual, bilingual, type Language, languageSuffix, plural } from '../../text/language';
import { COMBINED } from '../../text/prepared-spells';
import { genClasLang } from '../../text/vocabulary';
import { majGest } from '../texts/capitals';

/** The name of a spell as the sheet writes it: in italics, in lower case but for numerals and the names of gods. */
export function writtenSpell(spell: Pouvoir, language: Language): string {
  return `<i>${majGest(spell[`nomV_${languageSuffix(language)}`].toLowerCase(), language)}</i>`;
}

/** A metamagic feat that a spell is cast with, and what was chosen for it. */
export interface Metamagic {
  readonly feat: number;
  readonly chosen?: number | '';
}

/** What metamagic feats add to the name: before it in English, after it in French. */
const featWords: Readonly<Record<number, Bilingual>> = {
  1084: ['empowered ', " à extension d'effet"], // Empower Spell
  1085: ['extended ', '  à extension de durée'], // Extend Spell
  1086: ['enlarged ', '  à extension de portée'], // Enlarge Spell
  1087: ['widened ', "  à extension de zone d'effet"], // Widen Spell
  1088: ['quickened ', '  en incantation rapide'], // Quicken Spell
  1089: ['silent ', '  en incantation silencieuse'], // Silent Spell
  1090: ['stilled ', '  en incantation statique'], // Still Spell
  1091: ['maximized ', '  en quintessence des sorts'], // Maximize Spell
  4630: ['snowcaster ', '  en lanceur des neiges'], // Snowcaster
  8103: ['consacrate ', '  consacré'], // Consecrate Spell
};

/** Feats for which a level or a number of steps is chosen. */
const chosenWords: Readonly<Record<number, (chosen: number | '') => Bilingual>> = {
  // Heighten Spell
  1083: (level) =>
    level === ''
      ? ['heightened ', ' augmenté']
      : [`heightened to ${genClasLang(level, 'english')} level `, ` augmenté au niveau ${level}`],
  // Reach Spell
  5568: (steps) => {
    if (steps === '') return ['reached ', ' éloigné'];
    const s = plural(steps);
    return [`reached of ${steps} range categorie${s} `, ` éloigné de ${steps} catégorie${s}`];
  },
};

const STILL_SPELL = 1090;

function wordsOf({ feat, chosen = '' }: Metamagic, isSecond: boolean): Bilingual {
  if (isSecond && feat === STILL_SPELL) return ['still ', featWords[STILL_SPELL][1]];
  return chosenWords[feat]?.(chosen) ?? featWords[feat] ?? ['', ''];
}

/** A spell's name with the words of the feats that it is cast with. */
export function genSortMetaNom(name: string, metamagic: readonly Metamagic[], language: Language): string {
  const [first, second] = metamagic;
  const isOneSpell = first?.feat !== COMBINED;
  const feats = second && isOneSpell && second.feat !== first.feat ? [first, second] : [first];
  return feats.filter(Boolean).reduce((written, feat, place) => {
    const [before, after] = wordsOf(feat, place === 1);
    return bilingual([before + written, written + letterEntities(after)], language);
  }, name);
}
