/*
 * Lets a bard exchange a feat or a known spell for a masterpiece, or give a masterpiece back for
 * one of these. The first step picks the masterpiece and the second picks what is exchanged for
 * it. Moving on stores the masterpiece, and for a return also its price, in module variables that
 * the second step reads. Validation applies the exchange to the studied character and goes back to
 * a refreshed first step. The direction is not stored but read from the first step's selector each
 * time.
 */
import { t } from '../../app/screen-texts';
import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { inOrder } from '../../platform/store';
import { Button, Description, type Handlers, HtmlPanel, List, type Screen, Segmented } from '../../platform/ui';
import { atRest } from '../../rules/leveling/at-rest';
import {
  bardSpells,
  featsToPayWith,
  learnt,
  masterpieces,
  type Price,
  priceOf,
  returned,
} from '../../rules/powers/masterpieces';
import { powersIn } from '../../rules/powers-in';
import { Applicant, meets } from '../../rules/prerequisites';
import { recalculate } from '../../rules/recalculation/recalculate';
import { labelOf } from '../../rules/texts/names';
import { wordingIn } from '../../rules/wording';
import { Dons, Dons_deroulePas, Sorts } from '../../store/power-lists';
import { Competences } from '../../store/skills';
import { getValBazChp } from '../../text/bazar';
import { entriesOf, isPouIn } from '../../text/id-lists';
import { bilingual, languageSuffix } from '../../text/language';
import { genClasLang } from '../../text/vocabulary';
import { markPane, openInPlace } from '../../view/parts/panes';
import { chefdoeuvre } from '../../view/viewer/masterpieces';
import { refuse } from '../refusal';
import { change, studied } from './character';

export const masterpieceRoutes: Handlers = {
  pressAjRetCO: showStep1,
  pressAjRetCO2: offer,
  checkCond: onCheckCondCO,
  selectChef: onSelectChef,
  selectDonSort: onSelectDonSort,
  // Closes the family's list without choosing; onVal3AddCO then reads the main list again.
  closeFamily: (screen) => openInPlace(screen.get('chefdoeuvre_donLisCont2'), false),
  showPane: (screen, place: number) => markPane(screen.get('panes'), place),
  val1: onVal1AddCO,
  val2: (screen) => showStep(screen, 1),
  val3: onVal3AddCO,
};

const language = () => studied().langue;
/**
 * Ends the names of the fields that hold texts per language, such as nomCS_ or resume_. It is
 * worked out at each call, so it follows the language of the character studied now.
 */
const suffix = () => languageSuffix(language());
const wording = () => wordingIn(language());
const listOn = (screen: Screen, itemId: string) => screen.get(itemId, List<Pouvoir>);

function fill(screen: Screen, itemId: string, powers: readonly Pouvoir[]): void {
  const records = inOrder(powers, [`nomCS_${suffix()}`]);
  // Spells are sorted by level before name, so that those under one heading stand together. Only
  // the first record is tested, so a list must not mix spells and feats; an empty list passes
  // through unchanged.
  const byLevel = records[0]?.type === 'sort' ? inOrder(records, ['Bar', `nomCS_${suffix()}`]) : records;
  listOn(screen, itemId).rows = { version: 0, records: byLevel };
}

/**
 * A spell is grouped under its level and anything else under its first letter in upper case, which
 * matches the sort order made in fill.
 */
const headingOf = (power: Pouvoir) =>
  power.type === 'sort' ? `${t('Level')} ${power.Bar}` : power[`nomCS_${suffix()}`].charAt(0).toUpperCase();

export function openMasterpieces(character: Perso): Screen {
  recalculate(character);
  const screen = chefdoeuvre.create(character.langue, headingOf);
  showStep1(screen);
  return screen;
}

function showStep(screen: Screen, step: 1 | 2): void {
  for (const part of ['form', 'about', 'btb']) {
    // Each part exists twice, with the step as the last character of its id, so exactly one of the
    // two is visible.
    screen.get(`chefdoeuvre_${part}1`).hidden = step !== 1;
    screen.get(`chefdoeuvre_${part}2`).hidden = step !== 2;
  }
}

/** False on the first step. */
export function leavesSecondStep(screen: Screen): boolean {
  // The step is told from the visible form, not from a variable. On the second step this also goes
  // back to the first, so a caller learns whether that has already been done.
  const isSecond = screen.get('chefdoeuvre_form1').hidden;
  if (isSecond) showStep(screen, 1);
  return isSecond;
}

// Which masterpiece

const isReturning = (screen: Screen) => screen.get('chefdoeuvre_segb1', Segmented).value === 'remove';
const masterpieceList = (screen: Screen) => listOn(screen, isReturning(screen) ? 'chefdoeuvre_ret' : 'chefdoeuvre_add');

