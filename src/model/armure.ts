import { flag, int, named } from '../platform/fields';
import { recordType } from '../platform/record';
import { namedEntry, type Row } from './named-entry';

const fields = {
  ...namedEntry,
  ...named('bouclier pavois', flag()),
  /** The weapons that a shield bashes with, plain and spiked. */
  ...named('arme arme_pointes', int()),
  icone: flag(),
  /** 1 light, 2 medium, 3 heavy. */
  type: int(1),
  bonus: int(),
  /** Highest Dexterity bonus; 99 for no limit. */
  dex: int(99),
  ...named('pen echec_sorts poids prix', int()),
};

/** A kind of armour or shield. */
export const Armure = recordType('Armure', fields);
export type Armure = InstanceType<typeof Armure>;
export type ArmureRow = Row<Armure>;
