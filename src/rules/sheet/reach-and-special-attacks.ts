import { getTextLangue } from '../../app/language';
import { convLongueur } from '../../text/units';
import type { Context } from '../context';
import { labelled, line } from '../texts/markup';
import { powerLine } from './power-lines';

const usual = 5;

/** Space and reach, where they are not the usual ones, and special attacks. */
export function htmlView2b(c: Context): string {
  const { espace, allonge, ajout_allonge, attaques_spe } = c.record;
  const said = (text: string) => getTextLangue(text, c.master.langue);
  const length = (feet: number) => `${convLongueur(feet, c.master.langue)} ${said('ft')}`;
  const isUsual = espace === usual && allonge === usual && ajout_allonge === '';
  const reach = `${labelled(said('Space'), length(espace))} ; ${labelled(said('Reach'), length(allonge))}${ajout_allonge}`;
  return (isUsual ? '' : line(reach)) + powerLine(c, 'Special Attacks', attaques_spe);
}
