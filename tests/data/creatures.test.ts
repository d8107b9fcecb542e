/*
 * Checks the shipped bestiary through two stores: MonstresB, which holds the pick list, and
 * Monstres_tot, which holds the full records. The first group filters and counts the pick list
 * against fixed numbers and ids. The second walks the full records, pulls the ids out of their
 * coded text fields and looks them up among items, powers, languages and creatures. Its last tests
 * pin single records field by field.
 */
import { describe, expect, it } from 'vitest';
import { bestiaryFiles } from '../../src/data/bestiary';
import type { MonstreB } from '../../src/model/monstre-b';
import { Monstres_tot, MonstresB } from '../../src/store/creatures';
import { Objets } from '../../src/store/items';
import { Langues } from '../../src/store/origins';
import { Pouvoirs } from '../../src/store/powers';
import { entriesOf } from '../../src/text/id-lists';
import { among, known } from './known-records';

/**
 * The counts by kind and the lists of forms work on this selection. The nine lists by level and
 * the size check ask the store itself, so a creature added outside the selection can change those
 * and leave the others alone.
 */
const shipped = among(known.creatures, MonstresB.records);
/**
 * The comparator is needed because sort compares as text by default and would put 420 before 5.
 * Sorting happens on the array that map creates, so the records keep their order.
 */
const ids = (creatures: readonly { id: number }[]) => creatures.map(({ id }) => id).sort((a, b) => a - b);

/**
 * The first four ids are left out; id 4 is the Eidolon. An empty arch_base means no template, so
 * the fiendish dog with '__arch_fielon:true__' fails here.
 */
const isGeneric = ({ id, generique, arch_base }: MonstreB) => id > 4 && generique && arch_base === '';
/**
 * Builds a filter whose two size bounds are both inclusive. Size 5 is Medium, so isOf('animal', 4,
 * 5) takes Medium animals and those one step smaller.
 */
const isOf = (type: string, smallest: number, largest: number) => (creature: MonstreB) =>
  isGeneric(creature) &&
  creature.type_base === type &&
  !creature.compagnon_animal &&
  creature.typ_taille >= smallest &&
  creature.typ_taille <= largest;

describe('pick list of creatures', () => {
  // Relies on the store counting one entry for each id: two rows with the same id would leave size
  // below the number of rows in the files.
  it('no id stands for two creatures', () => {
    expect(shipped).toHaveLength(92);
    expect(MonstresB.size).toBe(bestiaryFiles.flat().length);
  });

  // The groups overlap, so the counts are not meant to add up to 92: a Medium animal counts in at
  // least two rows.
  it.each<[who: string, test: (creature: MonstreB) => boolean, count: number]>([
    ['allies of their own', (creature) => creature.vrai_monstre, 63],
    ['familiars', (creature) => creature.familier, 10],
    ['companions', (creature) => creature.compagnon_animal, 6],
    ['of Medium size', (creature) => creature.typ_taille === 5, 42],
    ['animals', (creature) => creature.type_base === 'animal', 70],
    ['as clever as animals', (creature) => creature.intelligence === 2, 58],
    ['with subtypes', (creature) => creature.sous_types_base !== '', 16],
    ['for shamans', (creature) => creature.type_chamane !== '', 12],
    ['with an English name in another order', (creature) => creature.nomV_EN !== creature.nom_EN, 37],
  ])('%s', (_, test, count) => expect(shipped.filter(test)).toHaveLength(count));

  it.each([
    ['conv_monstres', [16, 25, 28, 40, 20, 21, 21, 6, 6]],
    ['conv_allies_nat', [11, 13, 14, 31, 13, 14, 13, 6, 2]],
  ] as const)('the nine lists of %s are as long as those of the rulebook', (list, lengths) => {
    // Lists are numbered from 1 but array places from 0, hence level + 1: the first length, 16,
    // belongs to creatures whose conv_monstres is 1. A creature with -1 is on none of the nine
    // lists.
    expect(lengths.map((_, level) => MonstresB.where((creature) => creature[list] === level + 1).length)).toEqual(
      lengths,
    );
  });

  // Each row expects the exact ids in ascending order. Creatures 5 and 6 stand under both Beast
  // Shape I (sizes 4 to 5) and Baleful Polymorph (sizes 1 to 4), so their size must be 4.
  it.each<[power: string, test: (creature: MonstreB) => boolean, forms: number[]]>([
    ['Beast Shape I', isOf('animal', 4, 5), [5, 6, 7, 31, 36, 72, 83, 85, 86, 87, 92, 93, 96]],
    ['Alter Self', isOf('humanoide', 4, 5), [490, 492, 494, 496, 498, 500, 502, 504, 505]],
    [
      'Baleful Polymorph',
      (creature) => isOf('animal', 1, 4)(creature) && creature.nbDVbase <= 1,
      [5, 6, 420, 422, 437, 438, 439, 440, 441, 442, 443],
    ],
  ])('forms of %s', (_, test, forms) => expect(ids(shipped.filter(test))).toEqual(forms));
});

