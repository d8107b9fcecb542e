import { getPouCode, getVarPou } from '../../text/active-powers';
import type { Id } from '../../text/id-lists';
import type { Context } from '../context';

/** The powers switched on in play, with what the player entered and how long they last. */
export function getPouActives(c: Context): string {
  return String(c.slotValue('pouvoirs_actives'));
}

/** "3 rd", or a sign for what lasts until it is switched off. */
export function getNbRoundsRestants(c: Context, power: Id): string {
  const rounds = getVarPou(getPouCode(power, getPouActives(c)), 'nbr');
  return Number(rounds) < 0 ? '&infin;' : `${rounds} rd`;
}
