import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { daily, defence, namesake, powers, weakness } from '../features';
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
    {
      id: 8216,
      ...namesake('Darkvision', 'Vision dans le noir', 'orc', 'orque'),
      ...gives({ vis_noi: 60 }),
      resume_EN: 'You see in the dark up to 60 feet.',
      resume_FR: "Vous voyez dans le noir jusqu'à 18 m.",
    },
    {
      id: 8217,
      ...namesake('Light Sensitivity', 'Sensibilité à la lumière', 'orc', 'orque'),
      ...weakness,
      ...gives({
        txtComb: [
          'Light Sensitivity - you are dazzled in bright light',
          'Sensibilité à la lumière - une lumière vive vous éblouit',
        ],
      }),
      resume_EN: 'You are dazzled in bright light.',
      resume_FR: 'Une lumière vive vous éblouit.',
    },
    {
      id: 8218,
      ...namesake('Ferocity', 'Férocité', 'orc', 'orque'),
      ...defence,
      ...gives({
        txtComb: [
          'Ferocity - below 0 hit points you can go on, staggered, and lose 1 hit point a round',
          'Férocité - sous 0 point de vie, vous continuez, chancelant, et perdez 1 point de vie par round',
        ],
      }),
      resume_EN: 'You fight on below 0 hit points.',
      resume_FR: 'Vous combattez encore sous 0 point de vie.',
    },
  ]),
  ...powers(ofRace(8), [
    {
      id: 4423,
      nom_EN: 'Dayrunner',
      nom_FR: 'Coureur diurne',
      trait_remplace1: 8217,
      resume_EN: 'Bright light does not dazzle you, but you take -2 on ranged attack rolls.',
      resume_FR: "Une lumière vive ne vous éblouit pas, mais vous subissez -2 aux jets d'attaque à distance.",
    },
    {
      id: 4424,
      nom_EN: 'Feral',
      nom_FR: 'Féral',
      trait_remplace1: 4422,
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
    {
      id: 8219,
      ...namesake('Darkvision', 'Vision dans le noir', 'aasimar', 'aasimar'),
      ...gives({ vis_noi: 60 }),
      resume_EN: 'You see in the dark up to 60 feet.',
      resume_FR: "Vous voyez dans le noir jusqu'à 18 m.",
    },
    {
      id: 8220,
      ...namesake('Celestial Resistance', 'Résistance céleste', 'aasimar', 'aasimar'),
      ...defence,
      ...gives({ res_acide: 5, res_froid: 5, res_elec: 5 }),
      resume_EN: 'You resist 5 points of acid, cold and electricity damage.',
      resume_FR: "Vous résistez à 5 points de dégâts d'acide, de froid et d'électricité.",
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
    {
      id: 8221,
      ...namesake('Darkvision', 'Vision dans le noir', 'drow', 'drow'),
      ...gives({ vis_noi: 120 }),
      resume_EN: 'You see in the dark up to 120 feet.',
      resume_FR: "Vous voyez dans le noir jusqu'à 36 m.",
    },
    {
      id: 8222,
      ...namesake('Light Blindness', 'Aveuglement à la lumière', 'drow', 'drow'),
      ...weakness,
      ...gives({
        txtComb: [
          'Light Blindness - sudden bright light blinds you for 1 round, and dazzles you as long as it lasts',
          "Aveuglement à la lumière - une lumière vive soudaine vous aveugle 1 round, puis vous éblouit tant qu'elle dure",
        ],
      }),
      resume_EN: 'Sudden bright light blinds you.',
      resume_FR: 'Une lumière vive soudaine vous aveugle.',
    },
    {
      id: 8223,
      ...namesake('Keen Senses', 'Sens aiguisés', 'drow', 'drow'),
      ...gives({ perception_rac: 2 }),
      resume_EN: '+2 on Perception checks.',
      resume_FR: '+2 aux tests de Perception.',
    },
    {
      id: 8224,
      ...namesake('Drow Immunities', 'Immunités des drows', 'drow', 'drow'),
      ...defence,
      ...gives({ imm_sommeil: true, txtJS: ['Enchantments - +2 (racial)', 'Enchantements - +2 (racial)'] }),
      resume_EN: 'You are immune to magical sleep, with +2 on saves against enchantments.',
      resume_FR:
        'Vous êtes immunisé contre le sommeil magique, avec +2 aux jets de sauvegarde contre les enchantements.',
    },
    {
      id: 8225,
      ...namesake('Poison Use', 'Utilisation du poison', 'drow', 'drow'),
      resume_EN: 'You never poison yourself by accident.',
      resume_FR: 'Vous ne vous empoisonnez jamais par accident.',
    },
    {
      id: 8226,
      ...namesake('Weapon Familiarity', 'Armes familières', 'drow', 'drow'),
      ...gives({ exp_armes: '91,47,28,' }),
      resume_EN: 'Proficient with hand crossbows, rapiers and short swords.',
      resume_FR: 'Formé au maniement des arbalètes de poing, des rapières et des épées courtes.',
    },
  ]),
  // Noble drow
  ...powers({ ...ofRace(14), trait_de_base: true }, [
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
    {
      id: 8227,
      ...namesake('Darkvision', 'Vision dans le noir', 'duergar', 'duergar'),
      ...gives({ vis_noi: 120 }),
      resume_EN: 'You see in the dark up to 120 feet.',
      resume_FR: "Vous voyez dans le noir jusqu'à 36 m.",
    },
    {
      id: 8228,
      ...namesake('Light Sensitivity', 'Sensibilité à la lumière', 'duergar', 'duergar'),
      ...weakness,
      ...gives({
        txtComb: [
          'Light Sensitivity - you are dazzled in bright light',
          'Sensibilité à la lumière - une lumière vive vous éblouit',
        ],
      }),
      resume_EN: 'You are dazzled in bright light.',
      resume_FR: 'Une lumière vive vous éblouit.',
    },
    {
      id: 8229,
      ...namesake('Duergar Immunities', 'Immunités des duergars', 'duergar', 'duergar'),
      ...defence,
      ...gives({
        imm_paralysie: true,
        imm_fantasmes: true,
        imm_poison: true,
        txtJS: ['Spells - +2 (racial)', 'Sorts - +2 (racial)'],
      }),
      resume_EN: 'You are immune to paralysis, phantasms and poison, with +2 on saves against spells.',
      resume_FR:
        'Vous êtes immunisé contre la paralysie, les fantasmes et le poison, avec +2 aux jets de sauvegarde contre les sorts.',
    },
    {
      id: 8230,
      ...namesake('Stability', 'Stabilité', 'duergar', 'duergar'),
      ...gives({ bousculade_DMD: 4, croc_en_jambe_DMD: 4 }),
      resume_EN: '+4 to CMD against bull rush and trip while you stand on the ground.',
      resume_FR: '+4 au DMD contre la bousculade et le croc-en-jambe tant que vous vous tenez au sol.',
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
    {
      id: 8231,
      ...namesake('Darkvision', 'Vision dans le noir', 'goblin', 'gobelin'),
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
  ...powers(ofRace(12), [
    {
      id: 6723,
      nom_EN: 'Hard Head, Big Teeth',
      nom_FR: 'Tête dure, grandes dents',
      trait_remplace1: 8232,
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
    {
      id: 8233,
      ...namesake('Darkvision', 'Vision dans le noir', 'tiefling', 'tieffelin'),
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
    {
      id: 8236,
      ...namesake('Darkvision', 'Vision dans le noir', 'svirfneblin', 'svirfneblin'),
      ...gives({ vis_noi: 120 }),
      resume_EN: 'You see in the dark up to 120 feet.',
      resume_FR: "Vous voyez dans le noir jusqu'à 36 m.",
    },
    {
      id: 8237,
      ...namesake('Low-Light Vision', 'Vision nocturne', 'svirfneblin', 'svirfneblin'),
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
      ...gives({ discretion_rac: 2, artisanat_alchimie_rac: 2, perception_rac: 2 }),
      resume_EN: '+2 on Stealth, Craft (alchemy) and Perception checks.',
      resume_FR: "+2 aux tests de Discrétion, d'Artisanat (alchimie) et de Perception.",
    },
    {
      id: 8241,
      ...namesake('Stonecunning', 'Connaissance de la pierre', 'svirfneblin', 'svirfneblin'),
      ...gives({
        txtComp: [
          'Perception - +2 (racial) to notice unusual stonework, checked whenever you pass within 10 feet',
          'Perception - +2 (racial) pour remarquer une maçonnerie inhabituelle, test automatique à 3 m ou moins',
        ],
      }),
      resume_EN: '+2 on Perception checks to notice unusual stonework.',
      resume_FR: '+2 aux tests de Perception pour remarquer une maçonnerie inhabituelle.',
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
    {
      id: 8242,
      ...namesake('Low-Light Vision', 'Vision nocturne', 'tengu', 'tengu'),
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
  ...powers(ofRace(16), [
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
