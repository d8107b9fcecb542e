/*
 * Lets the player pick the feats of a level and adds their ids to the `dons` of the record.
 * Selecting a row describes the feat or opens its family, while disclosing it goes through `take`,
 * which may ask what the feat is for. Two module variables carry state between calls: `before`,
 * set by `start` and needed for a reset, and `fitting`, set by `onCheckCond` and read as rows are
 * drawn. After each change `showChosen` and the offered lists have to be brought up to date.
 */
import { getTextLangue } from '../../app/language';
import { t } from '../../app/screen-texts';
import { NouveauPerso } from '../../model/nouveau-perso';
import type { Pouvoir } from '../../model/pouvoir';
import { inOrder } from '../../platform/store';
import { Button, Description, type Handlers, List, pickBox, quietly, type Screen, Segmented } from '../../platform/ui';
import type { Answer, Answers } from '../../rules/leveling/class-options/option';
import { featChoices } from '../../rules/leveling/feat-choices';
import { canPick, featsBefore, featsLeft, featsToPick } from '../../rules/leveling/feats';
import { newLevel } from '../../rules/leveling/new-level';
import { powersIn } from '../../rules/powers-in';
import { labelOf } from '../../rules/texts/names';
import { Dons, Dons_deroulePas } from '../../store/power-lists';
import { Pouvoirs } from '../../store/powers';
import { isPouIn } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { leveling6, type Standing } from '../../view/leveling/feats';
import { markPane, openInPlace } from '../../view/parts/panes';
import { refuse } from '../refusal';
import type { Step } from './step';

export const featRoutes: Handlers = {
  showPane: (screen, place: number) => markPane(screen.get('panes'), place),
  closeFamily,
  selectDon: onSelectDon,
  selectDon2: onSelectDon2,
  selectDonB: describe,
  donDisclose: onDonDisclose,
  donDisclose2: onDonDisclose2,
  checkCond: onCheckCond,
  razDon: onRazDon,
};

/** The record without the feats of this level. */
let before: NouveauPerso;

/** The feats of the level. Those that a class gives are chosen with its options. */
export const featsStep: Step = {
  isNeeded: (level) => featsToPick(level) > 0,
  start({ record }) {
    // Copied before the player takes anything, since `onRazDon` puts these values back.
    before = NouveauPerso.copy(record);
  },
  open(level) {
    const screen = leveling6.create(level.language, standingOf);
    const acquired = powersIn(featsBefore(level)).filter((power) => power.type === 'don');
    fill(screen, 'Lev6_donLis4', acquired);
    onCheckCond(screen);
    showChosen(screen);
    return screen;
  },
  // A count below zero also passes, so a surplus of feats does not hold the player here.
  finish: (level) => featsLeft(level) <= 0 || refuse('You still have feat(s) to pick'),
};

function fill(screen: Screen, itemId: string, feats: readonly Pouvoir[]): void {
  const { language } = newLevel();
  const records = inOrder(feats, [`nomCS_${languageSuffix(language)}`]);
  screen.get(itemId, List<Pouvoir>).rows = { version: 0, records };
}

function showChosen(screen: Screen): void {
  const level = newLevel();
  const feats = powersIn(level.record.dons);
  fill(screen, 'Lev6_donLis3', feats);
  screen.get('pane', Segmented).buttons[1].badge = feats.length;
  screen.get('Lev6_nbDons', Button).badge = featsLeft(level);
}

// What is offered

const offered = (screen: Screen, feats: readonly Pouvoir[]) =>
  feats.filter(canPick(newLevel(), screen.checked('lev6_condCheck')));

/** The feats whose requirements the character meets, with those that it has just taken. */
let fitting: ReadonlySet<Pouvoir> = new Set();

/**
 * Being taken comes first, so a feat of this level keeps that standing even if `fitting` lacks it.
 */
function standingOf(feat: Pouvoir): Standing {
  if (isPouIn(newLevel().record.dons, feat.id)) return 'just-taken';
  return fitting.has(feat) ? 'fit' : 'unfit';
}

function onCheckCond(screen: Screen): void {
  // Worked out with requirements on, whatever the box says, so that unfit feats can still be
  // marked when the box lets them into the list. It covers members of families too, and is set
  // before the lists are filled because their rows ask `standingOf`.
  fitting = new Set(Dons.records.filter(canPick(newLevel(), true)));
  fill(screen, 'Lev6_donLis1', offered(screen, Dons_deroulePas.records));
  // An open family is filtered again by the new state of the box. With its list hidden
  // `familyShown` gives 0, which stands for no family.
  const family = Pouvoirs.getById(familyShown(screen));
  if (family) openFamily(screen, family);
  else closeFamily(screen);
}

/** The family whose feats stand in the place of all others. */
const familyShown = (screen: Screen) =>
  screen.get('Lev6_donLisCont2').hidden ? 0 : (screen.get('Lev6_donLis1', List<Pouvoir>).selected?.id ?? 0);

