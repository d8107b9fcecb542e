import { classes } from '../data/classes';
import { Classe } from '../model/classe';
import { Store } from '../platform/store';
import { catalogue } from './catalogue';

export const Classes = catalogue(Classe, classes);

/** Classes on offer in the wizards' pickers. */
export const Classes_temp1 = new Store<Classe>();
export const Classes_temp2 = new Store<Classe>();
