/** Life Link: an eidolon far from its summoner has fewer hit points, and its damage shrinks and grows with them. */

import type { Perso } from '../../model/perso';
import { contextNamed, ownerOf } from '../slots/slots';

export const ofEidolon = 'eidolon_';

/** What the distance entered takes, in percent: nothing, half or three quarters. */
const shareTaken = (distance: number) => (distance === 0 ? 0 : 25 + 25 * distance);

export function startLifeLink(perso: Perso, distance: number): void {
  const eidolon = ownerOf(perso, ofEidolon);
  if (!eidolon) return;
  for (const damage of ['eidolon_deg_let', 'eidolon_deg_non_let']) {
    eidolon[damage] = Math.floor((Number(eidolon[damage]) * (100 - shareTaken(distance))) / 100);
  }
}

export function endLifeLink(perso: Perso, distance: number): void {
  const eidolon = ownerOf(perso, ofEidolon);
  const hitPoints = contextNamed(perso, ofEidolon)?.record.pv_max ?? 0;
  if (eidolon)
    eidolon.eidolon_deg_let = Number(eidolon.eidolon_deg_let) + Math.floor((hitPoints * shareTaken(distance)) / 100);
}
