import { getTextLangue } from '../../app/language';
import { Pouvoirs } from '../../store/powers';
import { chgtCharHtmlNorm } from '../../text/entities';
import { factPou } from '../../text/feat-names';
import { possessedBody } from '../bonuses/forms';
import type { Context } from '../context';
import type { CreatureRecord } from '../creature-records';
import { typPouActives } from '../powers/kinds-in-play';
import { formInEffect, meldsGear } from '../stats/shape';
import { ending, idToName, type Named } from '../texts/names';
import { labelled, line } from './markup';
import { powerNames } from './power-lines';

/** What affects a creature just now, at the head of its page. */
interface Effect {
  label: string;
  /** '' where there is none. */
  text: string;
  colour?: string;
}

/** The lists of powers in play that screens show apart, in the order in which they are sorted. */
const kinds = ['bene', 'nef', 'maledictions', 'maladies', 'poisons'] as const;

/** Sorts the powers switched on by kind, and keeps the lists for the screens. */
function powersByKind(c: Context): string[] {
  const lists = typPouActives(String(c.slotValue('pouvoirs_actives_liId')));
  const fields = kinds.map((kind, place) => [`${c.slot.prefix}pouvoirs_actives_${kind}_liId`, lists[place]]);
  Object.assign(c.isCharacter ? c.master : (c.allies ?? {}), Object.fromEntries(fields));
  return lists;
}

const MAGIC_JAR = 2566;

function effectsOf(c: Context): Effect[] {
  const { record, master } = c;
  const { langue } = master;
  const said = (text: string) => getTextLangue(text, langue);
  const names = powersByKind(c).map((list) => list && idToName(list, Pouvoirs, langue));
  const [helpful, harmful, curses, diseases, poisons] = names;
  const nameOf = (creature?: CreatureRecord) => (creature as unknown as Named)?.[`nom_${ending(langue)}`] ?? '';
  const melted = meldsGear(c) ? ` (${said('all of your gear melt into your body')})` : '';
  const form = nameOf(formInEffect(c));
  return [
    { label: 'Aura', text: powerNames(c, record.aura) },
    { label: said('Activated Effects'), text: factPou(helpful), colour: '#0066FF' },
    { label: said('Polymorph'), text: form && form + melted, colour: '#117038' },
    { label: said('Magic Jar'), text: c.switchedOn(MAGIC_JAR) ? nameOf(possessedBody(c)) : '', colour: '#660066' },
    { label: said('Inflicted Effects'), text: harmful, colour: '#e32511' },
    { label: said('Curses'), text: curses, colour: '#8a1ad8' },
    { label: said('Diseases'), text: diseases, colour: '#845709' },
    { label: said('Poisons'), text: poisons, colour: '#1eab17' },
    { label: said('Conditions'), text: powerNames(c, record.etats_prej), colour: '#CC3300' },
  ];
}

/** The points that the player's options bring into play. */
function pointsOf({ isCharacter, record, master }: Context): string {
  const points = [
    ['Hero Points', record.PH_opt, record.PH],
    ['Disrepute', record.Deshonneur_opt, record.Deshonneur],
    ['Infamy', record.Infamie_opt, record.Infamie],
  ] as const;
  const shown = points.filter(([, isInPlay]) => isCharacter && isInPlay);
  return shown.map(([label, , value]) => labelled(getTextLangue(label, master.langue), value)).join(' ; ');
}

const markup = /<[^>]*>/g;

/** By how many lines a text is longer than one. */
function linesOf(html: string): number {
  const { length } = chgtCharHtmlNorm(html.replace(markup, ''));
  return Math.max(0, 1 + Math.floor((length - 82) / 80));
}

/** The boxes, and the lines that they add to the head of the page. */
export function effectBoxes(c: Context): { html: string; lines: number } {
  const effects = effectsOf(c).filter(({ text }) => text && text !== '-');
  const boxes = [
    pointsOf(c),
    ...effects.map(({ label, text }) => labelled(label, text))
  ].filter(Boolean);
  return { html: boxes.map(line).join(''), lines: 0 };
}
