/*
 * Checks the records that the stores hold: how many there are, how their ids run, whether what one
 * record names exists in another store, and a few values that records work out from their own
 * fields. Most expectations are literal ids and totals, so a change in the data has to be repeated
 * here. The tests read the stores directly and share their records, so a test that writes to a
 * record changes it for those that run after it.
 */
import { describe, expect, it } from 'vitest';
import { attackOptionIcon } from '../../src/model/att-opt';
import { classSkillKey, skillKey } from '../../src/model/competence';
import { levels } from '../../src/model/levels';
import { Note } from '../../src/model/note';
import { classSkills, skillFamilies } from '../../src/model/tables/skills-list';
import { Afflictions } from '../../src/store/afflictions';
import { Allies } from '../../src/store/allies';
import { Archetypes } from '../../src/store/archetypes';
import { Classes } from '../../src/store/classes';
import { Domaines } from '../../src/store/domains';
import { Materiaux } from '../../src/store/materials';
import { Dieux, Langues, Langues2, Regions } from '../../src/store/origins';
import { AttOpts, Entrepots, Entrepots2, Menus, TypesDObjets } from '../../src/store/pick-lists';
import { Races } from '../../src/store/races';
import { Competences, Competences_leveling, Competences_temp1, Competences_temp2 } from '../../src/store/skills';
import { entriesOf } from '../../src/text/id-lists';
import { upToId } from './known-records';

const ids = (store: { records: readonly { id: number }[] }) => store.records.map((record) => record.id);
/**
 * Both ends are included and the start comes second: upTo(20, 14) has length 20 - 14 + 1 = 7 and
 * runs from 14 to 20, while upTo(5, 0) gives six numbers.
 */
const upTo = (last: number, first = 1) => Array.from({ length: last - first + 1 }, (_, index) => first + index);

/**
 * Kinds become string keys, so a yes-or-no question is read back as .true, and the number 0 as the
 * key 0. A kind that no record has is absent from the result, not 0.
 */
function countBy<T>(records: readonly T[], kind: (record: T) => string | number | boolean): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const record of records) counts[String(kind(record))] = (counts[String(kind(record))] ?? 0) + 1;
  return counts;
}

