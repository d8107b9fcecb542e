/*
 * Builds the power rows for weapon training, favoured enemies and favoured terrains by crossing
 * lists of choices with steps, instead of writing each row out. Ids are computed from list
 * positions or from a base id per enemy, so the order and length of the lists are part of the
 * data. Stepped rows pass through afterSteps, which derives from the same spacing the ids of the
 * lower steps they replace; terrains have no steps. The rows are all built once, when the module
 * loads, and trainingPowers then joins them under shared fields.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { listOf } from '../../../text/id-lists';
import type { Bilingual } from '../../../text/language';
import { favouredEnemies } from '../../favoured-enemies';
import { namesake, powers } from '../features';

/** What fighters and rangers train with, against or in. Each step has a power for every choice. */

const steps = ['I', 'II', 'III', 'IV', 'V'] as const;

/** A step takes the place of those before it, whose ids stand at equal distances. */
const afterSteps = (id: number, before: number, distance: number) => ({
  id,
  evolution_de: listOf(Array.from({ length: before }, (_, back) => id - (back + 1) * distance)),
});

/**
 * Position decides the id, and the length is the distance between steps. Reordering gives existing
 * ids to other groups; a sixteenth entry would move the later steps and run into the Thrown ids
 * from 3450.
 */
const weaponGroups: readonly Bilingual[] = [
  ['Crossbows', 'Arbalètes'],
  ['Bows', 'Arcs'],
  ['Polearms', "Armes d'hast"],
  ['Monk', 'Armes de moine'],
  ['Close', 'Armes de proximité'],
  ['Double', 'Armes doubles'],
  ['Natural', 'Armes naturelles'],
  ['Flails', "Fléaux d'armes"],
  ['Axes', 'Haches'],
  ['Light Blades', 'Lames légères'],
  ['Heavy Blades', 'Lames lourdes'],
  ['Spears', 'Lances'],
  ['Hammers', 'Marteaux'],
  ['Firearms', 'Armes à feu'],
  ['Siege Engines', 'Engins de siège'],
];

/**
 * Weapon training stops at step IV, so the fifth step is cut off here.
 */
const weaponTraining = steps.slice(0, 4).flatMap((step, place) => {
  const trained = (id: number, distance: number, [english, french]: Bilingual): PouvoirRow => ({
    ...afterSteps(id, place, distance),
    ...namesake(`Weapon Training ${step}`, `Entraînement aux armes ${step}`, english, french),
  });
  // The groups fill 3390 to 3449 in four blocks of 15, while Thrown has its own run from 3450 to
  // 3453, hence its distance of 1. Bows at step III get 3390 + 15 * 2 + 1 = 3421 and replace 3406
  // and 3391.
  return [
    ...weaponGroups.map((group, of) => trained(3390 + weaponGroups.length * place + of, weaponGroups.length, group)),
    trained(3450 + place, 1, ['Thrown', 'Armes de lancer']),
  ];
});

/**
 * Keys must match the labels of favouredEnemies to the letter, brackets included; a label not
 * found here is shown in English in both languages.
 */
const frenchEnemies: Readonly<Record<string, string>> = {
  Aberration: 'Aberration',
  Animal: 'Animal',
  Construct: 'Créature artificielle',
  'Magical beast': 'Créature magique',
  Dragon: 'Dragon',
  Fey: 'Fée',
  Undead: 'Mort-vivant',
  Ooze: 'Vase',
  Plant: 'Plante',
  Vermin: 'Vermine',
  'Outsider (air)': 'Extérieur (air)',
  'Outsider (good)': 'Extérieur (Bien)',
  'Outsider (water)': 'Extérieur (eau)',
  'Outsider (chaos)': 'Extérieur (Chaos)',
  'Outsider (fire)': 'Extérieur (feu)',
  'Outsider (lawful)': 'Extérieur (Loi)',
  'Outsider (native)': 'Extérieur (natif)',
  'Outsider (evil)': 'Extérieur (Mal)',
  'Outsider (earth)': 'Extérieur (terre)',
  'Monstrous humanoid': 'Humanoïde monstrueux',
  'Humanoid (aquatic)': 'Humanoïde (aquatique)',
  'Humanoid (elf)': 'Humanoïde (elfe)',
  'Humanoid (gnoll)': 'Humanoïde (gnoll)',
  'Humanoid (gnome)': 'Humanoïde (gnome)',
  'Humanoid (halfling)': 'Humanoïde (halfelin)',
  'Humanoid (human)': 'Humanoïde (humain)',
  'Humanoid (dwarf)': 'Humanoïde (nain)',
  'Humanoid (giant)': 'Humanoïde (géant)',
  'Humanoid (orc)': 'Humanoïde (orque)',
  'Humanoid (goblinoid)': 'Humanoïde (gobelinoïde)',
  'Humanoid (reptilian)': 'Humanoïde (reptilien)',
};

