/*
 * Lists the powers of the accursed bloodline in a single features call, whose result is the
 * exported array. The group is 'Sur', and rows of another kind name it themselves in
 * typ_ExtSurMag. Rows passed through told carry a summary in both languages, and the first
 * argument names the text field concerned.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, defence, features, manyADay } from '../features';

/**
 * Rows 8580 and 8582 are 'Ext' and 8584 is 'Mag'. Distances are written out in each language at 3
 * m for 10 feet, so 30 feet becomes 9 m and 60 feet 18 m: change both together.
 */
export const accursedPowers: readonly PouvoirRow[] = features(
  'Sur',
  [
    told('txtSorts', {
      id: 8580,
      nom_EN: 'Bloodline Arcana [Accursed]',
      nom_FR: 'Arcanes de lignage [Maudit]',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You count as a hag in a coven, and can aid another of it to give +1 caster level for 1 round.',
      resume_FR:
        'Vous comptez comme une guenaude dans un cercle, et pouvez en aider un membre pour lui donner +1 au NLS pendant 1 round.',
    }),
    told('txtComb', {
      id: 8581,
      nom_EN: 'Horrific Visage',
      nom_FR: 'Visage horrible',
      ...attack,
      ...manyADay,
      resume_EN: 'A creature within 30 feet is shaken (Will negates).',
      resume_FR: 'Une créature à 9 m ou moins est secouée (Volonté annule).',
    }),
    { id: 8582, nom_EN: 'Wretched Endurance', nom_FR: 'Endurance misérable', typ_ExtSurMag: 'Ext', ...defence },
    told('txtComb', {
      id: 8583,
      nom_EN: 'Dread Gaze',
      nom_FR: 'Regard terrible',
      ...attack,
      ...daily,
      resume_EN: 'A creature within 60 feet is staggered (Will negates).',
      resume_FR: 'Une créature à 18 m ou moins est chancelante (Volonté annule).',
    }),
    {
      id: 8584,
      nom_EN: 'Dream Walking',
      nom_FR: 'Marche dans les rêves',
      typ_ExtSurMag: 'Mag',
      resume_EN: 'Once per day, you cast ethereal jaunt.',
      resume_FR: 'Une fois par jour, vous lancez forme éthérée.',
    },
    { id: 8585, nom_EN: 'Fearsome Survival', nom_FR: 'Survie effroyable', ...defence, ...gives({ RD_ferfroid: 10 }) },
  ],
  { lignage: '91,' },
);
