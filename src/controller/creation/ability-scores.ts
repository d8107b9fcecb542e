/*
 * Lets the player set the six ability scores by one of several methods and stores the totals with
 * the racial bonuses. The fields show scores without the bonuses; finish adds them and reopen
 * takes them off again. The wizard record holds the method and, in one text, the budget of dice or
 * points, followed for a pool by the dice of each ability. For methods with a budget the fields
 * stay locked until the player confirms it, and each spin is then checked against what is left.
 */
import { t } from '../../app/screen-texts';
import type { NouveauPerso } from '../../model/nouveau-perso';
import type { Race } from '../../model/race';
import { abilities } from '../../model/tables/abilities';
import { Field, type Handlers, Label, type Screen, Spinner } from '../../platform/ui';
import {
  addScores,
  affordableScore,
  boughtRange,
  diceLeft,
  fewestDice,
  firstScores,
  isRolled,
  pointsLeft,
  racialBonuses,
  rollPool,
  type Scores,
  scoreRange,
} from '../../rules/creation/ability-scores';
import { adjustingRace } from '../../rules/creation/racial-traits';
import { wizardRecord } from '../../store/new-character';
import { signed } from '../../text/signs';
import { crea2 } from '../../view/creation/ability-scores';
import type { Step } from './step';

export const abilityScores: Step = {
  number: 2,
  open,
  reopen,
  finish,
  routes: {
    checkDirect: onCheckMethod,
    checkStandard: onCheckMethod,
    checkClassic: onCheckMethod,
    checkHeroic: onCheckMethod,
    checkPool: onCheckMethod,
    checkPurchase: onCheckMethod,
    clickOKButton: onClickOKButton,
    desButton: onDesButton,
    ...forEachAbility('spinUpDice', onSpinDice),
    ...forEachAbility('spinDownDice', onSpinDice),
    ...forEachAbility('spinUpCar', onSpinCar),
    ...forEachAbility('spinDownCar', onSpinCar),
    ...forEachAbility('clickButton', onClickButton),
  },
};

/** `spinUpCar1` to `spinUpCar6`: the like controls of the abilities have one handler, which is told the place. */
function forEachAbility(event: string, handler: (screen: Screen, place: number) => void): Handlers {
  // Names count from 1 and places from 0, so spinDownDice3 calls the handler with place 2.
  return Object.fromEntries(
    abilities.map((_, place) => [`${event}${place + 1}`, (screen: Screen) => handler(screen, place)]),
  );
}

/** Methods that spend dice or points. */
const budgets: Readonly<Record<string, { name: string; left: string; first: number; least: number }>> = {
  pool: { name: 'Dice', left: 'Remaining Dice', first: 24, least: 18 },
  purchase: { name: 'Purchase Points', left: 'Remaining Points', first: 20, least: 0 },
};

/** How the record keeps a budget of which nothing is spent yet. A pool tells the dice of each ability, too. */
const untouched = (method: string, budget: number): string =>
  method === 'pool' ? [budget, ...fewestDice].join('_') : String(budget);

/**
 * Both lists of fields follow the order of abilities. Scores, dice and bonuses are matched by that
 * position alone throughout.
 */
const scoreFields = abilities.map(({ key }) => `crea2_spi${key}`);
const diceFields = abilities.map((_, place) => `crea2_spiD${place + 1}`);

const valuesOf = (screen: Screen, fields: readonly string[]): Scores => fields.map((field) => screen.number(field));

function put(screen: Screen, fields: readonly string[], values: Scores): void {
  fields.forEach((field, place) => {
    screen.set(field, values[place]);
  });
}

/**
 * onCheckMethod is called directly so that the record, too, starts with the direct method and its
 * first scores.
 */
function open(): Screen {
  const screen = crea2.create();
  const race = showRace(screen);
  screen.fill({ crea2_method: 'direct', crea2_pl2For: race?.bon_car_opt ? 'force' : undefined });
  onCheckMethod(screen, 'direct');
  return screen;
}

