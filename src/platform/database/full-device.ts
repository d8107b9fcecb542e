/**
 * Before it opens the stored files, SQLite's file layer tries out the browser on a new, empty file. A full device
 * refuses that one, though it would let the stored ones be read.
 */

const isTrialFile = (name: string) => name.startsWith('.opfs-sahpool-sync-check-');

const standIn = { createSyncAccessHandle: async () => ({ close() {} }) } as unknown as FileSystemFileHandle;

/** From now on this worker passes the trial without a file. */
export function skipTrialFile(): void {
  const directories = FileSystemDirectoryHandle.prototype;
  const { getFileHandle, removeEntry } = directories;
  directories.getFileHandle = async function (name, options) {
    return isTrialFile(name) ? standIn : getFileHandle.call(this, name, options);
  };
  directories.removeEntry = async function (name, options) {
    if (!isTrialFile(name)) await removeEntry.call(this, name, options);
  };
}