describe('what is shipped', () => {
  it.each([
    ['skills', Competences, 99],
    ['afflictions', Afflictions, 118],
    ['deities', Dieux, 111],
    ['languages', Langues, 78],
    ['regions', Regions, 72],
    ['ally slots', Allies, 10],
    ['attack options', AttOpts, 10],
    ['item categories', TypesDObjets, 28],
    ['menu entries with the masterpieces', Menus, 16],
    ['storage places', Entrepots, 10],
  ])('%s have ids without gaps, in order', (_, store, last) => {
    // Position is compared with id: were 3 missing, 4 would stand in its place and the lists would
    // differ. Records after the given last id are cut off first, so a store may hold more than the
    // number in the table.
    expect(ids(store).slice(0, last)).toEqual(upTo(last));
  });

  it('afflictions by kind, nature, save, cure, onset and frequency', () => {
    const records = upToId(118, Afflictions);
    // The three kinds add up to all 118 records (92 + 15 + 11), so a misspelt kind would show up
    // as a fourth key.
    expect(countBy(records, (affliction) => affliction.type)).toEqual({ poison: 92, maladie: 15, malediction: 11 });
    expect(countBy(records, (affliction) => affliction.ExtSurMag).Sur).toBe(13);
    // Says two things at once: exactly eight afflictions have this save, and each of them is a
    // curse.
    expect(records.filter((affliction) => affliction.JS_typ === 'Vol').map((affliction) => affliction.type)).toEqual(
      Array(8).fill('malediction'),
    );
    expect(countBy(records, (affliction) => affliction.guerison)).toEqual({ 0: 13, 1: 56, 2: 43, 3: 6 });
    // The onset is kept as text and the frequency as a number, hence '0' here and a plain 0 in the
    // next line.
    expect(countBy(records, (affliction) => affliction.incubation_val !== '0').true).toBe(33);
    expect(countBy(records, (affliction) => affliction.freq_val === 0).true).toBe(8);
    const difficulties = records.map((affliction) => affliction.JS_val);
    expect([Math.min(...difficulties), Math.max(...difficulties)]).toEqual([0, 40]);
  });

  it('deities by kind; a few have no subdomains', () => {
    const deities = upToId(111, Dieux);
    expect(countBy(deities, (deity) => deity.type)).toEqual({
      dieu: 49,
      'seigneur demon': 31,
      aine: 9,
      archidiable: 8,
      'seigneur empyreen': 6,
      'seigneur elementaire': 4,
      cavalier: 4,
    });
    expect(deities.filter((deity) => deity.philosophie).map((deity) => deity.id)).toEqual([39, 40, 41, 42]);
    // Asks the whole store, not just the first 111 deities. The philosophies, 39 to 42, do have
    // domains, though they come back below among those without subdomains.
    expect(Dieux.where((deity) => deity.domaines === '')).toEqual([]);
    expect(deities.filter((deity) => deity.sous_domaines === '').map((deity) => deity.id)).toEqual([
      26, 34, 35, 39, 40, 41, 42,
    ]);
  });

  it('languages that no picker offers, and the tongues of an oracle', () => {
    expect(
      upToId(78, Langues)
        .filter((language) => language.nom_lic)
        .map((language) => language.id),
    ).toEqual([4, 7, ...upTo(56, 38), 58, 63, 65, ...upTo(74, 70), 76]);
    expect(Langues2.records.map((language) => language.nom_EN).join()).toBe(
      'Abyssal,Aklo,Aquan,Auran,Celestial,Ignan,Infernal,Terran',
    );
    // Compares identity, not content: the two stores must not hand out one and the same object for
    // id 9.
    expect(Langues2.getById(9)).not.toBe(Langues.getById(9));
  });
});

describe('what records name', () => {
  it('an archetype takes away features that its class has at that level', () => {
    for (const archetype of Archetypes.records) {
      const itsClass = Classes.getById(archetype.classe);
      for (const level of levels) {
        const given = entriesOf(itsClass?.[`pou_niv${level}`]);
        // What is replaced has to be a subset of what the class gives, in any order. A level at
        // which the archetype replaces nothing passes, as an empty list is contained in every
        // list. The message names the archetype and the level, since one test covers them all.
        expect(given, `${archetype.nom_EN} ${level}`).toEqual(
          expect.arrayContaining(entriesOf(archetype[`pou_remp_niv${level}`])),
        );
      }
    }
  });

  it('a domain or bloodline has one spell for each spell level, and known class skills', () => {
    for (const domain of Domaines.records) {
      // Records of these three kinds must list no spells at all; any other kind needs exactly
      // nine.
      const hasSpells = !['ecole', 'ordre_cav', 'inquisition'].includes(domain.domaine);
      expect(entriesOf(domain.sorts), domain.nom_EN).toHaveLength(hasSpells ? 9 : 0);
      for (const skill of entriesOf(domain.competences)) expect(Competences.has(Number(skill))).toBe(true);
    }
  });

  it('a race speaks languages that exist', () => {
    for (const race of Races.records) {
      for (const language of entriesOf(race.langues)) expect(Langues.has(Number(language)), race.nom_EN).toBe(true);
    }
  });

  it('names keep their letters as entities and sort without them', () => {
    const celestial = Domaines.getById(69);
    expect([celestial?.nom_FR, celestial?.nomCS_FR]).toEqual(['C&eacute;leste', 'Celeste']);
  });

  it('a place can be carried in the fixed places or nowhere; no material comes first', () => {
    // The ids start at 0 here, unlike the list of storage places above, which starts at 1.
    expect(ids(Entrepots2)).toEqual(upTo(5, 0));
    expect(Materiaux.records[0]).toMatchObject({ id: 1, code: '' });
  });
});

