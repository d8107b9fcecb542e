/** Small records that are there at once when the app starts: each is kept as JSON under an id of its own. */
export function readRecord<T extends object>(id: string): T | undefined {
  try {
    return JSON.parse(localStorage.getItem(id) ?? '') ?? undefined;
  } catch {
    // None is kept, or it is damaged, or the browser is told to keep nothing and refuses even to look.
    return undefined;
  }
}

/** Throws when the browser cannot keep the record; the one kept before stays. */
export function writeRecord(id: string, record: object): void {
  localStorage.setItem(id, JSON.stringify(record));
}
