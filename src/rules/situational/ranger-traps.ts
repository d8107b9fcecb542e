/** What holds for all traps of a ranger; the paragraph on ranger traps begins with it. */

import { powerIds } from '../../model/ids/powers';
import { letterEntities } from '../../text/entities';
import { bilingual, type Language, plural } from '../../text/language';
import type { Context } from '../context';
import { half, saveDC } from '../levels/by-level';
import { levelIn } from '../levels/level-in';

/**
 * The DCs and the duration as plain numbers, already worked out, so that both languages tell the
 * same figures and neither text function has to look at the creature.
 */
interface Traps {
  extraordinaryDC: number;
  magicalDC: number;
  /**
   * One number with two units: days for an extraordinary trap, hours for a magical one. A duration
   * of 5 reads as 5 days in the one sentence and 5 hours in the other.
   */
  duration: number;
  /** Only rangers set magical traps. */
  isRanger: boolean;
}

function english({ extraordinaryDC, magicalDC, duration, isRanger }: Traps): string {
  const s = plural(duration);
  // The magical DC appears in a ranger's text alone. Anyone else is told that magical traps are
  // out of reach, and `orHour` below must follow the same condition, or the text would speak of
  // hours for traps that cannot be set.
  const magical = isRanger
    ? `A magical trap has a DC ${magicalDC} and lasts ${duration} hour${s} or until triggered, whichever comes first.`
    : 'You cannot set magical traps.';
  const orHour = isRanger ? ' (or hour, for a magical trap)' : '';
  return [
    'setting a trap is a full-round action that provokes attacks of opportunity. It fills a 5-foot square, which cannot',
    'hold another ranger trap or magical trap, and takes simple materials such as cord, twigs and sharp stones. All',
    'ranger traps have Trigger location and Reset none; extraordinary ones are mechanical, supernatural ones magic.',
    `An extraordinary trap has a DC ${extraordinaryDC} and lasts ${duration} day${s} or until it is triggered,`,
    `whichever comes first. ${magical} A trap’s DC decreases by 1 for each full day${orHour} that passes after it is set.`,
    'Traps with an asterisk (*) add to another trap: any standard ranger trap can have one for 1 more use of the ability.',
  ].join(' ');
}

/**
 * Takes the same values as the English text and branches on `isRanger` in the same two places, so
 * a change to a rule has to be made in both functions.
 */
function french({ extraordinaryDC, magicalDC, duration, isRanger }: Traps): string {
  const s = plural(duration);
  const magical = isRanger
    ? `Un piège magique a un DD de ${magicalDC} et dure ${duration} heure${s} ou jusqu'à son déclenchement.`
    : 'Vous ne pouvez pas poser de piège magique.';
  const orHour = isRanger ? ' (ou heure, pour un piège magique)' : '';
  return [
    "poser un piège est une action complexe qui provoque des attaques d'opportunité. Il occupe une case de 1,5 m, où ne",
    'peut se trouver aucun autre piège de rôdeur ou magique, et demande des matériaux simples : corde, branches, pierres',
    'pointues. Tous les pièges de rôdeur se déclenchent à leur emplacement et ne se réarment pas ; les pièges',
    'extraordinaires sont mécaniques, les pièges surnaturels sont magiques.',
    `Un piège extraordinaire a un DD de ${extraordinaryDC} et dure ${duration} jour${s} ou jusqu'à son déclenchement.`,
    `${magical} Le DD d'un piège baisse de 1 par jour entier${orHour} écoulé depuis sa pose.`,
    "Un piège marqué d'un astérisque (*) complète un autre piège : tout piège de rôdeur normal peut en recevoir un contre",
    "une utilisation de plus de l'aptitude.",
  ].join(' ');
}

/**
 * Works out the numbers once and lets `bilingual` pick the text function for the language. The
 * result passes through `letterEntities` last, when the accented letters and the typographic
 * apostrophe are already in it.
 */
export function rangerTraps(c: Context, language: Language): string {
  const rangerLevel = levelIn('ranger', c.record);
  // The extra point for the advanced power is added here, before the extraordinary DC is derived
  // by taking off 2, so it raises both. A DC of 17 with the power becomes 18 for magical traps and
  // 16 for extraordinary ones.
  const magicalDC = saveDC('sagesse')(c.level, c) + (c.owns(powerIds.advancedRangerTrap) ? 1 : 0);
  // The duration is the better of half the whole level and the ranger level: a level 10 creature
  // with 3 ranger levels gets 5, one with 8 ranger levels gets 8. Without ranger levels the half
  // always decides.
  const traps: Traps = {
    magicalDC,
    extraordinaryDC: magicalDC - 2,
    duration: Math.max(half(c.level), rangerLevel),
    isRanger: rangerLevel > 0,
  };
  return letterEntities(bilingual([english, french], language)(traps));
}