function openFamily(screen: Screen, family: Pouvoir): void {
  const members = Dons.records.filter((feat) => feat.deroule_sur_pouId === family.id);
  fill(screen, 'Lev6_donLis2', offered(screen, members));
  screen.get('Lev6_famille', Button).text = labelOf(family, newLevel().language);
  openInPlace(screen.get('Lev6_donLisCont2'), true);
}

function closeFamily(screen: Screen): void {
  openInPlace(screen.get('Lev6_donLisCont2'), false);
}

/**
 * The text is first tied to the main list. For a family it is told again, tied to the list of
 * members, which `openFamily` has to fill beforehand.
 */
function onSelectDon(screen: Screen, feat: Pouvoir): void {
  describe(screen, feat, screen.get('Lev6_donLis1', List));
  if (!feat.base_de_deroulement) return;
  openFamily(screen, feat);
  describeFamily(screen, feat);
}

function onSelectDon2(screen: Screen, feat: Pouvoir): void {
  describeFamily(screen, Pouvoirs.getById(feat.deroule_sur_pouId) ?? feat);
}

function describe(screen: Screen, feat: Pouvoir, list: List): void {
  screen.get('Lev6_resumeDons', Description).tell(aboutFeat(feat), list, feat);
}

/** Its members have no description of their own. */
function describeFamily(screen: Screen, family: Pouvoir): void {
  screen.get('Lev6_resumeDons', Description).tell(aboutFeat(family), screen.get('Lev6_donLis2', List));
}

function aboutFeat(feat: Pouvoir): string {
  const { language } = newLevel();
  const suffix = languageSuffix(language);
  return [
    `<b><u>${feat[`nom_${suffix}`]}</u></b>`,
    `<b>Conditions : </b>${feat[`cond_${suffix}`]}`,
    `<b>${getTextLangue('Benefits', language)} : </b>${feat[`resume_${suffix}`]}`,
  ].join('<br>');
}

// Taking

async function onDonDisclose(screen: Screen, _index: number, feat: Pouvoir): Promise<void> {
  // The row must be selected before the rest, because `familyShown` reads the selection to know
  // which family is open. It is set under `quietly` as `onSelectDon` is called by hand right
  // after.
  const feats = screen.get('Lev6_donLis1', List<Pouvoir>);
  quietly(feats, () => {
    feats.selected = feat;
  });
  onSelectDon(screen, feat);
  // A family only opens; it is one of its members that gets taken.
  if (!feat.base_de_deroulement) await take(screen, feat);
}

async function onDonDisclose2(screen: Screen, _index: number, feat: Pouvoir): Promise<void> {
  onSelectDon2(screen, feat);
  await take(screen, feat);
}

async function take(screen: Screen, feat: Pouvoir): Promise<void> {
  const level = newLevel();
  if (featsLeft(level) <= 0) {
    refuse('No more feat to learn');
    return;
  }
  // Called with `false`, so unmet requirements alone do not stop the player. Three results follow:
  // 'closed' ends without a message, undefined is refused, and an empty array counts as answered
  // because it is truthy.
  const answers = canPick(level, false)(feat) ? await askFor(feat) : undefined;
  if (answers === 'closed') return;
  if (!answers) {
    refuse('This feat is not available for your character');
    return;
  }
  featChoices[feat.id]?.keep(level, answers);
  // Each id is followed by a comma, so "12," becomes "12,57," when feat 57 is taken.
  level.record.dons += `${feat.id},`;
  showChosen(screen);
  // While picks remain, the new feat may change what can be taken, so the offer is worked out
  // again. After the last pick the rows are just redrawn to show the new standing.
  if (featsLeft(level) > 0) onCheckCond(screen);
  else for (const itemId of ['Lev6_donLis1', 'Lev6_donLis2']) screen.get(itemId, List).refresh();
}

/** What the feat is taken for; undefined when there is nothing to take it for. */
async function askFor(feat: Pouvoir): Promise<Answers | 'closed' | undefined> {
  // Answers keep the order of the questions, and each question sees those given before it. If the
  // first has no choices, the feat cannot be taken; a later one without choices leaves undefined
  // in its place, as in [A, undefined], so positions still match. A feat without questions gives
  // an empty array.
  const answers: Answer[] = [];
  for (const { title, choices } of featChoices[feat.id]?.questions ?? []) {
    const offered = choices(newLevel(), answers);
    if (offered.length === 0) {
      if (answers.length === 0) return undefined;
      answers.push(undefined);
      continue;
    }
    const answer = await pickBox(title.map(t).join(' '), offered, t('Validate'));
    // Nothing has been written yet, so closing the box halfway leaves the record untouched.
    if (answer === undefined) return 'closed';
    answers.push(answer);
  }
  return answers;
}

/**
 * Goes over the plain fields instead of just `dons`, since keeping the answers of a feat can write
 * elsewhere in the record. The values are put into the same object, so whoever holds the record
 * sees the reset.
 */
function onRazDon(screen: Screen): void {
  const { record } = newLevel();
  const fields: Record<string, unknown> = record;
  for (const { name, kind } of NouveauPerso.fields) {
    if (kind === 'plain') fields[name] = before[name as keyof NouveauPerso];
  }
  showChosen(screen);
  onCheckCond(screen);
}
