import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, defence, features, manyADay } from '../features';

/** What the Death domain and its subdomains give. */
export const deathPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3746, nom_EN: 'Bleeding Touch', nom_FR: 'Toucher sanglant', ...attack, ...manyADay, domaine: 24 },
  ]),
  ...features('Ext', [
    {
      id: 3747,
      nom_EN: "Death's Embrace",
      nom_FR: 'Étreinte de la mort',
      ...defence,
      domaine: 24,
      ...gives({
        txtCA: [
          'Negative energy - heals you; positive energy does too',
          "Énergie négative - vous soigne ; l'énergie positive aussi",
        ],
      }),
    },
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 6277,
      nom_EN: 'Killing Blow',
      nom_FR: 'Coup fatal',
      ...attack,
      ...daily,
      domaine: 185,
      resume_EN: 'Your critical hit with a melee or ranged weapon makes its victim bleed.',
      resume_FR: 'Votre coup critique avec une arme de corps à corps ou à distance fait saigner sa victime.',
    }),
    { id: 6278, nom_EN: "Death's Kiss", nom_FR: 'Baiser de la mort', ...attack, ...manyADay, domaine: 187 },
  ]),
];
