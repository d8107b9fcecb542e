import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { daily, defence, effects, features } from '../../features';
import { mystery } from './revelation-rows';

/** Revelations of the mystery of heavens. */
export const heavensRevelations: readonly PouvoirRow[] = [
  ...mystery(107, [
    {
      id: 5062,
      nom_EN: 'Lure of the Heavens',
      nom_FR: 'Appel des cieux',
      ...daily,
      resume_EN: 'You hover above the ground, and later fly.',
      resume_FR: 'Vous flottez au-dessus du sol, puis volez.',
    },
    {
      id: 5063,
      nom_EN: 'Star Chart',
      nom_FR: 'Carte stellaire',
      niv_min_typ: 7,
      resume_EN: 'Once per day, the stars answer your questions.',
      resume_FR: 'Une fois par jour, les étoiles répondent à vos questions.',
    },
    told('txtSorts', {
      id: 5064,
      nom_EN: 'Guiding Star',
      nom_FR: 'Étoile du berger',
      ...daily,
      resume_EN:
        'Under the night sky, you add your Charisma to Wisdom checks, and once a night empower, extend, silence or still a spell for free.',
      resume_FR:
        'Sous le ciel nocturne, vous ajoutez votre Charisme aux tests de Sagesse et, une fois par nuit, un sort gagne sans coût en effet ou en durée, ou devient silencieux ou statique.',
    }),
    {
      id: 5065,
      nom_EN: 'Dweller in Darkness',
      nom_FR: 'Habitant des ténèbres',
      ...daily,
      niv_min_typ: 11,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'Once per day, you call up a horror out of the dark.',
      resume_FR: 'Une fois par jour, vous appelez une horreur des ténèbres.',
    },
    {
      id: 5066,
      nom_EN: 'Mantle of Moonlight',
      nom_FR: 'Manteau lunaire',
      ...daily,
      resume_EN: 'You ward off lycanthropy and can force lycanthropes to change.',
      resume_FR: 'Vous êtes protégé de la lycanthropie et faites changer de forme les lycanthropes.',
      ...gives({ imm_lycanthropie: true }),
    },
    {
      id: 5067,
      nom_EN: 'Coat of Many Stars',
      nom_FR: 'Manteau stellaire',
      ...daily,
      activation_utile: true,
      resume_EN: 'You call up a protective coat of stars.',
      resume_FR: 'Vous créez un manteau stellaire protecteur.',
    },
    told('txtSorts', {
      id: 5068,
      nom_EN: 'Awesome Display',
      nom_FR: 'Merveilleuse démonstration',
      resume_EN: 'Against your patterns, creatures count your Charisma modifier fewer Hit Dice.',
      resume_FR: 'Contre vos mirages, les créatures retranchent votre modificateur de Charisme de leurs DV.',
    }),
    told('txtComb', {
      id: 5069,
      nom_EN: 'Spray of Shooting Stars',
      nom_FR: "Pluie d'étoiles filantes",
      ...daily,
      resume_EN: 'Stars burst in a 5-foot radius within 60 feet and deal fire damage (Reflex half).',
      resume_FR:
        'Des étoiles explosent dans un rayon de 1,5 m, à 18 m ou moins, et infligent des dégâts de feu (Réflexes 1/2).',
    }),
    {
      id: 5070,
      nom_EN: 'Interstellar Void',
      nom_FR: 'Vide interstellaire',
      ...daily,
      resume_EN: 'You call up the cold void between the stars.',
      resume_FR: 'Vous invoquez le vide glacé entre les étoiles.',
    },
    told('txtComb', {
      id: 5071,
      nom_EN: 'Moonlight Bridge',
      nom_FR: 'Pont lunaire',
      ...daily,
      resume_EN: 'You call up a bridge of moonlight, 10 feet wide, that lasts until you have crossed it or for a day.',
      resume_FR: "Vous créez un pont lunaire, large de 3 m, qui dure jusqu'à votre passage ou une journée.",
    }),
  ]),
  ...features('Ext', [
    told('txtCA', {
      id: 5072,
      nom_EN: 'Final Revelation [Heavens]',
      nom_FR: 'Révélation finale [Cieux]',
      ...defence,
      domaine: 107,
      ...gives({ imm_terreur: true }),
      resume_EN:
        'You stabilize by yourself, confirm all your critical hits, and are reborn three days after your death.',
      resume_FR:
        'Vous vous stabilisez de vous-même, confirmez tous vos critiques et renaissez trois jours après votre mort.',
    }),
  ]),
  ...effects(
    'Sur',
    [
      {
        id: 5073,
        nom_EN: 'Guiding Star',
        nom_FR: 'Étoile du berger',
        domaine: 107,
        resume_EN: 'You add your Charisma modifier to checks of Wisdom.',
        resume_FR: 'Vous ajoutez votre modificateur de Charisme aux tests de Sagesse.',
      },
    ],
    {
      type: 'revelation',
    },
  ),
];
