/*
 * Rolls dice for the character in use and keeps three formulae of the player's own. The fixed
 * dice, the stored formulae and a formula typed on the spot all end in tellRoll, which writes out
 * the formula, rolls it and shows the total or a refusal. Attacks go another way, through the
 * attack roller. The formula screen replaces the viewer's tab and returns to it once the player
 * agrees to drop what was not saved.
 */
import { t } from '../../app/screen-texts';
import type { Perso } from '../../model/perso';
import { alertBox, type Handler, type Handlers, promptBox, type Screen } from '../../platform/ui';
import { genLanceDeAtt } from '../../rules/attack-roller';
import { rollsAtHand } from '../../rules/attacks/attack-to-roll';
import { contextOf } from '../../rules/character-context';
import { keptTogether } from '../../rules/sheet/typesetting';
import { de, isFormula } from '../../text/dice';
import { safeText } from '../../text/entities';
import { isInt } from '../../text/numbers';
import { tabs } from '../../view/viewer';
import { desformulasgest } from '../../view/viewer/dice';
import { agreesToDrop, noteKept } from '../leaving';
import { areWithinBounds } from '../refusal';
import { showViewer } from '../viewer';
import { studied } from './character';

/**
 * Each name makes both a route and a roll: "d20" gives d20Lance, which rolls "1d20".
 */
const dice = ['d4', 'd6', 'd8', 'd10', 'd12', 'd20', 'd100'];
/**
 * Kept as literal numbers, so that the type checker knows the field names built from them, such as
 * formule_de1.
 */
const formulae = [1, 2, 3] as const;
const noAttack = 'No attack is set. Equip a weapon in the inventory, or put an attack together on the Attacks tab.';

/** The bar of dice. */
export const diceRoutes: Handlers = {
  ...Object.fromEntries(dice.map((die): [string, Handler] => [`${die}Lance`, () => tellRoll(`1${die}`)])),
  ...Object.fromEntries(formulae.map((number): [string, Handler] => [`deF${number}Lance`, () => rollStored(number)])),
  deFOpLance: onDeFOpLance,
  deAtt: onDeAtt,
  changeCA: onChangeCA,
};

export const formulaRoutes: Handlers = { valChanges: onValFormulae, backButtonTap: onBackFormulae };

/** The result names who attacks: the page of an ally may be open. */
async function onDeAtt(): Promise<void> {
  const c = contextOf(studied());
  // An empty text means that there is nothing to roll, so the roller is not called.
  const attacks = rollsAtHand(c);
  if (attacks === '') {
    await alertBox(t('Attack'), t(noAttack));
    return;
  }
  const result = `<div class="rolls" tabindex="0">${keptTogether(genLanceDeAtt(c, attacks))}</div>`;
  await alertBox(`${t('Result')} - ${c.record.nom}`, result);
}

/** "d20+5" and "2D6" as dice are written: "1d20+5", "2d6". */
const writtenOut = (typed: string) => typed.replace(/(\d*)d(?=\d)/gi, (_, count) => `${count || 1}d`);

async function tellRoll(typed: string): Promise<void> {
  const formula = writtenOut(typed);
  const total = de(formula);
  // The roll has been tried by now, but its total is shown only if the formula is well formed and
  // the total is a whole number. The text shown is the one written out: "d6+2" appears as "1d6+2".
  if (isFormula(formula) && isInt(total))
    await alertBox(t('Result'), `<p class="roll">${safeText(formula)} : <b>${total}</b></p>`);
  else await alertBox(t('Alert'), t("The formula isn't properly defined."));
}

async function rollStored(number: (typeof formulae)[number]): Promise<void> {
  const formula = studied()[`formule_de${number}`];
  if (formula === '') await alertBox(t('Alert'), t("The formula isn't defined."));
  else await tellRoll(formula);
}

async function onDeFOpLance(): Promise<void> {
  const formula = await promptBox(t('Formula'), t('Write down the dice formula you want to roll'));
  // A cancelled box gives undefined and ends quietly; an empty entry still goes to tellRoll.
  if (formula !== undefined) await tellRoll(formula);
}

/** The armour class that attacks are rolled against. */
async function onChangeCA(): Promise<void> {
  const typed = await promptBox(t('AC'), t('New AC of study'), { isNumber: true });
  // What is not a number counts as 0 for the bounds, so that it gets as far as isInt.
  if (typed === undefined || !areWithinBounds(Number(typed) || 0) || !isInt(typed)) return;
  studied().etude_CA = Number(typed);
}

export function openFormulae(character: Perso): Screen {
  const screen = desformulasgest.create(character.langue);
  for (const number of formulae) screen.fill({ [`formu_for${number}`]: character[`formule_de${number}`] });
  // Noted after the filling, so that the stored formulae are the state the screen starts from.
  noteKept(screen);
  return screen;
}

function onValFormulae(screen: Screen): void {
  // The texts are stored as typed. Whether a formula makes sense is found out when it is rolled.
  for (const number of formulae) studied()[`formule_de${number}`] = screen.text(`formu_for${number}`);
  noteKept(screen);
}

export async function onBackFormulae(screen: Screen): Promise<void> {
  if (!(await agreesToDrop(screen))) return;
  desformulasgest.destroy();
  showViewer(tabs.more);
}
