import type { PouvoirRow } from '../../../model/pouvoir';
import { granting, told } from '../effects';
import { daily, defence, features, manyADay, namesake } from '../features';

/** What the Nobility domain and its subdomains give. */
export const nobilityPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComb', {
      id: 3748,
      nom_EN: 'Inspiring Word',
      nom_FR: 'Parole inspirante',
      ...manyADay,
      domaine: 25,
      resume_EN: 'A creature within 30 feet gains +2 (morale) on attack rolls, saves and checks.',
      resume_FR: 'Une créature à 9 m ou moins gagne +2 (moral) aux attaques, aux sauvegardes et aux tests.',
    }),
  ]),
  ...features('Ext', [
    { id: 3749, nom_EN: 'Leadership', nom_FR: 'Prestige', domaine: 25, ...granting('1474,'), particularite: false },
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 6309,
      ...namesake('Inspiring Command', 'Ordre exaltant', 'Leadership', 'Commandement'),
      domaine: 230,
      resume_EN: 'Allies within 30 feet gain +2 (insight) on attack rolls, AC, CMD and skill checks for 1 round.',
      resume_FR:
        'Des alliés à 9 m ou moins gagnent +2 (intuition) aux attaques, à la CA, au DMD et aux compétences pendant 1 round.',
    }),
    told('txtCA', {
      id: 6310,
      nom_EN: 'Sacrificial Bond',
      nom_FR: 'Lien sacrificiel',
      ...defence,
      ...daily,
      domaine: 231,
      resume_EN: 'As an immediate action, you take the damage of an attack on an ally within 30 feet.',
      resume_FR: "Par une action immédiate, vous subissez les dégâts d'une attaque contre un allié à 9 m ou moins.",
    }),
  ]),
];
