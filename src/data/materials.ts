/*
 * Lists the materials for items under fixed ids, with flags that are set only to rule out a kind
 * of item.
 */
import type { MateriauRow } from '../model/materiau';

/**
 * Leaves arme unset, the reverse of Dragonhide, which sets arme to false and leaves these two out.
 */
const forWeaponsOnly = { bouclier: false, armure: false };

export const materials: readonly MateriauRow[] = [
  { id: 1, nom_EN: 'None', nom_FR: 'Aucun' }, // nothing special
  { id: 2, nom_EN: 'Adamantine', nom_FR: 'Adamantium', code: 'mat_adamantium' },
  { id: 3, nom_EN: 'Alchemical silver', nom_FR: 'Argent alchimique', code: 'mat_argentalchimique', ...forWeaponsOnly },
  { id: 4, nom_EN: 'Cold iron', nom_FR: 'Fer froid', code: 'mat_ferfroid', ...forWeaponsOnly },
  { id: 5, nom_EN: 'Mithral', nom_FR: 'Mithral', code: 'mat_mithral' },
  { id: 6, nom_EN: 'Dragonhide', nom_FR: 'Peau de dragon', code: 'mat_peaudedragon', arme: false },
  { id: 7, nom_EN: 'Darkwood', nom_FR: 'Ébénite', code: 'mat_ebenite' },
];
