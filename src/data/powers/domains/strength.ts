import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, features, manyADay } from '../features';

/** What the Strength domain and its subdomains give. */
export const strengthPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    {
      id: 3725,
      nom_EN: 'Strength Surge',
      nom_FR: 'Pic de force',
      ...manyADay,
      activation_utile: true,
      variable_a_entrer: 'var',
      domaine: 16,
      ...gives({}, 'attaque_alt', 'test_de_force', 'escalade', 'natation', 'intimidation'),
      resume_EN:
        'For 1 round, a bonus (enhancement) on melee attacks, maneuvers and checks of Strength. Enter the bonus.',
      resume_FR:
        'Pendant 1 round, un bonus (altération) aux attaques au corps à corps, aux manœuvres et aux tests de Force. Indiquez-le.',
    },
  ]),
  ...features('Sur', [
    {
      id: 3726,
      nom_EN: 'Might of the Gods',
      nom_FR: 'Puissance divine',
      ...daily,
      activation_utile: true,
      domaine: 16,
      resume_EN: 'You add your level to your Strength for checks and skills.',
      resume_FR: 'Vous ajoutez votre niveau à votre Force pour les tests et les compétences.',
    },
    told('txtComb', {
      id: 6318,
      nom_EN: 'Ferocious Strike',
      nom_FR: 'Frappe féroce',
      ...attack,
      ...manyADay,
      domaine: 245,
      resume_EN: 'One melee attack adds the bonus to its damage.',
      resume_FR: 'Une attaque au corps à corps ajoute le bonus à ses dégâts.',
    }),
    told('txtComb', {
      id: 6319,
      nom_EN: 'Bestow Resolve',
      nom_FR: 'Don de résolution',
      ...daily,
      domaine: 246,
      resume_EN: 'Allies within 20 feet gain temporary hit points for 1 minute.',
      resume_FR: 'Les alliés à 6 m ou moins gagnent des points de vie temporaires pendant 1 minute.',
    }),
  ]),
];