/**
 * Uses showMethod and not onCheckMethod, which would write a fresh budget into the record and
 * reset the scores that are to be shown.
 */
function reopen(): Screen {
  const record = wizardRecord();
  const { carac_method: method, carac_method_point, bon2carac } = record;
  const screen = crea2.create();
  const race = showRace(screen);
  screen.fill({ crea2_method: method, crea2_pl2For: bon2carac });
  showMethod(screen, method);
  const totals = abilities.map(({ field }) => record[field]);
  // The record holds totals, so the racial bonuses are taken off: a stored 16 with a bonus of 2
  // shows as 14, and finish makes it 16 again.
  put(screen, scoreFields, addScores(totals, racialBonuses(race, bon2carac), -1));
  if (method in budgets) {
    // The text is the budget, followed for a pool by one number of dice for each ability. The
    // budget has to be set after showMethod, which puts the first budget of the method in that
    // field.
    const [budget, ...dice] = carac_method_point.split('_').map(Number);
    screen.set('crea2_spiDic', budget);
    if (method === 'pool') put(screen, diceFields, dice);
    else allowScores(screen, true);
    showLeft(screen);
  }
  return screen;
}

/** Shows what the race adds, and the bonus of choice where it gives one. */
function showRace(screen: Screen): Race | undefined {
  const { race, heritage_race } = wizardRecord();
  const adjusting = adjustingRace(race, heritage_race);
  // Called without the bonus of choice, so the labels show just what the race gives in any case.
  const bonuses = racialBonuses(adjusting);
  abilities.forEach(({ key }, place) => {
    screen.get(`crea2_mod${key}`, Label).text = signed(bonuses[place]);
  });
  if (adjusting?.bon_car_opt) screen.reveal('crea2_plus2');
  return adjusting;
}

/**
 * Picking a method starts it afresh. The values are put in after showMethod, because that sets the
 * range of the score fields for the method.
 */
function onCheckMethod(screen: Screen, method: string): void {
  const budget = budgets[method]?.first;
  Object.assign(wizardRecord(), {
    carac_method: method,
    carac_method_point: budget === undefined ? '' : untouched(method, budget),
  });
  showMethod(screen, method);
  put(screen, diceFields, fewestDice);
  put(screen, scoreFields, firstScores(method));
}

/** Shows the fields of a method. Dice and points are spent once the player has said how many there are. */
function showMethod(screen: Screen, method: string): void {
  const budget = budgets[method];
  // The panel of the budget appears only for the methods in budgets, with the label, minimum and
  // first value of each.
  screen.get('crea2_pan3').hidden = !budget;
  if (budget) {
    const total = screen.get('crea2_spiDic', Spinner);
    total.label = t(budget.name);
    total.min = budget.least;
    total.value = budget.first;
    screen.get('crea2_txtDic', Field).label = t(budget.left);
  }
  screen.set('crea2_txtDic', '');
  for (const itemId of ['crea2_des', 'crea2_pan4']) screen.get(itemId).hidden = method !== 'pool';
  // Dice stay locked until onClickOKButton has fixed the budget.
  allowDice(screen, false);
  // The cells for swapping neighbouring scores make sense only where scores were rolled.
  for (const cell of screen.all('crea2_chgtCar')) cell.hidden = !isRolled(method);
  for (const field of scoreFields) {
    const { min, max } = method === 'purchase' ? boughtRange : scoreRange;
    Object.assign(screen.get(field, Spinner), { min, max });
  }
  // Direct entry opens the scores at once; purchase waits for the player to confirm the points,
  // and rolled scores aren't typed in.
  allowScores(screen, method === 'direct');
}

function allowDice(screen: Screen, allowed: boolean): void {
  for (const itemId of ['crea2_carP1', 'crea2_carP2', 'crea2_des']) screen.get(itemId).disabled = !allowed;
}

function allowScores(screen: Screen, allowed: boolean): void {
  for (const field of scoreFields) screen.get(field).disabled = !allowed;
}

