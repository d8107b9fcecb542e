import { classes } from '../data/classes';
import { Classe } from '../model/classe';
import { catalogue } from './catalogue';

export const Classes = catalogue(Classe, classes);
