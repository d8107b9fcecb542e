/** Small records that are there at once when the app starts: each is kept as JSON under an id of its own. */
export function readRecord<T extends object>(id: string): T | undefined {
  const stored = readText(id);
  return stored === null ? undefined : JSON.parse(stored);
}

/** A browser that is told to keep nothing refuses even to look. */
function readText(id: string): string | null {
  try {
    return localStorage.getItem(id);
  } catch {
    return null;
  }
}

/** Throws when the browser cannot keep the record; the one kept before stays. */
export function writeRecord(id: string, record: object): void {
  localStorage.setItem(id, JSON.stringify(record));
}
