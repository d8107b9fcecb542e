import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, daily, features, manyADay } from '../features';

/** What the War domain and its subdomains give. */
export const warPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComb', {
      id: 3734,
      nom_EN: 'Battle Rage',
      nom_FR: 'Rage de combat',
      ...manyADay,
      domaine: 19,
      resume_EN: 'The creature that you touch adds the bonus to melee damage for 1 round.',
      resume_FR: 'La créature touchée ajoute le bonus à ses dégâts au corps à corps pendant 1 round.',
    }),
  ]),
  ...features('Ext', [
    {
      id: 3735,
      nom_EN: 'Weapon Master',
      nom_FR: 'Maîtrise martiale',
      ...daily,
      activation_utile: true,
      variable_a_entrer: 'donComb',
      domaine: 19,
      resume_EN: 'As a swift action, you gain a combat feat for which you qualify.',
      resume_FR: 'Par une action rapide, vous gagnez un don de combat dont vous remplissez les conditions.',
    },
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 6326,
      nom_EN: 'Wounding Blade',
      nom_FR: 'Lame sanglante',
      ...daily,
      domaine: 258,
      resume_EN: 'A weapon that you touch becomes a wounding one.',
      resume_FR: 'Une arme que vous touchez devient sanglante.',
    }),
    told('txtComb', {
      id: 6327,
      nom_EN: 'Seize the Initiative',
      nom_FR: "Prise d'initiative",
      ...manyADay,
      domaine: 260,
      resume_EN: 'An ally within 30 feet rolls initiative twice and keeps either result.',
      resume_FR: 'Un allié à 9 m ou moins lance deux fois son initiative et garde le résultat de son choix.',
    }),
    told('txtComb', {
      id: 8191,
      nom_EN: 'Divine Challenge',
      nom_FR: 'Défi divin',
      ...attack,
      domaine: 259,
      ...manyADay,
      resume_EN: 'Against a foe within 30 feet, you gain +1 (sacred) to AC and the bonus to feint.',
      resume_FR: 'Contre un ennemi à 9 m ou moins, vous gagnez +1 (sacré) à la CA et le bonus pour feinter.',
    }),
  ]),
];
