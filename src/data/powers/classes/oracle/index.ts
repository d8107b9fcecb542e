import type { PouvoirRow } from '../../../../model/pouvoir';
import { battleRevelations } from './battle';
import { bonesRevelations } from './bones';
import { oracleCurses } from './curses';
import { oracleFeatures } from './features';
import { flameRevelations } from './flame';
import { heavensRevelations } from './heavens';
import { lifeRevelations } from './life';
import { loreRevelations } from './lore';
import { natureRevelations } from './nature';
import { stoneRevelations } from './stone';
import { wavesRevelations } from './waves';
import { windRevelations } from './wind';

/** What oracles gain and choose: one file a mystery. */
export const oraclePowers: readonly PouvoirRow[] = [
  ...battleRevelations,
  ...bonesRevelations,
  ...oracleCurses,
  ...oracleFeatures,
  ...flameRevelations,
  ...heavensRevelations,
  ...lifeRevelations,
  ...loreRevelations,
  ...natureRevelations,
  ...stoneRevelations,
  ...wavesRevelations,
  ...windRevelations,
];
