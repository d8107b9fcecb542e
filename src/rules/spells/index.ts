import { Perso } from '../../model/perso';
import { Domaines } from '../../store/domains';
import type { Context } from '../context';
import { ending } from '../texts/names';
import { calcNLSmax, calcNLSNbCla, calcNLSPuiCla } from './caster-levels';
import { calcDDCla } from './save-dcs';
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
});

Perso.alwaysRules({
  ecoles_opp_txt: ({ ecole_opp1, ecole_opp2, langue }) =>
    [ecole_opp1, ecole_opp2]
      .map((school) => Domaines.getById(school)?.[`nom_${ending(langue)}`])
      .filter(Boolean)
      .join(', '),
});
