import type { RaceRow } from '../model/race';

/** The other two races of the core rules. */
export const moreRaces: readonly RaceRow[] = [
  {
    id: 2,
    nom_EN: 'Half-orc',
    nom_FR: 'Demi-orque',
    bon_car_opt: true,
    langues: '10,28,',
    traits_de_base: '84,85,86,87,2823,',
    traits_optionnels: '88,89,90,91,92,94,',
    sous_types: '__humain:true__orque:true__',
  },
  {
    id: 5,
    nom_EN: 'Halfling',
    nom_FR: 'Halfelin',
    bon_For: -2,
    bon_Dex: 2,
    bon_Cha: 2,
    langues: '10,24,',
    taille: '4',
    VD: 20,
    traits_de_base: '123,124,125,126,127,',
    traits_optionnels: '128,129,131,134,135,',
    sous_types: '__halfelin:true__',
  },
];
