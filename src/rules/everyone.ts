import { Monstre } from '../model/monstre';
import { Perso } from '../model/perso';
import type { Context } from './context';

type Shared = keyof Perso & keyof Monstre & string;

/** Attaches rules by which characters and creatures are worked out alike. */
export function forEveryone(
  rules: {
    [F in Shared]?: (c: Context, given: Perso[F] | '') => Perso[F];
  },
): void {
  Perso.rules<Context>(rules);
  Monstre.rules<Context>(rules as Parameters<typeof Monstre.rules<Context>>[0]);
}
