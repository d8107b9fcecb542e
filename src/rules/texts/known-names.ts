import type { Perso } from '../../model/perso';
import { Dieux, Langues, Regions } from '../../store/origins';
import { withoutAccents } from '../../text/entities';
import { premLetMaj } from '../../text/vocabulary';
import { wordingIn } from '../wording';
import type { Named } from './names';

const catalogues = { dieu: Dieux, origine: Regions, langue: Langues };

/** The id of the deity, region or language that a player means by a name, in English or French; 0 for another one. */
export function isFaithKnown(name: string, kind: keyof typeof catalogues): number {
  const entries: readonly Named[] = catalogues[kind].records;
  const wanted = premLetMaj(withoutAccents(name.trim()));
  const isMeant = (known: string) => premLetMaj(known) === wanted;
  const found = entries.find((entry) => isMeant(entry.nomCS_FR)) ?? entries.find((entry) => isMeant(entry.nomCS_EN));
  return found?.id ?? 0;
}

/** A field of the deity that was left empty is kept as "None", in the language of that day. */
export const namesNoDeity = (typed: string): boolean => typed === 'None' || typed === 'Aucun';

/** What a player typed as the deity, with "None" in the language of today. */
export const typedDeity = ({ dieu_sup, langue }: Perso): string =>
  namesNoDeity(dieu_sup) ? wordingIn(langue).said('None') : dieu_sup;
