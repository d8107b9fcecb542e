/*
 * Runs the first step, where the player picks a race with its subtype or heritage and swaps racial
 * traits. The two trait lists on the screen hold the state, and every change to them goes through
 * `showTraits`, which sorts, refills and describes. A new type leads to a new race, and a new race
 * or subtype sets the traits anew. A heritage leaves the rows alone and changes only the ids under
 * which traits are described and saved. The record is written on finishing.
 */
import { getLa } from '../../app/studied';
import { raceIds } from '../../model/ids/races';
import type { Pouvoir } from '../../model/pouvoir';
import type { Race } from '../../model/race';
import { inOrder } from '../../platform/store';
import { Description, List, quietly, type Screen, Select } from '../../platform/ui';
import {
  heritagesOf,
  type RacialTraits,
  racesOfType,
  standardTraits,
  subtypesOf,
  swapTrait,
  traitsAsChosen,
  traitsOfSubtype,
  transIdTraitRacial,
} from '../../rules/creation/racial-traits';
import { choicesOf } from '../../rules/texts/choices';
import { wizardRecord } from '../../store/new-character';
import { Pouvoirs } from '../../store/powers';
import { Races } from '../../store/races';
import { listOf } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { crea1 } from '../../view/creation/race';
import { aboutTrait, markTraits } from '../../view/creation/trait-lists';
import { isWide } from '../../view/parts/wide';
import { refuse } from '../refusal';
import type { Step } from './step';

export const race: Step = {
  number: 1,
  open,
  reopen,
  finish,
  routes: {
    razButtonTap: onChangeRace,
    changeRace: onChangeRace,
    changeRaceType: onChangeRaceType,
    changeSousRace: onChangeSousRace,
    changeHeritage: onChangeHeritage,
    disclosePou: onAddTraitRacial,
    selectTrait: onSelectTraitRacial,
    selectTrait2: onSelectTraitRacial2,
  },
};

/**
 * Type offered at first, and the one fallen back on when no race is selected.
 */
const CORE = 1;

function open(): Screen {
  const screen = crea1.create(getLa());
  offerRaces(screen, CORE);
  screen.fill({ slc_race: raceIds.halfElf });
  onChangeRace(screen);
  return screen;
}

/** Without the subtype: its traits are among those chosen. */
function reopen(): Screen {
  const { race: id, heritage_race, traits_raciaux } = wizardRecord();
  const screen = crea1.create(getLa());
  const race = Races.getById(id);
  if (!race) return screen;
  offerRaces(screen, race.type_de_race);
  screen.fill({ crea1_raceType: race.type_de_race, slc_race: id });
  offerBranches(screen, race);
  // Comes after `offerBranches`, which sets both branches back to 0.
  screen.fill({ crea1_raceHeritage: heritage_race });
  showTraits(screen, traitsAsChosen(race, traits_raciaux));
  return screen;
}

function finish(screen: Screen): boolean {
  const heritage = screen.number('crea1_raceHeritage');
  // Rows carry the plain ids of the traits; the heritage is worked in only here and in `describe`.
  // The last three fields are answers given in the race options step. They are cleared because
  // they belong to the earlier traits, and that step may be passed over for the new ones.
  Object.assign(wizardRecord(), {
    race: screen.number('slc_race'),
    heritage_race: heritage,
    traits_raciaux: listOf(chosen(screen).rows.records.map((trait) => transIdTraitRacial(trait.id, heritage))),
    ...{ dons_sup: '', infernalBastard: 0, parents_adopt: 0 },
  });
  return true;
}

const raceOn = (screen: Screen): Race | undefined => Races.getById(screen.number('slc_race'));

function offerRaces(screen: Screen, type: number): void {
  screen.get('slc_race', Select).setOptions(choicesOf(racesOfType(type), getLa()));
}

/**
 * A type without races leaves the race list untouched and puts the type back to that of the race
 * still selected, so the two controls agree.
 */
function onChangeRaceType(screen: Screen, type: number): void {
  if (racesOfType(type).length > 0) {
    offerRaces(screen, type);
    onChangeRace(screen);
    return;
  }
  screen.fill({ crea1_raceType: raceOn(screen)?.type_de_race ?? CORE });
  refuse('No such race available');
}

function onChangeRace(screen: Screen): void {
  const race = raceOn(screen);
  if (!race) return;
  offerBranches(screen, race);
  showTraits(screen, standardTraits(race));
}

