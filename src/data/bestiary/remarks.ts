/** What several animals do better in some situations. */
export const byScent = {
  txtComp_FRi: "Survie - +4 pour pister à l'odorat",
  txtComp_ENi: 'Survival - +4 when tracking by scent',
};

/**
 * Has the same two keys as the other remarks, so spreading two into one object keeps only the
 * last.
 */
export const inUndergrowth = {
  txtComp_FRi: 'Discrétion - +4 dans les épais fourrés',
  txtComp_ENi: 'Stealth - +4 in undergrowth',
};

/**
 * The plus sign is fixed text, so `bonus` should be positive: 4 with 'in stony environs' gives
 * 'Stealth - +4 in stony environs'.
 */
export function stealthy(bonus: number, english: string, french: string) {
  return { txtComp_FRi: `Discrétion - +${bonus} ${french}`, txtComp_ENi: `Stealth - +${bonus} ${english}` };
}
