/*
 * Runs step five of character creation, where the player picks a class, its archetypes, the
 * favoured classes and the starting gold. Control runs one way: the kind filter decides which
 * classes are offered, the class decides archetypes and first favoured class, and class or level
 * decides the gold. Each handler redoes what lies below it, so code that fills the screen has to
 * go in that order or its values are overwritten. Nothing goes into the wizard's record before the
 * step is finished.
 */
import { getLa } from '../../app/studied';
import { classKinds } from '../../model/ids/classes';
import { type Screen, Select, Spinner } from '../../platform/ui';
import { favourableClasses, fixedGold, goldLeft, startingGold } from '../../rules/creation/classes';
import { offeredClasses } from '../../rules/leveling/class-choice';
import { newLevel } from '../../rules/leveling/new-level';
import { getRichesseNiveau } from '../../rules/levels/experience';
import { choicesOf } from '../../rules/texts/choices';
import { Classes } from '../../store/classes';
import { wizardRecord } from '../../store/new-character';
import { isPouIn } from '../../text/id-lists';
import { crea5 } from '../../view/creation/class-step';
import { archetypeFields } from '../archetypes';
import { refuse } from '../refusal';
import type { Step } from './step';

const archetypes = archetypeFields('crea5');

/** What is chosen here is checked where the steps of the first level begin. */
export const classStep: Step = {
  number: 5,
  open,
  reopen: reopenClassStep,
  finish,
  routes: {
    ...archetypes.routes,
    changeClasse: onChangeClasse,
    changeClasseFilter: onChangeClasseFilter,
    checkCondCla: onChangeClasseFilter,
    checkLev1: showGold,
    checkAverageGold: showGold,
  },
};

/**
 * Id looked up among the racial traits: with it the second favoured class is asked for, without it
 * that list stays hidden and 0 is kept.
 */
const MULTITALENTED = 43;
/**
 * Upper limit of the gold at 1st level only. Above it the wealth of the level is the limit.
 */
const mostGold = 1000;

function build(): Screen {
  const screen = crea5.create();
  for (const itemId of ['crea5_classePred1', 'crea5_classePred2']) {
    screen.get(itemId, Select).setOptions(choicesOf(favourableClasses(), getLa()));
  }
  screen.get('crea5_classePred2').hidden = !isPouIn(wizardRecord().traits_raciaux, MULTITALENTED);
  return screen;
}

function open(): Screen {
  const screen = build();
  offerClasses(screen);
  onChangeClasse(screen);
  return screen;
}

/**
 * Fills from the filter down to the gold. The class can be set only once its kind is offered, and
 * the stored favoured class and gold come after `onChangeClasse`, which sets both itself.
 */
export function reopenClassStep(): Screen {
  const record = wizardRecord();
  const screen = build();
  screen.fill({ crea5_clasFil: Classes.getById(record.classe)?.typ_classe });
  offerClasses(screen);
  screen.fill({ crea5_classe: record.classe });
  onChangeClasse(screen);
  archetypes.restore(screen, record);
  screen.fill({ crea5_classePred1: record.classe_pred1, crea5_goldAverage: record.or_m });
  // 0 is what `finish` keeps while the second list is hidden, so it is no class to select.
  if (record.classe_pred2 > 0) screen.fill({ crea5_classePred2: record.classe_pred2 });
  if (record.niveau_crea > 1) {
    screen.fill({ crea5_niv1: true, crea5_levelPlus: record.niveau_crea, crea5_NPC: record.or_creaPl_typ });
  }
  // Needed again because level and average gold were filled in after `onChangeClasse` had shown
  // the gold. The amount entered goes last, as `showGold` puts its own value in the spinner.
  showGold(screen);
  screen.set('crea5_spiGold', record.goldEntered);
  return screen;
}

/** False when there is no class of the kind chosen. The class chosen stays while it is offered. */
function offerClasses(screen: Screen): boolean {
  const offered = offeredClasses(newLevel(), screen.number('crea5_clasFil'), screen.checked('crea5_condCheck'));
  // An empty result leaves the former options in place, so the caller still finds a class selected
  // while it looks for another filter.
  if (offered.length > 0) screen.get('crea5_classe', Select).setOptions(choicesOf(offered, getLa()));
  return offered.length > 0;
}

function onChangeClasseFilter(screen: Screen): void {
  const before = screen.number('crea5_classe');
  // Falls back in two stages: first to the core classes, then, if the condition check leaves none
  // of those either, to the core classes without it. The last `offerClasses` fills the list after
  // that box is cleared.
  if (!offerClasses(screen)) {
    screen.fill({ crea5_clasFil: classKinds.core });
    if (!offerClasses(screen)) screen.fill({ crea5_condCheck: false });
    offerClasses(screen);
    refuse('No such class available');
  }
  // Archetypes, favoured class and gold are reset only when the class is really another one; a
  // filter that still offers it leaves them alone.
  if (screen.number('crea5_classe') !== before) onChangeClasse(screen);
}

function onChangeClasse(screen: Screen): void {
  const classId = screen.number('crea5_classe');
  archetypes.offer(screen, classId);
  screen.fill({ crea5_classePred1: classId });
  showGold(screen);
}

/** The gold of the class, or above 1st level the wealth of the level. */
function showGold(screen: Screen): void {
  const isHigher = screen.checked('crea5_niv1');
  for (const itemId of ['crea5_levelPlus', 'crea5_NPC']) screen.get(itemId).hidden = !isHigher;
  screen.get('crea5_goldAverage').hidden = isHigher;
  const { traits } = wizardRecord();
  const classe = Classes.getById(screen.number('crea5_classe'));
  const wealth = getRichesseNiveau(screen.number('crea5_levelPlus'), screen.number('crea5_NPC'));
  const gold = screen.get('crea5_spiGold', Spinner);
  // Above 1st level limit and value are the same: a wealth of 3000 gives a locked spinner at 3000,
  // beyond the usual 1000. At 1st level it is locked only where the traits fix the gold.
  gold.max = isHigher ? wealth : mostGold;
  gold.disabled = isHigher || fixedGold(traits) !== undefined;
  if (isHigher) gold.value = wealth;
  else if (classe) gold.value = startingGold(classe, traits, screen.checked('crea5_goldAverage'));
}

function finish(screen: Screen): boolean {
  const record = wizardRecord();
  const isHigher = screen.checked('crea5_niv1');
  const gold = screen.number('crea5_spiGold');
  // Controls that are out of view count as their neutral values: no second favoured class, level
  // 1, wealth type 1. `or` is what `goldLeft` makes of the amount, while `goldEntered` keeps the
  // amount itself for `reopenClassStep` to show.
  Object.assign(record, archetypes.chosen(screen), {
    classe: screen.number('crea5_classe'),
    classe_pred1: screen.number('crea5_classePred1'),
    classe_pred2: screen.get('crea5_classePred2').hidden ? 0 : screen.number('crea5_classePred2'),
    niveau_crea: isHigher ? screen.number('crea5_levelPlus') : 1,
    or_creaPl_typ: isHigher ? screen.number('crea5_NPC') : 1,
    or: goldLeft(gold, record.traits),
    or_m: screen.checked('crea5_goldAverage'),
    goldEntered: gold,
  });
  return true;
}
