import type { ClasseRow } from '../../model/classe';
import { baseClasses } from './base';
import { coreClasses } from './core';
import { ordinaryPeople } from './ordinary-people';
import { prestigeClasses } from './prestige';

/** `pou_niv3: '1213,'` gives the class feature 1213 at level 3. */
export const classes: readonly ClasseRow[] = [...baseClasses, ...coreClasses, ...ordinaryPeople, ...prestigeClasses];
