/** Places that rangers and horizon walkers know well. How often each was chosen is counted by its number. */

import { classIds } from '../../../model/ids/classes';
import { powerIds } from '../../../model/ids/powers';
import { isPouIn } from '../../../text/id-lists';
import { range } from '../../../text/sequences';
import { chgtEnvPred, favouredTerrains } from '../../levels/training-steps';
import { powersIn } from '../../powers-in';
import { readOptions } from '../../texts/options';
import { genOptTxtEnvPred, genOptTxtMaiTer } from '../../texts/ranger-options';
import type { NewLevel } from '../new-level';
import { inPlaceOf, remove } from './features';
import { learnable, ofClassLevel } from './learnable';
import { byParameter, untaken } from './offers';
import { type Answer, ask, type ClassOption } from './option';

/**
 * The last id is part of the range, hence the minus one: a count of 3 from 3942 ends at 3944.
 */
const terrains = range(favouredTerrains.first, favouredTerrains.first + favouredTerrains.count - 1);

/**
 * Replaces the whole tally with an updated one. Both a new terrain and a later bonus go through
 * here, so a terrain picked twice is counted twice.
 */
function choose({ record }: NewLevel, terrain: Answer): void {
  record.envPred = chgtEnvPred(record.envPred, Number(terrain));
}

/** The terrain that was chosen further up on the form. */
const chosenNow = ({ record }: NewLevel) =>
  terrains.find((terrain) => isPouIn(record.pouvoirs_de_classe_fin, terrain)) ?? 0;

/** From the water to Nirvana. A horizon walker who favoured others would have none to master. */
const masterable = range(3942, 3965);

/**
 * Decided by the class that gains this level, not by other classes the character has.
 */
const terrainsOf = ({ record }: NewLevel) => (record.classe === classIds.horizonWalker ? masterable : terrains);

const FAVOURED_TERRAIN = 3936;

export const favouredTerrain: ClassOption = {
  features: [FAVOURED_TERRAIN],
  questions: [
    ask(
      'lev3_favoredTerrain',
      'Favored Terrain',
      (level) => byParameter(untaken(level, powersIn(terrainsOf(level))), level),
      {
        event: 'changeEnvPred',
      },
    ),
  ],
  // Two things are kept: the terrain as a power in place of the feature, which `chosenNow` looks
  // for, and its count in `envPred`. Dropping either would leave the bonus and mastery questions
  // with wrong choices.
  take(level, [terrain]) {
    inPlaceOf(FAVOURED_TERRAIN)(level, [terrain]);
    choose(level, terrain);
  },
};

const TERRAIN_BONUS = 3940;

export const favouredTerrainBonus: ClassOption = {
  features: [TERRAIN_BONUS],
  questions: [
    ask('lev3_bonusFavoredTerrain', 'Favored Terrain Bonus', (level) =>
      level.character ? readOptions(genOptTxtEnvPred(chosenNow(level), level.character, level.language)) : [],
    ),
  ],
  // No power is added, because the terrain is already known; only its count goes up.
  take(level, [terrain]) {
    remove(level, TERRAIN_BONUS);
    choose(level, terrain);
  },
};

/**
 * The terrain picked at this level is passed along because the saved character does not have it
 * yet; 0 stands for no pick.
 */
export const terrainMastery: ClassOption = {
  features: [powerIds.terrainMastery],
  questions: [
    ask(
      'lev3_maitriseTerrain',
      'Terrain Mastery',
      (level) =>
        level.character ? readOptions(genOptTxtMaiTer(chosenNow(level), level.character, level.language)) : [],
      { event: 'changeTerMan' },
    ),
  ],
  take: inPlaceOf(powerIds.terrainMastery),
};

/** Each asks for the mastery of its terrain. */
const dominances = range(5866, 5899).filter((id) => id !== powerIds.terrainDominance);

/**
 * Only the horizon walker level counts towards what a dominance asks for, not the character's
 * total level.
 */
export const terrainDominance: ClassOption = {
  features: [powerIds.terrainDominance],
  questions: [
    ask('lev3_dominationTerrain', 'Terrain Dominance', (level, answers) => {
      // The general feature is left out of `dominances`, so it cannot be offered as a choice for
      // itself. `as const` keeps `hasConditions` typed as the literal true instead of a boolean.
      const family = { belongs: ({ id }: { id: number }) => dominances.includes(id), hasConditions: true } as const;
      return byParameter(
        learnable({ ...family, levelOf: ofClassLevel(classIds.horizonWalker) }, level, answers),
        level,
      );
    }),
  ],
  take: inPlaceOf(powerIds.terrainDominance),
};
