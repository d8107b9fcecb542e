/*
 * Lets an existing character choose the class that gains the level, with archetypes and hit
 * points. The choice is either a slot the character already fills or OTHER, which opens the lists
 * of new classes. These lists hang on each other: the kind decides the classes, the class its
 * archetypes, and the first archetype the second, so a change runs down the chain and ends by
 * finding the hit points again. Only finish writes the choice into the record, while the preferred
 * slot and hit point method are noted on the character at once.
 */
import { getLa } from '../../app/studied';
import { classKinds } from '../../model/ids/classes';
import type { Perso } from '../../model/perso';
import { type ClassSlot, classSlots } from '../../model/tables/class-slots';
import { type Handlers, type Screen, Select, Spinner } from '../../platform/ui';
import { archetypesBeside, archetypesOf } from '../../rules/creation/classes';
import { freeSlot, offeredClasses, refusalOf, takeFeatures } from '../../rules/leveling/class-choice';
import { byPlayer, hitPointsOf } from '../../rules/leveling/hit-points';
import { type NewLevel, newLevel } from '../../rules/leveling/new-level';
import { slotOfClass } from '../../rules/levels/class-levels';
import { choicesOf } from '../../rules/texts/choices';
import { labelOf } from '../../rules/texts/names';
import { Archetypes } from '../../store/archetypes';
import { Classes } from '../../store/classes';
import { leveling2 } from '../../view/leveling/class-step';
import { refuse } from '../refusal';
import type { Step } from './step';

type Slot = ClassSlot;

/** The choice that stands for a class that the character has not got. */
const OTHER = 6;
/** It is always there, and tells what the whole group holds. */
const classGroup = 'lev2_classe6';

export const classRoutes: Handlers = {
  checkClasse: onCheckClasse,
  checkPV: onCheckPV,
  changeClasse: onChangeClasse,
  changeArch: onChangeArch,
  // Nothing hangs on the second archetype, so ticking its box is enough.
  changeArch2: (screen) => screen.fill({ lev2_arch2check: true }),
  changeClasseFilter: onChangeClasseFilter,
  checkCondCla: onCheckCondCla,
};

/** The class that gains the level, and its hit points. A new character has chosen in the creation wizard. */
export const classStep: Step = {
  isNeeded: ({ character }) => character !== undefined,
  open(level) {
    // The cast relies on isNeeded, which passes over this step when there is no character.
    const character = level.character as Perso;
    const screen = leveling2.create(classesOf(character));
    screen.set(classGroup, firstChoice(level));
    screen.set('lev2_pv1', character.pv_choix);
    // A class in the record means that the player has been here before; a fresh record has none.
    if (level.record.classe) restore(level, screen);
    return screen;
  },
  finish(level, screen) {
    const { character, record } = level;
    const slot = screen.number(classGroup);
    record.classe = slot === OTHER ? screen.number('lev2_classe') : (character?.[`classe${slot as Slot}`] ?? 0);
    // Archetypes are chosen only along with a new class. For a class the character already has, 0
    // is written, which also clears an earlier choice.
    record.arch1 = slot === OTHER ? chosenArchetype(screen, 1) : 0;
    record.arch2 = slot === OTHER ? chosenArchetype(screen, 2) : 0;
    record.pv = screen.number('lev2_pvfin');
    // The check reads the level, so the choices must be in its record first. A refusal returns
    // before any features are taken.
    const refusal = refusalOf(level);
    if (refusal) return refuse(refusal, 'Message');
    takeFeatures(level);
    return true;
  },
};

/** The character's classes with their levels. */
function classesOf(character: Perso): { slot: number; name: string }[] {
  return classSlots
    .filter((slot) => character[`classe${slot}`])
    .map((slot) => {
      const classe = Classes.getById(character[`classe${slot}`]);
      // A class in its third level reads as its name followed by (3); if the class is not found,
      // only the level is left.
      return { slot, name: `${classe ? labelOf(classe, getLa()) : ''} (${character[`classe${slot}_niv`]})` };
    });
}

/** What was chosen before the player came back, else the class of the last level. */
function firstChoice({ character, record }: NewLevel): number {
  if (!character) return OTHER;
  // A class chosen earlier that fills no slot of the character was a new one, hence OTHER.
  if (record.classe) return slotOfClass(character, record.classe) ?? OTHER;
  const hasClass = (slot: number) => Boolean(character[`classe${slot as Slot}`]);
  // The preferred slot comes first but may be empty. With cla_choix 3 and only slot 1 filled, the
  // result is 1.
  return [character.cla_choix, ...classSlots].find(hasClass) ?? OTHER;
}

/**
 * The order matters: each value is filled in only after the list it belongs to has been offered.
 * The handlers are called by hand after each fill for that reason.
 */
