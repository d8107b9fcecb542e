/*
 * Adds records from packs of text to stores that may already hold shipped ones. For each entry of
 * a pack, the catalogue name picks a loader, which splits the text into records, reads them as
 * rows, completes their names and adds the results to its store.
 */
import { contentPacks } from '../data/content-packs';
import { Archetype, ArchetypeAni } from '../model/archetype';
import { Classe } from '../model/classe';
import { Domaine } from '../model/domaine';
import { EidolonModele, EidolonProfil, Evolution } from '../model/eidolon';
import { Materiau } from '../model/materiau';
import { MonstreB } from '../model/monstre-b';
import { Objet } from '../model/objet';
import { Pouvoir } from '../model/pouvoir';
import { Propriete } from '../model/propriete';
import { Race } from '../model/race';
import type { Store } from '../platform/store';
import { readRecordText, recordTextsOf } from '../text/record-text';
import { Archetypes, ArchetypesAni } from './archetypes';
import { Proprietes } from './armours';
import { withNames } from './catalogue';
import { Classes } from './classes';
import { MonstresB } from './creatures';
import { Domaines } from './domains';
import { EidolonModeles, EidolonProfils, Evolutions } from './eidolons';
import { Objets } from './items';
import { Materiaux } from './materials';
import { Pouvoirs } from './powers';
import { Races } from './races';

type Loader = (texts: string) => void;

/**
 * Unlike shipped rows, which wait until they are asked for, these records are all made during the
 * call.
 */
function into<T extends { id: number }>(store: Store<T>, type: { from(values: Record<string, unknown>): T }): Loader {
  return (texts) => {
    const rows = recordTextsOf(texts).map(readRecordText);
    // A row with just nom_EN "Bane" gets "Bane" for its other three names. In a catalogue store,
    // adding also drops a row still waiting under the same id, so that row can't replace the new
    // record later.
    store.add(...rows.map((row) => type.from({ ...withNames(row), numId: row.id })));
  };
}

const loaders: Readonly<Record<string, Loader>> = {
  pouvoirs: into(Pouvoirs, Pouvoir),
  classes: into(Classes, Classe),
  archetypes: into(Archetypes, Archetype),
  domaines: into(Domaines, Domaine),
  monstresB: into(MonstresB, MonstreB),
  objets: into(Objets, Objet),
  proprietes: into(Proprietes, Propriete),
  races: into(Races, Race),
  archetypesAni: into(ArchetypesAni, ArchetypeAni),
  materiaux: into(Materiaux, Materiau),
  evolutions: into(Evolutions, Evolution),
  eidolonModeles: into(EidolonModeles, EidolonModele),
  eidolonProfils: into(EidolonProfils, EidolonProfil),
};

/** Adds the records of other books to the shipped ones. */
export function addContentPacks(packs = contentPacks): void {
  for (const pack of packs) {
    // Each name in a pack must be a key of `loaders`; another one throws and ends the loading,
    // with earlier entries already added.
    for (const [catalogue, texts] of Object.entries(pack)) loaders[catalogue](texts);
  }
}
