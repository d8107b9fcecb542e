/*
 * Lists the holy vindicator's powers, then two effects that can be in force on the character. The
 * effects mirror features of the same name: 6037 belongs to Vindicator's Shield (6028) and 6038 to
 * Stigmata (6029). The features tell what the vindicator can do, the effects what holds while the
 * power lasts.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives } from '../../effects';
import { attack, defence, effects, features } from '../../features';

/**
 * Keep the wording of each pair in step, since the ids differ and only the names join them. Both
 * effects share the type activeDon, but only 6038 asks for a value, stig, because its bonus goes
 * to one kind of roll or to AC. By its summary a level 6 vindicator bleeds 3 and gains 3.
 * Bloodfire (6032) and Bloodrain (6035) depend on that bleeding, so their lines name the stigmata
 * as a condition. The shield's line goes to txtCA and the other three to txtComb.
 */
export const holyVindicatorPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 6031, nom_EN: 'Divine Wrath', nom_FR: 'Colère divine' },
    { id: 6034, nom_EN: 'Divine Judgment', nom_FR: 'Jugement divin' },
    { id: 6036, nom_EN: 'Divine Retribution', nom_FR: 'Châtiment divin' },
  ]),
  ...features('Sur', [
    {
      id: 6028,
      nom_EN: "Vindicator's Shield",
      nom_FR: 'Bouclier du justicier',
      ...defence,
      ...gives({
        txtCA: [
          "Vindicator's Shield - you can channel energy into your shield, which adds the number of those dice to your AC until you are hit",
          "Bouclier du justicier - vous pouvez canaliser de l'énergie dans votre bouclier, qui ajoute le nombre de dés à votre CA jusqu'à ce que vous soyez touché",
        ],
      }),
    },
    { id: 6029, nom_EN: 'Stigmata', nom_FR: 'Stigmates' },
    { id: 6030, nom_EN: 'Faith Healing', nom_FR: 'Guérison miraculeuse' },
    {
      id: 6032,
      nom_EN: 'Bloodfire',
      nom_FR: 'Sang ardent',
      ...attack,
      ...gives({
        txtComb: [
          'Bloodfire - while your stigmata bleed, your channel smite also makes its victim bleed 1d6',
          'Sang ardent - tant que vos stigmates saignent, votre châtiment canalisé fait aussi saigner sa victime de 1d6',
        ],
      }),
    },
    {
      id: 6033,
      nom_EN: 'Versatile Channel',
      nom_FR: 'Canalisation polyvalente',
      ...attack,
      ...gives({
        txtComb: [
          'Versatile Channel - your channeled energy can take the shape of a 30-foot cone or a 120-foot line',
          "Canalisation polyvalente - votre énergie canalisée peut prendre la forme d'un cône de 9 m ou d'une ligne de 36 m",
        ],
      }),
    },
    {
      id: 6035,
      nom_EN: 'Bloodrain',
      nom_FR: 'Pluie de sang',
      ...attack,
      ...gives({
        txtComb: [
          'Bloodrain - while your stigmata bleed, the harmful energy that you channel also makes its victims bleed 1d6',
          "Pluie de sang - tant que vos stigmates saignent, l'énergie néfaste que vous canalisez fait aussi saigner ses victimes de 1d6",
        ],
      }),
    },
  ]),
  ...effects(
    'Sur',
    [
      {
        id: 6037,
        nom_EN: "Vindicator's Shield",
        nom_FR: 'Bouclier du justicier',
        resume_EN: 'Your shield adds your dice of channeled energy to AC until you are hit.',
        resume_FR: "Votre bouclier ajoute vos dés de canalisation à la CA jusqu'à ce que vous soyez touché.",
      },
      {
        id: 6038,
        nom_EN: 'Stigmata',
        nom_FR: 'Stigmates',
        variable_a_entrer: 'stig',
        resume_EN: 'You bleed half your vindicator level, and gain as much on rolls of one kind or to AC.',
        resume_FR:
          'Vous saignez de la moitié de votre niveau de vengeur sacré, et gagnez autant à un type de jets ou à la CA.',
      },
    ],
    { type: 'activeDon' },
  ),
];
