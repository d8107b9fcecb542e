/*
 * Handles the switches of the ally shown: its display, hit points, own things and templates.
 * Simple switches go straight to changeAlly, which ignores an empty slot and otherwise writes the
 * field and asks for the recalculation named by its categories. Hit points and templates also
 * redraw their part of the screen from the stored slot, so what is displayed follows from the
 * record and not from the click. showOptions does the same for the whole page when another ally is
 * shown.
 */
import { t } from '../../app/screen-texts';
import { slotField } from '../../model/allies-per';
import { type Handlers, type Screen, Segmented, Spinner } from '../../platform/ui';
import { giveThings } from '../../rules/creatures/ally-slots';
import { giveTemplate, takeTemplate } from '../../rules/creatures/given-templates';
import { type ChosenTemplate, hasTemplate, isBorn, templateChoice } from '../../rules/creatures/templates';
import { recalculate } from '../../rules/recalculation/recalculate';
import { contextOfSlot, creatureIn } from '../../rules/slots/slots';
import { deM } from '../../text/dice';
import { fiendishServant, templateToggles } from '../../view/allies/options';
import { changeAlly, keepAlly, shownAlly } from './shown-ally';

/**
 * One list serves both the routes and showTemplates, so a template added here gets its event and
 * its display together.
 */
const allTemplates = [...templateToggles, fiendishServant];

export const allyOptionRoutes: Handlers = {
  checkAff: onCheckAff,
  // The last argument names what must be recalculated for this slot.
  checkSum: (screen, convocation: boolean) => changeAlly(screen, { convocation }, 'tout,'),
  checkHPdef: onCheckHPdef,
  valHP: (screen, pvAut: number) => changeAlly(screen, { pvAut }, 'base,'),
  pressIncQteHP: onPressIncQteHP,
  checkPerso: onCheckPerso,
  // Without categories keepAlly asks for no recalculation; the field is still written.
  checkRecup: (screen, recup: boolean) => changeAlly(screen, { recup }),
  // The slot keeps a number where the form has a checkbox, and showOptions turns it back with a
  // test for more than 0.
  checkProfa: (screen, isDesecrated: boolean) => changeAlly(screen, { lieuDeProfa: isDesecrated ? 1 : 0 }, 'base,'),
  checkFeat: (screen, donsbase: boolean) => changeAlly(screen, { donsbase }, 'tout,'),
  ...Object.fromEntries(allTemplates.map((entry) => [entry.event, (screen: Screen) => addArchMonster(screen, entry)])),
};

/** Shows what was changed on the ally. */
export function showOptions(screen: Screen): void {
  // The slot number comes from the screen, so allies_num must be set before this runs.
  const { allies, isEmpty, slot } = shownAlly(screen);
  const value = <K extends Parameters<typeof slotField>[2]>(field: K) => slotField(allies, slot.prefix, field);
  screen.fill({
    allies_aff: value('aff'),
    allies_convBool: value('convocation'),
    allies_perso: value('personalisation_possetequip'),
    allies_recup: value('recup'),
    allies_profanation: value('lieuDeProfa') > 0,
    allies_consDonsBase: value('donsbase'),
  });
  for (const itemId of ['allies_aff', 'allies_persoForm', 'allies_archForm', 'allies_addPouForm']) {
    screen.get(itemId).disabled = isEmpty;
  }
  showHitPoints(screen);
  showTemplates(screen);
}

/** Whoever wants to see an ally wants to see allies. */
function onCheckAff(screen: Screen, aff: boolean): void {
  // Set even where the slot is empty. Switching one ally off leaves the character's own switch as
  // it is.
  if (aff) shownAlly(screen).character.affiche_allies = true;
  changeAlly(screen, { aff });
}

// Hit points

/** They are entered while the switch is on, else they follow from the hit dice. */
function showHitPoints(screen: Screen): void {
  const { allies, character, slot } = shownAlly(screen);
  const points = slotField(allies, slot.prefix, 'pvAut');
  const spinner = screen.get('allies_HD', Spinner);
  // Zero means that no hit points were entered. Only otherwise is the label needed, and the
  // recalculation brings the creature's hit dice up to date before they are read.
  if (points !== 0) {
    recalculate(character);
    spinner.label = t('HD: ') + (creatureIn(allies, slot)?.DV ?? '');
  }
  spinner.hidden = points === 0;
  screen.get('allies_segBut').hidden = points === 0;
  screen.fill({ allies_hpDef: points !== 0, allies_HD: points });
}

function onCheckHPdef(screen: Screen, isEntered: boolean): void {
  const { allies, character, slot } = shownAlly(screen);
  if (isEntered) recalculate(character);
  const average = deM(creatureIn(allies, slot)?.DV ?? '');
  // At least 1, since 0 would count as switched off: an average of 0 becomes 1, one of 13 stays
  // 13. For an empty slot changeAlly writes nothing, and showHitPoints then turns the switch off
  // again.
  changeAlly(screen, { pvAut: isEntered ? Math.max(1, average) : 0 }, 'base,');
  showHitPoints(screen);
}

function onPressIncQteHP(screen: Screen): void {
  screen.get('allies_HD', Spinner).step = Number(screen.get('allies_segBut', Segmented).value);
}

// Things

function onCheckPerso(screen: Screen, hasOwnThings: boolean): void {
  const { allies, number } = shownAlly(screen);
  // The things are given before the flag is written and the recalculation requested. Switching off
  // only clears the flag here.
  if (hasOwnThings) giveThings(allies, number);
  changeAlly(screen, { personalisation_possetequip: hasOwnThings }, 'tout,');
}

// Templates

/** Those that the creature was born with are on, and stay. */
function showTemplates(screen: Screen): void {
  const { character, isEmpty, slot } = shownAlly(screen);
  // An empty slot has no context, so its templates are shown as off and none is locked as inborn.
  const c = isEmpty ? undefined : contextOfSlot(character, slot);
  for (const { choice, itemId, template } of allTemplates) {
    const isOn = c !== undefined && hasTemplate(c, template);
    const isOwn = c !== undefined && isBorn(c, template);
    screen.fill({ [itemId]: isOn });
    screen.get(itemId).disabled = isOwn;
    if (!choice) continue;
    screen.get(choice).hidden = !isOn;
    screen.get(choice).disabled = isOwn;
    // The choice is filled only for a template that is on; otherwise its field is hidden and keeps
    // its old value.
    if (isOn) screen.fill({ [choice]: templateChoice(c, template as ChosenTemplate) });
  }
}

/** Gives the ally a template, or takes it back. What goes with one that it has can be chosen anew. */
function addArchMonster(screen: Screen, { choice, itemId, template }: (typeof allTemplates)[number]) {
  const { allies, isEmpty, slot } = shownAlly(screen);
  if (isEmpty) return;
  // The checkbox already holds the new state when this runs. A template without a choice field
  // passes its missing choice on instead of a text.
  if (screen.checked(itemId)) giveTemplate(allies, slot.prefix, template, choice && screen.text(choice));
  else takeTemplate(allies, slot.prefix, template);
  showTemplates(screen);
  keepAlly(screen, 'tout,');
}
