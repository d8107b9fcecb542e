/** Powers of sorcerers' bloodlines, with the level in their own bloodline. */

import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { half, halfAtLeast1, saveDC } from '../levels/by-level';
import { bloodlineLevel } from '../levels/level-in';
import { fiendishSorcery } from '../spells/class-spells';
import { each } from '../tables/bonuses';
import { gained, level } from '../tables/growth';
import { information } from '../tables/information';
import { genAreaTxt } from '../texts/areas';
import { bonus, bracketsBy, count, dc, type Figure, feet, figure, type Part, uses } from './parts';

const bloodline = bracketsBy(bloodlineLevel);

const resisted = dc((level, c) => saveDC('charisme')(level, c) + fiendishSorcery(c, classIds.sorcerer) / 2);
const withCharisma: Figure = (level, c) => level + c.modifier('charisme');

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

information(
  each([6369, 6393], bloodline(bonus(withCharisma), uses())), // Tremor, Tanglevine
  each([8560, 8566], bloodline(count(level, 'rd'), uses())), // Efreeti Form, Whirlwind Form
  each([8571, 8572, 8592], bloodline(resisted, uses())), // Beguiling Voice, Fascinating Music, Mind Reader
  each([8581, 8583], bloodline(resisted, count(halfAtLeast1, 'rd'), uses())), // Horrific Visage, Dread Gaze
  {
    3296: (t) => (t.c.owns(powerIds.ascension) ? `(${t.said('at will')})` : `(${uses('min')(t)})`), // Wings of Heaven
    // Breath Weapon
    3308: breath('cone', 'fire'),
    3309: breath('cone', 'cold'), // Breath Weapon [Cold, Cone]
    3310: breath('cone', 'acid'), // Breath Weapon [Acid, Cone]
    3311: breath('line', 'electricity'), // Breath Weapon [Electricity, Line]
    3312: breath('line', 'fire'), // Breath Weapon [Fire, Line]
    3313: breath('line', 'acid'), // Breath Weapon [Acid, Line]
    // Elemental Blast
    3331: blast('electricity'),
    3332: blast('cold'), // Elemental Blast [Water]
    3333: blast('fire'), // Elemental Blast [Fire]
    3334: blast('acid'), // Elemental Blast [Earth]
    3351: blast('fire'), // Hellfire
    3357: blast('slashing'), // Grasp of the Dead
    3358: bloodline(count(level, 'rd')), // Incorporeal Form
    3374: bloodline(bonus(halfAtLeast1), uses()), // Touch of Destiny
    4481: bloodline(bonus(halfAtLeast1), uses()), // Touch of Rage
    6342: bloodline(enchanted('frost', 'frost or icy burst'), uses()), // Cold Steel
    6344: bloodline(
      figure('1d6+', (level) => Math.min(15, level)),
      bonus(half),
      count(level, 'rd'),
      uses(),
    ), // Snow Shroud
    6370: bloodline((t) => (t.value ? uses('rd')(t) : '')), // Rockseer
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
    8562: bloodline(figure('', half, 'd6'), resisted), // Water's Fury
    8591: bloodline(uses()), // Silver Tongue
    8131: bloodline(bonus(gained(3, 4)), count(halfAtLeast1, 'rd')), // Untold: 8131
    8132: bloodline((t) => `max ${t.c.level} ${t.said('hp')}`, count(level, 'min'), uses()), // Untold: 8132
  },
);

/** Weapons get a second ability at level 9, for half as long. */
function enchanted(ability: string, orBetter: string): Part {
  return (t) => {
    const rounds = halfAtLeast1(t.level);
    return t.level >= 9
      ? `${t.said(orBetter)}, ${rounds} ${t.said('or')} ${half(rounds)} rd`
      : `${t.said(ability)}, ${rounds} rd`;
  };
}
