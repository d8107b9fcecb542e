/*
 * Lists the Orc bloodline, with one features call for each kind of power and the results spread
 * into one array. Here the lignage is written on each row, so a new row needs its own. Some rows
 * carry values through gives, some a summary, and some just a name and shared markers.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, lasting, told } from '../effects';
import { attack, daily, defence, features, manyADay } from '../features';

/**
 * Power of Giants states its changes twice, as values and in both summaries, so they must be
 * edited together: Strength 16 becomes 22, Dexterity 12 becomes 10, Constitution 14 becomes 18.
 */
export const orcPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComb', {
      id: 4481,
      nom_EN: 'Touch of Rage',
      nom_FR: 'Toucher de rage',
      ...attack,
      ...manyADay,
      lignage: '278,',
      resume_EN:
        'The creature that you touch adds the bonus (morale) to attack rolls, damage and Will saves for 1 round.',
      resume_FR:
        'La créature touchée ajoute le bonus (moral) aux attaques, aux dégâts et aux jets de Volonté pendant 1 round.',
    }),
    {
      id: 4484,
      nom_EN: 'Power of Giants',
      nom_FR: 'Pouvoir des géants',
      ...daily,
      lignage: '278,',
      activation_utile: true,
      ...gives({ force_tai: 6, dexterite_tai: -2, constitution_tai: 4, CA_nat: 4 }, 'taille'),
      resume_EN: 'You grow to Large size: Str +6, Dex -2, Con +4, natural armor +4.',
      resume_FR: 'Vous atteignez la grande taille : For +6, Dex -2, Con +4, armure naturelle +4.',
    },
  ]),
  ...features('Ext', [
    { id: 4482, nom_EN: 'Fearless', nom_FR: 'Sans peur', ...defence, lignage: '278,' },
    { id: 4483, nom_EN: 'Strength of the Beast', nom_FR: 'Force de la bête', lignage: '278,', ...gives(lasting) },
  ]),
  ...features('Sur', [
    {
      id: 4485,
      nom_EN: 'Warlord Reborn',
      nom_FR: 'Seigneur de guerre réincarné',
      lignage: '278,',
      ...gives({ res_feu: 99, RD_tout: 5 }),
    },
  ]),
  ...features('Nat', [
    { id: 4480, nom_EN: 'Bloodline Arcana [Orc]', nom_FR: 'Arcanes de lignage [Orque]', lignage: '278,' },
  ]),
];
