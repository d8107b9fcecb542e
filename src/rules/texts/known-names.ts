import type { Perso } from '../../model/perso';
import { Dieux, Langues, Regions } from '../../store/origins';
import { letterEntities } from '../../text/entities';
import { premLetMaj } from '../../text/vocabulary';
import { wordingIn } from '../wording';
import type { Named } from './names';

const catalogues = { dieu: Dieux, origine: Regions, langue: Langues };

/** The id of the deity, region or language that a player means by a name, in English or French; 0 for another one. */
export function isFaithKnown(name: string, kind: keyof typeof catalogues): number {
  const entries: readonly Named[] = catalogues[kind].records;
  const plain = premLetMaj(name.trim());
  const written = premLetMaj(letterEntities(name.trim()));
  const found =
    entries.find((entry) => entry.nomCS_FR === plain) ??
    entries.find((entry) => entry.nomCS_EN === plain) ??
    entries.find((entry) => entry.nom_FR === written) ??
    entries.find((entry) => entry.nom_EN === plain);
  return found?.id ?? 0;
}

/** A field of the deity that was left empty is kept as "None", in the language of that day. */
export const namesNoDeity = (typed: string): boolean => typed === 'None' || typed === 'Aucun';

/** What a player typed as the deity, with "None" in the language of today. */
export const typedDeity = ({ dieu_sup, langue }: Perso): string =>
  namesNoDeity(dieu_sup) ? wordingIn(langue).said('None') : dieu_sup;
