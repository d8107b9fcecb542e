import type { PouvoirRow } from '../../../../model/pouvoir';
import { attack, daily, defence, effects, features } from '../../features';

export const redMantisAssassinPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 7641, nom_EN: 'Prayer Attack', nom_FR: 'Attaque de la prière', ...attack },
    { id: 7642, nom_EN: 'Red Shroud', nom_FR: 'Linceul rouge', ...daily, activation_utile: true },
    { id: 7644, nom_EN: 'Resurrection Sense', nom_FR: 'Perception des résurrections' },
    {
      id: 7645,
      nom_EN: 'Mantis Form',
      nom_FR: 'Forme de mante',
      ...defence,
      ...daily,
      activation_utile: true,
      reg_meta: true,
    },
    { id: 7646, nom_EN: 'Fading', nom_FR: 'Évanescence', ...daily },
  ]),
  ...features('Mag', [
    { id: 7643, nom_EN: 'Summon Mantis', nom_FR: 'Convocation de mantes', ...daily },
    { id: 7647, nom_EN: 'Mantis Doom', nom_FR: 'Fléau des mantes', ...daily },
  ]),
  ...features('Ext', [
    { id: 7639, nom_EN: 'Weapon and Armor Proficiency', nom_FR: 'Maniement des armes et port des armures' },
    { id: 7640, nom_EN: 'Sabre Fighting', nom_FR: 'Combat au sabre' },
  ]),
  ...effects('Sur', [
    { id: 7648, nom_EN: 'Red Shroud', nom_FR: 'Linceul rouge' },
    { id: 7649, nom_EN: 'Mantis Form', nom_FR: 'Forme de mante' },
  ]),
];
