/** Special attacks of creatures; what a code beside the attack holds is shown with the power's own number. */

import { powerIds } from '../../model/ids/powers';
import { range } from '../../text/sequences';
import { farthestOfForm } from '../attacks/range';
import type { Context } from '../context';
import { abilityCode, ownCode } from '../creatures/coded-abilities';
import { sizeSteps } from '../creatures/natural-damage';
import { chgtTaiArme2 } from '../forms/damage-dice';
import { formInEffect } from '../forms/shape';
import { half, saveDC } from '../levels/by-level';
import { calcCANat } from '../stats/natural-armour';
import { each } from '../tables/bonuses';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { vitalDC } from '../variables/creature-abilities';
import { attackWith } from '../variables/statistics';
import { brackets, bracketsByHitDice, bracketsByRacialHitDice, dc, feet, type Part, uses, value } from './parts';

const ABILITY_FOCUS_WEB = 2241;
const ABILITY_FOCUS_WHIRLWIND = 2243;
const ABILITY_FOCUS_TERRIFYING_CROAK = 4431;

/** The DC of a spell-like ability of the second level. */
const ofSecondLevel = (_: number, c: Context) => 12 + c.modifier('charisme');

/** In rounds. */
const usualStench = 10;

/** A creature that was given the ability by hand has no distance for it. */
const distance = (t: PowerTextContext, length: number) => (length > 0 ? t.feet(length) : '');

const focus = (feat: number, c: Context) => (c.hasFeat(feat) ? 2 : 0);

/** In another form the spell that gave it sets the DC. */
const dcOrSpell =
  (given: (t: PowerTextContext) => number): Part =>
  (t) =>
    t.dc(formInEffect(t.c) ? t.said('spell') : given(t));

function drainedLevels(t: PowerTextContext): string {
  let levels = Number(ownCode(t.c, 'absorption_energie')) || 1;
  if (t.c.owns(powerIds.vampire)) levels = 2;
  return `${levels}${t.said(levels > 1 ? ' levels, DC' : ' level, DC')} ${t.value}`;
}

/** The fourth part of the code says whether the saving throw is shown: "Sur_3918_F1d6_1H". */
const shownDC =
  (ability: 'aff_temp' | 'dim_perm'): Part =>
  (t) =>
    ownCode(t.c, ability).split('_')[3]?.startsWith('1') ? dc(value)(t) : '';

information(
  each(range(2170, 2181), brackets(shownDC('aff_temp'))), // Ability Damage
  each(range(2182, 2193), brackets(shownDC('dim_perm'))), // Ability Drain
  {
    2169: brackets(drainedLevels), // Energy Drain
    2200: brackets((t) => abilityCode(t.c, 'combustion'), dc(value)), // Burn
    2204: brackets(swallowed), // Swallow Whole
    2209: brackets((t) => distance(t, throwingRange(t.c))), // Rock Throwing
    2210: brackets(paralysis, dc(value)), // Paralysis
    2224: brackets((t) => distance(t, Number(abilityCode(t.c, 'presence_terrifiante'))), dc(value)), // Frightful Presence
    2225: brackets(dc(value), (t) => `${ownCode(t.c, 'puanteur') || usualStench} rd`), // Stench
    2228: brackets((t) => (t.c.has(powerIds.mantisForm) ? '1d6' : (ownCode(t.c, 'saignement').split('_')[1] ?? ''))), // Bleed
    2233: brackets(aura), // Fear, of an aura
    2240: bracketsByHitDice(web), // Web
    2242: bracketsByHitDice(whirlwind), // Whirlwind
    2436: bracketsByHitDice((t) => `${t.value} ${t.said('contact ranged')}`, dc(vitalDC)), // Barbed Hairs
    4429: bracketsByRacialHitDice(
      dc((dice, c) => 2 + saveDC('charisme')(dice, c) + focus(ABILITY_FOCUS_TERRIFYING_CROAK, c)),
    ), // Terrifying Croak
  },
  each([2483, 2486], bracketsByHitDice(dc(ofSecondLevel), uses())), // Dehydrate, Boiling Rain
  { 2502: bracketsByHitDice(dc(saveDC('force'))) }, // Stun
  { 2605: bracketsByHitDice(dc(saveDC('constitution')), uses()) }, // Stunning Screech
  each([2530, 2690], bracketsByHitDice(dc(saveDC('charisme')), uses())), // Pixie Dust, Unholy Nimbus
  each([2234, 2235], brackets(coneOrRay, dc(value))), // Fear, of a cone or ray
);

const SWALLOW_WHOLE_EVOLUTION = 5287;

/** Who is swallowed can cut a way out: the armour and hit points of the stomach. */
function swallowed(t: PowerTextContext): string {
  const { record } = t.c;
  const evolved = () => `${chgtTaiArme2('1d6', sizeSteps(t.c), record.typ_taille)} and 1d6 bludgeoning`;
  const damage = t.c.owns(SWALLOW_WHOLE_EVOLUTION) ? evolved() : ownCode(t.c, 'engloutissement');
  const armour = 10 + half(calcCANat(t.c, true));
  return `${damage && `${t.said(damage)}, `}${t.said('AC')} ${armour}, ${t.said('hp')} ${Math.floor(record.pv_max / 10)}`;
}

function throwingRange(c: Context): number {
  const thrower = formInEffect(c) ?? c.creature;
  const limit = (formInEffect(c) && farthestOfForm[c.shape?.power ?? 0]) || Number.POSITIVE_INFINITY;
  return Math.min(thrower?.lancer_de_rochers || 0, limit);
}

/** "0_3362_1d4_rd_0C": how long the victim cannot move */
function paralysis(t: PowerTextContext): string {
  const [, , duration = '', unit = ''] = ownCode(t.c, 'paralysie').split('_');
  return duration && `${duration} ${t.said(unit)}`;
}

/** "30_5" frightens within 30 feet for 5 rounds. */
function aura(t: PowerTextContext): string {
  const code = t.c.owns(powerIds.lich) ? `60_${t.c.level}` : abilityCode(t.c, 'terreur_aura');
  const [reach, rounds] = code.split('_');
  return [distance(t, Number(reach)), dc(value)(t), rounds && `${rounds} rd`].filter(Boolean).join(', ');
}

function coneOrRay(t: PowerTextContext): string {
  const [, reach] = ownCode(t.c, 'terreur_coneOuRayon').split('_');
  return reach ? feet(Number(reach))(t) : '';
}

const STRONG_WEB = 2437;

function web(t: PowerTextContext): string {
  const resisted = dcOrSpell(
    ({ c, level }) => vitalDC(level, c) + focus(ABILITY_FOCUS_WEB, c) + (c.owns(STRONG_WEB) ? 4 : 0),
  );
  const attack = `+${attackWith('dexterite')(t.c)} ${t.said('contact ranged')}`;
  return `${attack}, ${resisted(t)}, ${t.said('hp')} ${t.level}`;
}

/** "50_3369_snow": as high as 50 feet, with a word about it */
function whirlwind(t: PowerTextContext): string {
  const [height, , about] = abilityCode(t.c, 'tourbillon').split('_');
  const resisted = dcOrSpell(({ c, level }) => saveDC('force')(level, c) + focus(ABILITY_FOCUS_WHIRLWIND, c));
  const size = `${t.length(10)}-${t.feet(Number.parseInt(height, 10) || 0)}${t.said(' tall')}`;
  if (!height) return resisted(t);
  return `${about ? `${t.said(about)}, ` : ''}${size}, ${t.value}, ${resisted(t)}`;
}
