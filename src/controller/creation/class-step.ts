import { getLa } from '../../app/studied';
import { t } from '../../app/words';
import { alertBox, type Screen, Select, Spinner } from '../../platform/ui';
import { offer } from '../../rules/creation/choices';
import {
  archetypesBeside,
  archetypesOf,
  classesOfKind,
  favourableClasses,
  fixedGold,
  goldLeft,
  startingGold,
} from '../../rules/creation/classes';
import { getRichesseNiveau } from '../../rules/experience';
import { Archetypes } from '../../store/archetypes';
import { Classes } from '../../store/classes';
import { wizardRecord } from '../../store/new-character';
import { isPouIn } from '../../text/id-lists';
import { crea5 } from '../../view/crea5';
import type { Step } from './step';

export const classStep: Step = {
  number: 5,
  open,
  reopen: reopenClassStep,
  finish,
  routes: {
    changeClasse: onChangeClasse,
    changeClasseFilter: onChangeClasseFilter,
    checkCondCla: onChangeClasseFilter,
    checkLev1: showGold,
    checkAverageGold: onCheckAverageGold,
    changeArch: onChangeArch,
    changeArch2: (screen) => screen.fill({ crea5_arch2check: true }),
  },
};

const CORE = 0;
const MULTITALENTED = 43;
const mostGold = 1000;

function build(): Screen {
  const screen = crea5.create();
  for (const itemId of ['crea5_classePred1', 'crea5_classePred2']) {
    screen.get(itemId, Select).setOptions(offer(favourableClasses(), Classes, getLa()));
  }
  screen.get('crea5_classePred2').hidden = !isPouIn(wizardRecord().traits_raciaux, MULTITALENTED);
  return screen;
}

function open(): Screen {
  const screen = build();
  offerClasses(screen, CORE);
  onChangeClasse(screen);
  return screen;
}

/** The step as it was left. */
export function reopenClassStep(): Screen {
  const record = wizardRecord();
  const screen = build();
  const kind = Classes.getById(record.classe)?.typ_classe ?? CORE;
  offerClasses(screen, kind);
  screen.fill({ crea5_clasFil: kind, crea5_classe: record.classe });
  offerArchetypes(screen);
  if (record.arch1 > 0) {
    screen.fill({ crea5_arch1: record.arch1, crea5_arch1check: true });
    offerSecondArchetype(screen);
  }
  if (record.arch2 > 0) screen.fill({ crea5_arch2: record.arch2, crea5_arch2check: true });
  screen.fill({
    crea5_classePred1: record.classe_pred1,
    crea5_niv1: record.niveau_crea > 1,
    crea5_NPC: record.or_creaPl_typ,
    crea5_goldAverage: record.or_m,
  });
  if (record.classe_pred2 > 0) screen.fill({ crea5_classePred2: record.classe_pred2 });
  if (record.niveau_crea > 1) screen.fill({ crea5_levelPlus: record.niveau_crea });
  showGold(screen);
  screen.set('crea5_spiGold', record.goldEntered);
  return screen;
}

function offerClasses(screen: Screen, kind: number): boolean {
  const classes = classesOfKind(kind, screen.checked('crea5_condCheck') ? wizardRecord() : undefined);
  if (classes.length > 0) screen.get('crea5_classe', Select).setOptions(offer(classes, Classes, getLa()));
  return classes.length > 0;
}

/** Where no class is left, core classes are offered, at last without regard to their requirements. */
function onChangeClasseFilter(screen: Screen): void {
  const before = screen.number('crea5_classe');
  if (!offerClasses(screen, screen.number('crea5_clasFil'))) {
    screen.fill({ crea5_clasFil: CORE });
    if (!offerClasses(screen, CORE)) screen.fill({ crea5_condCheck: false });
    offerClasses(screen, CORE);
    void alertBox(t('Alert'), t('No such class available'));
  }
  if (screen.number('crea5_classe') !== before) onChangeClasse(screen);
}

function onChangeClasse(screen: Screen): void {
  offerArchetypes(screen);
  screen.fill({ crea5_classePred1: screen.number('crea5_classe') });
  showGold(screen);
}

function offerArchetypes(screen: Screen): void {
  const archetypes = archetypesOf(screen.number('crea5_classe'));
  screen.get('crea5_archForm').hidden = archetypes.length === 0;
  screen.get('crea5_arch1', Select).setOptions(offer(archetypes, Archetypes, getLa()));
  screen.fill({ crea5_arch1check: false, crea5_arch2check: false });
  offerSecondArchetype(screen);
}

/** Whoever looks for an archetype wants it: it is checked, too. */
function onChangeArch(screen: Screen): void {
  screen.fill({ crea5_arch1check: true });
  offerSecondArchetype(screen);
}

function offerSecondArchetype(screen: Screen): void {
  const first = Archetypes.getById(screen.number('crea5_arch1'));
  const others = first ? archetypesBeside(first) : [];
  screen.get('crea5_arch2', Select).setOptions(offer(others, Archetypes, getLa()));
  screen.get('archetype2').hidden = others.length === 0;
  if (others.length === 0) screen.fill({ crea5_arch2check: false });
}

function onCheckAverageGold(screen: Screen, onAverage: boolean): void {
  wizardRecord().or_m = onAverage;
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
  gold.max = isHigher ? wealth : mostGold;
  gold.disabled = isHigher || fixedGold(traits) !== undefined;
  if (isHigher) gold.value = wealth;
  else if (classe) gold.value = startingGold(classe, traits, screen.checked('crea5_goldAverage'));
}

function finish(screen: Screen): boolean {
  const record = wizardRecord();
  const classe = screen.number('crea5_classe');
  if (classe === 0) {
    void alertBox('Message', t('No class selected'));
    return false;
  }
  const shown = (itemId: string, isShown: boolean, otherwise = 0) => (isShown ? screen.number(itemId) : otherwise);
  const isHigher = screen.checked('crea5_niv1');
  const gold = screen.number('crea5_spiGold');
  Object.assign(record, {
    classe,
    arch1: shown('crea5_arch1', screen.checked('crea5_arch1check')),
    arch2: shown('crea5_arch2', screen.checked('crea5_arch2check')),
    classe_pred1: screen.number('crea5_classePred1'),
    classe_pred2: shown('crea5_classePred2', !screen.get('crea5_classePred2').hidden),
    niveau_crea: shown('crea5_levelPlus', isHigher, 1),
    or_creaPl_typ: shown('crea5_NPC', isHigher, 1),
    or: goldLeft(gold, record.traits),
    goldEntered: gold,
  });
  return true;
}
