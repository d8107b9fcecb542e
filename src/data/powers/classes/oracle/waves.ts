import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { daily, effects, features } from '../../features';
import { mystery } from './revelation-rows';

/** Revelations of the mystery of waves. */
export const wavesRevelations: readonly PouvoirRow[] = [
  ...mystery(113, [
    {
      id: 5148,
      nom_EN: 'Ice Armor',
      nom_FR: 'Armure de glace',
      ...daily,
      activation_utile: true,
      variable_a_entrer: 'temperature',
      resume_EN: 'An armor of ice protects you, better in the cold and worse in the heat.',
      resume_FR: 'Une armure de glace vous protège, mieux par temps froid et moins bien par temps chaud.',
    },
    told('txtComb', {
      id: 5149,
      nom_EN: 'Blizzard',
      nom_FR: 'Blizzard',
      ...daily,
      niv_min_typ: 11,
      resume_EN:
        'Once per day, a blizzard blocks sight and deals cold damage to those inside each round (Reflex half).',
      resume_FR:
        "Une fois par jour, un blizzard bloque la vue et inflige à chaque round des dégâts de froid à ceux qui s'y trouvent (Réflexes 1/2).",
    }),
    {
      id: 5150,
      nom_EN: 'Wintry Touch',
      nom_FR: 'Caresse hivernale',
      ...daily,
      resume_EN: 'Your touch freezes.',
      resume_FR: 'Votre contact gèle.',
    },
    {
      id: 5151,
      nom_EN: 'Water Form',
      nom_FR: 'Forme aqueuse',
      niv_min_typ: 7,
      resume_EN: 'You turn into a water elemental.',
      resume_FR: "Vous vous changez en élémentaire d'eau.",
    },
    told('txtCA', {
      id: 5152,
      nom_EN: 'Fluid Nature',
      nom_FR: 'Forme fluide',
      typ_ExtSurMag: 'Ext',
      ...gives({ bousculade_DMD: 4, entrainement_DMD: 4, lutte_DMD: 4, repositionnement_DMD: 4, croc_en_jambe_DMD: 4 }),
      resume_EN: 'You are hard to seize or move, and foes take -4 to confirm critical hits against you.',
      resume_FR:
        'Vous êtes difficile à saisir ou à déplacer, et vos ennemis subissent -4 pour confirmer leurs critiques contre vous.',
    }),
    {
      id: 5153,
      nom_EN: 'Icy Skin',
      nom_FR: 'Peau glaciale',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You resist cold.',
      resume_FR: 'Vous résistez au froid.',
    },
    {
      id: 5154,
      nom_EN: 'Freezing Spells',
      nom_FR: 'Sorts givrants',
      resume_EN: 'Your cold spells slow their victims.',
      resume_FR: 'Vos sorts de froid ralentissent leurs victimes.',
    },
    {
      id: 5155,
      nom_EN: 'Punitive Transformation',
      nom_FR: 'Transformation punitive',
      niv_min_typ: 7,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You turn a foe into a harmless animal.',
      resume_FR: 'Vous changez un ennemi en animal inoffensif.',
    },
    {
      id: 5156,
      nom_EN: 'Water Sight',
      nom_FR: 'Vision aquatique',
      ...daily,
      resume_EN: 'You see through fog and scry in still water.',
      resume_FR: "Vous voyez à travers la brume et scrutez dans l'eau calme.",
    },
    told('txtComb', {
      id: 5157,
      nom_EN: 'Fluid Travel',
      nom_FR: 'Voyage fluide',
      ...daily,
      activation_utile: true,
      resume_EN: 'You walk on liquids. From level 7 you also swim and breathe water.',
      resume_FR: "Vous marchez sur les liquides. À partir du niveau 7, vous nagez et respirez aussi dans l'eau.",
    }),
  ]),
  ...features('Sur', [
    {
      id: 8200,
      nom_EN: 'Final Revelation [Waves]',
      nom_FR: 'Révélation finale [Vagues]',
      ...gives({
        txtSorts: [
          'Final Revelation [Waves] - cold and water spells can take Enlarge, Extend, Silent or Still Spell at no cost',
          "Révélation finale [Vagues] - vos sorts de froid et d'eau peuvent être étendus en portée ou en durée, silencieux ou statiques sans coût",
        ],
      }),
      domaine: 113,
    },
  ]),
  ...effects(
    'Sur',
    [
      told('txtComb', {
        id: 5159,
        nom_EN: 'Fluid Travel',
        nom_FR: 'Voyage fluide',
        domaine: 113,
        resume_EN: 'You walk on liquids. From level 7 you also swim and breathe water.',
        resume_FR: "Vous marchez sur les liquides. À partir du niveau 7, vous nagez et respirez aussi dans l'eau.",
      }),
    ],
    {
      type: 'revelation',
    },
  ),
];
