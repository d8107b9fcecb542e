import type { PouvoirRow } from '../../../../model/pouvoir';
import { told } from '../../effects';
import { daily, features } from '../../features';
import { mystery } from './revelation-rows';

/** Revelations of the mystery of nature. */
export const natureRevelations: readonly PouvoirRow[] = [
  ...mystery(109, [
    told('txtJS', {
      id: 5087,
      nom_EN: 'Friend to the Animals',
      nom_FR: 'Ami des animaux',
      resume_EN:
        "You can learn all spells that summon nature's allies, and animals within 30 feet add your Charisma modifier to their saves.",
      resume_FR:
        "Vous pouvez apprendre tous les sorts de convocation d'alliés naturels, et les animaux à 9 m ou moins ajoutent votre modificateur de Charisme à leurs sauvegardes.",
    }),
    {
      id: 5088,
      nom_EN: 'Speak with Animals',
      nom_FR: 'Communication avec les animaux',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You talk with one kind of animal, and later with more.',
      resume_FR: "Vous parlez avec un type d'animal, puis avec d'autres.",
    },
    told('txtComb', {
      id: 5089,
      nom_EN: 'Undo Artifice',
      nom_FR: "Défaire l'artificiel",
      ...daily,
      niv_min_typ: 11,
      resume_EN: 'You turn an object that you touch back into its raw materials (Fortitude negates).',
      resume_FR: "Vous ramenez un objet touché à l'état de matières premières (Vigueur annule).",
    }),
    told('txtComp', {
      id: 5090,
      nom_EN: 'Natural Divination',
      nom_FR: 'Divination naturelle',
      ...daily,
      typ_ExtSurMag: 'Ext',
      resume_EN:
        'An omen read in 10 minutes gives the bonus on one save, +10 on one skill check or +4 on one initiative check within a day.',
      resume_FR:
        'Un présage lu en 10 minutes donne le bonus à une sauvegarde, +10 à un test de compétence ou +4 à une initiative dans la journée.',
    }),
    {
      id: 5091,
      nom_EN: 'Spirit of Nature',
      nom_FR: 'Esprit de la nature',
      resume_EN: 'Nature keeps you from dying, and later heals you.',
      resume_FR: 'La nature vous empêche de mourir, puis vous soigne.',
    },
    {
      id: 5092,
      nom_EN: 'Transcendental Bond',
      nom_FR: 'Lien transcendantal',
      ...daily,
      resume_EN: 'You speak with your allies over any distance.',
      resume_FR: 'Vous parlez à vos alliés à toute distance.',
    },
    {
      id: 5093,
      nom_EN: 'Bonded Mount',
      nom_FR: 'Monture fidèle',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You have an intelligent mount.',
      resume_FR: 'Vous avez une monture intelligente.',
    },
    {
      id: 5094,
      nom_EN: "Nature's Whispers",
      nom_FR: 'Murmures de la nature',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'Your Charisma protects you in place of your Dexterity.',
      resume_FR: 'Votre Charisme vous protège au lieu de votre Dextérité.',
    },
    told('txtComb', {
      id: 5095,
      nom_EN: 'Life Leach',
      nom_FR: 'Sangsue vitale',
      ...daily,
      niv_min_typ: 7,
      resume_EN: 'You drain a creature within 30 feet and gain the damage as temporary hit points (Fortitude half).',
      resume_FR:
        'Vous drainez une créature à 9 m ou moins et gagnez les dégâts en points de vie temporaires (Vigueur 1/2).',
    }),
    {
      id: 5096,
      nom_EN: 'Erosion Touch',
      nom_FR: 'Contact érosif',
      ...daily,
      resume_EN: 'Your touch wears away objects and constructs.',
      resume_FR: 'Votre contact érode objets et créatures artificielles.',
    },
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 5097,
      nom_EN: 'Final Revelation [Nature]',
      nom_FR: 'Révélation finale [Nature]',
      ...daily,
      domaine: 109,
      resume_EN: 'After 8 hours in a cocoon, you emerge healed, as a plant, an animal or a humanoid.',
      resume_FR: 'Après 8 heures dans un cocon, vous ressortez guéri, en plante, en animal ou en humanoïde.',
    }),
    {
      id: 5102,
      nom_EN: 'Transcendental Bond [Touch Spell]',
      nom_FR: 'Lien transcendantal [Sort de contact]',
      ...daily,
      domaine: 109,
      niv_min_typ: 10,
    },
  ]),
];
