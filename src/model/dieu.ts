import { flag, named, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { namedEntry, type Row } from './named-entry';

type Kind =
  'dieu' | 'seigneur demon' | 'archidiable' | 'aine' | 'seigneur empyreen' | 'seigneur elementaire' | 'cavalier';

/** A deity or a philosophy, with the domains it grants and its favoured weapon. */
export const Dieu = recordType('Dieu', {
  ...namedEntry,
  AL: text<'LG' | 'NG' | 'CG' | 'LN' | 'N' | 'CN' | 'LE' | 'NE' | 'CE'>('N'),
  ...named('domaines sous_domaines', text()),
  arme: text('5,'),
  type: text<Kind>('dieu'),
  philosophie: flag(),
});
export type Dieu = InstanceType<typeof Dieu>;
export type DieuRow = Row<Dieu>;
