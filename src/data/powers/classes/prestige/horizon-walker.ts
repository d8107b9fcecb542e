import type { PouvoirRow } from '../../../../model/pouvoir';
import { choices, features } from '../../features';

export const horizonWalkerPowers: readonly PouvoirRow[] = [
  ...choices('Ext', [
    { id: 5865, nom_EN: 'Terrain Mastery', nom_FR: 'Maîtrise du terrain' },
    { id: 5890, nom_EN: 'Terrain Dominance', nom_FR: 'Domination du terrain' },
  ]),
  ...features('Ext', [
    { id: 5891, nom_EN: 'Terrain Dominance [Abaddon (silver)]', nom_FR: 'Domination du terrain [Abaddon (argent)]' },
    { id: 5892, nom_EN: 'Terrain Dominance [Abyss (lawful)]', nom_FR: 'Domination du terrain [Abysses (loi)]' },
    {
      id: 5893,
      nom_EN: 'Terrain Dominance [Abyss (cold iron)]',
      nom_FR: 'Domination du terrain [Abysses (fer froid)]',
    },
    { id: 5894, nom_EN: 'Terrain Dominance [Hell (chaotic)]', nom_FR: 'Domination du terrain [Enfer (chaos)]' },
    { id: 5895, nom_EN: 'Terrain Dominance [Hell (silver)]', nom_FR: 'Domination du terrain [Enfer (argent)]' },
    { id: 5896, nom_EN: 'Terrain Dominance [Elysium (lawful)]', nom_FR: 'Domination du terrain [Élysée (loi)]' },
    {
      id: 5897,
      nom_EN: 'Terrain Dominance [Elysium (cold iron)]',
      nom_FR: 'Domination du terrain [Élysée (fer froid)]',
    },
    { id: 5898, nom_EN: 'Terrain Dominance [Heaven (chaotic)]', nom_FR: 'Domination du terrain [Paradis (chaos)]' },
    { id: 5899, nom_EN: 'Terrain Dominance [Nirvana (silver)]', nom_FR: 'Domination du terrain [Nirvana (argent)]' },
    { id: 5900, nom_EN: 'Terrain Dominance [Planes]', nom_FR: 'Domination du terrain [Plans]' },
    { id: 5901, nom_EN: 'Master of All Lands', nom_FR: 'Maître de tous les terrains' },
  ]),
];
