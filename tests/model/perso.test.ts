/*
 * Checks the main character record: the order of its fields, its starting values, and the values
 * it works out from others. Order is tested through the neighbours of chosen fields, mostly where
 * one family ends and the next begins. The remaining tests build a character, set a few fields and
 * read back what follows from them.
 */
import { describe, expect, it } from 'vitest';
import { Perso } from '../../src/model/perso';
import { skills } from '../../src/model/tables/skills-list';

const names = Perso.fields.map((field) => field.name);

/** The field with its neighbours. */
function around(name: string): string {
  // An unknown name has the place -1, for which the slice is empty. The row then fails instead of
  // showing unrelated fields.
  const place = names.indexOf(name);
  return names.slice(place - 1, place + 2).join(' ');
}

describe('character record', () => {
  it.each([
    'classe5_nbsorts9_utilises classe1_nbsorts0 classe1_nbsorts1',
    'classe1_nbsorts9 classe2_nbsorts0 classe2_nbsorts1',
    'att10nom att1dis att2dis',
    'acrobaties_DM acrobaties_cla art_de_la_magie_DM',
    'art_de_la_magie_cla artisanat_cla artisanat_alchimie_DM',
    'artisanat_vetements_DM bluff_DM bluff_cla',
    'grimoire5 grimoire1_0 grimoire1_1',
    'objets_equipes_cou_base objets_equipes_cou_anneau_base objets_equipes_torse_base',
    'objets_equipes_autre5_base objets_equipes_tete objets_equipes_front',
    'entrepot_sup_pds entrepot1 entrepot1_porte',
  ])('keeps families together: %s', (neighbours) => {
    // The middle name of the three is looked up, and the record has to give the same one before
    // and after it.
    expect(around(neighbours.split(' ')[1] as string)).toBe(neighbours);
  });

  it('starts as a first-level character with nothing on', () => {
    const hero = new Perso();
    expect(hero).toMatchObject({ nom: 'Jaime', niveau: 1, classe1: 1, classe2: 0, race: 1, alignement: 'LG', px: 0 });
    expect(hero).toMatchObject({ date: '1 Abadius 4700', campagneCS: 'Graal', nbmains: 2, recalc_perso: 'tout' });
    expect(hero).toMatchObject({ valeur_pv_mort: -10, classe3_nbsorts4: '-', entrepot2_nom: 'Store #2' });
    expect(hero.equip_mem1.split('/')).toEqual(Array(29).fill('12'));
    expect(hero.sorts_cla5.split('///')).toHaveLength(5);
    // A rank that starts as text would turn the sum into a string, which is not 0 for toBe().
    expect(skills.reduce((sum, skill) => sum + hero[`${skill}_DM`], 0)).toBe(0);
  });

  it('works out what follows from the record alone', () => {
    const hero = new Perso({
      campagne: 'Éveil',
      classe1_niv: 3,
      classe2_niv: 2,
      date_jour: 4,
      date_mois: 0,
      pv_max: 9,
      deg_let: 12,
    });
    // The level is 3 + 2 = 5, hit points are 9 - 12 = -3 and may be negative, and month 0 is the
    // first month. The year comes from the default.
    expect(hero).toMatchObject({ campagneCS: 'Eveil', niveau: 5, date: '4 Abadius 4700', pv_total: -3 });
    hero.classe3_niv = 1;
    // The 0 does not stay: the level is added up again from the classes, 3 + 2 + 1 = 6.
    hero.niveau = 0;
    expect(hero.niveau).toBe(6);
  });

  it.each([
    ['alignement_temp', 'alignement', 'CE'],
    ['langues_parlees', 'langues_parlees_stxt', 'Elvish'],
    ['pouvoirs_du_perso', 'pouvoirs_du_perso_base', '1212,'],
  ] as const)('%s given nothing takes %s', (field, from, value) => {
    const hero = new Perso({ [from]: value });
    // Empty text means that there is no value of its own, so reading gives the field it is based
    // on.
    hero[field] = '';
    expect(hero[field]).toBe(value);
  });
});
