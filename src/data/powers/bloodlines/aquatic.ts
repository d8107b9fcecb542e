import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, defence, features, manyADay, namesake } from '../features';

export const aquaticPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 6336, nom_EN: 'Dehydrating Touch', nom_FR: 'Contact déshydratant', ...attack, ...manyADay, lignage: '67,' },
    { id: 6339, nom_EN: 'Raise the Deep', nom_FR: 'Soulever les profondeurs', ...daily, lignage: '67,' },
  ]),
  ...features('Ext', [
    {
      id: 6337,
      ...namesake('Aquatic Adaptation', 'Adaptation aquatique', 'sorcerer', 'ensorceleur'),
      ...defence,
      lignage: '67,',
    },
    { id: 6340, nom_EN: 'Deep One', nom_FR: 'Être des profondeurs', ...defence, lignage: '67,' },
  ]),
  ...features('Sur', [
    { id: 6338, nom_EN: 'Aquatic Telepathy', nom_FR: 'Télépathie aquatique', ...daily, lignage: '67,' },
    { id: 6341, nom_EN: 'Aquatic Telepathy [Call]', nom_FR: 'Télépathie aquatique [Appel]', ...daily },
  ]),
  ...features('Nat', [
    { id: 4467, nom_EN: 'Bloodline Arcana [Aquatic]', nom_FR: 'Arcanes de lignage [Aquatique]', lignage: '67,' },
  ]),
];
