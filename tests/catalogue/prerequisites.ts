/** Whether prerequisites can be met: each of their items by somebody, with powers that can be had before. */

import { sizes } from '../../src/model/ids/sizes';
import { NouveauPerso } from '../../src/model/nouveau-perso';
import { Perso } from '../../src/model/perso';
import type { Pouvoir } from '../../src/model/pouvoir';
import { abilities } from '../../src/model/tables/abilities';
import { skills } from '../../src/model/tables/skills-list';
import { Applicant, meets } from '../../src/rules/prerequisites';
import { Dieux, Langues } from '../../src/store/origins';
import { Sorts } from '../../src/store/power-lists';
import { Races } from '../../src/store/races';
import { listOf } from '../../src/text/id-lists';

/** The ways to meet conditions, each with its items. What is not closed stands as it is. */
export const itemsOf = (conditions: string): string[][] =>
  conditions.split('||').map((way) => way.match(/.+?(?:\/\/|$)/g) ?? []);

const idsOf = (records: readonly { id: number }[]) => listOf(records.map(({ id }) => id));

/** A veteran with every skill, language and spell (also at will), high scores, the body of a grown eidolon, and the powers given. */
function paragon(veteran: Perso, powers: Iterable<number>): Applicant {
  const owned = listOf([...powers]);
  const best = Object.assign(Perso.copy(veteran), {
    ...Object.fromEntries(skills.map((skill) => [`${skill}_DM`, 20])),
    ...Object.fromEntries(abilities.map(({ field }) => [`${field}_perm`, 30])),
    ...{ langues: idsOf(Langues.records), grimoire1: idsOf(Sorts.records), pou_mag: `20///v_${idsOf(Sorts.records)}` },
    ...{ pouvoirs_du_perso_base: owned, pouvoirs_du_perso: owned },
  });
  Object.defineProperties(best, { typ_taille: { value: sizes.huge }, nbmains: { value: 4 } });
  return new Applicant(best, undefined, owned);
}

/** New characters of each race, and of each deity with its alignment. */
function beginners(): Applicant[] {
  const records = [
    ...Races.records.map(({ id }) => ({ race: id })),
    ...Dieux.records.map(({ id, AL }) => ({ dieu: id, alignement: AL })),
  ];
  return records.map((fields) => new Applicant(undefined, new NouveauPerso({ creation: true, ...fields })));
}

/** `given` are the powers that come without conditions; `wanted` open one another as far as they can. */
export function outOfReach<T extends Pick<Pouvoir, 'id' | 'conditions'>>(
  wanted: readonly T[],
  given: Iterable<number>,
  veterans: readonly Perso[],
  caster: Perso,
): T[] {
  const had = new Set(given);
  const others = [...veterans.map((perso) => new Applicant(perso, undefined)), ...beginners()];
  const met = new Set<string>();
  for (let left = wanted; ; ) {
    const best = paragon(caster, had);
    // Others may have a feat as a bonus, without its prerequisites.
    const askedOf = (item: string) => (item.startsWith('pou:') ? [best] : [best, ...others]);
    const isMet = (item: string) => {
      const isClosed = item.endsWith('//') || !item.includes(':');
      if (isClosed && !met.has(item) && askedOf(item).some((who) => meets(who, item))) met.add(item);
      return met.has(item);
    };
    const reached = left.filter(({ conditions }) => itemsOf(conditions).some((items) => items.every(isMet)));
    if (reached.length === 0) return [...left];
    for (const { id } of reached) had.add(id);
    left = left.filter((power) => !reached.includes(power));
  }
}
