/*
 * Describes the Rakshasa bloodline through one features call that receives the kind 'Sur' and the
 * common lignage for the whole list. Four of the six rows state a different kind in typ_ExtSurMag.
 * Numbers are mostly in the summaries; Outsider is the one row that passes a value to gives.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { daily, defence, features, manyADay } from '../features';

/**
 * Hide Aura and Borrowed Shape are plain rows without told, and without the daily or manyADay
 * markers, which fits summaries that say "always" and "at will". The arcana's bonus follows level,
 * so at level 8 the DC to identify a spell rises by 4. A new row without typ_ExtSurMag falls under
 * the list's 'Sur'.
 */
export const rakshasaPowers: readonly PouvoirRow[] = features(
  'Sur',
  [
    told('txtSorts', {
      id: 8590,
      nom_EN: 'Bloodline Arcana [Rakshasa]',
      nom_FR: 'Arcanes de lignage [Rakshasa]',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'Half your level adds to the DC to identify your spells.',
      resume_FR: "La moitié de votre niveau s'ajoute au DD pour identifier vos sorts.",
    }),
    told('txtComp', {
      id: 8591,
      nom_EN: 'Silver Tongue',
      nom_FR: "Langue d'argent",
      ...manyADay,
      resume_EN: 'As a swift action, you gain +5 on one Bluff check to lie.',
      resume_FR: 'Par une action rapide, vous gagnez +5 à un test de Bluff pour mentir.',
    }),
    told('txtComp', {
      id: 8592,
      nom_EN: 'Mind Reader',
      nom_FR: 'Lecteur de pensées',
      typ_ExtSurMag: 'Mag',
      ...daily,
      resume_EN: 'You read the thoughts of one creature for 1 round (Will negates).',
      resume_FR: "Vous lisez les pensées d'une créature pendant 1 round (Volonté annule).",
    }),
    {
      id: 8593,
      nom_EN: 'Hide Aura',
      nom_FR: 'Aura dissimulée',
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You are always under nondetection.',
      resume_FR: "Vous êtes toujours sous l'effet d'antidétection.",
    },
    {
      id: 8594,
      nom_EN: 'Borrowed Shape',
      nom_FR: "Forme d'emprunt",
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You cast alter self at will.',
      resume_FR: "Vous lancez modification d'apparence à volonté.",
    },
    told('txtJS', {
      id: 8595,
      nom_EN: 'Outsider',
      nom_FR: 'Extérieur',
      ...defence,
      ...gives({ RD_perforant: 10 }),
      resume_EN: 'Magic treats you as a native outsider, not as a humanoid.',
      resume_FR: 'La magie vous traite comme un extérieur natif, non comme un humanoïde.',
    }),
  ],
  { lignage: '98,' },
);
