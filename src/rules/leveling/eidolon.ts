import { findStudiedAlliesPer } from '../../app/studied';
import { classIds } from '../../model/ids/classes';
import { creatureIds } from '../../model/ids/creatures';
import { powerIds } from '../../model/ids/powers';
import type { Perso } from '../../model/perso';
import { isPouIn } from '../../text/id-lists';
import { findNivCla } from '../levels/class-levels';

/** A summoner's first eidolon comes with the level that gives it, and its page shows with the sheet. */
export function callEidolon(character: Perso): void {
  const allies = findStudiedAlliesPer(character);
  const isSummoner = findNivCla(character, classIds.summoner) > 0;
  if (!allies || !isSummoner || !isPouIn(character.pouvoirs_du_perso_base, powerIds.eidolon)) return;
  character.affiche_allies ||= allies.eidolon === 0;
  allies.eidolon = creatureIds.eidolon;
}
