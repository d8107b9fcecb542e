import { enleveNum, type Id, isPouIn, listOf } from '../../../text/id-lists';
import type { NewLevel } from '../new-level';
import type { Answer, ClassOption } from './option';

/** The features that the level brings, while choices take the places of those that stand for them. */
export const isGained = ({ record }: NewLevel, feature: Id): boolean => isPouIn(record.pouvoirs_de_classe_fin, feature);

/** Whether the character had a feature before this level. */
export const isKnown = ({ character }: NewLevel, feature: Id): boolean =>
  isPouIn(character?.pouvoirs_du_perso_base, feature);

export function add({ record }: NewLevel, ...features: Answer[]): void {
  record.pouvoirs_de_classe_fin += listOf(features.filter((feature) => feature !== undefined));
}

export function remove({ record }: NewLevel, ...features: Id[]): void {
  for (const feature of features) {
    record.pouvoirs_de_classe_fin = enleveNum(feature, record.pouvoirs_de_classe_fin);
  }
}

/** Puts choices in the place of a feature. It stays when there are none. */
export function replace({ record }: NewLevel, feature: Id, ...chosen: Answer[]): void {
  const list = listOf(chosen.filter((choice) => choice !== undefined));
  if (list)
    record.pouvoirs_de_classe_fin = `,${record.pouvoirs_de_classe_fin}`.replace(`,${feature},`, `,${list}`).slice(1);
}

type Take = ClassOption['take'];

/** The answers take the place of each of the features that the level brings. */
export const inPlaceOf =
  (...features: number[]): Take =>
  (level, answers) => {
    for (const feature of features) replace(level, feature, ...answers);
  };

/** The first choice stands beside the feature that it belongs to, the later ones in its place. */
export const besideFirst =
  (feature: number): Take =>
  (level, [chosen]) => {
    if (isKnown(level, feature)) replace(level, feature, chosen);
    else add(level, chosen);
  };

/** A feature that the character had before need not be listed again. */
export function removeKnown(level: NewLevel, feature: number): void {
  if (isKnown(level, feature)) remove(level, feature);
}
