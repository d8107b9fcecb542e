import '../rules/leveling';
import { t } from '../app/screen-texts';
import { NouveauPerso } from '../model/nouveau-perso';
import type { Perso } from '../model/perso';
import { type BackHandler, Button, masked, type Routes, type Screen, shownScreen } from '../platform/ui';
import { refusalOf, takeFeatures } from '../rules/leveling/class-choice';
import { newLevel } from '../rules/leveling/new-level';
import { recalculate } from '../rules/recalculation/recalculate';
import { NouveauPersoStore, wizardRecord } from '../store/new-character';
import { settings } from '../store/settings';
import { persoscontainer } from '../view/home';
import { tabs } from '../view/viewer';
import { agrees } from './agreement';
import { askForRaised } from './allies/due';
import { agreesToGoBack, agreesToLeave, beginWizard, noteChoice, noteStep } from './leaving';
import { abilityStep } from './leveling/ability';
import { classOptionRoutes, classOptionsStep } from './leveling/class-options';
import { classRoutes, classStep } from './leveling/class-step';
import { commitLevel } from './leveling/commit';
import { favouredClassRoutes, favouredClassStep } from './leveling/favoured-class';
import { featRoutes, featsStep } from './leveling/feats';
import { languageRoutes, languagesStep } from './leveling/languages';
import { skillRoutes, skillsStep } from './leveling/skills';
import { firstSpells, secondSpells, spellRoutes } from './leveling/spells';
import type { Step } from './leveling/step';
import { refuse } from './refusal';
import { openViewer, showListed } from './viewer';
import { openTab } from './viewer/tabs';

/** The steps of a new level. The last one that applies ends with the level added to the character. */
const steps: readonly Step[] = [
  ...[abilityStep, classStep, classOptionsStep, favouredClassStep],
  ...[firstSpells, secondSpells, skillsStep, languagesStep, featsStep],
];

const ways = { cancelCreate: onCancel };

export const levelingRoutes: Routes = {
  leveling1: { ...ways, valLev1: onNext },
  leveling2: { ...ways, valLev2: onNext, ...classRoutes },
  leveling3: { ...ways, valLev3: onNext, Lev3Back: backToClass, ...classOptionRoutes },
  leveling4: { ...ways, valLev4: onNext, Lev4Back: backToClass, ...favouredClassRoutes },
  leveling45: { ...ways, valLev45: onNext, lev45Back: backToClass, ...spellRoutes },
  leveling5: { ...ways, valLev5: onNext, Lev5Back: backToClass, ...skillRoutes },
  leveling55: { ...ways, valLev55: onNext, Lev55Back: backToSkills, ...languageRoutes },
  leveling6: { ...ways, valLev6: onNext, Lev6Back: backToSkills, ...featRoutes },
};

export const levelingBack: Record<string, BackHandler> = {
  leveling1: onCancel,
  leveling2: onCancel,
  leveling3: backToClass,
  leveling4: backToClass,
  leveling45: backToClass,
  leveling5: backToClass,
  leveling55: backToSkills,
  leveling6: backToSkills,
};

let current: Step = classStep;
/** The record as each step left it: whoever goes back finds it so, and nothing of what came later. */
const left = new Map<Step, NouveauPerso>();
/** Builds the class step of a character that is being created. */
let reopenClassStep: (() => Screen) | undefined;

/**
 * Takes a new character through the steps of its first level. The creation wizard has written into the record what its
 * class step (`crea5`) asks for; `reopen` builds that step again, for a player who goes back.
 */
export async function startLeveling(reopen: () => Screen): Promise<void> {
  await masked(() => {
    const level = newLevel();
    const refusal = refusalOf(level);
    if (refusal) return refuse(refusal, 'Message');
    level.record.pv = level.classe?.DV ?? 0;
    takeFeatures(level);
    reopenClassStep = reopen;
    return leave(classStep);
  });
}

/** Takes a character through its next level: "Level Up" in the menu of its sheet. False when it could not begin. */
export function levelUp(character: Perso): Promise<boolean> {
  return masked(() => {
    settings().persoUtilise = character.id;
    recalculate(character);
    NouveauPersoStore.replace([new NouveauPerso()]);
    reopenClassStep = undefined;
    beginWizard();
    goOn();
  });
}

async function onNext(screen: Screen): Promise<void> {
  let isComplete = false;
  noteChoice(screen, current);
  await masked(() => {
    isComplete = current.finish(newLevel(), screen) && !leave(current);
  });
  if (isComplete) await endLevel();
}

/** Keeps what the step has collected, and opens the next one. False when there is none. */
function leave(step: Step): boolean {
  left.set(step, copyOf(wizardRecord()));
  return goOn(step);
}

function goOn(from?: Step): boolean {
  const level = newLevel();
  const later = steps.slice(from ? steps.indexOf(from) + 1 : 0);
  const next = later.find((step) => {
    const isNeeded = step.isNeeded(level);
    if (!isNeeded) step.passOver?.(level);
    return isNeeded;
  });
  if (!next) return false;
  next.start?.(level);
  current = next;
  showStep(next.open(level), 'left');
  return true;
}

/** All choices after the class hang on it: they are made again. */
function backToClass(screen: Screen): Promise<void> {
  return goBack(screen, classStep, reopenClassStep);
}

function backToSkills(screen: Screen): Promise<void> {
  return goBack(screen, skillsStep);
}

async function goBack(screen: Screen, step: Step, open = () => step.open(newLevel())): Promise<void> {
  if (!(await agreesToGoBack(screen, steps.slice(steps.indexOf(step) + 1)))) return;
  const record = left.get(step);
  if (record) NouveauPersoStore.replace([copyOf(record)]);
  current = step;
  showStep(open(), 'right');
}

/** The way out of a level leads to the character's sheet, or home where there is none yet. */
function showStep(screen: Screen, transition: 'left' | 'right'): void {
  if (wizardRecord().creation && screen.has('lev_retButton')) screen.get('lev_retButton', Button).icon = 'home';
  change(screen, transition);
  noteStep(screen);
}

/** With what only the creation wizard knows of. */
function copyOf(record: ReturnType<typeof wizardRecord>): NouveauPerso {
  const { campagne, goldEntered } = record;
  return Object.assign(NouveauPerso.copy(record), { campagne, goldEntered });
}

function change(next: Screen, transition: 'left' | 'right'): void {
  shownScreen()?.remove();
  next.show(transition);
}

async function endLevel(): Promise<void> {
  const committed = await commitLevel();
  if (!committed) return;
  const { character, classId, isNew, levelsLeft } = committed;
  const goesOn = levelsLeft > 0 && (await wantsToGoOn()) && (await levelUp(character));
  if (goesOn) return;
  if (isNew) {
    shownScreen()?.remove();
    showListed(character);
  } else await showSheet(character, classId);
}

function wantsToGoOn(): Promise<boolean> {
  return agrees(t('Do you want to continue leveling up?'));
}

/** Leaves the wizard, that of a new character too. What was committed before stays. */
export async function onCancel(): Promise<void> {
  if (!(await agreesToLeave())) return;
  const { character } = newLevel();
  NouveauPersoStore.clear();
  if (character) await showSheet(character);
  else goHome();
}

function goHome(): void {
  change(persoscontainer.create(), 'right');
}

/** With the menu in front that "Level Up" stands in, or with the companion that grows with the class. */
async function showSheet(character: Perso, raisedClass = 0): Promise<void> {
  shownScreen()?.remove();
  await masked(() => {
    openViewer(character, 'right');
    if (raisedClass && askForRaised(character, raisedClass)) return;
    openTab(tabs.more);
  });
}
