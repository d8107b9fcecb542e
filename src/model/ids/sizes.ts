/** The sizes of creatures and of what is made for them: the values of `typ_taille` and `taille`. */
export const sizes = {
  fine: 1,
  diminutive: 2,
  tiny: 3,
  small: 4,
  medium: 5,
  large: 6,
  huge: 7,
  gargantuan: 8,
  colossal: 9,
} as const;
