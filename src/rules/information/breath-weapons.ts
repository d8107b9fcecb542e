import { creatureFields } from '../creature-fields';
import { breathWeapon } from '../creatures/breath-weapon';
import { formInEffect } from '../forms/shape';
import { levelIn } from '../levels/level-in';
import { information } from '../tables/information';
import type { Telling } from '../tables/telling';
import { englishSaves } from '../texts/afflictions';
import { genAreaTxt } from '../texts/areas';
import { vitalDC } from '../variables/creature-abilities';
import { figure, tell, tellByRacialHitDice, uses, word } from './parts';

const focusOnBreath = 2231;
const focus = (t: Telling) => (t.c.hasFeat(focusOnBreath) ? 2 : 0);
const reflex = (t: Telling) => `Ref ${t.dc(vitalDC(t.c.level, t.c) + focus(t))}`;

/** The breath of half-dragons, by colour. */
const halfDragon = (area: string) =>
  tellByRacialHitDice(
    word(area),
    figure('', (dice) => dice, 'd6'),
    reflex,
    uses(),
  );

const draconicMutagen = 5992;

function breath(t: Telling): string {
  const weapon = breathWeapon(t.c);
  if (!weapon) return '';
  const isMutagen = t.c.owns(draconicMutagen);
  const save = t.language === 'francais' ? weapon.save : (englishSaves[weapon.save] ?? weapon.save);
  const hitDice = creatureFields(t.c.record)?.nbDV ?? 0;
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
  2230: tell(breath), // Breath Weapon
  2400: halfDragon('60-ft line of fire'),
  2401: halfDragon('30-ft cone of cold'),
  2402: halfDragon('60-ft line of electricity'),
  2403: halfDragon('60-ft line of acid'),
  2404: halfDragon('30-ft cone of fire'),
  2405: halfDragon('30-ft cone of acid'),
});
