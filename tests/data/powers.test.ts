/*
 * Checks the powers at three levels. The whole catalogue is tested for the form of its coded
 * fields. Selected class features, racial traits and feats are tested for totals and for the
 * number of rows that fill each field. Single records are then pinned by id, along with the links
 * between weapons and their feats and the stores that players pick from. Lookups by id mostly go
 * through one helper that throws when the power is missing.
 */
import { describe, expect, it } from 'vitest';
import type { PouvoirRow } from '../../src/model/pouvoir';
import { PouvoirBaz } from '../../src/model/pouvoir-baz';
import {
  Dons,
  Dons_deroulePas,
  Pouvoirs_a_activer,
  Pouvoirs_a_ajouter,
  Pouvoirs_donsClaMon1,
  Pouvoirs_donsClaMon2,
  TraitsRac,
} from '../../src/store/power-lists';
import { Pouvoirs } from '../../src/store/powers';
import { Armes } from '../../src/store/weapons';
import { entriesOf } from '../../src/text/id-lists';
import { known, powerRows } from './known-records';

const power = (id: number) => {
  const found = Pouvoirs.getById(id);
  if (!found) throw new Error(`no power ${id}`);
  return found;
};

describe('powers of the catalogue', () => {
  // These names are what an effect may write to: a misspelt field in a power's text shows up as
  // one that is not in this set.
  const bonusFields = new Set(PouvoirBaz.fields.map((field) => field.name));

  it('change only what a bonus record holds', () => {
    const unknown = Pouvoirs.records.flatMap(({ id, opt_bazar, a_recalculer }) => {
      // The text is a chain of field and value: '__acrobaties:3__' splits into an empty piece,
      // 'acrobaties:3' and another empty piece, and what precedes the colon is the field. Empty
      // pieces come from the outer underscores and are skipped.
      const given = opt_bazar.split('__').flatMap((pair) => (pair === '' ? [] : pair.slice(0, pair.indexOf(':'))));
      return [...given, ...entriesOf(a_recalculer)].filter((field) => !bonusFields.has(field)).map((f) => `${id} ${f}`);
    });
    expect(unknown).toEqual([]);
  });

  it('have both languages in every line of the sheet', () => {
    // A power passes if it has a line in both languages or in neither. The leading underscores and
    // the colon make the match cover the whole field name.
    const halved = Pouvoirs.where(({ opt_bazar }) =>
      ['txtJS', 'txtCA', 'txtComb', 'txtComp', 'txtRes', 'txtMan', 'txtSorts'].some(
        (line) => opt_bazar.includes(`__${line}_FR:`) !== opt_bazar.includes(`__${line}_EN:`),
      ),
    );
    expect(halved.map(({ id }) => id)).toEqual([]);
  });

  it('unroll from a family that is no variant itself', () => {
    // Zero marks a power that is no variant. The set keeps each family once, however many variants
    // point to it.
    const heads = new Set(Pouvoirs.where((p) => p.deroule_sur_pouId !== 0).map((p) => p.deroule_sur_pouId));
    // A family must carry its own flag and have no family above it, so variants never nest deeper
    // than one level.
    const wrong = [...heads].filter((id) => !power(id).base_de_deroulement || power(id).deroule_sur_pouId !== 0);
    expect(wrong).toEqual([]);
  });
});

