import { alwaysComputed, int, real, text } from '../../platform/fields';

/** What the player tells about the character: looks, origin and the date in its campaign. */
export const descriptionFields = {
  age: int(),
  prestige_mod: int(),
  categorie_age: int(1),
  sexe: text('F'),
  taille_ft: text("5'10"),
  taille_m: text('1.75'),
  /** In pounds. */
  poids: real(),
  peau: text(),
  yeux: text(),
  cheveux: text(),
  origine_b: int(1),
  origine_sup: text(),
  origine: alwaysComputed(text()),
  lateralite: text('droitier'),
  date_jour: int(1),
  date_mois: int(1),
  date_annee: int(4700),
  date: alwaysComputed(text()),
};
