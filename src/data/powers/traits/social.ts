import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { powers } from '../features';
import { trained } from './trained';

/** Traits from the company a character grew up in. */
export const socialTraits: readonly PouvoirRow[] = powers(
  { type: 'trait', type_de_trait: 'social', toujours_actif: true },
  [
    {
      id: 4276,
      nom_EN: 'Adopted',
      nom_FR: 'Adopté',
      resume_EN: 'You can take a trait of the race that raised you.',
      resume_FR: 'Vous pouvez prendre un trait de la race qui vous a élevé.',
    },
    {
      id: 4277,
      nom_EN: 'Bully',
      nom_FR: 'Petite brute',
      ...trained(1, 'intimidation'),
      resume_EN: '+1 on Intimidate checks, a class skill for you.',
      resume_FR: "+1 aux tests d'Intimidation, compétence de classe pour vous.",
    },
    {
      id: 4278,
      nom_EN: 'Canter',
      nom_FR: 'Argot',
      ...gives({
        txtComp: [
          'Sense Motive - +5 (trait) to intercept secret messages',
          'Psychologie - +5 (trait) pour intercepter des messages secrets',
        ],
      }),
      resume_EN: '+5 on Sense Motive checks to intercept secret messages.',
      resume_FR: '+5 aux tests de Psychologie pour intercepter des messages secrets.',
    },
    {
      id: 4279,
      nom_EN: 'Charming',
      nom_FR: 'Charmant',
      ...gives({
        txtComp: [
          'Bluff, Diplomacy - +1 (trait) on those whom you might attract',
          'Bluff, Diplomatie - +1 (trait) sur ceux que vous pourriez attirer',
        ],
        txtSorts: [
          'Language-dependent spell - DC +1 for those whom you might attract',
          'Sorts dépendant du langage - DD +1 pour ceux que vous pourriez attirer',
        ],
      }),
      resume_EN:
        '+1 on Bluff and Diplomacy checks, and to the DC of language-dependent spells, with those whom you might attract.',
      resume_FR:
        '+1 aux tests de Bluff et de Diplomatie, et au DD des sorts dépendant du langage, avec ceux que vous pourriez attirer.',
    },
    {
      id: 4280,
      nom_EN: 'Child of the Streets',
      nom_FR: 'Enfant des rues',
      ...trained(1, 'escamotage'),
      resume_EN: '+1 on Sleight of Hand checks, a class skill for you.',
      resume_FR: "+1 aux tests d'Escamotage, compétence de classe pour vous.",
    },
    {
      id: 4281,
      nom_EN: 'Fast-Talker',
      nom_FR: 'Baratineur',
      ...trained(1, 'bluff'),
      resume_EN: '+1 on Bluff checks, a class skill for you.',
      resume_FR: '+1 aux tests de Bluff, compétence de classe pour vous.',
    },
    {
      id: 4282,
      nom_EN: 'Natural-Born Leader',
      nom_FR: 'Leader-né',
      resume_EN: '+1 to your Leadership score; your followers gain +1 on saves against mind-affecting effects.',
      resume_FR:
        '+1 à votre valeur de Prestige ; ceux qui vous suivent gagnent +1 aux jets de sauvegarde contre les effets mentaux.',
    },
    {
      id: 4283,
      nom_EN: 'Poverty-Stricken',
      nom_FR: 'Miséreux',
      ...trained(1, 'survie'),
      resume_EN: '+1 on Survival checks, a class skill for you.',
      resume_FR: '+1 aux tests de Survie, compétence de classe pour vous.',
    },
    {
      id: 4284,
      nom_EN: 'Rich Parents',
      nom_FR: 'Parents riches',
      resume_EN: 'You start with 900 gold pieces.',
      resume_FR: "Vous commencez avec 900 pièces d'or.",
    },
    {
      id: 4285,
      nom_EN: 'Suspicious',
      nom_FR: 'Méfiant',
      ...trained(1, 'psychologie'),
      resume_EN: '+1 on Sense Motive checks, a class skill for you.',
      resume_FR: '+1 aux tests de Psychologie, compétence de classe pour vous.',
    },
    {
      id: 7825,
      nom_EN: 'Born to Command',
      nom_FR: 'Né pour commander',
      resume_EN: '+1 to your Leadership score.',
      resume_FR: '+1 à votre valeur de Prestige.',
    },
  ],
);