describe('core rules', () => {
  // The three results are unpacked by position, so the order of names has to match the order of
  // the lists.
  const [classFeatures, racialTraits, feats] = [known.classFeatures, known.racialTraits, known.feats].map(powerRows);

  it.each<[string, readonly PouvoirRow[], number, Partial<Record<keyof PouvoirRow, number>>]>([
    [
      'class features',
      classFeatures,
      26,
      { toujours_actif: 16, particularite: 14, pouvoir_de_classe_achoix: 6, capacite_def: 3, typ_ExtSurMag: 23 },
    ],
    [
      'racial traits',
      racialTraits,
      102,
      { toujours_actif: 94, trait_de_base: 34, trait_remplace1: 15, trait_remplace2: 2, capacite_def: 4 },
    ],
    [
      'feats',
      feats,
      774,
      {
        toujours_actif: 317,
        deroule_sur_pouId: 605,
        conditions: 591,
        cond_EN: 130,
        cond_FR: 130,
        don_de_combat: 540,
        don_animaux: 27,
        don_sup_moine: 17,
        don_sup_mag: 11,
        don_metamagie: 9,
        don_de_critique: 9,
        style_de_combat: 35,
        style_de_combat2: 6,
        niv_min_typ: 21,
        se_cumule: 6,
        evolution_de: 5,
        utilisations_quotidiennes: 4,
      },
    ],
  ])('%s are complete', (_, rows, total, counts) => {
    const keys = Object.keys(counts) as (keyof PouvoirRow)[];
    // The total counts distinct ids, so a row listed twice does not raise it.
    expect(new Set(rows.map(({ id }) => id)).size).toBe(total);
    // Counts the rows in which a field is filled: absent, false, zero and empty text do not count.
    // Only fields named in the expectation are looked at, so a new field needs an entry there to
    // be covered.
    expect(Object.fromEntries(keys.map((key) => [key, rows.filter((row) => row[key]).length]))).toEqual(counts);
  });

  it('feats ask for what their prerequisites say', () => {
    const codes: Record<string, number> = {};
    for (const { conditions = '' } of feats) {
      // Counts conditions, not feats. Feat 563, with
      // 'pou:271,//classe:5_4//||pou:271,//pou:7765,//', adds three to pou and one to classe,
      // since both sides of the '||' are read.
      for (const [, code] of conditions.matchAll(/(\w+):/g)) codes[code] = (codes[code] ?? 0) + 1;
    }
    expect(codes).toEqual({
      pou: 317,
      classe: 235,
      BBA: 221,
      arme: 153,
      comp: 55,
      carac: 23,
      cana: 16,
      armu: 4,
      bouc: 3,
      nls: 3,
      nbdCri: 1,
      nivSort: 1,
      niv: 1,
    });
  });

  it('an alternate racial trait replaces standard ones of its race', () => {
    // The trait's race is renamed because the same field is read again from each replaced trait.
    // Empty references are skipped before the lookup, which would throw on them.
    const wrong = racialTraits.filter(({ race_du_trait_racial2: race, trait_remplace1, trait_remplace2 }) =>
      [trait_remplace1, trait_remplace2].some(
        (id) => id && (!power(Number(id)).trait_de_base || power(Number(id)).race_du_trait_racial2 !== race),
      ),
    );
    expect(wrong).toEqual([]);
  });
});

describe('feats that are taken once for each choice', () => {
  // The ids matter because feats refer to each other by number: Greater Weapon Focus [Gauntlet]
  // asks for 257, which is Weapon Focus [Gauntlet]. Renumbering a variant would tie it to another
  // weapon. A row with an empty object checks the name alone.
  it.each([
    [156, 'Skill Focus [Acrobatics]', { affecte: 'acrobaties,acrobaties,', opt_bazar: '__acrobaties:3__' }],
    [182, 'Skill Focus [Knowledge (Dungeoneering)]', {}],
    [191, 'Skill Focus [Knowledge (Religion)]', {}],
    [249, 'Skill Focus [Fly]', { a_recalculer: 'vol,', opt_bazar: '__vol:3__' }],
    [255, 'Weapon Focus [Unarmed Strike]', { conditions: 'BBA:1//' }],
    [257, 'Weapon Focus [Gauntlet]', { conditions: 'BBA:1//arme:3,//' }],
    [408, 'Exotic Weapon Proficiency [Kama]', { conditions: 'BBA:1//', opt_bazar: '__exp_armes:72,__' }],
    [444, 'Greater Weapon Focus [Gauntlet]', { conditions: 'pou:257,//classe:5_8//' }],
    [563, 'Weapon Specialization [Quarterstaff]', { conditions: 'pou:271,//classe:5_4//||pou:271,//pou:7765,//' }],
    [654, 'Greater Weapon Specialization [Gauntlet]', { conditions: 'pou:549,//classe:5_12//' }],
    [757, 'Improved Critical [Unarmed Strike]', { conditions: 'BBA:8//arme:1,//' }],
    [929, 'Obsessive [Profession (trapper)]', { opt_bazar: '__profession_trappeur_rac:2__' }],
    [1060, 'Spell Focus, Greater [Transmutation]', { nomV_EN: 'Greater Spell Focus [Transmutation]' }],
    [1405, 'Master Craftsman [Craft (alchemy)]', { affecte: 'txtComp_FR,txtComp_EN,artisanat_alchimie,' }],
    [1457, 'Master Craftsman [Profession (trapper)]', { conditions: 'comp:91_5,//' }],
    [1478, 'Rapid Reload [Hand Crossbow]', { conditions: 'arme:91,//' }],
  ])('%i is %s', (id, nom_EN, fields) => expect(power(id)).toMatchObject({ nom_EN, ...fields }));

  it('carry the name of the weapon that refers to them', () => {
    // Pairs each link field of a weapon with the family that the linked feat must belong to.
    const families = { pou_pred: 250, pou_pred2: 251, pou_spe: 252, pou_spe2: 253, pou_sccri: 254 } as const;
    const links = Armes.where(({ id }) => id <= 105 && id !== 66 && id !== 68).flatMap((weapon) =>
      Object.entries(families).flatMap(([link, family]) => {
        // A link that leads to no feat adds nothing to the list, so weapons need not have all
        // five.
        const feat = Pouvoirs.getById(weapon[link as keyof typeof families]);
        return feat ? [{ feat, family, weapon }] : [];
      }),
    );
    // Guards the loop below, which would pass without checking anything if the links were empty.
    // Five families times 75 weapons asks for at least 375 links.
    expect(links.length).toBeGreaterThanOrEqual(5 * 75);
    for (const { feat, family, weapon } of links) {
      // Names are put together from the family and the weapon: 'Weapon Focus' and 'Gauntlet' give
      // 'Weapon Focus [Gauntlet]'. English takes the weapon's nomV_EN, French its nom_FR, so
      // renaming a weapon means renaming its feats too.
      expect(feat).toMatchObject({
        deroule_sur_pouId: family,
        nom_EN: `${power(family).nom_EN} [${weapon.nomV_EN}]`,
        nom_FR: `${power(family).nom_FR} [${weapon.nom_FR}]`,
      });
    }
  });
});

