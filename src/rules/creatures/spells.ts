import { Monstre } from '../../model/monstre';
import { noPreparedSpells } from '../../model/perso/spells';
import type { Context } from '../context';
import { calcNLSmax, calcNLSNbCla, calcNLSPuiCla, casterSlots } from '../spells/caster-levels';
import { genSortsTxt } from '../spells/class-spells-text';
import { calcDDCla } from '../spells/save-dcs';
import { opposedSchools } from '../spells/schools';
import { transListSorts } from '../spells/spell-lists';
import { calcNbSortsCla } from '../spells/spells-per-day';
import { genNbSortsTxt } from '../spells/spells-per-day-text';
import { chgtVarDragon } from './true-dragons';

/** The spells of creatures: of five classes, and two lists that they cast from as if they were of a class. */
const SKELETON = 2406;
const ZOMBIE = 2407;
const MIND_LOST = 2954;

const isMindless = (c: Context) => c.owns(SKELETON) || c.owns(ZOMBIE);
const noClass = '0_0';

function aged({ race_FR_base, dragon_vet_cat_age }: Monstre, value: number | string, statistic: 'NLS' | 'sorts') {
  return chgtVarDragon(race_FR_base, dragon_vet_cat_age, value, statistic);
}

const sorcerer = 4;

/** True dragons cast as sorcerers once they are old enough. */
function likeSorcerer(creature: Monstre): string {
  const level = creature.dragon_veritable ? Number(aged(creature, 0, 'NLS')) : 0;
  return level > 0 ? `${sorcerer}_${level}` : creature.niv_eq_sorts_cla1_base;
}

Monstre.rules<Context>({
  niv_eq_sorts_cla1: (c, _, creature) => (isMindless(c) ? noClass : likeSorcerer(creature)),
  niv_eq_sorts_cla2: (c, _, creature) => (isMindless(c) ? noClass : creature.niv_eq_sorts_cla2_base),
  nls_profane_max: (c) => calcNLSmax(c, 'profane'),
  nls_divin_max: (c) => calcNLSmax(c, 'divin'),
});

Monstre.alwaysRules({ ecoles_opp_txt: (creature) => opposedSchools(creature, creature.langue) });

const slotOfDragons = 6;

function spellsOf(c: Context, slot: (typeof casterSlots)[number], creature: Monstre): string {
  if (isMindless(c) || c.has(MIND_LOST)) return noPreparedSpells;
  const own = creature[`sorts_cla${slot}_base`];
  const isOfDragon = creature.dragon_veritable && slot === slotOfDragons;
  return transListSorts(isOfDragon ? String(aged(creature, own, 'sorts')) : own, c.master.langue);
}

const spellLevels = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

for (const slot of casterSlots) {
  Monstre.rules<Context>({
    [`classe${slot}_nls_nb`]: (c: Context) => calcNLSNbCla(c, slot),
    [`classe${slot}_nls_pui`]: (c: Context) => calcNLSPuiCla(c, slot),
    [`classe${slot}_DD`]: (c: Context) => calcDDCla(c, slot),
    [`classe${slot}_nbsorts_txt`]: (c: Context) => genNbSortsTxt(c, slot),
    [`sorts_cla${slot}`]: (c: Context, _: string, creature: Monstre) => spellsOf(c, slot, creature),
    [`sorts_cla${slot}_txt`]: (c: Context) => genSortsTxt(c, slot),
  });
  for (const level of spellLevels) {
    Monstre.rules<Context>({ [`classe${slot}_nbsorts${level}`]: (c: Context) => calcNbSortsCla(c, slot, level) });
  }
}
