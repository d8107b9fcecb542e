import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, daily, defence, features, manyADay, namesake } from '../features';

/** What the Fire domain and its subdomains give. */
export const firePowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 3718, nom_EN: 'Fire Bolt', nom_FR: 'Trait de feu', ...attack, ...manyADay, domaine: 13 }]),
  ...features('Ext', [
    {
      id: 3719,
      ...namesake('Fire Resistance', 'Résistance au feu', 'Fire', 'Feu'),
      ...defence,
      domaine: 13,
      resume_EN: 'You resist the energy of your element, and are immune to it at level 20.',
      resume_FR: "Vous résistez à l'énergie de votre élément, et y êtes immunisé au niveau 20.",
    },
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 6284,
      nom_EN: 'Wall of Ashes',
      nom_FR: 'Mur de cendres',
      ...attack,
      ...daily,
      domaine: 201,
      resume_EN:
        'A wall of ashes blocks sight, shows the invisible and blinds whoever crosses it for 1d4 rounds (Fortitude negates).',
      resume_FR:
        "Un mur de cendres bloque la vue, révèle l'invisible et aveugle 1d4 rounds quiconque le traverse (Vigueur annule).",
    }),
    told('txtComb', {
      id: 6285,
      nom_EN: 'Cloud of Smoke',
      nom_FR: 'Nuage de fumée',
      ...attack,
      ...manyADay,
      domaine: 202,
      resume_EN: 'A 5-foot cloud within 30 feet conceals, and gives those inside -2 on attack rolls and Perception.',
      resume_FR:
        "Un nuage de 1,5 m, à 9 m ou moins, camoufle et impose -2 aux attaques et en Perception à ceux qui s'y trouvent.",
    }),
    told('txtComb', {
      id: 8170,
      nom_EN: 'Call Fire',
      nom_FR: 'Appel du feu',
      ...attack,
      domaine: 200,
      ...manyADay,
      resume_EN: 'A fire within 60 feet leaps to you in a line and burns those in its way (Reflex negates).',
      resume_FR: "Un feu à 18 m ou moins bondit vers vous en ligne et brûle ceux qu'il croise (Réflexes annule).",
    }),
  ]),
];
