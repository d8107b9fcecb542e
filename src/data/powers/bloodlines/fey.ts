/*
 * Lists the five powers of lignage '87,' in three groups, each giving the lignage to features once
 * for all its rows. The ids 3343 to 3347 are also used for this lignage by bloodlinePowers in
 * core.ts, with other French names for all but the arcana, so a row here cannot be told from its
 * counterpart by id alone.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, daily, features, manyADay } from '../features';

/**
 * Fleeting Glance refers to another power by id in pouvoirs_ajoutes_actifs, as a string with a
 * closing comma like that of lignage.
 */
export const feyPowers: readonly PouvoirRow[] = [
  ...features(
    'Sur',
    [
      {
        id: 3346,
        nom_EN: 'Fey Magic',
        nom_FR: 'Magie des fées',
        ...gives({
          txtSorts: [
            'Spell resistance - you may reroll a failed check to overcome it',
            'Résistance à la magie - vous pouvez relancer un test raté pour la passer',
          ],
        }),
      },
      {
        id: 3347,
        nom_EN: 'Soul of the Fey',
        nom_FR: 'Âme des fées',
        ...gives({
          imm_poison: true,
          RD_ferfroid: 10,
          txtCA: [
            'Animals - do not attack you unless magic forces them to',
            'Animaux - ne vous attaquent que si la magie les y force',
          ],
        }),
      },
    ],
    { lignage: '87,' },
  ),
  ...features(
    'Mag',
    [
      { id: 3344, nom_EN: 'Laughing Touch', nom_FR: 'Toucher rieur', ...attack, ...manyADay },
      {
        id: 3345,
        nom_EN: 'Fleeting Glance',
        nom_FR: 'Regard furtif',
        ...daily,
        activation_utile: true,
        pouvoirs_ajoutes_actifs: '2674,',
        resume_EN: 'You become invisible, as by greater invisibility.',
        resume_FR: "Vous devenez invisible, comme par l'invisibilité suprême.",
      },
    ],
    { lignage: '87,' },
  ),
  ...features('Ext', [{ id: 3343, nom_EN: 'Bloodline Arcana [Fey]', nom_FR: 'Arcanes de lignage [Féerique]' }], {
    lignage: '87,',
  }),
];
