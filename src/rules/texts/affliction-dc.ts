import { domainIds } from '../../model/ids/domains';
import type { Ability } from '../../model/tables/abilities';
import { Afflictions } from '../../store/afflictions';
import { getValTiretCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { saveDC } from '../levels/by-level';
import { calcNivLignage } from '../levels/feature-levels';
import { serpentVenom } from './afflictions';

export const abilityOfLetter: Readonly<Record<string, Ability>> = {
  F: 'force',
  C: 'constitution',
  D: 'dexterite',
  I: 'intelligence',
  S: 'sagesse',
  H: 'charisme',
};

/** Feats that make one kind of affliction harder to resist. */
const featOfKind: Readonly<Record<string, number>> = { maladie: 2216, malediction: 2217, poison: 2218 };

/**
 * The DC of an affliction that a creature brings: "4279_16_C_2" is what brings it, the affliction, the ability that
 * counts and a bonus.
 */
export function getAffDD(c: Context, code: string): number {
  const id = getValTiretCode(code, 2);
  const letter = String(getValTiretCode(code, 3, false));
  const isBloodline = id === serpentVenom && letter === 'C';
  const hitDice = isBloodline ? calcNivLignage(c, domainIds.serpentineBloodline) : (c.creature?.nbDV ?? c.level);
  const ability = abilityOfLetter[letter];
  const feat = featOfKind[Afflictions.getById(id)?.type ?? ''];
  const bonus = getValTiretCode(code, 4) + (c.hasFeat(feat) ? 2 : 0);
  return saveDC(ability)(hitDice, c) + bonus;
}
