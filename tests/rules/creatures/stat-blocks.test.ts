/*
 * Compares whole computed creatures with known numbers, from plain bestiary entries through
 * templates, companions and eidolons to borrowed shapes. A test builds a character whose allies
 * fill one or more slots, which works everything out, and then reads the creature back from its
 * slot or looks at the character itself. Each build sets the character in use anew, so a creature
 * has to be read before the next one is built. The last tests check the calculation as such:
 * creatures of one kind stay apart, and a second pass changes nothing.
 */
import { describe, expect, it } from 'vitest';
import type { AlliesPer } from '../../../src/model/allies-per';
import { Monstre } from '../../../src/model/monstre';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { MonstresB } from '../../../src/store/creatures';
import { Objets } from '../../../src/store/items';
import { AlliesPers } from '../../../src/store/persisted';
import { character, type More } from '../character';
import { attackLines, creatureOf, scores, statBlock } from './stat-block';

/** Whole creatures with the numbers of the rulebook. */
const mite = 22;
const horse = 32;
const lion = 101;
const direWolf = 102;
const direBear = 139;
const dretch = 227;
const human = 492;

/**
 * The master is the same level 5 druid each time, so differences between two allies come from the
 * id and the fields in more.
 */
function ally(allie1: number, more: Partial<AlliesPer> = {}): Monstre {
  character('human druid 5', { allies: { allie1, ...more } });
  return creatureOf('allie1');
}

describe('as the bestiary has them', () => {
  // Hit points are the average of the dice, rounded down, plus the bonus: 5d8+15 gives 22.5 + 15,
  // hence 37, and the 1d6 of the mite gives 3.
  it.each([
    [
      horse,
      'N Large animal Init +2; AC 11, touch 11, flat-footed 9; hp 15 (2d8+6); Fort +6, Ref +5, Will +1; 50 ft.; Base Atk +1, CMB +5, CMD 17',
    ],
    [
      direWolf,
      'N Large animal Init +2; AC 14, touch 11, flat-footed 12; hp 37 (5d8+15); Fort +7, Ref +6, Will +2; 50 ft.; Base Atk +3, CMB +8, CMD 20',
    ],
    [
      mite,
      'LE Small fey Init +1; AC 12, touch 12, flat-footed 11; hp 3 (1d6); Fort +0, Ref +3, Will +3; 20 ft.; Base Atk +0, CMB -2, CMD 9',
    ],
    [
      lion,
      'N Large animal Init +7; AC 15, touch 12, flat-footed 12; hp 32 (5d8+10); Fort +6, Ref +7, Will +2; 40 ft.; Base Atk +3, CMB +9, CMD 22',
    ],
    [
      dretch,
      'CE Small outsider (chaos, demon, extraplanar, evil) Init +0; AC 14, touch 11, flat-footed 14; hp 18 (2d10+7); Fort +5, Ref +0, Will +3; 20 ft.; Base Atk +2, CMB +2, CMD 12',
    ],
  ])('%i', (id, expected) => expect(statBlock(ally(id))).toBe(expected));

  it('with skills, senses and defences', () => {
    expect(ally(mite)).toMatchObject({
      comp_txt: expect.stringMatching(/Climb \+7.*Perception \+5.*Sleight of Hand \+9, Stealth \+13/),
      txt_sens: 'low-light vision, darkvision 120 ft, scent',
      red_txt: '2/cold iron',
      pou_mag: '1///v_1112,///1j_2432,',
    });
    // Four legs add 4 to the 20 of the ordinary CMD.
    expect(ally(direWolf).DMD_txt).toBe(' (24 against trip)');
  });

  it('in French', () => {
    character('human druid 5', { with: { langue: 'francais' }, allies: { allie1: mite } });
    // French puts the type before the size and the alignment last, and accents stay HTML entities
    // in the stored text.
    expect(creatureOf('allie1').type_txt).toBe('f&eacute;e de taille P, LM');
  });
});

