import { Perso } from '../../model/perso';
import type { Context } from '../context';
import { calcNLSmax, calcNLSNbCla, calcNLSPuiCla } from './caster-levels';
import { genSortsTxt } from './class-spells-text';
import { chargedItemsText, genPouBagTxt } from './item-spells-text';
import { calcDDCla } from './save-dcs';
import { opposedSchools } from './schools';
import { spellLikeAbilities } from './spell-like-merging';
import { genPouMagTxt } from './spell-like-text';
import { getGrimCla } from './spellbooks';
import { calcNbSortsCla } from './spells-per-day';
import { genNbSortsTxt } from './spells-per-day-text';

/** The spells of a character's class slots: importing this file attaches their rules. */
const spellLevels = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9] as const;

for (const slot of [1, 2, 3, 4, 5] as const) {
  Perso.rules<Context>({
    [`classe${slot}_nls_nb`]: (c: Context) => calcNLSNbCla(c, slot),
    [`classe${slot}_nls_pui`]: (c: Context) => calcNLSPuiCla(c, slot),
    [`classe${slot}_DD`]: (c: Context) => calcDDCla(c, slot),
    [`classe${slot}_nbsorts_txt`]: (c: Context) => genNbSortsTxt(c, slot),
    [`sorts_cla${slot}_txt`]: (c: Context) => genSortsTxt(c, slot),
  });
  for (const level of spellLevels) {
    Perso.rules<Context>({
      [`classe${slot}_nbsorts${level}`]: (c: Context) => calcNbSortsCla(c, slot, level),
      // A list that a screen sets stays.
      [`grimoire${slot}_${level}`]: (c: Context, given: string) => given || getGrimCla(c, slot, level),
    });
  }
}

Perso.rules<Context>({
  nls_profane_max: (c) => calcNLSmax(c, 'profane'),
  nls_divin_max: (c) => calcNLSmax(c, 'divin'),
  pou_mag: (c) => spellLikeAbilities(c, 'pou_mag'),
  pou_mag_int: (c) => spellLikeAbilities(c, 'pou_mag_int'),
  pou_mag_txt: (c) => genPouMagTxt(c),
  pou_mag_int_txt: (c) => genPouMagTxt(c, 'pou_mag_int'),
  pou_bat_txt: chargedItemsText,
  pou_bag_txt: genPouBagTxt,
});

Perso.alwaysRules({
  ecoles_opp_txt: (record) => opposedSchools(record, record.langue),
});
