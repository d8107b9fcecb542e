import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, defence, features, manyADay } from '../features';

/** What the Water domain and its subdomains give. */
export const waterPowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 3714, nom_EN: 'Icicle', nom_FR: 'Trait de glace', ...attack, ...manyADay, domaine: 11 }]),
  ...features('Ext', [
    {
      id: 3715,
      nom_EN: 'Cold Resistance',
      nom_FR: 'Résistance au froid',
      ...defence,
      domaine: 11,
      resume_EN: 'You resist the energy of your element, and are immune to it at level 20.',
      resume_FR: "Vous résistez à l'énergie de votre élément, et y êtes immunisé au niveau 20.",
    },
  ]),
  ...features('Sur', [
    {
      id: 6328,
      nom_EN: 'Body of Ice',
      nom_FR: 'Corps de glace',
      ...defence,
      ...daily,
      domaine: 263,
      activation_utile: true,
      ...gives({ res_froid: 99, RD_tout: 5, txtRes: ['Fire - double damage', 'Feu - dégâts doublés'] }),
      resume_EN: 'You turn to ice: immune to cold, DR 5/-, but fire deals double damage.',
      resume_FR: 'Vous devenez de glace : immunité contre le froid, RD 5/-, mais le feu inflige le double de dégâts.',
    },
    told('txtMan', {
      id: 6329,
      nom_EN: 'Surge',
      nom_FR: 'Déferlante',
      ...attack,
      ...manyADay,
      domaine: 264,
      resume_EN: 'A wave bull rushes or drags one creature.',
      resume_FR: 'Une vague bouscule ou entraîne une créature.',
    }),
    told('txtComp', {
      id: 8192,
      nom_EN: 'Sift',
      nom_FR: 'Tri',
      domaine: 261,
      ...daily,
      resume_EN: 'You draw from a body of water an object of up to this worth.',
      resume_FR: "Vous tirez d'une étendue d'eau un objet de cette valeur au plus.",
    }),
    told('txtComb', {
      id: 8193,
      nom_EN: 'Go with the Flow',
      nom_FR: 'Suivre le courant',
      domaine: 262,
      ...manyADay,
      resume_EN: 'You soothe a creature, as by calm emotions.',
      resume_FR: 'Vous calmez une créature, comme avec apaisement des émotions.',
    }),
    told('txtComb', {
      id: 8194,
      nom_EN: 'Current Flow',
      nom_FR: 'Flot du courant',
      ...manyADay,
      domaine: 265,
      resume_EN: 'As a free action, you gain 10 feet of land or swim speed and the bonus on Swim.',
      resume_FR: 'Par une action libre, vous gagnez 3 m de vitesse au sol ou de nage et le bonus en Natation.',
    }),
  ]),
];
