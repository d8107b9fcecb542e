/** A breath weapon as its code tells it: "Ref/0_60/cone_6d6/fire_1d4/3". */

import { powerIds } from '../../model/ids/powers';
import { numToEle } from '../../text/vocabulary';
import type { Context } from '../context';
import { evolutions } from '../forms/eidolon';
import { abilityCode } from './coded-abilities';

export interface BreathWeapon {
  save: string;
  dcBonus: number;
  /** In feet; a cloud has three lengths. */
  size: string;
  shape: 'cone' | 'line' | 'cloud';
  dice: string;
  energy: string;
  /** The rounds between two breaths, and how often a day. */
  recharge: string;
  uses: string;
}

const EVOLVED_BREATH = 5296;
const BREATH_EVOLUTION = 50;

/**
 * Colours missing here breathe a 30-foot cone. Brass is listed here but has no energy below, so it
 * gets a 60-foot line of fire.
 */
const linesOfDragons = ['black', 'blue', 'brass', 'bronze', 'copper'];
const energyOfDragons: Readonly<Record<string, string>> = {
  black: 'acid',
  green: 'acid',
  copper: 'acid',
  white: 'cold',
  silver: 'cold',
  blue: 'electricity',
  bronze: 'electricity',
};

/**
 * The first source that the creature owns decides. An evolved breath without a matching evolution
 * gives '' at once and does not fall through to the later sources.
 */
function breathCode(c: Context): string {
  if (c.owns(EVOLVED_BREATH)) {
    const [breath] = evolutions(c, BREATH_EVOLUTION);
    if (!breath) return '';
    const dice = c.creature?.nbDV ?? c.level;
    // With 9 hit dice and a count of 2 this ends in "cone_9d6", the energy and "/2". The slash
    // right after the last underscore leaves the recharge empty, so that the count lands in the
    // uses.
    return `Ref/0_30/cone_${dice}d6/${numToEle(Number(breath.option))}_/${breath.count}`;
  }
  if (c.owns(powerIds.draconicMutagen)) {
    const colour = c.optionText('mutagene_draconique');
    const area = linesOfDragons.includes(colour) ? '60/line' : '30/cone';
    return `Ref/0_${area}_8d8/${energyOfDragons[colour] ?? 'fire'}_`;
  }
  return abilityCode(c, 'souffle');
}

/** The creature's breath weapon; none for one that is told elsewhere. */
export function breathWeapon(c: Context): BreathWeapon | undefined {
  // The file's example falls into "Ref/0", "60/cone", "6d6/fire" and "1d4/3", each cut again at
  // its slash. An empty code splits into a single empty part, so area stays undefined and there is
  // no weapon.
  const [saving = '', area, damage = '', limits = ''] = breathCode(c).split('_');
  if (area === undefined) return undefined;
  const [save, dcBonus] = saving.split('/');
  const [size, shape] = area.split('/');
  const [dice, energy = ''] = damage.split('/');
  const [recharge, uses = ''] = limits.split('/');
  return {
    save,
    dcBonus: Number(dcBonus) || 0,
    size,
    shape: shape as BreathWeapon['shape'],
    dice,
    energy,
    recharge,
    uses,
  };
}
