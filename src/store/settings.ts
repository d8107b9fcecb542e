import { OptionsLogiciel } from '../model/options-logiciel';
import { readRecord, writeRecord } from '../platform/key-value';
import { Store } from '../platform/store';

/** Holds the one settings record; empty until the language was chosen at the first start. */
export const OptionsLogicielStore = new Store<OptionsLogiciel>();

const storageId = 'set-store';
const unsaved = new OptionsLogiciel();

export function settings(): OptionsLogiciel {
  return OptionsLogicielStore.records[0] ?? unsaved;
}

/** Whether there are settings from an earlier start. */
export function loadSettings(): boolean {
  const stored = readRecord<Record<string, unknown>>(storageId);
  if (!stored) return false;
  OptionsLogicielStore.replace([OptionsLogiciel.from(stored)]);
  return true;
}

export function saveSettings(): void {
  const record = settings() as unknown as Record<string, unknown>;
  const values = OptionsLogiciel.fields.map(({ name }) => [name, record[name]]);
  writeRecord(storageId, { id: record.id, ...Object.fromEntries(values) });
}
