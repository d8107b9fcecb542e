/*
 * Builds the table of feats about hero points, harrow cards, class skills and noble birth, each
 * row pairing English and French texts with prerequisites and, where a bonus or note can express
 * it, an effect for the sheet. The effect comes from always, which marks the row as permanently
 * active and encodes its bonuses as text in affecte and opt_bazar. Rows are object literals, so
 * the order of spreads decides: a later one replaces equal keys whole and merges nothing.
 * Prerequisites name other feats by id, as Blood of Heroes does with 7203, so a changed id must be
 * carried into those strings.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { skillIds } from '../../../model/tables/skills-list';
import { always } from '../effects';
import { daily } from '../features';
import { feats } from './feat-rows';

/**
 * Prerequisites and effect common to the Noble Scion feats. The conditions string holds in code
 * what cond_EN and cond_FR tell the reader, so the three must change together. Here always yields
 * affecte 'connaissances_noblesse,comp_de_classe,' and an opt_bazar that opens with
 * '__connaissances_noblesse:2__comp_de_classe:', followed by the skill id, a comma and '__'. The
 * value of comp_de_classe is a list with a comma after each id, which the Arts row lengthens. That
 * row spreads its own always after this constant, and as the second opt_bazar replaces the first,
 * it must repeat the +2 on nobility or lose it.
 */
const nobleScion = {
  conditions: 'carac:cha13//niv:1-//',
  cond_EN: 'Charisma 13, level 1 only',
  cond_FR: 'Charisme 13, niveau 1 seulement',
  ...always({ connaissances_noblesse: 2, comp_de_classe: `${skillIds.connaissances_noblesse},` }),
};

/** Feats that come of birth, luck and heroism. */
export const birthAndFateFeats: readonly PouvoirRow[] = feats({}, [
  {
    id: 7203,
    nom_EN: "Hero's Fortune",
    nom_FR: 'Fortune du héros',
    toujours_actif: true,
    resume_EN: 'You can hold more hero points, and gain one now.',
    resume_FR: "Vous pouvez garder plus de points d'héroïsme et en gagnez un.",
    excused: { idleFeat: 'Hero points are not on the sheet.' },
  },
  {
    id: 7205,
    nom_EN: 'Blood of Heroes',
    nom_FR: 'Sang de héros',
    toujours_actif: true,
    resume_EN: 'You gain two hero points per level.',
    resume_FR: "Vous gagnez deux points d'héroïsme par niveau.",
    conditions: 'pou:7203,//',
    cond_EN: "Hero's Fortune",
    cond_FR: 'Fortune du héros',
    excused: { idleFeat: 'Hero points are not on the sheet.' },
  },
  {
    id: 7544,
    nom_EN: 'Harrowed',
    nom_FR: 'Marqué par le Tourment',
    ...daily,
    resume_EN: 'Once per day, a harrow card gives +2 on one roll that rests on the ability of its suit.',
    resume_FR: 'Une fois par jour, une carte du Tourment donne +2 à un jet lié à la caractéristique de sa couleur.',
    ...always({
      txtJS: [
        'Harrowed - once per day, a harrow card gives +2 on one roll that rests on the ability of its suit ## Enchantment - +1 on Will saves',
        'Marqué par le Tourment - une fois par jour, une carte du Tourment donne +2 à un jet lié à la caractéristique de sa couleur ## Enchantement - +1 aux jets de Volonté',
      ],
    }),
  },
  {
    id: 7545,
    nom_EN: 'Hermean Blood',
    nom_FR: 'Sang herméen',
    toujours_actif: true,
    resume_EN: 'Two skills of one ability are class skills for you.',
    resume_FR: "Deux compétences d'une même caractéristique sont pour vous des compétences de classe.",
    conditions: 'niv:1-//',
    cond_EN: 'Level 1 only',
    cond_FR: 'Niveau 1 seulement',
  },
  {
    id: 7579,
    nom_EN: 'Noble Scion [Arts]',
    nom_FR: 'Noble héritier [Arts]',
    resume_EN:
      '+1 on Perform checks, which are class skills for you, and your performances last longer. +2 on Knowledge (nobility), a class skill for you.',
    resume_FR:
      '+1 aux tests de Représentation, qui sont pour vous des compétences de classe, et vos représentations durent plus longtemps. +2 en Connaissances (noblesse), qui est pour vous une compétence de classe.',
    ...nobleScion,
    ...always({
      connaissances_noblesse: 2,
      comp_de_classe: `${skillIds.connaissances_noblesse},54,55,56,57,58,59,60,61,62,`, // and every Perform skill
    }),
  },
  {
    id: 7580,
    nom_EN: 'Noble Scion [Lore]',
    nom_FR: 'Noble héritier [Savoir]',
    resume_EN: '+1 on all Knowledge skills in which you have ranks. +2 on Knowledge (nobility), a class skill for you.',
    resume_FR:
      '+1 dans toutes les compétences de Connaissances où vous avez des rangs. +2 en Connaissances (noblesse), qui est pour vous une compétence de classe.',
    ...nobleScion,
  },
  {
    id: 7581,
    nom_EN: 'Noble Scion [Magic]',
    nom_FR: 'Noble héritier [Magie]',
    ...daily,
    resume_EN:
      'You know a rare language, and have +2 on one Spellcraft check a day. +2 on Knowledge (nobility), a class skill for you.',
    resume_FR:
      "Vous connaissez une langue rare et avez +2 à un test d'Art de la magie par jour. +2 en Connaissances (noblesse), qui est pour vous une compétence de classe.",
    ...nobleScion,
  },
  {
    id: 7583,
    nom_EN: 'Noble Scion [War]',
    nom_FR: 'Noble héritier [Guerre]',
    resume_EN:
      'Your Charisma counts for initiative in place of Dexterity. +2 on Knowledge (nobility), a class skill for you.',
    resume_FR:
      "Votre Charisme compte pour l'initiative au lieu de la Dextérité. +2 en Connaissances (noblesse), qui est pour vous une compétence de classe.",
    ...nobleScion,
  },
]);
