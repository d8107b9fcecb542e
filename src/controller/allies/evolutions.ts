/** The evolutions of an eidolon, and those that its summoner takes from it. They are written at once. */

import { t } from '../../app/screen-texts';
import { Box, type Control, type Handlers, quietly, type Screen, type Select } from '../../platform/ui';
import { freeEvolutions } from '../../rules/creatures/evolutions';
import {
  attacksOf,
  type Body,
  type Offer,
  offers,
  pointsLeft,
  settled,
  withinPoints,
  withOption,
  withRank,
} from '../../rules/creatures/evolving';
import { calcVarCompAni } from '../../rules/creatures/progression';
import { changeRecalcPerso } from '../../rules/slots/requests';
import { isPouIn } from '../../text/id-lists';
import { changeTiretCode, getValTiretCode } from '../../text/numbered-codes';
import { sections } from '../../view/allies/companion';
import { groupIds, showEvolutions } from '../../view/allies/evolutions';
import { agrees } from '../agreement';
import { studied } from '../viewer/character';
import { alliesOf } from './shown-ally';
import { showSkillCount } from './skills';
import { keepNow, showCount } from './trained';

/**
 * The three parts of the body differ in what they do to the evolutions: a model leaves them alone,
 * a size has them settled again, and another form replaces them.
 */
export const evolutionRoutes: Handlers = {
  checkEvo: onCheckEvo,
  changeEvo: onChangeEvo,
  changeAspectPoint: onChangeAspectPoint,
  conjButtonTap: onConjButtonTap,
  changeSizeEid: (screen, size: number) => changeBody(screen, place.size, size),
  changeModele: (_, model: number) => setForm(place.model, model),
  changeProfil: onChangeProfil,
};

/** Where the form, the model and the size stand in their code. */
const place = { form: 1, model: 2, size: 3 } as const;

/**
 * Ids of powers, looked up in the character's pouvoirs_du_perso.
 */
const ASPECT = 5234;
const GREATER_ASPECT = 5239;

const owns = (power: number) => isPouIn(studied().pouvoirs_du_perso, power);

/** How many points a summoner can take from its eidolon. */
export function mostAspectPoints(): number {
  // The greater power is asked for first, so that a character who has both gets 3 points and not
  // 2.
  if (owns(GREATER_ASPECT)) return 3;
  return owns(ASPECT) ? 2 : 0;
}

// Whose evolutions they are

interface Evolving {
  /**
   * Body and list are read once, when the object is made, and keep does not refresh them. After a
   * change, ofEidolon or ofSummoner has to be called again to see it.
   */
  body: Body;
  list: string;
  keep: (list: string) => void;
}

function ofEidolon(): Evolving {
  const master = studied();
  const allies = alliesOf(master);
  const code = allies.eidolon_profil_modele;
  return {
    body: {
      master,
      form: getValTiretCode(code, place.form),
      size: getValTiretCode(code, place.size),
      points: calcVarCompAni(master, 'eidolon', 'evolutions'),
    },
    list: allies.eidolon_evolutions_base,
    // The list goes straight into the allies' record; keepNow without entries then keeps it, apart
    // from the fields that wait for validation.
    keep(list) {
      allies.eidolon_evolutions_base = list;
      keepNow();
    },
  };
}

/**
 * The summoner has no form of an eidolon, hence 0, and brings its own size. With the greater power
 * each point taken counts twice: 3 points give 6 to spend.
 */
function ofSummoner(): Evolving {
  const master = studied();
  const points = alliesOf(master).eidolon_ptsAspect;
  return {
    body: { master, form: 0, size: master.typ_taille, points: owns(GREATER_ASPECT) ? 2 * points : points },
    list: master.evolutions_base,
    // This list belongs to the character and not to the ally, so it asks for a recalculation of
    // the character instead of going through keepNow.
    keep(list) {
      master.evolutions_base = list;
      changeRecalcPerso(master, '', 'tout,');
    },
  };
}

/**
 * The button decides whose evolutions the shared rows show, and so whose list a press on them
 * changes.
 */
const evolving = (screen: Screen) => (screen.checked('compAni_conjBut') ? ofSummoner() : ofEidolon());

