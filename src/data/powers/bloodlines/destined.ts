/*
 * Lists the six powers of lignage '70,' in three groups, supernatural ones first, each group
 * handing the lignage to features once as its last argument instead of repeating it on the rows.
 * The ids 3373 to 3378 are the same ones that bloodlinePowers in core.ts uses for this lignage.
 * The English names and effect texts agree with that list, while four of the six French names
 * differ, so a change to a rule has to be made in both places.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, defence, features, manyADay, namesake } from '../features';

/**
 * Several effect texts open with the power's own name, so renaming a power means changing nom_FR
 * or nom_EN and the text together, as with 'Près du but' in 3377. Destiny Realized fills two
 * fields from one gives call: the line on critical hits in txtCA has no daily limit, and only the
 * one on spell resistance in txtSorts says 1/day. Touch of Destiny is the one row here passed
 * through told, with its summary meant for txtComb.
 */
export const destinedPowers: readonly PouvoirRow[] = [
  ...features(
    'Sur',
    [
      { id: 3375, nom_EN: 'Fated', nom_FR: 'Destiné', ...defence },
      {
        id: 3376,
        nom_EN: 'It Was Meant to Be',
        nom_FR: 'Accomplissement de la prophétie',
        ...daily,
        ...gives({
          txtComb: [
            'It Was Meant to Be - you reroll an attack roll, a critical confirmation or a check against spell resistance',
            'Accomplissement de la prophétie - vous relancez une attaque, une confirmation de critique ou un test contre la résistance à la magie',
          ],
        }),
      },
      {
        id: 3377,
        nom_EN: 'Within Reach',
        nom_FR: 'Près du but',
        ...defence,
        ...daily,
        ...gives({
          txtCA: [
            'Within Reach - 1/day, Will DC 20 when an attack or spell would kill you: you stay at -1 hit points',
            'Près du but - 1/j, Volonté DD 20 quand une attaque ou un sort vous tuerait : vous restez à -1 point de vie',
          ],
        }),
      },
      {
        id: 3378,
        nom_EN: 'Destiny Realized',
        nom_FR: 'Réalisation du destin',
        ...daily,
        ...gives({
          txtCA: [
            'Critical hits - confirmed against you only by a natural 20',
            'Coups critiques - confirmés contre vous seulement par un 20 naturel',
          ],
          txtSorts: [
            'Destiny Realized - 1/day, you overcome spell resistance without a roll',
            'Réalisation du destin - 1/j, vous passez une résistance à la magie sans test',
          ],
        }),
      },
    ],
    { lignage: '70,' },
  ),
  ...features(
    'Mag',
    [
      told('txtComb', {
        id: 3374,
        nom_EN: 'Touch of Destiny',
        nom_FR: 'Toucher de la destinée',
        ...attack,
        ...manyADay,
        resume_EN:
          'The creature that you touch adds the bonus (insight) to attack rolls, saves and checks for 1 round.',
        resume_FR:
          'La créature touchée ajoute le bonus (intuition) aux attaques, aux sauvegardes et aux tests pendant 1 round.',
      }),
    ],
    {
      lignage: '70,',
    },
  ),
  ...features(
    'Ext',
    [
      {
        id: 3373,
        ...namesake('Bloodline Arcana', 'Arcanes de lignage', 'destined', 'destinée'),
        ...gives({
          txtSorts: [
            'Personal spells - luck bonus on saves equal to the spell level for 1 rd',
            'Sorts personnels - bonus de chance aux sauvegardes égal au niveau du sort pendant 1 rd',
          ],
        }),
      },
    ],
    { lignage: '70,' },
  ),
];
