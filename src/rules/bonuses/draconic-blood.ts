/** The colours of a dragon disciple's blood: a power for each, and a bloodline, in the same order. */

import { domainIds } from '../../model/ids/domains';
import { powerIds } from '../../model/ids/powers';
import { range } from '../../text/sequences';
import type { Context } from '../context';
import { calcNivLignage } from '../levels/feature-levels';

const colours = 10;

/** The level in the bloodline of the last colour that the creature has, 0 without any. */
export function draconicLevel(c: Context): number {
  const colour = range(0, colours - 1).findLast((i) => c.owns(powerIds.firstBloodOfDragons + i));
  return colour === undefined ? 0 : calcNivLignage(c, domainIds.firstDraconicBloodline + colour);
}
