import { alwaysComputed, int, named, text } from '../../platform/fields';

/** Class slots 1 to 5 with their levels and archetypes, race and creature type, and the shape taken. */
export const classFields = {
  classe1: int(1),
  ...named('classe2 classe3 classe4 classe5', int()),
  classe1_niv: int(1),
  ...named('classe2_niv classe3_niv classe4_niv classe5_niv', int()),
  ...named('arch1 arch2 arch3 arch4 arch5 arch6 arch7 arch8 arch9 arch10', int()),
  ...named('PrC_sort_21 PrC_sort_22 PrC_sort_31 PrC_sort_32 PrC_sort_41 PrC_sort_42 PrC_sort_51 PrC_sort_52', int(-1)),
  campagneCS: alwaysComputed(text()),
  niveau: alwaysComputed(int()),
  heritage_race: int(),
  race: int(1),
  type_base: alwaysComputed(text('humanoide')),
  type: alwaysComputed(text('humanoide')),
  creature_metamorphosee: int(),
  sort_metamorphose: int(),
};
