import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, aura, daily, features, manyADay, namesake, onAttacks } from '../features';

/** What the Good domain and its subdomains give. */
export const goodPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3693, nom_EN: 'Touch of Good', nom_FR: 'Toucher du bien', ...attack, ...manyADay, domaine: 2 },
  ]),
  ...features('Sur', [
    { id: 3694, nom_EN: 'Holy Lance', nom_FR: 'Lance sacrée', ...daily, ...onAttacks, domaine: 2 },
    {
      id: 6289,
      ...namesake('Protective Aura', 'Aura protectrice', 'Agathion', 'Agathion'),
      ...aura,
      ...daily,
      domaine: 205,
    },
    { id: 8109, nom_EN: 'Righteous Touch', nom_FR: 'Toucher vertueux', ...attack, ...daily, domaine: 276 },
    { id: 8171, nom_EN: 'Powerful Bond', nom_FR: "Lien puissant d'amitié", domaine: 207 },
    { id: 8172, nom_EN: 'Aura of Sanctification', nom_FR: 'Aura de sanctification', ...aura, domaine: 208 },
  ]),
  ...features('Mag', [{ id: 8110, nom_EN: 'Banish Evil', nom_FR: 'Bannissement du mal', ...daily }], { domaine: 276 }),
];
