import { powerIds } from '../../model/ids/powers';
import { bilingual } from '../../text/language';
import { breathWeapon } from '../creatures/breath-weapon';
import { formInEffect } from '../forms/shape';
import { levelIn } from '../levels/level-in';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { englishSaves } from '../texts/afflictions';
import { genAreaTxt } from '../texts/areas';
import { vitalDC } from '../variables/creature-abilities';
import { brackets, bracketsBy, figure, uses, word } from './parts';

const FOCUS_ON_BREATH = 2231;
const focus = (t: PowerTextContext) => (t.c.hasFeat(FOCUS_ON_BREATH) ? 2 : 0);
const reflex = (t: PowerTextContext) => `Ref ${t.dc(vitalDC(t.c.level, t.c) + focus(t))}`;

/** The breath of half-dragons, by colour. Who has no racial hit dice counts levels. */
const halfDragon = (area: string) =>
  bracketsBy((c) => c.creature?.nbDV || c.level)(
    word(area),
    figure('', (dice) => dice, 'd6'),
    reflex,
    uses(),
  );

function breath(t: PowerTextContext): string {
  const weapon = breathWeapon(t.c);
  if (!weapon) return '';
  const isMutagen = t.c.owns(powerIds.draconicMutagen);
  const save = bilingual([englishSaves[weapon.save] ?? weapon.save, weapon.save], t.language);
  const hitDice = t.c.creature?.nbDV ?? t.c.level;
  let dc: number | string = vitalDC(hitDice, t.c) + weapon.dcBonus + focus(t);
  if (formInEffect(t.c)) dc = t.said('spell');
  if (isMutagen) dc = 10 + levelIn('masterChymist', t.c.record) + t.c.modifier('intelligence');
  const limit = weapon.uses && weapon.uses + t.perDay;
  return [
    genAreaTxt(weapon.shape, weapon.size, t.language),
    weapon.dice + (weapon.energy && ` ${t.said(weapon.energy)}`),
    `${save} ${t.dc(dc)}`,
    weapon.recharge && `${t.said('usable every')} ${weapon.recharge} rd`,
    isMutagen ? t.said('usable once per transformation') : limit,
  ]
    .filter(Boolean)
    .join(', ');
}

information({
  2230: brackets(breath), // Breath Weapon
  2400: halfDragon('60-ft line of fire'), // Breath Weapon [60-ft Line of Fire]
  2401: halfDragon('30-ft cone of cold'), // Breath Weapon [30-ft Cone of Cold]
  2402: halfDragon('60-ft line of electricity'), // Breath Weapon [60-ft Line of Electricity]
  2403: halfDragon('60-ft line of acid'), // Breath Weapon [60-ft Line of Acid]
  2404: halfDragon('30-ft cone of fire'), // Breath Weapon [30-ft Cone of Fire]
  2405: halfDragon('30-ft cone of acid'), // Breath Weapon [30-ft Cone of Acid]
});
