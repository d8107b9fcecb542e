import type { PouvoirRow } from '../../../../model/pouvoir';
import { daily, features } from '../../features';
import { mystery } from './revelation-rows';

/** Revelations of the mystery of battle. */
export const battleRevelations: readonly PouvoirRow[] = [
  ...mystery(106, [
    {
      id: 5043,
      nom_EN: 'Surprising Charge',
      nom_FR: 'Charge surprenante',
      ...daily,
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You can move as an immediate action.',
      resume_FR: 'Vous pouvez vous déplacer par une action immédiate.',
    },
    {
      id: 5044,
      nom_EN: 'Battlecry',
      nom_FR: 'Cri de guerre',
      ...daily,
      typ_ExtSurMag: 'Ext',
      resume_EN: 'Your battlecry spurs your allies on.',
      resume_FR: 'Votre cri de guerre encourage vos alliés.',
    },
    {
      id: 5045,
      nom_EN: 'Skill at Arms',
      nom_FR: 'Maniement des armes',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'Proficient with martial weapons and heavy armor.',
      resume_FR: 'Formé aux armes de guerre et aux armures lourdes.',
    },
    {
      id: 5046,
      nom_EN: 'Combat Healer',
      nom_FR: 'Guérisseur de combat',
      ...daily,
      niv_min_typ: 7,
      resume_EN: 'You can cast a cure spell as a swift action.',
      resume_FR: 'Vous lancez un sort de soins par une action rapide.',
    },
    {
      id: 5047,
      nom_EN: 'Battlefield Clarity',
      nom_FR: 'Lucidité au combat',
      ...daily,
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You can reroll a save against fear, blindness and the like.',
      resume_FR: 'Vous pouvez relancer un jet contre la peur, la cécité et leurs semblables.',
    },
    {
      id: 5048,
      nom_EN: 'Maneuver Mastery',
      nom_FR: 'Maîtrise des manœuvres',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You excel in one combat maneuver.',
      resume_FR: 'Vous excellez dans une manœuvre de combat.',
    },
    {
      id: 5049,
      nom_EN: 'Weapon Mastery',
      nom_FR: 'Maîtrise des armes',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You master one weapon.',
      resume_FR: 'Vous maîtrisez une arme.',
    },
    {
      id: 5050,
      nom_EN: 'Iron Skin',
      nom_FR: 'Peau de fer',
      ...daily,
      niv_min_typ: 11,
      typ_ExtSurMag: 'Mag',
      resume_EN: 'Once per day, your skin turns to iron.',
      resume_FR: 'Une fois par jour, votre peau devient de fer.',
    },
    {
      id: 5051,
      nom_EN: 'Resiliency',
      nom_FR: 'Résilience',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You keep fighting below 0 hit points.',
      resume_FR: 'Vous combattez encore sous 0 point de vie.',
    },
    {
      id: 5052,
      nom_EN: 'War Sight',
      nom_FR: 'Vision de guerre',
      resume_EN: 'You roll initiative twice and keep the better result.',
      resume_FR: "Vous lancez deux fois l'initiative et gardez le meilleur résultat.",
    },
  ]),
  ...features('Ext', [
    { id: 5053, nom_EN: 'Final Revelation [Battle]', nom_FR: 'Révélation finale [Bataille]', domaine: 106 },
  ]),
];
