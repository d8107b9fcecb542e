/*
 * Lists the goblin racial traits as a fixed array under race number 12, standard ones first and
 * then the single alternate, with no generated rows.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { namesake } from '../features';
import { alternateTraits, standardTraits } from './trait-rows';

/**
 * Hard Head, Big Teeth names 8232, so taking the bite gives up +4 on both Ride and Stealth; keep
 * that id in step with Skilled. The 60 in `vis_noi` is in feet, which the French summary renders
 * as 18 m.
 */
export const goblinTraits: readonly PouvoirRow[] = [
  ...standardTraits(12, [
    {
      id: 6726,
      nom_EN: 'Weapon Familiarity [Goblin]',
      nom_FR: 'Armes familières [Gobelin]',
      resume_EN: 'Goblin weapons are martial weapons for you.',
      resume_FR: 'Les armes gobelines sont pour vous des armes de guerre.',
    },
    {
      id: 8231,
      ...namesake('Darkvision', 'Vision dans le noir', 'goblin', 'gobelin'),
      typ_ExtSurMag: 'Ext',
      ...gives({ vis_noi: 60 }),
      resume_EN: 'You see in the dark up to 60 feet.',
      resume_FR: "Vous voyez dans le noir jusqu'à 18 m.",
    },
    {
      id: 8232,
      ...namesake('Skilled', 'Doué', 'goblin', 'gobelin'),
      ...gives({ equitation_rac: 4, discretion_rac: 4 }),
      resume_EN: '+4 on Ride and Stealth checks.',
      resume_FR: "+4 aux tests d'Équitation et de Discrétion.",
    },
  ]),
  ...alternateTraits(12, [
    {
      id: 6723,
      nom_EN: 'Hard Head, Big Teeth',
      nom_FR: 'Tête dure, grandes dents',
      trait_remplace1: 8232,
      resume_EN: 'You have a bite attack.',
      resume_FR: 'Vous avez une attaque de morsure.',
    },
  ]),
];
