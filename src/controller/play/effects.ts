/*
 * Switches powers on and off for the character or one of the creatures that can be targeted. Type,
 * letter and shortcut box narrow the list of powers; the chosen one decides which fields, duration
 * and casting button are shown. `activate` then gathers the entries and passes them to the rules,
 * and `refresh` reloads the two shared stores behind the lists. The rules change the character at
 * once, while the sheet is worked out again on leaving through `backToSheet`.
 */
import { t } from '../../app/screen-texts';
import { findStudiedAlliesPer } from '../../app/studied';
import type { Pouvoir } from '../../model/pouvoir';
import { inOrder, Store } from '../../platform/store';
import {
  alertBox,
  type Button,
  Description,
  type Handlers,
  List,
  masked,
  type Screen,
  Segmented,
  Select,
} from '../../platform/ui';
import { contextOf } from '../../rules/character-context';
import { castReady, isReady } from '../../rules/play/casting';
import { ANY_LETTER, optionsToSwitchOn, shortcutsOf } from '../../rules/play/offered-powers';
import { startingAnswers, startingEntry } from '../../rules/play/starting-entry';
import {
  changeEntry,
  dismiss,
  durations,
  enteredFor,
  lacksForm,
  powersOn,
  roundsFor,
  switchOff,
  switchOn,
  type Timing,
} from '../../rules/play/switching';
import { getNbRoundsRestants } from '../../rules/powers/switched-on';
import { contextNamed } from '../../rules/slots/slots';
import { affToTxt } from '../../rules/texts/afflictions';
import { Pouvoirs } from '../../store/powers';
import { languageSuffix } from '../../text/language';
import { convTypPou } from '../../text/vocabulary';
import { genOptAllies } from '../../view/parts/targets';
import { pougest } from '../../view/play/effects';
import { persoviewer } from '../../view/viewer';
import { studied } from '../viewer/character';
import { casterLevelOn, casterOn, enteredOn, showEntry, showLevel, showPoints } from './power-entry';
import { backToSheet, targetOf } from './sheet';

export const effectsRoutes: Handlers = {
  backPouView: onBackPou,
  changeTarget: onChangeTarget,
  checkAffDur: onCheckAffDur,
  selectPou: onSelectPou,
  selectPouLat: onSelectPouLat,
  delPou: onDelPou,
  delPouLat: onDelPouLat,
  changeType: onChangeType,
  checkRac: onChangeType,
  changeLet: offerPowers,
  changeName: (screen) => showPower(screen),
  changeVD: refreshEntry,
  selectLignage: refreshEntry,
  selectDon: refreshEntry,
  changeHaste: refreshEntry,
  pressCL: showLevel,
  pressDur: onPressDur,
  calcBonHa: showPoints,
  calcBonHv: showPoints,
  calcBonHolSym: showPoints,
  // Both buttons share one path; the flag says whether a ready casting is used as well.
  activePou: (screen) => activate(screen, false),
  activePouPlCast: (screen) => activate(screen, true),
  saveMemAbi: onSaveMemAbi,
};

/** The powers that are on, and those that wait for their initiative count, as the screen lists them. */
const active = new Store<Pouvoir>();
/**
 * Both stores outlive the screen and are handed to each new one, so `refresh` must fill them again
 * before it shows.
 */
const waiting = new Store<Pouvoir>();

const targetIn = (screen: Screen) => targetOf(screen, 'pougest_idChoix');

export function onActivePouCommand(): Promise<boolean> {
  // The screen has to exist before `refresh` and `offerPowers`, since both read the target or the
  // choices from its fields. It is shown last, when the lists and the form are filled.
  return masked(() => {
    const character = studied();
    const targets = genOptAllies(character, findStudiedAlliesPer(character), character.langue);
    const screen = pougest.create(character, { targets, active, waiting, timeLeft });
    refresh(screen);
    offerPowers(screen);
    persoviewer.destroy();
    screen.show('left');
  });
}

function timeLeft(power: Pouvoir): string {
  // Handed over when the screen is created, so it may be called before the screen is live or has
  // this box; the text is then empty.
  if (!pougest.isLive || !pougest.live.has('pougest_afficheDur')) return '';
  const screen = pougest.live;
  const c = contextNamed(studied(), targetIn(screen));
  return c && screen.checked('pougest_afficheDur') ? ` &ndash; ${getNbRoundsRestants(c, power.id)}` : '';
}

