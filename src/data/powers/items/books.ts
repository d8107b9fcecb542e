/*
 * Builds the rows for books, first six generated from a table of ability scores and then two
 * written by hand. All eight are readable text made by told, and they pass through magic together.
 * The generated rows are also exported on their own, in the state they have before magic.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { limited, magic } from './item-rows';

/**
 * The columns are English title, French title, English ability and French ability. The order fixes
 * the ids, from 9060 for Manual of Bodily Health to 9065 for Tome of Understanding, so add new
 * books at the end only.
 */
const studies = [
  ['Manual of Bodily Health', 'Manuel de vitalité', 'Constitution', 'Constitution'],
  ['Manual of Gainful Exercise', 'Manuel de remise en forme', 'Strength', 'Force'],
  ['Manual of Quickness of Action', 'Manuel de coordination physique', 'Dexterity', 'Dextérité'],
  ['Tome of Clear Thought', 'Traité de perspicacité', 'Intelligence', 'Intelligence'],
  ['Tome of Leadership and Influence', "Traité d'autorité et d'influence", 'Charisma', 'Charisme'],
  ['Tome of Understanding', 'Traité de compréhension', 'Wisdom', 'Sagesse'],
] as const;

/**
 * The first two columns are destructured under the row's own key names, so they go in unchanged,
 * while the abilities only fill the summary. Tome of Clear Thought, at index 3, gets id 9063 and a
 * text about Intelligence. The size of the bonus is not stated, since one row stands for a title
 * whatever its bonus.
 */
export const abilityBooks = studies.map(([nom_EN, nom_FR, english, french], place) =>
  told('txtMan', {
    id: 9060 + place,
    nom_EN,
    nom_FR,
    resume_EN: `48 hours of study give its inherent bonus to ${english} for good, and use it up.`,
    resume_FR: `48 heures d'étude donnent pour toujours son bonus inné en ${french}, et l'épuisent.`,
  }),
);

/** What books teach. */
export const bookPowers: readonly PouvoirRow[] = magic([
  ...abilityBooks,
  told('txtComp', {
    id: 7115,
    nom_EN: 'Book of the Loremaster',
    nom_FR: 'Livre du maître du savoir',
    resume_EN: '3/day, a bard who takes 10 or 20 with lore master gains +5 (competence).',
    resume_FR: '3/j, un barde qui fait 10 ou 20 grâce à maître du savoir gagne +5 (compétence).',
    ...limited({}),
  }),
  told('txtComp', {
    id: 9015,
    nom_EN: 'Golem Manual',
    nom_FR: 'Traité de création des golems',
    resume_EN: '+5 (competence) on the check to build this golem, whose feat and spells it supplies.',
    resume_FR: '+5 (compétence) au test pour créer ce golem, dont il fournit le don et les sorts.',
  }),
]);
