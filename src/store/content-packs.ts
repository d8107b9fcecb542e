import type { ContentPack } from '../data/content-packs';
import { Archetype, ArchetypeAni } from '../model/archetype';
import { Classe } from '../model/classe';
import { Domaine } from '../model/domaine';
import { EidolonModele, EidolonProfil, Evolution } from '../model/eidolon';
import { Materiau } from '../model/materiau';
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
import { Domaines } from './domains';
import { EidolonModeles, EidolonProfils, Evolutions } from './eidolons';
import { Objets } from './items';
import { Materiaux } from './materials';
import { Pouvoirs } from './powers';
import { Races } from './races';

interface Target<T extends { id: number }> {
  type: { from(values: Record<string, unknown>): T };
  store: Store<T>;
}
const target = <T extends { id: number }>(type: Target<T>['type'], store: Store<T>) => {
  return (text: string) => {
    const records = recordTextsOf(text).map((record) => {
      const values = readRecordText(record);
      return type.from({ ...withNames(values), numId: values.id });
    });
    store.add(...records);
  };
};

const catalogues: Record<string, (text: string) => void> = {
  Pouvoirs: target(Pouvoir, Pouvoirs),
  Classes: target(Classe, Classes),
};
