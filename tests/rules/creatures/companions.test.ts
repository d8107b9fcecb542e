/*
 * Checks how an ally's values are put together from its own record, the creature chosen for its
 * slot, its master and the powers active on it. Every ally is built by `ally` around one shared
 * `master`, whose record some tests change, so those changes last for the tests after them. The
 * rule functions are called directly on the contexts, without a recalculation.
 */
import { describe, expect, it } from 'vitest';
import { ArchetypeAni } from '../../../src/model/archetype';
import type { Monstre } from '../../../src/model/monstre';
import { PouvoirBaz } from '../../../src/model/pouvoir-baz';
import type { Context } from '../../../src/rules/context';
import { getAbilMon, getAttDefAll, getRegMonstre } from '../../../src/rules/creatures/base-creature';
import { calcFP } from '../../../src/rules/creatures/challenge-rating';
import { calcSensMon, type Sense } from '../../../src/rules/creatures/senses';
import { transEvolToPou, transPouSupCompAni } from '../../../src/rules/powers/companion-powers';
import { ArchetypesAni } from '../../../src/store/archetypes';
import { creature, form, setValues, type Who } from '../creature';

const master = creature({ levels: { 3: 8 }, record: { alignement_temp: 'CG' } });
const dolphin = 377;
// `form` numbers its creatures itself, but the `id` given here overrides that number. Its return
// value is therefore not the id stored, and `dolphin` is used instead.
form('animal', 5, {
  id: dolphin,
  regeneration_ferFroid: 5,
  sens_base: '__vis_av_base:30__',
  compagnon_animal_niv_evo: 9,
});

/** A creature of the character, with what only creatures have. */
function ally(slot: Who['slot'], allies: Who['allies'], bestiary: Partial<Monstre>, who: Who = {}) {
  // `who` is spread first so that the named arguments win. Each call makes a new creature and new
  // allies, but `of` is the same master each time.
  return creature({ ...who, of: master, slot, allies, bestiary });
}

describe('senses of creatures', () => {
  const companion = { compagnon_animal: dolphin };

  // A sense written in `sens_base` beats the 60 of its type, and a flag such as `vis_360` counts
  // as 1. A shape replaces the creature's own senses: the vermin drops from 60 to 0 because the
  // dolphin has no `vis_noi`.
  it.each([
    ['vermin see in the dark', ally('allie1', {}, { type: 'vermine' }), 'vis_noi', 60],
    ['a giant eagle does not', ally('allie1', {}, { type: 'dragon', nom_FR: 'Aigle g&eacute;ant' }), 'vis_noi', 0],
    ['some see further', ally('allie1', {}, { type: 'vermine', sens_base: '__vis_noi_base:90__' }), 'vis_noi', 90],
    ['a companion has those of its kind', ally('compagnon_animal', companion, { type: 'animal' }), 'vis_av', 30],
    ['eyes all around', ally('allie1', {}, { sens_base: '__vis_360_base:true__' }), 'vis_360', 1],
    ['the shape taken has its own', ally('allie1', {}, { type: 'vermine' }, { shape: [2542, dolphin] }), 'vis_noi', 0],
  ] as [string, Context<Monstre>, Sense, number][])('%s', (_, context, sense, expected) => {
    expect(calcSensMon(context, sense)).toBe(expected);
  });

  it('grow with a companion and with powers', () => {
    const context = ally('compagnon_animal', companion, { type: 'animal' });
    // Level 9 is the dolphin's `compagnon_animal_niv_evo`, the point from which the companion has
    // its better senses: 30 becomes 120.
    setValues(master.record, { compagnon_animal_niv: 9 });
    expect(calcSensMon(context, 'vis_av')).toBe(120);
    // A power's range is not added to the creature's: the result is 200, not 320.
    context.active = [new PouvoirBaz({ vis_av: 200 })];
    expect(calcSensMon(context, 'vis_av')).toBe(200);
  });
});

describe('companions', () => {
  it('take what they are from the creature chosen', () => {
    const familiar = ally('familier', { familier: dolphin }, {});
    // The second argument is the creature's own value, which comes back when the slot has no
    // creature chosen, as in the next check.
    expect(getAbilMon(familiar, 'humanoide', 'type_base')).toBe('animal');
    expect(getAbilMon(ally('familier', {}, {}), 'humanoide', 'type_base')).toBe('humanoide');
    expect(getRegMonstre(familiar, '', 'regeneration_ferFroid')).toBe(5);
    expect(getRegMonstre(ally('allie1', {}, {}), '', 'regeneration_ferFroid')).toBe(0);
  });

  it('an eidolon has the body of its form', () => {
    const eidolon = ally('eidolon', { eidolon_profil_modele: '3_0_5' }, {});
    expect(getAbilMon(eidolon, 'bipede', 'type_de_corps')).toBe('bipede');
    // The profile counts only once the master has the class and the power that bring an eidolon.
    // The same context then answers differently, so the master is read at each call.
    Object.assign(master.record, { classe2: 14, classe2_niv: 1, pouvoirs_du_perso: '48,' });
    expect(getAbilMon(eidolon, 'bipede', 'type_de_corps')).toBe('serpentin');
  });

  it('a summoned shadow shares the alignment of its summoner', () => {
    expect(getAbilMon(ally('allie1', {}, { id: 445 }), 'N', 'alignement')).toBe('CG');
  });

  it('an old dragon flies worse', () => {
    const dragon = { dragon_veritable: true, dragon_vet_cat_age: 12, race_FR_base: 'Dragon rouge', typ_taille: 9 };
    expect(getAbilMon(ally('allie1', {}, dragon), 3, 'vol_man_base')).toBe(1);
  });

  // The player's code is stored under the prefix of the slot and ignored unless that slot's
  // `allie2_personalisation_possetequip` is on.
  it('attacks put together by the player need equipment of its own', () => {
    const allies = { allie2_attdef3: 'code', allie2_personalisation_possetequip: true };
    expect(getAttDefAll(ally('allie2', allies, {}), 3)).toBe('code');
    expect(getAttDefAll(ally('allie2', { allie2_attdef3: 'code' }, {}), 3)).toBe('');
  });

  it('an archetype replaces powers level by level', () => {
    const names = { nom_EN: 'Bully', nom_FR: 'Brute' };
    ArchetypesAni.add(new ArchetypeAni({ ...names, id: 1, pou_remp_niv1: '3258,', pou_niv1: '5,', pou_niv3: '6,' }));
    // 3258 is struck out by `pou_remp_niv1` and 5 is added at the end, while the 6 of `pou_niv3`
    // is not yet given.
    expect(transPouSupCompAni(3, '3258,862,', 2, 1, 3)).toBe('862,5,');
    expect(transPouSupCompAni(416, '1862,862,', 4, 0, 2)).toBe('1862,3261,2470,');
  });

  it('evolutions give powers', () => {
    // An evolution id that does not exist adds nothing and does not throw.
    expect(transEvolToPou('1_1_coup,2_3_0,99999_1_0,')).toBe('5246,5247,');
  });
});

it('the challenge rating of a character is its level with what powers add', () => {
  const hero = creature({ levels: { 1: 5 } });
  hero.active = [new PouvoirBaz({ FP: 1 }), new PouvoirBaz({ FP: 2 })];
  // 5 levels and the active powers' 1 and 2 make 8; the ally simply has the 4 of its own record.
  expect([calcFP(hero), calcFP(ally('allie1', {}, { FP: 4 }))]).toEqual([8, 4]);
});
