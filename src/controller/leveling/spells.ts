/*
 * Lets the player learn and exchange the spells of a level, for one class at a time. Two steps
 * share this screen and its handlers through the variable `turn`, which `open` sets before
 * anything is built, so just one of them can be active at a time. The turn decides what is
 * available, known and left; the handlers change it and then redraw with `showSpells`. The spell
 * level on view is kept in the screen, and the sort order on the character or the record.
 */
import { t } from '../../app/screen-texts';
import { getLa } from '../../app/studied';
import { classIds } from '../../model/ids/classes';
import type { Pouvoir } from '../../model/pouvoir';
import { inOrder } from '../../platform/store';
import { Button, Description, type Handlers, Label, List, type Screen } from '../../platform/ui';
import { classesLearning } from '../../rules/leveling/classes-learning';
import { type NewLevel, newLevel } from '../../rules/leveling/new-level';
import { SpellTurn } from '../../rules/leveling/spell-turn';
import { spellGroupings } from '../../rules/spells/spell-groups';
import { labelOf } from '../../rules/texts/names';
import { languageSuffix } from '../../text/language';
import { spellLevels } from '../../text/spell-levels';
import { leveling45 } from '../../view/leveling/spells';
import { markPane } from '../../view/parts/panes';
import { aboutSpell } from '../../view/parts/power-row';
import { refuse } from '../refusal';
import type { Step } from './step';

export const spellRoutes: Handlers = {
  showPane: (screen, place: number) => markPane(screen.get('panes'), place),
  disclosePou: onAddSpell,
  disclosePou2: onRemoveSpell,
  selectSpell: onSelectSpell,
  pressNiv: showSpells,
  triSort: onTriSort,
  razSpell: onRazSpell,
};

/** A prestige class can advance two others: each learns its spells in a turn of its own. */
const spellsOfTurn = (place: 1 | 2): Step => {
  const turnOf = (level: NewLevel) => {
    // Turn 1 takes the first learning class and turn 2 the second. With a single class the second
    // turn is undefined, so that step is not needed.
    const classe = classesLearning(level)[place - 1];
    return classe && new SpellTurn(level, classe, place);
  };
  return {
    isNeeded: (level) => turnOf(level) !== undefined,
    // This instance is not kept, since `open` makes another; what it starts has to last in the
    // level.
    start: (level) => turnOf(level)?.start(),
    open(level) {
      // The cast relies on `isNeeded` having been true, which means that the class exists.
      turn = turnOf(level) as SpellTurn;
      return build(level);
    },
    finish(_, screen) {
      if (turn.isDone) return true;
      showLevelLeft(screen);
      return refuse('Your character still has spells to learn');
    },
  };
};

let turn: SpellTurn;

export const firstSpells = spellsOfTurn(1);
export const secondSpells = spellsOfTurn(2);

/** Classes without spells of level 0. */
const withoutCantrips: readonly number[] = [classIds.alchemist, classIds.redMantisAssassin];

/**
 * Falls back to the first grouping when the stored choice matches none.
 */
const groupingOf = ({ character, record }: NewLevel) =>
  spellGroupings.find(({ choice }) => choice === (character ?? record).liste_sort_choix) ?? spellGroupings[0];

function build(level: NewLevel): Screen {
  const { classe, toLearn } = turn;
  const screen = leveling45.create({
    id: classe.id,
    name: labelOf(classe, level.language),
    language: level.language,
    // The grouping is looked up at each call, so a new sort order changes the headings without
    // building the screen again.
    headingOf: (spell) => groupingOf(newLevel()).headingOf(spell, level.language),
  });
  const { highest } = toLearn;
  for (const spellLevel of spellLevels) {
    // With a highest level of 3, the buttons 0 to 3 are shown, or 1 to 3 for a class without
    // cantrips. A highest level below 0 hides all of them, and the level shown is then set to 0.
    const isCast = spellLevel <= highest && (spellLevel > 0 || !withoutCantrips.includes(classe.id));
    screen.get(`lev45_nivBut${spellLevel}`).hidden = !isCast;
  }
  screen.fill({ lev45_nivBut: Math.max(0, highest) });
  showLevelLeft(screen);
  return screen;
}

