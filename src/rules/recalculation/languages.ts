import type { Perso } from '../../model/perso';
import { calculating } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { Langues } from '../../store/origins';
import { chgtCharHtml } from '../../text/entities';
import { listOf } from '../../text/id-lists';
import { premLetMaj } from '../../text/vocabulary';
import { contextOf } from '../character-context';

/** The language of a name that a player typed, in English or French. */
function languageNamed(name: string) {
  const plain = premLetMaj(name);
  const written = chgtCharHtml(premLetMaj(name));
  return Langues.records.findLast(
    ({ nom_EN, nom_FR, nomCS_EN, nomCS_FR }) => [nom_EN, nomCS_EN, nomCS_FR].includes(plain) || nom_FR === written,
  );
}

/** Languages typed by name that the catalogue knows become its own. */
export function checkLanguesSup(perso: Perso): void {
  const typed = perso.langues_sup.split(', ').filter(Boolean);
  const known = typed.map(languageNamed).filter((language) => language !== undefined);
  perso.langues += listOf(known.map((language) => language.id));
  perso.langues_sup = typed.filter((name) => !languageNamed(name)).join(', ');
  calculating(contextOf(perso), () => recompute(perso, 'langues_parlees_stxt', 'langues_parlees'));
}
