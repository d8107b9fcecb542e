import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { daily, defence, namesake, powers } from '../features';
import { ofRace } from './of-race';

/** Traits of races beyond the core ones. */
export const traitsOfOtherRaces: readonly PouvoirRow[] = [
  // Orcs
  ...powers({ ...ofRace(8), trait_de_base: true }, [
    {
      id: 4422,
      ...namesake('Weapon Familiarity (Orcs)', 'Armes familières (orques)', 'orc', 'orque'),
      ...gives({ exp_armes: '51,58,' }),
      resume_EN: 'Proficient with greataxes and falchions; orc weapons are martial weapons for you.',
      resume_FR:
        'Formé au maniement des grandes haches et des cimeterres à deux mains ; les armes orques sont pour vous des armes de guerre.',
    },
  ]),
  ...powers(ofRace(8), [
    {
      id: 4423,
      nom_EN: 'Dayrunner',
      nom_FR: 'Coureur diurne',
      resume_EN: 'Bright light does not dazzle you, but you take -2 on ranged attack rolls.',
      resume_FR: "Une lumière vive ne vous éblouit pas, mais vous subissez -2 aux jets d'attaque à distance.",
    },
    {
      id: 4424,
      nom_EN: 'Feral',
      nom_FR: 'Féral',
      resume_EN: 'You grew up among beasts and start without a language.',
      resume_FR: 'Vous avez grandi parmi les bêtes et ne parlez aucune langue au départ.',
    },
  ]),
  // Aasimars; the heritage of some replaces both traits
  ...powers({ ...ofRace(9), trait_de_base: true }, [
    {
      id: 4491,
      ...namesake('Skilled', 'Doué', 'aasimar', 'aasimar'),
      ...gives({ diplomatie_rac: 2, perception_rac: 2 }),
      resume_EN: '+2 on Diplomacy and Perception checks.',
      resume_FR: '+2 aux tests de Diplomatie et de Perception.',
    },
    {
      id: 4492,
      ...namesake('Spell-Like Ability', 'Pouvoir magique', 'aasimar', 'aasimar'),
      ...daily,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You can use daylight once per day.',
      resume_FR: 'Vous lancez lumière du jour une fois par jour.',
    },
  ]),
  ...powers(ofRace(9), [
    {
      id: 8065,
      nom_EN: 'Skilled [Agathion-Blooded]',
      nom_FR: "Compétent [Sang d'agathion]",
      ...gives({ dressage_rac: 2, survie_rac: 2 }),
    },
    {
      id: 8066,
      nom_EN: 'Spell-Like Ability [Agathion-Blooded]',
      nom_FR: "Pouvoir magique [Sang d'agathion]",
      ...daily,
      typ_ExtSurMag: 'Mag',
    },
    {
      id: 8067,
      nom_EN: 'Skilled [Angel-Blooded]',
      nom_FR: "Compétent [Sang d'ange]",
      ...gives({ premiers_secours: 2, connaissances_plans_rac: 2 }),
    },
    {
      id: 8068,
      nom_EN: 'Spell-Like Ability [Angel-Blooded]',
      nom_FR: "Pouvoir magique [Sang d'ange]",
      ...daily,
      typ_ExtSurMag: 'Mag',
    },
    {
      id: 8069,
      nom_EN: 'Skilled [Archon-Blooded]',
      nom_FR: "Compétent [Sang d'archon]",
      ...gives({ intimidation_rac: 2, psychologie_rac: 2 }),
    },
    {
      id: 8070,
      nom_EN: 'Spell-Like Ability [Archon-Blooded]',
      nom_FR: "Pouvoir magique [Sang d'archon]",
      ...daily,
      typ_ExtSurMag: 'Mag',
    },
    {
      id: 8071,
      nom_EN: 'Skilled [Azata-Blooded]',
      nom_FR: "Compétent [Sang d'azata]",
      ...gives({ diplomatie_rac: 2, representation_chant: 2 }),
    },
    {
      id: 8072,
      nom_EN: 'Spell-Like Ability [Azata-Blooded]',
      nom_FR: "Pouvoir magique [Sang d'azata]",
      ...daily,
      typ_ExtSurMag: 'Mag',
    },
    {
      id: 8073,
      nom_EN: 'Skilled [Garuda-Blooded]',
      nom_FR: 'Compétent [Sang de garuda]',
      ...gives({ acrobaties_rac: 2, vol_rac: 2 }),
    },
    {
      id: 8074,
      nom_EN: 'Spell-Like Ability [Garuda-Blooded]',
      nom_FR: 'Pouvoir magique [Sang de garuda]',
      ...daily,
      typ_ExtSurMag: 'Mag',
    },
    {
      id: 8075,
      nom_EN: 'Skilled [Peri-Blooded]',
      nom_FR: 'Compétent [Sang de péri]',
      ...gives({ connaissances_plans_rac: 2, bluff_rac: 2 }),
    },
    {
      id: 8076,
      nom_EN: 'Spell-Like Ability [Peri-Blooded]',
      nom_FR: 'Pouvoir magique [Sang de péri]',
      ...daily,
      typ_ExtSurMag: 'Mag',
    },
  ]),
  // Drow
  ...powers({ ...ofRace(10), trait_de_base: true }, [
    {
      id: 4755,
      ...namesake('Spell Resistance', 'Résistance à la magie', 'drow', 'drow'),
      ...defence,
      resume_EN: 'Spell resistance 6 + your level.',
      resume_FR: 'Résistance à la magie de 6 + votre niveau.',
    },
    {
      id: 4756,
      ...namesake('Spell-Like Abilities', 'Pouvoirs magiques', 'drow', 'drow'),
      ...daily,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You can use dancing lights, darkness and faerie fire once per day each.',
      resume_FR: 'Vous lancez lumières dansantes, ténèbres et lueur féerique une fois par jour chacun.',
    },
  ]),
  ...powers(ofRace(14), [
    {
      id: 4759,
      ...namesake('Spell-Like Abilities', 'Pouvoirs magiques', 'drow noble', 'drow noble'),
      ...daily,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You have more spell-like abilities, and use them more often.',
      resume_FR: 'Vous avez plus de pouvoirs magiques, que vous utilisez plus souvent.',
    },
    {
      id: 4760,
      ...namesake('Spell Resistance', 'Résistance à la magie', 'drow noble', 'drow noble'),
      ...defence,
      resume_EN: 'Spell resistance 11 + your level.',
      resume_FR: 'Résistance à la magie de 11 + votre niveau.',
    },
  ]),
  // Duergar
  ...powers({ ...ofRace(11), trait_de_base: true }, [
    {
      id: 4769,
      ...namesake('Spell-Like Abilities', 'Pouvoirs magiques', 'duergar', 'duergar'),
      ...daily,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You can use enlarge person and invisibility on yourself once per day each.',
      resume_FR: 'Vous lancez agrandissement et invisibilité sur vous-même une fois par jour chacun.',
    },
  ]),
  // Goblins
  ...powers({ ...ofRace(12), trait_de_base: true }, [
    {
      id: 6726,
      nom_EN: 'Weapon Familiarity [Goblin]',
      nom_FR: 'Armes familières [Gobelin]',
      resume_EN: 'Goblin weapons are martial weapons for you.',
      resume_FR: 'Les armes gobelines sont pour vous des armes de guerre.',
    },
  ]),
  ...powers(ofRace(12), [
    {
      id: 6723,
      nom_EN: 'Hard Head, Big Teeth',
      nom_FR: 'Tête dure, grandes dents',
      resume_EN: 'You have a bite attack.',
      resume_FR: 'Vous avez une attaque de morsure.',
    },
  ]),
  // Tieflings
  ...powers({ ...ofRace(13), trait_de_base: true }, [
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
  ]),
  ...powers(ofRace(13), [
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
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You can use deathwatch at will in place of darkness.',
      resume_FR: 'Vous lancez à volonté reconnaissance de la vie et de la mort au lieu de ténèbres.',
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
  // Svirfneblin
  ...powers({ ...ofRace(15), trait_de_base: true }, [
    {
      id: 7240,
      nom_EN: 'Hatred [Svirfneblin]',
      nom_FR: 'Haine [Svirfneblin]',
      resume_EN: '+1 on attack rolls against reptilian and dwarven humanoids.',
      resume_FR: "+1 aux jets d'attaque contre les humanoïdes reptiliens et nains.",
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
  ]),
  ...powers(ofRace(15), [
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
  // Tengu
  ...powers({ ...ofRace(16), trait_de_base: true }, [
    {
      id: 7254,
      nom_EN: 'Gifted Linguist',
      nom_FR: 'Linguiste doué',
      resume_EN: 'Each rank in Linguistics teaches you two languages.',
      resume_FR: 'Chaque rang en Linguistique vous apprend deux langues.',
    },
    {
      id: 7256,
      nom_EN: 'Natural Weapon [Tengu]',
      nom_FR: 'Arme naturelle [Tengu]',
      resume_EN: 'You have a bite attack.',
      resume_FR: 'Vous avez une attaque de morsure.',
    },
  ]),
  ...powers(ofRace(16), [
    {
      id: 7257,
      nom_EN: 'Claw Attack',
      nom_FR: 'Attaque de griffes',
      resume_EN: 'You have two claw attacks, which count as Improved Unarmed Strike.',
      resume_FR: 'Vous avez deux attaques de griffes, qui comptent comme Science du combat à mains nues.',
    },
  ]),
];
