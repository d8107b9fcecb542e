import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives } from '../../effects';
import { daily, features, namesake } from '../../features';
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
      resume_EN: 'You grow wings of fire.',
      resume_FR: 'Des ailes de feu vous poussent.',
    },
    {
      id: 5075,
      nom_EN: 'Heat Aura',
      nom_FR: 'Aura de chaleur',
      ...daily,
      resume_EN: 'You give off a wave of heat.',
      resume_FR: 'Vous dégagez une vague de chaleur.',
    },
    {
      id: 5076,
      nom_EN: 'Touch of Flame',
      nom_FR: 'Contact enflammé',
      ...daily,
      resume_EN: 'Your touch burns.',
      resume_FR: 'Votre contact brûle.',
    },
    {
      id: 5077,
      nom_EN: 'Cinder Dance',
      nom_FR: 'Danse des cendres',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You are faster, and later unhindered by rough ground.',
      resume_FR: 'Vous êtes plus rapide, puis insensible aux terrains difficiles.',
    },
    {
      id: 5078,
      nom_EN: 'Form of Flame',
      nom_FR: 'Forme de flammes',
      ...daily,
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
    {
      id: 5082,
      nom_EN: 'Fire Breath',
      nom_FR: 'Souffle de feu',
      ...daily,
      resume_EN: 'You breathe fire.',
      resume_FR: 'Vous crachez du feu.',
    },
    {
      id: 5083,
      nom_EN: 'Firestorm',
      nom_FR: 'Tempête de feu',
      ...daily,
      niv_min_typ: 11,
      resume_EN: 'You call up a storm of fire.',
      resume_FR: 'Vous déclenchez une tempête de feu.',
    },
  ]),
  ...features('Sur', [
    { id: 5086, ...namesake('Heat Aura', 'Aura de chaleur', 'oracle', 'oracle'), domaine: 108 },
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
];
