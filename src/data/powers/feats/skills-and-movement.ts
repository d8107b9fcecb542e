/*
 * Lists the feats for skills, movement and a few general talents. Many give the same bonus to a
 * pair of skills, so `twoSkills` writes their summaries and effects, and the row adds only its id,
 * names and flags. The others spell out their own texts, with `always` for a lasting effect or the
 * flag `toujours_actif` set in the row. Everything passes through `feats` with no shared fields,
 * except Intimidating Prowess, which goes through `combatFeats`; both results are spread into one
 * list.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import type { Skill } from '../../../model/tables/skills-list';
import { always } from '../effects';
import { combatFeats, feats } from './feat-rows';

/** +2 in two skills, +4 in one that has 10 ranks. */
function twoSkills(english: string, french: string, ...skills: [Skill, Skill]): Partial<PouvoirRow> {
  // The words and the skills are given separately and must agree: Athletic passes "Climb and Swim"
  // for the English sentence, "d'Escalade et de Natation" for the French one, and `escalade` and
  // `natation` as the skills affected. The French words bring their own "de" or "d'", since the
  // form depends on the word that follows. The tuple type demands exactly two skills, so a missing
  // or third one fails to compile. `always` gets an empty object and the skill names, so the +2
  // and +4 appear here only in the texts; changing them alters what is shown and not a number in
  // the row.
  return {
    resume_EN: `+2 on ${english} checks, +4 in a skill with 10 ranks.`,
    resume_FR: `+2 aux tests ${french}, +4 pour une compétence à 10 rangs.`,
    ...always({}, ...skills),
  };
}

/**
 * Acrobatic Steps builds on Nimble Moves and names id 1305 twice, in `evolution_de` and in its
 * condition; its 15 feet come on top of the first 5, for 20 feet a round. Run spreads its effect
 * over three text fields, so that the speed, the armor class and the jumps each have their own
 * line. Prodigy and Scholar don't use `twoSkills`, because the player picks the skills and there
 * are no fixed names to pass. Technologist has a prerequisite in words only, with no `conditions`,
 * and its `excused` entry records why the feat has no effect of its own.
 */
