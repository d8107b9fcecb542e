import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { daily, defence, features, manyADay } from '../features';

/** What the Community domain and its subdomains give. */
export const communityPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComb', {
      id: 3706,
      nom_EN: 'Calming Touch',
      nom_FR: 'Toucher apaisant',
      ...manyADay,
      domaine: 7,
      resume_EN: 'Your touch heals nonlethal damage and ends the fatigued, shaken and sickened conditions.',
      resume_FR: 'Votre contact soigne les dégâts non létaux et met fin aux états fatigué, secoué et fiévreux.',
    }),
  ]),
  ...features('Sur', [
    told('txtJS', {
      id: 3707,
      nom_EN: 'Unity',
      nom_FR: 'Unité',
      ...defence,
      ...daily,
      domaine: 7,
      resume_EN: 'Allies within 30 feet may use your save against an effect that targets you too.',
      resume_FR:
        'Les alliés à 9 m ou moins peuvent utiliser votre jet de sauvegarde contre un effet qui vous vise aussi.',
    }),
    told('txtComb', {
      id: 6271,
      nom_EN: 'Binding Ties',
      nom_FR: 'Liens familiaux',
      ...manyADay,
      domaine: 181,
      resume_EN: 'You take upon yourself one condition of an ally that you touch.',
      resume_FR: "Vous prenez sur vous un état préjudiciable d'un allié que vous touchez.",
    }),
    told('txtJS', {
      id: 6272,
      nom_EN: 'Guarded Hearth',
      nom_FR: 'Foyer protégé',
      ...daily,
      domaine: 182,
      resume_EN:
        'In an area that you ward, those you name add your Wisdom modifier (sacred) to saves and attack rolls.',
      resume_FR:
        'Dans une zone que vous protégez, ceux que vous désignez ajoutent votre modificateur de Sagesse (sacré) aux sauvegardes et aux attaques.',
    }),
    told('txtComb', {
      id: 8161,
      nom_EN: 'Synergistic Touch',
      nom_FR: 'Contact synergique',
      ...manyADay,
      domaine: 180,
      resume_EN: 'Your touch lends one of your teamwork feats.',
      resume_FR: "Votre contact prête un de vos dons d'équipe.",
    }),
  ]),
];
