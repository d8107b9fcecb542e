/*
 * Checks what a committed level writes to a character: createCharacter for a new one, addLevel for
 * a further level, saveVersion for the stored copy and callEidolon for the ally. The collected
 * choices become a record through firstLevel or nextLevel, the rule is run with it, and the
 * changed character is compared field by field. Several rules also write to the shared stores
 * Persos, AlliesPers and PersosSave, so some results are read back from there instead of from the
 * character.
 */
import { describe, expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import { callEidolon } from '../../../src/rules/leveling/eidolon';
import { addLevel } from '../../../src/rules/leveling/further-level';
import { createCharacter } from '../../../src/rules/leveling/new-character';
import { saveVersion } from '../../../src/rules/leveling/saved-version';
import { AlliesPers, Persos, PersosSave } from '../../../src/store/persisted';
import type { More } from '../character';
import { character } from '../character';
import { firstLevel, nextLevel } from './new-level';

const barbarian = 1;
const druid = 3;
const sorcerer = 4;

describe('a new character', () => {
  const collected = {
    ...{ nom: 'Lyra', race: 6, classe: barbarian, pv: 12, force: 16, intelligence: 12, classe_pred1: barbarian },
    ...{ traits: '4284,', traits_raciaux: '72,73,', pouvoirs_de_classe_fin: '2,3,', dons: '1308,', dons_sup: '1393,' },
    ...{ langues: '10,', langues2: '18,', langues_sup: 'Cant', langues_sup2: 'Dwarven', perception_DM: 1, or: 105 },
    ...{ loveLost: 3, sorts1: '1136,' },
  };
  // Later spreads win, so a test can replace a collected value: `{ or: 3000 }` takes the place of
  // the 105 above.
  const create = (more = {}) => createCharacter(firstLevel({ ...collected, ...more }).record);

  it('has everything that was collected', () => {
    const perso = create();
    // The base powers are the five collected lists one after the other: traits, racial traits,
    // class powers, feats and bonus feats. Each list ends in a comma, so '4284,' and '72,73,' join
    // without a separator.
    expect(perso).toMatchObject({
      ...{ nom: 'Lyra', classe1: barbarian, classe1_niv: 1, niveau: 1, pv_classes: 12, force: 16, perception_DM: 1 },
      ...{ px: 0, PH: 1, intelligence_comp_dernier_niv: 12, grimoire1: '1136,', option_baz: '__loveLost:3__' },
      ...{ pouvoirs_du_perso_base: '4284,72,73,2,3,1308,1393,', txt_classes2: 'Barbarian 1', recalc_perso: 'tout,' },
    });
    expect(perso.sac_a_dos).toMatch(/^1_105_/);
  });

  it('speaks the languages of both steps; one that the catalogue has is no typed one', () => {
    const { langues, langues_sup } = create();
    // 10 and 18 come from the two steps. The third number is the catalogue's id for the typed
    // 'Dwarven', so 'Cant' alone is left as free text.
    expect(langues).toMatch(/^10,18,\d+,$/);
    expect(langues_sup).toBe('Cant');
  });

  it('has allies and a number of its own', () => {
    const perso = create();
    // toBe compares identity: the store must hold the very object that was returned, not an equal
    // copy.
    expect(Persos.getById(perso.id)).toBe(perso);
    expect(AlliesPers.where(({ saveId }) => saveId === perso.saveId)).toHaveLength(1);
    expect(Persos.where(({ saveId }) => saveId === perso.saveId)).toHaveLength(1);
  });

  it('who starts above 1st level has the experience for it, and a store for the gold', () => {
    const perso = create({ niveau_crea: 3, or: 3000 });
    // Creation commits the first level alone, hence niveau 1 beside the experience for 3rd level.
    // The 3000 go to entrepot1 and leave the backpack empty, whereas the 105 of a plain start lie
    // in the backpack.
    expect(perso).toMatchObject({ px: 5000, niveau: 1, entrepot1_nom: 'Gold', sac_a_dos: '' });
    expect(perso.entrepot1).toMatch(/^1_3000_/);
  });

  it('a hero has more hero points', () => {
    expect(create({ dons: '7203,7205,' }).PH).toBe(3);
  });
});

describe('a level', () => {
  const raised = (who: string, collected = {}, more: More = {}) => {
    const { character: perso, record } = nextLevel(who, collected, more);
    // addLevel changes the character in place, so the object made by nextLevel is the one to look
    // at afterwards.
    addLevel(perso as Perso, record);
    return perso;
  };

  it('adds hit points, ranks, an ability and powers', () => {
    const level = { pv: 7, force: 1, perception_DM: 1, dons: '1308,', pouvoirs_de_classe_fin: '1213,', bonpv_pred1: 1 };
    const before = { pv_classes: 12, perception_DM: 2, bonpv_pred1: 1, pouvoirs_du_perso_base: '5,' };
    // The collected numbers are added to the old ones: 12 + 7 hit points, 16 + 1 Strength, 2 + 1
    // ranks, 1 + 1 favoured-class points. The pattern is anchored at its end only, so powers may
    // stand before 5, but the class power must come before the feat.
    expect(raised('human barbarian 2, Str 16', level, { with: before })).toMatchObject({
      ...{ pv_classes: 19, force: 17, perception_DM: 3, bonpv_pred1: 2, classe1_niv: 3, niveau: 3 },
      ...{ pouvoirs_du_perso_base: expect.stringMatching(/5,1213,1308,$/), txt_classes2: 'Barbarian 3' },
    });
  });

  it.each([
    ['a class of the character rises', druid, { classe1_niv: 1, classe2_niv: 3, classe3: 0 }],
    [
      'a new one comes into the first free slot',
      sorcerer,
      { classe2_niv: 2, classe3: sorcerer, classe3_niv: 1, arch5: 9 },
    ],
  ])('%s', (_, classe, expected) => {
    // The druid is the second class, so 2 becomes 3 and no third slot is used. The sorcerer is
    // unknown to the character and starts at 1 in slot three, where the archetype collected as
    // arch1 is kept as arch5.
    expect(raised('human barbarian 1 druid 2', { classe, arch1: 9 })).toMatchObject(expected);
  });

  it('changes the spells of the class that learnt them', () => {
    const spells = { classe: sorcerer, cla_de_sorts1: sorcerer, sorts1: '1074,', sorts_moins1: '1136,' };
    const before = { with: { grimoire1: '99,', grimoire2: '1098,1136,' } };
    // The sorcerer is the second class, so grimoire2 is the book to change: 1136 is dropped and
    // 1074 is put at the end. The first book must stay as it was.
    expect(raised('human druid 1 sorcerer 3', spells, before)).toMatchObject({
      grimoire1: '99,',
      grimoire2: '1098,1074,',
    });
  });

  it('a drained Intelligence gives no points a second time when it is back', () => {
    // The score is 10 now but was 14 when points were last counted. Storing 10 would make a later
    // return to 14 look like a rise.
    const drained = { intelligence: 10, intelligence_comp_dernier_niv: 14 };
    expect(raised('human barbarian 2', {}, { with: drained })).toMatchObject({ intelligence_comp_dernier_niv: 14 });
  });

  it('keeps the choices that it does not make', () => {
    const before = { lignage: 66, bonspe_pred2: '3', canalisation: 'positive', talRoubMagie: '1074/1136' };
    const level = { bonspe_pred1: '1', talRoubMagMaj: '1098' };
    // Fields that the level leaves empty must not overwrite the character's. talRoubMagie holds
    // two spells around a slash, and talRoubMagMaj replaces the second alone: '1074/1136' becomes
    // '1074/1098'.
    expect(raised('human sorcerer 2', level, { with: before })).toMatchObject({
      ...{ lignage: 66, bonspe_pred1: '1', bonspe_pred2: '3', canalisation: 'positive', talRoubMagie: '1074/1098' },
    });
  });

  it('adds a typed language without a comma before it', () => {
    expect(raised('human barbarian 1', { langues_sup2: 'Cant' })).toMatchObject({ langues_sup: 'Cant' });
  });

  // The rows start near the limit so that it shows: 3 + 1 and 2 + 2 are both cut to 3, while 3 + 2
  // stays 5 once 7203 is owned as well.
  it.each([
    ['one a level, three at most', 3, {}, 3],
    ['two for one of heroic blood, still three at most', 2, { owns: [7205] }, 3],
    ['five with a hero’s fortune', 3, { owns: [7203, 7205] }, 5],
  ])('hero points: %s', (_, PH, more, expected) => {
    expect(raised('human barbarian 1', {}, { ...more, with: { PH } })).toMatchObject({ PH: expected });
  });

  it('a second tongue of the oracle stands beside the first', () => {
    const before = { with: { mal_ora_tongues_la1: 2 } };
    // The first place already holds 2, so the collected 5 has to go to the second.
    expect(raised('human sorcerer 2', { mal_ora_tongues_la: 5 }, before)).toMatchObject({ mal_ora_tongues_la2: 5 });
  });
});

describe('a saved version', () => {
  it('takes the place of the one with the same classes, and of no other character’s', () => {
    const perso = character('human barbarian 2');
    const version = (saveId: number, classe1_niv: number) => new Perso({ saveId, classe1_niv, race: perso.race });
    // The first shares the saveId and the class level with the character, the second differs in
    // level, the third in saveId. Only the first may be replaced.
    const [outdated, older, foreign] = [version(perso.saveId, 2), version(perso.saveId, 1), version(999, 2)];
    PersosSave.replace([outdated, older, foreign]);
    saveVersion(perso);
    expect(PersosSave.records).toEqual([older, foreign, expect.objectContaining({ nom: perso.nom, niveau: 2 })]);
    // The version is stored under an id of its own, not under that of the character.
    expect(PersosSave.has(perso.id)).toBe(false);
  });
});

it('a summoner’s eidolon comes with the feature that gives it', () => {
  const perso = character('human barbarian 1', { with: { classe2: 14, classe2_niv: 1 }, owns: [48] });
  callEidolon(perso);
  expect(AlliesPers.records[0].eidolon).toBe(4);
});
