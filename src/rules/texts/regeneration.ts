import { getTextLangue } from '../../app/language';
import type { Language } from '../../text/language';

/** What stops a regeneration, in the order in which its amounts are kept. */
const stoppedBy = [
  'fire, acid',
  'evil weapons, evil effects',
  'evil artefacts, evil effects',
  'good weapons, good effects',
  'cold iron',
  'cold, evil weapons, evil effects',
  'silver, good weapons, good effects',
  'good and mythic effects/weapons',
];

/** "5 (fire, acid) and 10 (cold iron)" */
export function genRegtext(amounts: readonly number[], language: Language): string {
  return stoppedBy
    .map((label, i) => (amounts[i] > 0 ? `${amounts[i]} (${getTextLangue(label, language)})` : ''))
    .filter(Boolean)
    .join(` ${getTextLangue('and', language)} `);
}
