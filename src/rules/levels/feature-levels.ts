import { Domaines } from '../../store/domains';
import { entriesOf } from '../../text/id-lists';
import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { findNivArch, findNivCla, findNivClaAvecArch } from './class-levels';
import { getValFavClass } from './favoured-class';

/** Effective levels of features that several classes, archetypes, feats and options feed. */
const inRange = (id: number, from: number, to: number) => id >= from && id <= to;

/** The best level over the bloodlines given (one id or a list). */
export function calcNivLignage(c: Context, bloodlines: number | string, withBorrowed = true): number {
  const borrowed = withBorrowed && c.has(7898) ? c.variable(7898) : '';
  const heritage = c.option('etrangeHeritage_1');
  const levels = String(bloodlines)
    .split(',')
    .filter(Boolean)
    .map(Number)
    .map((id) => {
      let level = 0;
      if (id === Number(c.record.lignage)) level = findNivCla(c.record, 4);
      else if (borrowed !== '' && id === Number(getValSlCode(borrowed, 3))) {
        const given = Number(getValSlCode(borrowed, 2));
        level = Math.max(0, Number(getValSlCode(borrowed, 1)) === 0 ? Math.min(given, c.level) : given);
      } else if (id === heritage) level = c.owns(7843) ? c.level : Math.max(0, c.level - 2);
      if (inRange(id, 75, 84) && c.owns(3991 + id)) level += findNivCla(c.record, 28);
      if (inRange(id, 65, 103) && c.has(7055 + id)) level += 4;
      return level;
    });
  return Math.max(0, ...levels);
}

export type Judgment =
  | 'chatiment'
  | 'destruction'
  | 'guerison'
  | 'justice'
  | 'penetrant'
  | 'protection'
  | 'purete'
  | 'resilience'
  | 'resistance';

export function calcNivJugement(c: Context, judgment: Judgment): number {
  let level = findNivClaAvecArch(c.record, 15, 51);
  if (c.has(8051)) level = Number(c.variable(8051)) || 0;
  else if (c.has(8052)) level = Number(c.variable(8052)) || 0;
  if (c.has(5028) && c.variable(5028) === judgment) level += 5;
  if (c.has(7861)) level += 3;
  return level + Math.floor(getValFavClass(c.record, 15, 7, true, judgment) / 2);
}

/** Fire and earth domains with their sub-domains, for the two powers that raise them by one. */
const elementalDomains = [
  { power: 122, domains: [40, 73, 13, 200, 201, 202, 108] },
  { power: 149, domains: [45, 72, 31, 163, 164, 192, 111] },
];

export function calcNivDomaine(c: Context, domainId: number, withBonus = false): number {
  return domainLevel(c, domainId, withBonus, true, true);
}

function domainLevel(c: Context, id: number, withBonus: boolean, follow: boolean, readEqual: boolean): number {
  const domain = id === 0 ? undefined : Domaines.getById(id);
  if (!domain) return 0;
  const { record } = c;
  let level = 0;
  if (record.domaine_pre1 === id || record.domaine_pre2 === id) level += findNivCla(record, 9);
  if (record.domaine_dru === id) level += findNivCla(record, 3);
  if (record.domaine_inq === id) level += findNivCla(record, 15);
  if (record.mystere_ora === id) level += findNivCla(record, 16);
  if (record.domaine_pal === id) level += findNivArch(record, 66) - 3;
  if (c.option('domaine_cheInf') === id) level += findNivCla(record, 48);
  if (withBonus && level > 0) {
    for (const { power, domains } of elementalDomains) if (domains.includes(id) && c.owns(power)) level += 1;
  }
  if (domain.domaine_de_base) {
    for (const sub of entriesOf(domain.sous_domaines)) {
      if (Domaines.has(Number(sub))) level = Math.max(level, domainLevel(c, Number(sub), withBonus, readEqual, true));
    }
  } else if (follow && readEqual) {
    for (const equal of entriesOf(domain.domaine_egal)) {
      if (Domaines.has(Number(equal))) level = Math.max(level, domainLevel(c, Number(equal), withBonus, false, false));
    }
  }
  return level;
}

/** Druids whose wild shape comes two levels later. */
const laterWildShape = [15, 16, 27, 28, 29, 30, 31, 32, 35, 36, 37, 38, 39];

export function calcNivFormeAni(c: Context): number {
  if (!c.owns(2825)) return 0;
  let level = findNivClaAvecArch(c.record, 3, 2825);
  if (c.owns(7850)) level = Math.min(level + 4, c.level);
  if (laterWildShape.some((archetype) => findNivArch(c.record, archetype) > 0)) level -= 2;
  if (findNivArch(c.record, 33) > 0) level -= 4;
  return level;
}
