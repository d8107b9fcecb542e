/** Druids of the wild regions, and their forms. */

import type { Bilingual } from '../../text/language';
import { level } from '../tables/growth';
import { byClass, isEntered, ownValue, when, withValue } from './rows';
import { about, situational } from './table';

// Registers terrain and form bonuses of druids, with initiative texts under txtComb and skill
// texts under txtComp. Most numbers come from ownValue, while Dunemeld reads the druid level and
// the wolf totem depends on what was entered. Druids tied to one terrain are described as data in
// natives, and a loop run at load time turns each row into one rule for either field.
situational('txtComb', {
  // Aquatic Adaptation
  4622: withValue(ownValue, (bonus) => [
    `Aquatic Terrain - +${bonus} (insight) on Initiative checks.`,
    `Terrain aquatique - +${bonus} (intuition) aux tests d'initiative.`,
  ]),
  // Arctic Native
  4627: withValue(ownValue, (bonus) => [
    `Cold Terrain - +${bonus} on Initiative checks.`,
    `Terrain froid - +${bonus} aux tests d'initiative.`,
  ]),
});

situational('txtComp', {
  // Aquatic Adaptation
  4622: withValue(ownValue, (bonus) => [
    `Aquatic Terrain - +${bonus} (insight) on Knowledge (geography), Perception, Stealth, Survival, and Swim checks.`,
    `Terrain aquatique - +${bonus} (intuition) aux tests de Connaissances (géographie), Discrétion, Natation, Perception et Survie.`,
  ]),
  // Arctic Native
  4627: withValue(ownValue, (bonus) => [
    `Cold Terrain - +${bonus} on Knowledge (geography), Perception, Stealth, and Survival checks.`,
    `Terrain froid - +${bonus} aux tests de Connaissances (géographie), Discrétion, Perception et Survie.`,
  ]),
  // Flurry Form
  4631: withValue(ownValue, (bonus) =>
    about(
      'Stealth',
      `+${bonus} (circumstance) while in flurry form in cold terrain.`,
      `+${bonus} (circonstance) en terrain froid lorsque vous êtes sous forme tourbillonnante.`,
    ),
  ),
  // Dunemeld
  6182: withValue(byClass('druid')(level), (bonus) =>
    about('Stealth', `+${bonus} (circumstance) in desert terrain.`, `+${bonus} (circonstances) en terrain désertique.`),
  ),
  // Totem Transformation [Wolf]
  6242: when(
    isEntered(1),
    about('Survival', '+4 (racial) when tracking by scent', "+4 (racial) pour suivre une piste à l'odeur"),
  ),
});

/** Druids who are at home in one terrain: where, and the skills that it helps besides those that all of them share. */
const natives: Readonly<Record<number, readonly [terrain: Bilingual, ...further: Bilingual[]]>> = {
  6171: [
    ['Jungle Terrain', 'Jungle'],
    ['Climb', 'Escalade'],
  ], // Jungle Guardian
  6178: [['Desert Terrain', 'Désert']], // Desert Native
  6210: [
    ['Swamp Terrain', 'Marais'],
    ['Swim', 'Natation'],
  ], // Marshwight
  6214: [
    ['Mountain Terrain', 'Montagne'],
    ['Climb', 'Escalade'],
  ], // Mountaineer
  6226: [['Plains Terrain', 'Plaine']], // Plains Traveler
};

/**
 * Shared by all rows of natives, so a change here alters each of their texts. The Aquatic
 * Adaptation and Arctic Native texts spell out their own lists and do not follow.
 */
const skillsAtHome: readonly Bilingual[] = [
  ['Knowledge (geography)', 'Connaissances (géographie)'],
  ['Perception', 'Perception'],
  ['Stealth', 'Discrétion'],
  ['Survival', 'Survie'],
];

for (const [id, [[terrain, frenchTerrain], ...further]] of Object.entries(natives)) {
  // Sorting comes after the language is picked, so each list is alphabetical in its own tongue.
  // For 6171, English starts with Climb, while French puts Escalade third, after Connaissances and
  // Discrétion. The map makes a new array, so sort leaves the shared lists untouched.
  const skills = (language: 0 | 1) =>
    [...skillsAtHome, ...further]
      .map((skill) => skill[language])
      .sort()
      .join(', ');
  // The id is a string here, as Object.entries returns it, but it names the same property as the
  // number would.
  situational('txtComb', {
    [id]: withValue(ownValue, (bonus) => [
      `${terrain} - +${bonus} on Initiative checks.`,
      `${frenchTerrain} - +${bonus} aux tests d'initiative.`,
    ]),
  });
  // Uses the same ownValue as the initiative text, so both fields show one bonus. The clause about
  // tracking belongs to these rows and is absent from the rules written out above.
  situational('txtComp', {
    [id]: withValue(ownValue, (bonus) => [
      `${terrain} - +${bonus} on ${skills(0)}; you cannot be tracked there.`,
      `${frenchTerrain} - +${bonus} en ${skills(1)} ; on ne peut vous y pister.`,
    ]),
  });
}
