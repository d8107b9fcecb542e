import type { ArmeRow } from '../model/arme';

const firearm = {
  typ_entr: 3,
  typ_deg: 'C,P',
  crit_mult: 4,
  distance_uniquement: true,
  typ_pr: 4,
  gpe_armesafeu: true,
  rechargement: 2,
} as const;

const pistol = { ...firearm, nb_mains: 1 };
const longGun = { ...firearm, nb_mains: 2, rechargement: 3 };

/** The early firearms. Those that scatter have the range of a single bullet. */
export const firearms = [
  { ...pistol, id: 830, nom_EN: 'Pistol', nom_FR: 'Pistolet', deg: '1d8', portee: 20, prix: 1000, poids: 4 },
  { ...longGun, id: 831, nom_EN: 'Musket', nom_FR: 'Mousquet', deg: '1d12', portee: 40, prix: 1500, poids: 9 },
  {
    ...longGun,
    id: 832,
    nom_EN: 'Blunderbuss',
    nom_FR: 'Tromblon',
    deg: '1d8',
    crit_mult: 2,
    portee: 10,
    prix: 2000,
    poids: 8,
  },
  {
    ...pistol,
    id: 833,
    nom_EN: 'Coat Pistol',
    nom_FR: 'Pistolet de poche',
    deg: '1d4',
    crit_mult: 3,
    portee: 10,
    prix: 750,
    poids: 1,
  },
  {
    ...pistol,
    id: 834,
    nom_EN: 'Double-Barreled Pistol',
    nom_FR: 'Pistolet à double canon',
    deg: '1d8',
    portee: 20,
    prix: 1750,
    poids: 5,
  },
  {
    ...pistol,
    id: 835,
    nom_EN: 'Dragon Pistol',
    nom_FR: 'Pistolet dragon',
    deg: '1d6',
    portee: 20,
    prix: 1000,
    poids: 3,
  },
] as const satisfies readonly ArmeRow[];

export const firearmIds = firearms.map(({ id }) => `${id},`).join('');

/** A gunslinger's training with each of them is a power of its own. */
export const gunTrainingWith = (firearm: number): number => 8350 + firearm - firearms[0].id;

/** Rapid Reload is learnt for each of them. */
export const rapidReloadWith = (firearm: number): number => 10990 + firearm - firearms[0].id;
