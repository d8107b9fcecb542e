import type { PouvoirRow } from '../../../model/pouvoir';

/** Feats that share what stands in front of them: `feats({ don_de_combat: true }, [...])`. */
export function feats(shared: Partial<PouvoirRow>, rows: readonly PouvoirRow[]): PouvoirRow[] {
  return rows.map((row) => ({ type: 'don', ...shared, ...row }));
}

export function combatFeats(rows: readonly PouvoirRow[]): PouvoirRow[] {
  return feats({ don_de_combat: true }, rows);
}

/** The prerequisite that one of these powers meets. */
export function anyPower(ids: readonly number[]): string {
  return `pou:${ids.map((id) => `${id},`).join('|')}//`;
}
