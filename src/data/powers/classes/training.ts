import type { PouvoirRow } from '../../../model/pouvoir';
import type { Bilingual } from '../../../text/language';
import { favouredEnemies } from '../../favoured-enemies';
import { features, namesake, powers } from '../features';

/** What fighters, rangers and horizon walkers train with, against or in. Each step has a power for every choice. */

const steps = ['I', 'II', 'III', 'IV', 'V'] as const;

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

const weaponTraining = steps.slice(0, 4).flatMap((step, place) => {
  const trained = (id: number, [english, french]: Bilingual): PouvoirRow => ({
    id,
    ...namesake(`Weapon Training ${step}`, `Entraînement aux armes ${step}`, english, french),
  });
  return [
    ...weaponGroups.map((group, of) => trained(3390 + weaponGroups.length * place + of, group)),
    trained(3450 + place, ['Thrown', 'Armes de lancer']),
  ];
});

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
const kinds = favouredEnemies.length - 1;

export const favouredEnemyPowers = steps.flatMap((step, place) =>
  favouredEnemies.map(
    ({ power, label }): PouvoirRow => ({
      id: power + place * (power === OOZE ? 1 : kinds),
      ...namesake(`Favored Enemy ${step}`, `Ennemi juré ${step}`, label, frenchEnemies[label] ?? label),
    }),
  ),
);

/** Horizon walkers do not master the planes as a whole. On some planes they dominate one kind of native. */
const terrains: readonly { readonly name: Bilingual; readonly natives?: Bilingual }[] = [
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
  { name: ['Abaddon', 'Abaddon'], natives: ['good', 'bien'] },
  { name: ['Abyss', 'Abysses'], natives: ['good', 'bien'] },
  { name: ['Hell', 'Enfer'], natives: ['good', 'bien'] },
  { name: ['Elysium', 'Élysée'], natives: ['evil', 'mal'] },
  { name: ['Heaven', 'Paradis'], natives: ['evil', 'mal'] },
  { name: ['Nirvana', 'Nirvana'], natives: ['evil', 'mal'] },
];

const favouredTerrains = terrains.map(
  ({ name }, place): PouvoirRow => ({
    id: 3941 + place,
    ...namesake('Favored Terrain', 'Environnement de prédilection', ...name),
  }),
);

const masteredTerrains = terrains.slice(1).flatMap(({ name, natives }, place): PouvoirRow[] => {
  const [english, french] = natives ? name.map((plane, language) => `${plane} (${natives[language]})`) : name;
  return [
    { id: 5841 + place, ...namesake('Terrain Mastery', 'Maîtrise du terrain', ...name) },
    { id: 5866 + place, ...namesake('Terrain Dominance', 'Domination du terrain', english, french) },
  ];
});

/** The sheet tells the first three in one line each, which the class features bring. */
export const trainingPowers: readonly PouvoirRow[] = [
  ...powers({ typ_ExtSurMag: 'Ext', toujours_actif: true }, [
    ...weaponTraining,
    ...favouredEnemyPowers,
    ...favouredTerrains,
  ]),
  ...features('Ext', masteredTerrains),
];
