/*
 * Reads the finished sheet as a player would see it: a character is built, its page or that of one
 * of its creatures is rendered, and the text is searched for telling fragments. The prefix handed
 * to the view decides whose page it is, and must match the slot filled in allies. Since whole
 * pages are never compared, wording elsewhere on a page can change without breaking these tests.
 * Templates, evolutions, mounts and afflictions are thereby checked from stored choices through to
 * display.
 */
import { describe, expect, it } from 'vitest';
import type { AlliesPer } from '../../../src/model/allies-per';
import type { Perso } from '../../../src/model/perso';
import { afficheView } from '../../../src/rules/sheet/page';
import { Afflictions } from '../../../src/store/afflictions';
import { Objets } from '../../../src/store/items';
import { Pouvoirs } from '../../../src/store/powers';
import { character } from '../character';
import { textOf } from '../sheet/text';

/**
 * With an empty prefix the page is that of the character; with one such as "eidolon_" it is that
 * of the creature in this slot.
 */
const pageOf = (perso: Perso, prefix = '') => textOf(afficheView(perso, prefix, true));
const ally = (allies: Partial<AlliesPer>) => pageOf(character('human druid 5', { allies }), 'allie1_');

/**
 * The order of the fragments is not checked. Each has its own expect, so a failure names the one
 * that is absent.
 */
function expectAll(page: string, texts: readonly string[]): void {
  for (const text of texts) expect(page).toContain(text);
}

const direWolf = 102;
const horse = 411;
const weasel = 437;

describe('creatures of the bestiary', () => {
  it.each([
    ['an animal uses the skills of animals without a rank', weasel, ['Perception +1', 'Stealth +14']],
    ['a squid has the speed of its jet', 31, ['swim 60 ft, jet 240 ft']],
    ['an ability tells what it does', 451, ['each hit deals 6 more damage']],
  ])('%s', (_, allie1, texts) => expectAll(ally({ allie1 }), texts));

  it('any ability can be added to one without an empty figure', () => {
    const abilities = Pouvoirs.where(({ type, electif }) => type === 'pouvoir de monstre' && electif);
    // The ids are joined with a comma after each, the last one included, which is the form of
    // these stored lists.
    const page = ally({ allie1: direWolf, allie1_pouvoirs_sup: abilities.map(({ id }) => `${id},`).join('') });
    // Looks for traces of a figure that came out empty: "(0)" but not "(0 lbs", empty brackets, a
    // comma with nothing after it, a DC from 0 to 3. The \b lets "DC 13" pass. The text matched on
    // both sides shows in a failure where the gap is, and match() gives null when there is none.
    expect(page.match(/.{0,30}(\(0(?! lbs)[ )]|\( ?[,)]|, [, )]|DC [0-3]\b|CL 0|NaN|undefined).{0,10}/g)).toBeNull();
  });
});

describe('templates', () => {
  // An ally names its templates by keyword, in a list that has a comma before and after the word.
  // The dire wolf wears all of them, so differences between the rows come from the template.
  it.each([
    ['squelette', ['DR 5/bludgeoning', 'cold, death effects', 'Fort +1, Ref +4, Will +4']],
    ['squelette brulant', ['bleed, death effects', 'fatigue, fire', 'Vulnerability to Cold', 'and 1d6 fire']],
    ['zombi', ['DR 5/slashing', 'mind-affecting effects']],
    ['liche', ['DR 15/bludgeoning and magic', 'natural +5', 'Paralyzing Touch (DC 13)', 'Fear (60 ft']],
    ['vampire', ['DR 10/silver and magic', 'fast healing 5', 'Energy Drain (2 levels, DC 14)', 'dominate person']],
    ['fantome', ['incorporeal', 'fly 30 ft (perfect)', 'corrupting touch, +4']],
    ['demi-fielon', ['fly 100 ft (good)', '2 claws', 'Smite Good', 'SR 16']],
    ['demi-celeste', ['SR 15']],
    ['celeste', ['SR 9']],
  ])('on an ally: %s', (template, texts) => {
    expectAll(ally({ allie1: direWolf, allie1_archetypes: `,${template},` }), texts);
  });

  // Both rows switch on the same ability, 27. Just the second has the further +5 on the first hit
  // against especially evil creatures.
  it.each([
    ['celeste', '(1d8+11 and trip)'],
    ['demi-celeste', '(1d8+14 / +5 on the first successful attack against especially evil creatures and trip)'],
  ])('only who smites as a paladin hits outsiders harder: %s', (template, damage) => {
    const smiting = { allie1: direWolf, allie1_archetypes: `,${template},`, allie1_pouvoirs_actives: '27_-1_-1_-1,' };
    expectAll(ally(smiting), [damage]);
  });

  // A character holds its templates by id, unlike an ally. In "+0/+11" the second figure, the
  // damage, equals the 11 levels of the fighter.
  it.each([
    ['a lich', 39, ['darkvision 60 ft', 'Channel Resistance (+4)', 'DR 15/bludgeoning and magic', 'paralyzing touch']],
    ['a vampire', 7261, ['Energy Drain (2 levels, DC 17)', 'slam, +14 (1d4+4 and drain energy)']],
    ['a celestial', 2338, ['Smite Evil (+0/+11, 1/d)']],
    ['a half-dragon', 2394, ['11d6', 'bite, +15 (1d6+4) and 2 claws, +15 (1d4+4)']],
  ])('on a character: %s', (_, template, texts) => {
    expectAll(pageOf(character('human fighter 11', { with: { archetypes: `${template},` } })), texts);
  });
});

