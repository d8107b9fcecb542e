/** The ten attacks of the character: which one is shown, and what is kept. */

import { inLetters, t } from '../../app/screen-texts';
import type { AttOpt } from '../../model/att-opt';
import type { Perso } from '../../model/perso';
import { type Handlers, HtmlPanel, List, quietly, type Screen } from '../../platform/ui';
import { isComplete, newAttack } from '../../rules/attacks/attack-editing';
import { lineToBe } from '../../rules/attacks/attack-line';
import {
  codeOf,
  isChanged,
  movedUp,
  type OptionNumber,
  optionNumbers,
  placeAfterMove,
  storedAttack,
  weaponsInUse,
} from '../../rules/attacks/attack-options';
import { type DefinedAttack, genCodeAtt } from '../../rules/attacks/defined-attack';
import { contextOf } from '../../rules/character-context';
import { setAttack } from '../../rules/sheet/attack-lines';
import { keptTogether } from '../../rules/sheet/typesetting';
import { AttOpts } from '../../store/pick-lists';
import { agreesToDelete } from '../agreement';
import { agreesToDrop, leaving, noteKept } from '../leaving';
import { change, studied } from '../viewer/character';
import { attackShown } from './reading';
import { showAttack } from './showing';

/**
 * Handlers that read or replace the attack on the form are functions below; the short ones here
 * only set the number or keep one value of the character.
 */
export const optionRoutes: Handlers = {
  changeOption: onChangeOption,
  // Spinning and picking from the list both come down to setting att_option, the one place that
  // says which attack is shown.
  spinAtt: (screen, number: number) => screen.set('att_option', number),
  selectAttOpt: (screen, { id }: AttOpt) => screen.set('att_option', id),
  valOption: onValOption,
  attOptDis: onAttOptDis,
  downloadOptAtt: leaving(onDownloadOptAtt),
  delOpt: onDelOpt,
  changeOptionName: onChangeOptionName,
  // The field is named after the shown number: with attack 3 on the form, this keeps att3dis.
  changeAff: (screen, isShown: boolean) => keep({ [`att${shownOption(screen)}dis`]: isShown }),
  changeEquipedOption: (_, att_utilisee: number) => keep({ att_utilisee }),
};

/**
 * Read anew from the screen each time, so a handler that changes att_option must do so before it
 * calls anything that asks for the shown option.
 */
const shownOption = (screen: Screen) => screen.number('att_option') as OptionNumber;

/**
 * The character gets its values before the store of the options is told, because the pictures and
 * lines of the list are worked out from the character.
 */
function keep(values: Partial<Perso>): void {
  change(values, 'base,');
  AttOpts.changed();
}

/** Lists the attacks by the names that the character has for them. */
export function nameOptions(character: Perso): void {
  // The names are written into the shared records of the store, trimmed; the character keeps them
  // as typed. A number without a record is skipped, and the store is told once, after the last
  // name.
  for (const number of optionNumbers) {
    const option = AttOpts.getById(number);
    if (option) option.nom = character[`att${number}nom`].trim();
  }
  AttOpts.changed();
}

const missing = 'Your character has no weapon for this type of attack.';

/** Shows an attack on the form, and the line that the sheet will have of it. */
export function edit(screen: Screen, attack: DefinedAttack): void {
  // Nothing is stored here: the attack goes on the controls, and preview and buttons follow from
  // it. An incomplete attack shows the message in place of a line, because genCodeAtt is only
  // asked for complete ones.
  const character = studied();
  const c = contextOf(character);
  showAttack(c, screen, attack);
  const number = shownOption(screen);
  const isReady = isComplete(attack);
  const preview = isReady ? keptTogether(setAttack(lineToBe(c, genCodeAtt(attack)), c)) : t(missing);
  screen.get('att_resumeAtt', HtmlPanel).html = preview;
  // Validating needs a complete attack that differs from what the shown option has stored.
  // Deleting needs a stored code, whatever is on the form.
  screen.get('att_butVal').disabled = !isReady || !isChanged(character, number, attack);
  screen.get('att_delete').disabled = character[`att${number}`] === '';
}

