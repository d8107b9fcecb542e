/** The creatures that a power can turn into, or take over. */

import { archetypeIds } from '../../model/ids/archetypes';
import { giants } from '../../model/ids/creatures';
import { powerIds } from '../../model/ids/powers';
import type { MonstreB } from '../../model/monstre-b';
import { MonstresB } from '../../store/creatures';
import { getValBazChp } from '../../text/bazar';
import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';
import { shamanKind } from '../forms/polymorph';
import { BALEFUL_POLYMORPH, both } from '../forms/shape-spells';
import { reached } from '../levels/by-level';
import { findNivArch } from '../levels/class-levels';
import { calcNivFormeAni } from '../levels/feature-levels';
import { levelIn } from '../levels/level-in';
import { each } from '../tables/bonuses';

const GREATER_MASK_OF_GIANTS = 7171;

type Test = (form: MonstreB) => boolean;
type Sizes = readonly [least: number, most: number];

const any =
  (...tests: readonly Test[]): Test =>
  (form) =>
    tests.some((holds) => holds(form));
const none: Test = () => false;

const lastWorkingRecord = 4;
/** An ordinary member of its kind: no record that companions are computed in, and no template. */
export const isMonGenerique: Test = ({ id, arch_base, generique }) =>
  id > lastWorkingRecord && arch_base === '' && generique;

const ofSize =
  ([least, most]: Sizes): Test =>
  ({ typ_taille }) =>
    least <= typ_taille && typ_taille <= most;
const isSubtype =
  (subtype: string): Test =>
  ({ sous_types_base }) =>
    getValBazChp(sous_types_base, subtype, 'sstyp') !== false;

const ordinary =
  (isKind: Test) =>
  (...sizes: Sizes): Test =>
    both(isKind, ofSize(sizes), isMonGenerique, ({ compagnon_animal }) => !compagnon_animal);
const ofType = (type: string) => ordinary(({ type_base }) => type_base === type);

const animal = ofType('animal');
const magicalBeast = ofType('creature magique');
const vermin = ofType('vermine');
const plant = ofType('plante');
const ooze = ofType('vase');
const humanoid = ofType('humanoide');
const monstrousHumanoid = ofType('humanoide monstrueux');
const giant = ordinary(isSubtype('geant'));
const walkingDead = ordinary(
  ({ type_base, type_de_corps }) => type_base === 'mort-vivant' && type_de_corps.startsWith('bipede'),
);
const hasBody: Test = (form) => !isSubtype('intangible')(form);
const elementalUpTo =
  (grade: number): Test =>
  ({ corps_ele }) =>
    1 <= corps_ele && corps_ele <= grade;
const elemental = (grade: number, ...sizes: Sizes): Test => both(elementalUpTo(grade), ofSize(sizes));
const dragonOf =
  (grade: number): Test =>
  ({ forme_draconique }) =>
    forme_draconique === grade;
const smallAnimal = both(animal(1, 4), ({ nbDVbase }) => nbDVbase <= 1);

