/*
 * Pins the catalogues of powers and spells against fixed expectations, so that an edit to the data
 * that drops, doubles or changes a record fails here. The first two blocks compare totals, field
 * counts and single records with literal values. The later ones hold rules across records: class
 * levels, references by id, and the wording of texts in two languages. Checks over many records
 * collect the offenders and expect an empty list, so a failure names every wrong record at once.
 */
import { describe, expect, it } from 'vitest';
import { getTextLangue } from '../../src/app/language';
import { conditions } from '../../src/data/powers/conditions';
import { itemPowers } from '../../src/data/powers/items';
import { spells } from '../../src/data/powers/spells';
import type { PouvoirRow } from '../../src/model/pouvoir';
import { Domaines } from '../../src/store/domains';
import { Sorts } from '../../src/store/power-lists';
import { Pouvoirs } from '../../src/store/powers';
import { letterEntities } from '../../src/text/entities';
import { known, powerRows } from './known-records';

type Key = keyof PouvoirRow;

describe('the catalogue has its full share of', () => {
  // Each entry gives a label, the rows, the number of distinct ids, and for chosen fields how many
  // rows fill them. Fields that are left out of the last part are not checked.
  it.each<[string, readonly PouvoirRow[], number, Partial<Record<Key, number>>]>([
    [
      'basic spells',
      powerRows(known.basicSpells),
      77,
      {
        ...{ Ens: 74, Mag: 40, Bar: 36, Con: 33, Sor: 29, Ass: 25, Inq: 23, Pre: 22, Alc: 18, Ade: 16, Cha: 15 },
        ...{ Dru: 14, Pal: 9, Ant: 9, Rod: 8 },
        ...{ sort_JS: 21, sort_info_parant: 20, sort_contact_distance: 5, sort_variable_num: 4, sort_contact: 3 },
        ...{ reg_air: 5, reg_coercition: 3, reg_elec: 2, reg_froid: 1, reg_acide: 1, reg_eau: 1, reg_terre: 1 },
        ...{ reg_chaos: 1, reg_mal: 1, reg_loi: 1, reg_bien: 1, reg_charme: 1, reg_feu: 1 },
        ...{ activation_utile: 24, opt_bazar: 24, variable_a_entrer: 3, activation_sur_arme: 2, effet_nefaste: 1 },
      },
    ],
    ['conditions', powerRows(known.conditions), 40, { activation_utile: 40, variable_a_entrer: 7, evolution_de: 4 }],
    [
      'rage powers',
      powerRows(known.ragePowers),
      12,
      { toujours_actif: 10, activation_utile: 1, pouvoirs_ajoutes_glob: 12, niv_min_typ: 1 },
    ],
    [
      'item powers',
      powerRows(known.itemPowers),
      515,
      {
        ...{ toujours_actif: 399, activation_utile: 109, activation_sur_arme: 7, pouvoirs_ajoutes_glob: 5 },
        ...{ utilisations_quotidiennes: 60, nomV_EN: 105, nomV_FR: 43 },
      },
    ],
  ])('%s', (_, rows, total, counts) => {
    // A level of 0 counts as filled; only undefined, false and the empty text do not.
    const has = (row: PouvoirRow, key: Key) => row[key] !== undefined && row[key] !== false && row[key] !== '';
    expect(new Set(rows.map(({ id }) => id)).size).toBe(total);
    expect(
      Object.fromEntries(Object.keys(counts).map((key) => [key, rows.filter((row) => has(row, key as Key)).length])),
    ).toEqual(counts);
  });

  it('schools: twelve of the basic spells are evocations', () => {
    expect(powerRows(known.basicSpells).filter(({ ecole }) => ecole === 'Evo')).toHaveLength(12);
  });
});

describe('records', () => {
  it.each<[number, Partial<PouvoirRow>]>([
    [
      1133,
      {
        nom_EN: 'Shocking Grasp',
        ecole: 'Evo',
        sort_contact: true,
        sort_variable_num: true,
        reg_elec: true,
        Ens: 1,
        Mag: 1,
        Pre: undefined,
      },
    ],
    [1165, { affecte: 'force_tai,dexterite_tai,taille,', opt_bazar: '__force_tai:2__dexterite_tai:-2__taille:1__' }],
    [2622, { nom_EN: 'Bull&apos;s Strength', activation_utile: true, opt_bazar: '__force_alt:4__' }],
    [1268, { type: 'etat', typ_ExtSurMag: 'Nat' }],
    [
      1537,
      {
        nom_FR: 'Armure/Bouclier de r&eacute;sistance au feu supr&ecirc;me',
        nomV_EN: 'Greater Fire Resistance Armor/Shield',
        opt_bazar: '__res_feu:30__',
      },
    ],
    [1628, { type: "pouvoir d'objet", variable_a_entrer: 'var', a_recalculer: 'RM,', affecte: 'RM,' }],
    [1637, { typ_util_quot: 's', affecte: 'base,txtComb_FR,txtComb_EN,' }],
    [1682, { pouvoirs_ajoutes_glob: '3262,', affecte: '', opt_bazar: '__pouvoirs_ajoutes_glob:3262,__' }],
    [
      1850,
      {
        nom_EN: 'Headband of Vast Intelligence +2',
        opt_bazar: '__bonus_carac_permanent:true__intelligence_alt:2__comp_integrees:true__',
      },
    ],
    [1853, { nom_FR: 'Comp&eacute;tence du bandeau d&apos;Intelligence [Acrobaties]', affecte: 'acrobaties,' }],
    [1946, { nom_EN: 'Skill of the Headband of Vast Intelligence [Fly]', affecte: 'vol,' }],
    [
      2007,
      {
        nom_EN: 'Headband of Mental Prowess +4 [Wis, Cha]',
        opt_bazar: '__bonus_carac_permanent:true__sagesse_alt:4__charisme_alt:4__',
      },
    ],
  ])('%i', (id, expected) => expect(Pouvoirs.getById(id)).toMatchObject(expected));
});