/** By heading, then by name. Feats are of two types, and have one heading. */
function underHeadings(powers: readonly Pouvoir[]): Pouvoir[] {
  const kindOf = ({ type }: Pouvoir) => (type === 'activeDon' ? 'don' : type);
  // Sorted by name first and by heading second. The sort is stable, so names stay in order within
  // a heading, and 'activeDon' and 'don' mix as one group.
  const byName = inOrder(powers, [`nomCS_${languageSuffix(studied().langue)}`]);
  return byName.sort((a, b) => kindOf(a).localeCompare(kindOf(b)));
}

/** Lists what is on now. */
function refresh(screen: Screen): void {
  const character = studied();
  const prefix = targetIn(screen);
  active.replace(underHeadings(powersOn(character, prefix)));
  waiting.replace(underHeadings(powersOn(character, prefix, 'actives_latents')));
  screen.get('pougest_activ_title').hidden = active.size === 0;
  screen.get('pougest_latents_title').hidden = waiting.size === 0;
}

/** Who gives the power, and who has it, depends on the target. */
function onChangeTarget(screen: Screen): void {
  refresh(screen);
  const power = chosenOn(screen);
  // Only the answers worked out for the new target are filled in; whatever else was entered stays.
  if (power) screen.fill({ ...startingAnswers(contextOf(studied()), power, targetIn(screen)) });
}

function onCheckAffDur(screen: Screen): void {
  // Draws the rows again, because the remaining rounds that `timeLeft` writes depend on this box.
  screen.get('pougest_activ', List).refresh();
}

// Choosing a power

const chosenOn = (screen: Screen) => Pouvoirs.getById(screen.number('pougest_nomAct'));

function onChangeType(screen: Screen): void {
  // A letter left over from the previous type could hide powers of the new one, so the filter is
  // opened again.
  screen.fill({ pougest_firstLetter: ANY_LETTER });
  offerPowers(screen);
}

function offerPowers(screen: Screen): void {
  const character = studied();
  const offer = {
    kind: screen.number('pougest_typAct'),
    letter: screen.text('pougest_firstLetter'),
    onlyShortcuts: screen.checked('pougest_racAct'),
  };
  // New options can change which power is chosen, so the rest of the form is shown anew right
  // after.
  screen.get('pougest_nomAct', Select).setOptions(optionsToSwitchOn(character, offer));
  showPower(screen);
}

/** The chosen power is on and was selected to change what was entered for it. */
function isSelected(screen: Screen, power: Pouvoir): boolean {
  // With nothing selected the left side is undefined, which matches no power.
  return screen.get('pougest_activ', List).selected?.id === power.id;
}

/** Shows what the chosen power does, and what it asks for with what was entered earlier or else its own figures. */
function showPower(screen: Screen): void {
  const character = studied();
  const power = chosenOn(screen);
  const prefix = targetIn(screen);
  // A power that is on but was picked from the select, not from the list, counts as a new one and
  // starts with its own figures.
  const earlier = power && isSelected(screen, power) ? enteredFor(character, prefix, power) : undefined;
  screen.get('pougest_desc', Description).tell(power ? description(power) : '');
  offerCasting(screen);
  // What was entered earlier is spread last and so overrides the starting figures field by field.
  showEntry(screen, power, power && { ...startingEntry(contextOf(character), power, prefix), ...earlier });
  if (character.mode_combat_on) offerDuration(screen, earlier !== undefined);
}

function offerCasting(screen: Screen): void {
  const power = chosenOn(screen);
  screen.get('pougest_actButPlLan').hidden = !power || !isReady(studied(), power.id);
}

/** A power that is on keeps its rounds unless a duration is pressed. */
function offerDuration(screen: Screen, isOn: boolean): void {
  const duration = screen.get('pougest_durSegBut', Segmented);
  if (isOn) screen.fill({ pougest_durSegBut: undefined });
  else if (duration.value === undefined) screen.fill({ pougest_durSegBut: durations.longEnough });
  // The value is read after the fill above. When it was cleared, `Number(undefined)` gives NaN,
  // which equals no duration, so the field for a duration of one's own is hidden.
  onPressDur(screen, Number(duration.value));
}

/** One of a family of powers is described with the family, unless it has a summary of its own. */
function description(power: Pouvoir): string {
  const language = languageSuffix(studied().langue);
  if (power.affliction) return affToTxt(contextOf(studied()), power.affliction, studied().langue);
  // Having no summary in English is what sends the search to the family; if no such power is
  // found, the power itself is used.
  const described = power.resume_EN ? power : (Pouvoirs.getById(power.deroule_sur_pouId) ?? power);
  const summary = described[`resume_${language}`];
  // Without a summary the result is that empty value itself, with no lone name in front of it.
  return summary && `<b>${described[`nom_${language}`]}.</b> ${summary}`;
}

