import { flag, int, named, text } from '../../platform/fields';
import { displayNameFields } from '../creature-names';
import { namedEntry } from '../named-entry';

/** Who the creature is, and who can take its form. */
export const identityFields = {
  ...namedEntry,
  ...displayNameFields,
  livre: text('Bestiary 1'),
  /** The kinds of shaman that can take this form: "felin,". */
  type_chamane: text(),
  generique: flag(true),
  /** Its statistics follow those of the character: companions. */
  carac_depend_du_perso: flag(),
  /** The lowest grade of elemental body and of form of the dragon that takes this form; 0 for none. */
  ...named('corps_ele forme_draconique', int()),
  /** A weapon that it can use beside those of its classes and kind. */
  arme_HdP: int(),
  /** Whose computation the record holds: "-1" none, "0" the shared one, else character and slot. */
  calculFait: text('-1'),
  reincarnation: flag(),
  ...named('reincarnation_force reincarnation_dexterite reincarnation_constitution', int()),
  option_baz: text(),
};

/** What the creature can be to a character, and how a companion grows. */
export const roleFields = {
  familier: flag(),
  /** The familiar level that an improved familiar asks for. */
  familier_sup: int(),
  compagnon_animal: flag(),
  /** The companion or mount level at which it grows, and what it gains then. */
  compagnon_animal_niv_evo: int(4),
  ...named('compAniEvo_force compAniEvo_dext compAniEvo_constit compAniEvo_CAnat compAniEvo_taille', int()),
  destrier: flag(),
};