describe('evolutions', () => {
  // An evolution is stored as its id, a number and a choice, with 0 where nothing is chosen:
  // "31_1_morsure" ties evolution 31 to the bite.
  const quadruped = '11_2_0,21_1_0,';

  // The last number of the eidolon's model is its size, 4 for Small and 5 for Medium. The first is
  // the body: 2 goes with the quadruped here, 1 with the biped.
  it.each([
    ['trip and grab go with the bite', '2_0_5', `${quadruped}33_1_0,31_1_morsure,`, ['and trip and grab']],
    [
      'rend and breath have their dice',
      '2_0_5',
      `${quadruped}19_1_0,35_1_0,50_1_2,`,
      ['1d4+6', '30-ft cone, 10d6 cold'],
    ],
    ['senses', '2_0_5', `${quadruped}23_1_0,38_1_0,43_1_0,`, ['blindsense 30 ft, tremorsense 30 ft, scent']],
    ['magic flight is perfect', '2_0_5', `${quadruped}17_2_0,`, ['fly 40 ft (perfect)']],
    ['weapon training', '2_0_5', `${quadruped}34_1_0,`, ['Weapon Expertise Simple']],
    ['a Small eidolon has smaller dice', '1_0_4', '10_1_0,11_1_0,18_1_0,21_1_0,', ['(1d3+3) and bite, +14 (1d4+3)']],
  ])('%s', (_, eidolon_profil_modele, eidolon_evolutions_base, texts) => {
    const summoner = character('human summoner 13', { allies: { eidolon_profil_modele, eidolon_evolutions_base } });
    expectAll(pageOf(summoner, 'eidolon_'), texts);
  });

  // Summoner and eidolon both have evolutions 17 and 47, but with different numbers. Size 6 and 30
  // ft are what the summoner's own entries give; mixing in the eidolon's would make him bigger or
  // faster.
  it('that the summoner takes are not those of the eidolon', () => {
    const allies = { eidolon_evolutions_base: `${quadruped}17_3_0,47_2_0,` };
    const summoner = character('human summoner 18', { with: { evolutions_base: '17_1_0,47_1_0,' }, allies });
    expect(summoner.typ_taille_temp).toBe(6);
    expectAll(pageOf(summoner), ['fly 30 ft (']);
  });

  it("that the summoner takes have the summoner's hit dice", () => {
    const evolved = { with: { evolutions_base: '44_1_0,50_1_2,' } };
    const summoner = character('human summoner 18, Con 12, Cha 16', evolved);
    // Half of 18 hit dice is 9. With Charisma 16 the first DC is 10 + 9 + 3 = 22, with
    // Constitution 12 the breath has 10 + 9 + 1 = 20, and its dice are 18d6.
    expectAll(pageOf(summoner), ['DC 22, max HD 17', '18d6 cold, Ref DC 20']);
  });

  // The two increases must add up: evolution 47 turns the Medium model into a Large one and the
  // spell makes that Huge, while the Small model without it ends at Medium.
  it.each([
    ['Large', '1_0_5', '10_1_0,11_1_0,18_1_0,47_1_0,', ['Huge outsider', 'Reach 15 ft', '(1d8+']],
    ['Small', '1_0_4', '10_1_0,11_1_0,18_1_0,', ['Medium outsider', '(1d4+']],
  ])('of a %s eidolon add to what a spell makes of it', (_, eidolon_profil_modele, evolutions, texts) => {
    const enlarged = { eidolon_pouvoirs_actives: '1165_-1_-1_-1,', eidolon_evolutions_base: evolutions };
    const summoner = character('human summoner 11', { allies: { ...enlarged, eidolon_profil_modele } });
    expectAll(pageOf(summoner, 'eidolon_'), texts);
  });

  it('one claw alone strikes on a charge, with the magic that was laid on it', () => {
    const eidolon_pouvoirs_actives = '3160_1_-1_-1,5001_-1_-1_-1,';
    const biped = { eidolon_profil_modele: '1_0_5', eidolon_evolutions_base: '10_1_0,11_1_0,18_1_0,' };
    const summoner = character('human summoner 9', { allies: { ...biped, eidolon_pouvoirs_actives } });
    // The pattern takes "claw" and "claws" and finds all of them, so a second claw line or an
    // attack with both claws would fail the comparison.
    expect(pageOf(summoner, 'eidolon_').match(/claws?, \+\d+/g)).toEqual(['claw, +14']);
  });

  it('of a familiar work on its own body', () => {
    // The evolutions of a familiar are kept in an option of its master, between the marker and the
    // closing "__". In the last entry 15 is the skill Perception, which the page then shows at +9.
    const option_baz = '__familierEvolue:1_1_morsure,25_1_morsure,8_1_15,__';
    const witch = character('human witch 11', { owns: [7848], with: { option_baz }, allies: { familier: weasel } });
    expectAll(pageOf(witch, 'familier_'), ['and push', '5 ft with bite', 'Perception +9']);
  });
});

