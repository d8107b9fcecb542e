/*
 * Builds the trait rows of race 16, with standard traits first and then the alternate that can
 * take the place of one of them. Both lists go through the helpers of trait-rows, which add the
 * race number and type, so the rows hold just what is particular to them. The result is one flat
 * array, made once when the module loads.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { namesake } from '../features';
import { alternateTraits, standardTraits } from './trait-rows';

/**
 * Claw Attack names 8244, so taking it gives up Swordtrained; that id must stay in step in both
 * rows. The weapon numbers in exp_armes form one string with a comma after each number, the last
 * included.
 */
export const tenguTraits: readonly PouvoirRow[] = [
  ...standardTraits(16, [
    {
      id: 7254,
      nom_EN: 'Gifted Linguist',
      nom_FR: 'Linguiste doué',
      ...gives({ linguistique_rac: 4 }),
      resume_EN: '+4 on Linguistics checks, and each rank in Linguistics teaches you two languages.',
      resume_FR: '+4 aux tests de Linguistique, et chaque rang en Linguistique vous apprend deux langues.',
    },
    {
      id: 7256,
      nom_EN: 'Natural Weapon [Tengu]',
      nom_FR: 'Arme naturelle [Tengu]',
      resume_EN: 'You have a bite attack.',
      resume_FR: 'Vous avez une attaque de morsure.',
    },
    {
      id: 8242,
      ...namesake('Low-Light Vision', 'Vision nocturne', 'tengu', 'tengu'),
      typ_ExtSurMag: 'Ext',
      ...gives({ vis_noc: 1 }),
      resume_EN: 'You see twice as far in dim light.',
      resume_FR: 'Vous voyez deux fois plus loin dans une faible lumière.',
    },
    {
      id: 8243,
      ...namesake('Sneaky', 'Furtif', 'tengu', 'tengu'),
      ...gives({ perception_rac: 2, discretion_rac: 2 }),
      resume_EN: '+2 on Perception and Stealth checks.',
      resume_FR: '+2 aux tests de Perception et de Discrétion.',
    },
    {
      id: 8244,
      ...namesake('Swordtrained', 'Formé aux épées', 'tengu', 'tengu'),
      ...gives({ exp_armes: '5,6,28,31,39,42,47,51,54,76,83,87,' }),
      resume_EN: 'Proficient with all swords.',
      resume_FR: 'Formé au maniement de toutes les épées.',
    },
  ]),
  ...alternateTraits(16, [
    {
      id: 7257,
      nom_EN: 'Claw Attack',
      nom_FR: 'Attaque de griffes',
      trait_remplace1: 8244,
      resume_EN: 'You have two claw attacks, which count as Improved Unarmed Strike.',
      resume_FR: 'Vous avez deux attaques de griffes, qui comptent comme Science du combat à mains nues.',
    },
  ]),
];
