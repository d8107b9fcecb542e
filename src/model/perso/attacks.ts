/*
 * Defines the attack part of the character record, multiplying one slot list by several suffixes
 * into families of fields such as att1, att1nom, att1dis and att1_txt. The player's entries are
 * plain fields; the texts worked out from them are computed.
 */
import { computed, flag, int, named, text, withSuffix } from '../../platform/fields';

/**
 * The literal types kept by `as const` let the field names be checked. numbered-fields.ts rebuilds
 * att1 and att1dis from a slot number, so the pattern must stay.
 */
export const attackSlots = ['att1', 'att2', 'att3', 'att4', 'att5', 'att6', 'att7', 'att8', 'att9', 'att10'] as const;

/** Saving throws, armour class, the player's attack slots and the attacks that other things give. */
export const attackFields = {
  ...named('JS_Ref JS_Vig JS_Vol', computed(int())),
  CA: computed(text('10')),
  /** The number of the attack slot in use. */
  att_utilisee: int(1),
  att_utilisee_code: text(),
  ...withSuffix(attackSlots, '', text()),
  ...withSuffix(attackSlots, 'nom', text()),
  ...withSuffix(attackSlots, 'dis', flag(true)),
  ...named('att1_auto_txt att2_auto_txt att3_auto_txt att4_auto_txt att5_auto_txt', computed(text())),
  ...named('att1sort_txt att2sort_txt att3sort_txt', computed(text())),
  ...named('att1meta_txt_auto1 att1meta_txt_auto2 att1meta_txt_auto3', computed(text())),
  ...named('att2meta_txt_auto1 att2meta_txt_auto2 att2meta_txt_auto3', computed(text())),
  ...named('att3meta_txt_auto1 att3meta_txt_auto2 att3meta_txt_auto3', computed(text())),
  ...named('att1poss att1poss_txt att2poss att2poss_txt att3poss att3poss_txt', computed(text())),
  ...named('att1meta att2meta att1meta_txt att2meta_txt att3meta_txt att3meta', computed(text())),
  ...withSuffix(attackSlots, '_txt', computed(text())),
};
