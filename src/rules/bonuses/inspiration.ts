/** What the performances of a bard give those who hear them. */

import { amount, ownNumber } from '../tables/entries';
import { type NumberRule, toAll } from './shared-rows';

/** Allies enter the bonus of the bard; a bard who enters none has its own. */
const inspired: NumberRule = (c, given, id) => (amount(given) > 0 ? amount(given) : ownNumber(c, id));

toAll(['attaque_comp', 'degats_comp'], { 10: inspired }); // Inspire Courage
toAll(['comp_glob_com'], { 3225: inspired }); // Inspire Competence
