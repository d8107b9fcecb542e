/** The spells of creatures: of five classes, and two lists that they cast from as if they were of a class. */

import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { Monstre } from '../../model/monstre';
import { noPreparedSpells } from '../../model/perso/spells';
import type { Context } from '../context';
import { casterSlots } from '../spells/caster-levels';
import { classSlotRules } from '../spells/class-slots';
import { opposedSchools } from '../spells/schools';
import { transListSorts } from '../spells/spell-lists';
import { chgtVarDragon } from './true-dragons';
import { isWalkingDead } from './walking-dead';

/**
 * Class and level joined by an underscore, both 0, in the same form that likeSorcerer builds.
 */
const noClass = '0_0';

function aged({ race_FR_base, dragon_vet_cat_age }: Monstre, value: number | string, statistic: 'NLS' | 'sorts') {
  return chgtVarDragon(race_FR_base, dragon_vet_cat_age, value, statistic);
}

/** True dragons cast as sorcerers once they are old enough. */
function likeSorcerer(creature: Monstre): string {
  // Creatures that are not true dragons, and dragons whose age gives no caster level, both end at
  // 0 and keep the stored value. A dragon of caster level 7 gets the sorcerer's class id followed
  // by "_7".
  const level = creature.dragon_veritable ? Number(aged(creature, 0, 'NLS')) : 0;
  return level > 0 ? `${classIds.sorcerer}_${level}` : creature.niv_eq_sorts_cla1_base;
}

Monstre.rules<Context<Monstre>>({
  niv_eq_sorts_cla1: (c, _, creature) => (isWalkingDead(c) ? noClass : likeSorcerer(creature)),
  // The second list has no case for dragons: age changes only the first.
  niv_eq_sorts_cla2: (c, _, creature) => (isWalkingDead(c) ? noClass : creature.niv_eq_sorts_cla2_base),
});

Monstre.alwaysRules({ ecoles_opp_txt: (creature) => opposedSchools(creature, creature.langue) });

/**
 * The only one of the slots whose spells follow the age of a true dragon.
 */
const slotOfDragons = 6;

function spellsOf(c: Context, slot: (typeof casterSlots)[number], creature: Monstre): string {
  // This comes first, so that neither the stored spells nor those of a dragon's age show while the
  // creature cannot cast.
  if (isWalkingDead(c) || c.has(powerIds.mindLostToBalefulPolymorph)) return noPreparedSpells;
  const own = creature[`sorts_cla${slot}_base`];
  const isOfDragon = creature.dragon_veritable && slot === slotOfDragons;
  // The dragon's list is adapted to its age before it is translated, as the age lookup starts from
  // the stored text. The other lists are translated as they are.
  return transListSorts(isOfDragon ? String(aged(creature, own, 'sorts')) : own, c.language);
}

// Each caster slot gets the shared class rules and, beside them, a rule for its prepared spells
// that is particular to creatures.
for (const slot of casterSlots) {
  Monstre.rules<Context<Monstre>>(classSlotRules(slot));
  Monstre.rules<Context<Monstre>>({
    [`sorts_cla${slot}`]: (c: Context, _: string, creature: Monstre) => spellsOf(c, slot, creature),
  });
}
