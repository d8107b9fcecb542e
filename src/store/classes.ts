/*
 * Serves the class rows in id order, each made when asked for.
 */
import { classes } from '../data/classes';
import { Classe } from '../model/classe';
import { catalogue } from './catalogue';
import { inIdOrder } from './in-id-order';

export const Classes = catalogue(Classe, inIdOrder(classes));
