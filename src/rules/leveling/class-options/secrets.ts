/** Secrets of loremasters: the more levels and the more Intelligence, the more of them are open. */

import { classIds } from '../../../model/ids/classes';
import { powerIds } from '../../../model/ids/powers';
import { Competences_leveling } from '../../../store/skills';
import { isPouIn } from '../../../text/id-lists';
import { modCar } from '../../context';
import { choicesOf } from '../../texts/choices';
import type { NewLevel } from '../new-level';
import { ranksBefore } from '../skills';
import { replace } from './features';
import { textsWithValues } from './offers';
import { ask, type ClassOption, type Offer } from './option';

/**
 * Offers the secrets that a loremaster has reached and does not yet own, and writes the chosen one
 * in place of the feature. Levels and Intelligence decide how far into the table the character may
 * reach. Instant mastery alone asks a second question, for a skill without ranks, and that answer
 * becomes a further power.
 */
const INSTANT_MASTERY = 4099;

/**
 * The order counts: the first entries open first, so a new secret put in the middle would shift
 * those after it.
 */
const secrets = {
  'Instant mastery': INSTANT_MASTERY,
  'Secret health': 4100,
  'Secrets of inner strength': 4101,
  'The lore of true stamina': 4102,
  'Secret knowledge of avoidance': 4103,
  'Weapon trick': 4104,
  'Dodge trick': 4105,
  'Applicable knowledge': 4106,
  'Newfound arcana': 4107,
  'More newfound arcana': 4108,
};
const LAST_SECRET = 4108;

/**
 * Added before the modifier is taken, the record's Intelligence can raise it at once. Two levels
 * and a modifier of 3 open the first five secrets; owned ones are filtered out afterwards and
 * still use up their places. The sum can be negative, so the caller holds it at 0: slice(0, -1)
 * would open all but the last.
 */
function openSecrets(level: NewLevel): number {
  const intelligence = Number(level.character?.intelligence_perm) || 0;
  return level.levelIn(classIds.loremaster) + modCar(intelligence + level.record.intelligence);
}

const skillsWithoutRanks: Offer = (level, [secret]) =>
  secret === INSTANT_MASTERY
    ? choicesOf(
        Competences_leveling.where((skill) => ranksBefore(level, skill) === 0),
        level.language,
      )
    : [];

export const secret: ClassOption = {
  features: [powerIds.secret],
  questions: [
    ask(
      'lev3_secretLore',
      'Secret',
      (level, answers) =>
        textsWithValues(secrets)(level, answers)
          .slice(0, Math.max(0, openSecrets(level)))
          .filter(({ value }) => !isPouIn(level.character?.pouvoirs_du_perso, value)),
      { event: 'changeSecretLore' },
    ),
    ask('lev3_comp', 'Skill', skillsWithoutRanks),
  ],
  // The skill's id is added to LAST_SECRET, so skill 7 gives power 4115.
  take(level, [chosen, skill]) {
    // The ranks are a power of their own for each skill.
    const ranks = skill === undefined ? undefined : LAST_SECRET + Number(skill); // Run: 4109-4207
    replace(level, powerIds.secret, ranks, chosen);
  },
};