describe('a mount', () => {
  // Hooves are secondary attacks, 5 below the bite: 3 - 5 = -2. Multiattack narrows that to 2,
  // hence 10 - 2 = 8.
  it.each([
    ['is trained for combat from the start', 1, 'bite, +3 (1d4+3) and 2 hooves, -2'],
    ['has Multiattack at level 9', 9, 'bite, +10 (1d4+5) and 2 hooves, +8'],
  ])('%s', (_, level, attack) => {
    const cavalier = character(`human cavalier ${level}`, { allies: { destrier: horse } });
    expect(pageOf(cavalier, 'destrier_')).toContain(attack);
  });

  // The spell resistance is the paladin's level plus 11, so 26 at level 15. A cavalier of the same
  // level gets none for his horse.
  it.each([
    ['human cavalier 15', false, 2],
    ['human paladin 15', true, 6],
  ])('of a %s is celestial: %s, with Intelligence %i', (who, isCelestial, intelligence) => {
    const rider = character(who, { owns: [3657], allies: { destrier: horse } });
    expect(pageOf(rider, 'destrier_').includes('SR 26')).toBe(isCelestial);
    // The comma ends the number, so that "Int 2," is not found in "Int 20,".
    expect(pageOf(rider, 'destrier_')).toContain(`Int ${intelligence},`);
  });

  // The rider has a single level of cavalier, so DR 6 can just come from the barbarian levels:
  // half of 12.
  it("shares its rider's rage powers at the rider's level", () => {
    const [beastTotem, ferociousMount, greaterFerociousMount, spiritSteed] = [6060, 6089, 6090, 6091];
    const rider = character('human barbarian 12 cavalier 1', {
      owns: [beastTotem, ferociousMount, greaterFerociousMount, spiritSteed],
      allies: { destrier: horse, destrier_pouvoirs_actives: '6093_-1_-1_-1,' },
    });
    expectAll(pageOf(rider, 'destrier_'), ['beast totem [+4]', 'spirit steed [DR 6]', 'DR 6/magic']);
  });
});

describe('afflictions', () => {
  it('each can be put on a character, whose sheet then tells it', () => {
    const on = Pouvoirs.where(({ type }) => type === 'affliction').map(({ id }) => id);
    const page = pageOf(character('human fighter 1', { on }));
    // The names come from the afflictions while the ids put on came from the powers, so an
    // affliction without a power of its own would be absent from the page and fail here.
    expectAll(
      page,
      Afflictions.records.map(({ nom_EN, ExtSurMag }) => `${nom_EN} (${ExtSurMag}).`),
    );
  });

  it('an ally can be poisoned', () => {
    expect(ally({ allie1: direWolf, allie1_pouvoirs_actives: '9818_-1_-1_-1,' })).toContain('Arsenic (Ext).');
  });

  it('who carries a dose reads what it does', () => {
    const dose = Objets.find('nom_EN', 'Black Lotus Extract');
    // Comes before the id is used: if the item were not found, the test would stop here and not go
    // on with "undefined" in the bag.
    expect(dose?.prix_base).toBe(4500);
    const rogue = character('human rogue 1', { with: { sac_a_dos: `${dose?.id}_1_-1/_-1/,` } });
    expect(pageOf(rogue)).toContain('Black lotus extract (Ext). contact, save Fort DC 20');
  });
});

// Shaken takes 2 from each check, so a score of 10 shows -2 and Dexterity 14 shows 2 - 2 = 0,
// which initiative follows.
it('who is shaken is worse at ability checks, initiative among them', () => {
  expectAll(pageOf(character('human fighter 5, Dex 14', { on: [1295] })), ['Str -2, Con -2, Dex +0', 'Init +0']);
});
