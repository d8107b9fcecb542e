import type { PouvoirRow } from '../../../../model/pouvoir';
import { daily, features } from '../../features';
import { mystery } from './revelation-rows';

/** Revelations of the mystery of nature. */
export const natureRevelations: readonly PouvoirRow[] = [
  ...mystery(109, [
    {
      id: 5087,
      nom_EN: 'Friend to the Animals',
      nom_FR: 'Ami des animaux',
      resume_EN: "You know all spells that summon nature's allies.",
      resume_FR: "Vous connaissez tous les sorts de convocation d'alliés naturels.",
    },
    {
      id: 5088,
      nom_EN: 'Speak with Animals',
      nom_FR: 'Communication avec les animaux',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You talk with one kind of animal, and later with more.',
      resume_FR: "Vous parlez avec un type d'animal, puis avec d'autres.",
    },
    {
      id: 5089,
      nom_EN: 'Undo Artifice',
      nom_FR: "Défaire l'artifice",
      ...daily,
      resume_EN: 'You turn objects back into their raw materials.',
      resume_FR: "Vous ramenez des objets à l'état de matières premières.",
    },
    {
      id: 5090,
      nom_EN: 'Natural Divination',
      nom_FR: 'Divination naturelle',
      ...daily,
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You read omens in nature that help later rolls.',
      resume_FR: 'Vous lisez dans la nature des présages utiles à de futurs jets.',
    },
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
      nom_FR: 'Monture liée',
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
    {
      id: 5095,
      nom_EN: 'Life Leach',
      nom_FR: 'Sangsue de vie',
      ...daily,
      niv_min_typ: 7,
      resume_EN: "You drain a creature's life to strengthen yours.",
      resume_FR: "Vous drainez la vie d'une créature pour renforcer la vôtre.",
    },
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
    { id: 5097, nom_EN: 'Final Revelation [Nature]', nom_FR: 'Révélation finale [Nature]', ...daily, domaine: 109 },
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