/**
 * Fills what surrounds the attack, such as name, flags and list selection, and leaves the attack
 * controls alone. That lets callers change the number without losing what the player has entered.
 */
function showOption(screen: Screen): void {
  const character = studied();
  const number = shownOption(screen);
  screen.fill({
    att_spinOption: number,
    att_optionNom: inLetters(character[`att${number}nom`]),
    att_optionAffichee: character[`att${number}dis`],
    att_optionUtilisee: character.att_utilisee,
  });
  const list = screen.get('att_listAttOpt', List<AttOpt>);
  // Here the list follows the number, the reverse of selectAttOpt, so the selection is set
  // quietly.
  quietly(list, () => {
    list.selected = AttOpts.getById(number);
  });
}

/** Shows an option as it is stored. */
export function openOption(screen: Screen): void {
  // The number and name come first, then the attack. noteKept comes last, since entered reads the
  // attack from the controls and they must show the stored one by then.
  showOption(screen);
  editStored(screen, shownOption(screen));
  noteKept(screen, entered);
}

/**
 * The code of the attack on the form, for comparing; an incomplete attack has none and gives
 * undefined.
 */
function entered(screen: Screen): string | undefined {
  const attack = attackShown(contextOf(studied()), screen);
  return isComplete(attack) ? codeOf(attack) : undefined;
}

/**
 * The screen already has the new number when this runs. If the player won't drop the changes, the
 * earlier number is put back and only the surroundings are shown again, so the edited attack stays
 * on the form.
 */
async function onChangeOption(screen: Screen, _: number, before: number): Promise<void> {
  if (await agreesToDrop(screen)) return openOption(screen);
  screen.fill({ att_option: before });
  showOption(screen);
}

/** An empty option begins with what the character has at hand. */
function editStored(screen: Screen, number: OptionNumber): void {
  // The number may be another than the shown one, as it is for a copy. edit still compares with
  // the shown option: with attack 2 shown and attack 4 copied, the button to validate depends on
  // whether 4 differs from 2.
  const character = studied();
  const stored = storedAttack(character, number);
  edit(screen, stored ?? newAttack(contextOf(character), weaponsInUse(character, number)));
}

function onValOption(screen: Screen): void {
  // Opening the option again after storing renews the buttons and what counts as kept.
  keep({ [`att${shownOption(screen)}`]: codeOf(attackShown(contextOf(studied()), screen)) });
  openOption(screen);
}

/** What is on the form goes with its attack. */
function onAttOptDis(screen: Screen, _: number, { id }: AttOpt): void {
  const moved = id as OptionNumber;
  // The attack is read from the form before anything moves, and put back at the end. In between,
  // the names are listed again for the new order and att_option follows the attack to its new
  // place. edit has to come after that, because it compares with the option at the shown number.
  const attack = attackShown(contextOf(studied()), screen);
  keep(movedUp(studied(), moved));
  nameOptions(studied());
  screen.fill({ att_option: placeAfterMove(shownOption(screen), moved) });
  showOption(screen);
  edit(screen, attack);
}

/** The copy is kept once it is validated. */
function onDownloadOptAtt(screen: Screen): void {
  editStored(screen, screen.number('att_optionChargee') as OptionNumber);
}

async function onDelOpt(screen: Screen): Promise<void> {
  const number = shownOption(screen);
  if (!(await agreesToDelete(AttOpts.getById(number)?.nom ?? ''))) return;
  // Only the code is emptied; the name and the flag of the option stay. The form then opens with a
  // new attack, as for any empty option.
  keep({ [`att${number}`]: '' });
  openOption(screen);
}

function onChangeOptionName(screen: Screen): void {
  // The name is written straight into the character, and nameOptions brings it to the list without
  // touching the attack on the form.
  Object.assign(studied(), { [`att${shownOption(screen)}nom`]: screen.text('att_optionNom') });
  nameOptions(studied());
}
