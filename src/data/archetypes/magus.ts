import type { ArchetypeRow } from '../../model/archetype';

export const magusArchetypes: readonly ArchetypeRow[] = [
  {
    id: 108,
    nom_EN: 'Staff Magus',
    nom_FR: 'Spécialiste du bâton',
    classe: 19,
    armes_remp_cou: 1,
    pou_niv1: '7765,', // Quarterstaff Master
    pou_niv7: '8309,', // Quarterstaff Defense
    pou_niv10: '8214,8215,', // Staff Weapon, Staff Master
    pou_remp_niv7: '7660,', // Medium Armor
    pou_remp_niv10: '7662,', // Fighter Training
    pou_remp_niv13: '7664,', // Heavy Armor
  },
];
