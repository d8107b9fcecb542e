/*
 * Builds the dwarf's traits as one flat list, with the standard traits first and the alternates
 * after them. Both groups are wrapped with the same number, 7, and are spread into a single array.
 * The link between them is by id: each alternate names in trait_remplace1 the standard trait it
 * takes the place of. Effects are spread into the rows through always or gives, with numbers for
 * flat bonuses and English and French text pairs for bonuses that depend on a foe, a material or a
 * kind of spell. Some traits, such as Stonesinger, consist of names and summaries alone.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { always, gives } from '../effects';
import { namesake } from '../features';
import { alternateTraits, standardTraits } from './trait-rows';

/**
 * Renumbering a standard trait breaks every alternate that points to it. Several may share a
 * target: Craftsman and Lorekeeper both name 140, Stubborn and Magic Resistant both name 144,
 * while Ancient Enmity alone names 143. In Hardy, '##' separates two save notes inside one string,
 * and both languages keep the same two parts in the same order. Weapon lists such as '44,45,46,'
 * end with a comma after the last entry too. Magic Resistant stores RM as 6, which equals the
 * summary's 5 + level at level 1 (5 + 1), and also passes 'RM' as a second argument to always.
 */
export const dwarfTraits: readonly PouvoirRow[] = [
  ...standardTraits(7, [
    {
      id: 140,
      nom_EN: 'Greed',
      nom_FR: 'Avidité',
      resume_EN: '+2 on Appraise checks for nonmagical goods of precious metal or with gems.',
      resume_FR: "+2 aux tests d'Estimation des objets non magiques en métal précieux ou ornés de gemmes.",
      ...always({
        txtComp: [
          'Appraise - +2 (racial) for nonmagical goods of precious metal or with gems',
          'Estimation - +2 (racial) pour les objets non magiques en métal précieux ou ornés de gemmes',
        ],
      }),
    },
    {
      id: 141,
      nom_EN: 'Stonecunning',
      nom_FR: 'Connaissance de la pierre',
      resume_EN: '+2 on Perception checks to notice unusual stonework, which you look for even when only passing by.',
      resume_FR:
        '+2 aux tests de Perception pour remarquer une maçonnerie inhabituelle, que vous cherchez même en ne faisant que passer.',
      ...always({}, 'txtComp'),
    },
    {
      id: 142,
      nom_EN: 'Defensive Training',
      nom_FR: 'Entraînement défensif',
      capacite_def: true,
      resume_EN: '+4 dodge bonus to AC against giants.',
      resume_FR: "Bonus d'esquive de +4 à la CA contre les géants.",
      ...always({ txtCA: ['Giants - +4 (dodge)', 'Géants - +4 (esquive)'] }),
    },
    {
      id: 143,
      nom_EN: 'Hatred',
      nom_FR: 'Haine',
      attaque_spe: true,
      resume_EN: '+1 on attack rolls against orcs and goblinoids.',
      resume_FR: "+1 aux jets d'attaque contre les orques et les gobelinoïdes.",
      ...always({
        txtComb: [
          'Hatred - +1 (racial) on attack rolls against orcs and goblinoids',
          "Haine - +1 (racial) aux jets d'attaque contre les orques et les gobelinoïdes",
        ],
      }),
    },
    {
      id: 144,
      nom_EN: 'Hardy',
      nom_FR: 'Robuste',
      resume_EN: '+2 on saves against poison, spells and spell-like abilities.',
      resume_FR: '+2 aux jets de sauvegarde contre le poison, les sorts et les pouvoirs magiques.',
      ...always({
        txtJS: [
          'Poison - +2 (racial) ## Spells and spell-like abilities - +2 (racial)',
          'Poison - +2 (racial) ## Sorts et pouvoirs magiques - +2 (racial)',
        ],
      }),
    },
    {
      id: 145,
      nom_EN: 'Stability',
      nom_FR: 'Stabilité',
      resume_EN: '+4 to CMD against bull rush and trip while you stand on the ground.',
      resume_FR: '+4 au DMD contre la bousculade et le croc-en-jambe tant que vous vous tenez au sol.',
      ...always({ bousculade_DMD: 4, croc_en_jambe_DMD: 4 }),
    },
    {
      id: 146,
      nom_EN: 'Weapon Familiarity (Dwarves)',
      nom_FR: 'Armes familières (nains)',
      resume_EN: 'Proficient with battleaxes, heavy picks and warhammers; dwarven weapons are martial weapons for you.',
      resume_FR:
        "Formé au maniement des haches d'armes, des pics de guerre lourds et des marteaux de guerre ; les armes naines sont pour vous des armes de guerre.",
      ...always({ exp_armes: '44,45,46,' }),
    },
    {
      id: 2824,
      ...namesake('Darkvision', 'Vision dans le noir', 'dwarf', 'nain'),
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You see in the dark up to 60 feet.',
      resume_FR: "Vous voyez dans le noir jusqu'à 18 m.",
    },
    {
      id: 4383,
      nom_EN: 'Slow and Steady',
      nom_FR: 'Lent mais inébranlable',
      resume_EN: 'Neither armor nor load slows you.',
      resume_FR: "Ni l'armure ni la charge ne vous ralentissent.",
    },
  ]),
  ...alternateTraits(7, [
    {
      id: 147,
      nom_EN: 'Ancient Enmity',
      nom_FR: 'Ancienne inimitié',
      trait_remplace1: 143,
      resume_EN: '+1 on attack rolls against elves.',
      resume_FR: "+1 aux jets d'attaque contre les elfes.",
      ...always({
        txtComb: [
          'Ancient Enmity - +1 (racial) on attack rolls against elves',
          "Ancienne inimitié - +1 (racial) aux jets d'attaque contre les elfes",
        ],
      }),
    },
    {
      id: 148,
      nom_EN: 'Craftsman',
      nom_FR: 'Artisan',
      trait_remplace1: 140,
      ...gives({
        txtComp: [
          'Craft and Profession - +2 (racial) for work in metal or stone',
          'Artisanat et Profession - +2 (racial) pour travailler le métal ou la pierre',
        ],
      }),
      resume_EN: '+2 on Craft and Profession checks for work in metal or stone.',
      resume_FR: "+2 aux tests d'Artisanat et de Profession pour travailler le métal ou la pierre.",
    },
    {
      id: 149,
      nom_EN: 'Stonesinger',
      nom_FR: 'Chantepierre',
      trait_remplace1: 141,
      resume_EN: 'You use earth magic as if one level higher.',
      resume_FR: 'Vous utilisez la magie de la terre comme avec un niveau de plus.',
    },
    {
      id: 150,
      nom_EN: 'Deep Warrior',
      nom_FR: 'Guerrier des profondeurs',
      trait_remplace1: 142,
      capacite_def: true,
      resume_EN: '+2 dodge bonus to AC against aberrations and +2 on checks to grapple them.',
      resume_FR: "Bonus d'esquive de +2 à la CA contre les aberrations et +2 aux tests de lutte contre elles.",
      ...always({
        txtCA: ['Aberrations - +2 (dodge)', 'Aberrations - +2 (esquive)'],
        txtMan: ['Grapple - +2 (racial) against aberrations', 'Lutte - +2 (racial) contre les aberrations'],
      }),
    },
    {
      id: 151,
      nom_EN: 'Relentless',
      nom_FR: 'Implacable',
      trait_remplace1: 145,
      ...gives({
        txtMan: [
          'Bull rush and overrun - +2 (racial) while you both stand on the ground',
          'Bousculade et renversement - +2 (racial) tant que vous vous tenez tous deux au sol',
        ],
      }),
      resume_EN: '+2 on checks to bull rush or overrun an opponent who stands on the ground like you.',
      resume_FR: '+2 aux tests de bousculade et de renversement contre un adversaire au sol comme vous.',
    },
    {
      id: 152,
      nom_EN: 'Lorekeeper',
      nom_FR: 'Gardien du savoir',
      trait_remplace1: 140,
      ...gives({
        txtComp: [
          'Knowledge (History) - +2 (racial) about dwarves and their enemies; usable untrained',
          'Connaissances (histoire) - +2 (racial) au sujet des nains et de leurs ennemis, même sans formation',
        ],
      }),
      resume_EN: '+2 on Knowledge (history) checks about dwarves and their enemies.',
      resume_FR: '+2 aux tests de Connaissances (histoire) au sujet des nains et de leurs ennemis.',
    },
    {
      id: 153,
      nom_EN: 'Stubborn',
      nom_FR: 'Têtu',
      trait_remplace1: 144,
      ...gives({
        txtJS: [
          'Charms and compulsions - +2 (racial); after a failed save, another one the next round',
          'Charmes et coercitions - +2 (racial) ; après un échec, un autre jet au round suivant',
        ],
      }),
      resume_EN: '+2 on Will saves against charms and compulsions, with a second try after a failure.',
      resume_FR: '+2 aux jets de Volonté contre les charmes et coercitions, avec un second essai après un échec.',
    },
    {
      id: 154,
      nom_EN: 'Magic Resistant',
      nom_FR: 'Résistant à la magie',
      trait_remplace1: 144,
      resume_EN: 'Spell resistance 5 + your level, but -2 on concentration checks for arcane spells.',
      resume_FR: 'Résistance à la magie de 5 + votre niveau, mais -2 aux tests de concentration des sorts profanes.',
      ...always({ RM: 6, concentration_profane: -2 }, 'RM'),
    },
  ]),
];
