/*
 * Covers two decisions about changed shapes: which spell wild shape stands for, given druid level,
 * form and archetype, and which creature type results from templates, powers and a base creature.
 * `form` registers a creature and yields the id that `chgtIdMeta` takes, while `creature` builds
 * the one who changes. The catalogue of archetypes is filled when the module loads, since the rows
 * refer to its entries by id through `arch1`.
 */
import { describe, expect, it } from 'vitest';
import { Archetype } from '../../../src/model/archetype';
import { Monstre } from '../../../src/model/monstre';
import { Perso } from '../../../src/model/perso';
import { creatureRecord } from '../../../src/rules/creature-records';
import { chgtType } from '../../../src/rules/forms/creature-type';
import { chgtIdMeta } from '../../../src/rules/forms/polymorph';
import { Archetypes } from '../../../src/store/archetypes';
import { creature, form, type Who } from '../creature';

const druid = 3;
const names = { nom_EN: 'Druid', nom_FR: 'Druide', classe: druid };
// The three archetypes share names and class; only the id tells them apart.
Archetypes.add(...[28, 31, 36].map((id) => new Archetype({ ...names, id })));

const wildShape = 2825;
const cat = form('animal', 5, { type_chamane: 'felin,' });
/**
 * Carries the giant flag although it is an animal, so the wolf row also shows that the flag alone
 * does not make a giant form.
 */
const wolf = form('animal', 5, { type_chamane: 'canide,', sous_types_base: '__geant:true__' });
const earth = form('exterieur', 5, { sous_types_base: '__elementaire:true__' });
/**
 * Flagged as giant and elemental at once. The expected 2827 instead of the 1080 of the elemental
 * at the same level shows that giant takes precedence here.
 */
const giant = form('humanoide', 6, { sous_types_base: '__geant:true__elementaire:true__' });

describe('wild shape stands for a spell', () => {
  // For animals the result climbs with the druid level: 2542, then 2543 from 6 and 2544 from 8.
  // The lion shaman gets 2544 for a cat at level 4 already, but 2542 for a wolf. A type without a
  // spell, or form id 0, leaves the id of wild shape itself.
  it.each([
    ['an animal', 5, cat, {}, 2542],
    ['from level 6', 6, cat, {}, 2543],
    ['from level 8', 8, cat, {}, 2544],
    ['a lion shaman is a cat at once', 4, cat, { arch1: 36 }, 2544],
    ['but no wolf', 4, wolf, { arch1: 36 }, 2542],
    ['an elemental', 11, earth, {}, 2837],
    ['from level 12', 12, earth, {}, 1080],
    ['a giant of the elements is a giant', 12, giant, {}, 2827],
    ['for a mountain druid of level 16 a better one', 16, giant, { arch1: 31 }, 2828],
    ['a plant', 9, form('plante', 5), {}, 2829],
    ['an ooze', 12, form('vase', 5), { arch1: 28 }, 2545],
    ['vermin', 5, form('vermine', 3), {}, 2545],
    ['other forms are its own', 5, form('mort-vivant', 5), {}, wildShape],
    ['as a form that is not known', 5, 0, {}, wildShape],
  ] as [string, number, number, Partial<Perso>, number][])('%s', (_, level, formId, record, expected) => {
    const who: Who = { levels: { [druid]: level }, owns: [wildShape], record };
    expect(chgtIdMeta(creature(who), wildShape, formId)).toBe(expected);
  });

  // 2577 is not wild shape, so it passes through unchanged although a form is given.
  it('which other powers have already', () => {
    expect(chgtIdMeta(creature({}), 2577, cat)).toBe(2577);
  });
});

describe('creature type', () => {
  const dragon = { archetypes: '2394,' };

  // The half-dragon template stays in the record in the first three rows. The skeleton's power and
  // the active 8011 must override it, and without any template the type falls back to 'humanoide'.
  it.each([
    ['a half-dragon', dragon, 'dragon'],
    ['its skeleton', { ...dragon, pouvoirs_du_perso: '2406,' }, 'mort-vivant'],
    ['turned into a construct', { ...dragon, pouvoirs_actifs: '8011,' }, 'creature artificielle'],
    ['without template', {}, 'humanoide'],
  ])('%s', (_, record, expected) => {
    expect(chgtType('', new Perso(record))).toBe(expected);
  });

  it('an animal becomes a magical beast as a familiar and when it is awakened', () => {
    const animal = (record: Partial<Monstre>) => new Monstre(record);
    expect(chgtType('creature magique', animal({}), creatureRecord(cat))).toBe('creature magique');
    // The third argument is the creature the familiar is based on. A cat keeps 'creature magique',
    // but vermin goes back to its own type.
    expect(chgtType('creature magique', animal({}), creatureRecord(form('vermine', 3)))).toBe('vermine');
    expect(chgtType('animal', animal({ pouvoirs_actifs: '3185,', intelligence: 2 }))).toBe('creature magique');
    // With the same active power, Intelligence 2 gives a magical beast and 3 leaves an animal, so
    // the limit lies between them.
    expect(chgtType('animal', animal({ pouvoirs_actifs: '3185,', intelligence: 3 }))).toBe('animal');
  });
});
