import { isPouIn } from '../../../text/id-lists';
import { addOneTiretCode } from '../../../text/numbered-codes';
import { genOptTxtEnvPred, genOptTxtMaiTer } from '../../texts/ranger-options';
import type { NewLevel } from '../new-level';
import { inPlaceOf, remove } from './features';
import { learnable, levelIn } from './learnable';
import { byParameter, powersOf, range, untaken, written } from './offers';
import { type Answer, ask, type ClassOption } from './option';

/** Places that rangers and horizon walkers know well. How often each was chosen is counted by its number. */
const firstTerrain = 3941;
const terrains = range(firstTerrain, 3984);
const neverChosen = terrains.map(() => 0).join('_');

function choose({ record }: NewLevel, terrain: Answer): void {
  record.envPred = addOneTiretCode(record.envPred || neverChosen, Number(terrain) - firstTerrain + 1);
}

/** The terrain that was chosen further up on the form. */
const chosenNow = ({ record }: NewLevel) =>
  terrains.find((terrain) => isPouIn(record.pouvoirs_de_classe_fin, terrain)) ?? 0;

const FAVOURED_TERRAIN = 3936;

export const favouredTerrain: ClassOption = {
  features: [FAVOURED_TERRAIN],
  questions: [
    ask('lev3_favoredTerrain', 'Favored Terrain', (level) => byParameter(untaken(level, powersOf(terrains)), level), {
      event: 'changeEnvPred',
    }),
  ],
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
      level.character ? written(genOptTxtEnvPred(chosenNow(level), level.character, level.language)) : [],
    ),
  ],
  take(level, [terrain]) {
    remove(level, TERRAIN_BONUS);
    choose(level, terrain);
  },
};

const TERRAIN_MASTERY = 5865;

export const terrainMastery: ClassOption = {
  features: [TERRAIN_MASTERY],
  questions: [
    ask(
      'lev3_maitriseTerrain',
      'Terrain Mastery',
      (level) => (level.character ? written(genOptTxtMaiTer(chosenNow(level), level.character, level.language)) : []),
      { event: 'changeTerMan' },
    ),
  ],
  take: inPlaceOf(TERRAIN_MASTERY),
};

const TERRAIN_DOMINANCE = 5890;
const horizonWalker = 24;

/** Each asks for the mastery of its terrain. */
const dominances = range(5866, 5899).filter((id) => id !== TERRAIN_DOMINANCE);

export const terrainDominance: ClassOption = {
  features: [TERRAIN_DOMINANCE],
  questions: [
    ask('lev3_dominationTerrain', 'Terrain Dominance', (level, answers) => {
      const family = { belongs: ({ id }: { id: number }) => dominances.includes(id), hasConditions: true } as const;
      return byParameter(learnable({ ...family, levelOf: levelIn(horizonWalker) }, level, answers), level);
    }),
  ],
  take: inPlaceOf(TERRAIN_DOMINANCE),
};
