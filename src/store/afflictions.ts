/*
 * Sorts the affliction rows by id and makes each record on first request.
 */
import { afflictions } from '../data/afflictions';
import { Affliction } from '../model/affliction';
import { catalogue } from './catalogue';
import { inIdOrder } from './in-id-order';

export const Afflictions = catalogue(Affliction, inIdOrder(afflictions));