const OOZE = 4470;
/**
 * Ooze is left out of the count because its steps lie outside the blocks of the others. Changing
 * the number of enemies shifts the ids of steps II to V for the rest.
 */
const kinds = favouredEnemies.length - 1;

export const favouredEnemyPowers = steps.flatMap((step, place) =>
  favouredEnemies.map(({ power, label }): PouvoirRow => {
    // Ooze steps follow one another directly: step III is 4472 and replaces 4471 and 4470.
    const distance = power === OOZE ? 1 : kinds;
    return {
      ...afterSteps(power + place * distance, place, distance),
      ...namesake(`Favored Enemy ${step}`, `Ennemi juré ${step}`, label, frenchEnemies[label] ?? label),
    };
  }),
);

/**
 * Append new terrains at the end, since the index sets the power id.
 */
export const terrains: readonly { readonly name: Bilingual }[] = [
  { name: ['Planes', 'Plans'] },
  { name: ['Water', 'Aquatique'] },
  { name: ['Desert', 'Désert'] },
  { name: ['Forest', 'Forêt'] },
  { name: ['Cold', 'Froid'] },
  { name: ['Jungle', 'Jungle'] },
  { name: ['Swamp', 'Marais'] },
  { name: ['Mountain', 'Montagne'] },
  { name: ['Plains', 'Plaine'] },
  { name: ['Underground', 'Souterrain'] },
  { name: ['Urban', 'Urbain'] },
  { name: ['Plane of Air', "Plan de l'Air"] },
  { name: ['Plane of Water', "Plan de l'Eau"] },
  { name: ['Plane of Fire', 'Plan du Feu'] },
  { name: ['Plane of Earth', 'Plan de la Terre'] },
  { name: ['Ethereal Plane', 'Plan éthéré'] },
  { name: ['Astral Plane', 'Plan astral'] },
  { name: ['Axis', 'Axis'] },
  { name: ['Maelstrom', 'Maelström'] },
  { name: ['Abaddon', 'Abaddon'] },
  { name: ['Abyss', 'Abysses'] },
  { name: ['Hell', 'Enfer'] },
  { name: ['Elysium', 'Élysée'] },
  { name: ['Heaven', 'Paradis'] },
  { name: ['Nirvana', 'Nirvana'] },
  { name: ['Plane of Shadow', "Plan de l'Ombre"] },
  { name: ['Positive Energy Plane', "Plan de l'énergie positive"] },
  { name: ['Negative Energy Plane', "Plan de l'énergie négative"] },
  { name: ['First World', 'Premier Monde'] },
  { name: ['Boneyard', 'Ossuaire'] },
  { name: ['Dimension of Dreams', 'Dimension des rêves'] },
  { name: ['Dimension of Time', 'Dimension du temps'] },
];

/**
 * Ids run on from 3941 in list order, so Forest, at index 3, is 3944.
 */
const favouredTerrains = terrains.map(
  ({ name }, place): PouvoirRow => ({
    id: 3941 + place,
    ...namesake('Favored Terrain', 'Environnement de prédilection', ...name),
  }),
);

/** The sheet tells the first three in one line each, which the class features bring. */
export const trainingPowers: readonly PouvoirRow[] = [
  ...powers({ typ_ExtSurMag: 'Ext', toujours_actif: true }, [
    ...weaponTraining,
    ...favouredEnemyPowers,
    ...favouredTerrains,
  ]),
];
