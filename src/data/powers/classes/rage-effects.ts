import type { PouvoirRow } from '../../../model/pouvoir';
import { effects } from '../features';

/** What rage powers do to the barbarian or the mount for whom they are switched on. */
export const rageEffects: readonly PouvoirRow[] = [
  ...effects(
    'Ext',
    [
      { id: 6081, nom_EN: 'Staggering Drunk', nom_FR: 'Ivrogne titubant', variable_a_entrer: 'var' },
      { id: 6083, nom_EN: 'Liquid Courage', nom_FR: 'Courage liquide', variable_a_entrer: 'var' },
      { id: 6092, nom_EN: 'Roaring Drunk', nom_FR: 'Ivrogne rugissant', variable_a_entrer: 'var' },
      { id: 6093, nom_EN: 'Ferocious Mount', nom_FR: 'Monture féroce' },
      { id: 6097, nom_EN: 'Ferocious Trample', nom_FR: 'Piétinement féroce' },
    ],
    { type: 'activeDon' },
  ),
  ...effects(
    'Sur',
    [
      { id: 6105, nom_EN: 'Elemental Rage, Lesser', nom_FR: 'Rage élémentaire inférieure', variable_a_entrer: 'ele4' },
      { id: 6106, nom_EN: 'Elemental Rage', nom_FR: 'Rage élémentaire', variable_a_entrer: 'ele4' },
    ],
    { type: 'activeDon' },
  ),
];
