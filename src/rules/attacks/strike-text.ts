/** What the sheet says of one weapon in an attack, and what the attack roller needs to know of it. */

import { domainIds } from '../../model/ids/domains';
import { itemIds } from '../../model/ids/items';
import { weaponIds } from '../../model/ids/weapons';
import type { RollEntry } from '../../text/roll-code';
import { enlevePlM, signed } from '../../text/signs';
import { domainLevel } from '../levels/level-in';
import {
  alignmentText,
  baneText,
  disruptionText,
  effectsText,
  isVicious,
  mercifulText,
  viciousText,
  woundingText,
} from './ability-texts';
import { attackBonuses } from './attack-bonus';
import { criticalOf, isDevastating } from './critical-hits';
import { criticalText } from './critical-text';
import { damageOf, expression, firstArrows } from './damage';
import { isHurledObject } from './damage-dice';
import { shownDamage } from './damage-texts';
import { energyDamage, energyOfHit } from './energy-damage';
import { isAloneInHand } from './grip';
import { handlingOf } from './handling';
import { addedDamage, flameTongueText, itemText } from './item-texts';
import { namesOfPowers } from './laid-powers';
import { modifiersOf } from './modifiers';
import { ammunitionText, rangeText } from './range';
import { riders } from './riders';
import { type Blow, rollOf } from './rolled-attack';
import { smiteText } from './smiting';
import { specialQualities } from './special-qualities';
import type { Strike } from './strike';
import { openingName } from './weapon-name';

const CONTACT = 132;

export interface StrikeText {
  /** "longsword, " */
  name: string;
  /** "+6/+1" */
  bonuses: string;
  /** " (1d8+3, 19-20/x2)" */
  effects: string;
  /** Undefined for what cannot be rolled. */
  roll: RollEntry | undefined;
}

// Single parts of the line

const withoutTouch: readonly number[] = [CONTACT, weaponIds.incorporealTouch];

function touchText(s: Strike): string {
  const isTouch = s.weapon.contact || isHurledObject(s);
  return isTouch && !withoutTouch.includes(s.weapon.id) ? ' contact' : '';
}

/** The first attack of a round can deal more or less than the others. */
function firstAttackText(s: Strike, { damage: { first }, energy }: Blow): string {
  if (!first) return '';
  const arrows = firstArrows(s);
  const dealt = expression(first.hit) + addedDamage(s, arrows) + energyOfHit(s, energy, arrows);
  return s.phrase(' - ', '1st attack ') + dealt;
}

const PRECISE_STRIKE = 4085;

/** Duellists pierce where it hurts. */
function preciseStrikeText(s: Strike): string {
  if (s.isRanged || !isAloneInHand(s) || !s.c.owns(PRECISE_STRIKE) || !s.damageTypes.includes('P')) return '';
  const against = 'against living creatures not immune to critical hits';
  return s.phrase(' ; ', 'damages', ' +', s.worth(PRECISE_STRIKE), ' ', against);
}

function bypassText(s: Strike): string {
  if (!s.isItem(itemIds.artificersTouch)) return '';
  return s.phrase(' / ', 'bypasses', ' ', domainLevel(s.c, domainIds.artificeDomain), ' ', 'points of DR and hardness');
}

function flameTongue(s: Strike): string {
  const { BBA, pen_non_formation_arm_bou: untrained, pen_bou } = s.c.record;
  return flameTongueText(s, BBA + s.c.modifier('dexterite') + modifiersOf(s).attack - untrained - pen_bou);
}

function spellsText(s: Strike): string {
  const names = namesOfPowers(s.c, s.entry.powers, s.entry.item);
  return names && ` ; <i>${s.phrase('spells/options')}</i> - ${names}`;
}

// The line

/** The damage and all that comes with it. */
function damageText(s: Strike, blow: Blow, shown: string): string {
  const beside = [
    isVicious(s) ? '+2d6' : '',
    addedDamage(s),
    energyOfHit(s, blow.energy),
    woundingText(s),
    alignmentText(s),
    s.isRanged ? itemText(s, 'alignment') : '',
    smiteText(s),
    mercifulText(s),
    firstAttackText(s, blow),
    itemText(s, 'rider'),
    bypassText(s),
    riders(s, expression(blow.damage.usual.hit)),
  ].join('');
  const and = s.phrase(' and ');
  return shown === '' && beside.startsWith(and) ? beside.slice(and.length) : shown + beside;
}

function detailText(s: Strike): string {
  if (isDevastating(s)) return '';
  const details = [viciousText, preciseStrikeText, disruptionText, baneText];
  return details.map((text) => text(s)).join('') + itemText(s, 'detail') + flameTongue(s);
}

/** What stands between the parentheses. */
function effects(s: Strike, blow: Blow): string {
  const shown = shownDamage(s, expression(blow.damage.usual.hit));
  const hasCritical = shown.hasCritical && !s.isSwarm;
  return [
    damageText(s, blow, shown.text),
    hasCritical ? criticalText(s, blow.critical, blow.energy) : '',
    s.isRanged ? rangeText(s) + ammunitionText(s) : '',
    detailText(s),
    specialQualities(s),
    effectsText(s),
    spellsText(s),
  ].join('');
}

/** A weapon that its wielder cannot use has no bonus, and a swarm needs none. */
function bonusText(s: Strike, bonuses: readonly number[]): string {
  if (s.isSwarm) return '';
  return handlingOf(s).isPossible ? bonuses.map(signed).join('/') : 'impossible';
}

const defaultCritical = ', 20/x2';

/** What stands first needs no separator, and who only brings something else deals nothing. */
function tidy(s: Strike, text: string): string {
  const without = text
    .replaceAll('20-20', '20')
    .replace(defaultCritical, '')
    .replace(/^(, | ; )/, '');
  const nothing = `0 ${s.phrase('and')} `;
  return enlevePlM(without.startsWith(nothing) ? without.slice(nothing.length) : without);
}

/** The text of one weapon; undefined when it does not strike in this attack. */
export function wriAtt(s: Strike): StrikeText | undefined {
  const bonuses = attackBonuses(s);
  if (bonuses.length === 0) return undefined;
  const critical = criticalOf(s);
  const blow = { damage: damageOf(s, critical.multiplier), critical, energy: energyDamage(s, critical.multiplier) };
  const name = openingName(s);
  const does = tidy(s, effects(s, blow));
  return {
    name: s.isSwarm ? name.replace(/, $/, '') : name,
    bonuses: bonusText(s, bonuses),
    effects: touchText(s) + (does && ` (${does})`),
    roll: rollOf(s, blow),
  };
}
