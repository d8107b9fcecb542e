/*
 * Lists the eldritch knight's two powers, one Sur and one Ext, in English and French.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives } from '../../effects';
import { attack, features } from '../../features';

/**
 * Row 4052 spreads gives after attack, so its txtComb pair wins over a field of the same name in
 * the tag.
 */
export const eldritchKnightPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    {
      id: 4052,
      nom_EN: 'Spell Critical',
      nom_FR: 'Sort critique',
      ...attack,
      ...gives({
        txtComb: [
          'Spell Critical - after a confirmed critical hit, you can cast a spell on its victim as a swift action',
          'Sort critique - après un coup critique confirmé, vous pouvez lancer un sort sur sa victime par une action rapide',
        ],
      }),
    },
  ]),
  ...features('Ext', [{ id: 4051, nom_EN: 'Diverse Training', nom_FR: 'Entraînement diversifié' }]),
];
