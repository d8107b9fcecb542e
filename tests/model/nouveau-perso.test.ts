/*
 * Checks the record of choices made while a character is created or gains a level. One test
 * compares its rank fields with the shared list of skills, the other looks at its starting values.
 */
import { expect, it } from 'vitest';
import { NouveauPerso } from '../../src/model/nouveau-perso';
import { skills } from '../../src/model/tables/skills-list';

const names = NouveauPerso.fields.map((field) => field.name);

it('holds the ranks of all skills, and two free ones after each family', () => {
  // Besides the skills no other field may end in _DM, and the order has to be that of the list.
  // The free entries have _opt in their names and are checked below.
  expect(names.filter((name) => name.endsWith('_DM') && !name.includes('_opt'))).toEqual(
    skills.map((skill) => `${skill}_DM`),
  );
  // Both names come before both ranks, directly after the last fixed craft.
  expect(names.join(' ')).toContain(
    'artisanat_vetements_DM artisanat_nom_opt1 artisanat_nom_opt2 artisanat_opt1_DM artisanat_opt2_DM bluff_DM',
  );
  expect(names.join(' ')).toContain('profession_opt2_DM psychologie_DM');
});

it('starts as a new level without choices', () => {
  const choices = new NouveauPerso();
  expect(choices).toMatchObject({
    creation: false,
    niveau_crea: 1,
    force: 0,
    claP_choix: 'pv',
    carac_method: 'direct',
  });
  expect(choices).toMatchObject({ metaSpon: '', maleficeMag: 0, option_de_classe: false, vol_DM: 0, or_creaPl_typ: 1 });
});
