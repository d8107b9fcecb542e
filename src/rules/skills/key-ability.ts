/** The ability that a skill is used with. */

import type { Competence } from '../../model/competence';
import { sizes } from '../../model/ids/sizes';
import type { Ability } from '../../model/tables/abilities';
import type { Skill } from '../../model/tables/skills-list';
import { letterEntities } from '../../text/entities';
import type { Context } from '../context';
import { frenchRace } from '../texts/race';
import { isOf } from './field-names';

/**
 * The names pass through letterEntities to be comparable with what frenchRace returns; includes
 * needs an exact match, accents too.
 */
const nimbleSwimmers = ['Grenouille venimeuse', 'Punaise de feu', 'Rat sanguinaire', 'Vipère', 'Nuée de crabe'].map(
  letterEntities,
);
const nimbleClimbers = [
  'Punaise de feu',
  'Rat sanguinaire',
  'Vipère',
  'Mille-pattes géant',
  'Scutigère véloce',
  'Mille-pattes des égoûts',
  'Scorpion à queue verte',
].map(letterEntities);

/** Tiny creatures, and some larger ones, swim and climb with Dexterity. */
function isNimble(c: Context, skill: Skill): boolean {
  // Must come first: the choice between the two lists below treats whatever is not swimming as
  // climbing.
  if (skill !== 'natation' && skill !== 'escalade') return false;
  const isTiny = c.record.typ_taille_temp <= sizes.tiny;
  return isTiny || (skill === 'natation' ? nimbleSwimmers : nimbleClimbers).includes(frenchRace(c));
}

const LORE_KEEPER = 5141;
const LEARNED_MASTER = 6598;
const WISDOM_IN_THE_FLESH = 4342;

/**
 * Powers only offer further abilities, and the best modifier wins, so owning one never lowers a
 * skill: 1 from the key ability and 4 from Charisma give 4.
 */
export function abilityModifier(c: Context, skill: Skill, { id, carac }: Competence): number {
  const other: Ability[] = [];
  if (c.owns(LORE_KEEPER) && isOf(skill, 'connaissances')) other.push('charisme');
  // Applies to the single skill whose id the character has recorded, so creatures without a
  // character get nothing from it.
  if (c.owns(WISDOM_IN_THE_FLESH) && c.character?.sagesse_inc_comp === id) other.push('sagesse');
  if (c.owns(LEARNED_MASTER) && (isOf(skill, 'connaissances') || skill === 'linguistique')) other.push('sagesse');
  // For nimble creatures Dexterity replaces the usual ability, even where that would be better.
  const key = isNimble(c, skill) ? 'dexterite' : carac;
  return Math.max(...[key, ...other].map((ability) => c.modifier(ability)));
}