/**
 * parseInt stops at the first underscore, so this reads the budget from the text of a pool as
 * well: one that begins with 24_ gives 24. The empty text of a method without a budget would give
 * NaN, so ask only where there is one.
 */
const budgetOf = ({ carac_method_point }: NouveauPerso): number => Number.parseInt(carac_method_point, 10);

/**
 * Works out what is left from the fields as they stand, so it has to run after they were changed.
 * It also takes off the mark that onDesButton may have set.
 */
function showLeft(screen: Screen): void {
  const record = wizardRecord();
  const left = screen.get('crea2_txtDic', Field);
  left.marked = false;
  left.value =
    record.carac_method === 'pool'
      ? diceLeft(budgetOf(record), valuesOf(screen, diceFields))
      : pointsLeft(budgetOf(record), valuesOf(screen, scoreFields));
}

/** Starts with as many dice or points as the player has entered. */
function onClickOKButton(screen: Screen): void {
  // Earlier spending is dropped: dice and scores go back to their first values along with the
  // budget, so pressing it again starts over.
  const record = wizardRecord();
  const budget = screen.number('crea2_spiDic');
  const { carac_method: method } = record;
  record.carac_method_point = untouched(method, budget);
  put(screen, diceFields, fewestDice);
  put(screen, scoreFields, firstScores(method));
  if (method === 'pool') allowDice(screen, true);
  else allowScores(screen, true);
  showLeft(screen);
}

/** An ability takes no more dice than are left. */
function onSpinDice(screen: Screen, place: number): void {
  const record = wizardRecord();
  const budget = budgetOf(record);
  const dice = screen.get(diceFields[place], Spinner);
  // The spin has already happened, and only an overdraft is taken back. If diceLeft gives -1, the
  // ability loses one die; at 0 or more nothing changes. The record is written after this, so it
  // holds the corrected dice.
  dice.value += Math.min(0, diceLeft(budget, valuesOf(screen, diceFields)));
  record.carac_method_point = [budget, ...valuesOf(screen, diceFields)].join('_');
  showLeft(screen);
}

function onDesButton(screen: Screen): void {
  const left = screen.get('crea2_txtDic', Field);
  // Rolling waits until the dice are all spent. Otherwise the field of what is left is marked and
  // nothing is rolled.
  left.marked = Number(left.value) !== 0;
  if (left.marked) return;
  put(screen, scoreFields, rollPool(valuesOf(screen, diceFields)));
  // One roll for each confirmed budget: the button works again after onClickOKButton allows the
  // dice.
  screen.get('crea2_des').disabled = true;
}

function onSpinCar(screen: Screen, place: number): void {
  const record = wizardRecord();
  // Spins under other methods cost nothing and pass unchecked.
  if (record.carac_method !== 'purchase') return;
  screen.set(scoreFields[place], affordableScore(budgetOf(record), valuesOf(screen, scoreFields), place));
  showLeft(screen);
}

/** Swaps a score with the next one. */
function onClickButton(screen: Screen, place: number): void {
  // Both scores are read before either is written, so 12 and 15 become 15 and 12 and neither is
  // lost.
  const scores = valuesOf(screen, scoreFields);
  screen.set(scoreFields[place], scores[place + 1]);
  screen.set(scoreFields[place + 1], scores[place]);
}

/**
 * Accepts whatever the fields show and doesn't hold the player back. The bonus of choice is stored
 * beside the totals because reopen needs it to take the same bonuses off again.
 */
function finish(screen: Screen): boolean {
  const record = wizardRecord();
  const { race, heritage_race } = record;
  const bonus = screen.text('crea2_pl2For');
  const totals = addScores(valuesOf(screen, scoreFields), racialBonuses(adjustingRace(race, heritage_race), bonus));
  abilities.forEach(({ field }, place) => {
    record[field] = totals[place];
  });
  record.bon2carac = bonus;
  return true;
}
