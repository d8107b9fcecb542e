import type { ClasseRow } from '../../model/classe';
import { baseClasses } from './base';
import { coreClasses } from './core';
import { ordinaryPeople } from './ordinary-people';
import { corePrestigeClasses } from './prestige-core';
import { furtherPrestigeClasses } from './prestige-further';

/** Every class beyond the four that the app began with. */
export const moreClasses: readonly ClasseRow[] = [
  ...coreClasses,
  ...baseClasses,
  ...corePrestigeClasses,
  ...furtherPrestigeClasses,
  ...ordinaryPeople,
];
