import { OptionsLogiciel } from '../model/options-logiciel';
import { device } from '../platform/device';
import { readRecord, writeRecord } from '../platform/key-value';
import { Store } from '../platform/store';

/** Holds the one settings record; empty until the language was chosen at the first start. */
export const OptionsLogicielStore = new Store<OptionsLogiciel>();

const storageId = 'set-store';
const unsaved = new OptionsLogiciel();

export function settings(): OptionsLogiciel {
  return OptionsLogicielStore.records[0] ?? unsaved;
}

/** What each run of the app begins with, whatever was stored. */
const ofThisRun = {
  persoUtilise: '',
  calcMonsterSet: false,
  pouMagCalc: false,
  pouObjCalc: 0,
  maskClose: true,
  machinePuissante: false,
  tps_pause: device.system === 'Android' ? 200 : 100,
  paddingTB: device.system === 'iOS' && device.version >= 7 ? 20 : 0,
};

/** Whether there are settings from an earlier start. */
export function loadSettings(): boolean {
  const stored = readRecord<Record<string, unknown>>(storageId);
  if (!stored) return false;
  OptionsLogicielStore.replace([OptionsLogiciel.from({ ...stored, ...ofThisRun })]);
  return true;
}

export function createSettings(values: Partial<OptionsLogiciel> = {}): void {
  OptionsLogicielStore.replace([new OptionsLogiciel({ ...ofThisRun, ...values })]);
}

let written = '';

/**
 * Writes them if they changed. Once the browser has deleted them, they return only with the records. False when it does
 * not keep them: they then hold until the page is closed.
 */
export function saveSettings(): boolean {
  const record: Record<string, unknown> = settings();
  const values = OptionsLogiciel.fields.map(({ name }) => [name, record[name]]);
  const now = { id: record.id, ...Object.fromEntries(values) };
  if (JSON.stringify(now) === written || (written && !readRecord(storageId))) return true;
  try {
    writeRecord(storageId, now);
    written = JSON.stringify(now);
    return true;
  } catch {
    return false;
  }
}

/** Writes them again after the browser deleted them. */
export function restoreSettings(): void {
  written = '';
  saveSettings();
}
