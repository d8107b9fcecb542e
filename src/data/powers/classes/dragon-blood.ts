import type { PouvoirRow } from '../../../model/pouvoir';
import { choices, features } from '../features';

/** The colours that a dragon disciple's blood can have. */
export const dragonBlood: readonly PouvoirRow[] = [
  ...choices('Ext', [{ id: 4065, nom_EN: 'Blood of Dragons', nom_FR: 'Sang des dragons', base_de_deroulement: true }]),
  ...features(
    'Ext',
    [
      { id: 4066, nom_EN: 'Blood of Dragons [Black]', nom_FR: 'Sang des dragons [Noir]' },
      { id: 4067, nom_EN: 'Blood of Dragons [Blue]', nom_FR: 'Sang des dragons [Bleu]' },
      { id: 4068, nom_EN: 'Blood of Dragons [Green]', nom_FR: 'Sang des dragons [Vert]' },
      { id: 4069, nom_EN: 'Blood of Dragons [Red]', nom_FR: 'Sang des dragons [Rouge]' },
      { id: 4070, nom_EN: 'Blood of Dragons [White]', nom_FR: 'Sang des dragons [Blanc]' },
      { id: 4071, nom_EN: 'Blood of Dragons [Brass]', nom_FR: 'Sang des dragons [Airain]' },
      { id: 4072, nom_EN: 'Blood of Dragons [Bronze]', nom_FR: 'Sang des dragons [Bronze]' },
      { id: 4073, nom_EN: 'Blood of Dragons [Copper]', nom_FR: 'Sang des dragons [Cuivre]' },
      { id: 4074, nom_EN: 'Blood of Dragons [Gold]', nom_FR: 'Sang des dragons [Or]' },
      { id: 4075, nom_EN: 'Blood of Dragons [Silver]', nom_FR: 'Sang des dragons [Argent]' },
    ],
    { deroule_sur_pouId: 4065 },
  ),
];
