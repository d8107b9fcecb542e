import { flag, named, real, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { namedEntry, type Row } from './named-entry';

/** A kind of ammunition, with the weapons that fire it. Price and weight are those of one piece. */
export const Munition = recordType('Munition', {
  ...namedEntry,
  armes: text(),
  ...named('gpe_arbaletes gpe_arcs', flag()),
  ...named('prix poids', real()),
});
export type Munition = InstanceType<typeof Munition>;
export type MunitionRow = Row<Munition>;
