import { computed, int, named, text, withSuffix } from '../../platform/fields';
import { spellLevels } from '../../text/spell-levels';
import { noPreparedSpells } from '../perso/spells';

/** Five classes, and two as whose members the creature casts without being one. */
const slots = [1, 2, 3, 4, 5, 6, 7] as const;
const lists = slots.map((slot) => `sorts_cla${slot}` as const);
const classSlots = slots.map((slot) => `classe${slot}` as const);
const spellsPerDay = classSlots.flatMap((slot) => spellLevels.map((level) => `${slot}_nbsorts${level}` as const));

export const featAndSpellFields = {
  ...named('dons_base dons_bonus', computed(text())),
  /** Class and level: "4_7". */
  ...named('niv_eq_sorts_cla1_base niv_eq_sorts_cla2_base', text('0_0')),
  ...named('niv_eq_sorts_cla1 niv_eq_sorts_cla2', computed(text('0_0'))),
  ...withSuffix(lists, '_base', text(noPreparedSpells)),
  ...withSuffix(lists, '', computed(text())),
  ...withSuffix(lists, '_txt', computed(text())),
};

export const casterFields = {
  /** The class slot whose spells are being computed. */
  sorts_etude_du_moment: int(1),
  ...named('nls_profane_max nls_divin_max', computed(int())),
  ...withSuffix(classSlots, '_nls_pui', computed(int())),
  ...withSuffix(classSlots, '_nls_nb', computed(int())),
  ...withSuffix(classSlots, '_nbsorts_txt', computed(text())),
  /** A number, "-" for none or "&infin;" for no limit. */
  ...withSuffix(spellsPerDay, '', computed(text('-'))),
  ...withSuffix(classSlots, '_DD', computed(int())),
};
