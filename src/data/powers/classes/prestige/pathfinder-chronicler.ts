import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives } from '../../effects';
import { daily, features } from '../../features';

export const pathfinderChroniclerPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 4059, nom_EN: 'Epic Tales', nom_FR: 'Sagas épiques' },
    { id: 4061, nom_EN: 'Inspire Action', nom_FR: "Inspiration à l'action" },
    { id: 4062, nom_EN: 'Call Down the Legends', nom_FR: 'Appel des légendes', ...daily },
    {
      id: 4063,
      nom_EN: 'Greater Epic Tales',
      nom_FR: 'Sagas épiques supérieures',
      ...gives({
        txtComb: [
          'Greater Epic Tales - who reads your epic tale aloud spreads its effect to others',
          "Sagas épiques supérieures - qui lit votre saga à voix haute en étend les effets à d'autres",
        ],
      }),
    },
    { id: 4064, nom_EN: 'Lay of the Exalted Dead', nom_FR: 'Lai des morts glorieux', ...daily },
  ]),
  ...features('Ext', [
    { id: 4053, nom_EN: 'Deep Pockets', nom_FR: 'Poches profondes' },
    { id: 4054, nom_EN: 'Master Scribe', nom_FR: 'Maître scribe' },
    { id: 4055, nom_EN: 'Deep Pockets (encumbrance)', nom_FR: 'Poches profondes (encombrement)' },
    { id: 4056, nom_EN: 'Live to Tell the Tale', nom_FR: 'Survivre pour le raconter', ...daily },
    { id: 4057, nom_EN: 'Pathfinding', nom_FR: 'Découverte des sentiers' },
    {
      id: 4058,
      nom_EN: 'Improved Aid',
      nom_FR: 'Aide améliorée',
      ...gives({
        txtComb: [
          'Improved Aid - aiding another grants +4 instead of +2',
          "Aide améliorée - aider quelqu'un accorde +4 au lieu de +2",
        ],
      }),
    },
    { id: 4060, nom_EN: 'Whispering Campaign', nom_FR: 'Rumeurs' },
  ]),
];