describe('lists that players pick from', () => {
  // The keys double as the names in the expectations, and their order here is the order in which
  // matches are found, so each row has to list its stores in that order.
  const lists = {
    Dons,
    Dons_deroulePas,
    Pouvoirs_donsClaMon1,
    Pouvoirs_donsClaMon2,
    Pouvoirs_a_ajouter,
    Pouvoirs_a_activer,
    TraitsRac,
  };

  // A family and its variants part ways: 155 is in Dons_deroulePas and Pouvoirs_donsClaMon1, its
  // kind of variant in Pouvoirs_donsClaMon2, while Dons has both. An empty list means that none of
  // the seven stores offers the power.
  it.each<[string, number, (keyof typeof lists)[]]>([
    ['a family', 155, ['Dons', 'Dons_deroulePas', 'Pouvoirs_donsClaMon1']],
    ['a variant', 204, ['Dons', 'Pouvoirs_donsClaMon2']],
    ['a plain feat', 1372, ['Dons', 'Dons_deroulePas', 'Pouvoirs_donsClaMon1']],
    [
      'a feat that is switched on in play',
      1377,
      ['Dons', 'Dons_deroulePas', 'Pouvoirs_donsClaMon1', 'Pouvoirs_a_activer'],
    ],
    ['a fighting option', 1352, ['Pouvoirs_a_activer']],
    ['a special attack', 3, ['Pouvoirs_donsClaMon1', 'Pouvoirs_a_ajouter', 'Pouvoirs_a_activer']],
    ['a class feature that only leads to a choice', 15, []],
    ['a racial trait', 114, ['TraitsRac']],
  ])('%s', (_, id, expected) => {
    // includes compares identity, so a store that held copies of the powers would count as not
    // having them.
    const found = Object.entries(lists).filter(([, list]) => list.records.includes(power(id)));
    expect(found.map(([name]) => name)).toEqual(expected);
  });

  it('one screen narrows and sorts its view, the others keep theirs', () => {
    // The length is taken before the view is made and compared again at the end: filtering and
    // sorting a view must leave the shared store as it was.
    const all = Dons.records.length;
    const view = Dons.view({ where: (feat) => feat.deroule_sur_pouId === 155, orderBy: ['nomCS_FR'] });
    expect(view.records.length).toBeGreaterThanOrEqual(94);
    expect(view.records.length).toBeLessThan(all);
    // The first place comes from sorting by nomCS_FR, while the check reads nom_FR, the name with
    // its bracketed choice.
    expect(view.records[0].nom_FR).toBe('Talent [Acrobaties]');
    expect(Dons.records).toHaveLength(all);
  });
});
