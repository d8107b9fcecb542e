/** Conditions. */

import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';
import { entered, type Formula, when, withBonus, withValue } from './rows';
import { about, situational } from './table';

// Words the effects of conditions on armour class, combat, maneuvers and spells, keyed by
// condition id. Exhaustion and fatigue share one rule, and negative levels use one sum in two
// sections, so both sections show the same number.
situational('txtCA', {
  // Dying
  1286: (c) => {
    // Hit points below 0 raise the DC: -4 gives 10 + 4 = 14, while 0 or more leaves it at 10.
    const dc = 10 - Math.min(0, Number(c.slotValue('pv_total')));
    return about('Stabilization', `Constitution check DC ${dc}`, `test de Constitution DD ${dc}`);
  },
});

const tired = when(
  (c) => !c.has(powerIds.invigorate),
  about('Speed', 'cannot run nor charge', 'impossible de courir ou de charger'),
);

/** Those that are entered, and those that other powers bring. */
const negativeLevels: Formula<number> = (c, given, id) => entered(c, given, id) + c.record.niveaux_negatifs_sup;

situational('txtComb', {
  1274: tired, // Exhausted
  1277: tired, // Fatigued
  1304: withValue(negativeLevels, (levels) => about('Ability checks', `-${levels}`)), // Negative levels
});

/**
 * The improved power is tested first, so owning both gives 0, not 1. The result is positive
 * because the text supplies the minus sign.
 */
function grapplePenalty(c: Context): number {
  if (c.owns(powerIds.improvedSavageGrapple)) return 0;
  return c.owns(powerIds.savageGrapple) ? 1 : 2;
}

situational('txtMan', {
  // Grappled
  1266: withBonus(grapplePenalty, (penalty) => [
    `Grappled - -${penalty} on your combat maneuver checks, except those made to grapple or escape a grapple`,
    `Agrippé - -${penalty} à ses manœuvres de combat, à l&rsquo;exception des mouvements faits pour agripper en retour ou se libérer d&rsquo;une prise`,
  ]),
});

situational('txtSorts', {
  1304: withValue(negativeLevels, (levels) => [`-${levels} to CL`, `NLS - -${levels}`]), // Negative levels
});