describe('templates', () => {
  // The keyword needs a comma on both sides, as the list is stored that way even for one template.
  const under = (id: number, template: string) => ally(id, { allie1_archetypes: `,${template},` });

  // The dire wolf starts from 19, 15, 17, 2, 12, 10. The young one has 4 less Strength and
  // Constitution and 4 more Dexterity; the advanced one gains 4 everywhere but in Intelligence,
  // which stays at 2. The half-dragon lion still has five d8, and Constitution 21 gives 5 for
  // each: 22 + 25 = 47.
  it.each([
    ['a human zombie', human, 'zombi', [17, 10, '-', '-', 10, 10], 'hp 12 (2d8+3)', 0.5],
    ['a human skeleton', human, 'squelette', [15, 14, '-', '-', 10, 10], 'hp 4 (1d8)', 1 / 3],
    ['a young dire wolf is Medium', direWolf, 'jeune', [15, 19, 13, 2, 12, 10], 'N Medium animal', 2],
    ['a giant one is Huge', direWolf, 'geante', [23, 13, 21, 2, 12, 10], 'N Huge animal', 4],
    ['an advanced one is no cleverer', direWolf, 'evoluee', [23, 19, 21, 2, 16, 14], 'hp 47 (5d8+25)', 4],
    ['a half-dragon keeps its hit dice', lion, 'demi-dragon rouge', [29, 17, 21, 4, 12, 8], 'hp 47 (5d8+25)', 5],
  ])('%s', (_, id, template, abilities, part, rating) => {
    const creature = under(id, template);
    expect(scores(creature)).toEqual(abilities);
    expect(statBlock(creature)).toContain(part);
    expect(creature.FP).toBe(rating);
  });

  it('the dead lose their feats and classes, and strike with their hands', () => {
    const zombie = under(human, 'zombi rapide');
    expect(zombie).toMatchObject({ pouvoirs_du_perso: '2407,1486,5120,5121,2253,', niveau_txt: 'Human [fast zombie]' });
    // A slot holds the id of an item, so the weapon is looked up to compare its name and dice.
    expect(Objets.getById(Number(zombie.att_nat1))?.nom_EN).toBe('2 slams (1d6)');
    expect(under(human, 'champion squelette').pouvoirs_du_perso).toContain('1486,1487,');
  });

  it('those of the bestiary count, too, with their choices', () => {
    // One digit for each ability, in the order of scores(): here Strength, Wisdom and Charisma are
    // chosen.
    const celestial = ally(horse, { allie1_archetypes: ',demi-celeste,', allie1_bonusDemiCeleste: '100011' });
    expect(celestial.pouvoirs_du_perso).toContain('2343,2345,2349,2350,');
    expect(scores(celestial)).toEqual([20, 16, 19, 4, 17, 11]); // +4 to the chosen abilities, +2 to the others
    // No template is passed for this one: it belongs to the bestiary entry, and must still reach
    // the title and the senses.
    const fiendishDog = 167;
    expect(ally(fiendishDog)).toMatchObject({ niveau_txt: 'Dog [fiendish]', txt_sens: expect.stringMatching('60 ft') });
  });
});

const wolf = 386;
const owl = 422;
const companionHorse = 411;
const companionSpider = 380;
const companionTiger = 415;

