/** Fast healing and regeneration of creatures. */

import { powerIds } from '../../model/ids/powers';
import { Monstre } from '../../model/monstre';
import type { Context } from '../context';
import { type Regeneration, regenerations } from '../creature-fields';
import { baseCreature } from '../creature-records';
import { halfAtLeast1 } from '../levels/by-level';
import { highest } from '../tables/stacking';
import { genRegtext } from '../texts/regeneration';
import { getRegMonstre } from './base-creature';
import { isWalkingDead } from './walking-dead';

const BLOODY_SKELETON = 5118;

/**
 * Magic jar and walking death take away only what the creature was born with; healing from active
 * effects still counts. A familiar's born value is read from its base record when there is one.
 */
function fastHealing(c: Context, { guerison_acceleree_base, nbDVtot }: Monstre): number {
  const base = c.slot.kind === 'familiar' ? baseCreature(c) : undefined;
  const born =
    c.has(powerIds.magicJar) || isWalkingDead(c) ? 0 : (base?.guerison_acceleree_base ?? guerison_acceleree_base);
  const ofBlood = c.owns(BLOODY_SKELETON) ? halfAtLeast1(nbDVtot) : born;
  // The two sources do not add up: 3 from its blood and 5 from an active effect give 5.
  return Math.max(ofBlood, highest(c.active, 'guerison_acceleree'));
}

/** What a body heals by itself stays with it, and bones without flesh do not grow again. */
const ofTheBody: readonly Regeneration[] = ['regeneration_feuOuAcide', 'regeneration_ferFroid'];

function regeneration(c: Context, field: Regeneration, creature: Monstre): number {
  // This return comes before the active effects are looked at, so they cannot give these creatures
  // the field back. Magic jar below is milder: it drops the born part of a bodily regeneration,
  // and an effect can still supply it.
  if (isWalkingDead(c) || (c.owns(powerIds.skeletalChampion) && ofTheBody.includes(field))) return 0;
  const isLeftBehind = c.has(powerIds.magicJar) && ofTheBody.includes(field);
  return Math.max(isLeftBehind ? 0 : getRegMonstre(c, creature[field], field), highest(c.active, field));
}

Monstre.rules<Context<Monstre>>({
  guerison_acceleree: (c, _, creature) => fastHealing(c, creature),
  regeneration: (c, _, creature) =>
    genRegtext(
      regenerations.map((field) => regeneration(c, field, creature)),
      c.language,
    ),
});
