import type { PouvoirRow } from '../../../../model/pouvoir';
import { attack, daily, features } from '../../features';

export const mysticTheurgePowers: readonly PouvoirRow[] = features('Sur', [
  { id: 4226, nom_EN: 'Combined Spells', nom_FR: 'Sorts combinés', ...attack },
  { id: 4227, nom_EN: 'Spell Synthesis', nom_FR: 'Synthèse des sorts', ...attack, ...daily },
]);
