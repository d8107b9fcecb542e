import { archetypeIds } from '../../model/ids/archetypes';
import { powerIds } from '../../model/ids/powers';
import { saveDC } from '../levels/by-level';
import { findNivArch } from '../levels/class-levels';
import { each } from '../tables/bonuses';
import { atLeast, gained, inSteps, level } from '../tables/growth';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { bonus, bracketsBy, bracketsByClass, casterLevel, count, dc, feet, figure, uses, value } from './parts';

const monk = bracketsByClass('monk');
const monkDC = dc(saveDC('sagesse'));
const FISTS_OF_FOUR_WINDS = 6580;

/** What ki makes of a monk's fists. */
const kiStrikes: readonly (readonly [from: number, materials: readonly string[]])[] = [
  [4, ['magic']],
  [7, ['cold iron', 'silver']],
  [10, ['lawful']],
  [16, ['adamantine']],
];

function kiPool(t: PowerTextContext): string {
  const level = t.level + (t.c.has(powerIds.necklaceOfKiSerenity) ? 4 : 0);
  const strikes = kiStrikes.filter(([from]) => level >= from).flatMap(([, materials]) => materials);
  return [`${t.value} pts${t.perDay}`, ...strikes.map((material) => t.said(material))].join(', ');
}

function elementalFist(t: PowerTextContext): string {
  const dice = t.c.owns(FISTS_OF_FOUR_WINDS) ? gained(0, 5)(t.level) : 1;
  return dice > 1 ? `${dice}d6` : '';
}

/** The strikes of a monk of the lotus last longer. */
function lastingStrike(t: PowerTextContext): string {
  const lotus = findNivArch(t.c.master, archetypeIds.monkOfTheLotus);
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
    8208: monk(figure('', value)), // Physical Resistance
    6602: monk(bonus(inSteps({ 0: 2, 20: 4 }))), // Mystic Prescience
  },
  each([1491, 5597], bracketsBy((c) => c.level)(monkDC, lastingStrike, uses())), // Stunning Fist, Touch of Serenity
);
