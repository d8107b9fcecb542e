/** Powers that follow from hit dice, base attack, caster level and other statistics. */

import { raceIds } from '../../model/ids/races';
import type { Ability } from '../../model/tables/abilities';
import type { Context } from '../context';
import { levelIn } from '../levels/level-in';
import { calcNbEnnJures } from '../levels/training-steps';
import { getBonTou } from '../tables/attack-and-damage';
import { each } from '../tables/bonuses';
import { gained, growsWith, times } from '../tables/growth';
import { variables } from '../tables/variables';

const baseAttack = growsWith((c) => c.record.BBA);
/** The bonus of an attack with an ability. */
export const attackWith = (ability: Ability) => (c: Context) =>
  c.record.BBA + c.modifier(ability) + getBonTou(c, ability === 'dexterite');

variables(
  each([2257, 2258, 2457, 4484], (c) => c.level), // Protective Aura, Truespeech, Drench, Power of Giants
  each([1317, 1377, 1512], baseAttack(gained(0, 4))), // Power Attack, Combat Expertise, Deadly Aim
  // Critical feats, Dazing Assault ...
  each(
    [824, 1357, 1358, 1362, 1363, 3521, 5007, 5434],
    baseAttack((bonus) => 10 + bonus),
  ),
  each([2571, 4509, 4842, 4891], attackWith('dexterite')), // Entangle, Spittle, Eye Rays, Pollen Spray
  {
    1392: (c) => gained(0, 5)(c.record.nls_profane_max), // Arcane Strike
    3708: attackWith('force'), // Lore Keeper
    3991: (c) => Math.max(1, calcNbEnnJures(c.record)), // Master Hunter
    4015: (c) => `${c.said('CL')} ${levelIn('rogue', c.record)}`, // Dispelling Attack
    4584: (c) => c.creature?.nbDV ?? 0, // Mirage
    4788: (c) => Math.max(10, c.level), // Malevolence
    5501: baseAttack(times(5, gained(5, 5))), // Combat Patrol
    5908: (c) => `+${c.record.pen_armure}`, // Bulwark
    6901: (c) => (c.character?.race === raceIds.dwarf || c.character?.race === raceIds.gnome ? 2 : 1), // Roll With It
    // The DC of any spell
    // Untold: 7781
    7781: (c) => 10 + Math.max(c.record.nls_profane_max, c.record.nls_divin_max) + c.modifier('intelligence'),
  },
);
