import type { PouvoirRow } from '../../../../model/pouvoir';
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
      nom_FR: 'Carte des étoiles',
      ...daily,
      resume_EN: 'Once per week, the stars answer your questions.',
      resume_FR: 'Une fois par semaine, les étoiles répondent à vos questions.',
    },
    {
      id: 5064,
      nom_EN: 'Guiding Star',
      nom_FR: 'Étoile du guide',
      ...daily,
      resume_EN: 'Under the night sky, your Charisma helps your Wisdom skills.',
      resume_FR: 'Sous le ciel nocturne, votre Charisme aide vos compétences de Sagesse.',
    },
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
    },
    {
      id: 5067,
      nom_EN: 'Coat of Many Stars',
      nom_FR: "Manteau d'étoiles",
      ...daily,
      activation_utile: true,
      resume_EN: 'You call up a protective coat of stars.',
      resume_FR: "Vous créez un manteau d'étoiles protecteur.",
    },
    {
      id: 5068,
      nom_EN: 'Awesome Display',
      nom_FR: 'Spectacle impressionnant',
      resume_EN: 'Your colourful illusions work on stronger creatures.',
      resume_FR: 'Vos illusions colorées agissent sur des créatures plus puissantes.',
    },
    {
      id: 5069,
      nom_EN: 'Spray of Shooting Stars',
      nom_FR: "Pluie d'étoiles filantes",
      ...daily,
      resume_EN: 'You call down exploding stars.',
      resume_FR: 'Vous faites tomber des étoiles qui explosent.',
    },
    {
      id: 5070,
      nom_EN: 'Interstellar Void',
      nom_FR: 'Vide interstellaire',
      ...daily,
      resume_EN: 'You call up the cold void between the stars.',
      resume_FR: 'Vous invoquez le vide glacé entre les étoiles.',
    },
    {
      id: 5071,
      nom_EN: 'Moonlight Bridge',
      nom_FR: 'Pont de lumière lunaire',
      ...daily,
      resume_EN: 'You call up a bridge of moonlight.',
      resume_FR: 'Vous créez un pont de lumière lunaire.',
    },
  ]),
  ...features('Ext', [
    { id: 5072, nom_EN: 'Final Revelation [Heavens]', nom_FR: 'Révélation finale [Cieux]', ...defence, domaine: 107 },
  ]),
  ...effects('Sur', [{ id: 5073, nom_EN: 'Guiding Star', nom_FR: 'Étoile du guide', domaine: 107 }], {
    type: 'revelation',
  }),
];
