import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { daily, namesake, powers } from '../features';
import { trained } from './trained';

function campaign(number: number) {
  return { type: 'trait', type_de_trait: `AP${number}`, toujours_actif: true };
}

/** Traits that tie characters to the start of a campaign. */
export const campaignTraits: readonly PouvoirRow[] = [
  ...powers(campaign(1), [
    {
      id: 6746,
      nom_EN: 'Eager Performer',
      nom_FR: 'Artiste enthousiaste',
      trait_choix: true,
      resume_EN: '+1 on checks with one Perform skill; you cast one enchantment as if one level higher.',
      resume_FR:
        "+1 aux tests d'une compétence de Représentation ; vous lancez un enchantement comme avec un niveau de plus.",
    },
    {
      id: 6748,
      nom_EN: 'Friends and Enemies',
      nom_FR: 'Amis et ennemis',
      resume_EN: 'A grateful friend gave you a horse and its tack.',
      resume_FR: 'Un ami reconnaissant vous a offert un cheval et son harnachement.',
    },
    {
      id: 6755,
      nom_EN: 'Student of Faith',
      nom_FR: 'Étudiant de la foi',
      resume_EN: 'You cast cure spells as if one level higher, and the energy you channel is harder to resist by 1.',
      resume_FR:
        'Vous lancez les sorts de soins comme avec un niveau de plus, et le DD de votre canalisation augmente de 1.',
    },
  ]),
  ...powers(campaign(2), [
    {
      id: 6761,
      nom_EN: 'Love Lost',
      nom_FR: 'Amour perdu',
      trait_choix: true,
      resume_EN: '+2 on checks with one Craft, Perform or Profession skill.',
      resume_FR: "+2 aux tests d'une compétence d'Artisanat, de Représentation ou de Profession.",
    },
  ]),
  ...powers(campaign(3), [
    {
      id: 6770,
      nom_EN: 'Looking for Work',
      nom_FR: "À la recherche d'un travail",
      trait_choix: true,
      resume_EN: '+1 on checks with one skill of your choice, a class skill for you.',
      resume_FR: "+1 aux tests d'une compétence de votre choix, compétence de classe pour vous.",
    },
  ]),
  ...powers(campaign(4), [
    {
      id: 6777,
      nom_EN: 'Finding Haleen',
      nom_FR: 'Retrouver Haleen',
      resume_EN: 'Each level in your first class brings one more hit point or skill point.',
      resume_FR: 'Chaque niveau dans votre première classe apporte un point de vie ou de compétence de plus.',
    },
    {
      id: 6778,
      nom_EN: 'Gnoll Killer',
      nom_FR: 'Tueur de gnolls',
      resume_EN: '+1 on attack and damage rolls against gnolls.',
      resume_FR: "+1 aux jets d'attaque et de dégâts contre les gnolls.",
    },
    {
      id: 6779,
      nom_EN: 'Missionary',
      nom_FR: 'Missionnaire',
      trait_choix: true,
      resume_EN: '+1 on checks with one skill of your choice, a class skill for you.',
      resume_FR: "+1 aux tests d'une compétence de votre choix, compétence de classe pour vous.",
    },
  ]),
  ...powers(campaign(5), [
    {
      id: 6785,
      nom_EN: 'Child of Infamy',
      nom_FR: "Enfant de l'infamie",
      resume_EN: 'You start with 300 more gold pieces.',
      resume_FR: "Vous commencez avec 300 pièces d'or de plus.",
    },
    {
      id: 6786,
      nom_EN: 'Conspiracy Hunter',
      nom_FR: 'Chasseur de conspirations',
      trait_choix: true,
      resume_EN: '+1 on checks with one skill of your choice, a class skill for you.',
      resume_FR: "+1 aux tests d'une compétence de votre choix, compétence de classe pour vous.",
    },
    {
      id: 6791,
      nom_EN: "The Pathfinder's Exile",
      nom_FR: "Exil de l'Éclaireur",
      resume_EN: 'You start with a wayfinder.',
      resume_FR: 'Vous commencez avec un guide magique.',
    },
  ]),
  ...powers(campaign(6), [
    {
      id: 6184,
      nom_EN: 'Brigand',
      nom_FR: 'Brigand',
      resume_EN: 'You start with 100 more gold pieces.',
      resume_FR: "Vous commencez avec 100 pièces d'or de plus.",
    },
    {
      id: 6185,
      nom_EN: 'Sword Scion',
      nom_FR: "Héritier de l'épée",
      resume_EN: 'You start with an heirloom sword; +1 on attack rolls with longswords and Aldori dueling swords.',
      resume_FR:
        "Vous commencez avec une épée de famille ; +1 aux jets d'attaque avec l'épée longue et l'épée de duel aldorie.",
    },
    {
      id: 6193,
      ...namesake('Pioneer', 'Pionnier', 'Climb', 'Escalade'),
      ...trained(1, 'escalade'),
      resume_EN: 'You start with a horse; +1 on Climb checks, a class skill for you.',
      resume_FR: "Vous commencez avec un cheval ; +1 aux tests d'Escalade, compétence de classe pour vous.",
    },
    {
      id: 6205,
      ...namesake('Pioneer', 'Pionnier', 'Handle Animal', 'Dressage'),
      ...trained(1, 'dressage'),
      resume_EN: 'You start with a horse; +1 on Handle Animal checks, a class skill for you.',
      resume_FR: 'Vous commencez avec un cheval ; +1 aux tests de Dressage, compétence de classe pour vous.',
    },
    {
      id: 6206,
      ...namesake('Pioneer', 'Pionnier', 'Knowledge (nature)', 'Connaissances (nature)'),
      ...trained(1, 'connaissances_nature'),
      resume_EN: 'You start with a horse; +1 on Knowledge (nature) checks, a class skill for you.',
      resume_FR:
        'Vous commencez avec un cheval ; +1 aux tests de Connaissances (nature), compétence de classe pour vous.',
    },
    {
      id: 6207,
      ...namesake('Pioneer', 'Pionnier', 'Ride', 'Équitation'),
      ...trained(1, 'equitation'),
      resume_EN: 'You start with a horse; +1 on Ride checks, a class skill for you.',
      resume_FR: "Vous commencez avec un cheval ; +1 aux tests d'Équitation, compétence de classe pour vous.",
    },
    {
      id: 6208,
      ...namesake('Pioneer', 'Pionnier', 'Survival', 'Survie'),
      ...trained(1, 'survie'),
      resume_EN: 'You start with a horse; +1 on Survival checks, a class skill for you.',
      resume_FR: 'Vous commencez avec un cheval ; +1 aux tests de Survie, compétence de classe pour vous.',
    },
    {
      id: 5662,
      ...namesake('Pioneer', 'Pionnier', 'Swim', 'Natation'),
      ...trained(1, 'natation'),
      resume_EN: 'You start with a horse; +1 on Swim checks, a class skill for you.',
      resume_FR: 'Vous commencez avec un cheval ; +1 aux tests de Natation, compétence de classe pour vous.',
    },
  ]),
  ...powers(campaign(7), [
    {
      id: 6808,
      nom_EN: 'Boarded in Mediogalti',
      nom_FR: 'Embarqué à Médiogalti',
      trait_choix: true,
      resume_EN: 'You start with a dose of poison, and one poison of your choice harms you less.',
      resume_FR: 'Vous commencez avec une dose de poison, et un poison de votre choix vous affecte moins.',
    },
    {
      id: 6813,
      nom_EN: 'Get the Cargo Through',
      nom_FR: 'Livrer la cargaison',
      resume_EN: 'You start with 300 more gold pieces.',
      resume_FR: "Vous commencez avec 300 pièces d'or de plus.",
    },
    {
      id: 6814,
      nom_EN: 'Jenivere Crew',
      nom_FR: 'Équipage du Jenivere',
      trait_choix: true,
      resume_EN: '+1 on checks with one skill of your choice, a class skill for you.',
      resume_FR: "+1 aux tests d'une compétence de votre choix, compétence de classe pour vous.",
    },
  ]),
  ...powers(campaign(8), [
    {
      id: 6822,
      nom_EN: 'Subject of Study',
      nom_FR: "Objet d'étude",
      trait_choix: true,
      resume_EN: 'You know how to hurt one kind of creature of your choice.',
      resume_FR: 'Vous savez comment blesser un type de créature de votre choix.',
    },
    {
      id: 6823,
      nom_EN: 'Inspired by Greatness',
      nom_FR: 'Glorieux modèle',
      trait_choix: true,
      resume_EN: 'You cast one spell of your choice as if one level higher.',
      resume_FR: 'Vous lancez un sort de votre choix comme avec un niveau de plus.',
    },
    {
      id: 6825,
      nom_EN: 'On the Payroll',
      nom_FR: 'Employé rémunéré',
      resume_EN: 'You start with 150 more gold pieces.',
      resume_FR: "Vous commencez avec 150 pièces d'or de plus.",
    },
    {
      id: 6826,
      nom_EN: "Teacher's Pet",
      nom_FR: 'Chouchou du professeur',
      trait_choix: true,
      resume_EN: '+1 on checks with one Knowledge skill, a class skill for you.',
      resume_FR: "+1 aux tests d'une compétence de Connaissances, compétence de classe pour vous.",
    },
  ]),
  ...powers(campaign(9), [
    told('txtComb', {
      id: 6830,
      nom_EN: 'Childhood Crush [Ameiko]',
      nom_FR: "Amour d'enfance [Ameiko]",
      ...daily,
      resume_EN: 'Once per day, the thought of Ameiko spurs you on.',
      resume_FR: "Une fois par jour, la pensée d'Ameiko vous donne des ailes.",
    }),
    told('txtComb', {
      id: 6832,
      nom_EN: 'Childhood Crush [Shalelu]',
      nom_FR: "Amour d'enfance [Shalelu]",
      ...daily,
      resume_EN: 'Once per day, the thought of Shalelu spurs you on.',
      resume_FR: 'Une fois par jour, la pensée de Shalelu vous donne des ailes.',
    }),
    {
      id: 6833,
      nom_EN: 'Foster Child',
      nom_FR: 'Enfant adoptif',
      trait_choix: true,
      resume_EN: '+1 on checks with one Knowledge skill, a class skill for you.',
      resume_FR: "+1 aux tests d'une compétence de Connaissances, compétence de classe pour vous.",
    },
    {
      id: 6837,
      nom_EN: 'Gentle Healer',
      nom_FR: 'Guérisseur attentionné',
      resume_EN: 'Your cure spells restore 2 more hit points.',
      resume_FR: 'Vos sorts de soins rendent 2 points de vie de plus.',
    },
  ]),
  ...powers(campaign(10), [
    {
      id: 4367,
      nom_EN: 'Dockside Brawler',
      nom_FR: 'Bagarreur des quais',
      resume_EN: '+1 damage with brass knuckles and improvised weapons.',
      resume_FR: '+1 aux dégâts avec un coup-de-poing américain ou une arme improvisée.',
    },
    {
      id: 6844,
      nom_EN: 'Dressed for Society',
      nom_FR: 'Habillé pour le monde',
      resume_EN: "You start with a noble's outfit.",
      resume_FR: 'Vous commencez avec une tenue de noble.',
    },
  ]),
  ...powers(campaign(11), [
    {
      id: 6850,
      nom_EN: 'Serpent Runner',
      nom_FR: 'Coureur du serpent',
      trait_choix: true,
      resume_EN: 'The check penalty of one kind of armor is reduced by 1.',
      resume_FR: "Le malus aux tests d'un type d'armure est réduit de 1.",
    },
    {
      id: 6855,
      nom_EN: 'Steady Main Hand',
      nom_FR: 'Main directrice assurée',
      resume_EN: 'When you fight with two weapons, the first one takes no penalty.',
      resume_FR: 'Quand vous combattez à deux armes, la première ne subit pas de malus.',
    },
  ]),
  ...powers(campaign(12), [
    {
      id: 6861,
      nom_EN: 'Northern Ancestry',
      nom_FR: 'Ascendance nordique',
      resume_EN: 'You speak one more language.',
      resume_FR: 'Vous parlez une langue de plus.',
    },
    {
      id: 6862,
      nom_EN: "Healer's Provisions",
      nom_FR: 'Provisions de guérisseur',
      resume_EN: 'You start with 1d4 potions of cure light wounds.',
      resume_FR: 'Vous commencez avec 1d4 potions de soins légers.',
    },
    {
      id: 6867,
      nom_EN: 'Many Roads Walked',
      nom_FR: 'Longue route',
      resume_EN: 'You speak one more language.',
      resume_FR: 'Vous parlez une langue de plus.',
    },
  ]),
  ...powers(campaign(13), [
    told('txtComp', {
      id: 6869,
      nom_EN: 'Chance Encounter',
      nom_FR: 'Rencontre fortuite',
      ...daily,
      resume_EN: 'Once per day, you can reroll a failed skill check.',
      resume_FR: 'Une fois par jour, vous relancez un test de compétence raté.',
    }),
    told('txtJS', {
      id: 6871,
      nom_EN: 'Exposed to Awfulness',
      nom_FR: "Exposé à l'horreur",
      ...daily,
      resume_EN: 'Once per day, you can reroll a failed save against a demon.',
      resume_FR: 'Une fois par jour, vous relancez un jet de sauvegarde raté contre un démon.',
    }),
    {
      id: 6874,
      nom_EN: 'Touched by Divinity',
      nom_FR: 'Élu divin',
      trait_choix: true,
      resume_EN: 'You can use the 1st-level spell of one domain once per day.',
      resume_FR: "Vous lancez une fois par jour le sort de niveau 1 d'un domaine.",
    },
  ]),
  ...powers(campaign(15), [
    {
      id: 6887,
      nom_EN: 'Local Ties [Disable Device]',
      nom_FR: 'Liens locaux [Sabotage]',
      resume_EN: '+1 on Disable Device checks.',
      resume_FR: '+1 aux tests de Sabotage.',
    },
    {
      id: 6893,
      nom_EN: 'Local Ties [Knowledge (engineering)]',
      nom_FR: 'Liens locaux [Connaissances (ingénierie)]',
      resume_EN: '+1 on Knowledge (engineering) checks.',
      resume_FR: '+1 aux tests de Connaissances (ingénierie).',
    },
    {
      id: 6891,
      nom_EN: 'Stargazer',
      nom_FR: 'Observateur des étoiles',
      resume_EN: '+1 on Knowledge (geography) checks; you know alien creatures and their weaknesses.',
      resume_FR: '+1 aux tests de Connaissances (géographie) ; vous connaissez les aliens et leurs faiblesses.',
    },
  ]),
  ...powers({ ...campaign(15), toujours_actif: false }, [
    {
      id: 6890,
      nom_EN: 'Skymetal Smith',
      nom_FR: 'Forgeron des métaux célestes',
      activation_utile: true,
      variable_a_entrer: 'skyM',
      resume_EN: 'Worked skymetal strengthens you against fear and strong emotions.',
      resume_FR: 'Le métal céleste que vous travaillez vous protège de la peur et des émotions fortes.',
    },
  ]),
  ...powers(campaign(16), [
    {
      id: 6895,
      ...namesake('Artifact Hunter', "Chasseur d'artefact", 'Knowledge (arcana)', 'Connaissances (mystères)'),
      ...trained(1, 'connaissances_mysteres'),
      resume_EN: 'You recognize artifacts, and +1 on Knowledge (arcana) checks, a class skill for you.',
      resume_FR:
        'Vous reconnaissez les artefacts, et +1 aux tests de Connaissances (mystères), compétence de classe pour vous.',
    },
    {
      id: 6905,
      ...namesake('Artifact Hunter', "Chasseur d'artefact", 'Knowledge (history)', 'Connaissances (histoire)'),
      ...trained(1, 'connaissances_histoire'),
      resume_EN: 'You recognize artifacts, and +1 on Knowledge (history) checks, a class skill for you.',
      resume_FR:
        'Vous reconnaissez les artefacts, et +1 aux tests de Connaissances (histoire), compétence de classe pour vous.',
    },
    {
      id: 6898,
      nom_EN: 'Giant-Blooded',
      nom_FR: 'Sang de géant',
      resume_EN: 'Weapons of the wrong size hamper you half as much.',
      resume_FR: 'Les armes qui ne sont pas à votre taille vous gênent deux fois moins.',
    },
    told('txtCA', {
      id: 6901,
      nom_EN: 'Roll With It',
      nom_FR: 'Encaisser le coup',
      ...daily,
      resume_EN: 'Once per day, twice for dwarves and gnomes, you roll with a blow.',
      resume_FR: "Une fois par jour, deux fois pour un nain ou un gnome, vous accompagnez un coup pour l'amortir.",
    }),
    {
      id: 6903,
      nom_EN: 'Nest Egg',
      nom_FR: 'Pécule',
      resume_EN: 'You start with more gold pieces: 126, or 230 if you are Small.',
      resume_FR: "Vous commencez avec plus de pièces d'or : 126, ou 230 si vous êtes de petite taille.",
    },
  ]),
];
