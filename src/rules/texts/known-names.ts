import { Dieux, Langues, Regions } from '../../store/origins';
import { letterEntities } from '../../text/entities';
import { premLetMaj } from '../../text/vocabulary';
import type { Named } from './names';

const catalogues = { dieu: Dieux, origine: Regions, langue: Langues };

/** The id of the deity, region or language that a player means by a name, in English or French; 0 for another one. */
export function isFaithKnown(name: string, kind: keyof typeof catalogues): number {
  const entries: readonly Named[] = catalogues[kind].records;
  const plain = premLetMaj(name);
  const written = premLetMaj(letterEntities(name));
  const found =
    entries.find((entry) => entry.nomCS_FR === plain) ??
    entries.find((entry) => entry.nomCS_EN === plain) ??
    entries.find((entry) => entry.nom_FR === written) ??
    entries.find((entry) => entry.nom_EN === plain);
  return found?.id ?? 0;
}
