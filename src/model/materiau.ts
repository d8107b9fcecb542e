import { flag, named, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { namedEntry, type Row } from './named-entry';

/** A special material. `code` is its key among the materials of an item. */
export const Materiau = recordType('Materiau', {
  ...namedEntry,
  ...named('bouclier armure arme', flag(true)),
  code: text(),
  livre: text('Core'),
});
export type Materiau = InstanceType<typeof Materiau>;
export type MateriauRow = Row<Materiau>;
