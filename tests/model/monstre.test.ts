/*
 * Checks what a creature record answers when little or nothing was given to it. Some fields have
 * plain defaults, others fall back on a related field when they are empty, and the number of hands
 * is worked out. Each test builds its own record, so none depends on another.
 */
import { describe, expect, it } from 'vitest';
import { Monstre } from '../../src/model/monstre';

describe('creature record', () => {
  it('starts as a neutral humanoid of Medium size with one hit die', () => {
    const creature = new Monstre({ id: 7 });
    expect(creature).toMatchObject({ type: 'humanoide', alignement: 'N', typ_taille: 5, nbDVbase: 1, FP_base: 1 });
    expect(creature).toMatchObject({
      force: 10,
      VD_base: 30,
      VD_vol_base: 0,
      att_nat1_base: '',
      arme1: '',
      nbmains: 2,
    });
    expect(creature).toMatchObject({ livre: 'Bestiary 1', calculFait: '-1', vrai_monstre: true, conv_monstres: -1 });
    expect(creature).toMatchObject({ niveaux_de_classe: '0_0/0_0/0_0/0_0/0_0', code_attaques: 'classic' });
    expect(creature).toMatchObject({ etreinte_base: false, etreinte_code_base: '', propulsion_base: 0 });
  });

  it('is called by its name where it has no other', () => {
    const names = { nom_EN: 'Dolphin, Celestial', nom_FR: 'L&eacute;opard' };
    const variant = new Monstre({ ...names, race_EN_base: 'Dolphin', nomV_EN: 'Celestial Dolphin' });
    // The race comes from its base field. The nomCS_FR form is derived from the French name, with
    // the entity for é turned into a plain e, while the French fields in the next check fall back
    // on that name and keep the entity.
    expect(variant).toMatchObject({ race_EN: 'Dolphin', nomV_EN: 'Celestial Dolphin', nomCS_FR: 'Leopard' });
    expect(variant).toMatchObject({ race_FR: 'L&eacute;opard', nomV_FR: 'L&eacute;opard' });
    // Emptying a name brings the fallback back, so it is looked up on reading and not just once at
    // the start.
    variant.nomV_EN = '';
    expect(variant.nomV_EN).toBe('Dolphin, Celestial');
  });

  it.each([
    ['bipede_griffes', 'Boggard', 2],
    ['quadrupede_griffes', 'Lion', 0],
    ['bipede_mains', 'Girallon', 4],
    ['serpentin_taurique', 'Marilith', 6],
  ])('hands: %s, %s', (type_de_corps, nom_FR, hands) => {
    // The number of hands is not given here. It follows from the body type and the name, the only
    // values that differ between these rows.
    expect(new Monstre({ type_de_corps, nom_FR }).nbmains).toBe(hands);
  });

  it.each([
    ['type', 'type_base', 'animal'],
    ['FP', 'FP_base', 0.5],
    ['typ_taille_temp', 'typ_taille', 3],
    ['souffle_code', 'souffle_code_base', 'special'],
  ] as const)('%s given nothing takes %s', (field, from, value) => {
    const creature = new Monstre({ [from]: value });
    // Object.assign() goes through the setters, as a plain assignment would, and lets empty text
    // be given to number fields such as FP.
    Object.assign(creature, { [field]: '' });
    expect(creature[field]).toBe(value);
  });
});
