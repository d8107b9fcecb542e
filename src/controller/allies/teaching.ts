/** The feats and tricks of a companion: kept once its form is validated. */

import type { Pouvoir } from '../../model/pouvoir';
import { inOrder } from '../../platform/store';
import { Button, type Handlers, List, type Screen, Segmented } from '../../platform/ui';
import { calcVarCompAni } from '../../rules/creatures/progression';
import { featsAllowed, tricksFor } from '../../rules/creatures/training';
import { powersIn } from '../../rules/powers-in';
import { matching } from '../../rules/spells/spell-order';
import { labelOf } from '../../rules/texts/names';
import { Dons, Dons_deroulePas } from '../../store/power-lists';
import { compteIdListe, compteNbItePou, enleveNum, isPouIn } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { sections } from '../../view/allies/companion';
import { markPane, openInPlace } from '../../view/parts/panes';
import { studied } from '../viewer/character';
import { showCount, type Trained, trained } from './trained';

/**
 * These routes change only the object behind trained(), not the character, so closing the form
 * without validating drops the changes.
 */
export const teachingRoutes: Handlers = {
  showPane,
  closeFamily,
  donsAni: showFeatsOffered,
  selectDon: onSelectDonsAni,
  donDisclose: onDonAniDisclose,
  // Appended without checking whether the feat is there already, so it can be taken several times;
  // timesTaken shows how often.
  donDisclose2: (screen, _: number, feat: Pouvoir) => setFeats(screen, `${trained().feats}${feat.id},`),
  donAniDisDel: (screen, _: number, feat: Pouvoir) => setFeats(screen, enleveNum(feat.id, trained().feats)),
  tourDisclose: learning('tricks'),
  tourDisclose2: forgetting('tricks'),
  tourDisclose3: learning('bonusTricks'),
  tourDisclose4: forgetting('bonusTricks'),
};

/**
 * Sorts by the name in the character's language and replaces the rows as a whole, so callers can
 * pass powers in any order.
 */
function fill(screen: Screen, itemId: string, powers: readonly Pouvoir[]): void {
  const records = inOrder(powers, [`nomCS_${languageSuffix(studied().langue)}`]);
  screen.get(itemId, List<Pouvoir>).rows = { version: 0, records };
}

/**
 * Several boxes share the name, so the right one is found as the one whose element contains the
 * strip that was tapped.
 */
function showPane(screen: Screen, place: number, strip: Segmented): void {
  const box = screen.all('panes').find(({ element }) => element.contains(strip.element));
  if (box) markPane(box, place);
}

// Feats

const found = (screen: Screen, feats: readonly Pouvoir[]) =>
  matching(feats, screen.text('compAni_donSearch'), studied().langue);

/** The family that is open is searched first. It gives way where only other feats are found. */
export function showFeatsOffered(screen: Screen): void {
  const onlyAnimals = screen.checked('compAni_aniDons');
  const feats = Dons_deroulePas.where((feat) => feat.don_animaux || !onlyAnimals);
  const others = found(screen, feats);
  fill(screen, 'compAni_donsli1', others);
  // The family list is searched only while it is visible.
  if (!isFamilyOpen(screen)) return;
  const members = found(screen, membersOf(family));
  fill(screen, 'compAni_donsli2', members);
  // If neither list has a match the family stays open. It closes only when the search would
  // otherwise hide matches behind an empty family.
  if (members.length === 0 && others.length > 0) closeFamily(screen);
}

/** The feat whose family was opened last. */
let family = 0;
const membersOf = (feat: number) => Dons.where(({ deroule_sur_pouId }) => deroule_sur_pouId === feat);
/**
 * Whether a family is open is read from the screen; the variable keeps its id even after closing.
 */
const isFamilyOpen = (screen: Screen) => !screen.get('compAni_donsliCont2').hidden;

function closeFamily(screen: Screen): void {
  openInPlace(screen.get('compAni_donsliCont2'), false);
}

/** The feats of a family take its place. */
function onSelectDonsAni(screen: Screen, feat: Pouvoir): void {
  // A feat that heads no family has nothing to unfold.
  if (!feat.base_de_deroulement) return;
  family = feat.id;
  // Opening a family shows all of its members, whatever was typed in the search.
  fill(screen, 'compAni_donsli2', membersOf(family));
  screen.get('compAni_famille', Button).text = labelOf(feat, studied().langue);
  openInPlace(screen.get('compAni_donsliCont2'), true);
}

function onDonAniDisclose(screen: Screen, _: number, feat: Pouvoir): void {
  // A feat that heads a family is not taken itself: its button opens the family, and a member is
  // picked there.
  if (feat.base_de_deroulement) onSelectDonsAni(screen, feat);
  else setFeats(screen, `${trained().feats}${feat.id},`);
}

function setFeats(screen: Screen, feats: string): void {
  // trained() returns the shared object itself, so assigning to it is enough for later calls to
  // see the new list.
  trained().feats = feats;
  showFeats(screen);
}

export function showFeats(screen: Screen): void {
  const { feats, kind } = trained();
  const taken = compteIdListe(feats);
  fill(screen, 'compAni_donsli3', powersIn(feats));
  screen.get('pane', Segmented).buttons[1].badge = taken;
  // Shows the same count as the badge, beside the number of feats allowed.
  showCount(screen, sections.feats, taken, featsAllowed(studied(), kind));
}

/** How often the creature has the feat, where that is more than once. */
export function timesTaken({ id }: Pouvoir): string {
  // A feat taken three times gets " [x3]", one taken once gets no note.
  const times = compteNbItePou(trained().feats, id);
  return times > 1 ? ` [x${times}]` : '';
}

// Tricks

type Learnt = keyof Pick<Trained, 'tricks' | 'bonusTricks'>;

/**
 * Makes one handler for either list. The list is looked up on each tap, since the creature in
 * training changes from form to form.
 */
function learning(learnt: Learnt) {
  return (screen: Screen, _: number, trick: Pouvoir) => {
    trained()[learnt] += `${trick.id},`;
    showTricks(screen);
  };
}

function forgetting(learnt: Learnt) {
  return (screen: Screen, _: number, trick: Pouvoir) => {
    trained()[learnt] = enleveNum(trick.id, trained()[learnt]);
    showTricks(screen);
  };
}

export function showTricks(screen: Screen): void {
  const { bonusTricks, kind, tricks } = trained();
  // A trick known in one list disappears from both offers. The lists can be joined directly
  // because each id ends in a comma: "4," and "9," give "4,9,".
  const left = tricksFor(studied()).filter(({ id }) => !isPouIn(tricks + bonusTricks, id));
  fill(screen, 'compAni_toursli1', left);
  fill(screen, 'compAni_tourssupli1', left);
  fill(screen, 'compAni_toursli2', powersIn(tricks));
  fill(screen, 'compAni_tourssupli2', powersIn(bonusTricks));
  // The first strip is skipped; the badges belong to the second one, with tricks on its first
  // button and bonus tricks on the next.
  const [, strip] = screen.all('pane', Segmented);
  strip.buttons[0].badge = compteIdListe(tricks);
  strip.buttons[1].badge = compteIdListe(bonusTricks);
  // Only bonus tricks count against the number allowed; ordinary ones show in their badge alone.
  showCount(screen, sections.tricks, compteIdListe(bonusTricks), calcVarCompAni(studied(), kind, 'tours'));
}
