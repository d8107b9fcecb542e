import type { Ability, Context } from '../context';
import { domainLevel, levelIn } from '../levels/level-in';
import { calcNivPouDeRage } from '../levels/option-levels';
import { each } from '../tables/bonuses';
import {
  atLeast,
  favouredClassBonus,
  type Growth,
  gained,
  growsWith,
  half,
  level,
  saveDC,
  text,
} from '../tables/growth';
import { range, variables } from '../tables/variables';
import { dcText, said } from './words';

const rageDomain = 190;
const extraRage = 1476;
const shaddeQuah = 7558;
const chaosTotem = 6063;
const greaterChaosTotem = 6064;

const rage = growsWith(calcNivPouDeRage);

const resisted =
  (ability: Ability): Growth<string> =>
  (level, c) =>
    dcText(c, saveDC(ability)(level, c));
/** One, and one more every four levels */
const everyFour = gained(0, 4);
const lasting: Growth<string> = (level, c) => `+${gained(0, 6)(level)}, ${c.modifier('constitution')} rd`;
const damageReduction: Growth<string> = (level, c) => `${said(c, 'DR')} ${half(level)}`;

variables(
  { 3: roundsOfRage },
  each([1224, 1229, 1233, 1243], rage(text('+', level))), // Raging Climber, Raging Swimmer, Strength Surge, Raging Leaper
  each([1222, 6060], rage(text('+', everyFour))), // Powerful Blow, Beast Totem
  each([1227, 6098], rage(resisted('force'))), // Terrifying Howl, Hurling
  each([1234, 1242], rage(lasting)), // Guarded Stance, Rolling Dodge
  each(range(6044, 6048), rage(atLeast(1, half))), // Energy Resistance
  each(range(6054, 6058), rage(resisted('constitution'))), // Energy Eruption
  each([6064, 6091], rage(damageReduction)), // Chaos Totem, Spirit Steed
  each([6079, 6082, 6088], rage(text('max ', atLeast(1, gained(4, 4))))), // Staggering Drunk, Liquid Courage, Roaring Drunk
  {
    1236: rage(text('+', (level, c) => everyFour(level) + favouredClassBonus(c, 'precisionEtonnante'))), // Surprise Accuracy
    1244: rage(text('+', (level, c) => 1 + everyFour(level) + favouredClassBonus(c, 'superstition'))), // Superstition
    6062: (c) => `+${1 + [chaosTotem, greaterChaosTotem].filter((totem) => c.owns(totem)).length}`, // Chaos Totem, Lesser
    6080: rage(text('+', everyFour)), // Witch Hunter
    6087: rage(text('&plusmn;', everyFour)), // Reckless Abandon
    6108: rage((level, c) => `${level} ${said(c, 'hp')}`), // Guarded Life
  },
);

function roundsOfRage(c: Context): number {
  const levels = domainLevel(c, rageDomain) + 2 * levelIn('barbarian', c.record);
  const extra = 6 * c.timesOwned(extraRage) + (c.owns(shaddeQuah) ? 3 : 0);
  return 2 + c.permanentModifier('constitution') + levels + extra + favouredClassBonus(c, 'nbRdRage');
}
