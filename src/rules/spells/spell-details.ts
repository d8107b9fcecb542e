/** What the bracket after a spell's name tells: "(5d6 dam., touch attack +4, DC 15)". */

import { powerIds } from '../../model/ids/powers';
import type { Pouvoir } from '../../model/pouvoir';
import { signed } from '../../text/signs';
import type { Context } from '../context';
import { getBonTou } from '../tables/attack-and-damage';
import { type Line, spellInformation } from './information';
import type { Metamagic } from './spell-names';
import { type Casting, varNumSort } from './spell-variables';

/** How well a creature hits with a spell: in its hand, and as a ray. */
export interface SpellAttacks {
  readonly touch: number;
  readonly ray: number;
}

export function spellAttacks(c: Context): SpellAttacks {
  const all = c.record.BBA + (c.has(powerIds.dweomercraft) ? Number(c.variable(powerIds.dweomercraft)) || 0 : 0);
  const [strength, dexterity] = [c.modifier('force'), c.modifier('dexterite')];
  const inHand = c.hasFeat(powerIds.weaponFinesse) ? Math.max(strength, dexterity - c.record.pen_bou) : strength;
  return {
    touch: all + getBonTou(c) + inHand + (c.hasFeat(powerIds.weaponFocusUnarmedStrike) ? 1 : 0),
    ray: all + getBonTou(c, true) + dexterity + (c.hasFeat(powerIds.weaponFocusRay) ? 1 : 0),
  };
}

/** Sickening, Dazing and Thundering Spell: their victims get a save against any spell. */
const withSave = [5561, 5569, 5576];

/** A spell as it stands in a line. */
export interface SpellInLine {
  readonly spell: Pouvoir;
  readonly line: Line;
  readonly metamagic: readonly Metamagic[];
  readonly casting: Casting;
  readonly attacks: SpellAttacks;
  readonly dc: number;
  /** Its own caster level, where it differs from that of the others. */
  readonly ownLevel?: number;
  readonly isTouch?: boolean;
}

export function spellDetails(c: Context, cast: SpellInLine): string {
  const { spell, line, metamagic, casting, attacks, dc, ownLevel, isTouch = spell.sort_contact } = cast;
  const attack = (way: string, bonus: number) => `${c.said(way)} ${signed(bonus)}`;
  const reaches = isTouch && metamagic.some(({ feat }) => feat === powerIds.reachSpell);
  const allowsSave = spell.sort_JS || metamagic.some(({ feat }) => withSave.includes(feat));
  const isInformed = spell.sort_info_parant && c.master.spellInfo_opt;
  const ray = attacks.ray + spell.sort_contact_distance_bonus;
  const details = [
    isInformed ? spellInformation(c, spell.id, varNumSort(c, spell.id, casting), line) : '',
    isTouch && !reaches ? attack('touch attack', attacks.touch + spell.sort_contact_bonus) : '',
    spell.sort_distance && line.kind !== 'class' ? attack('ranged attack', ray) : '',
    spell.sort_contact_distance ? attack('ranged touch attack', ray) : '',
    reaches ? attack('ranged touch attack', attacks.ray + spell.sort_contact_bonus) : '',
    allowsSave ? c.dc(dc) : '',
    ownLevel === undefined ? '' : c.casterLevel(ownLevel),
  ].filter(Boolean);
  return details.length > 0 ? ` (${details.join(', ')})` : '';
}
