import { getCodePerso, readCharacterCode } from '../src/app/character-code';
import { addSentCharacter } from '../src/app/sent-characters';
import { AlliesPer, slotField } from '../src/model/allies-per';
import { Perso } from '../src/model/perso';
import { PouvoirBaz } from '../src/model/pouvoir-baz';
import { allySlots } from '../src/model/tables/creature-slots';
import type { FieldInfo } from '../src/platform/record';
import '../src/rules';
import { contextOf } from '../src/rules/character-context';
import type { Context } from '../src/rules/context';
import { recalculate } from '../src/rules/recalculation/recalculate';
import { sheetSections } from '../src/rules/sheet/sections';
import { contextOfSlot } from '../src/rules/slots/slots';
import { AlliesPers, Persos } from '../src/store/persisted';
import { settings } from '../src/store/settings';

interface Given {
  perso: Record<string, unknown>;
  alliesPer?: Record<string, unknown>;
}

/** The character as it is once it was opened, or the ally in one of its slots. */
function opened({ perso: values, alliesPer = {} }: Given, slot: number): Context {
  const perso = Perso.from(values);
  Persos.replace([perso]);
  AlliesPers.replace([AlliesPer.from({ ...alliesPer, saveId: perso.saveId })]);
  settings().persoUtilise = perso.id;
  recalculate(perso, { everything: true });
  const ally = allySlots.find(({ number }) => number === slot);
  const c = ally ? contextOfSlot(perso, ally) : contextOf(perso);
  if (!c) throw new Error(`there is no ally in slot ${slot}`);
  return c;
}

/** The page of the sheet. */
export function pageOf(given: Given, slot: number): string {
  const { allies, master, slot: place } = opened(given, slot);
  const read = (field: (typeof sheetSections)[number]['field']) =>
    allies && place.kind !== 'character' ? slotField(allies, place.prefix, field) : master[field];
  return sheetSections.map(({ field }) => read(field)).join('');
}

/** The named computed fields, or all of them. */
export function valuesOf(given: Given, names: readonly string[], slot: number): Record<string, unknown> {
  const record = opened(given, slot).record as unknown as Record<string, unknown>;
  const { fields } = record.constructor as unknown as { fields: readonly FieldInfo[] };
  const unknown = names.filter((name) => !fields.some((field) => field.name === name));
  if (unknown.length > 0) throw new Error(`there is no field ${unknown.join(', ')}`);
  const computed = fields.filter((field) => field.kind !== 'plain').map((field) => field.name);
  return Object.fromEntries((names.length > 0 ? names : computed).map((name) => [name, record[name]]));
}

/** The character in the text of a file: its fields as JSON, or a character code. */
export function characterIn(text: string): Given {
  if (text.trimStart().startsWith('{')) {
    const { perso = {}, alliesPer = {}, ...others } = JSON.parse(text);
    const [misplaced] = Object.keys(others);
    if (misplaced) throw new Error(`${misplaced} stands neither in perso nor in alliesPer`);
    refuseUnread(Perso, perso);
    refuseUnread(AlliesPer, alliesPer);
    return { perso, alliesPer };
  }
  const sent = readCharacterCode(text.trim());
  if (!sent) throw new Error('the file holds neither JSON nor a character code');
  addSentCharacter(sent);
  return { perso: { ...sent.character }, alliesPer: { ...sent.allies } };
}

/** A misspelt name, or that of a field which is worked out from an entered one, would be passed over without a word. */
function refuseUnread(type: typeof Perso | typeof AlliesPer, values: Record<string, unknown>): void {
  const known = new Set(type.fields.map(({ name }) => name));
  for (const name of Object.keys(values)) {
    if (!known.has(name)) throw new Error(`there is no field ${name}`);
    const entered = `${name}_base`;
    if (type.hasRule(name) && known.has(entered)) throw new Error(`${name} is worked out: enter ${entered}`);
  }
}

/** The character code, to import the character into the app. */
export function codeOf(given: Given): string {
  return getCodePerso(opened(given, 0).master);
}

/** What a bonus record holds to tell which power it is. */
const noBonus = /^(id|numId|nom.*|type|domaine|lignage|affliction|typ_ExtSurMag)$/;

/** Which powers in effect set the bonus fields whose names begin so: "CA_esq 1 Dodge (1372)". */
export function bonusesOf(given: Given, beginning: string, slot: number): string[] {
  const fields = PouvoirBaz.fields.filter(({ name }) => name.startsWith(beginning) && !noBonus.test(name));
  if (fields.length === 0) throw new Error(`no bonus field begins with ${beginning}: see src/model/pouvoir-baz.ts`);
  const { active } = opened(given, slot);
  return fields.flatMap(({ name }) => {
    const field = name as keyof PouvoirBaz;
    return active
      .filter((power) => power[field])
      .map((power) => `${field} ${power[field]} ${power.nomCS_EN} (${power.numId})`);
  });
}
