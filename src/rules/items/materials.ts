/** Special materials, by the end of their keys; the second head of a double weapon has keys of its own. */

import type { Objet } from '../../model/objet';
import { getValBazChp } from '../../text/bazar';

type Material = 'adamantium' | 'argentalchimique' | 'ebenite' | 'ferfroid' | 'mithral' | 'peaudedragon';
type SecondHead = 'adamantium2' | 'argentalchimique2' | 'ferfroid2';

export function isOf(item: Objet, ...materials: readonly (Material | SecondHead)[]): boolean {
  return materials.some((material) => getValBazChp(item.materiau, `mat_${material}`, 'mat') !== false);
}
