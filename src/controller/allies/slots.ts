/*
 * Runs the screen of ally slots: choosing which slot is shown, filling it from a summoning list or
 * by search, reordering, resetting and deleting. The slot shown is the number in allies_num, which
 * shownAlly reads afresh. Every change to the slots ends in keepAllies, which lists the allies
 * again and redraws one of them with its options and abilities. The creatures on offer live in
 * module variables that openAllies sets anew, so it must run before the other handlers.
 */
import { getTextLangue } from '../../app/language';
import { t } from '../../app/screen-texts';
import type { Allie } from '../../model/allie';
import { slotField } from '../../model/allies-per';
import type { MonstreB } from '../../model/monstre-b';
import type { Perso } from '../../model/perso';
import { inOrder, noRows, type View } from '../../platform/store';
import { type Handlers, List, pickFromList, quietly, type Screen } from '../../platform/ui';
import { contextOf } from '../../rules/character-context';
import { allySlot, listAllies, makeStandard, moveUp, placeAlly } from '../../rules/creatures/ally-slots';
import { calledAllies } from '../../rules/creatures/called-allies';
import { genLiObjEnt } from '../../rules/items/worth';
import { delAlly } from '../../rules/slots/allies';
import { labelOf } from '../../rules/texts/names';
import { Allies } from '../../store/allies';
import { MonstresB } from '../../store/creatures';
import { isPouIn } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { ANY_LETTER, allyPages, defineallies } from '../../view/allies/slots';
import { agrees } from '../agreement';
import { allyAbilityRoutes, showGiven, showOffered, timesGiven } from './abilities';
import { allyOptionRoutes, showOptions } from './options';
import { alliesOf, shownAlly } from './shown-ally';

export const allyRoutes: Handlers = {
  ...allyOptionRoutes,
  ...allyAbilityRoutes,
  spinAlly: onSpinAlly,
  selectAllie: (screen, { id }: Allie) => showAlly(screen, id),
  pressOpt: onPressOptAllies,
  changeLet: onChangeConvSpell,
  changeConvSpell: onChangeConvSpell,
  searchAlly: onSearchAlly,
  valMonster: (screen) => replace(screen, screen.number('allies_lisMonster')),
  valMonster2: (screen) => replace(screen, screen.number('allies_lisMonsterSpe')),
  allieDis: onAllieDis,
  normalAlly: onNormalAlly,
  delAlly: onDelAlly,
  delAllAlly: onDelAllAlly,
};

const FIENDISH_SERVANT = 5379;
const PAGE_OF_ABILITIES = 4;

/** What the field "List" offers. */
let offered: View<MonstreB>;
/**
 * Kept from opening the screen, so that the search can add these creatures to the bestiary.
 */
let called: readonly MonstreB[] = [];

export function openAllies(character: Perso): Screen {
  listAllies(alliesOf(character));
  // Starts without rows; onChangeConvSpell at the end of this method gives it its first contents.
  offered = MonstresB.view({ where: () => false });
  called = calledAllies(contextOf(character));
  const screen: Screen = defineallies.create({
    language: character.langue,
    offered,
    called,
    hasFiendishServant: isPouIn(character.pouvoirs_du_perso, FIENDISH_SERVANT),
    // The function uses the screen that create is still making, so it may be called only after
    // create has returned.
    noteOf: (power) => timesGiven(screen, power),
  });
  // Both handlers are called by hand to bring the new screen to the state they would leave after
  // an event.
  onSpinAlly(screen);
  onChangeConvSpell(screen);
  return screen;
}

function onPressOptAllies(screen: Screen, shown: keyof typeof allyPages): void {
  // Object keys are strings, so the page is turned into a number before it is compared.
  for (const [page, itemId] of Object.entries(allyPages)) screen.get(itemId).hidden = Number(page) !== shown;
  // The abilities on offer are loaded when their page is first opened; later visits find rows
  // there and skip it.
  if (shown === PAGE_OF_ABILITIES && screen.get('allies_pouLisMain', List).rows === noRows) showOffered(screen);
}

// The ally shown

const rowOf = (screen: Screen) => Allies.getById(screen.number('allies_num')) as Allie;

function onSpinAlly(screen: Screen): void {
  const ally = rowOf(screen);
  quietly(screen, () => {
    screen.get('allies_listAllies', List<Allie>).selected = ally;
  });
  // The row exists for an empty slot too, but its name is then left blank.
  screen.fill({ allies_nom: shownAlly(screen).isEmpty ? '' : labelOf(ally, shownAlly(screen).character.langue) });
  showOptions(screen);
  showGiven(screen);
}

function showAlly(screen: Screen, ally: number): void {
  screen.set('allies_num', ally);
  onSpinAlly(screen);
}

/**
 * Listing comes first, so that the slot is drawn from the renewed list.
 */
function keepAllies(screen: Screen, shown: number): void {
  listAllies(shownAlly(screen).allies);
  showAlly(screen, shown);
}

// Which creature it is

const NATURES_ALLIES = 9;

/**
 * One number covers two fields: up to 9 it is compared with conv_monstres, above that the rest is
 * compared with conv_allies_nat. So 3 means conv_monstres 3, and 11 means conv_allies_nat 2.
 */
const isOnList = ({ conv_allies_nat, conv_monstres }: MonstreB, list: number) =>
  list > NATURES_ALLIES ? conv_allies_nat === list - NATURES_ALLIES : conv_monstres === list;

