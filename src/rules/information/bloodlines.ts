import { bloodlineLevel } from '../levels/level-in';
import { each } from '../tables/bonuses';
import { atLeast, gained, half, level, saveDC } from '../tables/growth';
import { information } from '../tables/information';
import { genAreaTxt } from '../texts/areas';
import { bonus, count, dc, type Figure, feet, figure, type Part, tellBy, uses } from './parts';

/** Powers of sorcerers' bloodlines, with the level in their own bloodline. */
const bloodline = tellBy(bloodlineLevel);

const resisted = dc(saveDC('charisme'));
const atLeastHalf = atLeast(1, half);
const withCharisma: Figure = (reached, c) => reached + c.modifier('charisme');

const energyDice =
  (energy: string): Part =>
  (t) =>
    `${t.level}d6 ${t.said(energy)}`;

const blast = (energy: string) => bloodline(energyDice(energy), resisted, uses());

const breath = (shape: 'cone' | 'line', energy: string) =>
  bloodline(
    (t) => genAreaTxt(shape, shape === 'cone' ? 30 : 60, t.language),
    energyDice(energy),
    (t) => `Ref ${resisted(t)}`,
    uses(),
  );

const ascension = 3298;

information(
  each([6369, 6393], bloodline(bonus(withCharisma), uses())), // Tremor, Tanglevine
  {
    3296: (t) => (t.c.owns(ascension) ? `(${t.said('at will')})` : `(${uses('min')(t)})`), // Wings of Heaven
    // Breath Weapon
    3308: breath('cone', 'fire'),
    3309: breath('cone', 'cold'),
    3310: breath('cone', 'acid'),
    3311: breath('line', 'electricity'),
    3312: breath('line', 'fire'),
    3313: breath('line', 'acid'),
    // Elemental Blast
    3331: blast('electricity'),
    3332: blast('cold'),
    3333: blast('fire'),
    3334: blast('acid'),
    3351: blast('fire'), // Hellfire
    3357: blast('slashing'), // Grasp of the Dead
    3358: bloodline(count(level, 'rd')), // Incorporeal Form
    3374: bloodline(bonus(half), uses()), // Touch of Destiny
    4481: bloodline(bonus(atLeastHalf), uses()), // Touch of Rage
    6342: bloodline(enchanted('frost', 'frost or icy burst'), uses()), // Cold Steel
    6344: bloodline(
      figure('1d6+', (reached) => Math.min(15, reached)),
      bonus(half),
      uses('rd'),
    ), // Snow Shroud
    6350: bloodline(figure('1d4+', half), resisted, uses()), // Minute Meteors
    6352: bloodline(resisted, (t) => `${t.said('HD')} ${2 * t.level}`, uses('rd')), // Aurora Borealis
    6353: bloodline(resisted), // Breaching the Gulf
    6364: bloodline(resisted, uses()), // Dreamshaper
    6387: bloodline(enchanted('shock', 'shock or shocking burst'), uses()), // Thunderstaff
    6389: bloodline(figure('', level, 'd6'), resisted, uses()), // Thunderbolt
    6390: bloodline(
      feet((_, c) => 10 * c.record.VD),
      count(level, 'rd'),
    ), // Ride the Lightning
    8131: bloodline(bonus(gained(3, 4)), count(atLeastHalf, 'rd')),
    8132: bloodline((t) => `max ${t.c.level} ${t.said('hp')}`, count(level, 'min'), uses()),
  },
);

/** Weapons get a second ability at level 9, for half as long. */
function enchanted(ability: string, orBetter: string): Part {
  return (t) => {
    const rounds = atLeastHalf(t.level, t.c, t.id);
    return t.level >= 9 ? `${orBetter}, ${rounds} ${t.said('or')} ${half(rounds)} rd` : `${ability}, ${rounds} rd`;
  };
}
