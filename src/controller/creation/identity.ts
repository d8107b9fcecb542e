/*
 * Runs step three, where the player enters name, looks, origin, faith and languages. Most fields
 * stay on the screen until `finish` reads them, but languages go into the wizard's record as soon
 * as they are learned. How many may still be learned is held only in the badge of a button, which
 * has to reach zero before the step can be finished. Opening starts the languages afresh, while
 * reopening shows those in the record.
 */
import { t } from '../../app/screen-texts';
import { getLa } from '../../app/studied';
import { Button, type Screen, Select } from '../../platform/ui';
import { modCar } from '../../rules/context';
import { heightOf, known, shownWeight, weightOf, wholeOf } from '../../rules/creation/identity';
import {
  firstLanguages,
  languagesBeside,
  languagesOfRace,
  learnLanguage,
  spokenLanguages,
} from '../../rules/leveling/spoken-languages';
import { choicesOf } from '../../rules/texts/choices';
import { labelOf, type Named } from '../../rules/texts/names';
import { wizardRecord } from '../../store/new-character';
import { Dieux, Regions } from '../../store/origins';
import { bilingual } from '../../text/language';
import { crea3 } from '../../view/creation/identity';
import { checkFaith } from '../faith';
import { areWithinBounds, refuse } from '../refusal';
import type { Step } from './step';

export const identity: Step = {
  number: 3,
  open,
  reopen,
  finish,
  routes: {
    checkDieu: (screen) => checkFaith(screen.text('crea3_dieu_sup')),
    valLangue: onValLangue,
    delLangue: onDelLangue,
  },
};

/** Entered as they are kept. */
const plainFields = ['nom', 'alignement', 'sexe', 'cheveux', 'yeux', 'peau', 'lateralite', 'campagne'] as const;
/**
 * Turned into whole numbers by `wholeOf` and checked against bounds together with the weight.
 */
const numberFields = ['age', 'date_jour', 'date_mois', 'date_annee'] as const;

function build(): Screen {
  const screen = crea3.create(getLa());
  // `open` sets the real number afterwards. `reopen` leaves zero, since `finish` lets nobody past
  // with languages still to pick.
  countLeft(screen, 0);
  return screen;
}

/** Shows what the character speaks, and offers the other languages. */
function showSpoken(screen: Screen, spoken: string): void {
  const offered = languagesBeside(wizardRecord().langues);
  screen.get('crea3_spiLan', Select).setOptions(choicesOf(offered, getLa()));
  screen.fill({ crea3_languesAut: '', crea3_languesP: spoken });
}

function open(): Screen {
  const screen = build();
  startLanguages(screen);
  return screen;
}

function reopen(): Screen {
  const record = wizardRecord();
  const screen = build();
  for (const field of [...plainFields, ...numberFields]) screen.fill({ [`crea3_${field}`]: record[field] });
  // Undefined when the id leads to no entry, so that `??` falls back on the name kept in the
  // record.
  const nameOf = (entry?: Named) => entry && labelOf(entry, getLa());
  screen.fill({
    crea3_dieu_sup: nameOf(Dieux.getById(record.dieu)) ?? record.dieu_sup,
    crea3_origine_sup: nameOf(Regions.getById(record.origine_b)) ?? record.origine_sup,
    crea3_taille: bilingual([record.taille_ft, record.taille_m], getLa()),
    crea3_poids: shownWeight(record.poids, getLa()),
  });
  showSpoken(screen, spokenLanguages(record, getLa()));
  return screen;
}

/** The character speaks as its race does, and learns as many languages more as its intelligence allows. */
function startLanguages(screen: Screen): void {
  const record = wizardRecord();
  record.langues = languagesOfRace(record.race, record.traits_raciaux, record.parents_adopt);
  record.langues_sup = '';
  showSpoken(screen, firstLanguages(record.langues, getLa()));
  // A low intelligence takes no language away: a modifier of -1 counts as 0 and hides the counter,
  // one of 3 lets three be learned.
  countLeft(screen, Math.max(0, modCar(record.intelligence)));
}

/**
 * The badge is the only place where the count is kept, so whatever changes it must go through
 * `countLeft`.
 */
const left = (screen: Screen): number => Number(screen.get('crea3_nbLangues', Button).badge);

function countLeft(screen: Screen, count: number): void {
  const counter = screen.get('crea3_nbLangues', Button);
  counter.badge = count;
  counter.hidden = count === 0;
}

function onValLangue(screen: Screen): void {
  const record = wizardRecord();
  const typed = screen.text('crea3_languesAut').trim();
  // A string is the reason for a refusal, anything else the fields to write into the record. With
  // none left, `learnLanguage` is not called at all.
  const spoken =
    left(screen) > 0 ? learnLanguage(record, typed, screen.number('crea3_spiLan')) : 'No more language to learn';
  if (typeof spoken === 'string') {
    refuse(spoken);
    return;
  }
  // Has to come before `showSpoken`, which reads the record's languages to work out which others
  // to offer.
  Object.assign(record, spoken);
  showSpoken(screen, spokenLanguages(spoken, getLa()));
  countLeft(screen, left(screen) - 1);
}

/**
 * Takes back all the languages learned, not just the last, and restores the full count.
 */
function onDelLangue(screen: Screen): void {
  startLanguages(screen);
}

function finish(screen: Screen): boolean {
  // Both checks stand before the first write, so a refused screen leaves the record as it was.
  if (left(screen) > 0) return refuse('You still have language(s) to pick');
  const typed = (field: string) => screen.text(`crea3_${field}`).trim();
  const whole = (field: string) => wholeOf(typed(field));
  const poids = weightOf(typed('poids'), getLa());
  if (!areWithinBounds(...numberFields.map(whole), poids)) return false;
  const record = wizardRecord();
  for (const field of plainFields) record[field] = typed(field);
  for (const field of numberFields) record[field] = whole(field);
  // Id and name are both kept: `reopen` looks the id up first, for a name in the current language,
  // and shows the kept name otherwise.
  const deity = known(typed('dieu_sup'), 'dieu', t('None'));
  const origin = known(typed('origine_sup'), 'origine', '-');
  Object.assign(record, heightOf(typed('taille'), getLa()), {
    poids,
    ...{ dieu: deity.id, dieu_sup: deity.name, origine_b: origin.id, origine_sup: origin.name },
  });
  return true;
}
