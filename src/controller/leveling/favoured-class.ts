/*
 * Lets the player pick the reward for a level in a favoured class and hands it to the level when
 * the step finishes. Ticking a reward stores the choice at once, then refills the selects and the
 * first list of abilities; a power chosen there can open a second list, and that one a third. The
 * screen itself holds the state: whether a list's holder is hidden decides if the list counts.
 * Handlers fetch the level anew through `newLevel` instead of keeping it.
 */
import type { Pouvoir } from '../../model/pouvoir';
import { Button, type Handlers, HtmlPanel, List, type Screen, Select } from '../../platform/ui';
import { chosenWith, extraAbilities, takeExtraAbility } from '../../rules/leveling/extra-abilities';
import {
  hasFurtherPoint,
  hasSeveralOptions,
  isOffered,
  optionText,
  type Reward,
  raceOfReward,
  takeReward,
} from '../../rules/leveling/favoured-reward';
import { choosesTwoThings, favouredThings } from '../../rules/leveling/favoured-things';
import { type NewLevel, newLevel } from '../../rules/leveling/new-level';
import { labelOf } from '../../rules/texts/names';
import { leveling4 } from '../../view/leveling/favoured-class';
import { refuse } from '../refusal';
import type { Step } from './step';

export const favouredClassRoutes: Handlers = {
  checkOpt: onCheckOpt,
  selectExtraAb: (screen, power: Pouvoir) => offerChosenWith(screen, 2, power),
  selectExtraAb2: (screen, power: Pouvoir) => offerChosenWith(screen, 3, power),
  closeFamily: onCloseFamily,
};

const radios: Partial<Record<Reward, string>> = {
  option: 'Lev4_OptMisc',
  option2: 'Lev4_OptMisc2',
  option3: 'Lev4_OptMisc3',
};

/** A hit point, a skill point or an option of the race, for a level in a favoured class. */
export const favouredClassStep: Step = {
  isNeeded: ({ favouredClasses, record }) => favouredClasses.includes(record.classe),
  open(level) {
    const screen = leveling4.create(level.language);
    // Several are numbered in one text.
    const about = optionText(level).split('</br>');
    // The position in `radios` doubles as the index into `about`. With a text of "#1. A</br>#2.
    // B", `option` shows "A", `option2` shows "B" and `option3` an empty string.
    for (const [place, [reward, itemId]] of Object.entries(radios).entries()) {
      screen.get(itemId).hidden = reward !== 'option' && !hasSeveralOptions(level);
      screen.get(itemId).disabled = !isOffered(level, reward as Reward);
      screen.get(`${itemId}_about`, HtmlPanel).html = about[place]?.replace(/^#\d\. /, '') ?? '';
    }
    screen.get('lev4_findHaleen').hidden = !hasFurtherPoint(level);
    // The choice lives on the character if there is one, otherwise on the record. `onCheckOpt`
    // writes to the same place, so a screen opened again shows the last tick.
    screen.set('Lev4_Optpv', (level.character ?? level.record).claP_choix);
    return screen;
  },
  finish(level, screen) {
    // Checked before anything is taken, so a refusal writes neither reward nor ability.
    if (lacksAbility(screen)) return refuse('Select your extra ability prior to click next');
    takeReward(level, {
      reward: chosenReward(screen),
      things: [screen.number('Lev4_slcOptB'), screen.number('Lev4_slcOptC')],
      furtherPoint: hasFurtherPoint(level) ? (screen.text('lev4_findHaleen') as 'pv' | 'pc') : undefined,
    });
    // The first holder is open just when the reward brought abilities, and without it there is
    // nothing to collect.
    if (!screen.get('Lev4_pouSup').hidden) takeExtraAbility(level, chosenAbilities(screen));
    return true;
  },
};

const chosenReward = (screen: Screen) => screen.text('Lev4_Optpv') as Reward;

function onCheckOpt(screen: Screen): void {
  const level = newLevel();
  const reward = chosenReward(screen);
  (level.character ?? level.record).claP_choix = reward;
  offerThings(screen, level, reward);
  offerAbilities(screen, 1, extraAbilities(level, reward));
}

/**
 * A reward that is no key of `radios` gets no things: both selects are emptied and their items
 * hidden.
 */
function offerThings(screen: Screen, level: NewLevel, reward: Reward): void {
  const isOption = reward in radios;
  const race = raceOfReward(level, reward);
  const things = isOption ? favouredThings(level, race) : [];
  screen.get('Lev4_slcOpt').hidden = things.length === 0;
  screen.get('Lev4_slcOptC').hidden = !(isOption && choosesTwoThings(level.record.classe, race));
  for (const itemId of ['Lev4_slcOptB', 'Lev4_slcOptC']) screen.get(itemId, Select).setOptions(things);
}

const lists = [1, 2, 3] as const;
type Place = (typeof lists)[number];
const holders: Readonly<Record<Place, string>> = {
  1: 'Lev4_pouSup',
  2: 'Lev4_donLisCont2',
  3: 'Lev4_donLisCont3',
};

const listAt = (screen: Screen, place: Place) => screen.get(`Lev4_donLis${place}`, List<Pouvoir>);

/** Fills a list and empties those that hang on it. A list without powers is hidden. */
function offerAbilities(screen: Screen, place: Place, powers: readonly Pouvoir[]): void {
  // Place 2 gives the powers to list 2, empties and hides list 3, and leaves list 1 with its
  // selection. Emptying the later lists matters because their selections would otherwise still be
  // collected by `chosenAbilities`.
  for (const later of lists.filter((at) => at >= place)) {
    const records = later === place ? powers : [];
    const abilities = listAt(screen, later);
    abilities.selected = undefined;
    abilities.rows = { version: 0, records };
    screen.get(holders[later]).hidden = records.length === 0;
  }
}

const openLists = (screen: Screen) => lists.filter((place) => !screen.get(holders[place]).hidden);

/**
 * With no list open nothing can be lacking, so a reward without abilities passes.
 */
const lacksAbility = (screen: Screen) => openLists(screen).some((place) => !listAt(screen, place).selected);

function offerChosenWith(screen: Screen, place: 2 | 3, power: Pouvoir): void {
  const level = newLevel();
  const powers = chosenWith(power, level);
  offerAbilities(screen, place, powers);
  screen.get(`Lev4_chosenWith${place}`, Button).text = labelOf(power, level.language);
  if (powers.length > 0) screen.get(holders[1]).element.scrollIntoView();
}

/** Back in the list before, where nothing is chosen any more. */
function onCloseFamily(screen: Screen): void {
  // With lists 1, 2 and 3 open, `before` is 2 and `last` is 3; with 1 and 2 open, they are 1 and
  // 2.
  const [before, last] = openLists(screen).slice(-2);
  offerAbilities(screen, last, []);
  const abilities = listAt(screen, before);
  // Revealed first, because the selection that tells which row to show is dropped on the next
  // line. Once it is gone, `finish` refuses until a power is chosen again.
  if (abilities.selected) abilities.reveal(abilities.selected);
  abilities.selected = undefined;
}

function chosenAbilities(screen: Screen): Pouvoir[] {
  return lists.map((place) => listAt(screen, place).selected).filter((power) => power !== undefined);
}
