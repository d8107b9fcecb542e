import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, granting, told } from '../../effects';
import { daily, effects, features } from '../../features';
import { mystery } from './revelation-rows';

/** Revelations of the mystery of bones. */
export const bonesRevelations: readonly PouvoirRow[] = [
  ...mystery(110, [
    {
      id: 5103,
      nom_EN: 'Armor of Bones',
      nom_FR: "Armure d'os",
      ...daily,
      resume_EN: 'An armor of bones protects you, with DR 5/bludgeoning from level 13.',
      resume_FR: "Une armure d'os vous protège, avec RD 5/contondant à partir du niveau 13.",
      activation_utile: true,
      pouvoirs_ajoutes_actifs: '5114,',
    },
    {
      id: 5104,
      nom_EN: 'Undead Servitude',
      nom_FR: 'Asservir les morts-vivants',
      ...daily,
      resume_EN: 'You can command undead.',
      resume_FR: 'Vous pouvez contrôler les morts-vivants.',
      ...granting('56,1353,'),
    },
    told('txtSorts', {
      id: 5105,
      nom_EN: 'Bleeding Wounds',
      nom_FR: 'Blessures ouvertes',
      resume_EN:
        'Whoever takes negative energy damage from you also bleeds 1 point each round, and 1 more for every 5 levels that you have.',
      resume_FR:
        "Qui subit vos dégâts d'énergie négative saigne aussi de 1 point par round, plus 1 par tranche de 5 niveaux.",
    }),
    {
      id: 5106,
      nom_EN: "Death's Touch",
      nom_FR: 'Caresse de la mort',
      ...daily,
      resume_EN: 'Your touch wounds the living and heals undead.',
      resume_FR: 'Votre contact blesse les vivants et soigne les morts-vivants.',
    },
    {
      id: 5107,
      nom_EN: 'Near Death',
      nom_FR: 'Frôler la mort',
      resume_EN: 'You resist disease, poison and mental effects.',
      resume_FR: 'Vous résistez aux maladies, aux poisons et aux effets mentaux.',
    },
    {
      id: 5108,
      nom_EN: 'Spirit Walk',
      nom_FR: 'Promenade spirituelle',
      ...daily,
      niv_min_typ: 11,
      activation_utile: true,
      pouvoirs_ajoutes_actifs: '2674,',
      ...gives({ rend_intangible: true }),
      resume_EN: 'You become incorporeal and invisible for a short time.',
      resume_FR: 'Vous devenez intangible et invisible un court moment.',
    },
    {
      id: 5109,
      nom_EN: 'Raise the Dead',
      nom_FR: 'Relever les morts',
      ...daily,
      resume_EN: 'You call up undead servants for a short time.',
      resume_FR: 'Vous créez brièvement des serviteurs morts-vivants.',
    },
    told('txtJS', {
      id: 5110,
      nom_EN: 'Resist Life',
      nom_FR: 'Résistance à la vie',
      resume_EN: 'Positive and negative energy treat you like an undead.',
      resume_FR: 'Les énergies positive et négative vous traitent comme un mort-vivant.',
    }),
    {
      id: 5111,
      nom_EN: 'Soul Siphon',
      nom_FR: 'Siphon des âmes',
      ...daily,
      niv_min_typ: 7,
      resume_EN: 'You drain the life force of a creature.',
      resume_FR: "Vous drainez l'énergie vitale d'une créature.",
    },
    {
      id: 5112,
      nom_EN: 'Voice of the Grave',
      nom_FR: 'Voix de la tombe',
      ...daily,
      resume_EN: 'You speak with the dead.',
      resume_FR: 'Vous parlez avec les morts.',
    },
  ]),
  ...features('Sur', [
    told('txtCA', {
      id: 5113,
      nom_EN: 'Final Revelation [Bones]',
      nom_FR: 'Révélation finale [Os]',
      domaine: 110,
      resume_EN: 'You stabilize by yourself below 0 hit points.',
      resume_FR: 'Vous vous stabilisez de vous-même sous 0 point de vie.',
    }),
  ]),
  ...effects(
    'Sur',
    [
      {
        id: 5114,
        nom_EN: 'Armor of Bones',
        nom_FR: "Armure d'os",
        domaine: 110,
        resume_EN: 'An armor of bones protects you, with DR 5/bludgeoning from level 13.',
        resume_FR: "Une armure d'os vous protège, avec RD 5/contondant à partir du niveau 13.",
      },
    ],
    {
      type: 'revelation',
    },
  ),
];
