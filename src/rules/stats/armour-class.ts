import { powerIds } from '../../model/ids/powers';
import { enlevePlM } from '../../text/signs';
import { modCATai } from '../../text/units';
import type { Context } from '../context';
import { forEveryone } from '../everyone';
import { plateTraining, wornItem } from '../items/worn-gear';
import { armourTraining } from '../levels/training-steps';
import { highest, total } from '../tables/stacking';
import { modDexArm } from './armour';
import { deflection, isOffGuard, profaneBonus } from './defences';
import { dragonDefences } from './dragon-orbs';
import { protectionOf } from './gear-protection';
import { calcCANat } from './natural-armour';

const ROBE_OF_EYES = 2118;
const SHIELD_WARD = 6488;
const CHAINS_OF_LIGHT = 7931;

/** The highest Dexterity bonus that armour and shield allow. */
function maximumDexterity(c: Context): number {
  const armour = wornItem(c, 'armure');
  const shield = wornItem(c, 'bouclier');
  const training = armourTraining.reduce((sum, power, step) => sum + (c.owns(power) ? step + 1 : 0), plateTraining(c));
  return Math.min(armour ? armour.bon_dex_max + training : 99, shield ? shield.bon_dex_max : 99);
}

interface Agility {
  label: 'Dex' | 'Cha';
  bonus: number;
  flatFooted: number;
}

function agilityOf(c: Context): Agility {
  const dexterity = c.modifier('dexterite');
  const charisma = c.modifier('charisme');
  const byCharisma = (c.owns(powerIds.naturesWhispers) || c.owns(powerIds.sidestepSecret)) && charisma >= dexterity;
  const bonus = modDexArm(byCharisma ? charisma : dexterity, c.record.charge_transportee, maximumDexterity(c));
  const label = byCharisma ? 'Cha' : 'Dex';
  if (bonus > 0 && (isOffGuard(c) || c.has(CHAINS_OF_LIGHT))) return { label, bonus: 0, flatFooted: 0 };
  return { label, bonus, flatFooted: c.has(ROBE_OF_EYES) ? bonus : Math.min(0, dexterity) };
}

interface ArmourClass {
  full: number;
  touch: number;
  flatFooted: number;
  againstIncorporeal: number;
  parts: readonly (readonly [name: string, value: number])[];
}

function armourClass(c: Context): ArmourClass {
  const { active } = c;
  const agility = agilityOf(c);
  const armour = protectionOf(c, 'armure');
  const shield = protectionOf(c, 'bouclier');
  const natural = calcCANat(c);
  const size = modCATai(c.record.typ_taille_temp);
  const dodge = total(active, 'CA_esq');
  const others = {
    luck: highest(active, 'CA_cha'),
    insight: highest(active, 'CA_int'),
    deflection: Math.max(deflection(c), c.creature?.CA_parade ?? 0),
    profane: profaneBonus(c),
    sacred: highest(active, 'CA_sac'),
    other: total(active, 'CA_aut'),
  };
  const constant = Object.values(others).reduce((sum, value) => sum + value, 10 + size);
  const solid = armour.bonus + armour.enhancement + shield.bonus + shield.enhancement + natural;
  const touch = constant + agility.bonus + dodge;
  const againstIncorporeal = touch + armour.force + shield.force;
  const ward = c.owns(SHIELD_WARD) ? shield.worn : 0;
  const dragon = dragonDefences(c).at(-1);
  return {
    full: dragon?.armourClass ?? touch + solid,
    touch: dragon?.touch ?? touch + ward,
    flatFooted: dragon?.armourClass ?? constant + agility.flatFooted + solid,
    againstIncorporeal: againstIncorporeal + Math.max(0, ward - shield.force),
    parts: [
      [agility.label, agility.bonus],
      ['size', size],
      ['armor', armour.bonus + armour.enhancement],
      ['shield', shield.bonus + shield.enhancement],
      ['luck', others.luck],
      ['insight', others.insight],
      ['dodge', dodge],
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
