import type { PouvoirRow } from '../../../../model/pouvoir';
import { attack, daily, defence, effects, features } from '../../features';

export const natureWardenPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    { id: 5924, nom_EN: 'Companion Bond', nom_FR: 'Lien avec le compagnon' },
    { id: 5925, nom_EN: 'Natural Empathy', nom_FR: 'Empathie naturelle' },
    { id: 5927, nom_EN: 'Wild Stride', nom_FR: 'Foulée sauvage' },
    { id: 5930, nom_EN: 'Survivalist', nom_FR: 'Survivaliste' },
  ]),
  ...features('Mag', [
    { id: 5928, nom_EN: 'Animal Speech', nom_FR: 'Langage animal' },
    { id: 5931, nom_EN: 'Woodforging', nom_FR: 'Forge du bois', ...daily },
    { id: 5933, nom_EN: 'Plant Speech', nom_FR: 'Langage végétal' },
  ]),
  ...features('Sur', [
    { id: 5926, nom_EN: 'Mystic Harmony', nom_FR: 'Harmonie mystique', ...defence },
    { id: 5929, nom_EN: 'Silverclaw', nom_FR: "Griffe d'argent", ...attack },
    { id: 5932, nom_EN: 'Companion Walk', nom_FR: 'Marche du compagnon' },
    { id: 5934, nom_EN: 'Ironpaw', nom_FR: 'Patte de fer', ...attack },
    { id: 5935, nom_EN: 'Guarded Lands', nom_FR: 'Terres protégées', ...defence },
    { id: 5936, nom_EN: 'Companion Soul', nom_FR: 'Âme du compagnon', ...daily },
    { id: 5942, nom_EN: 'Companion Soul [Summoned Creature]', nom_FR: 'Âme du compagnon [Créature convoquée]' },
  ]),
  ...effects('Ext', [{ id: 5938, nom_EN: 'Companion Bond', nom_FR: 'Lien avec le compagnon' }], { type: 'activeDon' }),
  ...effects(
    'Sur',
    [
      { id: 5940, nom_EN: 'Silverclaw', nom_FR: "Griffe d'argent" },
      { id: 5941, nom_EN: 'Ironpaw', nom_FR: 'Patte de fer' },
    ],
    { type: 'activeDon' },
  ),
];
