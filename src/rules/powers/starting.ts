import { powerIds } from '../../model/ids/powers';
import type { Perso } from '../../model/perso';
import { getVarPou } from '../../text/active-powers';
import { changeRecalcPerso } from '../slots/requests';
import { ownerOf } from '../slots/slots';
import { endPowers } from './ending';
import { ofEidolon, startLifeLink } from './life-link';
import { changesShape, isPolymorph } from './power-lists';
import { idOf } from './saved-powers';

/** Puts a power in effect in a slot. It ends its own earlier entry, and one that changes the body all others that do. */
export function startPower(perso: Perso, prefix: string, entry: string): void {
  const owner = ownerOf(perso, prefix);
  if (!owner) return;
  const power = idOf(entry);
  const isShape = changesShape(entry);
  endPowers(perso, prefix, (other) => idOf(other) === power || (isPolymorph(entry) && isPolymorph(other)));
  owner[`${prefix}pouvoirs_actives`] += `${entry},`;
  const entered = Number(getVarPou(entry, 'var')) || 0;
  if (isShape) {
    owner[`${prefix}sort_metamorphose`] = entered > 0 ? power : 0;
    owner[`${prefix}creature_metamorphosee`] = Math.max(0, entered);
  }
  if (power === powerIds.lifeLink && prefix === ofEidolon) startLifeLink(perso, entered);
  changeRecalcPerso(perso, prefix, 'pouAct,', power);
}
