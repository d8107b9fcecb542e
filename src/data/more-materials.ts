import type { MateriauRow } from '../model/materiau';

/** What an item is made of when no special material is chosen. */
export const noMaterial: MateriauRow = { id: 1, nom_EN: 'None', nom_FR: 'Aucun' };

export const moreMaterials: readonly MateriauRow[] = [
  { id: 2, nom_EN: 'Adamantine', nom_FR: 'Adamantium', code: 'mat_adamantium' },
  { id: 5, nom_EN: 'Mithral', nom_FR: 'Mithral', code: 'mat_mithral' },
  { id: 6, nom_EN: 'Dragonhide', nom_FR: 'Peau de dragon', code: 'mat_peaudedragon', arme: false },
  { id: 7, nom_EN: 'Darkwood', nom_FR: 'Ébénite', code: 'mat_ebenite' },
];
