/** Combat styles of rangers, and their feats. A feat belongs to one or two styles by their numbers. */

import { classIds } from '../../../model/ids/classes';
import { findNivArch } from '../../levels/class-levels';
import type { NewLevel } from '../new-level';
import { aboutPower as about } from './about';
import { inPlaceOf } from './features';
import { learn, ofClassLevel } from './learnable';
import { sorted, taken, textsWithValues } from './offers';
import { ask, type ClassOption } from './option';

const COMBAT_STYLE = 3926;
/**
 * Must stay one below the first style, because `ownStyle` subtracts it to get a style's number.
 */
const STYLE_FEAT = 3927;

/**
 * The ids run without gaps, and their distance from `STYLE_FEAT` is the number by which feats
 * refer to a style: 1 for Two-Weapon up to 7 for Mounted Combat.
 */
const styles = {
  'Two-Weapon': 3928,
  Archery: 3929,
  Crossbow: 3930,
  'Two-Handed Weapon': 3931,
  'Weapon and Shield': 3932,
  'Natural Weapon': 3933,
  'Mounted Combat': 3934,
};

const stylesOfArchetypes: Readonly<Record<number, number>> = {
  67: styles['Natural Weapon'], // Shapeshifter
  72: styles['Mounted Combat'], // Horse Lord
};

function styleOfArchetype({ character }: NewLevel): number | undefined {
  // The keys are strings, hence the conversions. With neither archetype, `archetype` is undefined,
  // its number is NaN and the lookup gives undefined.
  const archetype = Object.keys(stylesOfArchetypes).find((id) => findNivArch(character, Number(id)) > 0);
  return stylesOfArchetypes[Number(archetype)];
}

export const combatStyle: ClassOption = {
  features: [COMBAT_STYLE],
  questions: [
    ask(
      'lev3_combatStyle',
      'Combat Style',
      (level, answers) => {
        // An archetype leaves its own style as the single choice; undefined lets all seven
        // through.
        const only = styleOfArchetype(level);
        return sorted(textsWithValues(styles))(level, answers).filter(({ value }) => !only || value === only);
      },
      { event: 'changeCombatStyle' },
    ),
  ],
  take: inPlaceOf(COMBAT_STYLE),
};

function ownStyle(level: NewLevel): number {
  const had = taken(level);
  const style = Object.values(styles).find((id) => had.has(id));
  // Archery gives 3929 - 3927 = 2. A character without a style gets 0.
  return style ? style - STYLE_FEAT : 0;
}

export const styleFeat: ClassOption = {
  features: [STYLE_FEAT],
  questions: [
    ask(
      'lev3_donsDeStyleCombat',
      'Combat Style Feat',
      learn({
        // The first test keeps out feats that belong to no style, whose 0 would otherwise equal
        // the 0 of a character without one.
        belongs: ({ style_de_combat, style_de_combat2 }, level) =>
          style_de_combat !== 0 && [style_de_combat, style_de_combat2].includes(ownStyle(level)),
        levelOf: ofClassLevel(classIds.ranger),
      }),
      { about },
    ),
  ],
  take: inPlaceOf(STYLE_FEAT),
};
