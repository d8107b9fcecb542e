/** Creatures whose shape a character takes, and those that its class brings along. */

import { describe, expect, it } from 'vitest';
import { domainIds } from '../../../src/model/ids/domains';
import { powerIds } from '../../../src/model/ids/powers';
import type { Pouvoir } from '../../../src/model/pouvoir';
import { contextOf } from '../../../src/rules/character-context';
import { calledAllies } from '../../../src/rules/creatures/called-allies';
import { lacksForm, switchOn } from '../../../src/rules/play/switching';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { afficheView } from '../../../src/rules/sheet/page';
import { MonstresB } from '../../../src/store/creatures';
import { Pouvoirs } from '../../../src/store/powers';
import { Races } from '../../../src/store/races';
import { character, type More } from '../character';
import { textOf } from '../sheet/text';
import { attackLines, creatureOf, scores } from './stat-block';

const { elementalBodyIV, formOfTheDragonI, formOfTheDragonIII, giantFormI, mantisForm, wildShape } = powerIds;
const powerOf = (id: number) => Pouvoirs.getById(id) as Pouvoir;
/**
 * Takes the first creature with exactly this English name, and 0 if there is none.
 */
const idOf = (name: string) => MonstresB.where(({ nom_EN }) => nom_EN === name)[0]?.id ?? 0;

describe('a shape taken', () => {
  const wizard = 'human wizard 15';
  const mask: More = { on: [powerIds.lesserMaskOfGiants] };

  // Troll appears under three powers because the result depends on the power and the character,
  // not on the creature alone. For the Medium red dragon, a wizard of level 15 has a base attack
  // of +7, and Strength 14 adds 2, which makes +9 to hit and the +2 in 1d8+2.
  it.each<[form: string, who: string, power: number, strength: number, ac: number, attack: string, more?: More]>([
    ['Red Dragon, Medium', wizard, formOfTheDragonI, 14, 14, 'bite, +9 (1d8+2) and 2 claws, +9 (1d6+2) and 2 wings'],
    ['Gold Dragon, Huge', wizard, formOfTheDragonIII, 20, 16, 'bite, +10 (2d8+5)'],
    ['Elemental, Fire, Huge', wizard, elementalBodyIV, 10, 15, '2 slams, +5 (2d6 and burn)'],
    ['Troll', wizard, giantFormI, 16, 12, 'bite, +9 (1d8+3) and 2 claws, +9 (1d6+3)'],
    ['Treant', 'human druid 12', wildShape, 18, 13, '2 slams, +11 (2d6+4)'],
    ['Troll', 'human druid 6', wildShape, 14, 9, 'bite, +5 (1d8+2)', mask],
    ['Viper', 'human druid 9', wildShape, 8, 15, 'bite, +7 (1d2-1 and poison)'],
    ['Frog, Poison', 'human druid 9, Str 14', wildShape, 12, 15, 'bite, +9 (2 and poison)'],
    ['Troll', 'human wizard 17', powerIds.shapechange, 16, 12, 'bite, +10 (1d8+3)'],
    ['', 'human rogue 5 red mantis assassin 8', mantisForm, 14, 13, '+10 (1d6+2 and grab and bleed)'],
  ])('%s, by a %s', (form, who, power, strength, ac, attack, more) => {
    const perso = character(who, more);
    // The empty prefix means the character itself rather than an ally slot; `pougest_monMeta`
    // carries the id of the creature chosen.
    switchOn(perso, '', powerOf(power), { pougest_monMeta: idOf(form) });
    recalculate(perso, { everything: true });
    expect(perso.force_temp).toBe(strength);
    // The closing tag before the number and the comma after it pin the whole figure, so that 14
    // cannot match inside a longer number.
    expect(perso.CA).toContain(`</b> ${ac},`);
    // Tags are stripped because the attack text is HTML. Only a part is compared, so a row may
    // give just the first of several attacks.
    expect(perso.att1meta_txt.replaceAll(/<[^>]*>/g, '')).toContain(attack);
  });

  // Reads the rendered sheet instead of single fields, since senses, resistances and special
  // attacks end up in different places. The Huge red dragon is taken through two powers, and each
  // must show its own gains.
  it.each<[form: string, who: string, power: number, shown: string[]]>([
    ['Red Dragon, Huge', wizard, formOfTheDragonIII, ['darkvision 120 ft, blindsense 60 ft', 'Vulnerability to Cold']],
    ['Red Dragon, Huge', wizard, powerIds.shapechange, ['fly 120 ft', 'DR 10/magic', '12d8 fire', 'blindsense']],
    ['Elemental, Air, Huge', 'human druid 12', wildShape, ['darkvision 60 ft', 'DR 5/-']],
    ['Elemental, Air, Medium', 'human druid 12, Str 14', wildShape, ['(1d6+3)', 'Whirlwind (10-30 ft tall, 1d6+3,']],
  ])('%s gives a %s all that its spell gives', (form, who, power, shown) => {
    const perso = character(who);
    switchOn(perso, '', powerOf(power), { pougest_monMeta: idOf(form) });
    recalculate(perso);
    for (const text of shown) expect(textOf(afficheView(perso, '', true))).toContain(text);
  });

  // `lacksForm` looks at the same input that `switchOn` receives, so it can tell beforehand
  // whether a creature still has to be chosen.
  it('needs a creature, unless the power has only one', () => {
    const perso = character(wizard);
    expect(lacksForm(perso, powerOf(formOfTheDragonI), {})).toBe(true);
    expect(lacksForm(perso, powerOf(formOfTheDragonI), { pougest_monMeta: idOf('Red Dragon, Medium') })).toBe(false);
    expect(lacksForm(perso, powerOf(mantisForm), {})).toBe(false);
  });

  it('has its own senses and weapons, whatever the race', () => {
    // Sets the stored fields of the shape directly, without going through `switchOn`; the power
    // itself is switched on by `on`.
    const shape = { sort_metamorphose: powerIds.beastShapeI, creature_metamorphosee: idOf('Boar') };
    for (const { nom_EN } of Races.records) {
      const { att1_auto_txt, txt_sens } = character(`${nom_EN} wizard 9`, { on: [powerIds.beastShapeI], with: shape });
      // All races run in one test, so the race's name is passed as the message to tell which one
      // failed. The empty attack text shows that no natural weapon of the race is left beside
      // those of the boar.
      expect([txt_sens, att1_auto_txt], nom_EN).toEqual(['low-light vision, scent', '']);
    }
  });
});