function refreshEntry(screen: Screen): void {
  showEntry(screen, chosenOn(screen));
}

function choose(screen: Screen, power: Pouvoir): void {
  // The type comes from the head of the family, since a member may be of another type than the one
  // it is listed under.
  const base = Pouvoirs.getById(power.deroule_sur_pouId) ?? power;
  // The box stays ticked only if the power is a shortcut; otherwise the filter would leave it out
  // of the options.
  const onlyShortcuts = screen.checked('pougest_racAct') && shortcutsOf(studied()).includes(power);
  screen.fill({
    pougest_typAct: convTypPou(base.type),
    pougest_firstLetter: ANY_LETTER,
    pougest_racAct: onlyShortcuts,
  });
  // The options must hold the power before it can be chosen. This call shows whichever power the
  // select then holds, so `showPower` runs once more after the choice.
  offerPowers(screen);
  screen.fill({ pougest_nomAct: power.id });
  showPower(screen);
  screen.get('pougest_form').element.scrollIntoView({ block: 'start', behavior: 'smooth' });
}

function onSelectPou(screen: Screen, power: Pouvoir): void {
  choose(screen, power);
}

function onSelectPouLat(screen: Screen, power: Pouvoir): void {
  // A waiting power is only described: the form keeps its own choice, and nothing can be changed
  // for it here.
  screen.get('pougest_desc', Description).tell(description(power));
}

// Switching on and off

function onPressDur(screen: Screen, duration: number): void {
  screen.get('pougest_durAct').hidden = duration !== durations.toDefine;
}

function hasDuration(screen: Screen): boolean {
  return studied().mode_combat_on && screen.get('pougest_durSegBut', Segmented).value !== undefined;
}

function timingOn(screen: Screen): Timing | undefined {
  // Rounds and initiative matter only in a fight; outside one the power is switched on without a
  // timing.
  if (!studied().mode_combat_on) return undefined;
  const defined = screen.number('pougest_durAct');
  return {
    initiative: screen.number('pougest_initAct'),
    rounds: roundsFor(screen.number('pougest_durSegBut'), casterLevelOn(screen), defined),
  };
}

async function activate(screen: Screen, casts: boolean): Promise<void> {
  const character = studied();
  const power = chosenOn(screen);
  if (!power) return;
  const entered = enteredOn(screen);
  // Checked before `castReady`, so that a power stopped for want of a form does not use up a
  // casting.
  if (lacksForm(character, power, entered)) {
    await alertBox(t('Alert'), t('This power needs a form: choose a creature.'));
    return;
  }
  if (casts) castReady(character, power.id, casterOn(screen));
  // Changing the entry keeps the rounds that are left. In a fight, pressing a duration makes
  // `switchOn` run with a new timing instead; outside a fight `hasDuration` is false, so a
  // selected power always has just its entry changed, unless it is cast.
  const goesOn = !casts && isSelected(screen, power) && !hasDuration(screen);
  if (goesOn) changeEntry(character, targetIn(screen), power, entered);
  else switchOn(character, targetIn(screen), power, entered, timingOn(screen));
  refresh(screen);
  // The casting just used may have been the last one ready, so the button is judged again.
  offerCasting(screen);
  screen.get('pougest_now').element.scrollIntoView({ block: 'start', behavior: 'smooth' });
}

function onDelPou(screen: Screen, _: number, power: Pouvoir): void {
  switchOff(studied(), targetIn(screen), power.id);
  refresh(screen);
}

function onDelPouLat(screen: Screen, _: number, power: Pouvoir): void {
  dismiss(studied(), targetIn(screen), power.id);
  refresh(screen);
}

/** Keeps what is on the character under the number of the button. */
async function onSaveMemAbi(_: Screen, { icon }: Button): Promise<void> {
  const character = studied();
  // The icon's name must end in the number of the preset: a final '2' stores the powers in
  // `abi_mem2`.
  const preset = Number(icon.at(-1)) as 1 | 2 | 3;
  character[`abi_mem${preset}`] = character.pouvoirs_actives;
  await alertBox(t('Alert'), t('This configuration has been set up as abilities preset #') + preset);
}

export async function onBackPou(screen: Screen): Promise<void> {
  await backToSheet(screen, 'up');
}
