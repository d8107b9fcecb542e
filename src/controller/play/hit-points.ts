/*
 * Applies damage and healing to the character or a chosen creature and shows the result. Every
 * handler writes to the character through the rules and then calls `showLife`, which reads all
 * figures back, so the screen holds no hit points of its own. Amounts typed but not applied are
 * the only thing that can be lost; `amountsWaiting` sums them up as a text, by which leaving can
 * tell whether to ask.
 */
import { findStudiedAlliesPer } from '../../app/studied';
import { type Handlers, masked, type Screen, Slider } from '../../platform/ui';
import { lifeOf, setHitPoints, type Treatment, treat } from '../../rules/play/hit-points';
import { ofEidolon } from '../../rules/powers/life-link';
import { recalculate } from '../../rules/recalculation/recalculate';
import { genOptAllies } from '../../view/parts/targets';
import { hpgest } from '../../view/play/hit-points';
import { persoviewer } from '../../view/viewer';
import { agreesToDrop, noteKept } from '../leaving';
import { studied } from '../viewer/character';
import { backToSheet, targetOf } from './sheet';

/**
 * Makes one handler for each treatment. Those without a field, such as `soinsLeg`, pass an amount
 * of 0.
 */
const treating = (treatment: Treatment, amountField?: string) => (screen: Screen) => {
  treat(studied(), targetIn(screen), treatment, amountField ? screen.number(amountField) : 0);
  showLife(screen);
  if (amountField) applied[amountField] = screen.number(amountField);
};

const amountFields = ['pougest_Deg', 'pougest_DegNL', 'pougest_soinsDeg', 'pougest_soinsDegNL'];

/** The amounts as they were applied last: they stay in their fields. */
let applied: Record<string, number> = {};

function amountsWaiting(screen: Screen): string {
  const amounts = amountFields.map((field) => [field, screen.number(field)] as const);
  // An amount equal to the one last applied from its field counts as 0. A typed 5 gives '5,0,0,0'
  // and, once applied, '0,0,0,0'; changing it to 7 gives '7,0,0,0'.
  return amounts.map(([field, amount]) => (amount === applied[field] ? 0 : amount)).join();
}

export const hitPointRoutes: Handlers = {
  backPouView: onBackHP,
  changeTarget: onChangeTargetHP,
  dragHP: onDragHP,
  valDeg: treating('deg', 'pougest_Deg'),
  valDegNL: treating('degNL', 'pougest_DegNL'),
  valSoins: treating('soins', 'pougest_soinsDeg'),
  valSoinsNL: treating('soinsNL', 'pougest_soinsDegNL'),
  soinsLeg: treating('soinsLeg'),
  soinsMod: treating('soinsMod'),
  soinsImp: treating('soinsImp'),
  soinsCri: treating('soinsCri'),
  soinsComp: treating('soinsComp'),
  nightRest: treating('nightRest'),
};

function targetIn(screen: Screen): string {
  return targetOf(screen, 'hpgest_idChoix');
}

export function onHPGest(): void {
  const character = studied();
  const screen = hpgest.create(genOptAllies(character, findStudiedAlliesPer(character), character.langue));
  showLife(screen);
  // Emptied before the starting state is noted, so that amounts applied on an earlier visit do not
  // hide new ones.
  applied = {};
  noteKept(screen, amountsWaiting);
  persoviewer.destroy();
  screen.show('left');
}

function showLife(screen: Screen): void {
  const { current, maximum, temporary, nonLethal, dead } = lifeOf(studied(), targetIn(screen));
  const slider = screen.get('pougest_hpslider', Slider);
  // The limits are set before the value, so that it is placed in this creature's range and not in
  // that of the previous target.
  slider.min = dead;
  slider.max = maximum;
  screen.fill({
    pougest_hpslider: current,
    pougest_hpactuels: `${current}/${maximum}`,
    pougest_hptemp: temporary,
    pougest_degNL: nonLethal,
  });
  // An eidolon does not heal by itself.
  screen.get('hpgest_nightRest').hidden = targetIn(screen) === ofEidolon;
}

/** The creature's values may still have to be worked out. */
async function onChangeTargetHP(screen: Screen): Promise<void> {
  await masked(() => {
    recalculate(studied());
    showLife(screen);
  });
}

function onDragHP(screen: Screen, hitPoints: number): void {
  setHitPoints(studied(), targetIn(screen), hitPoints);
  showLife(screen);
}

export async function onBackHP(screen: Screen): Promise<void> {
  // Without agreement nothing happens and the screen stays open with its amounts.
  if (await agreesToDrop(screen)) await backToSheet(screen, 'right');
}
