/*
 * Lists the powers of the arcane bloodline, where one of them is a choice among the eight schools
 * of magic. The bloodline's own features, 3360, 3362 and 3364, carry its code in lignage. The
 * choice, 3363, goes through choices instead of features, and each possible outcome is a separate
 * power, 3365 to 3372. Those nine rows have no lignage.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { choices, daily, features } from '../features';

/**
 * The eight school rows follow the English alphabet and share one summary, so a change to its
 * wording has to be made in all eight, and in the general form of 3363. With the school chosen, a
 * spell whose DC would be 16 has DC 18. Take care with the French names: Conjuration is
 * 'Invocation', while Evocation is 'Évocation'. Text reaches a row in two ways: 3360 and 3362 pass
 * their summaries through told, and 3364 gives txtSorts directly as a pair, English first.
 */
export const arcanePowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    told('txtSorts', {
      id: 3360,
      nom_EN: 'Bloodline Arcana [Arcane]',
      nom_FR: 'Arcanes de lignage [Profane]',
      lignage: '95,',
      resume_EN: 'A spell that metamagic raises by a level or more gains +1 DC.',
      resume_FR: "Un sort que la métamagie élève d'au moins un niveau gagne +1 au DD.",
    }),
    told('txtSorts', {
      id: 3362,
      nom_EN: 'Metamagic Adept',
      nom_FR: 'Adepte de la métamagie',
      ...daily,
      lignage: '95,',
      resume_EN: 'You add a metamagic feat to a spell without a longer casting time.',
      resume_FR: 'Vous ajoutez un don de métamagie à un sort sans allonger son incantation.',
    }),
    {
      id: 3364,
      nom_EN: 'Arcane Apotheosis',
      nom_FR: 'Apothéose magique',
      lignage: '95,',
      ...gives({
        txtSorts: [
          'Metamagic - no longer casting time; spell slots can power magic items',
          "Métamagie - temps d'incantation normal ; des emplacements de sorts peuvent alimenter les objets magiques",
        ],
      }),
    },
    {
      id: 3365,
      nom_EN: 'School Power [Abjuration]',
      nom_FR: 'École privilégiée [Abjuration]',
      resume_EN: 'Your spells of this school gain +2 DC.',
      resume_FR: 'Vos sorts de cette école gagnent +2 au DD.',
    },
    {
      id: 3366,
      nom_EN: 'School Power [Conjuration]',
      nom_FR: 'École privilégiée [Invocation]',
      resume_EN: 'Your spells of this school gain +2 DC.',
      resume_FR: 'Vos sorts de cette école gagnent +2 au DD.',
    },
    {
      id: 3367,
      nom_EN: 'School Power [Divination]',
      nom_FR: 'École privilégiée [Divination]',
      resume_EN: 'Your spells of this school gain +2 DC.',
      resume_FR: 'Vos sorts de cette école gagnent +2 au DD.',
    },
    {
      id: 3368,
      nom_EN: 'School Power [Enchantment]',
      nom_FR: 'École privilégiée [Enchantement]',
      resume_EN: 'Your spells of this school gain +2 DC.',
      resume_FR: 'Vos sorts de cette école gagnent +2 au DD.',
    },
    {
      id: 3369,
      nom_EN: 'School Power [Evocation]',
      nom_FR: 'École privilégiée [Évocation]',
      resume_EN: 'Your spells of this school gain +2 DC.',
      resume_FR: 'Vos sorts de cette école gagnent +2 au DD.',
    },
    {
      id: 3370,
      nom_EN: 'School Power [Illusion]',
      nom_FR: 'École privilégiée [Illusion]',
      resume_EN: 'Your spells of this school gain +2 DC.',
      resume_FR: 'Vos sorts de cette école gagnent +2 au DD.',
    },
    {
      id: 3371,
      nom_EN: 'School Power [Necromancy]',
      nom_FR: 'École privilégiée [Nécromancie]',
      resume_EN: 'Your spells of this school gain +2 DC.',
      resume_FR: 'Vos sorts de cette école gagnent +2 au DD.',
    },
    {
      id: 3372,
      nom_EN: 'School Power [Transmutation]',
      nom_FR: 'École privilégiée [Transmutation]',
      resume_EN: 'Your spells of this school gain +2 DC.',
      resume_FR: 'Vos sorts de cette école gagnent +2 au DD.',
    },
  ]),
  ...choices('Ext', [
    {
      id: 3363,
      nom_EN: 'School Power',
      nom_FR: 'École privilégiée',
      resume_EN: '+2 to the DC of your spells of one school.',
      resume_FR: "+2 au DD de vos sorts d'une école.",
    },
  ]),
];
