import { AlliesPer } from '../src/model/allies-per';
import { powerIds } from '../src/model/ids/powers';
import { Objet } from '../src/model/objet';
import { Perso } from '../src/model/perso';
import type { Store } from '../src/platform/store';
import '../src/rules';
import { ruledPowers } from '../src/rules/tables/bonuses';
import { Archetypes } from '../src/store/archetypes';
import { Classes } from '../src/store/classes';
import { Domaines } from '../src/store/domains';
import { Evolutions } from '../src/store/eidolons';
import { Objets } from '../src/store/items';
import { Langues } from '../src/store/origins';
import { Pouvoirs } from '../src/store/powers';
import { Races } from '../src/store/races';
import { Armes } from '../src/store/weapons';
import { neverInEffect } from './never-in-effect';

// biome-ignore lint/suspicious/noExplicitAny: catalogues of every record type are looked through
type Catalogue = Store<any>;

/** Which fields of a catalogue's records name records of another one: one id, or a list. */
const references: readonly (readonly [named: string, from: string, Catalogue, fields: RegExp, to: Catalogue])[] = [
  ['Powers', 'classes', Classes, /^pou_niv/, Pouvoirs],
  ['Powers', 'archetypes', Archetypes, /^pou_/, Pouvoirs],
  ['Powers', 'domains', Domaines, /^(pou\d|sorts|arcane_lignage|dons_lignage|revelations_mys|idpou)$/, Pouvoirs],
  ['Powers', 'races', Races, /^traits_/, Pouvoirs],
  ['Powers', 'other powers', Pouvoirs, /^(evolution_de|pouvoirs_ajoutes_\w+|deroule_sur_pouId)$/, Pouvoirs],
  ['Powers', 'evolutions', Evolutions, /^pouvoirs$/, Pouvoirs],
  ['Powers', 'weapons', Armes, /^pou_/, Pouvoirs],
  ['Powers', 'items', Objets, /^(id_pou_lie|id_pou_lie_possession|sort_lie|meta_lie\d)$/, Pouvoirs],
  ['Classes', 'archetypes', Archetypes, /^classe$/, Classes],
  ['Domains', 'other domains', Domaines, /^(sous_domaines|domaine_lie|domaine_egal)$/, Domaines],
  ['Weapons', 'classes', Classes, /^armes_aut$/, Armes],
  ['Weapons', 'items', Objets, /^arme$/, Armes],
  ['Languages', 'races', Races, /^langues$/, Langues],
];

function idsIn(record: Record<string, unknown>, fields: RegExp): number[] {
  const names: string[] = [];
  for (const name in record) if (fields.test(name)) names.push(name);
  return names.flatMap((name) => String(record[name] || '').split(',')).map(Number);
}

/** The powers that a rule asks for by a name of its own file: `c.has(FEEBLEMIND)` beside `const FEEBLEMIND = 2687`. */
function powersAskedFor(): number[] {
  const sources = import.meta.glob('../src/rules/**/*.ts', { query: '?raw', import: 'default', eager: true });
  return (Object.values(sources) as string[]).flatMap((source) => {
    const asked = source.matchAll(/\.(?:has|owns|chose|switchedOn|hasFeat|variable|usesSpent)\((\w+)\)/g);
    return [...asked].map(([, id]) => Number(id) || Number(source.match(`const ${id} = (\\d+);`)?.[1]));
  });
}

function runs(numbers: readonly number[]): string {
  const sorted = [...new Set(numbers)].sort((a, b) => a - b);
  const starts = sorted.filter((number) => !sorted.includes(number - 1));
  const ends = sorted.filter((number) => !sorted.includes(number + 1));
  return starts.map((start, run) => (start === ends[run] ? start : `${start}-${ends[run]}`)).join(' ');
}

function missing(named: string, by: string, ids: readonly number[], catalogue: Catalogue): string[] {
  const gaps = [...new Set(ids)].filter((id) => id > 0 && !catalogue.has(id));
  return gaps.length === 0 ? [] : [`${named} that ${by} name, in no catalogue (${gaps.length}): ${runs(gaps)}`];
}

function unreadRows(): string[] {
  const ids = neverInEffect();
  return ids.length === 0
    ? []
    : [`Powers with bonuses or situational texts, never in effect (${ids.length}): ${runs(ids)}`];
}

/** Computed fields without a rule, rows that are never read, and ids that no catalogue holds: one line a kind. */
export function gaps(): string[] {
  const withoutRule = [Perso, AlliesPer, Objet].flatMap((type) => {
    const names = type.fields.filter(({ name, kind }) => ['computed', 'always'].includes(kind) && !type.hasRule(name));
    if (names.length === 0) return [];
    const families = new Set(names.map(({ name }) => name.replaceAll(/\d+/g, '#')));
    return [`Fields of ${type.typeName} without a rule (${names.length}): ${[...families].join(' ')}`];
  });
  return [
    ...withoutRule,
    ...unreadRows(),
    ...missing('Powers', 'the bonus tables', ruledPowers(), Pouvoirs),
    ...missing('Powers', 'other rules', [...Object.values(powerIds), ...powersAskedFor()], Pouvoirs),
    ...references.flatMap(([named, from, catalogue, fields, to]) => {
      const ids = catalogue.records.flatMap((record) => idsIn(record, fields));
      return missing(named, from, ids, to);
    }),
  ];
}

/** Behind the highest ones: a hole may be an id that stored characters still hold. */
export function nextIds(): string {
  const next = ({ records }: Catalogue) => Math.max(...records.map((record) => record.id)) + 1;
  return `The next free ids: power ${next(Pouvoirs)}, item ${next(Objets)}`;
}
