import type { ArmeRow } from '../model/arme';

/** What the magic of some items does as if it were a weapon. */
export const weaponEffectsOfItems: readonly ArmeRow[] = [
  {
    id: 109,
    nom_EN: 'Absorbing shield disintegrate',
    nom_FR: 'Désintégration du bouclier phagocyte',
    sort: true,
    typ_pr: 0,
    deg: '34d6',
  },
  {
    id: 110,
    nom_EN: 'Spine of the spined shield',
    nom_FR: 'Épine du bouclier de la manticore',
    sort: true,
    typ_pr: 0,
    deg: '1d10',
    typ_deg: 'P',
    crit_deb: 19,
    portee: 120,
    distance_uniquement: true,
  },
  {
    id: 111,
    nom_EN: "Lion's shield",
    nom_FR: 'Bouclier du lion',
    sort: true,
    typ_pr: 0,
    deg: '2d6',
    typ_deg: 'C,P,T',
  },
  {
    id: 112,
    nom_EN: 'Rod of negation',
    nom_FR: "Sceptre d'annulation",
    sort: true,
    typ_pr: 0,
    portee: 36,
    distance_uniquement: true,
  },
  {
    id: 113,
    nom_EN: 'Rod of flame extinguishing',
    nom_FR: "Sceptre d'extinction des feux",
    sort: true,
    typ_pr: 0,
    deg: '6d6',
  },
  { id: 114, nom_EN: 'Rod of cancellation', nom_FR: "Sceptre d'oblitération", sort: true, typ_pr: 0 },
];