describe('companions grow with their masters', () => {
  // Between levels 4 and 7 the wolf grows to Large: Strength goes from 14 to 23 and Constitution
  // from 15 to 19, while Dexterity drops from 16 to 15. Six hit dice with 4 more each then make 27
  // + 24 = 51 hit points. At level 20 the same sum is 72 + 64 = 136.
  it.each([
    [
      1,
      'N Medium animal Init +2; AC 14, touch 12, flat-footed 12; hp 13 (2d8+4); Fort +5, Ref +5, Will +1; 50 ft.; Base Atk +1, CMB +2, CMD 14',
      [13, 15, 15, 2, 12, 6],
    ],
    [
      4,
      'N Medium animal Init +3; AC 17, touch 13, flat-footed 14; hp 26 (4d8+8); Fort +6, Ref +7, Will +2; 50 ft.; Base Atk +3, CMB +5, CMD 18',
      [14, 16, 15, 2, 12, 6],
    ],
    [
      7,
      'N Large animal Init +2; AC 19, touch 11, flat-footed 17; hp 51 (6d8+24); Fort +9, Ref +7, Will +3; 50 ft.; Base Atk +4, CMB +11, CMD 23',
      [23, 15, 19, 2, 12, 6],
    ],
    [
      20,
      'N Large animal Init +4; AC 29, touch 13, flat-footed 25; hp 136 (16d8+64); Fort +14, Ref +14, Will +6; 50 ft.; Base Atk +12, CMB +21, CMD 35',
      [27, 19, 19, 2, 12, 6],
    ],
  ])('the wolf of a druid of level %i', (level, expected, abilities) => {
    character(`human druid ${level}`, { owns: [3241], allies: { compagnon_animal: wolf } });
    const companion = creatureOf('compagnon_animal');
    expect(statBlock(companion)).toBe(expected);
    expect(scores(companion)).toEqual(abilities);
  });

  it('and still do with their attacks what they did when they were small', () => {
    // The kinds are taken from the store, so a companion added there is tested without a change
    // here.
    const kinds = MonstresB.where(({ compagnon_animal }) => compagnon_animal);
    // Returns the effects named in the first attack line, or an empty list, since match() gives
    // null when it finds nothing.
    const effectsOf = (kind: number, level: number) => {
      character(`human druid ${level}`, { owns: [3241], allies: { compagnon_animal: kind } });
      return creatureOf('compagnon_animal').att1_txt.match(/grab|trip|poison/g) ?? [];
    };
    // A grown companion may gain effects but must not lose one it had at level 1. The name is
    // passed as the message, because the loop runs over many kinds within one test.
    for (const { id, nom_EN } of kinds)
      expect(effectsOf(id, 7), nom_EN).toEqual(expect.arrayContaining(effectsOf(id, 1)));
  });

  // Vermin ordinarily have good Fortitude alone. Ref +7 at 4 hit dice shows that Reflex counts as
  // a good save too, as it does for animals.
  it('vermin do so with the saves of animals', () => {
    character('human druid 4', { owns: [3241], allies: { compagnon_animal: companionSpider } });
    expect(statBlock(creatureOf('compagnon_animal'))).toContain('Fort +5, Ref +7, Will +1');
  });

  // To be read beside the plain wolf of level 4 above. The increase takes Strength from 14 to 15,
  // Toughness lifts 26 hit points to 30 with 4 hit dice, and Perception is 3 ranks + 3 for a class
  // skill + 1 for Wisdom 12.
  it('with the increases, skills and feats that the player chose', () => {
    const toughness = '1486,';
    character('human druid 4', {
      owns: [3241],
      allies: {
        compagnon_animal: wolf,
        compagnon_animal_bonusCarac: '100000',
        compagnon_animal_competences: '15_3,',
        compagnon_animal_dons: toughness,
      },
    });
    const companion = creatureOf('compagnon_animal');
    expect(scores(companion)[0]).toBe(15);
    expect(companion).toMatchObject({
      comp_txt: expect.stringContaining('Perception +7'),
      dons: toughness,
      pv_max: 30,
    });
  });

  // Intelligence is 5 plus half the level rounded up: 6, 8 and 11. Armour rises in the same steps,
  // from 16 to 18 to 21, while touch stays at 15 because the gain is natural armour.
  it.each([
    [1, 6, 'AC 16, touch 15, flat-footed 13', '3263,'],
    [5, 8, 'AC 18, touch 15, flat-footed 15', '3263,3595,3596,'],
    [11, 11, 'AC 21, touch 15, flat-footed 18', '3263,3595,3596,3597,3598,'],
  ])('the owl of a wizard of level %i', (level, intelligence, armourClass, powers) => {
    const perso = character(`human sorcerer ${level}, Con 14`, {
      owns: [3361],
      with: { lignage: 95, pv_classes: 4 * level, perception_DM: level },
      allies: { familier: owl },
    });
    const familiar = creatureOf('familier');
    // Hit points are half the master's, rounded down, and the base attack is the master's own, so
    // both are compared with perso and not with fixed numbers.
    expect(familiar).toMatchObject({
      type: 'creature magique',
      intelligence,
      pv_max: Math.floor(perso.pv_max / 2),
      BBA: perso.BBA,
      perception_DM: level,
    });
    expect(statBlock(familiar)).toContain(armourClass);
    expect(familiar.pouvoirs_du_perso).toContain(powers);
  });

  // Adds the summoner, 14, as a second class to the sorcerer of level 1 that the tests build, so
  // the level given here is that of the summoner alone.
  const summoner = (level: number, allies: Partial<AlliesPer> = {}): More => ({
    owns: [48],
    with: { classe2: 14, classe2_niv: level },
    allies,
  });

  // No model and no evolutions are passed, so this is the eidolon as it stands by default. At
  // level 8 it has 6 hit dice, not 8: 33 + 6 = 39 hit points.
  it.each([
    [
      1,
      'LG Medium outsider Init +1; AC 13, touch 11, flat-footed 12; hp 6 (1d10+1); Fort +3, Ref +1, Will +2; 30 ft.; Base Atk +1, CMB +4, CMD 15',
    ],
    [
      8,
      'LG Medium outsider Init +2; AC 20, touch 12, flat-footed 18; hp 39 (6d10+6); Fort +6, Ref +4, Will +5; 30 ft.; Base Atk +6, CMB +10, CMD 22',
    ],
  ])('the eidolon of a summoner of level %i', (level, expected) => {
    character('human sorcerer 1', summoner(level));
    expect(statBlock(creatureOf('eidolon'))).toBe(expected);
  });

  it('a Small eidolon with a bite and a tail', () => {
    const evolutions = '10_1_0,11_1_0,12_1_0,13_1_0,18_1_0,21_1_0,';
    const small = { eidolon_profil_modele: '1_0_4', eidolon_evolutions_base: evolutions };
    character('human sorcerer 1', summoner(1, small));
    const eidolon = creatureOf('eidolon');
    expect(scores(eidolon)).toEqual([12, 14, 11, 7, 10, 11]);
    expect(eidolon.type_txt).toBe('LG Small outsider');
    // The three attacks fill the slots from the first on, and the empty string shows that no
    // further one was added.
    expect([eidolon.att_nat1, eidolon.att_nat2, eidolon.att_nat3, eidolon.att_nat4]).toEqual([3371, 3362, 3661, '']);
  });

  it('a summoner in the shape of the eidolon has its body, and keeps the own mind', () => {
    const twinEidolon = 5241;
    const { allies, ...given } = summoner(20);
    // Str 8 and Int 15 are far from the eidolon's, so the result tells which scores were replaced:
    // Strength becomes 24 and Intelligence stays 15.
    const own = character('human sorcerer 1, Str 8, Int 15', { ...given, allies, on: [[twinEidolon, '']] });
    expect([own.force_temp, own.dexterite_temp, own.intelligence_temp]).toEqual([24, 20, 15]);
  });

  // The larger size, 6, must not lengthen the reach, which stays at 5. The gnome is tested as
  // well, because the twin has to take both values from the eidolon and not from its own race.
  it('a Large serpent reaches as far as before, and so does the gnome in its shape', () => {
    const serpent = { eidolon_profil_modele: '3_0_5', eidolon_evolutions_base: '12_1_0,13_1_0,21_1_0,47_1_0,' };
    const gnome = character('gnome summoner 20', { allies: serpent, on: [[5241, '']] });
    for (const twin of [creatureOf('eidolon'), gnome]) {
      expect(twin).toMatchObject({ typ_taille_temp: 6, allonge: 5 });
    }
  });

  // Model size 4 is smaller than a human, so equal scores show that the change of size was not
  // counted a second time for the human.
  it('the twin of a Small eidolon is as nimble', () => {
    const biped = { eidolon_profil_modele: '1_0_4', eidolon_evolutions_base: '10_1_0,11_1_0,18_1_0,' };
    const human = character('human summoner 20', { allies: biped, on: [[5241, '']] });
    for (const twin of [creatureOf('eidolon'), human]) {
      expect(twin).toMatchObject({ force_temp: 20, dexterite_temp: 22, constitution_temp: 11 });
    }
  });

  // A bite and two hooves count as three attacks. The hooves are therefore 2 below the bite
  // instead of 5, and the bite shows a single bonus. The claws of the tiger are primary attacks
  // and strike at the full +12.
  it('who has three natural attacks has Multiattack instead of a second bite', () => {
    character('human paladin 9', { owns: [3657], allies: { destrier: companionHorse } });
    expect(attackLines(creatureOf('destrier'))).toBe('Melee bite, +10 (1d4+5) and 2 hooves, +8 (1d6+2)');
    character('human druid 9', { owns: [3241], allies: { compagnon_animal: companionTiger } });
    expect(attackLines(creatureOf('compagnon_animal'))).toBe(
      'Melee bite, +12 (1d8+7 and grab) and 2 claws, +12 (1d6+7)',
    );
  });

  it('the mount of a paladin is clever, and celestial in the end', () => {
    // Builds a new paladin for each level and reads the horse at once, so the two levels do not
    // affect each other.
    const mountAt = (level: number) => {
      character(`human paladin ${level}`, { owns: [3657], allies: { destrier: companionHorse } });
      return creatureOf('destrier');
    };
    expect(mountAt(5)).toMatchObject({ intelligence: 6, VD: 50, espace: 10, niveau_txt: '' });
    expect(mountAt(11)).toMatchObject({ niveau_txt: expect.stringContaining('[celestial]'), res_acide: 10 });
  });
});

