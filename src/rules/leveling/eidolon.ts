import { findStudiedAlliesPer } from '../../app/studied';
import type { Perso } from '../../model/perso';
import { isPouIn } from '../../text/id-lists';
import { findNivCla } from '../levels/class-levels';
import { classIds } from '../levels/level-in';

const EIDOLON = 48;
/** The creature that every eidolon is made from. */
const eidolonCreature = 4;

/** A summoner's first eidolon comes with the level that gives it. */
export function callEidolon(character: Perso): void {
  const allies = findStudiedAlliesPer(character);
  const isSummoner = findNivCla(character, classIds.summoner) > 0;
  if (allies && isSummoner && isPouIn(character.pouvoirs_du_perso_base, EIDOLON)) allies.eidolon = eidolonCreature;
}
