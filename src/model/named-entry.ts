import { derived, int, text } from '../platform/fields';
import { chgtCharHtmlNorm } from '../text/entities';

interface Names {
  nom_EN: string;
  nom_FR: string;
}

/** What the small catalogue records begin with: an id, both names, and the plain forms that lists are sorted by. */
export const namedEntry = {
  id: int(),
  nom_EN: text(),
  nom_FR: text(),
  nomCS_FR: derived(text(), (entry: Names) => chgtCharHtmlNorm(entry.nom_FR)),
  nomCS_EN: derived(text(), (entry: Names) => chgtCharHtmlNorm(entry.nom_EN)),
};

/** A record as a data file writes it: only what differs from the defaults, French letters plain. */
export type Row<T> = Partial<Omit<T, 'nomCS_FR' | 'nomCS_EN'>> & { id: number; nom_EN: string; nom_FR: string };