describe('in the shape of another creature', () => {
  const wildShape = 2825;
  const beastShape = 2543;
  const antimagicField = 2957;

  // The shape is given twice: with the ability that is switched on, and in the two fields that say
  // which spell changes the druid and into what. Both have to name the same creature.
  const druidAs = (creature_metamorphosee: number) =>
    character('human druid 8, Str 10, Dex 14', {
      owns: [wildShape],
      on: [[wildShape, creature_metamorphosee]],
      with: { sort_metamorphose: wildShape, creature_metamorphosee },
    });

  it('a druid as a bear: Large, with the hide, the scent and the grab of the bear', () => {
    // Strength 10 gains 4 and Dexterity 14 loses 2. The armour class is 10 - 1 for Large + 1 for
    // Dexterity + 4 for the hide = 14; touch leaves out the hide and flat-footed the Dexterity.
    const druid = druidAs(direBear);
    expect(druid).toMatchObject({ force_temp: 14, dexterite_temp: 12, typ_taille_temp: 6, VD: 40, espace: 10 });
    expect(druid.CA).toContain('<b>AC</b> 14, touch 10, flat-footed 13');
    expect(druid).toMatchObject({ txt_sens: 'low-light vision, scent', attaques_spe: '2205,2825,' });
  });

  // The CMD is 10 + 6 base attack + 2 Strength + 1 Dexterity + 1 size = 20, and four legs add 4
  // against a trip.
  it('a lion pounces, rakes and stands on four legs', () =>
    expect(druidAs(lion)).toMatchObject({ attaques_spe: '2205,2197,2220,2825,', DMD_txt: ' (24 against trip)' }));

  it('an ally keeps its wits, and in an antimagic field its own shape', () => {
    const shape = { allie1_sort_metamorphose: beastShape, allie1_creature_metamorphosee: lion };
    // An active ability is its id followed by three values, -1 where one is not used; here the
    // first of them is the lion.
    const changed = ally(mite, { ...shape, allie1_pouvoirs_actives: `${beastShape}_${lion}_-1_-1,` });
    expect(changed).toMatchObject({
      type_txt: 'LE Large fey',
      VD: 40,
      intelligence_temp: 8,
      bond: true,
      poids_porte: 0,
    });
    // The shape stays in the list and in its two fields. The field alone must suppress it, along
    // with the mite's own magic, so pou_mag is empty.
    const field = `${beastShape}_${lion}_-1_-1,${antimagicField}_-1_-1_-1,`;
    expect(ally(mite, { ...shape, allie1_pouvoirs_actives: field })).toMatchObject({
      type_txt: 'LE Small fey',
      VD: 20,
      bond: false,
      pou_mag: '',
    });
  });

  it('who takes over a body has its strength and its hit points', () => {
    const magicJar = 2566;
    const creature = ally(mite, { allie1_pouvoirs_actives: `${magicJar}_${lion}_-1_-1,` });
    // The first three scores are the lion's and the last three the mite's. The 32 hit points below
    // are those of the lion in the bestiary test.
    expect(scores(creature)).toEqual([21, 17, 15, 8, 13, 8]);
    expect(creature).toMatchObject({ pv_max: 32, typ_taille_temp: 6, possessions: '' });
  });
});

