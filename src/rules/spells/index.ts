/** The spells of characters: importing this file attaches their rules. */

import { Perso } from '../../model/perso';
import { classSlots } from '../../model/tables/class-slots';
import { spellLevels } from '../../text/spell-levels';
import type { Context } from '../context';
import { forEveryone } from '../everyone';
import { calcNLSmax } from './caster-levels';
import { classSlotRules } from './class-slots';
import { chargedItemsText, genPouBagTxt } from './item-spells-text';
import { opposedSchools } from './schools';
import { chgtPouMagDons, spellLikeAbilities } from './spell-like-merging';
import { genPouMagTxt } from './spell-like-text';
import { getGrimCla } from './spellbooks';

// Each slot gets its table of rules and, for each spell level, one more for its spellbook.
for (const slot of classSlots) {
  Perso.rules<Context<Perso>>(classSlotRules(slot));
  for (const level of spellLevels) {
    // A list that a screen sets stays.
    const spellbook = (c: Context<Perso>, given: string) => given || getGrimCla(c, slot, level);
    // An empty list counts as not set and is worked out; any other given text wins over
    // getGrimCla. Slot 2 at level 3 is grimoire2_3.
    Perso.rules<Context<Perso>>({ [`grimoire${slot}_${level}`]: spellbook });
  }
}

forEveryone({
  // Called without its last argument, calcNLSmax reads the slots' caster levels from the record,
  // bonuses included.
  nls_profane_max: (c) => calcNLSmax(c, 'profane'),
  nls_divin_max: (c) => calcNLSmax(c, 'divin'),
});

Perso.rules<Context<Perso>>({
  // Only this list passes through chgtPouMagDons together with the character's feats; pou_mag_int
  // stays as gathered.
  pou_mag: (c) => chgtPouMagDons(spellLikeAbilities(c, 'pou_mag'), c.record.dons, c.language),
  pou_mag_int: (c) => spellLikeAbilities(c, 'pou_mag_int'),
  pou_mag_txt: (c) => genPouMagTxt(c),
  pou_mag_int_txt: (c) => genPouMagTxt(c, 'pou_mag_int'),
  pou_bat_txt: chargedItemsText,
  pou_bag_txt: genPouBagTxt,
});

Perso.alwaysRules({
  // This rule gets the record itself, not a context, so the language comes from the record.
  ecoles_opp_txt: (record) => opposedSchools(record, record.langue),
});
