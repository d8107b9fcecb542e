/** A cavalier and a steadfast mount fight better together. */

import { slotField } from '../../model/allies-per';
import { powerIds } from '../../model/ids/powers';
import { allySlots } from '../../model/tables/creature-slots';
import { getPouCode, getVarPou } from '../../text/active-powers';
import { isPouIn } from '../../text/id-lists';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { levelIn } from '../levels/level-in';
import { bonus } from '../tables/bonuses';
import { amount } from '../tables/entries';
import { toAll } from './shared-rows';

const MOUNTED_METTLE = 6492;

/** The first choice: the mount is steadfast against blows rather than swift. */
const AGAINST_BLOWS = 0;

/** What was chosen for the first ally that is a steadfast mount now; undefined without one. */
function choiceOfMount({ allies }: Context): number | undefined {
  const slot =
    allies &&
    allySlots.find(({ prefix }) =>
      isPouIn(slotField(allies, prefix, 'pouvoirs_actives_liId'), powerIds.steadfastMount),
    );
  if (!slot) return undefined;
  const entry = getPouCode(powerIds.steadfastMount, slotField(allies, slot.prefix, 'pouvoirs_actives'));
  return amount(getVarPou(entry, 'var'));
}

/** Only the first two choices make them fight better. */
function mettle(c: Context, choice: number): number {
  return choice <= 1 ? Math.floor((levelIn('fighter', c.master) - 1) / 4) : 0;
}

toAll(['attaque_aut', 'degats_aut'], {
  6490: (c, given) => (contextOf(c.master).owns(MOUNTED_METTLE) ? mettle(c, amount(given)) : 0), // Steadfast Mount
  // Mounted Mettle
  6492: (c) => {
    const choice = choiceOfMount(c);
    return choice === undefined ? 0 : mettle(c, choice);
  },
});

bonus('RD_tout', {
  6497: (c) => (choiceOfMount(c) === AGAINST_BLOWS ? 5 : 0), // Indomitable Steed
});
