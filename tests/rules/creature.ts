import { AlliesPer } from '../../src/model/allies-per';
import { asCharacter, type Being, isCreature } from '../../src/model/being';
import { Monstre } from '../../src/model/monstre';
import { Perso } from '../../src/model/perso';
import { classSlots } from '../../src/model/tables/class-slots';
import type { AllySlot } from '../../src/model/tables/creature-slots';
import { creatureSlots } from '../../src/model/tables/creature-slots';
import { Context } from '../../src/rules/context';
import { Monstres_tot } from '../../src/store/creatures';

/** A creature in a line: `creature({ levels: { 5: 7 }, owns: [6449], entered: { 7576: 1 } })`. */
export interface Character {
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
  allies?: Partial<AlliesPer>;
  bestiary?: undefined;
  of?: undefined;
  slot?: undefined;
}

export interface Who extends Omit<Character, 'bestiary' | 'of' | 'slot'> {
  /** What only creatures have; their `record` takes the fields that they share with characters. */
  bestiary?: Partial<Monstre>;
  /** The character whose ally it is. */
  of?: Context;
  slot?: AllySlot['name'];
}

type Ally = Who & ({ bestiary: object } | { of: Context } | { slot: string });

const list = (ids: readonly number[] = []) => ids.map((id) => `${id},`).join('');

/** Gives a record values as they are, also in fields that the app works out at every set. */
export function setValues(record: Being, values: object): void {
  const type = isCreature(record) ? Monstre : Perso;
  const { $ } = record as unknown as { $: unknown[] };
  for (const [name, value] of Object.entries(values)) {
    const field = type.fields.find((field) => field.name === name);
    if (!field || field.kind === 'derived') throw new Error(`${type.typeName} has no field ${name} to set`);
    if (field.kind === 'always') $[field.place] = value;
    else Object.assign(record, { [name]: value });
  }
}

function characterOf(who: Who): Perso {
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
  setValues(record, given);
  return record;
}

function allyOf(who: Who): Monstre {
  const record = new Monstre({ pouvoirs_du_perso: list(who.owns), pouvoirs_actifs: list(who.has) });
  const classes = Object.entries(who.levels ?? {}).map((pair) => pair.join('_'));
  if (classes.length > 0) record.niveaux_de_classe = classSlots.map((_, place) => classes[place] ?? '0_0').join('/');
  setValues(record, { ...who.record, ...who.bestiary });
  return record;
}

/** With `of`, `slot` or `bestiary` it is an ally, else a character. */
export function creature(who: Character): Context<Perso>;
export function creature(who: Ally): Context<Monstre>;
export function creature(who: Who): Context;
export function creature(who: Who): Context {
  const record = who.of || who.slot || who.bestiary ? allyOf(who) : characterOf(who);
  const slotName = isCreature(record) ? (who.slot ?? 'allie1') : '';
  const slot = creatureSlots.find(({ name }) => name === slotName) ?? creatureSlots[0];
  const allies = new AlliesPer(who.allies);
  const entries = Object.entries(who.entered ?? {}).map(([id, value]) => `${id}_${value}_-1_-1,`);
  const [sort_metamorphose, creature_metamorphosee] = who.shape ?? [0, 0];
  const state = { pouvoirs_actives: entries.join(''), sort_metamorphose, creature_metamorphosee };
  const owner = isCreature(record) ? allies : record;
  for (const [field, value] of Object.entries(state)) Object.assign(owner, { [slot.prefix + field]: value });
  return new Context(
    record,
    asCharacter(record) ?? who.of?.master ?? new Perso({ langue: record.langue }),
    allies,
    slot,
  );
}

let lastForm = 100_000;

/** A creature whose form can be taken; gives its id. */
export function form(type: string, size: number, more: Partial<Monstre> = {}): number {
  lastForm++;
  Monstres_tot.add(new Monstre({ id: lastForm, type_base: type, typ_taille_temp: size, ...more }));
  return lastForm;
}
