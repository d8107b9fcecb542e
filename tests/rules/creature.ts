import { AlliesPer } from '../../src/model/allies-per';
import { Monstre } from '../../src/model/monstre';
import { Perso } from '../../src/model/perso';
import { creatureSlots } from '../../src/model/tables/creature-slots';
import { Context } from '../../src/rules/context';
import { Monstres_tot } from '../../src/store/creatures';

/** A creature in a line: `creature({ levels: { 5: 7 }, owns: [6449], entered: { 7576: 1 } })`. */
export interface Who {
  /** Class levels by class id, in the order of the class slots. */
  levels?: Record<number, number>;
  owns?: readonly number[];
  chose?: readonly number[];
  has?: readonly number[];
  /** Powers switched on in play, with what was entered. */
  entered?: Record<number, string | number>;
  /** The shape taken: the power and the creature's id. */
  shape?: readonly [power: number, creature: number];
  record?: Partial<Perso>;
  /** What only creatures have. */
  bestiary?: Partial<Monstre>;
  allies?: Partial<AlliesPer>;
  /** Makes the creature an ally of this character, in a slot. */
  of?: Context;
  slot?: (typeof creatureSlots)[number]['name'];
}

const list = (ids: readonly number[] = []) => ids.map((id) => `${id},`).join('');

/** Gives a record values as they are, also in fields that the app works out at every set. */
export function setValues(record: Perso, values: object): void {
  const { $ } = record as unknown as { $: object };
  const always = new Set(Perso.fields.filter(({ kind }) => kind === 'always').map(({ name }) => name));
  for (const [field, value] of Object.entries(values))
    Object.assign(always.has(field) ? $ : record, { [field]: value });
}

export function creature(who: Who): Context {
  const record = new Perso({
    pouvoirs_du_perso: list(who.owns),
    pouvoirs_du_perso_base: list(who.chose),
    pouvoirs_actifs: list(who.has),
    ...who.record,
  });
  for (const [place, [id, level]] of Object.entries(who.levels ?? { 1: 0 }).entries()) {
    Object.assign(record, { [`classe${place + 1}`]: Number(id), [`classe${place + 1}_niv`]: level });
  }
  record.niveau = 0; // worked out from the class levels
  const { niveau: _, ...given } = who.record ?? {};
  setValues(record, { ...given, ...who.bestiary });
  const slot = creatureSlots.find(({ name }) => name === (who.slot ?? '')) ?? creatureSlots[0];
  const allies = new AlliesPer(who.allies);
  const entries = Object.entries(who.entered ?? {}).map(([id, value]) => `${id}_${value}_-1_-1,`);
  const [sort_metamorphose, creature_metamorphosee] = who.shape ?? [0, 0];
  const state = { pouvoirs_actives: entries.join(''), sort_metamorphose, creature_metamorphosee };
  const owner = who.of ? allies : record;
  for (const [field, value] of Object.entries(state)) Object.assign(owner, { [slot.prefix + field]: value });
  return new Context(record, who.of?.master ?? record, allies, slot);
}

let lastForm = 100_000;

/** A creature whose form can be taken; gives its id. */
export function form(type: string, size: number, more: Partial<Monstre> = {}): number {
  lastForm++;
  Monstres_tot.add(new Monstre({ id: lastForm, type_base: type, typ_taille_temp: size, ...more }));
  return lastForm;
}
