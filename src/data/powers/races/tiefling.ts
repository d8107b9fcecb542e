/*
 * Builds the trait rows of race 13 as one flat array, standard traits before alternates. The
 * helpers of trait-rows stamp the race and type on each row, and standardTraits also marks its
 * rows with trait_de_base. An alternate refers to a standard row by id, so the two lists have to
 * be edited together.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { daily, defence, namesake } from '../features';
import { alternateTraits, standardTraits } from './trait-rows';

/**
 * All four alternates name 6794 in trait_remplace1, so each one costs the darkness power. Soul
 * Seer also names 6796 in trait_remplace2 and so costs Fiendish Sorcery as well. Maw or Claw is
 * one trait with two outcomes, stored as two rows with the option in brackets. Darkvision stores
 * its range in feet: vis_noi is 60, which the French summary gives as 18 m, at 0.3 m to the foot.
 * Fiendish Resistance needs three separate fields, one for each kind of damage.
 */
export const tieflingTraits: readonly PouvoirRow[] = [
  ...standardTraits(13, [
    {
      id: 6794,
      nom_EN: 'Spell-Like Ability [Tiefling]',
      nom_FR: 'Pouvoir magique [Tieffelin]',
      ...daily,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You can use darkness once per day.',
      resume_FR: 'Vous lancez ténèbres une fois par jour.',
    },
    {
      id: 6796,
      nom_EN: 'Fiendish Sorcery',
      nom_FR: 'Sorcellerie fiélonne',
      resume_EN: 'Your Charisma counts as 2 higher for sorcerer abilities of the Abyssal and Infernal bloodlines.',
      resume_FR:
        "Votre Charisme compte comme supérieur de 2 pour les pouvoirs d'ensorceleur des lignages abyssal et infernal.",
    },
    {
      id: 8233,
      ...namesake('Darkvision', 'Vision dans le noir', 'tiefling', 'tieffelin'),
      typ_ExtSurMag: 'Ext',
      ...gives({ vis_noi: 60 }),
      resume_EN: 'You see in the dark up to 60 feet.',
      resume_FR: "Vous voyez dans le noir jusqu'à 18 m.",
    },
    {
      id: 8234,
      ...namesake('Fiendish Resistance', 'Résistance fiélonne', 'tiefling', 'tieffelin'),
      ...defence,
      ...gives({ res_froid: 5, res_elec: 5, res_feu: 5 }),
      resume_EN: 'You resist 5 points of cold, electricity and fire damage.',
      resume_FR: "Vous résistez à 5 points de dégâts de froid, d'électricité et de feu.",
    },
    {
      id: 8235,
      ...namesake('Skilled', 'Doué', 'tiefling', 'tieffelin'),
      ...gives({ bluff_rac: 2, discretion_rac: 2 }),
      resume_EN: '+2 on Bluff and Stealth checks.',
      resume_FR: '+2 aux tests de Bluff et de Discrétion.',
    },
  ]),
  ...alternateTraits(13, [
    {
      id: 6789,
      nom_EN: 'Infernal Bastard',
      nom_FR: 'Bâtard infernal',
      trait_remplace1: 6794,
      resume_EN: 'You can use one cantrip at will in place of darkness.',
      resume_FR: 'Vous lancez un tour de magie à volonté au lieu de ténèbres.',
    },
    {
      id: 6798,
      nom_EN: 'Soul Seer',
      nom_FR: 'Voyant des âmes',
      trait_remplace1: 6794,
      trait_remplace2: 6796,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You can use deathwatch at will in place of darkness.',
      resume_FR: 'Vous lancez à volonté perception de la mort au lieu de ténèbres.',
    },
    {
      id: 6799,
      nom_EN: 'Maw or Claw [Maw]',
      nom_FR: 'Gueule ou griffes [Gueule]',
      trait_remplace1: 6794,
      resume_EN: 'You have a bite attack.',
      resume_FR: 'Vous avez une attaque de morsure.',
    },
    {
      id: 6804,
      nom_EN: 'Maw or Claw [Claw]',
      nom_FR: 'Gueule ou griffes [Griffes]',
      trait_remplace1: 6794,
      resume_EN: 'You have two claw attacks.',
      resume_FR: 'Vous avez deux attaques de griffes.',
    },
  ]),
];