export function showEvolving(screen: Screen): void {
  const { body, list } = evolving(screen);
  const { held, most } = attacksOf(body, list);
  screen.fill({ compAni_eidAttaques: `${held}/${most}` });
  // Filling the rows sets their controls, which must not be taken for choices of the player and
  // written back.
  quietly(screen, () => {
    for (const [group, offered] of offers(body, list).entries()) {
      showEvolutions(screen.get(groupIds[group], Box), offered, studied().langue);
    }
  });
  // Shows the points spent: with 7 to spend and 2 left, the count is 5 of 7.
  showCount(screen, sections.tricks, body.points - pointsLeft(body, list), body.points);
  showSkillCount(screen);
}

// Choosing

function offerOf(screen: Screen, control: Control): Offer {
  // Finds the row that contains the control and takes the offer at the same place. This holds only
  // while the rows stand in the order of the flattened groups and the list is still the one they
  // were drawn from, so each change must be followed by showEvolving.
  const { body, list } = evolving(screen);
  const row = screen.all('compAni_eidEvo').findIndex(({ element }) => element.contains(control.element));
  return offers(body, list).flat()[row];
}

/** A check box takes an evolution or gives it up, a spinner sets its rank. */
function onCheckEvo(screen: Screen, value: boolean | number, ...rest: unknown[]): void {
  const { body, keep, list } = evolving(screen);
  // The control is the last argument, however many come before it. A check box gives rank 1 or 0,
  // a spinner its own number.
  keep(withRank(body, list, offerOf(screen, rest.at(-1) as Control), Number(value)));
  showEvolving(screen);
}

function onChangeEvo(screen: Screen, option: string, _: string, field: Select): void {
  const { body, keep, list } = evolving(screen);
  const changed = withOption(body, list, offerOf(screen, field), option);
  // Undefined means that the option was not accepted. The list stays, and drawing again puts the
  // select back to what is stored.
  if (changed !== undefined) keep(changed);
  showEvolving(screen);
}

// The body

function setForm(which: number, value: number): void {
  const allies = alliesOf(studied());
  allies.eidolon_profil_modele = changeTiretCode(allies.eidolon_profil_modele, which, value);
  keepNow();
}

function changeBody(screen: Screen, which: number, value: number): void {
  // The size is written first, because ofEidolon reads it from the code, and the evolutions are
  // settled for the new body.
  setForm(which, value);
  const { body, keep, list } = ofEidolon();
  keep(settled(body, list));
  showEvolving(screen);
}

/** Another form begins with its own evolutions. */
async function onChangeProfil(screen: Screen, form: number, old: number): Promise<void> {
  const { keep, list } = ofEidolon();
  // A list equal to the free evolutions of the old form holds no choices of the player, so it is
  // replaced without asking. On "No" the select goes back to the old form; nothing was written
  // yet.
  const isTouched = list !== freeEvolutions(old);
  if (isTouched && !(await agrees(t('Do you really want to replace all evolutions by those of this base form?')))) {
    screen.fill({ compAni_eidType: old });
    return;
  }
  setForm(place.form, form);
  keep(freeEvolutions(form));
  showEvolving(screen);
}

// Aspects

/** While the summoner's evolutions are shown, nothing of the eidolon can be changed. */
function onConjButtonTap(screen: Screen, isOfSummoner: boolean): void {
  // These two controls write to the eidolon's record, whichever list the rows show.
  for (const itemId of ['compAni_segButt', 'compAni_eidolonAspect']) screen.get(itemId).disabled = isOfSummoner;
  showEvolving(screen);
}

/** Each point comes from the eidolon, which may have to give up evolutions for it. With fewer the summoner begins anew. */
function onChangeAspectPoint(screen: Screen, points: number, direction: 'up' | 'down'): void {
  // The points are written before either body is made, since ofSummoner reads them from the
  // record.
  alliesOf(studied()).eidolon_ptsAspect = points;
  const eidolon = ofEidolon();
  eidolon.keep(withinPoints(eidolon.body, eidolon.list));
  const summoner = ofSummoner();
  // Going up keeps the summoner's list, or starts an empty one with the free evolutions of form 0.
  // Going down from 3 to 2 empties it, even if what was chosen would still fit.
  summoner.keep(direction === 'down' ? '' : summoner.list || freeEvolutions(summoner.body.form));
  showEvolving(screen);
}
