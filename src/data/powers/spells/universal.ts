import { spells } from './spell-rows';

export const universalSpells = spells('Uni', [
  {
    id: 2686,
    nom_EN: 'Wish',
    nom_FR: 'Souhait',
    levels: { Ens: 9 },
    flags: ['sort_info_parant', 'sort_materiel'],
    resume_EN: 'Grants almost anything you can say.',
    resume_FR: 'Accorde presque tout ce que vous savez formuler.',
  },
  {
    id: 2949,
    nom_EN: 'Permanency',
    nom_FR: 'Permanence',
    levels: { Ens: 5 },
    flags: ['sort_materiel'],
    resume_EN: 'Makes some spells permanent.',
    resume_FR: 'Rend certains sorts permanents.',
  },
  {
    id: 3010,
    nom_EN: 'Limited Wish',
    nom_FR: 'Souhait limité',
    levels: { Ens: 7 },
    flags: ['sort_materiel'],
    resume_EN: 'Grants a wish, within limits.',
    resume_FR: 'Exauce un souhait, avec des limites.',
  },
]);
