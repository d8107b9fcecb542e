import { eidolonForms, evolutions } from '../data/eidolons';
import { type EidolonModele, EidolonProfil, Evolution } from '../model/eidolon';
import { Store } from '../platform/store';
import { catalogue } from './catalogue';

export const EidolonProfils = catalogue(EidolonProfil, eidolonForms);
export const Evolutions = catalogue(Evolution, evolutions);

/** Ready-made eidolons. None is written, and the form hides their select. */
export const EidolonModeles = new Store<EidolonModele>();