function showStep1(screen: Screen): void {
  const { pouvoirs_du_perso_base, pouvoirs_du_perso } = studied();
  // The two id lists are joined for the search, so a masterpiece found in either counts as owned.
  const isOwned = ({ id }: Pouvoir) => isPouIn(pouvoirs_du_perso_base + pouvoirs_du_perso, id);
  // canTake is called once here and gives a test that is reused for each masterpiece; with the box
  // unticked everything passes.
  const isOffered = screen.checked('chefdoeuvre_condCheck') ? canTake() : () => true;
  fill(
    screen,
    'chefdoeuvre_add',
    masterpieces().filter((power) => !isOwned(power) && isOffered(power)),
  );
  fill(screen, 'chefdoeuvre_ret', masterpieces().filter(isOwned));
  const returning = isReturning(screen);
  screen.get('chefdoeuvre_s1').hidden = returning;
  screen.get('chefdoeuvre_condCheck').hidden = returning;
  screen.get('chefdoeuvre_s2').hidden = !returning;
  // The lists have just been refilled, so the description is brought in line with the current
  // selection, or emptied if there is none.
  describe(screen, masterpieceList(screen).selected);
  showStep(screen, 1);
}

function canTake(): (power: Pouvoir) => boolean {
  // Prerequisites are tested on the character as atRest gives it, not on the studied character
  // directly.
  const who = new Applicant(atRest(studied()), undefined);
  return (power) => meets(who, power.conditions, power);
}

function onSelectChef(screen: Screen, masterpiece: Pouvoir): void {
  describe(screen, masterpiece);
}

const titled = (title: string, text: string) => `<b>${title}</b>: ${text}`;

