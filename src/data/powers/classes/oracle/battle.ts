import type { PouvoirRow } from '../../../../model/pouvoir';
import { told } from '../../effects';
import { daily, features } from '../../features';
import { mystery } from './revelation-rows';

/** Revelations of the mystery of battle. */
export const battleRevelations: readonly PouvoirRow[] = [
  ...mystery(106, [
    told('txtComb', {
      id: 5043,
      nom_EN: 'Surprising Charge',
      nom_FR: 'Charge surprise',
      ...daily,
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You move up to your speed as an immediate action.',
      resume_FR: 'Vous vous déplacez à votre vitesse par une action immédiate.',
    }),
    told('txtComb', {
      id: 5044,
      nom_EN: 'Battlecry',
      nom_FR: 'Cri de guerre',
      ...daily,
      typ_ExtSurMag: 'Ext',
      resume_EN: 'Allies within 100 feet gain a morale bonus on attack rolls, skill checks and saves.',
      resume_FR:
        'Les alliés à 30 m ou moins gagnent un bonus de moral aux attaques, aux compétences et aux sauvegardes.',
    }),
    {
      id: 5045,
      nom_EN: 'Skill at Arms',
      nom_FR: 'Don pour les armes',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'Proficient with martial weapons and heavy armor.',
      resume_FR: 'Formé aux armes de guerre et aux armures lourdes.',
    },
    told('txtSorts', {
      id: 5046,
      nom_EN: 'Combat Healer',
      nom_FR: 'Guérisseur combattant',
      ...daily,
      niv_min_typ: 7,
      resume_EN: 'You cast a cure spell as a swift action, for two spell slots.',
      resume_FR: 'Vous lancez un sort de soins par une action rapide, contre deux emplacements de sorts.',
    }),
    told('txtJS', {
      id: 5047,
      nom_EN: 'Battlefield Clarity',
      nom_FR: 'Lucidité sur le champ de bataille',
      ...daily,
      typ_ExtSurMag: 'Ext',
      resume_EN:
        'You repeat at +4 (insight) a failed save against being blinded, deafened, frightened, panicked, paralyzed, shaken or stunned.',
      resume_FR:
        'Vous refaites à +4 (intuition) un jet raté qui vous rendrait aveugle, sourd, effrayé, paniqué, paralysé, secoué ou étourdi.',
    }),
    {
      id: 5048,
      nom_EN: 'Maneuver Mastery',
      nom_FR: 'Maître des manœuvres',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You excel in one combat maneuver.',
      resume_FR: 'Vous excellez dans une manœuvre offensive.',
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
    told('txtComb', {
      id: 5053,
      nom_EN: 'Final Revelation [Battle]',
      nom_FR: 'Révélation finale [Bataille]',
      domaine: 106,
      resume_EN:
        'You can move and make a full attack in one round. Your critical hits ignore DR, and you gain +4 (insight) to AC against the confirmation of others.',
      resume_FR:
        'Vous pouvez vous déplacer et attaquer à outrance dans le même round. Vos critiques ignorent la RD, et vous gagnez +4 (intuition) à la CA contre la confirmation de ceux des autres.',
    }),
  ]),
];
