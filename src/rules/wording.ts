import { getTextLangue } from '../app/language';
import { bilingual, type Language, plural } from '../text/language';
import { convLongueur, convPoids, measureText } from '../text/units';
import { genClasLang } from '../text/vocabulary';

/**
 * Texts and figures as the sheet writes them in one language. Every context has these: `c.said('Fort')`, `c.dc(15)`.
 * They work on their own too: `const { said, feet } = c`.
 */
export class Wording {
  constructor(private readonly reader: { readonly langue: Language }) {}

  get language(): Language {
    return this.reader.langue;
  }

  /** An English text in this language, as HTML. */
  readonly said = (text: string): string => getTextLangue(text, this.language);

  /** "DC 15" */
  readonly dc = (value: number | string): string => `${this.said('DC')} ${value}`;

  /** "5th" */
  readonly ordinal = (place: number): string => genClasLang(place, this.language);

  /** "CL 5th" */
  readonly casterLevel = (level: number): string => `${this.said('CL')} ${this.ordinal(level)}`;

  /** "1 target", "2 targets" */
  readonly counted = (count: number, word: string): string => `${count} ${this.said(word)}${plural(count)}`;

  /** A figure that may have decimals: "1.5", or "1,5" in French. */
  readonly measure = (value: number): string => measureText(value, this.language);

  /** Feet as a bare figure in the unit of the language: "30", or "9" in French. */
  readonly length = (feet: number): string => this.measure(convLongueur(feet, this.language));

  /** The same with the unit: "30 ft", "9 m". */
  readonly feet = (feet: number): string => `${this.length(feet)} ${this.said('ft')}`;

  /** Inches as a bare figure in the unit of the language: centimetres in French. */
  readonly thickness = (inches: number): string => this.measure(bilingual([inches, 2.5 * inches], this.language));

  /** Pounds as a bare figure in the unit of the language. */
  readonly weight = (pounds: number): string => this.measure(convPoids(pounds, this.language));
}

/** For code that has a language and no creature. */
export function wordingIn(langue: Language): Wording {
  return new Wording({ langue });
}
