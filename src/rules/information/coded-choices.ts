/** Choices that are kept together in one code, "12_20_3_7". */

import { Langues } from '../../store/origins';
import { Pouvoirs } from '../../store/powers';
import { Competences } from '../../store/skills';
import { safeText } from '../../text/entities';
import { entriesOf, sortString } from '../../text/id-lists';
import { intPar } from '../../text/parameters';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { getTxtAda } from '../texts/ranger-options';
import { type Choice, type Names, nameIn, ofCharacter, option, specialty } from './choices';
import { brackets, type Part, uses } from './parts';

const partsOf = (choice: Choice, t: PowerTextContext) => String(choice(t)).split('_');

/** The names of some of its parts, counted from 0; one that was not chosen is left out. */
const named =
  (names: Names, choice: Choice, ...places: readonly number[]): Part =>
  (t) =>
    places
      .map((place) => nameIn(names, partsOf(choice, t)[place], t))
      .filter(Boolean)
      .join('/');

const cosmopolitan = ofCharacter('cosmopolite');
const performer = option('eager_performer');
const dabbler = option('dilettanteAise');

/** "LE_stronger": an alignment and a word about the form */
const mutagenicForm = ofCharacter('forme_mutee');

/** "LG_2": an alignment, and the save that it keeps better */
const oathOfTheSword = option('ordCav_epee');
const saves = ['Fortitude', 'Reflex', 'Will '];

const twoSkills =
  (key: string): Part =>
  (t) =>
    entriesOf(t.c.optionText(key))
      .map((id) => specialty(nameIn(Competences, id, t)))
      .join(', ');

/** "Magnimar_4,Sandpoint_2": communities that the player named, with their bonuses */
function communities(t: PowerTextContext): string {
  const entries = t.c.optionText('comPred').split(',').filter(Boolean);
  return entries
    .map((entry) => {
      const end = entry.indexOf('_');
      return `${safeText(entry.slice(0, end))} +${safeText(entry.slice(end + 1))}`;
    })
    .join(', ');
}

/** Each exercise of the will makes those before it stronger. */
function forceOfWill(t: PowerTextContext): string {
  const effects = partsOf(ofCharacter('forceDeVolonte'), t).filter((effect) => effect && effect !== '0');
  return effects.map((effect, place) => `${t.said(safeText(effect))} +${2 * (effects.length - place)}`).join(', ');
}

/** "3771_1,3,/3793_7#21,": a favoured enemy with its traits, of which one may name a skill */
function adaptedTo(t: PowerTextContext, entry: string): string {
  const [enemy, traits = ''] = entry.split('_');
  const offered = getTxtAda(Number(enemy)).split(',');
  const words = entriesOf(traits).map((trait) => {
    const [place, skill] = trait.split('#');
    return t.said(offered[Number(place) - 1] ?? '') + (skill ? ` (${nameIn(Competences, skill, t)})` : '');
  });
  const kind = intPar(nameIn(Pouvoirs, enemy, t));
  // All outsiders share the traits that the first of their kinds offers.
  const [outsider] = /^(ext&eacute;rieur|outsider)/i.exec(kind) ?? [];
  return `${outsider ?? kind} (${words.join(', ')})`;
}

/** Stands in brackets, as its parts have parentheses. */
function adaptation(t: PowerTextContext): string {
  const enemies = t.c.optionText('adaptation').split('/').filter(Boolean);
  return `[${uses('min')(t)}, ${enemies.map((entry) => adaptedTo(t, entry)).join(' - ')}]`;
}

function prodigy(t: PowerTextContext): string {
  const skills = entriesOf(t.c.character?.prodigeSkills ?? '').map((id) => specialty(nameIn(Competences, id, t)));
  return sortString(skills.join(', '));
}

information({
  4434: brackets(prodigy), // Prodigy
  5419: brackets(named(Competences, cosmopolitan, 0, 1), named(Langues, cosmopolitan, 2, 3)), // Cosmopolitan
  // By My Honor
  4964: brackets(
    (t) => t.said(safeText(partsOf(oathOfTheSword, t)[0])),
    (t) => t.said(saves[Number(partsOf(oathOfTheSword, t)[1])] ?? '').trim(),
  ),
  // Mutagenic Form
  5981: brackets(
    (t) => safeText(partsOf(mutagenicForm, t)[1] ?? ''),
    (t) => t.said(safeText(partsOf(mutagenicForm, t)[0])),
  ),
  6645: adaptation, // Adaptation
  6649: brackets(communities), // Favored Community
  6746: brackets(named(Competences, performer, 0), named(Pouvoirs, performer, 1)), // Eager Performer
  7358: brackets(named(Pouvoirs, dabbler, 0), named(Pouvoirs, dabbler, 1)), // Wealthy Dabbler
  7545: brackets(twoSkills('sangHermeen')), // Hermean Blood
  7549: brackets(twoSkills('erudit')), // Scholar
  7618: brackets(forceOfWill), // Force of Will
});
