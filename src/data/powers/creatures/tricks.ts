/*
 * Builds the rows for two groups of tricks, the ones animals are taught and the ones hunters
 * learn, and joins them in one read-only list. Columns that a whole group has in common, such as
 * type and typ_ExtSurMag, go once into the first argument of powers, and the rows after it carry
 * what differs. Animal tricks have a name in two languages and no summary, while the hunters'
 * tricks add a summary in both. The list is built once, when the module first loads, so nothing in
 * it depends on a particular creature or on a later call.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { granting } from '../effects';
import { features, namesake, powers } from '../features';

/** What animals are taught. */
const animalTricks = powers({ type: 'tour', typ_ExtSurMag: 'Nat', toujours_actif: true }, [
  { id: 4719, nom_EN: 'Down', nom_FR: 'Arrêter' },
  { id: 4720, nom_EN: 'Attack', nom_FR: 'Attaquer' },
  { id: 4721, nom_EN: 'Seek', nom_FR: 'Chercher' },
  { id: 4722, nom_EN: 'Defend', nom_FR: 'Défendre' },
  { id: 4723, nom_EN: 'Guard', nom_FR: 'Garder' },
  { id: 4724, nom_EN: 'Perform', nom_FR: 'Jouer un numéro' },
  { id: 4725, nom_EN: 'Track', nom_FR: 'Pister' },
  { id: 4726, nom_EN: 'Fetch', nom_FR: 'Rapporter' },
  { id: 4727, nom_EN: 'Stay', nom_FR: 'Rester' },
  { id: 4728, nom_EN: 'Heel', nom_FR: 'Suivre' },
  { id: 4729, nom_EN: 'Work', nom_FR: 'Travailler' },
  { id: 4730, nom_EN: 'Come', nom_FR: 'Venir' },
]);