describe('skills', () => {
  it('the name of a skill gives the name of its record fields', () => {
    const specialties = Object.entries({ ...skillFamilies.artisanat, ...skillFamilies.profession });
    // The keys of whole families are left out, and the specialties of Craft and Profession are
    // checked one by one in their place.
    const others = Object.entries(classSkills).filter(([key]) => !(key in skillFamilies));
    for (const [key, id] of [...specialties, ...others]) {
      // A missing record yields undefined, which equals no key, so it fails here too.
      const skill = Competences.getById(id);
      expect(skill && skillKey(skill)).toBe(key);
    }
  });

  it('the lists of the level-up step', () => {
    expect(ids(Competences_temp1)).toEqual([...upTo(12), ...upTo(20, 14), ...upTo(32, 30), ...upTo(96, 93)]);
    // Leaves out just 93 to 96, which the first list does contain.
    const takingRanks = [...upTo(92), ...upTo(99, 97)];
    expect(ids(Competences_temp2)).toEqual(takingRanks);
    expect(ids(Competences_leveling)).toEqual(takingRanks);
    // The lists share their records with the main store, so ranks written through one of them are
    // seen through the other.
    expect(Competences_temp1.getById(3)).toBe(Competences.getById(3));
  });

  it('ranks added show in the name', () => {
    const bluff = Competences.getById(3);
    if (!bluff) throw new Error('no Bluff');
    bluff.rk_act = 3;
    bluff.rk_add = 2;
    expect([bluff.rk_tot, bluff.nomLev_EN]).toEqual([5, 'Bluff (+2)']);
    // The record belongs to the shared store, so the ranks go back to 0; this also shows that the
    // addition leaves the name when nothing is added.
    bluff.rk_act = 0;
    bluff.rk_add = 0;
    expect(bluff.nomLev_EN).toBe('Bluff');
  });

  it('Craft and Profession count as a whole', () => {
    // Ids 45 and 81 give the key of their family, while 54 keeps the key of its own specialty. The
    // fallback gives classSkillKey a record even if an id is unknown.
    const keys = [45, 81, 54].map((id) => classSkillKey(Competences.getById(id) ?? { nomCS_FR: '' }));
    expect(keys).toEqual(['artisanat', 'profession', 'representation_scene']);
  });
});

describe('small records', () => {
  // The long note has 40 letters and keeps 30 before the dots. A line break ends the beginning
  // earlier and without dots: in the last case 28 letters come before the break, so a plain cut at
  // 30 would have kept the first two characters of the tag.
  it.each([
    ['a short note', 'Ann', '<i>Ann...</i>'],
    ['a long note', 'abcdefghij'.repeat(4), `<i>${'abcdefghij'.repeat(3)}...</i>`],
    ['a note of several lines', 'Ann</br>Bob', '<i>Ann'],
    ['a line break at the cut', `${'x'.repeat(28)}</br>Bob`, `<i>${'x'.repeat(28)}`],
  ])('the beginning of %s', (_, texte, intro) => {
    expect(new Note({ texte }).intro).toBe(intro);
  });

  it('an attack option without a name has its number', () => {
    const third = AttOpts.getById(3);
    if (!third) throw new Error('no option 3');
    third.nom = 'Bow';
    expect(third.nom).toBe('Bow');
    third.nom = '';
    // An empty name falls back to one made from the number of the option.
    expect(third.nom).toBe('Option #3');
  });

  // No code at all and an empty code are different cases with different pictures.
  it.each([
    ['no character', undefined, 1],
    ['an empty option', '', 0],
    ['an option', '12_34_', 4],
  ])('picture of an attack option: %s', (_, code, picture) => {
    expect(attackOptionIcon(code)).toBe(`resources/icons/typAtt_${picture}.png`);
  });
});
