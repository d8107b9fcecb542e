/*
 * Builds one flat list of trait rows for race 8 when the module loads, which index.ts then spreads
 * into traitsOfRaces. Standard traits and alternate ones go through separate helpers, both given
 * the same race number. An alternate points at the standard trait it replaces by id, not by
 * position, so rows can move but an id can't change alone.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { defence, namesake, weakness } from '../features';
import { alternateTraits, standardTraits } from './trait-rows';

/**
 * Dayrunner (4423) replaces Light Sensitivity (8217), and Feral (4424) replaces Weapon Familiarity
 * (4422); renumbering either target means changing trait_remplace1 too. Lists of numbers are
 * strings with a comma after the last entry as well, even for a single one such as '30,'. Pairs in
 * txtComb hold English first, then French. Feral's +1 applies just below 0 hit points, so it is
 * worded in txtComb, while its class skill is data. The range in vis_noi is in feet: 60 there
 * reads as 18 m in the French summary, so the three change together.
 */
export const orcTraits: readonly PouvoirRow[] = [
  ...standardTraits(8, [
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
      typ_ExtSurMag: 'Ext',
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
  ...alternateTraits(8, [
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
      resume_EN:
        'You start without a language; Survival is a class skill for you, and below 0 hit points you gain +1 on melee attack and damage rolls.',
      resume_FR:
        "Vous ne parlez aucune langue au départ ; Survie est pour vous une compétence de classe, et en dessous de 0 pv vous gagnez +1 à l'attaque et aux dégâts au corps à corps.",
      ...gives({
        comp_de_classe: '30,',
        txtComb: [
          'Feral - +1 (racial) on melee attack and damage rolls while below 0 hit points',
          "Féral - +1 (racial) aux jets d'attaque et de dégâts au corps à corps en dessous de 0 pv",
        ],
      }),
    },
  ]),
];
