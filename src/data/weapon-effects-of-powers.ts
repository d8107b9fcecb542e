/*
 * Supplies weapon rows for attacks made by spells and powers, so that these can be described with
 * the same fields as ordinary weapons. Each row states what differs from the defaults of `Arme`
 * and takes its two common values from `effect`. Metal fist, for instance, gives no damage, which
 * leaves the default 1d6 of type C.
 */
import type { ArmeRow } from '../model/arme';

/** What spells and powers attack with. Many share the ray and the touch: the attack tells what they do. */
const effect = { sort: true, typ_pr: 0 };

/**
 * `effect` is spread last, so a `sort` or `typ_pr` written in a row would be overwritten. Ray and
 * Touch set `typ_deg` to '-' explicitly, since leaving it out would mean bludgeoning.
 */
export const weaponEffectsOfPowers: readonly ArmeRow[] = [
  {
    id: 223,
    nom_EN: 'Flame blade',
    nom_FR: 'Lame de feu',
    deg: '1d8',
    typ_deg: 'T',
    crit_deb: 18,
    contact: true,
    ...effect,
  },
  {
    id: 230,
    nom_EN: 'Ray',
    nom_FR: 'Rayon',
    typ_deg: '-',
    contact: true,
    distance_uniquement: true,
    portee: 30,
    pou_pred: 1069, // Weapon Focus [Ray]
    ...effect,
  },
  {
    id: 231,
    nom_EN: 'Touch',
    nom_FR: 'Toucher',
    typ_deg: '-',
    contact: true,
    pou_pred: 255, // Weapon Focus [Unarmed Strike]
    ...effect,
  },
  { id: 232, nom_EN: 'Metal fist', nom_FR: 'Poing de métal', nb_mains: 0, ...effect },
  { id: 234, nom_EN: 'Sword of force', nom_FR: 'Épée de force', deg: '4d6', typ_deg: 'T', crit_deb: 19, ...effect },
  { id: 235, nom_EN: 'Fist of force', nom_FR: 'Poing de force', deg: '1d8', ...effect },
  { id: 236, nom_EN: 'Weapon of force', nom_FR: 'Arme de force', deg: '1d8', typ_deg: 'T', ...effect },
  {
    id: 237,
    nom_EN: 'Magic stone',
    nom_FR: 'Pierre magique',
    distance_uniquement: true,
    tir: true,
    portee: 20,
    ...effect,
  },
  { id: 238, nom_EN: 'Knife of force', nom_FR: 'Couteau de force', deg: '1d4', typ_deg: 'T', crit_deb: 19, ...effect },
  {
    id: 270,
    nom_EN: 'Mighty pebble',
    nom_FR: 'Puissant caillou',
    distance_uniquement: true,
    tir: true,
    portee: 20,
    ...effect,
  },
  { id: 836, nom_EN: 'Warrior of force', nom_FR: 'Guerrier de force', deg: '1d10', typ_deg: 'T', ...effect },
];