describe('what a class brings', () => {
  // The 15 Hit Dice are the oracle's level. The +30 is 15 times the +2 from Charisma 14, the last
  // score, because an undead creature has no Constitution.
  it('an oracle raises the dead with its own Hit Dice, advanced ones at last', () => {
    const bones = { owns: [powerIds.raiseTheDead], with: { mystere_ora: domainIds.bonesMystery } };
    const oracle = character('human oracle 15', { ...bones, allies: { allie1: 784 } });
    expect(calledAllies(contextOf(oracle)).map(({ id }) => id)).toEqual([780, 781, 782, 783, 784, 785]);
    expect(creatureOf('allie1').DV).toBe('15d8+30');
    expect(scores(creatureOf('allie1'))).toEqual([19, 18, '-', '-', 14, 14]);
  });

  it("a shadow strikes with its summoner's skill, and the swarm of a spell has 60 hit points", () => {
    // `creatureOf` gets only a slot name, so it reads what the latest `character` call has set up;
    // that is why the return value can be ignored here.
    character('human fighter 12', { allies: { allie1: 445, allie2: 376 } });
    // A fighter's base attack equals his level, so 12 of the +14 comes from the summoner.
    expect(attackLines(creatureOf('allie1'))).toBe('Melee shadow touch, +14 (1d6 Str damage)');
    expect(creatureOf('allie2').pv_max).toBe(60);
  });

  it.each([
    ['Rat', 3609],
    ['Viper', 3611],
  ])('a %s as a familiar gives its power', (name, power) => {
    const sorcerer = character('human sorcerer 1', {
      owns: [3361],
      with: { lignage: 95 },
      allies: { familier: idOf(name) },
    });
    // The power is not among those given in `owns`; it has to come from the familiar chosen.
    expect(contextOf(sorcerer).owns(power)).toBe(true);
  });

  // The id picks the animal, the name is only a label. The slug and the brachiosaurus appear at
  // levels 4 and 7 to show their growth: the slug's tongue goes from 1d4+3 to 1d6+4.
  it.each([
    ['crocodile', 431, 4, 'Melee bite, +8 (1d8+7 and grab) | Melee tail slap, +8 (1d12+7)'],
    ['camel', 409, 4, 'spit, +5 contact (Fortitude save or be sickened for 1d4 rounds, 10 ft)'],
    ['frog', 384, 4, 'tongue, +7 contact (grab and pull)'],
    ['slug', 432, 4, 'Melee tongue, +5 (1d4+3 and 1 acid) | Distance spit, +2 contact (1d6 acid, 30 ft)'],
    ['slug', 432, 7, 'Melee tongue, +6 (1d6+4 and 1d2 acid) | Distance spit, +2 contact (1d8 acid, 30 ft)'],
    ['brachiosaurus', 405, 4, '(2d4+3)'],
    ['brachiosaurus', 405, 7, '(2d6+9)'],
  ])('the %s (%i) of a druid of level %i', (_, compagnon_animal, level, attacks) => {
    character(`human druid ${level}`, { owns: [3241], allies: { compagnon_animal } });
    expect(attackLines(creatureOf('compagnon_animal'))).toContain(attacks);
  });
});
