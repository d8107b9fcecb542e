import { domainIds } from '../../model/ids/domains';
import type { Ability } from '../../model/tables/abilities';
import { range } from '../../text/sequences';
import type { Context } from '../context';
import { isCompanion } from '../creatures/companion-kinds';
import { half, halfAtLeast1, saveDC } from '../levels/by-level';
import { domainLevel, levelIn } from '../levels/level-in';
import { calcNivPouDeRage } from '../levels/option-levels';
import { each } from '../tables/bonuses';
import { atLeast, favouredClassBonus, type Growth, gained, growsWith, level, text } from '../tables/growth';
import { variables } from '../tables/variables';

const BADGER = 408;

const EXTRA_RAGE = 1476;
const SHADDE_QUAH = 7558;
const CHAOS_TOTEM = 6063;
const GREATER_CHAOS_TOTEM = 6064;

const rage = growsWith(calcNivPouDeRage);

const resisted =
  (ability: Ability): Growth<string> =>
  (level, c) =>
    c.dc(saveDC(ability)(level, c));
/** One, and one more every four levels */
const everyFour = gained(0, 4);
const lasting: Growth<string> = (level, c) => `+${gained(0, 6)(level)}, ${Math.max(1, c.modifier('constitution'))} rd`;
const damageReduction: Growth<string> = (level, c) => `${c.said('DR')} ${half(level)}`;

variables(
  { 3: roundsOfRage },
  { 2469: (c) => (isCompanion(c, BADGER) ? 6 : 0) }, // Rage, of animals
  each([1224, 1229, 1233, 1243], rage(text('+', level))), // Raging Climber, Raging Swimmer, Strength Surge, Raging Leaper
  each([1222, 6060], rage(text('+', everyFour))), // Powerful Blow, Beast Totem
  each([1227, 6098], rage(resisted('force'))), // Terrifying Howl, Hurling
  each([1234, 1242], rage(lasting)), // Guarded Stance, Rolling Dodge
  each(range(6044, 6048), rage(halfAtLeast1)), // Energy Resistance
  each(range(6054, 6058), rage(resisted('constitution'))), // Energy Eruption
  each([6064, 6091], rage(damageReduction)), // Chaos Totem, Spirit Steed
  each([6079, 6082, 6088], rage(text('max ', atLeast(1, gained(4, 4))))), // Staggering Drunk, Liquid Courage, Roaring Drunk
  {
    1236: rage(text('+', (level, c) => everyFour(level) + favouredClassBonus(c, 'precisionEtonnante'))), // Surprise Accuracy
    1244: rage(text('+', (level, c) => 1 + everyFour(level) + favouredClassBonus(c, 'superstition'))), // Superstition
    6062: (c) => `+${1 + [CHAOS_TOTEM, GREATER_CHAOS_TOTEM].filter((totem) => c.owns(totem)).length}`, // Chaos Totem, Lesser
    6080: rage(text('+', everyFour)), // Witch Hunter
    6087: rage(text('&plusmn;', everyFour)), // Reckless Abandon
    6108: rage((level, c) => `${level} ${c.said('hp')}`), // Guarded Life
  },
);

function roundsOfRage(c: Context): number {
  const [cleric, barbarian] = [domainLevel(c, domainIds.rageDomain), levelIn('barbarian', c.record)];
  // Clerics rage for their level alone.
  const own = cleric > 0 && barbarian === 0 ? 0 : 2 + c.permanentModifier('constitution') + 2 * barbarian;
  const extra = 6 * c.timesOwned(EXTRA_RAGE) + (c.owns(SHADDE_QUAH) ? 3 : 0);
  return own + cleric + extra + favouredClassBonus(c, 'nbRdRage');
}
