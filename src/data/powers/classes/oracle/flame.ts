import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { daily, effects, features } from '../../features';
import { mystery } from './revelation-rows';

/** Revelations of the mystery of flame. */
export const flameRevelations: readonly PouvoirRow[] = [
  ...mystery(108, [
    {
      id: 5074,
      nom_EN: 'Wings of Fire',
      nom_FR: 'Ailes de feu',
      ...daily,
      activation_utile: true,
      niv_min_typ: 7,
      ...gives({ VD_vol_change: 60, vol_man: 3 }),
      resume_EN: 'Wings of fire let you fly at 60 feet.',
      resume_FR: 'Des ailes de feu vous font voler à 18 m.',
    },
    told('txtComb', {
      id: 5075,
      nom_EN: 'Heat Aura',
      nom_FR: 'Aura brûlante',
      ...daily,
      resume_EN: 'As a swift action, you burn all within 10 feet (Reflex half) and have 20% concealment for 1 round.',
      resume_FR:
        'Par une action rapide, vous brûlez tout le monde à 3 m ou moins (Réflexes 1/2) et avez un camouflage de 20% pendant 1 round.',
    }),
    {
      id: 5076,
      nom_EN: 'Touch of Flame',
      nom_FR: 'Caresse des flammes',
      ...daily,
      resume_EN: 'Your touch burns.',
      resume_FR: 'Votre contact brûle.',
    },
    {
      id: 5077,
      nom_EN: 'Cinder Dance',
      nom_FR: 'Danse des braises',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You are faster, and later unhindered by rough ground.',
      resume_FR: 'Vous êtes plus rapide, puis insensible aux terrains difficiles.',
      ...gives({ VD_aut: 10 }),
      conditions: 'sanpou:1189,//',
      cond_EN: 'Not lame',
      cond_FR: 'Ne pas être boiteux',
    },
    {
      id: 5078,
      nom_EN: 'Form of Flame',
      nom_FR: 'Forme de flammes',
      niv_min_typ: 7,
      resume_EN: 'You turn into a fire elemental.',
      resume_FR: 'Vous vous changez en élémentaire de feu.',
    },
    {
      id: 5079,
      nom_EN: 'Burning Magic',
      nom_FR: 'Magie brûlante',
      resume_EN: 'Victims of your fire spells catch fire.',
      resume_FR: "Les victimes de vos sorts de feu s'enflamment.",
    },
    {
      id: 5080,
      nom_EN: 'Molten Skin',
      nom_FR: 'Peau en fusion',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You resist fire.',
      resume_FR: 'Vous résistez au feu.',
    },
    {
      id: 5081,
      nom_EN: 'Gaze of Flames',
      nom_FR: 'Regard de braise',
      ...daily,
      resume_EN: 'You see through flames and smoke.',
      resume_FR: 'Vous voyez à travers flammes et fumée.',
    },
    told('txtComb', {
      id: 5082,
      nom_EN: 'Fire Breath',
      nom_FR: 'Souffle de feu',
      ...daily,
      resume_EN: 'You breathe a 15-foot cone of fire (Reflex half).',
      resume_FR: 'Vous soufflez un cône de feu de 4,5 m (Réflexes 1/2).',
    }),
    told('txtComb', {
      id: 5083,
      nom_EN: 'Firestorm',
      nom_FR: 'Tempête de feu',
      ...daily,
      niv_min_typ: 11,
      resume_EN: 'Once per day, a storm of fire burns those inside each round (Reflex half).',
      resume_FR: "Une fois par jour, une tempête de feu brûle à chaque round ceux qui s'y trouvent (Réflexes 1/2).",
    }),
  ]),
  ...features('Sur', [
    {
      id: 8197,
      nom_EN: 'Final Revelation [Flame]',
      nom_FR: 'Révélation finale [Flammes]',
      ...gives({
        txtSorts: [
          'Final Revelation [Flame] - fire spells can take Enlarge, Extend, Silent or Still Spell at no cost',
          'Révélation finale [Flammes] - vos sorts de feu peuvent être étendus en portée ou en durée, silencieux ou statiques sans coût',
        ],
      }),
      domaine: 108,
    },
  ]),
  ...effects('Sur', [
    told('txtCA', {
      id: 5086,
      nom_EN: 'Heat Aura',
      nom_FR: 'Aura brûlante',
      domaine: 108,
      resume_EN: 'The wavering air gives you 20% concealment.',
      resume_FR: "L'air qui tremble vous donne un camouflage de 20%.",
    }),
  ]),
];
