import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, aura, daily, effects, features, manyADay, namesake } from '../features';

/** What the subdomains of several domains give. */
export const sharedDomainPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 6263, nom_EN: "Elysium's Call", nom_FR: "Appel de l'Élysée", ...attack, ...manyADay, domaine: 170 },
    {
      id: 6264,
      ...namesake('Fury of the Abyss', 'Fureur des Abysses', 'Demon', 'Démon'),
      ...attack,
      ...manyADay,
      domaine: 172,
    },
    { id: 6281, nom_EN: "Hell's Corruption", nom_FR: 'Corruption infernale', ...attack, ...manyADay, domaine: 197 },
    { id: 6290, ...namesake('Aura of Menace', 'Aura de menace', 'Archon', 'Archon'), ...aura, ...daily, domaine: 206 },
    { id: 8156, nom_EN: 'Faith-Stealing Strike', nom_FR: 'Frappe voleuse de foi', ...attack, domaine: 171 },
    { id: 8162, nom_EN: 'Spirit Touch', nom_FR: 'Contact spectral', ...attack, ...manyADay, domaine: 186 },
  ]),
  ...effects('Sur', [{ id: 6267, nom_EN: 'Fury of the Abyss', nom_FR: 'Fureur des Abysses' }]),
];
