import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, choices, daily, features, namesake } from '../features';

/** What clerics gain beside their domains. */
export const clericPowers: readonly PouvoirRow[] = [
  ...choices('Sur', [
    { id: 29, nom_EN: 'Channel Energy', nom_FR: "Canalisation d'énergie" },
    { id: 30, nom_EN: 'Domains', nom_FR: 'Domaines' },
  ]),
  ...features('Sur', [
    {
      id: 31,
      nom_EN: 'Channel Positive Energy',
      nom_FR: "Canalisation d'énergie positive",
      attaque_spe: true,
      utilisations_quotidiennes: true,
    },
    { id: 32, nom_EN: 'Channel Negative Energy', nom_FR: "Canalisation d'énergie négative", ...attack, ...daily },
  ]),
  ...features('Nat', [
    { id: 3687, nom_EN: 'Aligned Spells', nom_FR: 'Sorts alignés' },
    { id: 3688, ...namesake('Spontaneous Casting', 'Incantation spontanée', 'cleric', 'prêtre') },
  ]),
  ...features('Ext', [{ id: 28, nom_EN: 'Aura', nom_FR: 'Aura', toujours_actif: false }]),
];
