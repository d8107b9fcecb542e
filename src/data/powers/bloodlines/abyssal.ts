/*
 * Lists the powers of the abyssal bloodline as one flat array built from three features calls. The
 * first two pass the bloodline's code for the whole group, while the last holds a single row that
 * carries the code itself.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, lasting } from '../effects';
import { attack, defence, features, manyADay } from '../features';

/**
 * The arcana takes two rows: 3285 tells the sorcerer what summoned creatures gain, and 3286 is the
 * row for such a creature. Texts inside gives are pairs, English first and French second, so
 * swapping them would show the wrong language.
 */
export const abyssalPowers: readonly PouvoirRow[] = [
  ...features(
    'Ext',
    [
      {
        id: 3285,
        nom_EN: 'Bloodline Arcana [Abyssal]',
        nom_FR: 'Arcanes de lignage [Abyssal]',
        ...gives({
          txtSorts: [
            'Summoned creatures - DR equal to half your bloodline level against good',
            'Créatures convoquées - RD égale à la moitié de votre niveau de lignage contre le bien',
          ],
        }),
      },
      { id: 3288, nom_EN: 'Demon Resistances', nom_FR: 'Résistances démoniaques', ...defence },
      { id: 3289, nom_EN: 'Strength of the Abyss', nom_FR: "Force de l'Abysse", ...gives(lasting) },
    ],
    { lignage: '66,' },
  ),
  ...features(
    'Sur',
    [
      { id: 3287, nom_EN: 'Abyssal Claws', nom_FR: 'Griffes abyssales', ...attack, ...manyADay },
      {
        id: 3290,
        nom_EN: 'Added Summonings',
        nom_FR: 'Invocations supplémentaires',
        ...gives({
          txtSorts: [
            'Summon monster - one more fiendish creature or demon',
            'Convocation de monstres - une créature fiélonne ou un démon de plus',
          ],
        }),
      },
      {
        id: 3291,
        nom_EN: 'Demonic Might',
        nom_FR: 'Puissance démoniaque',
        ...gives({ imm_poison: true, res_elec: 99, res_acide: 10, res_feu: 10, res_froid: 10, telepathie: 60 }),
      },
    ],
    { lignage: '66,' },
  ),
  ...features('Ext', [
    {
      id: 3286,
      nom_EN: 'Bloodline Arcana [Abyssal, Summoned Creature]',
      nom_FR: 'Arcanes de lignage [Abyssal, créature convoquée]',
      ...defence,
      lignage: '66,',
    },
  ]),
];
