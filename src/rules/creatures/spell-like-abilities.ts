/** The spell-like abilities of creatures: their own, and those that powers give. */

import { Monstre } from '../../model/monstre';
import type { Context } from '../context';
import { baseCreature } from '../creature-records';
import { chargedItemsText, genPouBagTxt } from '../spells/item-spells-text';
import { chgtPouMagDons, concatPouMag, spellLikeAbilities } from '../spells/spell-like-merging';
import { genPouMagTxt } from '../spells/spell-like-text';
import { chgtVarDragon } from './true-dragons';
import { isWalkingDead } from './walking-dead';

const SUMMON = 2473;

/** Creatures whose abilities grow with a power that was switched on, by what was entered for it. */
const growing: Readonly<Record<number, { power: number; abilities: (entered: number) => string }>> = {
  // Barghest
  518: {
    power: 4513,
    // The entered number counts up to 4, and every two add one to the leading value: 3 gives 7,
    // and 4 or more give 8.
    abilities: (entered) => `${6 + Math.floor(Math.min(4, entered) / 2)}///v_2892,1195,2855,///1j_2574,2903,2914,`,
  },
  // Demon, Nabasu
  543: {
    power: 4541,
    // Here each point counts and there is no upper limit: 3 entered give 11.
    abilities: (entered) => `${8 + entered}///v_2563,2539,1197,///3j_2917,3084,2573,///1j_2991,3127,`,
  },
};

/**
 * The early returns matter: the walking dead have no abilities of their own, and a list that has
 * grown replaces the born one without the summoning being added.
 */
function ownAbilities(c: Context, creature: Monstre): string {
  if (isWalkingDead(c)) return '';
  const { convocation, convocation_code, dragon_veritable, dragon_vet_cat_age, id, nbDV, race_FR_base } = creature;
  const grown = growing[id];
  // Fractions are cut off, and an entry that is not a number counts as 0.
  if (grown && c.has(grown.power)) return grown.abilities(Math.trunc(Number(c.variable(grown.power))) || 0);
  // Only a familiar takes the list of its base creature; other companions use what their own
  // record holds. For a true dragon the age decides and neither is read.
  const base = c.slot.kind === 'familiar' ? baseCreature(c) : undefined;
  const born = dragon_veritable
    ? String(chgtVarDragon(race_FR_base, dragon_vet_cat_age, nbDV, 'pou_mag'))
    : (base ?? creature).pou_mag_base;
  if (!convocation) return born;
  // The part before the first underscore is kept: "20///3j_9_text:..." gives "20///3j", and the
  // entry added to the list becomes "20///3j_2473,".
  const [frequency] = convocation_code.split('_', 1);
  return concatPouMag(born, `${frequency}_${SUMMON},`, 'pouvoir de monstre', c.language);
}

Monstre.rules<Context<Monstre>>({
  pou_mag: (c, _, creature) => {
    // The creature's own list is merged with what powers give before feats are applied, so that
    // feats can act on both.
    const all = spellLikeAbilities(c, 'pou_mag', ownAbilities(c, creature));
    return chgtPouMagDons(all, c.record.dons, c.language);
  },
  pou_mag_txt: (c) => genPouMagTxt(c),
  pou_bat_txt: chargedItemsText,
  pou_bag_txt: genPouBagTxt,
});
