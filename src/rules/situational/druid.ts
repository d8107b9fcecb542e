/** Druids of water, ice and sand, and their forms. */

import { level } from '../tables/growth';
import { byClass, isEntered, ownValue, when, withValue } from './rows';
import { about, situational } from './table';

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
