import { computed, int, named, text, withSuffix } from '../../platform/fields';
import { attackSlots } from '../perso/attacks';

const variants = ['auto1', 'auto2', 'auto3'] as const;
const withFeats = (['att1', 'att2', 'att3', 'att4', 'att5'] as const).flatMap((attack) =>
  variants.map((variant) => `${attack}_txt_${variant}` as const),
);

/** Items: natural weapons of the creature's size, or manufactured ones. '' for none. */
const item = int<number | ''>('');

/** Speeds in feet, natural attacks, weapons, and the attacks that they make. */
export const attackFields = {
  VD_base: computed(int(30)),
  VD_vol_base: computed(int()),
  /** 1 clumsy to 5 perfect. */
  vol_man_base: computed(int(1)),
  ...named('VD_esc_base VD_nag_base VD_cre_base', computed(int())),
  ...named('att_nat1 att_nat2 att_nat3 att_nat4 att_nat5 att_nat6', computed(item)),
  ...named('att_nat1_base att_nat2_base att_nat3_base att_nat4_base att_nat5_base att_nat6_base', computed(item)),
  ...named('arme1 arme2 arme3 arme4 arme5 arme6', item),
  /** Which weapons make up each attack: "arm1/arm2b2"; "classic" for its natural ones, then each weapon. */
  code_attaques: text('classic'),
  ...named('att1_auto_txt att2_auto_txt att3_auto_txt att4_auto_txt att5_auto_txt', computed(text())),
  ...withSuffix(withFeats, '', computed(text())),
  ...withSuffix(attackSlots, '_txt', computed(text())),
  ...named('att1poss_txt att2poss_txt att3poss_txt', computed(text())),
  ...named('att1sort_txt att2sort_txt att3sort_txt', computed(text())),
  ...named('att1meta_txt att2meta_txt att3meta_txt', computed(text())),
  ...withSuffix(attackSlots, '', computed(text())),
  /** Its own bonuses to grapple and against being tripped; 99 where it cannot be. */
  ...named('bonus_BMO_lutte bonus_croc_en_jambe', computed(int())),
};

export const speedFields = {
  VD: computed(int(), { field: 'VD_base' }),
  VD_vol: computed(int(), { field: 'VD_vol_base' }),
  vol_man: computed(int(1), { field: 'vol_man_base' }),
  VD_escalade: computed(int(), { field: 'VD_esc_base' }),
  VD_nage: computed(int(), { field: 'VD_nag_base' }),
  VD_creusement: computed(int(), { field: 'VD_cre_base' }),
};
