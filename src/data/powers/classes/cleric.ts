import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, choices, daily, features, namesake } from '../features';

/** What clerics gain beside their domains. */
export const clericPowers: readonly PouvoirRow[] = [
  ...choices('Sur', [
    { id: 29, nom_EN: 'Channel Energy', nom_FR: "Canalisation d'énergie" },
    { id: 30, nom_EN: 'Domains', nom_FR: 'Domaines' },
  ]),
  ...features('Sur', [
    { id: 32, nom_EN: 'Channel Negative Energy', nom_FR: "Canalisation d'énergie négative", ...attack, ...daily },
  ]),
  ...features('Nat', [
    { id: 3687, nom_EN: 'Aligned Spells', nom_FR: 'Sorts alignés' },
    { id: 3688, ...namesake('Spontaneous Casting', 'Incantation spontanée', 'cleric', 'prêtre') },
  ]),
];