describe('creatures', () => {
  it('every one on offer has a record, and so has the eidolon', () => {
    // A missing record gives undefined here, which differs from the name, so this one comparison
    // checks both presence and agreement.
    for (const { id, nomCS_FR } of MonstresB.records) expect(Monstres_tot.getById(id)?.nomCS_FR).toBe(nomCS_FR);
    expect(Monstres_tot.getById(4)).toMatchObject({ nom_EN: 'Eidolon', carac_depend_du_perso: true });
    expect(Monstres_tot.getById(0)).toBeUndefined();
  });

  it('natural weapons have the size of the creature, and a code names one of them', () => {
    // A swarm deals the same whatever its size.
    for (const creature of Monstres_tot.where(({ sous_types_base }) => !sous_types_base.includes('nuee'))) {
      const { att_nat1_base, att_nat2_base, att_nat3_base, etreinte_code_base, croc_en_jambe_code_base } = creature;
      // The layout text carries item ids as runs of four digits, and Number drops leading zeros,
      // so '0118' is item 118. match returns null when there is none, hence the empty array.
      const inLayout = (creature.code_attaques.match(/\d{4}/g) ?? []).map(Number);
      const weapons = [att_nat1_base, att_nat2_base, att_nat3_base, ...inLayout].filter((id) => id !== '');
      for (const id of weapons) {
        // The second argument of expect is the message on failure; without it a mismatch would not
        // tell which creature it belongs to.
        expect(Objets.getById(id), creature.nom_EN).toMatchObject({ arme_nat: true, taille: creature.typ_taille });
      }
      // A poison code begins with its weapon, before the first underscore. Any of these codes may
      // name several weapons with slashes: '3369/3866' becomes two entries. Empty codes are
      // dropped, and a creature without codes passes.
      const named = [etreinte_code_base, croc_en_jambe_code_base, creature.poison_code_base.split('_')[0]];
      const items = named.filter(Boolean).flatMap((code) => code.split('/'));
      expect(weapons.map(String), creature.nom_EN).toEqual(expect.arrayContaining(items));
    }
  });

  it('weapons, belongings and languages exist', () => {
    for (const { nom_EN, arme1, arme2, arme3, arme4, possessions_base, langues } of Monstres_tot.records) {
      // The item id is the second part of an entry, after the underscore. An entry without one
      // becomes NaN, which is not '' and so stays in the list to be looked up.
      const belongings = entriesOf(possessions_base).map((entry) => Number(entry.split('_')[1]));
      const items = [arme1, arme2, arme3, arme4, ...belongings].filter((id) => id !== '');
      expect(
        items.filter((id) => !Objets.has(id)),
        nom_EN,
      ).toEqual([]);
      expect(
        entriesOf(langues).filter((id) => !Langues.has(Number(id))),
        nom_EN,
      ).toEqual([]);
    }
  });

  it('powers, spells and summoned creatures exist', () => {
    for (const creature of Monstres_tot.records) {
      const { dons_base, dons_bonus, particularites_base, att_spe_base, pou_mag_base, convocation_code_base } =
        creature;
      // The five fields are joined without a separator, which works because an id is followed by
      // its own comma: '12,' and '34,' give 12 and 34. Were a field to end without one, its last
      // id would fuse with the first of the next.
      const powers = `${dons_base}${dons_bonus}${particularites_base}${att_spe_base}${pou_mag_base}`.match(/\d+(?=,)/g);
      // The id stands between two colons. They are matched by lookaround and so are not consumed.
      // Summoned creatures are looked up in the pick list, not in the full records.
      const summoned = convocation_code_base.match(/(?<=:)\d+(?=:)/g);
      const unknown = [
        ...(powers ?? []).filter((id) => !Pouvoirs.has(Number(id))),
        ...(summoned ?? []).filter((id) => !MonstresB.has(Number(id))),
      ];
      expect(unknown, creature.nom_EN).toEqual([]);
    }
  });

  it('before it is computed, a creature shows what the bestiary gives', () => {
    expect(Monstres_tot.getById(22)).toMatchObject({
      nom_EN: 'Mite',
      type: 'fee',
      FP: 0.25,
      typ_taille_temp: 4,
      sens_base: '__vis_noi_base:120__odorat_base:1__',
      resImm_base: '__RD_ferfroid:2__',
      discretion_DM: 1,
      escalade_DM: 0,
      sensibilite_a_la_lumiere: true,
    });
  });

  it('the names of the record and of the pick list differ in the apostrophe only', () => {
    // The same name is plain text in one store and holds an entity in the other, so comparing the
    // two strings directly finds them different.
    const names = [Monstres_tot.getById(461), MonstresB.getById(461)].map((creature) => creature?.nom_FR);
    expect(names).toEqual(["Lion d'or", 'Lion d&apos;or']);
  });

  it('a variant is its animal with a template', () => {
    const [dog, fiendish] = [Monstres_tot.getById(6), Monstres_tot.getById(167)];
    expect(fiendish).toMatchObject({ nom_FR: 'Chien fi&eacute;lon', race_FR: 'Chien', conv_monstres: 1 });
    // The variant's skills are expected to equal the base skills of the plain dog, read from its
    // record, so a change to the dog has to reach the variant too.
    expect(fiendish).toMatchObject({ arch_base: '__arch_fielon:true__', conv_allies_nat: -1, comp: dog?.comp_base });
    expect(MonstresB.getById(175)?.nomV_EN).toBe('Celestial Giant Spider (web-spinning)');
  });
});
