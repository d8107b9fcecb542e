import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, lasting, told } from '../../effects';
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
      ...gives(lasting),
    },
    {
      id: 5137,
      nom_EN: 'Whirlwind Lesson',
      nom_FR: 'Apprentissage en coup de vent',
      resume_EN: 'You learn from magic books in no time.',
      resume_FR: "Vous assimilez les livres magiques en un clin d'œil.",
    },
    told('txtSorts', {
      id: 5138,
      nom_EN: 'Arcane Archivist',
      nom_FR: 'Archiviste profane',
      ...daily,
      niv_min_typ: 11,
      resume_EN: "Once per day, you cast a spell from a wizard's book with a slot one level higher. This erases it.",
      resume_FR:
        "Une fois par jour, vous lancez un sort d'un grimoire avec un emplacement d'un niveau de plus. Il s'efface alors.",
    }),
    {
      id: 5139,
      nom_EN: 'Automatic Writing',
      nom_FR: 'Écriture automatique',
      resume_EN: 'Your hand writes prophecies by itself.',
      resume_FR: "Votre main écrit d'elle-même des prophéties.",
    },
    told('txtComb', {
      id: 5140,
      nom_EN: 'Brain Drain',
      nom_FR: 'Fuite de cerveau',
      ...daily,
      resume_EN: 'You wound a mind within 100 feet, then make one Knowledge check with its bonus (Will negates).',
      resume_FR:
        'Vous blessez un esprit à 30 m ou moins, puis faites un test de Connaissances avec son bonus (Volonté annule).',
    }),
    {
      id: 5141,
      nom_EN: 'Lore Keeper',
      nom_FR: 'Gardien du savoir',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'Your Knowledge skills follow your Charisma.',
      resume_FR: 'Vos compétences de Connaissances dépendent de votre Charisme.',
    },
    told('txtComp', {
      id: 5142,
      nom_EN: 'Think on It',
      nom_FR: 'Réfléchis',
      ...daily,
      typ_ExtSurMag: 'Ext',
      resume_EN: 'Once per day, you retry a failed Knowledge check at +10 (competence).',
      resume_FR: 'Une fois par jour, vous refaites un test de Connaissances raté à +10 (compétence).',
    }),
    {
      id: 5143,
      nom_EN: 'Sidestep Secret',
      nom_FR: "Secret de l'esquive",
      resume_EN: 'Your Charisma helps you dodge in place of your Dexterity.',
      resume_FR: 'Votre Charisme vous aide à esquiver au lieu de votre Dextérité.',
    },
    told('txtComp', {
      id: 5145,
      nom_EN: 'Focused Trance',
      nom_FR: 'Transe concentrée',
      ...daily,
      typ_ExtSurMag: 'Ext',
      resume_EN: 'After a trance of 1d6 rounds, you gain +20 (circumstance) on one Intelligence-based skill check.',
      resume_FR:
        "Après une transe de 1d6 rounds, vous gagnez +20 (circonstances) à un test de compétence d'Intelligence.",
    }),
    told('txtSorts', {
      id: 8505,
      nom_EN: 'Spontaneous Symbology',
      nom_FR: 'Symbolisme spontané',
      niv_min_typ: 11,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You cast any symbol spell with a slot of its level, without knowing it.',
      resume_FR: 'Vous lancez tout sort de symbole avec un emplacement de son niveau, sans le connaître.',
    }),
  ]),
  ...features('Sur', [
    {
      id: 8199,
      nom_EN: 'Final Revelation [Lore]',
      nom_FR: 'Révélation finale [Savoir]',
      ...gives({
        txtComp: [
          'Final Revelation [Lore] - you can take 20 on every Knowledge check',
          'Révélation finale [Savoir] - vous pouvez faire 20 à tout test de Connaissances',
        ],
      }),
      domaine: 112,
    },
  ]),
  ...effects(
    'Ext',
    [
      {
        id: 5147,
        nom_EN: 'Focused Trance',
        nom_FR: 'Transe concentrée',
        resume_EN: 'In your trance you resist sonic effects and gazes.',
        resume_FR: 'En transe, vous résistez aux effets de son et aux regards.',
      },
    ],
    {
      type: 'revelation',
      domaine: 112,
    },
  ),
];
