import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, aura, daily, features, manyADay, meleeMode, namesake } from '../features';

/** What the Magic domain and its subdomains give. */
export const magicPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3743, nom_EN: 'Dispelling Touch', nom_FR: 'Toucher de dissipation', ...attack, ...daily, domaine: 22 },
  ]),
  ...features('Sur', [
    {
      id: 3742,
      nom_EN: 'Hand of the Acolyte',
      nom_FR: "Main de l'acolyte",
      ...attack,
      ...manyADay,
      ...meleeMode,
      domaine: 22,
    },
    { id: 6307, nom_EN: 'Arcane Beacon', nom_FR: 'Phare profane', ...aura, ...manyADay, domaine: 227 },
    { id: 6308, ...namesake('Divine Vessel', 'Réceptacle divin', 'Divine', 'Divin'), ...daily, domaine: 228 },
    { id: 8180, nom_EN: 'Enduring Ritual', nom_FR: 'Rituel durable', domaine: 229 },
  ]),
];