it('nothing is shared: allies of one kind differ, and a shape is that of an ordinary creature', () => {
  // The dire wolf is used three times: as a giant ally, as a plain ally and as the druid's shape.
  // If the template changed the common entry, the other two would come out bigger as well.
  const perso = character('human druid 8', {
    owns: [2825],
    on: [[2825, direWolf]],
    with: { sort_metamorphose: 2825, creature_metamorphosee: direWolf },
    allies: { allie1: direWolf, allie1_archetypes: ',geante,', allie2: direWolf },
  });
  // A second full pass gives a changed entry the chance to show, whatever the order in which the
  // creatures were first worked out.
  recalculate(perso, { everything: true });
  const sizes = [creatureOf('allie1'), creatureOf('allie2'), perso].map(({ typ_taille_temp }) => typ_taille_temp);
  expect(sizes).toEqual([7, 6, 6]);
});

/**
 * Every field not marked plain is taken, so a new computed field joins the test below by itself.
 */
const computed = Monstre.fields.filter((field) => field.kind !== 'plain').map((field) => field.name);

it.each([
  ['allie1', mite, 'evoluee'],
  ['allie1', human, 'zombi epidemique'],
  ['compagnon_animal', wolf, 'geante'],
  ['familier', owl, 'celeste'],
] as const)('working %s %i out once is enough', (slot, id, template) => {
  const perso = character('human druid 9', {
    owns: [3241, 3361],
    with: { classe2: 6, classe2_niv: 4 },
    allies: { [slot]: id, [`${slot}_archetypes`]: `,${template},` },
  });
  // Copies the values into a new object, so that the second pass cannot alter the first result.
  // The cast just satisfies the type checker, since the names are plain strings here.
  const valuesNow = () => Object.fromEntries(computed.map((name) => [name, creatureOf(slot)[name as 'nom_EN']]));
  const first = valuesNow();
  recalculate(perso, { everything: true });
  // A bonus added to the result of the previous pass, instead of to the base value, would grow
  // here and fail.
  expect(valuesNow()).toEqual(first);
  // The stored HTML of the slot must carry the computed type line, so the text was written from
  // the same creature.
  expect(AlliesPers.records[0][`${slot}_html1`]).toContain(creatureOf(slot).type_txt);
});
