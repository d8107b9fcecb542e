import { curses } from '../data/afflictions/curses';
import { diseases } from '../data/afflictions/diseases';
import { monsterPoisons } from '../data/afflictions/monster-poisons';
import { poisons } from '../data/afflictions/poisons';
import { Affliction } from '../model/affliction';
import { catalogue } from './catalogue';
import { inIdOrder } from './in-id-order';

export const Afflictions = catalogue(Affliction, inIdOrder(poisons, monsterPoisons, diseases, curses));
