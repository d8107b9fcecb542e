/**
 * What stands after a power's name, "(DC 15, 3/d)", as rows `id: (t) => text`. A row writes its parentheses; one
 * that has nothing to say gives ''.
 */

import { idTable } from './id-table';
import type { PowerTextContext } from './power-text-context';

export type InformationRule = (t: PowerTextContext) => string;

const table = idTable<InformationRule>('information');

export const information = table.add;

export const informationRow = table.get;
