/** What the special abilities of a weapon add to its line, beside energy. */

import { powerIds } from '../../model/ids/powers';
import { propertyIds } from '../../model/ids/properties';
import { Proprietes } from '../../store/armours';
import { TypeDeMonstres } from '../../store/creature-types';
import { sortString } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { enhancementOf } from './enhancement';
import { baneOf, laid } from './laid-powers';
import type { Strike } from './strike';
import { abilities, abilitiesAtWork } from './weapon-abilities';

const VICIOUS = 14;
const WOUNDING = 23;

export function isVicious(s: Strike): boolean {
  return abilitiesAtWork(s).ids.includes(VICIOUS);
}

// Against alignments

/** In the order of the ids; the last one that a weapon has is told. */
const aligned = [
  { ability: abilities.anarchic, against: 'against lawful creatures' },
  { ability: abilities.axiomatic, against: 'against chaotic creatures' },
  { ability: abilities.holy, against: 'against evil creatures' },
  { ability: abilities.unholy, against: 'against good creatures' },
];

const swords: Readonly<Record<number, string>> = {
  [laid.holySword]: 'against evil creatures',
  [laid.unholySword]: 'against good creatures',
};

/** " / +2d6 against evil creatures" */
export function alignmentText(s: Strike): string {
  const { ids } = abilitiesAtWork(s);
  const ofSword = Object.entries(swords).findLast(([power]) => s.bears(Number(power)))?.[1];
  const against = aligned.findLast(({ ability }) => ids.includes(ability))?.against ?? ofSword;
  return against ? s.phrase(' / +2d6 ', against) : '';
}

/** Whether it hurts evil, good, lawful and chaotic creatures more. */
export function abilitiesAgainst(s: Strike): boolean[] {
  const { ids } = abilitiesAtWork(s);
  return [abilities.holy, abilities.unholy, abilities.anarchic, abilities.axiomatic].map((id) => ids.includes(id));
}

// Single abilities

const has = (s: Strike, ability: number) => abilitiesAtWork(s).ids.includes(ability);

export const woundingText = (s: Strike) => (has(s, WOUNDING) ? s.phrase(' ', 'and cumulative bleeding 1') : '');

export const mercifulText = (s: Strike) =>
  has(s, propertyIds.merciful) ? s.phrase(' / +1d6 ', 'if all the damages are non-lethal') : '';

export const viciousText = (s: Strike) =>
  isVicious(s) ? s.phrase(' ; 1d6 ', 'damages to the bearer after each hit') : '';

export const disruptionText = (s: Strike) =>
  has(s, propertyIds.disruption) ? s.phrase(' ; ', 'undead - Will DC14 to avoid destruction') : '';

/** " ; against Dragons - enhancement bonus +2 and damages +2d6" */
export function baneText(s: Strike): string {
  const name = `nom_${languageSuffix(s.c.language)}` as const;
  const isGreater = (id: number) =>
    s.c.owns(powerIds.greaterBane) && s.bears(laid.bane) && baneOf(s.entered(laid.bane)) === id;
  const texts = abilitiesAtWork(s).banes.map((id) => {
    const type = TypeDeMonstres.getById(id)?.[name];
    const bonuses = s.phrase(' - enhancement bonus +2 and damages +2d6');
    return type ? s.phrase(' ; ', 'against ', type) + (isGreater(id) ? bonuses.replace('2d6', '4d6') : bonuses) : '';
  });
  return texts.join('');
}

/** The creature type that the attack roller counts as hated; 0 for none. */
export function baneForRolls(s: Strike): number {
  return abilitiesAtWork(s).banes.at(-1) ?? 0;
}

// All by name

/** Defending and guardian weapons give their bonus away. */
const withBonus = [2, 36, 67];
const DISPELLING = 55;

/** " ; effects : defending (+2), flaming" */
export function effectsText(s: Strike): string {
  const { ids, banes } = abilitiesAtWork(s);
  const language = languageSuffix(s.c.language);
  const names = [...(banes.length > 0 ? [propertyIds.bane] : []), ...ids].map((id) => {
    const name = (Proprietes.getById(id)?.[`nom_${language}`] ?? '').toLowerCase();
    if (withBonus.includes(id)) return `${name} (+${enhancementOf(s)})`;
    return id === DISPELLING ? `${name} (+${s.item.NLS + enhancementOf(s)})` : name;
  });
  return names.length > 0 ? ` ; <i>${s.phrase('effects</i> : ')}${sortString(names.join(', '))}` : '';
}
