import type { PouvoirRow } from '../../../../model/pouvoir';
import { attack, choices, defence, features } from '../../features';

export const lowTemplarPowers: readonly PouvoirRow[] = [
  ...choices('Ext', [
    { id: 7625, nom_EN: 'Path of Darkness/Path of Light', nom_FR: "Voie de l'obscurité/Voie de la lumière" },
  ]),
  ...features('Ext', [
    { id: 7622, nom_EN: 'Crusader', nom_FR: 'Croisé', ...defence },
    { id: 7623, nom_EN: 'Flag of Convenience', nom_FR: 'Pavillon de complaisance' },
    { id: 7624, nom_EN: 'Dirty Fighting', nom_FR: 'Combat déloyal' },
    {
      id: 7626,
      nom_EN: 'Path of Darkness/Path of Light [Chaotic]',
      nom_FR: "Voie de l'obscurité/Voie de la lumière [Chaotique]",
      ...defence,
    },
    {
      id: 7627,
      nom_EN: 'Path of Darkness/Path of Light [Lawful]',
      nom_FR: "Voie de l'obscurité/Voie de la lumière [Loyale]",
      ...defence,
    },
    { id: 7628, nom_EN: 'Live to Fight Another Day', nom_FR: 'Vivre pour se battre un autre jour', ...defence },
    { id: 7629, nom_EN: 'Ruthless', nom_FR: 'Impitoyable' },
    { id: 7630, nom_EN: 'Parting Shot', nom_FR: 'Flèche du Parthe', ...attack },
    { id: 7632, nom_EN: 'Damnation/Redemption [Chaotic]', nom_FR: 'Damnation/Rédemption [Chaotique]', ...defence },
    { id: 7633, nom_EN: 'Damnation/Redemption [Lawful]', nom_FR: 'Damnation/Rédemption [Loyale]', ...defence },
    {
      id: 7635,
      nom_EN: 'Path of Darkness/Path of Light [Evil]',
      nom_FR: "Voie de l'obscurité/Voie de la lumière [Mauvaise]",
      ...defence,
    },
    {
      id: 7636,
      nom_EN: 'Path of Darkness/Path of Light [Good]',
      nom_FR: "Voie de l'obscurité/Voie de la lumière [Bonne]",
      ...defence,
    },
    { id: 7637, nom_EN: 'Damnation/Redemption [Evil]', nom_FR: 'Damnation/Rédemption [Mauvaise]', ...defence },
    { id: 7638, nom_EN: 'Damnation/Redemption [Good]', nom_FR: 'Damnation/Rédemption [Bonne]', ...defence },
  ]),
  ...choices('Sur', [{ id: 7631, nom_EN: 'Damnation/Redemption', nom_FR: 'Damnation/Rédemption' }]),
];