/** Goes to the highest level that has spells left to learn, unless the one shown has some. */
function showLevelLeft(screen: Screen): void {
  const { byLevel } = turn.left;
  // With [0, 2, 1] left, `highest` is 2: a player at level 0 is taken there, one at level 1 stays.
  // If no level has a count of its own, the result is -1 and the view does not move, though spells
  // of any level may still be due.
  const highest = byLevel.findLastIndex((count) => count > 0);
  if (highest >= 0 && byLevel[levelShown(screen)] === 0) screen.fill({ lev45_nivBut: highest });
  showSpells(screen);
}

const levelShown = (screen: Screen) => screen.number('lev45_nivBut');

/** The lists of the level shown, and what is left to learn. */
function showSpells(screen: Screen): void {
  const level = newLevel();
  const { icon, headingOf } = groupingOf(level);
  const byName = (spells: readonly Pouvoir[]) => inOrder(spells, [`nomCS_${languageSuffix(level.language)}`]);
  const heading = (spell: Pouvoir) => headingOf(spell, level.language);
  const spellLevel = levelShown(screen);
  // Sorted by name first and then by heading. The sort is stable, so names stay in order under
  // each heading.
  const available = byName(turn.available(spellLevel)).sort((a, b) => heading(a).localeCompare(heading(b)));
  fill(screen, 'lev45_sorts_dispo', available);
  fill(screen, 'lev45_sorts_connus', byName(turn.known(spellLevel)));
  showBonusSpell(screen, spellLevel);
  screen.get('lev45_tri', Button).icon = icon;
  showLeft(screen);
}

function fill(screen: Screen, itemId: string, records: readonly Pouvoir[]): void {
  screen.get(itemId, List<Pouvoir>).rows = { version: 0, records };
}

function showBonusSpell(screen: Screen, spellLevel: number): void {
  // A level without a bonus spell hides the block and also empties its list, so no spell of
  // another level is left in it.
  const spell = turn.bonusSpell(spellLevel);
  screen.get('lev45_ContSorts_sup').hidden = !spell;
  const isMystery = turn.classe.id === classIds.oracle;
  screen.get('lev45_titreSup', Label).text = t(isMystery ? 'Mystery Spell' : 'Bloodline Spell');
  fill(screen, 'lev45_sorts_sup', spell ? [spell] : []);
}

function showLeft(screen: Screen): void {
  const { byLevel, lower, any, exchanges } = turn.left;
  // For a highest level of 4 this gives "3-", the range for exchanges and for the extra spells of
  // lower levels.
  const below = `${turn.toLearn.highest - 1}-`;
  const badges: readonly (readonly [itemId: string, text: string, count: number])[] = [
    ['lev45_spEch', `${t('Exchange')} ${below}`, exchanges],
    ['lev45_spMo', `${t('Level')} ${below}`, lower],
    ['lev45_spPl', t('Any Level'), any],
  ];
  for (const [itemId, text, count] of badges) {
    const button = screen.get(itemId, Button);
    Object.assign(button, { text, badge: count, hidden: count === 0 });
  }
  // The box goes away once all three counts are zero. What is left for a single level is shown on
  // the level buttons instead.
  screen.get('lev45_left').hidden = badges.every(([, , count]) => count === 0);
  for (const spellLevel of spellLevels) screen.get(`lev45_nivBut${spellLevel}`, Button).badge = byLevel[spellLevel];
}

function onAddSpell(screen: Screen, _index: number, spell: Pouvoir): void {
  // `learn` reports success, whereas `exchange` below returns the refusal, so the two tests run
  // opposite ways.
  if (turn.learn(spell)) showSpells(screen);
  else refuse('No more spell of this level to learn');
}

function onRemoveSpell(screen: Screen, _index: number, spell: Pouvoir): void {
  const refusal = turn.exchange(spell);
  if (refusal) refuse(refusal);
  else showSpells(screen);
}

function onRazSpell(screen: Screen): void {
  // Starts the current turn over; the spell level on view stays the same.
  turn.start();
  showSpells(screen);
}

/** By school, by letter, by descriptor, and again by school. The next level begins with the same. */
function onTriSort(screen: Screen): void {
  const { character, record } = newLevel();
  const who = character ?? record;
  // Choices count from 1: with three groupings, 1 leads to 2, 2 to 3, and 3 back to 1.
  who.liste_sort_choix = (who.liste_sort_choix % spellGroupings.length) + 1;
  showSpells(screen);
}

function onSelectSpell(screen: Screen, spell: Pouvoir, list: List): void {
  screen.get('lev45_desc_spells', Description).tell(aboutSpell(spell, getLa()), list, spell);
}
