/** Lawful, neutral or chaotic, then good, neutral or evil. */
export const alignments = ['LG', 'NG', 'CG', 'LN', 'N', 'CN', 'LE', 'NE', 'CE'];
