import { int, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { namedEntry } from './named-entry';

/** A slot on the allies screen: the creature in it (0 for none), named after it while a character is open. */
export const Allie = recordType('Allie', { ...namedEntry, icon: text(), monId: int(), codeEnt: text() });
export type Allie = InstanceType<typeof Allie>;
