/*
 * Describes the Infernal bloodline as one flat list, built from three features calls, one for each
 * kind of power. The rows carry no lignage of their own: each call receives it as a third
 * argument, so a further group has to pass it too. Grouping by kind is why the ids do not run in
 * order.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, defence, features, manyADay } from '../features';

/**
 * The +2 DC for charm spells exists only as text, while Power of the Pit is all values: 99 for
 * fire, 10 for acid and cold.
 */
export const infernalPowers: readonly PouvoirRow[] = [
  ...features(
    'Ext',
    [
      told('txtSorts', {
        id: 3348,
        nom_EN: 'Bloodline Arcana [Infernal]',
        nom_FR: 'Arcanes de lignage [Infernal]',
        resume_EN: 'Your charm spells gain +2 DC.',
        resume_FR: 'Vos sorts de charme gagnent +2 au DD.',
      }),
      { id: 3350, nom_EN: 'Infernal Resistances', nom_FR: 'Résistances infernales', ...defence },
    ],
    { lignage: '88,' },
  ),
  ...features(
    'Sur',
    [
      { id: 3352, nom_EN: 'On Dark Wings', nom_FR: 'Ailes sombres', ...gives({ VD_vol_change: 60, vol_man: 3 }) },
      {
        id: 3353,
        nom_EN: 'Power of the Pit',
        nom_FR: 'Pouvoir de la Fosse',
        ...gives({
          imm_poison: true,
          res_feu: 99,
          res_acide: 10,
          res_froid: 10,
          vis_noi: 60,
          vis_ten: 1,
        }),
      },
    ],
    { lignage: '88,' },
  ),
  ...features(
    'Mag',
    [
      { id: 3349, nom_EN: 'Corrupting Touch', nom_FR: 'Toucher corrupteur', ...attack, ...manyADay },
      { id: 3351, nom_EN: 'Hellfire', nom_FR: 'Feu infernal', ...attack, ...daily },
    ],
    { lignage: '88,' },
  ),
];
