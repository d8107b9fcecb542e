/*
 * Gathers the powers of this class in one list: a choice of mystery, the 'Ext' and 'Sur' features,
 * and finally an 'activeDon' effect for the moment of clarity. Ragecaster spans two rows, the
 * feature 6019 and the effect 6020, which share their names but not their ids.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { attack, choices, defence, effects, features } from '../../features';

/**
 * The caster level rule sits in the summary of 6020, not in 6019: with 4 barbarian levels and a
 * caster level of 7, a moment of clarity gives 11. Enduring Rage (6022) likewise scales in its
 * text, so a level 3 slot adds 3 rounds of rage. Renaming Raging Healer (6017) means editing its
 * name fields and also the sentences given to gives, which repeat the name.
 */
export const rageProphetPowers: readonly PouvoirRow[] = [
  ...choices('Ext', [{ id: 6016, nom_EN: 'Rage Prophet Mystery', nom_FR: 'Mystère du prophète enragé' }]),
  ...features('Ext', [
    { id: 6014, nom_EN: 'Savage Seer', nom_FR: 'Voyant sauvage' },
    { id: 6018, nom_EN: 'Indomitable Caster', nom_FR: 'Incantateur indomptable' },
    { id: 6019, nom_EN: 'Ragecaster', nom_FR: 'Incantation enragée', ...attack },
    told('txtSorts', {
      id: 6022,
      nom_EN: 'Enduring Rage',
      nom_FR: 'Rage durable',
      resume_EN: 'As a free action, a spell slot prolongs your rage by 1 round for each of its levels.',
      resume_FR: 'Par une action libre, un emplacement de sort prolonge votre rage de 1 round par niveau.',
    }),
    told('txtSorts', {
      id: 6023,
      nom_EN: 'Raging Spellstrength',
      nom_FR: 'Force des sorts enragée',
      resume_EN: 'While raging, you can cast spells of personal range.',
      resume_FR: 'En rage, vous pouvez lancer des sorts de portée personnelle.',
    }),
  ]),
  ...features('Sur', [
    { id: 6015, nom_EN: 'Spirit Guide', nom_FR: 'Guide spirituel' },
    {
      id: 6017,
      nom_EN: 'Raging Healer',
      nom_FR: 'Guérisseur enragé',
      ...gives({
        txtSorts: [
          'Raging Healer - while raging, you can cast cure spells on yourself',
          'Guérisseur enragé - en rage, vous pouvez vous lancer des sorts de soins',
        ],
      }),
    },
    told('txtComb', {
      id: 6021,
      nom_EN: 'Spirit Guardian',
      nom_FR: 'Gardien spirituel',
      ...defence,
      resume_EN: 'For 1 round of rage, your weapons and armor have ghost touch for 1 round.',
      resume_FR: 'Contre 1 round de rage, vos armes et votre armure sont spectrales pendant 1 round.',
    }),
    { id: 6024, nom_EN: 'Spirit Warrior', nom_FR: 'Guerrier spirituel' },
  ]),
  ...effects(
    'Ext',
    [
      {
        id: 6020,
        nom_EN: 'Ragecaster',
        nom_FR: 'Incantation enragée',
        resume_EN: 'In a moment of clarity, your barbarian levels add to your caster level.',
        resume_FR: "Pendant un moment de lucidité, vos niveaux de barbare s'ajoutent à votre NLS.",
      },
    ],
    {
      type: 'activeDon',
    },
  ),
];
