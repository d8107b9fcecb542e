import type { PouvoirRow } from '../../../../model/pouvoir';
import { asking, gives } from '../../effects';
import { attack, choices, defence, effects, features } from '../../features';

export const rageProphetPowers: readonly PouvoirRow[] = [
  ...choices('Ext', [{ id: 6016, nom_EN: 'Rage Prophet Mystery', nom_FR: 'Mystère du prophète enragé' }]),
  ...features('Ext', [
    { id: 6014, nom_EN: 'Savage Seer', nom_FR: 'Voyant sauvage' },
    { id: 6018, nom_EN: 'Indomitable Caster', nom_FR: 'Incantateur indomptable' },
    { id: 6019, nom_EN: 'Ragecaster', nom_FR: 'Incantation enragée', ...attack },
    { id: 6022, nom_EN: 'Enduring Rage', nom_FR: 'Rage durable' },
    { id: 6023, nom_EN: 'Raging Spellstrength', nom_FR: 'Force des sorts enragée' },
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
    { id: 6021, nom_EN: 'Spirit Guardian', nom_FR: 'Gardien spirituel', ...defence },
    { id: 6024, nom_EN: 'Spirit Warrior', nom_FR: 'Guerrier spirituel' },
  ]),
  ...effects('Ext', [{ id: 6020, nom_EN: 'Ragecaster', nom_FR: 'Incantation enragée', ...asking('tout') }], {
    type: 'activeDon',
  }),
];
