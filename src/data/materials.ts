import type { MateriauRow } from '../model/materiau';

const forWeaponsOnly = { bouclier: false, armure: false };

export const materials: readonly MateriauRow[] = [
  { id: 3, nom_EN: 'Alchemical silver', nom_FR: 'Argent alchimique', code: 'mat_argentalchimique', ...forWeaponsOnly },
  { id: 4, nom_EN: 'Cold iron', nom_FR: 'Fer froid', code: 'mat_ferfroid', ...forWeaponsOnly },
];
