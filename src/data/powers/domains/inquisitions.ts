/** What inquisitions give. */

import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, daily, features, manyADay } from '../features';

/**
 * Rows are grouped by the code passed to `features`, not by `domaine`, so one domaine can span
 * both calls: 276 has 8109 under 'Sur' and 8110 under 'Mag', while 277 has 8111 and 8112 under
 * 'Sur'. Moving a row to the other call changes the code it is built with, which is why ids run
 * out of order here.
 */
export const inquisitionPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 8109, nom_EN: 'Righteous Touch', nom_FR: 'Toucher vertueux', ...attack, ...daily, domaine: 276 },
    told('txtComb', {
      id: 8111,
      nom_EN: 'Burn Shroud',
      nom_FR: 'Voile consumé',
      ...attack,
      ...manyADay,
      domaine: 277,
      resume_EN: 'Your touch burns, more so a creature in another shape.',
      resume_FR: 'Votre contact brûle, plus encore une créature sous une autre forme.',
    }),
    told('txtComb', {
      id: 8112,
      nom_EN: 'Reveal Form',
      nom_FR: 'Forme révélée',
      ...attack,
      ...daily,
      domaine: 277,
      resume_EN: 'You force a creature within 30 feet back into its true form (Will negates).',
      resume_FR: 'Vous rendez sa vraie forme à une créature à 9 m ou moins (Volonté annule).',
    }),
  ]),
  ...features('Mag', [{ id: 8110, nom_EN: 'Banish Evil', nom_FR: 'Bannissement du mal', domaine: 276 }]),
];
