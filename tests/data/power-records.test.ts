/*
 * Checks the catalogue of powers from the side of its users: names that tell records apart, traits
 * that new characters choose, and what finished characters end up with. The first two groups read
 * the stores alone. The last builds characters from a line of text through a shared helper and
 * turns the ids in their lists back into names.
 */
import { describe, expect, it } from 'vitest';
import { PouvoirBaz } from '../../src/model/pouvoir-baz';
import { traitQuestions } from '../../src/rules/creation/trait-questions';
import { TraitsRac } from '../../src/store/power-lists';
import { Pouvoirs } from '../../src/store/powers';
import { entriesOf } from '../../src/text/id-lists';
import { character } from '../rules/character';

/**
 * Throws on an unknown id, so that a bad reference is reported by its number.
 */
const power = (id: number) => {
  const found = Pouvoirs.getById(id);
  if (!found) throw new Error(`no power ${id}`);
  return found;
};

describe('powers of the catalogue', () => {
  it.each(['nomCS_EN', 'nomCS_FR'] as const)('can be told apart within their kind by %s', (name) => {
    const seen = new Map<string, number>();
    const twice = Pouvoirs.records.flatMap((record) => {
      // A name may recur under another type or race, as both are part of the key. The map keeps
      // the latest id, so three equal names are reported as two pairs: first and second, second
      // and third.
      const key = [record.type, record.race_du_trait_racial2, record[name]].join();
      const other = seen.get(key);
      seen.set(key, record.id);
      return other ? [`${other} and ${record.id} ${record[name]}`] : [];
    });
    expect(twice).toEqual([]);
  });

  it('ask to recompute only what there is', () => {
    // Besides the fields of a bonus record, the words 'tout' and 'base' are accepted.
    const known = new Set(['tout', 'base', ...PouvoirBaz.fields.map((field) => field.name)]);
    const unknown = Pouvoirs.records.flatMap(({ id, affecte }) =>
      entriesOf(affecte).flatMap((token) => (known.has(token) ? [] : `${id} ${token}`)),
    );
    expect(unknown).toEqual([]);
  });
});

describe('what new characters pick', () => {
  it('a trait opens the page of choices if that page has a field for it', () => {
    const asking = Pouvoirs.where(({ type, trait_choix }) => type === 'trait' && trait_choix).map(({ id }) => id);
    // Several questions can belong to one trait, hence the set. Only this side is sorted, so the
    // powers have to come from the store in ascending order of id.
    expect(asking).toEqual([...new Set(traitQuestions.map(({ trait }) => trait))].sort((a, b) => a - b));
  });

  it('a racial trait stands in place of traits that its race has from the start', () => {
    // Both replaced traits are optional. One that is given must be a basic trait and belong to the
    // same race as its replacement.
    const wrong = TraitsRac.records.filter(({ trait_remplace1, trait_remplace2, race_du_trait_racial2: race }) =>
      [trait_remplace1, trait_remplace2].some(
        (id) => id && !(power(Number(id)).trait_de_base && power(Number(id)).race_du_trait_racial2 === race),
      ),
    );
    expect(wrong.map(({ nomTraitRac_EN }) => nomTraitRac_EN)).toEqual([]);
  });

  it('traits and options of classes come with a summary in both languages', () => {
    const picked = ['trait', 'pouvoir de rage', 'revelation', 'malefice', 'grace', 'cruaute', 'arcane', 'decouverte'];
    // Summaries are demanded above id 2042 only, and entries whose name ends in '[Effect]' are let
    // off below.
    const silent = Pouvoirs.where(
      ({ id, type, resume_EN, resume_FR }) => id > 2042 && picked.includes(type) && !(resume_EN && resume_FR),
    );
    expect(silent.map(({ nom_EN }) => nom_EN).filter((name) => !name.endsWith('[Effect]'))).toEqual([]);
  });
});

describe('characters of the shipped classes', () => {
  const scores = 'Str 14, Dex 12, Con 14, Int 12, Wis 14, Cha 16';

  it.each([
    ['human paladin 2', 'attaques_spe', ['Lay on Hands', 'Smite Evil']],
    ['human paladin 3', 'aura', ['Aura of Courage']],
    ['human druid 4', 'attaques_spe', ['Wild Shape']],
    ['human barbarian 7', 'capacites_def', ['Damage Reduction']],
  ] as const)('%s: %s', (who, list, expected) => {
    const ids = entriesOf(character(`${who}, ${scores}`)[list]);
    // The listed names must be among the character's powers; further ones do no harm.
    expect(ids.map((id) => power(Number(id)).nom_EN)).toEqual(expect.arrayContaining([...expected]));
  });

  it('old age weakens the body and sharpens the mind', () => {
    // Age category 3 brings Strength from 14 down to 11 and Wisdom from 14 up to 16.
    const { force_temp, sagesse_temp } = character(`human druid 4, ${scores}`, { with: { categorie_age: 3 } });
    expect([force_temp, sagesse_temp]).toEqual([11, 16]);
  });
});
