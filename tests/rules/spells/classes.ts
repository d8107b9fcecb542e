/*
 * Completes the class store for tests that need spellcasters: definitions of four classes are held
 * here and added where their ids are absent.
 */
import { Classe } from '../../../src/model/classe';
import { Classes } from '../../../src/store/classes';

/** Casters that the catalogue may lack, with just what their spells need. */
const casters: Partial<Classe>[] = [
  {
    id: 2,
    nom_EN: 'Bard',
    nom_FR: 'Barde',
    typeLS: 'profane',
    LS_spontane: true,
    type_nb_sorts_jour: 'bar',
    car_sorts: 'charisme',
  },
  { id: 6, nom_EN: 'Wizard', nom_FR: 'Magicien', typeLS: 'profane', type_nb_sorts_jour: 'mag' },
  {
    id: 9,
    nom_EN: 'Cleric',
    nom_FR: 'Pretre',
    typeLS: 'divin',
    type_nb_sorts_jour: 'mag',
    car_sorts: 'sagesse',
    tous_les_sorts_connus: true,
  },
  { id: 19, nom_EN: 'Magus', nom_FR: 'Magus', typeLS: 'profane', type_nb_sorts_jour: 'bar' },
];

/**
 * Classes already in the store stay untouched, so calling this repeatedly is harmless. Each added
 * class is marked as having a spell list.
 */
export function addCasters(): void {
  const missing = casters.filter(({ id }) => !Classes.has(id as number));
  Classes.add(...missing.map((classe) => new Classe({ ...classe, liste_de_sorts: true })));
}
