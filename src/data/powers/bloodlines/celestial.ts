/*
 * Lists the powers of the celestial bloodline as one flat array. The first three features calls
 * pass the bloodline's code for their whole group, and the last holds one row that carries it
 * itself. That row, 3293, is for the summoned creature, while 3292 tells the sorcerer what such
 * creatures gain.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, defence, features, manyADay } from '../features';

/**
 * Ascension, 3298, has text for two fields: the pair in txtJS for its bonus against poison, and
 * its summaries with txtComp for speech. Wings of Heaven states its speed twice, as the number 60
 * in gives and in the summaries as 60 feet and 18 m, so the three must be changed together.
 */
export const celestialPowers: readonly PouvoirRow[] = [
  ...features(
    'Ext',
    [
      {
        id: 3292,
        nom_EN: 'Bloodline Arcana [Celestial]',
        nom_FR: 'Arcanes de lignage [Céleste]',
        ...gives({
          txtSorts: [
            'Summoned creatures - DR equal to half your bloodline level against evil',
            'Créatures convoquées - RD égale à la moitié de votre niveau de lignage contre le mal',
          ],
        }),
      },
      { id: 3295, nom_EN: 'Celestial Resistances', nom_FR: 'Résistances célestes', ...defence },
    ],
    { lignage: '69,' },
  ),
  ...features(
    'Sur',
    [
      {
        id: 3296,
        nom_EN: 'Wings of Heaven',
        nom_FR: 'Ailes du Paradis',
        ...daily,
        activation_utile: true,
        ...gives({ VD_vol_change: 60, vol_man: 4 }),
        resume_EN: 'Feathered wings let you fly at 60 feet.',
        resume_FR: 'Des ailes de plumes vous font voler à 18 m.',
      },
      {
        id: 3297,
        nom_EN: 'Conviction',
        nom_FR: 'Conviction',
        ...daily,
        ...gives({
          txtComb: [
            'Conviction - 1/day, you reroll an ability check, attack roll, skill check or save',
            'Conviction - 1/j, vous relancez un test de caractéristique, de compétence, une attaque ou une sauvegarde',
          ],
        }),
      },
      told('txtComp', {
        id: 3298,
        nom_EN: 'Ascension',
        nom_FR: 'Ascension',
        ...gives({
          imm_petrification: true,
          res_acide: 99,
          res_froid: 99,
          res_elec: 10,
          res_feu: 10,
          txtJS: ['Poison - +4 (racial)', 'Poison - +4 (racial)'],
        }),
        resume_EN: 'You speak with any creature that has a language.',
        resume_FR: "Vous parlez à toute créature dotée d'un langage.",
      }),
    ],
    { lignage: '69,' },
  ),
  ...features('Mag', [{ id: 3294, nom_EN: 'Heavenly Fire', nom_FR: 'Feu céleste', ...attack, ...manyADay }], {
    lignage: '69,',
  }),
  ...features('Ext', [
    {
      id: 3293,
      nom_EN: 'Bloodline Arcana [Celestial, Summoned Creature]',
      nom_FR: 'Arcanes de lignage [Céleste, créature convoquée]',
      ...defence,
      lignage: '69,',
    },
  ]),
];