/** What rangers learn in place of spells, and the companions of some hunters. */
const huntersTricks = powers(
  { type: 'astuce du chasseur', typ_ExtSurMag: 'Ext', toujours_actif: true, ...granting('4692,') },
  [
    {
      id: 4666,
      nom_EN: "Sic 'Em",
      nom_FR: 'Attaque !',
      resume_EN: 'As a swift action, your companion attacks once in melee.',
      resume_FR: 'Par une action rapide, votre compagnon fait une attaque au corps à corps.',
    },
    {
      id: 4667,
      nom_EN: 'Distracting Attack',
      nom_FR: 'Attaque de diversion',
      resume_EN: 'A creature that you hit has -2 on its attack rolls for 1 round.',
      resume_FR: "Une créature touchée subit -2 aux jets d'attaque pendant 1 round.",
    },
    {
      id: 4668,
      nom_EN: 'Tangling Attack',
      nom_FR: 'Attaque enchevêtrante',
      resume_EN: 'A creature that you hit is entangled for 1 round.',
      resume_FR: 'Une créature touchée est enchevêtrée pendant 1 round.',
    },
    {
      id: 4669,
      nom_EN: 'Hateful Attack',
      nom_FR: 'Attaque haineuse',
      resume_EN: 'One attack against a favored enemy has twice its threat range.',
      resume_FR: 'Une attaque contre un ennemi juré a une zone de critique possible doublée.',
    },
    {
      id: 4670,
      nom_EN: 'Hobbling Attack',
      nom_FR: 'Attaque handicapante',
      resume_EN: 'A creature that you hit moves at half its land speed for 1d4 rounds.',
      resume_FR: 'Une créature touchée se déplace au sol à la moitié de sa vitesse pendant 1d4 rounds.',
    },
    {
      id: 4671,
      nom_EN: 'Aiding Attack',
      nom_FR: 'Attaque secourable',
      resume_EN: 'The next ally who attacks a creature that you hit has +2 on the attack roll.',
      resume_FR: "Le prochain allié qui attaque une créature touchée a +2 au jet d'attaque.",
    },
    {
      id: 4672,
      ...namesake('Heel', 'Au pied', 'hunter', 'chasseur'),
      resume_EN: 'When you move, your companion moves along and stays beside you.',
      resume_FR: 'Quand vous vous déplacez, votre compagnon vous suit et reste à vos côtés.',
    },
    {
      id: 4673,
      nom_EN: "Stag's Leap",
      nom_FR: 'Bond du cerf',
      resume_EN: 'You make a running jump without the run.',
      resume_FR: 'Vous sautez avec élan sans prendre votre élan.',
    },
    {
      id: 4674,
      nom_EN: 'Catfall',
      nom_FR: 'Chute du chat',
      resume_EN: 'The first 20 feet of a fall do no damage.',
      resume_FR: "Les 6 premiers mètres d'une chute ne causent aucun dégât.",
    },
    {
      id: 4675,
      nom_EN: "Ranger's Counsel",
      nom_FR: 'Conseil du rôdeur',
      resume_EN: 'Allies within 30 feet have +2 on checks of one skill that you have ranks in, for 1 round.',
      resume_FR: "Les alliés à 9 m ou moins ont +2 aux tests d'une compétence que vous maîtrisez, pendant 1 round.",
    },
    {
      id: 4676,
      nom_EN: 'Surprise Shift',
      nom_FR: 'Déplacement surprise',
      resume_EN: 'You move 5 feet as a swift action, without attacks of opportunity.',
      resume_FR: "Vous vous déplacez de 1,50 m par une action rapide, sans attaque d'opportunité.",
    },
    {
      id: 4677,
      nom_EN: 'Quick Climb',
      nom_FR: 'Escalade rapide',
      resume_EN: 'You climb at full speed without a penalty.',
      resume_FR: 'Vous escaladez à pleine vitesse sans malus.',
    },
    {
      id: 4678,
      nom_EN: 'Second Chance Strike',
      nom_FR: 'Frappe de la seconde chance',
      resume_EN: 'You roll again for a melee attack that missed, at -5.',
      resume_FR: 'Vous relancez une attaque au corps à corps ratée, à -5.',
    },
    {
      id: 4679,
      nom_EN: 'Rattling Strike',
      nom_FR: 'Frappe déstabilisante',
      resume_EN: 'A creature that you hit in melee is shaken for 1d4 rounds.',
      resume_FR: 'Une créature touchée au corps à corps est secouée pendant 1d4 rounds.',
    },
    {
      id: 4680,
      nom_EN: 'Upending Strike',
      nom_FR: 'Frappe renversante',
      resume_EN: 'You try to trip a creature that you hit in melee, as a free action.',
      resume_FR: 'Vous tentez un croc-en-jambe contre une créature touchée au corps à corps, par une action libre.',
    },
    {
      id: 4681,
      nom_EN: 'Vengeance Strike',
      nom_FR: 'Frappe vengeresse',
      resume_EN: 'You strike an adjacent enemy who has just hit one of your allies.',
      resume_FR: "Vous frappez un ennemi adjacent qui vient de toucher l'un de vos alliés.",
    },
    {
      id: 4682,
      nom_EN: 'Quick Swim',
      nom_FR: 'Nage rapide',
      resume_EN: 'You swim at full speed without a penalty.',
      resume_FR: 'Vous nagez à pleine vitesse sans malus.',
    },
    {
      id: 4683,
      nom_EN: 'Cunning Pantomime',
      nom_FR: 'Pantomime astucieuse',
      resume_EN: 'You make yourself understood by one creature whatever it speaks, for 10 minutes.',
      resume_FR: "Vous vous faites comprendre d'une créature quelle que soit sa langue, pendant 10 minutes.",
    },
    {
      id: 4684,
      nom_EN: 'Chameleon Step',
      nom_FR: 'Pas du caméléon',
      resume_EN: 'You move up to twice your speed, still unnoticed and without attacks of opportunity.',
      resume_FR: "Vous vous déplacez du double de votre vitesse, toujours discret et sans attaque d'opportunité.",
    },
    {
      id: 4685,
      nom_EN: 'Defensive Bow Stance',
      nom_FR: "Posture défensive de l'archer",
      resume_EN: 'For 1 round, your ranged attacks provoke no attacks of opportunity.',
      resume_FR: "Pendant 1 round, vos attaques à distance ne provoquent pas d'attaque d'opportunité.",
    },
    {
      id: 4686,
      nom_EN: 'Deft Stand',
      nom_FR: 'Redressement habile',
      resume_EN: 'You stand up without attacks of opportunity.',
      resume_FR: "Vous vous relevez sans attaque d'opportunité.",
    },
    {
      id: 4687,
      nom_EN: 'Skill Sage',
      nom_FR: 'Sage des compétences',
      resume_EN: 'You roll twice for a skill check and keep the better result.',
      resume_FR: 'Vous lancez deux fois le dé pour un test de compétence et gardez le meilleur résultat.',
    },
    {
      id: 4688,
      nom_EN: 'Uncanny Senses',
      nom_FR: 'Sens troublants',
      resume_EN: 'You have +10 on Perception checks for 1 round.',
      resume_FR: 'Vous avez +10 aux tests de Perception pendant 1 round.',
    },
    {
      id: 4689,
      nom_EN: 'Quick Healing',
      nom_FR: 'Soins rapides',
      resume_EN: 'You give first aid as a swift action, or a potion to someone unconscious as a move action.',
      resume_FR:
        'Vous donnez les premiers soins par une action rapide, ou une potion à un inconscient par une action de mouvement.',
    },
    {
      id: 4690,
      nom_EN: 'Bolster Companion',
      nom_FR: 'Soutien du compagnon',
      resume_EN: 'Your companion has +4 to its AC or CMD against an attack that would hit it.',
      resume_FR: 'Votre compagnon a +4 à la CA ou au DMD contre une attaque qui le toucherait.',
    },
    {
      id: 4691,
      nom_EN: 'Trick Shot',
      nom_FR: 'Tir astucieux',
      resume_EN: 'A ranged attack ignores concealment and cover, unless they are total.',
      resume_FR: "Une attaque à distance ignore le camouflage et l'abri, sauf s'ils sont totaux.",
    },
  ],
);

/**
 * The rows are not in id order: as written they run from 4719 to 4730, then from 4666 to 4691,
 * then 4746. Spreading drops no duplicates, so an id used twice would stay in the list twice. Rows
 * 4672 and 4746 write no nom_EN or nom_FR and rely on namesake for them; 4672 has the same English
 * name, Heel, as animal trick 4728. French summaries restate distances at 0.3 m to the foot, so 20
 * feet becomes 6 m and 5 feet becomes 1,50 m, and a changed distance has to be changed in both
 * languages.
 */
export const tricks: readonly PouvoirRow[] = [
  ...animalTricks,
  ...huntersTricks,
  ...features('Ext', [
    { id: 4746, ...namesake("Hunter's Tricks", 'Astuces du chasseur', 'companion', 'compagnon animal') },
  ]),
];
