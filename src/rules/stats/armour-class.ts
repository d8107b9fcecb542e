/*
 * Computes armour class in its variants and writes it as one piece of HTML. Agility, typed bonuses
 * and solid protection are worked out apart, because each variant leaves out a different share:
 * touch drops what is solid, flat-footed drops dodge and usually a positive agility bonus. An
 * orb's fixed values then replace the full, touch and flat-footed sums. The same parts feed both
 * the sums and the bracketed list, so a new bonus has to be added to both.
 */
import { powerIds } from '../../model/ids/powers';
import { enlevePlM } from '../../text/signs';
import { modCATai } from '../../text/units';
import type { Context } from '../context';
import { forEveryone } from '../everyone';
import { plateTraining, wornItem } from '../items/worn-gear';
import { armourTraining } from '../levels/training-steps';
import { highest, total } from '../tables/stacking';
import { modDexArm } from './armour';
import { deflection, dodgeBonus, isHelpless, isOffGuard, profaneBonus, seesEveryBlow } from './defences';
import { dragonDefences } from './dragon-orbs';
import { isGaseous } from './gaseous';
import { protectionOf } from './gear-protection';
import { calcCANat } from './natural-armour';

const SHIELD_WARD = 6488;

/** The highest Dexterity bonus that armour and shield allow. */
function maximumDexterity(c: Context): number {
  const armour = wornItem(c, 'armure');
  const shield = wornItem(c, 'bouclier');
  // The power at index 0 adds 1, the next 2, and so on, on top of plate training. Armour that
  // allows 3, with only the second power owned, allows 5. Training does not raise the shield's
  // limit, and 99 stands for no limit.
  const training = armourTraining.reduce((sum, power, step) => sum + (c.owns(power) ? step + 1 : 0), plateTraining(c));
  return Math.min(armour ? armour.bon_dex_max + training : 99, shield ? shield.bon_dex_max : 99);
}

interface Agility {
  label: 'Dex' | 'Cha';
  bonus: number;
  dodge: number;
  flatFooted: number;
}

/** Some oracles move by Charisma, unless they cannot move. */
function movesByCharisma(c: Context): boolean {
  const isInspired = c.owns(powerIds.naturesWhispers) || c.owns(powerIds.sidestepSecret);
  // A tie goes to Charisma, which changes the label but not the bonus.
  return isInspired && !isHelpless(c) && c.modifier('charisme') >= c.modifier('dexterite');
}

function agilityOf(c: Context): Agility {
  const dexterity = c.modifier('dexterite');
  const byCharisma = movesByCharisma(c);
  const modifier = byCharisma ? c.modifier('charisme') : dexterity;
  // A gaseous body ignores the limits of load, armour and shield. Otherwise a modifier of 4 under
  // a medium load counts as 3.
  const bonus = isGaseous(c) ? modifier : modDexArm(modifier, c.record.charge_transportee, maximumDexterity(c));
  const label = byCharisma ? 'Cha' : 'Dex';
  if (isOffGuard(c)) {
    return { label, bonus: Math.min(0, bonus), dodge: 0, flatFooted: Math.min(0, bonus) };
  }
  // Surprise falls back on Dexterity even for those who move by Charisma: with Charisma +3 and
  // Dexterity -1 the bonus is 3, but -1 when flat-footed.
  return { label, bonus, dodge: dodgeBonus(c), flatFooted: seesEveryBlow(c) ? bonus : Math.min(0, dexterity) };
}

/** What also counts against touches and when surprised, by the English names of the types. */
export function typedDefences(c: Context) {
  // The armour class sums all values of this object, so a key added here counts at once. A
  // creature's own deflection competes with that of powers and does not stack.
  return {
    luck: highest(c.active, 'CA_cha'),
    insight: highest(c.active, 'CA_int'),
    deflection: Math.max(deflection(c), c.creature?.CA_parade ?? 0),
    profane: profaneBonus(c),
    sacred: highest(c.active, 'CA_sac'),
  };
}

interface ArmourClass {
  full: number;
  touch: number;
  flatFooted: number;
  againstIncorporeal: number;
  parts: readonly (readonly [name: string, value: number])[];
}

function armourClass(c: Context): ArmourClass {
  const agility = agilityOf(c);
  const armour = protectionOf(c, 'armure');
  const shield = protectionOf(c, 'bouclier');
  const natural = calcCANat(c);
  const size = modCATai(c.record.typ_taille_temp);
  const others = { ...typedDefences(c), other: total(c.active, 'CA_aut') };
  // With Dexterity +2, dodge 1, armour 4 and nothing else, this is 10, touch 13, full 17 and
  // flat-footed 14.
  const constant = Object.values(others).reduce((sum, value) => sum + value, 10 + size);
  const solid = armour.bonus + shield.bonus + natural;
  const touch = constant + agility.bonus + agility.dodge;
  const againstIncorporeal = touch + armour.force + shield.force;
  const ward = c.owns(SHIELD_WARD) ? shield.worn : 0;
  // With several orbs held, the last one in the table counts.
  const dragon = dragonDefences(c).at(-1);
  return {
    full: dragon?.armourClass ?? touch + solid,
    touch: dragon?.touch ?? touch + ward,
    flatFooted: dragon?.armourClass ?? constant + agility.flatFooted + solid,
    againstIncorporeal: againstIncorporeal + Math.max(0, ward - shield.force),
    parts: [
      [agility.label, agility.bonus],
      ['size', size],
      ['armor', armour.bonus],
      ['shield', shield.bonus],
      ['luck', others.luck],
      ['insight', others.insight],
      ['dodge', agility.dodge],
      ['natural', natural],
      ['deflection', others.deflection],
      ['profane', others.profane],
      ['sacred', others.sacred],
      ['other', others.other],
    ],
  };
}

/** "AC 14, touch 13, flat-footed 12", with the parts on a line of their own. */
export function calcCA(c: Context): string {
  const { full, touch, flatFooted, againstIncorporeal, parts } = armourClass(c);
  // Zero parts are left out, and a negative one reads "+-1" until the text goes through enlevePlM.
  const counted = parts.filter(([, value]) => value !== 0).map(([name, value]) => `${c.said(name)} +${value}`);
  const made = counted.length > 0 ? enlevePlM(`(${counted.join(', ')})`) : '';
  const incorporeal =
    againstIncorporeal === touch ? '' : ` (${againstIncorporeal} ${c.said('against incorporeal creatures')})`;
  return (
    `<b>${c.said('AC')}</b> ${full}, ${c.said('touch')} ${touch}${incorporeal}, ${c.said('flat-footed')} ${flatFooted}` +
    `</br><div style = "margin-left: 15px">${made}</div>`
  );
}

forEveryone({ CA: calcCA });
