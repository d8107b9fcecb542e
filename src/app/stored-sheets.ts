/**
 * Which characters have their sheet stored as this build of the app works it out. Such a sheet can be shown before the
 * rules have come. Each is known by a digest of all that it was worked out from: whatever changes that, and wherever
 * the app was when it ended, an old sheet never passes for a current one.
 */

import type { Perso } from '../model/perso';
import type { AllySlot } from '../model/tables/creature-slots';
import { readRecord, writeRecord } from '../platform/key-value';
import { AlliesPers, Objets_perso, Persos } from '../store/persisted';
import { findStudiedAlliesPer } from './studied';

/** An ally whose page belongs to the sheet, under the name that the strip gives it. */
export interface ShownAlly {
  readonly number: AllySlot['number'];
  readonly name: string;
}

/** What the rules say of a sheet besides its pages. */
export interface SheetHead {
  readonly title: string;
  readonly allies: readonly ShownAlly[];
}

interface StoredSheet extends SheetHead {
  readonly digest: string;
}

const storageId = 'stored-sheets';
const storedSheets = () => readRecord<Record<string, StoredSheet>>(storageId) ?? {};

/**
 * The page's own script is named after all that it loads; a browser's extensions may add others. While developing no
 * name tells one build from the next.
 */
const build = () =>
  import.meta.env.PROD ? document.querySelector<HTMLScriptElement>('script[type=module]')?.src : undefined;

async function digestOf(character: Perso): Promise<string | undefined> {
  const allies = findStudiedAlliesPer(character);
  const ownBuild = build();
  // Browsers that lack it keep no characters either.
  if (!ownBuild || !allies || !globalThis.crypto?.subtle) return undefined;
  const items = Objets_perso.records.map((item) => Objets_perso.contentsOf(item));
  const all = [ownBuild, ...items, AlliesPers.contentsOf(allies), Persos.contentsOf(character)].join('\n');
  const digest = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(all));
  return Array.from(new Uint8Array(digest), (byte) => byte.toString(16).padStart(2, '0')).join('');
}

/** Notes that the sheet of a character is worked out, as its record holds it now. */
export async function noteSheet(character: Perso, { title, allies }: SheetHead): Promise<void> {
  const digest = await digestOf(character);
  const known = storedSheets();
  if (!digest || known[character.id]?.digest === digest) return;
  const kept = Object.entries(known).filter(([id]) => Persos.has(id));
  try {
    writeRecord(storageId, { ...Object.fromEntries(kept), [character.id]: { digest, title, allies } });
  } catch {
    // Without room for it, the next start waits for the rules.
  }
}

/** What belongs to the stored sheet of a character; undefined where that may not be what the rules would make of it. */
export async function currentSheet(character: Perso): Promise<SheetHead | undefined> {
  const sheet = storedSheets()[character.id];
  return sheet && sheet.digest === (await digestOf(character)) ? sheet : undefined;
}
