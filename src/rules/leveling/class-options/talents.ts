/** Features that are one power of a family, chosen when the level is gained. */

import { classIds } from '../../../model/ids/classes';
import { powerIds } from '../../../model/ids/powers';
import { isPouIn } from '../../../text/id-lists';
import type { NewLevel } from '../new-level';
import { aboutPower } from './about';
import { add, besideFirst, inPlaceOf, isGained, remove, removeKnown } from './features';
import { type Family, learn, ofClassLevel, ofType, variantOf } from './learnable';
import { ask, type ClassOption } from './option';

/**
 * Builds options in which one power of a family is chosen for a feature, all with the same shape:
 * a single question listing what learn finds for the family, and a take that puts the answer in
 * place of the feature. The family says which powers belong, which level counts, whether
 * conditions apply and how often a power may be taken. Options whose feature must stay spread this
 * result and replace take. Hexes are written out in full, because three features share their
 * question.
 */
const talent = (feature: number, itemId: string, title: string, family: Family): ClassOption => ({
  features: [feature],
  questions: [ask(itemId, title, learn(family), { about: aboutPower })],
  take: inPlaceOf(feature),
});

const { antipaladin, barbarian, paladin, stalwartDefender } = classIds;

export const aspectMaster = talent(6582, 'lev3_aspectMoineVents', 'Aspect Master', {
  belongs: variantOf(6582),
  hasConditions: true,
});

/**
 * Variants are found through the feature's own id, so the id is given twice and both must agree.
 */
export const shiftersBlessing = talent(6624, 'lev3_talChgtForme', "Shifter's Blessing", { belongs: variantOf(6624) });

export const trickShot = talent(6409, 'lev3_coupVic', 'Trick Shot', {
  belongs: variantOf(6409),
  // Counts the level of the class now gained, whichever it is, where ofClassLevel names one class.
  levelOf: ({ classLevel }) => classLevel,
});

export const ragePower = talent(1211, 'lev3_pouderage', 'Rage Power', {
  belongs: ofType('pouvoir de rage'),
  levelOf: ofClassLevel(barbarian),
  hasConditions: true,
  ofFeats: 'pouvoirs_de_rage',
  // A power marked se_cumule can be taken three times, any other once.
  times: ({ se_cumule }) => (se_cumule ? 3 : 1),
});

export const defensivePower = talent(5907, 'lev3_poudefensif', 'Defensive Power', {
  belongs: ofType('pouvoir defensif'),
  levelOf: ofClassLevel(stalwartDefender),
  hasConditions: true,
  // Here the limit for powers that add up is two.
  times: ({ se_cumule }) => (se_cumule ? 2 : 1),
});

export const rangerTrap = talent(7716, 'lev3_piegederodeur', 'Ranger Trap', {
  belongs: ofType('piege de rodeur'),
  hasConditions: true,
  ofFeats: 'piegeRodeur',
});

/**
 * These two share the type of the inspiring commands but must not be offered.
 */
const notCommanded = [5974, 5976];

export const inspiringCommand = talent(5958, 'lev3_ordresExaltants', 'Inspiring Command', {
  belongs: ({ id, type }) => type === 'ordre exaltant' && !notCommanded.includes(id),
  hasConditions: true,
});

export const huntersTrick = talent(4692, 'lev3_astuceChasseur', "Hunter's Trick", {
  belongs: ofType('astuce du chasseur'),
});

// What stays beside its feature

const CRUELTY = 5343;

/**
 * take has to stand after the spread, or the one from talent would win and put the mercy in place
 * of its feature.
 */
export const mercy: ClassOption = {
  ...talent(powerIds.mercy, 'lev3_graceDePal', 'Mercy', {
    // Those of Extra Mercy are owned without being chosen.
    belongs: ({ id, type }, { character }) => type === 'grace' && !isPouIn(character?.pouvoirs_du_perso, id),
    levelOf: ofClassLevel(paladin),
    hasConditions: true,
  }),
  take: besideFirst(powerIds.mercy),
};

/**
 * Unlike mercies, cruelties are not checked here against the powers already owned.
 */
export const cruelty: ClassOption = {
  ...talent(CRUELTY, 'lev3_cruauteAntipal', 'Cruelty', {
    belongs: ofType('cruaute'),
    levelOf: ofClassLevel(antipaladin),
    hasConditions: true,
  }),
  take: besideFirst(CRUELTY),
};

const GUN_TRAINING = 8148;

export const gunTraining: ClassOption = {
  ...talent(GUN_TRAINING, 'lev3_gunTraining', 'Gun Training', { belongs: variantOf(GUN_TRAINING) }),
  take: besideFirst(GUN_TRAINING),
};

/**
 * The variants come from martial weapon proficiency, not from the feature 6698 itself.
 */
export const martialTraining: ClassOption = {
  ...talent(6698, 'lev3_entMartial', 'Martial Training', { belongs: variantOf(powerIds.martialWeaponProficiency) }),
  // Nothing is removed, so the feature stays beside the weapon chosen.
  take: (level, answers) => add(level, ...answers),
};

/** The hardest hex that the level allows. */
function hexTier(level: NewLevel): number {
  // Major hex is tested first, so it decides when a level brings both. Without either, the
  // question can only come from grand hex, which is tier 2.
  if (isGained(level, powerIds.majorHex)) return 1;
  return isGained(level, powerIds.hex) ? 0 : 2;
}

export const hex: ClassOption = {
  features: [powerIds.hex, powerIds.majorHex, powerIds.grandHex],
  questions: [
    ask(
      'lev3_malefice',
      'Hex',
      learn({
        // The type alone is not enough: a power must also list hex in pouvoirs_ajoutes_glob, which
        // leaves out other powers of the type.
        belongs: ({ type, pouvoirs_ajoutes_glob }) =>
          type === 'malefice' && isPouIn(pouvoirs_ajoutes_glob, powerIds.hex),
        levelOf: hexTier,
        ofFeats: 'malefices',
      }),
      { about: aboutPower },
    ),
  ],
  // All three features are cleared, whichever one asked. Hex goes through removeKnown and the
  // others through remove, so the calls cannot simply be merged.
  take(level, [chosen]) {
    add(level, chosen);
    removeKnown(level, powerIds.hex);
    remove(level, powerIds.majorHex, powerIds.grandHex);
  },
};
