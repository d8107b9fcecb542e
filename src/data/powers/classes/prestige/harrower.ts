import type { PouvoirRow } from '../../../../model/pouvoir';
import { daily, effects, features } from '../../features';

export const harrowerPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 7584, nom_EN: 'Blessing of the Harrow', nom_FR: 'Bénédiction du Tourment', ...daily },
    { id: 7585, nom_EN: 'Harrow Casting', nom_FR: 'Incantation du Tourment', ...daily },
    { id: 7586, nom_EN: 'Tower of Intelligence', nom_FR: "Tour de l'Intelligence" },
    { id: 7587, nom_EN: 'Tower of Strength', nom_FR: 'Tour de la Force' },
    { id: 7588, nom_EN: 'Tower of Charisma', nom_FR: 'Tour du Charisme' },
    { id: 7589, nom_EN: 'Spirit Deck', nom_FR: 'Jeu spirituel', ...daily },
    { id: 7591, nom_EN: 'Tower of Constitution', nom_FR: 'Tour de la Constitution' },
    { id: 7592, nom_EN: 'Tower of Dexterity', nom_FR: 'Tour de la Dextérité' },
    { id: 7593, nom_EN: 'Tower of Wisdom', nom_FR: 'Tour de la Sagesse' },
    { id: 7594, nom_EN: 'Reading the Signs', nom_FR: 'Lecture des signes' },
  ]),
  ...features('Mag', [{ id: 7590, nom_EN: 'Divination', ...daily }]),
  ...effects('Sur', [
    { id: 7595, nom_EN: 'Blessing of the Harrow', nom_FR: 'Bénédiction du Tourment', variable_a_entrer: 'carac' },
  ]),
];
