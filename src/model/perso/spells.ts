import { computed, int, named, text, withPrefix } from '../../platform/fields';

/** Nothing prepared: ids, counts, counts left and two metamagic feats for the spell levels 0 to 9. */
export const noPreparedSpells = Array(5).fill('_0__1__2__3__4__5__6__7__8__9__10_').join('///');

const spellsOfLevels = named('_0 _1 _2 _3 _4 _5 _6 _7 _8 _9', computed(text()));

/** Spell-like abilities, and the prepared spells and spellbook of each class slot. */
export const spellFields = {
  ...named('pou_mag pou_bat_txt pou_bag_txt pou_mag_txt pou_mag_int pou_mag_int_txt', computed(text())),
  /** The class slot whose spells are being computed. */
  sorts_etude_du_moment: int(1),
  sorts_cla1: text(noPreparedSpells),
  sorts_cla1_txt: computed(text()),
  sorts_cla2: text(noPreparedSpells),
  sorts_cla2_txt: computed(text()),
  sorts_cla3: text(noPreparedSpells),
  sorts_cla3_txt: computed(text()),
  sorts_cla4: text(noPreparedSpells),
  sorts_cla4_txt: computed(text()),
  sorts_cla5: text(noPreparedSpells),
  sorts_cla5_txt: computed(text()),
  ...named('grimoire1 grimoire2 grimoire3 grimoire4 grimoire5', text()),
  ...withPrefix('grimoire1', spellsOfLevels),
  ...withPrefix('grimoire2', spellsOfLevels),
  ...withPrefix('grimoire3', spellsOfLevels),
  ...withPrefix('grimoire4', spellsOfLevels),
  ...withPrefix('grimoire5', spellsOfLevels),
};
