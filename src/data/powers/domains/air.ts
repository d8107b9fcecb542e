import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, daily, defence, features, manyADay, namesake } from '../features';

/** What the Air domain and its subdomains give. */
export const airPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3689, nom_EN: 'Lightning Arc', nom_FR: 'Arc électrique', ...attack, ...manyADay, domaine: 64 },
  ]),
  ...features('Ext', [
    {
      id: 3690,
      nom_EN: 'Electricity Resistance',
      nom_FR: "Résistance à l'électricité",
      ...defence,
      domaine: 64,
      resume_EN: 'You resist the energy of your element, and are immune to it at level 20.',
      resume_FR: "Vous résistez à l'énergie de votre élément, et y êtes immunisé au niveau 20.",
    },
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 6252,
      ...namesake('Thundercloud', "Nuage d'orage", 'Cloud', 'Nuages'),
      ...attack,
      ...daily,
      domaine: 104,
      resume_EN:
        'A storm cloud that you can move conceals like fog, deafens and deals 2d6 electricity damage each round.',
      resume_FR:
        "Un nuage d'orage que vous déplacez camoufle comme une brume, assourdit et inflige 2d6 dégâts d'électricité par round.",
    }),
    told('txtMan', {
      id: 6253,
      nom_EN: 'Wind Blast',
      nom_FR: 'Souffle de vent',
      ...attack,
      ...manyADay,
      domaine: 105,
      resume_EN: 'A 30-foot line of wind bull rushes all who stand in it.',
      resume_FR: "Une ligne de vent de 9 m bouscule tous ceux qui s'y trouvent.",
    }),
  ]),
];