describe('spells', () => {
  // The top level of each list, compared exactly: a spell above it fails the test, and so does the
  // loss of the last spell at it.
  const highestLevels = {
    ...{ Ens: 9, Pre: 9, Dru: 9, Sor: 9 },
    ...{ Mag: 6, Bar: 6, Alc: 6, Inq: 6, Con: 6, Cha: 6 },
    ...{ Ade: 5, Pal: 4, Rod: 4, Ant: 4, Ass: 4 },
  };

  it('reach the highest level of each class list, and none above it', () => {
    const lists = Object.keys(highestLevels) as (keyof typeof highestLevels)[];
    // A spell without a level on the list gives -1, which keeps it apart from a spell of level 0.
    const highest = lists.map((list) => [list, Math.max(...spells.map((spell) => spell[list] ?? -1))]);
    expect(Object.fromEntries(highest)).toEqual(highestLevels);
  });

  it('of druids and rangers are those of hunters up to level 6, at the lower level', () => {
    // The 9 stands in for a missing level. It lies above the limit of 6, so a spell that neither
    // list has must have no Cha level either.
    const lowest = ({ Dru, Rod }: PouvoirRow) => Math.min(Dru ?? 9, Rod ?? 9);
    // With Dru 3 and Rod 2, Cha must be 2. With Dru 7 and no Rod the lowest is 7, so Cha must be
    // undefined.
    const wrong = spells.filter((spell) => spell.Cha !== (lowest(spell) <= 6 ? lowest(spell) : undefined));
    expect(wrong.map(({ nom_EN }) => nom_EN)).toEqual([]);
  });

  it('hold every one that a domain, a bloodline or an item names', () => {
    const ids = new Set(Sorts.records.map(({ id }) => id));
    const codes = powerRows(known.itemPowers).flatMap(({ opt_bazar = '' }) => [
      ...opt_bazar.matchAll(/pou_mag(?:_bat)?:(.*?)__/g),
    ]);
    // What comes before the first /// names no spells and is dropped.
    const sections = codes.flatMap(([, code]) => code.split('///').slice(1));
    // Both sources end as single entries split at commas. In a section the ids follow the first
    // underscore: x_12,13 gives 12 and 13. A section without an underscore is kept whole, since
    // indexOf gives -1 and the slice then starts at 0.
    const named = [
      ...Domaines.records.flatMap(({ sorts }) => sorts.split(',')),
      ...sections.flatMap((section) => section.slice(section.indexOf('_') + 1).split(',')),
    ];
    // parseInt reads the leading digits and ignores what follows them. The empty entry after a
    // closing comma becomes NaN, and the test for a truthy id drops it along with 0.
    const unknown = new Set(named.map((entry) => Number.parseInt(entry, 10)).filter((id) => id && !ids.has(id)));
    expect([...unknown]).toEqual([]);
  });
});

describe('what is switched on in play', () => {
  it('heads its lines alike in both languages', () => {
    // Entries are separated by ' ## ', and the head of each is what stands before its first ' - '.
    const heads = (text: string) => text.split(' ## ').map((entry) => entry.split(' - ')[0]);
    const wrong = [...spells, ...conditions, ...powerRows(known.ragePowers), ...itemPowers].flatMap(
      ({ id, opt_bazar = '' }) =>
        [...opt_bazar.matchAll(/__(txt\w+?)_FR:(.*?)__\1_EN:(.*?)__/g)].flatMap(([, , french, english]) => {
          // The comparison below is exact, so the French heads go through letterEntities first.
          const frenchHeads = heads(french).map(letterEntities);
          return heads(english).flatMap((head, place) => {
            const expected = getTextLangue(head, 'francais');
            // A head that getTextLangue returns unchanged is not judged. Any other must equal the
            // French head at the same place, so a missing or reordered French entry is reported
            // too.
            return expected === head || expected === frenchHeads[place] ? [] : [`${id} ${head}: ${frenchHeads[place]}`];
          });
        }),
    );
    expect(wrong).toEqual([]);
  });
});
