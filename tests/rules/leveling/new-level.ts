/*
 * Builds the NewLevel that the leveling tests start from, either for an existing character or for
 * one being created. In both cases the record of collected choices is also made the sole content
 * of NouveauPersoStore.
 */
import { NouveauPerso } from '../../../src/model/nouveau-perso';
import { NewLevel } from '../../../src/rules/leveling/new-level';
import '../../../src/rules/leveling';
import { NouveauPersoStore } from '../../../src/store/new-character';
import { settings } from '../../../src/store/settings';
import { character, type More } from '../character';

type Collected = Partial<NouveauPerso>;

function levelWith(record: NouveauPerso, perso?: ReturnType<typeof character>): NewLevel {
  NouveauPersoStore.replace([record]);
  return new NewLevel(record, perso);
}

/** The level that follows for a character: `nextLevel('human sorcerer 4', { classe: 4 })`. */
export function nextLevel(who: string, collected: Collected = {}, more: More = {}): NewLevel {
  const perso = character(who, more);
  // An unset value would make the whole Intelligence look newly gained; one set by a test is kept.
  perso.intelligence_comp_dernier_niv ||= perso.intelligence;
  return levelWith(new NouveauPerso({ classe: perso.classe1, ...collected }), perso);
}

/** The first level of a character that is being created. */
export function firstLevel(collected: Collected): NewLevel {
  // No existing character may be in use while a new one is created.
  settings().persoUtilise = '';
  return levelWith(new NouveauPerso({ creation: true, race: 6, ...collected }));
}
