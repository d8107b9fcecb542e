/** What affects a creature just now: in its colour, or in that of the page. A text is '' where there is nothing. */

import { powerIds } from '../../model/ids/powers';
import type { Monstre } from '../../model/monstre';
import { chgtCharHtmlNorm } from '../../text/entities';
import { factPou } from '../../text/feat-names';
import { languageSuffix } from '../../text/language';
import type { Context } from '../context';
import { formInEffect, meldsGear } from '../forms/shape';
import { possessedBody } from '../forms/shape-spells';
import { typPouActives } from '../powers/kinds-in-play';
import { effectLine, labelled, line } from '../texts/markup';
import { plainNames, powerNames } from './power-lines';

type Effect = readonly [label: string, text: string, colour?: string];

/** The lists of powers in play that screens show apart, in the order in which they are sorted. */
const kinds = ['bene', 'nef', 'maledictions', 'maladies', 'poisons'] as const;

/** Sorts the powers switched on by kind, and keeps the lists for the screens. */
function powersByKind(c: Context): string[] {
  const lists = typPouActives(c);
  const fields = kinds.map((kind, place) => [`${c.slot.prefix}pouvoirs_actives_${kind}_liId`, lists[place]]);
  Object.assign(c.isCharacter ? c.master : (c.allies ?? {}), Object.fromEntries(fields));
  return lists;
}

function effectsOf(c: Context): Effect[] {
  const { record } = c;
  const [helpful, harmful, curses, diseases, poisons] = powersByKind(c).map((list) => plainNames(c, list));
  const nameOf = (creature?: Monstre) => creature?.[`nom_${languageSuffix(c.language)}`] ?? '';
  const melted = meldsGear(c) ? ` (${c.said('all of your gear melts into your body')})` : '';
  const form = nameOf(formInEffect(c));
  return [
    ['Aura', powerNames(c, record.aura)],
    [c.said('Activated Effects'), factPou(helpful), '#0066FF'],
    [c.said('Polymorph'), form && form + melted, '#117038'],
    [c.said('Magic Jar'), c.switchedOn(powerIds.magicJar) ? nameOf(possessedBody(c)) : '', '#660066'],
    [c.said('Inflicted Effects'), harmful, '#e32511'],
    [c.said('Curses'), curses, '#8a1ad8'],
    [c.said('Diseases'), diseases, '#845709'],
    [c.said('Poisons'), poisons, '#1eab17'],
    [c.said('Conditions'), powerNames(c, record.etats_prej), '#CC3300'],
  ];
}

/** The points that the player's options bring into play. */
function pointsOf({ character, said }: Context): string {
  if (!character) return '';
  const points = [
    ['Hero Points', character.PH_opt, character.PH],
    ['Disrepute', character.Deshonneur_opt, character.Deshonneur],
    ['Infamy', character.Infamie_opt, character.Infamie],
  ] as const;
  const shown = points.filter(([, isInPlay]) => isInPlay);
  return shown.map(([label, , value]) => labelled(said(label), value)).join(' ; ');
}

const markup = /<[^>]*>/g;

/** By how many lines a text is longer than one. */
function linesOf(html: string): number {
  const { length } = chgtCharHtmlNorm(html.replace(markup, ''));
  return Math.max(0, 1 + Math.floor((length - 82) / 80));
}

/** The boxes with what affects the creature, and the lines that they add to the head of its page. */
export function effectBoxes(c: Context): { html: string; lines: number } {
  const points = pointsOf(c);
  const effects = effectsOf(c).filter(([, text]) => text !== '');
  const boxes = [
    ...(points ? [line(points)] : []),
    ...effects.map(([label, text, colour]) => (colour ? effectLine(label, text, colour) : line(labelled(label, text)))),
  ];
  return { html: boxes.join(''), lines: boxes.reduce((sum, box) => sum + linesOf(box), 0) };
}
