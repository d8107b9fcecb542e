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

/** A head that players pick first, and the feats that it opens. It asks for what any one of them asks for. */
export function withVariants(head: PouvoirRow, variants: readonly PouvoirRow[]): PouvoirRow[] {
  const ways = new Set(variants.map(({ conditions = '' }) => conditions));
  return [
    { ...head, base_de_deroulement: true, conditions: ways.has('') ? '' : [...ways].join('||') },
    ...variants.map((row) => ({ ...row, deroule_sur_pouId: head.id })),
  ];
}
