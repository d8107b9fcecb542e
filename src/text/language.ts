export type Language = 'english' | 'francais';

/** A text, or anything else, that English and French each have in their own way. */
export type Bilingual<T = string> = readonly [english: T, french: T];

/** The one of a pair that a language wants: `bilingual(['lbs', 'kg'], language)`. */
export function bilingual<T>([english, french]: Bilingual<T>, language: Language): T {
  return language === 'francais' ? french : english;
}

export type LanguageSuffix = 'EN' | 'FR';

/** What the fields of a language end in: `nom_EN`, `nom_FR`. */
export function languageSuffix(language: Language): LanguageSuffix {
  return bilingual(['EN', 'FR'], language);
}

/** The "s" that both languages add for several: "1 round", "2 rounds". */
export function plural(count: number): string {
  return count > 1 ? 's' : '';
}