function restore({ record }: NewLevel, screen: Screen): void {
  if (screen.number(classGroup) === OTHER) {
    screen.fill({ lev2_clasFil: Classes.getById(record.classe)?.typ_classe });
    onChangeClasseFilter(screen);
    screen.fill({ lev2_classe: record.classe });
    onChangeClasse(screen);
    if (record.arch1) {
      screen.fill({ lev2_arch1: record.arch1, lev2_arch1check: true });
      offerSecondArchetype(screen);
    }
    if (record.arch2) screen.fill({ lev2_arch2: record.arch2, lev2_arch2check: true });
  }
  // Comes last, because onChangeClasse finds hit points anew and would replace the number that the
  // player had.
  screen.set('lev2_pvfin', record.pv);
}

function onCheckClasse(screen: Screen): void {
  const { character } = newLevel();
  const choice = screen.number(classGroup);
  screen.get('lev2_classesArch').hidden = choice !== OTHER;
  // Offering the classes anew also resets the archetypes below them.
  if (choice === OTHER) onChangeClasseFilter(screen);
  // The next level begins with this class, wherever it comes to stand.
  if (character) character.cla_choix = choice === OTHER ? (freeSlot(character) ?? 1) : choice;
  onCheckPV(screen);
}

function onCheckPV(screen: Screen): void {
  const { character } = newLevel();
  const method = screen.number('lev2_pv1');
  // Kept on the character, so that the next level opens with the same method; 0 or less is not a
  // choice and changes nothing.
  if (character && method > 0) character.pv_choix = method;
  screen.get('lev2_pvfin').disabled = method !== byPlayer;
  findHitPoints(screen);
}

/** Rolls or averages the hit die of the class chosen. */
function findHitPoints(screen: Screen): void {
  const slot = screen.number(classGroup);
  const classId = slot === OTHER ? screen.number('lev2_classe') : newLevel().character?.[`classe${slot as Slot}`];
  const die = Classes.getById(classId ?? 0)?.DV;
  // Without a class there is no die to go by, and the number on the screen stays.
  if (!die) return;
  const points = screen.get('lev2_pvfin', Spinner);
  points.max = die;
  // Where the method yields no number, the one already entered is kept.
  points.value = hitPointsOf(screen.number('lev2_pv1'), die) ?? points.value;
}

function onCheckCondCla(screen: Screen): void {
  onChangeClasseFilter(screen);
}

function onChangeClasseFilter(screen: Screen): void {
  // When the kind chosen has no class to offer, the filter falls back to the core classes, the
  // list is filled again, and the player is told.
  if (offerClasses(screen)) return;
  screen.fill({ lev2_clasFil: classKinds.core });
  offerClasses(screen);
  refuse('No such class available');
}

/** False when there is no class of the kind chosen. */
function offerClasses(screen: Screen): boolean {
  const level = newLevel();
  const offered = offeredClasses(level, screen.number('lev2_clasFil'), screen.checked('lev2_condCheck'));
  screen.get('lev2_classe', Select).setOptions(choicesOf(offered, level.language));
  // The list has new contents, so the archetypes and hit points must follow even though the player
  // has not touched the class itself.
  onChangeClasse(screen);
  return offered.length > 0;
}

function onChangeClasse(screen: Screen): void {
  const archetypes = archetypesOf(screen.number('lev2_classe'));
  screen.get('lev2_archForm').hidden = archetypes.length === 0;
  screen.get('lev2_arch1', Select).setOptions(choicesOf(archetypes, getLa()));
  // Both boxes are cleared, or an archetype ticked for the class before would count for this one.
  screen.fill({ lev2_arch1check: false, lev2_arch2check: false });
  offerSecondArchetype(screen);
  findHitPoints(screen);
}

/** Whoever looks for an archetype wants it: it is checked, too. */
function onChangeArch(screen: Screen): void {
  screen.fill({ lev2_arch1check: true });
  offerSecondArchetype(screen);
}

/** The second archetype must go together with the first. */
function offerSecondArchetype(screen: Screen): void {
  const first = Archetypes.getById(screen.number('lev2_arch1'));
  // Without a first archetype there is nothing to combine, so the second list is empty and its
  // part of the form hidden.
  const others = first ? archetypesBeside(first) : [];
  screen.get('lev2_arch2', Select).setOptions(choicesOf(others, getLa()));
  screen.get('archetype2').hidden = others.length === 0;
  if (others.length === 0) screen.fill({ lev2_arch2check: false });
}

function chosenArchetype(screen: Screen, n: 1 | 2): number {
  // What the select shows counts only while its box is ticked; 0 stands for no archetype.
  return screen.checked(`lev2_arch${n}check`) ? screen.number(`lev2_arch${n}`) : 0;
}