/** Offers the subtypes and heritages of a race, where it has any. */
function offerBranches(screen: Screen, race: Race): void {
  const branches = { crea1_souRace: subtypesOf(race), crea1_raceHeritage: heritagesOf(race) };
  for (const [itemId, records] of Object.entries(branches)) {
    const select = screen.get(itemId, Select);
    // 0 stands for neither subtype nor heritage. It is offered even where there are no others, and
    // is selected again for each race, so a branch of the former race does not linger.
    select.setOptions([{ text: 'Normal ', value: 0 }, ...choicesOf(records, getLa())]);
    select.hidden = records.length === 0;
    screen.fill({ [itemId]: 0 });
  }
}

function onChangeSousRace(screen: Screen, subtype: number): void {
  const race = raceOn(screen);
  // Starts from the race and not from the lists, so swaps made before are lost.
  if (race) showTraits(screen, traitsOfSubtype(race, Races.getById(subtype)));
}

const available = (screen: Screen) => screen.get('traits_raciaux', List<Pouvoir>);
const chosen = (screen: Screen) => screen.get('traits_raciaux_choisis', List<Pouvoir>);

/**
 * Reads both lists back in the form that `swapTrait` takes and `showTraits` puts out.
 */
function traitsOn(screen: Screen): RacialTraits {
  return { available: available(screen).rows.records, chosen: chosen(screen).rows.records };
}

/** One trait is selected, so that a player sees what rows are for: that just taken, else the first in view. */
function showTraits(screen: Screen, traits: RacialTraits, taken?: Pouvoir): void {
  const inOrderOfNames = (records: readonly Pouvoir[]) => ({
    version: 0,
    records: inOrder(records, [`nomCS_${languageSuffix(getLa())}`]),
  });
  available(screen).rows = inOrderOfNames(traits.available);
  chosen(screen).rows = inOrderOfNames(traits.chosen);
  // On a narrow screen those that the race has stand above the others.
  const [list, describe] =
    isWide() && traits.available.length > 0
      ? [available(screen), onSelectTraitRacial]
      : [chosen(screen), onSelectTraitRacial2];
  quietly(list, () => {
    // The trait just taken may not be in the list described, as when it has left those available
    // on a wide screen. `indexOf` then gives -1, which becomes the first row.
    list.selectedIndex = taken ? Math.max(0, list.rows.records.indexOf(taken)) : 0;
  });
  // The describing function was picked together with the list, so the text fits the row just
  // selected.
  describe(screen);
}

function onAddTraitRacial(screen: Screen, _row: number, trait: Pouvoir): void {
  showTraits(screen, swapTrait(traitsOn(screen), trait), trait);
}

/** Describes the trait, and marks what would leave and what would come if it were taken. */
function onSelectTraitRacial(screen: Screen): void {
  const { selected } = available(screen);
  const before = traitsOn(screen);
  // The swap is only tried out here; the lists change in `onAddTraitRacial`. If A and B are chosen
  // and the swap would give A and C, B is marked as leaving and C as coming. With nothing selected
  // both sides are equal and no trait is marked.
  const after = selected ? swapTrait(before, selected) : before;
  const without = (traits: readonly Pouvoir[], others: readonly Pouvoir[]) =>
    traits.filter((trait) => !others.includes(trait));
  const replaced = without(before.chosen, after.chosen);
  describe(screen, selected, replaced);
  markTraits(chosen(screen), replaced, 'leaving');
  markTraits(available(screen), without(after.chosen, before.chosen), 'coming');
}

function onSelectTraitRacial2(screen: Screen): void {
  describe(screen, chosen(screen).selected);
}

function onChangeHeritage(screen: Screen): void {
  // The heritage can change which power `describe` looks up for a trait, so the text in view is
  // renewed.
  if (chosen(screen).selected) onSelectTraitRacial2(screen);
}

function describe(screen: Screen, trait: Pouvoir | undefined, replaced?: readonly Pouvoir[]): void {
  // The row keeps its own id, and only the power shown is that of the heritage.
  const shown = trait && Pouvoirs.getById(transIdTraitRacial(trait.id, screen.number('crea1_raceHeritage')));
  screen.get('desc_traits_raciaux', Description).tell(aboutTrait(shown, getLa(), replaced));
}
