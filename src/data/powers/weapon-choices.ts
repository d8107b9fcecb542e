import { manufacturedWeapons } from '../weapons';

/** A weapon as a feat names it that is taken once for each weapon. */
export interface WeaponChoice {
  readonly weapon: number;
  readonly nom_EN: string;
  readonly nom_FR: string;
  readonly training: 'simple' | 'martial' | 'exotic';
}

/** Weapons without feats of their own. The composite bows (66, 68) share those of the plain ones. */
const withoutFeats = [
  2, 4, 8, 10, 16, 19, 38, 49, 50, 57, 62, 64, 66, 68, 69, 70, 71, 77, 78, 81, 86, 88, 92, 97, 99, 101, 102, 103, 104,
  105,
];

export const weaponChoices: readonly WeaponChoice[] = manufacturedWeapons
  .filter(({ id }) => !withoutFeats.includes(id))
  .map(({ id, typ_entr = 1, nom_EN, nomV_EN = nom_EN, nom_FR = nom_EN }) => ({
    weapon: id,
    nom_EN: nomV_EN,
    nom_FR,
    training: (['simple', 'martial', 'exotic'] as const)[typ_entr - 1],
  }));
