import { farthestOfForm } from '../attacks/range';
import type { Context } from '../context';
import { abilityCode, ownCode } from '../creatures/coded-abilities';
import { sizeSteps } from '../creatures/natural-damage';
import { chgtTaiArme2 } from '../forms/damage-dice';
import { formInEffect } from '../forms/shape';
import { calcCANat } from '../stats/natural-armour';
import { each } from '../tables/bonuses';
import { half, saveDC } from '../tables/growth';
import { information } from '../tables/information';
import type { Telling } from '../tables/telling';
import { range } from '../tables/variables';
import { vitalDC } from '../variables/creature-abilities';
import { attackWith } from '../variables/statistics';
import { dc, feet, type Part, tell, tellByHitDice, tellByRacialHitDice, value } from './parts';

/** Special attacks of creatures; what a code beside the attack holds is shown with the power's own number. */

const focus = (feat: number, c: Context) => (c.hasFeat(feat) ? 2 : 0);

/** In another form the spell that gave it sets the DC. */
const dcOrSpell =
  (given: (t: Telling) => number): Part =>
  (t) =>
    t.dc(formInEffect(t.c) ? t.said('spell') : given(t));

const vampire = 7261;
const mantisForm = 7645;

function drainedLevels(t: Telling): string {
  let levels = Number(ownCode(t.c, 'absorption_energie')) || 0;
  if (t.c.has(mantisForm)) levels = 1;
  if (t.c.owns(vampire)) levels = 2;
  return `${levels}${t.said(levels > 1 ? ' levels, DC' : ' level, DC')} ${t.value}`;
}

/** The fourth part of the code says whether the saving throw is shown: "Sur_3918_F1d6_1H". */
const shownDC =
  (ability: 'aff_temp' | 'dim_perm'): Part =>
  (t) =>
    ownCode(t.c, ability).split('_')[3]?.startsWith('1') ? dc(value)(t) : '';

information(
  each(range(2170, 2181), tell(shownDC('aff_temp'))), // Ability Damage
  each(range(2182, 2193), tell(shownDC('dim_perm'))), // Ability Drain
  {
    2169: tell(drainedLevels), // Energy Drain
    2200: tell((t) => abilityCode(t.c, 'combustion'), dc(value)), // Burn
    2204: tell(swallowed), // Swallow Whole
    2209: tell((t) => feet(throwingRange(t.c))(t)), // Rock Throwing
    2210: tell(paralysis, dc(value)), // Paralysis
    2224: tell((t) => feet(Number(abilityCode(t.c, 'presence_terrifiante')))(t), dc(value)), // Frightful Presence
    2225: tell(dc(value), (t) => `${ownCode(t.c, 'puanteur')} rd`), // Stench
    2228: tell((t) => (t.c.has(mantisForm) ? '1d6' : (ownCode(t.c, 'saignement').split('_')[1] ?? ''))), // Bleed
    2233: tell(aura), // Fear, of an aura
    2240: tellByHitDice(web), // Web
    2242: tellByHitDice(whirlwind), // Whirlwind
    2436: tellByHitDice((t) => `${t.value} ${t.said('contact ranged')}`, dc(vitalDC)), // Barbed Hairs
    4429: tellByRacialHitDice(dc((dice, c) => 2 + saveDC('charisme')(dice, c) + focus(4431, c))), // Terrifying Croak
  },
  each([2234, 2235], tell(coneOrRay, dc(value))), // Fear, of a cone or ray
);

const engulfingMouth = 5287;

/** Who is swallowed can cut a way out: the armour and hit points of the stomach. */
function swallowed(t: Telling): string {
  const { record } = t.c;
  const evolved = () => `${chgtTaiArme2('1d6', sizeSteps(t.c), record.typ_taille)} and 1d6 bludgeoning`;
  const damage = t.c.owns(engulfingMouth) ? evolved() : ownCode(t.c, 'engloutissement');
  const armour = 10 + half(calcCANat(t.c, true));
  return `${t.said(damage)}, ${t.said('AC')} ${armour}, ${t.said('hp')} ${Math.floor(record.pv_max / 10)}`;
}

function throwingRange(c: Context): number {
  const thrower = (formInEffect(c) ?? c.record) as unknown as { lancer_de_rochers?: number };
  const limit = (formInEffect(c) && farthestOfForm[c.shape?.power ?? 0]) || Number.POSITIVE_INFINITY;
  return Math.min(thrower.lancer_de_rochers || 0, limit);
}

/** "0_3362_1d4_rd_0C": how long the victim cannot move */
function paralysis(t: Telling): string {
  const [, , duration = '', unit = ''] = ownCode(t.c, 'paralysie').split('_');
  return `${duration} ${t.said(unit)}`;
}

const lich = 39;

/** "30_5" frightens within 30 feet for 5 rounds. */
function aura(t: Telling): string {
  const code = t.c.owns(lich) ? `60_${t.c.level}` : abilityCode(t.c, 'terreur_aura');
  const [reach, rounds] = code.split('_');
  return `${feet(Number(reach))(t)}, ${dc(value)(t)}${rounds ? `, ${rounds} rd` : ''}`;
}

function coneOrRay(t: Telling): string {
  const [, reach] = ownCode(t.c, 'terreur_coneOuRayon').split('_');
  return reach ? feet(Number(reach))(t) : '';
}

const strongWeb = 2437;

function web(t: Telling): string {
  const resisted = dcOrSpell(({ c, level }) => vitalDC(level, c) + focus(2241, c) + (c.owns(strongWeb) ? 4 : 0));
  const attack = `+${attackWith('dexterite')(t.c)} ${t.said('contact ranged')}`;
  return `${attack}, ${resisted(t)}, ${t.said('hp')} ${t.level}`;
}

/** "50_3369_snow": as high as 50 feet, with a word about it */
function whirlwind(t: Telling): string {
  const [height, , about] = abilityCode(t.c, 'tourbillon').split('_');
  const resisted = dcOrSpell(({ c, level }) => saveDC('force')(level, c) + focus(2243, c));
  const size = `${t.length(10)}-${t.length(Number.parseInt(height, 10) || 0)} ${t.said('ft')}${t.said(' tall')}`;
  return `${about ? `${t.said(about)}, ` : ''}${size}, ${t.value}, ${resisted(t)}`;
}
