/*
 * Builds the catalogue of races from rows passed through inIdOrder.
 */
import { races } from '../data/races';
import { Race } from '../model/race';
import { catalogue } from './catalogue';
import { inIdOrder } from './in-id-order';

export const Races = catalogue(Race, inIdOrder(races));
