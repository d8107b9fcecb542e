import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives } from '../../effects';
import { daily, effects, features } from '../../features';
import { mystery } from './revelation-rows';

/** Revelations of the mystery of lore. */
export const loreRevelations: readonly PouvoirRow[] = [
  ...mystery(112, [
    {
      id: 5136,
      nom_EN: 'Mental Acuity',
      nom_FR: 'Acuité mentale',
      niv_min_typ: 7,
      typ_ExtSurMag: 'Ext',
      resume_EN: 'Your Intelligence grows with your level.',
      resume_FR: 'Votre Intelligence augmente avec votre niveau.',
    },
    {
      id: 5137,
      nom_EN: 'Whirlwind Lesson',
      nom_FR: 'Apprentissage en coup de vent',
      resume_EN: 'You learn from magic books in no time.',
      resume_FR: "Vous assimilez les livres magiques en un clin d'œil.",
    },
    {
      id: 5138,
      nom_EN: 'Arcane Archivist',
      nom_FR: 'Archiviste des arcanes',
      ...daily,
      niv_min_typ: 11,
      resume_EN: "Once per day, you cast a spell from a wizard's book.",
      resume_FR: "Une fois par jour, vous lancez un sort tiré d'un grimoire.",
    },
    {
      id: 5139,
      nom_EN: 'Automatic Writing',
      nom_FR: 'Écriture automatique',
      ...daily,
      resume_EN: 'Your hand writes prophecies by itself.',
      resume_FR: "Votre main écrit d'elle-même des prophéties.",
    },
    {
      id: 5140,
      nom_EN: 'Brain Drain',
      nom_FR: 'Drain cérébral',
      ...daily,
      resume_EN: "You tear knowledge out of a creature's mind.",
      resume_FR: "Vous arrachez le savoir de l'esprit d'une créature.",
    },
    {
      id: 5141,
      nom_EN: 'Lore Keeper',
      nom_FR: 'Gardien du savoir',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'Your Knowledge skills follow your Charisma.',
      resume_FR: 'Vos compétences de Connaissances dépendent de votre Charisme.',
    },
    {
      id: 5142,
      nom_EN: 'Think on It',
      nom_FR: 'Réflexion',
      ...daily,
      typ_ExtSurMag: 'Ext',
      resume_EN: 'Once per day, you reroll a failed Knowledge check.',
      resume_FR: 'Une fois par jour, vous relancez un test de Connaissances raté.',
    },
    {
      id: 5143,
      nom_EN: 'Sidestep Secret',
      nom_FR: "Secret de l'esquive",
      resume_EN: 'Your Charisma helps you dodge in place of your Dexterity.',
      resume_FR: 'Votre Charisme vous aide à esquiver au lieu de votre Dextérité.',
    },
    {
      id: 5145,
      nom_EN: 'Focused Trance',
      nom_FR: 'Transe concentrée',
      ...daily,
      typ_ExtSurMag: 'Ext',
      resume_EN: 'A deep trance helps you with one Intelligence check.',
      resume_FR: "Une transe profonde vous aide à réussir un test d'Intelligence.",
    },
  ]),
  ...features('Sur', [
    {
      id: 8199,
      nom_EN: 'Final Revelation [Lore]',
      nom_FR: 'Révélation finale [Savoir]',
      ...gives({
        txtComp: [
          'Final Revelation [Lore] - you can take 20 on every Knowledge check, and use wish once per day',
          'Révélation finale [Savoir] - vous pouvez faire 20 à tout test de Connaissances, et lancer souhait une fois par jour',
        ],
      }),
      domaine: 112,
    },
  ]),
  ...effects('Ext', [{ id: 5147, nom_EN: 'Focused Trance', nom_FR: 'Transe concentrée' }], {
    type: 'revelation',
    domaine: 112,
  }),
];
