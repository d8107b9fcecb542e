import type { Perso } from '../../model/perso';
import { folded } from '../../platform/search';
import { Dieux, Langues, Regions } from '../../store/origins';
import { chgtCharHtmlNorm } from '../../text/entities';
import { wordingIn } from '../wording';
import type { Named } from './names';

const catalogues = { dieu: Dieux, origine: Regions, langue: Langues };

/** A name as it is compared: "zon kuthon" is Zon-Kuthon. */
const plain = (name: string) => folded(chgtCharHtmlNorm(name)).replace(/[^\p{L}\p{N}]/gu, '');

/** The id of the deity, region or language that a player means by a name, in English or French; 0 for another one. */
export function isFaithKnown(name: string, kind: keyof typeof catalogues): number {
  const entries: readonly Named[] = catalogues[kind].records;
  const wanted = plain(name);
  // "Taldane" is enough for "Taldane (Common)".
  const isMeant = (known: string) => [known, known.split(' (')[0]].some((way) => plain(way) === wanted);
  const found = entries.find((entry) => isMeant(entry.nomCS_FR)) ?? entries.find((entry) => isMeant(entry.nomCS_EN));
  return found?.id ?? 0;
}

/** A field of the deity that was left empty is kept as "None", in the language of that day. */
export const namesNoDeity = (typed: string): boolean => ['none', 'aucun'].includes(plain(typed));

/** What a player typed as the deity, with "None" in the language of today. */
export const typedDeity = ({ dieu_sup, langue }: Perso): string =>
  namesNoDeity(dieu_sup) ? wordingIn(langue).said('None') : dieu_sup;
