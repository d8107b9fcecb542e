import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, aura, daily, effects, features, manyADay } from '../features';

/** What the Madness domain and its subdomains give. */
export const madnessPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    {
      id: 3722,
      nom_EN: 'Vision of Madness',
      nom_FR: 'Vision de folie',
      ...attack,
      ...manyADay,
      activation_utile: true,
      variable_a_entrer: 'visMad',
      domaine: 15,
      resume_EN:
        'The creature that you touch gains a bonus to attack rolls, saves or skills, and the same penalty to the other two. Enter the bonus.',
      resume_FR:
        'La créature touchée gagne un bonus aux attaques, aux sauvegardes ou aux compétences, et le même malus aux deux autres. Indiquez le bonus.',
    },
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 3723,
      nom_EN: 'Aura of Madness',
      nom_FR: 'Aura de folie',
      ...aura,
      ...daily,
      domaine: 15,
      resume_EN: 'Foes within 30 feet are confused (Will negates).',
      resume_FR: 'Les ennemis à 9 m ou moins sont confus (Volonté annule).',
    }),
    { id: 6303, nom_EN: 'Fearful Touch', nom_FR: 'Contact effrayant', ...attack, ...manyADay, domaine: 226 },
    told('txtJS', {
      id: 6304,
      nom_EN: 'Insane Focus',
      nom_FR: 'Concentration démente',
      ...manyADay,
      domaine: 225,
      resume_EN:
        'The creature that you touch gains +4 against mind-affecting effects and cannot be confused for 1 minute, unless it fails such a save.',
      resume_FR:
        'La créature touchée gagne +4 contre les effets mentaux et ne peut être confuse pendant 1 minute, sauf si elle rate un tel jet.',
    }),
  ]),
  ...effects('Sur', [
    told('txtComb', {
      id: 3724,
      nom_EN: 'Aura of Madness',
      nom_FR: 'Aura de folie',
      resume_EN: 'Foes within 30 feet are confused (Will negates).',
      resume_FR: 'Les ennemis à 9 m ou moins sont confus (Volonté annule).',
    }),
    {
      id: 6305,
      nom_EN: 'Fearful Touch',
      nom_FR: 'Contact effrayant',
      variable_a_entrer: 'var',
      resume_EN: 'You lose any immunity to fear and take a penalty against it. Enter the penalty.',
      resume_FR: 'Vous perdez toute immunité contre la terreur et subissez un malus contre elle. Indiquez-le.',
    },
  ]),
];
