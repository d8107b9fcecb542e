import { labelText } from '../../../app/language';
import type { Pouvoir } from '../../../model/pouvoir';
import { intPar } from '../../../text/parameters';
import { premLetMaj } from '../../../text/vocabulary';
import { idSet } from '../../id-sets';
import { powersIn } from '../../powers-in';
import { byText, choicesOf } from '../../texts/choices';
import { labelOf } from '../../texts/names';
import type { NewLevel } from '../new-level';
import type { Offer, OptionChoice } from './option';

/** What the character has chosen before, with the choices that were made further up on the form. */
export function taken({ character, record }: NewLevel): ReadonlySet<number> {
  return idSet((character?.pouvoirs_du_perso_base ?? '') + record.pouvoirs_de_classe_fin);
}

/** Powers that the character has not got yet. */
export function untaken(level: NewLevel, powers: readonly Pouvoir[]): Pouvoir[] {
  const had = taken(level);
  return powers.filter(({ id }) => !had.has(id));
}

/** Powers by what stands in brackets: "Weapon Training [bows]" is "Bows". */
export function byParameter(powers: readonly Pouvoir[], { language }: NewLevel): OptionChoice[] {
  return byText(powers.map((power) => ({ text: premLetMaj(intPar(labelOf(power, language))), value: power.id })));
}

// Lists that are always the same

export const somePowers =
  (...ids: number[]): Offer =>
  ({ language }) =>
    choicesOf(powersIn(ids), language);

export const newPowers =
  (...ids: number[]): Offer =>
  (level) =>
    choicesOf(untaken(level, powersIn(ids)), level.language);

/** English texts with what the records keep of them, in their order. */
export const textsWithValues =
  (values: Readonly<Record<string, string | number>>): Offer =>
  ({ language }) =>
    Object.entries(values).map(([text, value]) => ({ text: labelText(text, language), value }));

/** English texts that the records keep as they are. */
export const texts =
  (...list: string[]): Offer =>
  ({ language }) =>
    list.map((text) => ({ text: labelText(text, language), value: text }));

export const sorted =
  (offer: Offer): Offer =>
  (level, answers) =>
    byText(offer(level, answers));

/** The same list for several fields, each without what the fields before it hold. */
export const others =
  (offer: Offer): Offer =>
  (level, answers) =>
    offer(level, answers).filter(({ value }) => !answers.includes(value));
