import { t } from '../../app/words';
import type { Perso } from '../../model/perso';
import { alertBox, type Handler, promptBox, type Routes, type Screen } from '../../platform/ui';
import { genLanceDeAtt } from '../../rules/attack-roller';
import { contextOf } from '../../rules/contexts';
import { Persos, sync } from '../../store/persisted';
import { de } from '../../text/dice';
import { safeText } from '../../text/entities';
import { isInt } from '../../text/numbers';
import { tabs } from '../../view/viewer';
import { desformulasgest } from '../../view/viewer/dice';
import { showViewer } from '../viewer';
import { studied } from './character';

const dice = ['d4', 'd6', 'd8', 'd10', 'd12', 'd20', 'd100'];
const formulae = [1, 2, 3] as const;

/** The bar of dice. */
export const diceRoutes: Routes[string] = {
  ...Object.fromEntries(dice.map((die): [string, Handler] => [`${die}Lance`, () => tellRoll(`1${die}`)])),
  ...Object.fromEntries(formulae.map((number): [string, Handler] => [`deF${number}Lance`, () => rollStored(number)])),
  deFOpLance: onDeFOpLance,
  deAtt: () => alertBox(t('Result'), genLanceDeAtt(contextOf(studied()))),
  changeCA: onChangeCA,
};

export const formulaRoutes: Routes[string] = { valChanges: onValFormulae, backButtonTap: onBackFormulae };

async function tellRoll(formula: string): Promise<void> {
  const total = de(formula);
  if (isInt(total)) await alertBox(t('Result'), `${safeText(formula)} : ${total}`);
  else await alertBox(t('Alert'), t("The formula isn't properly defined."));
}

async function rollStored(number: (typeof formulae)[number]): Promise<void> {
  const formula = studied()[`formule_de${number}`];
  if (formula === '') await alertBox(t('Alert'), t("The formula isn't defined."));
  else await tellRoll(formula);
}

async function onDeFOpLance(): Promise<void> {
  const formula = await promptBox(t('Formula'), t('Write down the dice formula you want to roll'));
  if (formula !== undefined) await tellRoll(formula);
}

/** The armour class that attacks are rolled against. */
async function onChangeCA(): Promise<void> {
  const typed = await promptBox(t('AC'), t('New AC of study'));
  if (typed === undefined || !isInt(typed)) return;
  studied().etude_CA = Number(typed);
  await sync(Persos);
}

export function openFormulae(character: Perso): Screen {
  const screen = desformulasgest.create(character.langue);
  for (const number of formulae) screen.fill({ [`formu_for${number}`]: character[`formule_de${number}`] });
  return screen;
}

async function onValFormulae(screen: Screen): Promise<void> {
  for (const number of formulae) studied()[`formule_de${number}`] = screen.text(`formu_for${number}`);
  await sync(Persos);
}

export function onBackFormulae(): void {
  desformulasgest.destroy();
  showViewer(tabs.more);
}
