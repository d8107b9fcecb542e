import { int, text } from '../platform/fields';
import { recordType } from '../platform/record';

/** A custom item as it is stored: its item id, from 1000000 up, and its text. */
export const ObjetPer = recordType('ObjetPer', { objId: int(), txt: text() });
export type ObjetPer = InstanceType<typeof ObjetPer>;
