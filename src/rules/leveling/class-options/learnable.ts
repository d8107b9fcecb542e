import type { Pouvoir } from '../../../model/pouvoir';
import { Pouvoirs } from '../../../store/powers';
import { getValBazChp } from '../../../text/bazar';
import { isPouInNum } from '../../../text/id-lists';
import { meets } from '../../prerequisites';
import { choicesOf } from '../../texts/choices';
import type { NewLevel } from '../new-level';
import type { Answers, Offer } from './option';

/** Powers of one kind, of which a class learns more and more: mercies, rage powers, talents, discoveries, hexes. */
export interface Family {
  belongs: (power: Pouvoir, level: NewLevel) => boolean;
  /** The level that the powers ask for. */
  levelOf?: (level: NewLevel) => number;
  /** The powers may ask for others, too. */
  hasConditions?: true;
  /** The key under which the character keeps those that came with feats. */
  ofFeats?: string;
  /** How often a power can be learnt; once where nothing is said. */
  times?: (power: Pouvoir, level: NewLevel) => number;
}

export const ofType = (type: string) => (power: Pouvoir) => power.type === type;
export const variantOf = (family: number) => (power: Pouvoir) => power.deroule_sur_pouId === family;
export const ofClassLevel = (classId: number) => (level: NewLevel) => level.levelIn(classId);

/** The powers that the character can learn now. Answers that were given before count as learnt. */
export function learnable(
  { belongs, levelOf, hasConditions, ofFeats, times = () => 1 }: Family,
  level: NewLevel,
  answers: Answers,
): Pouvoir[] {
  const { pouvoirs_du_perso_base = '', option_baz = '' } = level.character ?? {};
  const now = answers.map((answer) => `${answer ?? 0},`).join('');
  // A single one is kept without a comma.
  const withFeats = ofFeats ? `${getValBazChp(option_baz, ofFeats, 'str')},` : '';
  const had = pouvoirs_du_perso_base + withFeats + now;
  const who = level.applicant(now);
  const highest = levelOf?.(level) ?? Number.POSITIVE_INFINITY;
  return Pouvoirs.where(
    (power) =>
      belongs(power, level) &&
      power.niv_min_typ <= highest &&
      !isPouInNum(had, power.id, times(power, level)) &&
      (!hasConditions || meets(who, power.conditions, power)),
  );
}

export const learn =
  (family: Family): Offer =>
  (level, answers) =>
    choicesOf(learnable(family, level, answers), level.language);