/** "Perform (keyboard instruments) 7 ranks or Perform (wind instruments) 7 ranks". */
function ranksAsked({ conditions }: Pouvoir): string {
  // Takes what stands between "comp:" and the first "//". The bar separates alternatives:
  // "12_7|15_7" asks for 7 ranks in skill 12 or 7 ranks in skill 15. Without a match the text
  // stays empty.
  const [, asked = ''] = conditions.match(/comp:(.*?)\/\//) ?? [];
  const ways = asked.split('|').map((way) =>
    entriesOf(way)
      .map((entry) => {
        const [skill, ranks] = entry.split('_').map(Number);
        return `${Competences.getById(skill)?.[`nom_${suffix()}`]} ${wording().counted(ranks, 'rank')}`;
      })
      .join(bilingual(['; ', ' ; '], language())),
  );
  return ways.join(` ${wording().said('or')} `);
}

/** The line of the sheet: "Masterpieces - Triple Time (Use: 1 round; Action: 1 minute): faster". */
const toldOnSheet = /[[(][^:]*: (.*?) ?; Action ?: (.*?)[)\]][^:]*: (.*)/;

function describe(screen: Screen, masterpiece: Pouvoir | undefined): void {
  const panel = screen.get('chefdoeuvre_desc', HtmlPanel);
  if (!masterpiece) {
    panel.html = '';
    return;
  }
  // On the sample line above, use is "1 round", action is "1 minute" and benefit is "faster". If
  // the text does not fit the pattern, all three stay empty and the headings are still shown.
  const [, use = '', action = '', benefit = ''] =
    getValBazChp(masterpiece.opt_bazar, `txtComb_${suffix()}`, 'str').match(toldOnSheet) ?? [];
  panel.html = [
    `<b><u>${masterpiece[`nom_${suffix()}`]}</u></b>`,
    titled('Conditions', ranksAsked(masterpiece)),
    titled(wording().said('Benefits'), benefit),
    titled(wording().said('Cost'), `${wording().said('Feat or known bard spell of level ')}${masterpiece.niv_min_typ}`),
    titled(wording().said('Use'), use),
    titled('Action', action),
  ].join('<br>');
}

// What is given or taken for it

/** What the exchange is about: the masterpiece, and whether it is for a feat or for a spell of a level. */
let masterpiece: Pouvoir;
/**
 * Either the word 'feat' or an object with a spellLevel. It is set only for a return; when
 * learning it may hold an old value, so its readers test for a return first.
 */
let price: Price = 'feat';

function onVal1AddCO(screen: Screen): void {
  const { selected } = masterpieceList(screen);
  if (!selected) {
    refuse('No masterpiece selected');
    return;
  }
  // Must be set before offer is called, which compares spell levels with it.
  masterpiece = selected;
  const returning = isReturning(screen);
  if (returning) price = priceOf(studied(), masterpiece);
  screen.get('chefdoeuvre_chSort', Button).text = `${t('Spell')} (${t('level')} ${masterpiece.niv_min_typ})`;
  screen.get('chefdoeuvre_segb2').hidden = returning;
  screen.get('chefdoeuvre_donLis5').hidden = !returning;
  // The prerequisites box matters only when a new feat is to be chosen, that is on a return whose
  // price is a feat.
  screen.get('chefdoeuvre_condDonCheck').hidden = !returning || price !== 'feat';
  screen.get('chefdoeuvre_actName', HtmlPanel).html =
    `${instruction(returning)} <i>${masterpiece[`nomCS_${suffix()}`]}</i>`;
  offer(screen);
  showStep(screen, 2);
}

function instruction(returning: boolean): string {
  if (!returning) return wording().said('Pick the feat/spell which should be replaced by the masterpiece');
  if (price === 'feat') return wording().said('Pick the feat which is going to replace the masterpiece');
  // Written out here in both languages because the level stands inside the sentence.
  const english = `Pick the ${genClasLang(price.spellLevel, 'english')} spell which is going to replace the masterpiece`;
  const french = `Choisissez le sort de niveau ${price.spellLevel} rempla&ccedil;ant le chef d'&oelig;uvre`;
  return bilingual([english, french], language());
}

/** A bard pays with what it has, and is given what it does not have. */
function offer(screen: Screen): void {
  const character = studied();
  const known = bardSpells(character);
  // A family left open from an earlier choice would otherwise still be the list that validation
  // reads.
  openInPlace(screen.get('chefdoeuvre_donLisCont2'), false);
  if (!isReturning(screen)) {
    const paysWithSpell = screen.get('chefdoeuvre_segb2', Segmented).value === 'spell';
    // A spell must be at least of the masterpiece's level: for a level 2 masterpiece, known spells
    // of level 2 and 3 are listed and those of level 1 are not.
    const dear = known.filter(({ Bar }) => Bar !== undefined && Bar >= masterpiece.niv_min_typ);
    fill(screen, 'chefdoeuvre_List3', paysWithSpell ? dear : featsToPayWith(character));
  } else if (price === 'feat') {
    fill(screen, 'chefdoeuvre_List3', newFeats().filter(offered(screen)));
    // The fifth list shows what the character already has, next to the choice of new feats.
    fill(screen, 'chefdoeuvre_List5', powersIn(character.dons));
  } else {
    const { spellLevel } = price;
    fill(
      screen,
      'chefdoeuvre_List3',
      Sorts.where((spell) => spell.Bar === spellLevel && !known.includes(spell)),
    );
    fill(screen, 'chefdoeuvre_List5', known);
  }
  screen.get('chefdoeuvre_donDesc', Description).clear();
}

const isHad = ({ id }: Pouvoir) => isPouIn(studied().pouvoirs_du_perso_base + studied().pouvoirs_du_perso, id);
/**
 * A feat with se_cumule can be had more than once, so it is offered even when the character has
 * it.
 */
const newFeats = () => Dons_deroulePas.records.filter((feat) => feat.se_cumule || !isHad(feat));
const offered = (screen: Screen) => (screen.checked('chefdoeuvre_condDonCheck') ? canTake() : () => true);

function onCheckCondCO(screen: Screen): void {
  // The checkboxes of both steps end here; the visible form tells which lists must be filled
  // again.
  if (screen.get('chefdoeuvre_form2').hidden) {
    showStep1(screen);
    const list = masterpieceList(screen);
    if (!list.selected) list.selectedIndex = 0;
  } else offer(screen);
}

function onSelectDonSort(screen: Screen, power: Pouvoir, list: List): void {
  const description = screen.get('chefdoeuvre_donDesc', Description);
  description.tell(about(power), list, power);
  // A family is opened only when a feat is being received. When a feat is given up, the head of a
  // family is an ordinary choice.
  if (!power.base_de_deroulement || !isReturning(screen)) return;
  openFamily(screen, power);
  // Told a second time, now with the list of the family, which has just been opened.
  description.tell(about(power), listOn(screen, 'chefdoeuvre_List4'));
}

function about(power: Pouvoir): string {
  const name = power[`nom_${suffix()}`];
  const summary = power[`resume_${suffix()}`];
  return power.type === 'sort'
    ? `<b><u>${name} (${wording().said('Level')} ${power.Bar})</u></b><br>${summary}`
    : [
        `<b><u>${name}</u></b>`,
        titled('Conditions', power[`cond_${suffix()}`]),
        titled(wording().said('Benefits'), summary),
      ].join('<br>');
}

function openFamily(screen: Screen, family: Pouvoir): void {
  const isOffered = offered(screen);
  // Members point to their head through deroule_sur_pouId. They are looked up in Dons, while the
  // main list is filled from Dons_deroulePas.
  const members = Dons.where((feat) => feat.deroule_sur_pouId === family.id);
  fill(
    screen,
    'chefdoeuvre_List4',
    members.filter((feat) => (feat.se_cumule || !isHad(feat)) && isOffered(feat)),
  );
  screen.get('chefdoeuvre_family', Button).text = labelOf(family, language());
  openInPlace(screen.get('chefdoeuvre_donLisCont2'), true);
}

/** Of a family of feats only a member can be had, also when its list was closed again. */
function onVal3AddCO(screen: Screen): void {
  const isFamily = !screen.get('chefdoeuvre_donLisCont2').hidden;
  const picked = listOn(screen, isFamily ? 'chefdoeuvre_List4' : 'chefdoeuvre_List3').selected;
  // On a return the head of a family is refused like an empty selection; one of its members has to
  // be picked.
  const isHead = isReturning(screen) && picked?.base_de_deroulement;
  if (!picked || isHead) {
    refuse('No feat/spell selected');
    return;
  }
  const exchange = isReturning(screen) ? returned : learnt;
  change(exchange(studied(), masterpiece, picked), 'tout,');
  // Follows the change, because the lists of owned and available masterpieces are worked out from
  // the studied character.
  showStep1(screen);
}
