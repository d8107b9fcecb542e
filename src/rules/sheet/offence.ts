import { getTextLangue } from '../../app/language';
import { convLongueur } from '../../text/units';
import type { Context } from '../context';
import { isCreature } from '../creature-fields';
import { heading, labelled, line } from '../texts/markup';
import { convManoeuv } from '../texts/rules-words';
import { powerLine } from './power-lines';

function speeds({ record, master }: Context): string {
  const { langue } = master;
  const length = (feet: number) => `${convLongueur(feet, langue)} ${getTextLangue('ft', langue)}`;
  const moving = (way: string, feet: number) => feet !== 0 && `${getTextLangue(way, langue)} ${length(feet)}`;
  const flying = moving('fly', record.VD_vol);
  const ways = [
    record.VD !== 0 && length(record.VD),
    flying && `${flying} (${convManoeuv(record.vol_man, langue)})`,
    moving('swim', record.VD_nage),
    moving('burrow', record.VD_creusement),
    moving('climb', record.VD_escalade),
    record.ajout_VD,
  ];
  return ways.filter(Boolean).join(', ') || length(0);
}

function numbered(pattern: string, count: number): string[] {
  return Array.from({ length: count }, (_, place) => pattern.replace('#', String(place + 1)));
}

/** The fields of the attack lines in their order: what powers, spells, forms and bodies give, then the own attacks. */
function attackFields(isOfCreature: boolean): string[] {
  const along = isOfCreature ? numbered('att#_txt_auto', 5) : numbered('att#meta_txt_auto', 3);
  return [
    ...numbered('att#_auto_txt', 5),
    ...numbered('att#sort_txt', 3),
    ...numbered('att#meta_txt', 3),
    ...along.flatMap((field) => numbered(`${field}#`, 3)),
    ...numbered('att#poss_txt', 3),
    ...numbered('att#_txt', 10),
  ];
}

/** Weaknesses, speeds and attacks. */
export function htmlView2a(c: Context): string {
  const said = (text: string) => getTextLangue(text, c.master.langue);
  const texts = c.record as unknown as Readonly<Record<string, string | undefined>>;
  const attacks = attackFields(isCreature(c.record)).map((field) => texts[field]);
  return (
    powerLine(c, 'Weaknesses', c.record.faiblesses) +
    heading(said('Offense')) +
    line(labelled(said('Speed'), speeds(c))) +
    attacks.map((attack) => attack && line(attack)).join('')
  );
}
