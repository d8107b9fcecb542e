/*
 * Builds the part of the sheet with weaknesses, speeds and attacks as one piece of HTML. The texts
 * are taken from the record as they stand there, so whatever fills its attack fields has to run
 * first. The order of the field names decides the order of the attacks on the page.
 */
import { numbered } from '../../text/sequences';
import type { Context } from '../context';
import { heading, labelled, line } from '../texts/markup';
import { convManoeuv } from '../texts/rules-words';
import { setAttack } from './attack-lines';
import { powerLine } from './power-lines';

function speeds({ record, language, said, feet }: Context): string {
  const moving = (way: string, speed: number) => speed !== 0 && `${said(way)} ${feet(speed)}`;
  const flying = moving('fly', record.VD_vol);
  // A speed of 0 becomes false and an absent addition is empty, so the filter below drops both; a
  // creature with no way left to move still shows a speed of 0.
  const ways = [
    record.VD !== 0 && feet(record.VD),
    flying && `${flying} (${convManoeuv(record.vol_man, language)})`,
    moving('swim', record.VD_nage),
    moving('burrow', record.VD_creusement),
    moving('climb', record.VD_escalade),
    record.ajout_VD,
  ];
  return ways.filter(Boolean).join(', ') || feet(0);
}

/** The fields of the attack lines in their order: what powers, spells, forms and bodies give, then the own attacks. */
function attackFields(isOfCreature: boolean): string[] {
  // Numbered twice: five names for a creature or three for a character, each then with three
  // endings, which makes 15 or 9 fields.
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
  const texts: Readonly<Record<string, unknown>> = c.record;
  const attacks = attackFields(!c.character).map((field) => String(texts[field] ?? ''));
  return (
    powerLine(c, 'Weaknesses', c.record.faiblesses) +
    heading(c.said('Offense')) +
    line(labelled(c.said('Speed'), speeds(c))) +
    attacks.map((attack) => setAttack(attack, c)).join('')
  );
}