const formsOf: Readonly<Record<number, Test>> = {
  2542: animal(4, 5), // Beast Shape I to IV
  2543: animal(3, 6), // Beast Shape II
  2544: any(animal(2, 7), magicalBeast(4, 5)), // Beast Shape III
  2545: any(animal(2, 7), magicalBeast(3, 6)), // Beast Shape IV
  2577: humanoid(4, 5), // Alter Self
  2827: giant(6, 6), // Giant Form
  2828: giant(6, 7), // Giant Form II
  2829: plant(4, 5), // Plant Shape
  2830: plant(4, 6), // Plant Shape II
  2831: plant(4, 7), // Plant Shape III
  2832: dragonOf(1), // Form of the Dragon
  2833: dragonOf(2), // Form of the Dragon II
  2834: dragonOf(3), // Form of the Dragon III
  2835: elemental(1, 4, 4), // Elemental Body
  2836: elemental(2, 4, 5), // Elemental Body II
  2837: elemental(3, 4, 6), // Elemental Body III
  1080: elemental(4, 4, 7), // Elemental Body IV
  7401: vermin(4, 5), // Vermin Shape
  7402: vermin(3, 6), // Vermin Shape II
  7906: both(walkingDead(4, 5), hasBody), // Undead Anatomy
  7907: both(walkingDead(3, 6), hasBody), // Undead Anatomy II
  7908: both(walkingDead(2, 7), hasBody), // Undead Anatomy III
  7909: walkingDead(2, 7), // Undead Anatomy IV
  8030: monstrousHumanoid(4, 5), // Monstrous Physique
  8031: monstrousHumanoid(3, 6), // Monstrous Physique II
  ...each([8032, 8033], monstrousHumanoid(2, 7)),
  ...each(BALEFUL_POLYMORPH, smallAnimal),
  [powerIds.polymorph]: any(animal(3, 6), elemental(1, 4, 4), humanoid(4, 5)),
  [powerIds.greaterPolymorph]: any(
    ...[animal(2, 7), magicalBeast(3, 6), elemental(3, 4, 6), humanoid(4, 5), plant(4, 6), dragonOf(1)],
  ),
  [powerIds.shapechange]: any(
    ...[animal(2, 7), magicalBeast(3, 6), elemental(4, 4, 7), humanoid(4, 5), plant(4, 7), dragonOf(3), giant(6, 7)],
  ),
  // Magic Jar: a body with a mind
  2566: ({ vrai_monstre, type_base, intelligence }) =>
    vrai_monstre && (type_base !== 'mort-vivant' || Number(intelligence) > 0),
};

/** A druid who changes shape faster has the choice of a lower level. */
function wildShape(c: Context, haste: number): Test {
  const druid = Math.max(0, calcNivFormeAni(c) - 2 * haste);
  const archetype = (id: number) => findNivArch(c.record, id) - 2 * haste;
  const specialises = [archetypeIds.caveDruid, archetypeIds.desertDruid, archetypeIds.mountainDruid].some(
    (id) => archetype(id) > 0,
  );
  const shaman = shamanKind(c);
  const forms = any(
    reached(druid, { 0: animal(4, 5), 6: animal(3, 6), 8: animal(2, 7) }),
    reached(druid, { 0: none, 6: elementalUpTo(1), 8: elementalUpTo(2), 10: elementalUpTo(3), 12: elementalUpTo(4) }),
    specialises ? none : reached(druid, { 0: none, 8: plant(4, 5), 10: plant(4, 6), 12: plant(4, 7) }),
    reached(archetype(archetypeIds.caveDruid), { 0: none, 10: ooze(4, 5), 12: ooze(3, 6) }),
    reached(archetype(archetypeIds.desertDruid), { 0: none, 10: vermin(4, 5), 12: vermin(3, 6), 14: vermin(2, 7) }),
    reached(archetype(archetypeIds.mountainDruid), { 0: none, 12: giant(6, 6), 16: giant(6, 7) }),
    both(ofSize([2, 7]), ({ type_chamane }) => isPouIn(type_chamane, shaman)),
    ({ id }) => (c.has(powerIds.lesserMaskOfGiants) || c.has(GREATER_MASK_OF_GIANTS)) && giants.includes(id),
  );
  return c.owns(powerIds.shadeOfTheUskwood) ? both(forms, (form) => !isSubtype('feu')(form)) : forms;
}

function changedShape(c: Context): Test {
  return c.owns(powerIds.changeShape) && levelIn('wizard', c.record) >= 12
    ? any(animal(2, 7), elementalUpTo(2), magicalBeast(4, 5))
    : any(animal(3, 6), elementalUpTo(1));
}

const formsByLevel: Readonly<Record<number, (c: Context, haste: number) => Test>> = {
  [powerIds.changeShape]: changedShape,
  [powerIds.wildShape]: wildShape,
};

const SWIFT_SHAPE = 7851;

/** Whether the player says how fast the shape changes. */
export function choosesHaste(c: Context, power: number): boolean {
  return power === powerIds.wildShape && c.owns(SWIFT_SHAPE);
}

/** The creatures to choose from; `haste` is 1 for a move action and 2 for a swift one. */
export function formsFor(c: Context, power: number, haste = 0): MonstreB[] {
  const isOffered = formsByLevel[power]?.(c, haste) ?? formsOf[power];
  return isOffered ? MonstresB.where(isOffered) : [...MonstresB.records];
}
