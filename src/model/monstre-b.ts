import { any, flag, int, named, real, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { displayNameFields, displayNameRules, raceNameFields } from './creature-names';
import { namedEntry } from './named-entry';

/** A creature as pick lists offer it: what they filter and sort by. The creature itself has the same id. */
export const MonstreB = recordType('MonstreB', {
  ...namedEntry,
  ...displayNameFields,
  livre: text('Bestiary 1'),
  /** An ordinary member of its kind, whose form can be taken. */
  generique: flag(true),
  /** The lowest grade of elemental body and of form of the dragon that takes this form; 0 for none. */
  ...named('corps_ele forme_draconique', int()),
  type_base: text('humanoide'),
  dragon_veritable: flag(),
  dragon_vet_cat_age: int(),
  /** Offered as an ally: companions' base forms, races and creatures of items are not. */
  vrai_monstre: flag(true),
  ...raceNameFields,
  /** The kinds of shaman that can take this form: "felin,". */
  type_chamane: text(),
  /** Subtypes and templates by key: "__aquatique:true__", "__arch_celeste:true__". */
  ...named('sous_types_base arch_base', text()),
  type_de_corps: text('bipede_mains'),
  familier: flag(),
  /** The familiar level that an improved familiar asks for. */
  familier_sup: int(),
  ...named('compagnon_animal destrier monture', flag()),
  typ_taille: int(5),
  nbDVbase: int(1),
  FP_base: real(1),
  /** The level of the summoning spells that call it; -1 for none. */
  ...named('conv_allies_nat conv_monstres', int(-1)),
  intelligence: any<number | undefined>(undefined),
});
export type MonstreB = InstanceType<typeof MonstreB>;

MonstreB.alwaysRules(displayNameRules);