export const skillFeats: readonly PouvoirRow[] = [
  ...feats({}, [
    {
      id: 1305,
      nom_EN: 'Nimble Moves',
      nom_FR: 'Aisance',
      conditions: 'carac:dex13//',
      cond_EN: 'Dex 13',
      cond_FR: 'Dex 13',
      resume_EN: 'You cross 5 feet of difficult terrain each round as if it was normal.',
      resume_FR: 'Vous franchissez 1,5 m de terrain difficile par round comme un terrain normal.',
      ...always({
        txtComb: [
          'Difficult terrain - you cross 5 feet as if it was normal terrain each round',
          "Terrain difficile - vous franchissez 1,5 m par round comme s'il s'agissait d'un terrain normal",
        ],
      }),
    },
    {
      id: 1306,
      nom_EN: 'Acrobatic Steps',
      nom_FR: 'Déplacement acrobatique',
      evolution_de: '1305,',
      conditions: 'pou:1305,//carac:dex15//',
      cond_EN: 'Dex 15, Nimble Moves',
      cond_FR: 'Dex 15, Aisance',
      resume_EN: 'You cross 15 more feet of difficult terrain each round as if it was normal.',
      resume_FR: 'Vous franchissez 4,5 m de terrain difficile de plus par round comme un terrain normal.',
      ...always({}, 'txtComb'),
    },
    {
      id: 1307,
      nom_EN: 'Magical Aptitude',
      nom_FR: 'Aptitude magique',
      ...twoSkills(
        'Spellcraft and Use Magic Device',
        "d'Art de la magie et d'Utilisation d'objets magiques",
        'art_de_la_magie',
        'utilisation_dobjets_magiques',
      ),
    },
    {
      id: 1314,
      nom_EN: 'Self-Sufficient',
      nom_FR: 'Autonome',
      ...twoSkills('Heal and Survival', 'de Premiers secours et de Survie', 'premiers_secours', 'survie'),
    },
    {
      id: 1315,
      nom_EN: 'Athletic',
      nom_FR: 'Athlétisme',
      don_animaux: true,
      ...twoSkills('Climb and Swim', "d'Escalade et de Natation", 'escalade', 'natation'),
    },
    {
      id: 1354,
      nom_EN: 'Stealthy',
      nom_FR: 'Discret',
      don_animaux: true,
      ...twoSkills('Escape Artist and Stealth', "d'Évasion et de Discrétion", 'evasion', 'discretion'),
    },
    {
      id: 1355,
      nom_EN: 'Deft Hands',
      nom_FR: 'Doigts de fée',
      ...twoSkills('Disable Device and Sleight of Hand', "de Sabotage et d'Escamotage", 'sabotage', 'escamotage'),
    },
    {
      id: 1366,
      nom_EN: 'Run',
      nom_FR: 'Course',
      don_animaux: true,
      resume_EN: 'You run faster, keep your Dexterity bonus while running and jump farther after a run-up.',
      resume_FR: 'Vous courez plus vite, gardez votre bonus de Dextérité en courant et sautez plus loin avec élan.',
      ...always({
        txtComb: [
          'Speed - you run at 5 times your speed (4 times in heavy armor or with a heavy load)',
          'VD - vous courez à 5 fois votre vitesse (4 fois en armure lourde ou avec une charge lourde)',
        ],
        txtCA: [
          'Run - you keep your Dexterity bonus while running',
          'Course - vous gardez votre bonus de Dextérité en courant',
        ],
        txtComp: ['Acrobatics - +4 on jumps after a run-up', 'Acrobaties - +4 aux sauts avec élan'],
      }),
    },
    {
      id: 1388,
      nom_EN: 'Deceitful',
      nom_FR: 'Fourberie',
      ...twoSkills('Bluff and Disguise', 'de Bluff et de Déguisement', 'bluff', 'deguisement'),
    },
    {
      id: 1393,
      nom_EN: 'Animal Affinity',
      nom_FR: 'Fraternité animale',
      ...twoSkills('Handle Animal and Ride', "de Dressage et d'Équitation", 'dressage', 'equitation'),
    },
    {
      id: 1469,
      nom_EN: 'Persuasive',
      nom_FR: 'Persuasion',
      ...twoSkills('Diplomacy and Intimidate', "de Diplomatie et d'Intimidation", 'diplomatie', 'intimidation'),
    },
    {
      id: 1474,
      nom_EN: 'Leadership',
      nom_FR: 'Prestige',
      conditions: 'niv:7//',
      cond_EN: 'Character level 7',
      cond_FR: 'Niveau de personnage 7',
      resume_EN: 'A cohort and followers join you; the better your leadership score, the more able they are.',
      resume_FR:
        "Un compagnon d'armes et des suivants se joignent à vous, d'autant plus capables que votre score de prestige est haut.",
    },
    {
      id: 1475,
      nom_EN: 'Fleet',
      nom_FR: 'Rapide',
      se_cumule: true,
      resume_EN: '5 feet more speed in light or no armor and with a light load. Can be taken several times.',
      resume_FR:
        'Vitesse +1,5 m sans armure ou en armure légère et avec une charge légère. Peut être pris plusieurs fois.',
      ...always({}, 'VD_aut'),
    },
    {
      id: 1509,
      nom_EN: 'Alertness',
      nom_FR: 'Vigilance',
      ...twoSkills('Perception and Sense Motive', 'de Perception et de Psychologie', 'perception', 'psychologie'),
    },
    {
      id: 1515,
      nom_EN: 'Acrobatic',
      nom_FR: 'Voltigeur',
      don_animaux: true,
      ...twoSkills('Acrobatics and Fly', "d'Acrobaties et de Vol", 'acrobaties', 'vol'),
    },
    {
      id: 4434,
      nom_EN: 'Prodigy',
      nom_FR: 'Prodige',
      toujours_actif: true,
      se_cumule: true,
      resume_EN: '+2 in two Craft, Perform or Profession skills, +4 from 10 ranks.',
      resume_FR: "+2 dans deux compétences d'Artisanat, de Représentation ou de Profession, +4 à partir de 10 rangs.",
    },
    {
      id: 5419,
      nom_EN: 'Cosmopolitan',
      nom_FR: 'Cosmopolite',
      toujours_actif: true,
      resume_EN: 'You learn two languages and two class skills.',
      resume_FR: 'Vous apprenez deux langues et deux compétences de classe.',
    },
    {
      id: 6894,
      nom_EN: 'Technologist',
      nom_FR: 'Technologue',
      toujours_actif: true,
      cond_EN: 'Contact with technology',
      cond_FR: 'Contact avec la technologie',
      resume_EN: 'You understand technology.',
      resume_FR: 'Vous comprenez la technologie.',
      excused: { idleFeat: 'It opens checks that others cannot make.' },
    },
    {
      id: 7549,
      nom_EN: 'Scholar',
      nom_FR: 'Érudit',
      toujours_actif: true,
      resume_EN: '+2 on checks with two Knowledge skills, +4 from 10 ranks.',
      resume_FR: '+2 aux tests de deux compétences de Connaissances, +4 à partir de 10 rangs.',
    },
    {
      id: 7895,
      nom_EN: 'Voice of the Sibyl',
      nom_FR: 'Voix de la sibylle',
      toujours_actif: true,
      conditions: 'carac:cha15//',
      cond_EN: 'Charisma 15',
      cond_FR: 'Charisme 15',
      resume_EN: 'Your voice sways others.',
      resume_FR: 'Votre voix influence les autres.',
    },
  ]),
  ...combatFeats([
    {
      id: 1387,
      nom_EN: 'Intimidating Prowess',
      nom_FR: 'Force intimidante',
      don_animaux: true,
      resume_EN: 'Your Strength modifier also counts on Intimidate checks.',
      resume_FR: "Votre modificateur de Force s'ajoute aux tests d'Intimidation.",
      ...always({}, 'intimidation'),
    },
  ]),
];
