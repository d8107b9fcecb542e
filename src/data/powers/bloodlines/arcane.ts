import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { choices, daily, features } from '../features';

export const arcanePowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    { id: 3360, nom_EN: 'Bloodline Arcana [Arcane]', nom_FR: 'Arcanes de lignage [Profane]', lignage: '95,' },
    { id: 3362, nom_EN: 'Metamagic Adept', nom_FR: 'Adepte de la métamagie', ...daily, lignage: '95,' },
    {
      id: 3364,
      nom_EN: 'Arcane Apotheosis',
      nom_FR: 'Apothéose arcanique',
      lignage: '95,',
      ...gives({
        txtSorts: [
          'Metamagic - no longer casting time; spell slots can power magic items',
          "Métamagie - temps d'incantation normal ; des emplacements de sorts peuvent alimenter les objets magiques",
        ],
      }),
    },
    { id: 3365, nom_EN: 'School Power [Abjuration]', nom_FR: 'École privilégiée [Abjuration]' },
    { id: 3366, nom_EN: 'School Power [Conjuration]', nom_FR: 'École privilégiée [Invocation]' },
    { id: 3367, nom_EN: 'School Power [Divination]', nom_FR: 'École privilégiée [Divination]' },
    { id: 3368, nom_EN: 'School Power [Enchantment]', nom_FR: 'École privilégiée [Enchantement]' },
    { id: 3369, nom_EN: 'School Power [Evocation]', nom_FR: 'École privilégiée [Évocation]' },
    { id: 3370, nom_EN: 'School Power [Illusion]', nom_FR: 'École privilégiée [Illusion]' },
    { id: 3371, nom_EN: 'School Power [Necromancy]', nom_FR: 'École privilégiée [Nécromancie]' },
    { id: 3372, nom_EN: 'School Power [Transmutation]', nom_FR: 'École privilégiée [Transmutation]' },
  ]),
  ...choices('Ext', [{ id: 3363, nom_EN: 'School Power', nom_FR: 'École privilégiée' }]),
];
