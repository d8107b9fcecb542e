/*
 * Builds the trait rows of race 15 when the module loads, standard traits first and then the
 * alternate one, as one flat list that index.ts spreads into traitsOfRaces. Each row joins shared
 * field sets, such as defence or daily, with its own id, names and summaries, and passes its rule
 * effects through gives. Bonuses that hold everywhere are numbers there, while those tied to a
 * situation are worded as English and French text pairs. The alternate trait finds the one it
 * replaces by id.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { daily, defence, namesake } from '../features';
import { alternateTraits, standardTraits } from './trait-rows';

/**
 * Skilled splits its Stealth bonus: discretion_rac gives 2 everywhere and the txtComp note adds 2
 * underground, which makes the +4 of the summary, so a change to one part must reach the others.
 * Hatred depends on the foe, so its +1 is worded in txtComb. Stonecunning hands gives an empty
 * object and the field name 'txtComp', so its +2 is not written here as a number. Stoneseer names
 * 7243, Svirfneblin Magic, in trait_remplace1, and the two ids must stay in step. Where a field
 * follows a spread, as 'Mag' follows daily, the later value wins.
 */
export const svirfneblinTraits: readonly PouvoirRow[] = [
  ...standardTraits(15, [
    {
      id: 7240,
      nom_EN: 'Hatred [Svirfneblin]',
      nom_FR: 'Haine [Svirfneblin]',
      attaque_spe: true,
      resume_EN: '+1 on attack rolls against reptilian and dwarven humanoids.',
      resume_FR: "+1 aux jets d'attaque contre les humanoïdes reptiliens et nains.",
      ...gives({
        txtComb: [
          'Hatred - +1 (racial) on attack rolls against reptilian humanoids and dwarves',
          "Haine - +1 (racial) aux jets d'attaque contre les humanoïdes reptiliens et les nains",
        ],
      }),
    },
    {
      id: 7242,
      nom_EN: 'Spell Resistance [Svirfneblin]',
      nom_FR: 'Résistance à la magie [Svirfneblin]',
      ...defence,
      resume_EN: 'Spell resistance 11 + your level.',
      resume_FR: 'Résistance à la magie de 11 + votre niveau.',
    },
    {
      id: 7243,
      nom_EN: 'Svirfneblin Magic',
      nom_FR: 'Magie svirfneblin',
      ...daily,
      typ_ExtSurMag: 'Mag',
      resume_EN:
        'You are always under nondetection and can use blindness/deafness, blur and disguise self once per day each.',
      resume_FR:
        'Vous êtes constamment protégé par antidétection et lancez cécité/surdité, flou et déguisement une fois par jour chacun.',
    },
    {
      id: 8236,
      ...namesake('Darkvision', 'Vision dans le noir', 'svirfneblin', 'svirfneblin'),
      typ_ExtSurMag: 'Ext',
      ...gives({ vis_noi: 120 }),
      resume_EN: 'You see in the dark up to 120 feet.',
      resume_FR: "Vous voyez dans le noir jusqu'à 36 m.",
    },
    {
      id: 8237,
      ...namesake('Low-Light Vision', 'Vision nocturne', 'svirfneblin', 'svirfneblin'),
      typ_ExtSurMag: 'Ext',
      ...gives({ vis_noc: 1 }),
      resume_EN: 'You see twice as far in dim light.',
      resume_FR: 'Vous voyez deux fois plus loin dans une faible lumière.',
    },
    {
      id: 8238,
      ...namesake('Defensive Training', 'Entraînement défensif', 'svirfneblin', 'svirfneblin'),
      ...defence,
      ...gives({ CA_esq: 2 }),
      resume_EN: '+2 dodge bonus to AC.',
      resume_FR: "Bonus d'esquive de +2 à la CA.",
    },
    {
      id: 8239,
      ...namesake('Fortunate', 'Chanceux', 'svirfneblin', 'svirfneblin'),
      ...defence,
      ...gives({ JS_aut: 2 }),
      resume_EN: '+2 on all saving throws.',
      resume_FR: '+2 à tous les jets de sauvegarde.',
    },
    {
      id: 8240,
      ...namesake('Skilled', 'Doué', 'svirfneblin', 'svirfneblin'),
      ...gives({
        discretion_rac: 2,
        artisanat_alchimie_rac: 2,
        perception_rac: 2,
        txtComp: ['Stealth - 2 higher underground', 'Discrétion - 2 de plus sous terre'],
      }),
      resume_EN: '+2 on Stealth, Craft (alchemy) and Perception checks; underground, +4 on Stealth checks.',
      resume_FR:
        "+2 aux tests de Discrétion, d'Artisanat (alchimie) et de Perception ; sous terre, +4 aux tests de Discrétion.",
    },
    {
      id: 8241,
      ...namesake('Stonecunning', 'Connaissance de la pierre', 'svirfneblin', 'svirfneblin'),
      ...gives({}, 'txtComp'),
      resume_EN: '+2 on Perception checks to notice unusual stonework.',
      resume_FR: '+2 aux tests de Perception pour remarquer une maçonnerie inhabituelle.',
    },
  ]),
  ...alternateTraits(15, [
    {
      id: 7245,
      nom_EN: 'Stoneseer',
      nom_FR: 'Voyant de la pierre',
      ...daily,
      trait_remplace1: 7243,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You use earth magic as if one level higher and can shape and question stone.',
      resume_FR:
        'Vous utilisez la magie de la terre comme avec un niveau de plus, et savez façonner et interroger la pierre.',
    },
  ]),
];
