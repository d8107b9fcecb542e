/*
 * Switches powers on one by one and off again, and holds the computed fields against those of a
 * character that had them all from the start, then against those from before the first switch.
 * Characters come from seeded random choices or from a short table of fixed cases, and both go
 * through `expectSameInAnyOrder`. Another character is computed in full between the steps, so that
 * anything the calculations wrongly shared would show.
 */
import { expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { changeRecalcPerso } from '../../../src/rules/slots/requests';
import { powersWithBonusRule } from '../../../src/rules/tables/bonuses';
import { Classes } from '../../../src/store/classes';
import { Persos } from '../../../src/store/persisted';
import { Pouvoirs } from '../../../src/store/powers';
import { Races } from '../../../src/store/races';
import { desactivPou } from '../../../src/text/active-powers';
import { character } from '../character';

/** Numbers that look random and are the same at each run. */
function randomNumbers(seed: number) {
  // The product can pass 2 ** 53 and be rounded, but equally so at each run. Seed 1 leads to the
  // state 1103527590, about 0.514 of the range, so `below(16)` gives 8.
  let state = seed;
  const below = (limit: number) => {
    state = (state * 1103515245 + 12345) % 2147483648;
    return Math.floor((state / 2147483648) * limit);
  };
  // Draws with repetition: the same thing can come twice.
  const some = <T>(from: readonly T[], count: number) => Array.from({ length: count }, () => from[below(from.length)]);
  return { below, some };
}

const effects = [
  ...new Set([...powersWithBonusRule(), ...Pouvoirs.where((power) => power.activation_utile).map((p) => p.id)]),
];
/**
 * A bonus rule may carry an id that the catalogue of powers lacks, and such an id cannot be
 * switched on here.
 */
const switchable = effects.filter((id) => Pouvoirs.has(id));
const ownable = Pouvoirs.where((power) => power.type !== 'sort').map((power) => power.id);

function anyCharacter(seed: number) {
  const { below, some } = randomNumbers(seed);
  // The same class can be drawn twice. It then becomes one class of up to 20 levels, while two
  // different ones get up to 10 each, so the total never passes 20.
  const [first, second] = some(Classes.records, 2).map((classe) => classe.nom_EN);
  const [race] = some(Races.records, 1);
  const scores = ['Str', 'Dex', 'Con', 'Int', 'Wis', 'Cha'].map((ability) => `${ability} ${6 + below(16)}`);
  const classes =
    first === second ? `${first} ${1 + below(20)}` : `${first} ${1 + below(10)} ${second} ${1 + below(10)}`;
  return {
    who: `${race.nom_EN} ${classes}, ${scores.join(', ')}`,
    owns: some(ownable, 12),
    on: [...new Set(some(switchable, 8))],
    below,
  };
}

/** All that is computed. The order of a list says only in which order things were switched on. */
function computed(perso: Perso): Record<string, unknown> {
  const record = perso as unknown as Record<string, unknown>;
  const names = Perso.fields.filter((field) => field.kind !== 'plain').map((field) => field.name);
  return Object.fromEntries(names.map((name) => [name, sorted(record[name])]));
}

function sorted(value: unknown): unknown {
  // Compares lists by their pieces: both "b,a," and "a,b," become ",a,b".
  return typeof value === 'string' ? value.split(/[,;]/).sort().join() : value;
}

function toggle(perso: Perso, power: number, on: boolean): void {
  const { pouvoirs_actives } = perso;
  perso.pouvoirs_actives = on ? `${pouvoirs_actives}${power}_-1_-1_-1,` : desactivPou(power, pouvoirs_actives);
  // The request must come before `recalculate`, which gets no options here and has to learn from
  // it what changed.
  changeRecalcPerso(perso, '', 'pouAct,', power);
  recalculate(perso);
}

/** Switches powers on one by one, then off again, in orders that `shuffled` gives, while another character is computed. */
function expectSameInAnyOrder(who: string, owns: number[], on: number[], shuffled = (list: number[]) => list): void {
  const atOnce = computed(character(who, { owns, on }));
  const perso = character(who, { owns });
  const other = new Perso({ nom: 'another one', force: 20 });
  const before = computed(perso);

  for (const power of shuffled(on)) {
    toggle(perso, power, true);
    Persos.add(other);
    recalculate(other, { everything: true });
  }
  expect(computed(perso)).toEqual(atOnce);

  // `shuffled` is called anew, so the powers may go off in another order than they came on.
  for (const power of shuffled(on)) toggle(perso, power, false);
  expect(computed(perso)).toEqual(before);
}

const seeds = Array.from({ length: 12 }, (_, seed) => seed);

it.each(seeds)('what is in effect decides, not how it came about: character %i', (seed) => {
  const { who, owns, on, below } = anyCharacter(seed);
  // The comparison ignores its arguments and gives -1, 0 or 1 at random. `toSorted` leaves `on`
  // itself as it was.
  expectSameInAnyOrder(who, owns, on, (list) => list.toSorted(() => below(3) - 1));
});

it.each([
  ['a spell that an ability keeps in effect shows among the senses', 'human warrior 1', [4759]],
  ['an attack follows from a power that gives no bonus', 'human wizard 5', [5395]],
  ['temporary hit points go by the hit dice of the undead', 'human ranger 7', [5770, 4656]],
  ['dancers are faster, and jump further', 'duergar bard 4', [4460, 4455]],
])('whatever follows from a power: %s', (_, who, on) => expectSameInAnyOrder(who, [], on));
