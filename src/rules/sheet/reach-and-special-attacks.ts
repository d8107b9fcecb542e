import type { Context } from '../context';
import { labelled, line } from '../texts/markup';
import { powerLine } from './power-lines';

const usual = 5;

/** Space and reach, where they are not the usual ones, and special attacks. */
export function htmlView2b(c: Context): string {
  const { espace, allonge, ajout_allonge, attaques_spe } = c.record;
  const isUsual = espace === usual && allonge === usual && ajout_allonge === '';
  const reach = `${labelled(c.said('Space'), c.feet(espace))} ; ${labelled(c.said('Reach'), c.feet(allonge))}${ajout_allonge}`;
  return (isUsual ? '' : line(reach)) + powerLine(c, 'Special Attacks', attaques_spe);
}