/** The creatures of a summoning spell, or all of the bestiary. */
function onChangeConvSpell(screen: Screen): void {
  const name = `nomCS_${languageSuffix(shownAlly(screen).character.langue)}` as const;
  const list = screen.number('allies_sumChoix');
  // A summoning list is shown whole, so the letter is reset and locked. With list 0 the letter
  // filters the bestiary.
  if (list > 0) screen.fill({ allies_firstLetter: ANY_LETTER });
  screen.get('allies_firstLetter').disabled = list > 0;
  const letter = screen.text('allies_firstLetter');
  const begins = (creature: MonstreB) => letter === ANY_LETTER || creature[name].startsWith(letter);
  offered.show({
    where: (creature) => (list > 0 ? isOnList(creature, list) : creature.vrai_monstre && begins(creature)),
    orderBy: [name],
  });
  // The earlier choice may be gone from the new list, so the first creature is selected, or none
  // where the list is empty.
  screen.fill({ allies_lisMonster: offered.records[0]?.id });
}

/** Takes a creature along: as the ally shown where there is none yet, else in the next place that is free. */
async function onSearchAlly(screen: Screen): Promise<void> {
  const { allies, character, isEmpty, number } = shownAlly(screen);
  const isSpell = screen.number('allies_sumChoix') > 0;
  // The search covers the summoning list if one is chosen; otherwise the letter is ignored and
  // called creatures are included.
  const all = isSpell ? offered.records : [...MonstresB.where((creature) => creature.vrai_monstre), ...called];
  const creatures = inOrder(all, [`nomCS_${languageSuffix(character.langue)}`]);
  const options = creatures.map((creature) => ({ text: labelOf(creature, character.langue), value: creature.id }));
  const place = await pickFromList(t('Search for a creature'), options, -1);
  if (place === undefined) return;
  // With slots 1 and 2 taken and 2 shown, the creature goes to 3 if that is free. If no slot is
  // free the result is undefined, and the ally shown is replaced after a question.
  const free = isEmpty ? number : Allies.records.find(({ id }) => allies[allySlot(id).name] === 0)?.id;
  if (free) put(screen, creatures[place].id, free);
  else await replace(screen, creatures[place].id);
}

function put(screen: Screen, creature: number, ally: number): void {
  const { allies, character } = shownAlly(screen);
  placeAlly(character, allies, ally, creature);
  character.affiche_allies = true;
  keepAllies(screen, ally);
}

async function replace(screen: Screen, creature: number): Promise<void> {
  const { isEmpty, number } = shownAlly(screen);
  if (creature === 0) return;
  // An empty slot is filled without asking.
  if (isEmpty || (await asksAbout(screen, 'Do you really want to replace this ally?'))) {
    put(screen, creature, number);
  }
}

// Order and leaving

function onAllieDis(screen: Screen, _: number, { id }: Allie): void {
  const { allies, character, number } = shownAlly(screen);
  // The first ally has nowhere to move up to.
  if (id === 1) return;
  moveUp(character, allies, id);
  // The display follows the ally and not the slot. When 3 moves up, a screen showing 3 goes to 2,
  // one showing 2 goes to 3, and one showing 5 stays.
  const followed = { [id]: id - 1, [id - 1]: id }[number] ?? number;
  keepAllies(screen, followed);
}

function asksAbout(screen: Screen, question: string): Promise<boolean> {
  const { character, number } = shownAlly(screen);
  const name = labelOf(rowOf(screen), character.langue);
  return agrees(`${name} &ndash; ${getTextLangue(question, character.langue)}${lossOf(screen, [number])}`);
}

/** What the player gave to allies goes with them. */
function lossOf(screen: Screen, numbers: readonly number[]): string {
  const { allies, character } = shownAlly(screen);
  const given = numbers.map((number) => slotField(allies, allySlot(number).prefix, 'possessions'));
  const belongings = genLiObjEnt(given.join(''), character.langue);
  // Without belongings the empty text is returned, so the question gets no empty paragraph.
  return belongings && `<p>${t('These belongings will be lost:')} ${belongings}</p>`;
}

async function onNormalAlly(screen: Screen): Promise<void> {
  const { allies, character, isEmpty, number } = shownAlly(screen);
  const question = 'Do you really want to remove the elements of personalization you added to this ally?';
  if (isEmpty || !(await asksAbout(screen, question))) return;
  // Only the additions are taken back; the same slot is shown again afterwards.
  makeStandard(character, allies, number);
  keepAllies(screen, number);
}

async function onDelAlly(screen: Screen): Promise<void> {
  const { allies, isEmpty, number } = shownAlly(screen);
  if (isEmpty || !(await asksAbout(screen, 'Do you really want to delete this ally?'))) return;
  delAlly(allies, number);
  keepAllies(screen, number);
}

async function onDelAllAlly(screen: Screen): Promise<void> {
  const numbers = Allies.records.map(({ id }) => id);
  // One question covers all slots and lists the belongings of all of them together. Nothing is
  // deleted before the answer.
  if (!(await agrees(t('Do you really want to delete all your allies?') + lossOf(screen, numbers)))) return;
  const { allies } = shownAlly(screen);
  for (const number of numbers) delAlly(allies, number);
  keepAllies(screen, 1);
}
