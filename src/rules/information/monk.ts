import { findNivArch } from '../levels/class-levels';
import { steps } from '../levels/level-in';
import { each } from '../tables/bonuses';
import { atLeast, gained, level, saveDC } from '../tables/growth';
import { information } from '../tables/information';
import type { Telling } from '../tables/telling';
import { bonus, casterLevel, count, dc, feet, figure, tellBy, tellByClass, uses, value } from './parts';

const monk = tellByClass('monk');
const monkDC = dc(saveDC('sagesse'));
const fistsOfFourWinds = 6580;
const kiNecklace = 7119;
const monkOfTheLotus = 60;

/** What ki makes of a monk's fists. */
const kiStrikes: readonly (readonly [from: number, materials: readonly string[]])[] = [
  [4, ['magic']],
  [7, ['cold iron', 'silver']],
  [10, ['lawful']],
  [16, ['adamantine']],
];

function kiPool(t: Telling): string {
  const reached = t.level + (t.c.has(kiNecklace) ? 4 : 0);
  const strikes = kiStrikes.filter(([from]) => reached >= from).flatMap(([, materials]) => materials);
  return [`${t.value} pts${t.perDay}`, ...strikes.map((material) => t.said(material))].join(', ');
}

function elementalFist(t: Telling): string {
  const dice = t.c.owns(fistsOfFourWinds) ? gained(0, 5)(t.level) : 1;
  return dice > 1 ? `${dice}d6` : '';
}

/** The strikes of a monk of the lotus last longer. */
function lastingStrike(t: Telling): string {
  const lotus = findNivArch(t.c.master, monkOfTheLotus);
  const rounds = gained(0, 6)(lotus);
  return rounds > 1 ? `${rounds} rd` : '';
}

information(
  each([6565, 6592], monk(count(level, 'hp'))), // Ancient Healing Hand, Life Funnel
  {
    3617: monk(kiPool), // Ki Pool
    3618: monk((t) => (t.level === 20 ? t.said('any distance') : feet(value)(t))), // Slow Fall
    3628: monk(monkDC, uses()), // Quivering Palm
    5506: monk(elementalFist, uses()), // Elemental Fist
    6561: monk(figure('', gained(5, 5), 'd6')), // Drunken Strength
    6563: monk(figure('', atLeast(0, gained(13, 3)))), // Drunken Resilience
    6564: monk(monkDC), // Firewater Breath
    6575: monk(figure('', atLeast(0, gained(9, 3)))), // Adamantine Monk
    6597: monk(casterLevel(level), count(level, 'days')), // Touch of Peace
    6602: monk(bonus((reached) => steps(reached, { 0: 2, 20: 4 }))), // Mystic Prescience
  },
  each([1491, 5597], tellBy((c) => c.level)(monkDC, lastingStrike, uses())), // Stunning Fist, Touch of Serenity
);
