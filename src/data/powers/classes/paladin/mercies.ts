import type { PouvoirRow } from '../../../../model/pouvoir';
import { powers } from '../../features';

/** What a paladin's lay on hands also cures: one mercy every third level, each kind from a level on. */
export const mercies: readonly PouvoirRow[] = [
  ...powers({ type: 'grace', typ_ExtSurMag: 'Sur', toujours_actif: true, niv_min_typ: 3 }, [
    {
      id: 3639,
      nom_EN: 'Fatigued',
      nom_FR: 'Fatigué',
      resume_EN: 'Lay on hands also ends fatigue.',
      resume_FR: "L'imposition des mains met aussi fin à la fatigue.",
    },
    {
      id: 3640,
      nom_EN: 'Sickened',
      nom_FR: 'Fiévreux',
      resume_EN: 'Lay on hands also cures the sickened condition.',
      resume_FR: "L'imposition des mains met aussi fin à l'état fiévreux.",
    },
    {
      id: 3641,
      nom_EN: 'Shaken',
      nom_FR: 'Secoué',
      resume_EN: 'Lay on hands also calms a shaken creature.',
      resume_FR: "L'imposition des mains apaise aussi une créature secouée.",
    },
  ]),
  ...powers({ type: 'grace', typ_ExtSurMag: 'Sur', toujours_actif: true, niv_min_typ: 6 }, [
    {
      id: 3642,
      nom_EN: 'Staggered',
      nom_FR: 'Chancelant',
      resume_EN: 'Lay on hands also steadies a staggered creature.',
      resume_FR: "L'imposition des mains remet aussi d'aplomb une créature chancelante.",
    },
    {
      id: 3643,
      nom_EN: 'Diseased',
      nom_FR: 'Malade',
      resume_EN: 'Lay on hands also removes diseases.',
      resume_FR: "L'imposition des mains guérit aussi les maladies.",
    },
    {
      id: 3644,
      nom_EN: 'Dazed',
      nom_FR: 'Hébété',
      resume_EN: 'Lay on hands also wakes a dazed creature.',
      resume_FR: "L'imposition des mains réveille aussi une créature hébétée.",
    },
  ]),
  ...powers({ type: 'grace', typ_ExtSurMag: 'Sur', toujours_actif: true, niv_min_typ: 9 }, [
    {
      id: 3645,
      nom_EN: 'Poisoned',
      nom_FR: 'Empoisonné',
      resume_EN: 'Lay on hands also neutralizes poison.',
      resume_FR: "L'imposition des mains neutralise aussi le poison.",
    },
    {
      id: 3646,
      nom_EN: 'Frightened',
      nom_FR: 'Effrayé',
      conditions: 'pou:3641,//',
      cond_EN: 'Mercy (shaken)',
      cond_FR: 'Grâce (secoué)',
      resume_EN: 'Lay on hands also calms a frightened creature.',
      resume_FR: "L'imposition des mains apaise aussi une créature effrayée.",
    },
    {
      id: 3647,
      nom_EN: 'Exhausted',
      nom_FR: 'Épuisé',
      conditions: 'pou:3639,//',
      cond_EN: 'Mercy (fatigued)',
      cond_FR: 'Grâce (fatigué)',
      resume_EN: 'Lay on hands also ends exhaustion.',
      resume_FR: "L'imposition des mains met aussi fin à l'épuisement.",
    },
    {
      id: 3648,
      nom_EN: 'Cursed',
      nom_FR: 'Maudit',
      resume_EN: 'Lay on hands also removes curses.',
      resume_FR: "L'imposition des mains lève aussi les malédictions.",
    },
    {
      id: 3649,
      nom_EN: 'Nauseated',
      nom_FR: 'Nauséeux',
      conditions: 'pou:3640,//',
      cond_EN: 'Mercy (sickened)',
      cond_FR: 'Grâce (fiévreux)',
      resume_EN: 'Lay on hands also ends nausea.',
      resume_FR: "L'imposition des mains met aussi fin à la nausée.",
    },
  ]),
  ...powers({ type: 'grace', typ_ExtSurMag: 'Sur', toujours_actif: true, niv_min_typ: 12 }, [
    {
      id: 3650,
      nom_EN: 'Deafened',
      nom_FR: 'Assourdi',
      resume_EN: 'Lay on hands also restores hearing.',
      resume_FR: "L'imposition des mains rend aussi l'ouïe.",
    },
    {
      id: 3651,
      nom_EN: 'Blinded',
      nom_FR: 'Aveuglé',
      resume_EN: 'Lay on hands also restores sight.',
      resume_FR: "L'imposition des mains rend aussi la vue.",
    },
    {
      id: 3652,
      nom_EN: 'Stunned',
      nom_FR: 'Étourdi',
      resume_EN: 'Lay on hands also rouses a stunned creature.',
      resume_FR: "L'imposition des mains ranime aussi une créature étourdie.",
    },
    {
      id: 3653,
      nom_EN: 'Paralyzed',
      nom_FR: 'Paralysé',
      resume_EN: 'Lay on hands also ends paralysis.',
      resume_FR: "L'imposition des mains met aussi fin à la paralysie.",
    },
  ]),
];
