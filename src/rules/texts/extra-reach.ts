import { getTextLangue } from '../../app/language';
import { Pouvoirs } from '../../store/powers';
import { entriesOf, listOf } from '../../text/id-lists';
import { convLongueur } from '../../text/units';
import type { Context } from '../context';
import { creatureFields } from '../creature-fields';
import { calcNivLignage } from '../levels/feature-levels';
import { idToNameEvo } from './evolution-names';
import { frenchRace } from './race';

/** How far some attacks reach for a creature with a reach: a body without reach has a short one with its tongue. */
const reachBy = {
  thrice: (reach: number) => (reach > 0 ? 3 * reach : 10),
  twice: (reach: number) => (reach > 0 ? 2 * reach : 5),
  less: (reach: number) => Math.max(0, reach - 5),
};

type Entry = readonly [feet: number, attack: string];

const races: Readonly<Record<string, (reach: number) => readonly Entry[]>> = {
  'Pieuvre g&eacute;ante': (reach) => [[reachBy.twice(reach), 'with tentacles']],
  'Frogh&eacute;moth': (reach) => [[reachBy.twice(reach), 'with tongue']],
  'Calmar g&eacute;ant': (reach) => [[reachBy.twice(reach), 'with arms/tentacles']],
  Kraken: (reach) => [
    [reachBy.twice(reach), 'with arm'],
    [reachBy.thrice(reach), 'with tentacle'],
  ],
  Salamandre: withTail,
  'Pseudo-dragon': withTail,
  Tarasque: withTail,
  Manteleur: (reach) => [[reachBy.less(reach), 'with bite']],
};

function withTail(reach: number): readonly Entry[] {
  return [[reachBy.twice(reach), 'with tail']];
}

const longLimbs = 3281;
const stickyTongue = 2460;
const evolvedReach = 5246;
const spirits = 6068;
const farSpirits = 6070;

/** Reaches beside the usual one: " (25 ft with bite)", '' when there is none. */
export function genAjAllonge(c: Context): string {
  const language = c.master.langue;
  const said = (text: string) => getTextLangue(text, language);
  const { allonge: reach } = c.record;
  const entries: Entry[] = [];
  if (c.owns(longLimbs)) {
    const level = calcNivLignage(c, Pouvoirs.getById(longLimbs)?.lignage ?? '');
    entries.push([reach + 5 * Math.floor((level + 1) / 6), said('with melee touch attack')]);
  }
  if (c.owns(stickyTongue)) entries.push([reachBy.thrice(reach), said('with tongue')]);
  for (const [feet, attack] of races[frenchRace(c.record)]?.(reach) ?? []) entries.push([feet, said(attack)]);
  if (c.owns(evolvedReach)) {
    const evolutions = entriesOf(c.allies?.eidolon_evolutions).filter((entry) => entry.startsWith('1_1_'));
    const attacks = idToNameEvo(listOf(evolutions), language, true);
    if (attacks) entries.push([reach + 5, `${said('with')} ${attacks}`]);
  }
  if (c.owns(spirits)) {
    const feet = c.owns(farSpirits) ? 15 : 5;
    if (reach !== feet) entries.push([feet, said('with spirits')]);
  }
  if (creatureFields(c.record)?.dragon_veritable) {
    entries.push([reach + (c.record.typ_taille_temp >= 9 ? 10 : 5), said('with bite')]);
  }
  if (entries.length === 0) return '';
  return ` (${entries.map(([feet, attack]) => `${convLongueur(feet, language)} ${said('ft')} ${attack}`).join(', ')})`;
}
