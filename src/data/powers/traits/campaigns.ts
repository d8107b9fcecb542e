/*
 * Lists character traits grouped by campaign, each group pairing a small set of common fields with
 * its rows through powers. A row may hold just names and a summary, or spread in helper results:
 * gives for bonuses and texts, trained for skills, daily for uses per day, namesake where several
 * rows share a name. Some daily rows are wrapped whole in told, which is passed the name of a text
 * field. Rows marked trait_choix have a summary that leaves something open, such as a skill, a
 * spell, a poison or a domain. Everything is evaluated once, on load, into one flat list.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { skillIds } from '../../../model/tables/skills-list';
import { gives, told } from '../effects';
import { daily, namesake, powers } from '../features';
import { trained } from './trained';

/**
 * Gives the fields shared by one campaign's traits, ready to be the first argument of powers. Each
 * call returns a new object, which lets campaign 15 be used twice: once as it is, and once spread
 * into a copy with toujours_actif: false for Skymetal Smith. That trait sits in its own group
 * because it is switched on by activation_utile and needs a value entered under 'skyM', unlike its
 * neighbours. In that copy the override has to follow the spread; written before it, the true from
 * here would win. The numbers used below run from 1 to 17 without 14.
 */
function campaign(number: number) {
  // The number goes into the label as it is, without padding or a range check: 1 gives 'AP1' and
  // 15 gives 'AP15'. Compared as text, 'AP10' comes before 'AP2', so sorting by this label does
  // not follow the campaign numbers. Ids give no order either: 5662 comes after 6208, and 6891
  // after 6893. Keep ids as they are when rows are moved, and treat the label as the mark of the
  // group. A trait belongs to a campaign through the call that its row stands under, so moving a
  // row to another group changes its label.
  return { type: 'trait', type_de_trait: `AP${number}`, toujours_actif: true };
}

/**
 * Serves the two Artifact Hunter rows, 6895 and 6905, which give the same bonuses and differ in
 * the class skill that the player gains. Each row passes the id of its skill from skillIds, and
 * passes the same skill by name to namesake, so the two must be changed together or the title
 * would promise another skill than the one granted. The result is spread into the row before the
 * summaries, which are written by hand for each variant because they name the class skill. A
 * change to the bonus here reaches both rows, but their summaries must then be edited too.
 */
function artifactHunter(classSkill: number) {
  // The bonus on Use Magic Device is a number because it applies to every check, while the one on
  // Spellcraft is a text because it holds just for identifying magic items; as a number it would
  // raise all Spellcraft checks. comp_de_classe is a string of skill ids, each followed by a
  // comma, even when there is one: an argument of 19 gives '19,', the form that row 6861 writes
  // out, and Diva in Training lists nine ids from '54,' to '62,'. Keep the final comma so that the
  // value has the same form as in the other rows.
  return gives({
    utilisation_dobjets_magiques_tra: 1,
    comp_de_classe: `${classSkill},`,
    txtComp: [
      'Spellcraft - +1 (trait) to identify magic items',
      'Art de la magie - +1 (trait) pour identifier des objets magiques',
    ],
  });
}

/** Traits that tie characters to the start of a campaign. */
export const campaignTraits: readonly PouvoirRow[] = [
  ...powers(campaign(1), [
    {
      id: 6746,
      nom_EN: 'Eager Performer',
      nom_FR: 'Artiste enthousiaste',
      trait_choix: true,
      resume_EN: '+1 on checks with one Perform skill; one enchantment of yours is harder to resist by 1.',
      resume_FR: "+1 aux tests d'une compétence de Représentation ; le DD d'un de vos enchantements augmente de 1.",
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
      ...gives({ representation_scene_tra: 1, comp_de_classe: '54,' }),
      resume_EN: 'You start with 300 more gold pieces; +1 on Perform (act) checks, a class skill for you.',
      resume_FR:
        "Vous commencez avec 300 pièces d'or de plus ; +1 aux tests de Représentation (scène), compétence de classe pour vous.",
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
      ...gives({
        txtComp: [
          'Bluff, Diplomacy, Intimidate, Sense Motive - +1 (trait) with brigands and thieves',
          'Bluff, Diplomatie, Intimidation, Psychologie - +1 (trait) avec les brigands et les voleurs',
        ],
      }),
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
      ...gives({ escalade_tra: 1 }),
      resume_EN: 'You start with a horse; +1 on Climb checks.',
      resume_FR: "Vous commencez avec un cheval ; +1 aux tests d'Escalade.",
    },
    {
      id: 6205,
      ...namesake('Pioneer', 'Pionnier', 'Handle Animal', 'Dressage'),
      ...gives({ dressage_tra: 1 }),
      resume_EN: 'You start with a horse; +1 on Handle Animal checks.',
      resume_FR: 'Vous commencez avec un cheval ; +1 aux tests de Dressage.',
    },
    {
      id: 6206,
      ...namesake('Pioneer', 'Pionnier', 'Knowledge (nature)', 'Connaissances (nature)'),
      ...gives({ connaissances_nature_tra: 1 }),
      resume_EN: 'You start with a horse; +1 on Knowledge (nature) checks.',
      resume_FR: 'Vous commencez avec un cheval ; +1 aux tests de Connaissances (nature).',
    },
    {
      id: 6207,
      ...namesake('Pioneer', 'Pionnier', 'Ride', 'Équitation'),
      ...gives({ equitation_tra: 1 }),
      resume_EN: 'You start with a horse; +1 on Ride checks.',
      resume_FR: "Vous commencez avec un cheval ; +1 aux tests d'Équitation.",
    },
    {
      id: 6208,
      ...namesake('Pioneer', 'Pionnier', 'Survival', 'Survie'),
      ...gives({ survie_tra: 1 }),
      resume_EN: 'You start with a horse; +1 on Survival checks.',
      resume_FR: 'Vous commencez avec un cheval ; +1 aux tests de Survie.',
    },
    {
      id: 5662,
      ...namesake('Pioneer', 'Pionnier', 'Swim', 'Natation'),
      ...gives({ natation_tra: 1 }),
      resume_EN: 'You start with a horse; +1 on Swim checks.',
      resume_FR: 'Vous commencez avec un cheval ; +1 aux tests de Natation.',
    },
  ]),
  ...powers(campaign(7), [
    {
      id: 6808,
      nom_EN: 'Boarded in Mediogalti',
      nom_FR: 'Embarqué à Médiogalti',
      trait_choix: true,
      resume_EN: 'You start with a dose of poison; +2 on saves against poison, and immunity to one of your choice.',
      resume_FR:
        'Vous commencez avec une dose de poison ; +2 aux JS contre le poison, et immunité contre un poison de votre choix.',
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
      resume_EN: '+1 damage against one kind of creature of your choice.',
      resume_FR: '+1 aux dégâts contre un type de créature de votre choix.',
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
    told('txtJS', {
      id: 6830,
      nom_EN: 'Childhood Crush [Ameiko]',
      nom_FR: "Amour d'enfance [Ameiko]",
      ...daily,
      resume_EN:
        'Once per day, a DC 15 Charisma check with Ameiko gives +1 on saves for the day; +1 on attacks against foes that threaten her.',
      resume_FR:
        "Une fois par jour, un test de Charisme DD 15 auprès d'Ameiko donne +1 aux JS pour la journée ; +1 à l'attaque contre les ennemis qui la menacent.",
    }),
    told('txtJS', {
      id: 6832,
      nom_EN: 'Childhood Crush [Shalelu]',
      nom_FR: "Amour d'enfance [Shalelu]",
      ...daily,
      resume_EN:
        'Once per day, a DC 15 Charisma check with Shalelu gives +1 on saves for the day; +1 on attacks against foes that threaten her.',
      resume_FR:
        "Une fois par jour, un test de Charisme DD 15 auprès de Shalelu donne +1 aux JS pour la journée ; +1 à l'attaque contre les ennemis qui la menacent.",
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
  ]),
  ...powers(campaign(11), [
    {
      id: 6844,
      nom_EN: 'Alabaster Outcast',
      nom_FR: "Paria d'albâtre",
      ...gives({
        txtComp: ['Diplomacy, Intimidate - +1 (trait) in Magnimar', 'Diplomatie, Intimidation - +1 (trait) à Magnimar'],
      }),
      resume_EN: "You start with a noble's outfit; +1 on Diplomacy and Intimidate checks in Magnimar.",
      resume_FR: "Vous commencez avec une tenue de noble ; +1 aux tests de Diplomatie et d'Intimidation à Magnimar.",
    },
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
      nom_EN: 'Failed Winter Witch Apprentice',
      nom_FR: "Apprenti raté d'une sorcière de l'hiver",
      ...gives({
        comp_de_classe: '19,',
        txtComp: [
          'Knowledge (arcana), Spellcraft - +1 (trait) on cold spells and effects',
          'Connaissances (mystères), Art de la magie - +1 (trait) sur les sorts et effets de froid',
        ],
      }),
      resume_EN:
        'You speak one more language; +1 on Knowledge (arcana) and Spellcraft checks about cold. Spellcraft is a class skill for you.',
      resume_FR:
        "Vous parlez une langue de plus ; +1 aux tests de Connaissances (mystères) et d'Art de la magie sur le froid. Art de la magie est une compétence de classe pour vous.",
    },
    {
      id: 6862,
      nom_EN: 'Vigilante Witch Hunter',
      nom_FR: 'Chasseur de sorcières',
      ...trained(1, 'psychologie'),
      resume_EN: 'You start with 1d4 potions of cure light wounds; +1 on Sense Motive checks, a class skill for you.',
      resume_FR:
        'Vous commencez avec 1d4 potions de soins légers ; +1 aux tests de Psychologie, compétence de classe pour vous.',
    },
    {
      id: 6867,
      nom_EN: 'Restless Wayfarer',
      nom_FR: 'Voyageur infatigable',
      ...trained(1, 'connaissances_geographie', 'connaissances_folklore_local'),
      resume_EN:
        'You speak one more language; +1 on Knowledge (geography) and Knowledge (local) checks, the first a class skill for you.',
      resume_FR:
        'Vous parlez une langue de plus ; +1 aux tests de Connaissances (géographie) et (folklore local), la première étant pour vous une compétence de classe.',
    },
  ]),
  ...powers(campaign(13), [
    told('txtComp', {
      id: 6869,
      nom_EN: 'Chance Encounter',
      nom_FR: 'Rencontre fortuite',
      ...daily,
      resume_EN:
        'Once per day, you can reroll a failed check of Acrobatics, Bluff, Disguise, Sleight of Hand or Stealth.',
      resume_FR:
        "Une fois par jour, vous relancez un test raté d'Acrobaties, de Bluff, de Déguisement, d'Escamotage ou de Discrétion.",
    }),
    told('txtJS', {
      id: 6871,
      nom_EN: 'Exposed to Awfulness',
      nom_FR: "Exposé à l'horreur",
      ...daily,
      resume_EN:
        'Once per day, you can reroll a failed save against the effect of a demon that would kill or disable you.',
      resume_FR:
        "Une fois par jour, vous relancez un jet de sauvegarde raté contre l'effet d'un démon qui vous tuerait ou vous mettrait hors d'état d'agir.",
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
      ...gives({ comp_de_classe: '6,' }),
      resume_EN: '+1 on Disable Device checks, a class skill for you.',
      resume_FR: '+1 aux tests de Sabotage, compétence de classe pour vous.',
    },
    {
      id: 6893,
      nom_EN: 'Local Ties [Knowledge (engineering)]',
      nom_FR: 'Liens locaux [Connaissances (ingénierie)]',
      ...gives({ comp_de_classe: '22,' }),
      resume_EN: '+1 on Knowledge (engineering) checks, a class skill for you.',
      resume_FR: '+1 aux tests de Connaissances (ingénierie), compétence de classe pour vous.',
    },
    {
      id: 6891,
      nom_EN: 'Stargazer',
      nom_FR: 'Observateur des étoiles',
      ...gives({ comp_de_classe: '23,' }),
      resume_EN:
        '+1 on Knowledge (geography) checks, a class skill for you; you know alien creatures and their weaknesses.',
      resume_FR:
        '+1 aux tests de Connaissances (géographie), compétence de classe pour vous ; vous connaissez les aliens et leurs faiblesses.',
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
      ...namesake('Artifact Hunter', "Chasseur d'artefact", 'Spellcraft', 'Art de la magie'),
      ...artifactHunter(skillIds.art_de_la_magie),
      resume_EN:
        'You recognize artifacts; +1 on Use Magic Device checks and on Spellcraft to identify magic items. Spellcraft is a class skill for you.',
      resume_FR:
        "Vous reconnaissez les artefacts ; +1 aux tests d'Utilisation d'objets magiques, et d'Art de la magie pour identifier des objets magiques. Art de la magie est une compétence de classe pour vous.",
    },
    {
      id: 6905,
      ...namesake('Artifact Hunter', "Chasseur d'artefact", 'Use Magic Device', "Utilisation d'objets magiques"),
      ...artifactHunter(skillIds.utilisation_dobjets_magiques),
      resume_EN:
        'You recognize artifacts; +1 on Spellcraft to identify magic items and on Use Magic Device checks, a class skill for you.',
      resume_FR:
        "Vous reconnaissez les artefacts ; +1 aux tests d'Art de la magie pour identifier des objets magiques et d'Utilisation d'objets magiques, compétence de classe pour vous.",
    },
    {
      id: 6898,
      nom_EN: 'Giant-Blooded',
      nom_FR: 'Sang de géant',
      resume_EN: 'Weapons of the wrong size hamper you half as much.',
      resume_FR: 'Les armes qui ne sont pas à votre taille vous gênent deux fois moins.',
    },
    {
      id: 6901,
      nom_EN: 'Roll With It',
      nom_FR: 'Encaisser le coup',
      ...gives({
        JS_Ref_tra: 1,
        txtCA: [
          'Roll With It - once per day, twice for dwarves and gnomes, you roll with a blow',
          "Encaisser le coup - une fois par jour, deux fois pour un nain ou un gnome, vous accompagnez un coup pour l'amortir",
        ],
      }),
      ...daily,
      resume_EN: '+1 on Reflex saves. Once per day, twice for dwarves and gnomes, you roll with a blow.',
      resume_FR:
        "+1 aux jets de Réflexes. Une fois par jour, deux fois pour un nain ou un gnome, vous accompagnez un coup pour l'amortir.",
    },
    {
      id: 6903,
      nom_EN: 'Nest Egg',
      nom_FR: 'Pécule',
      resume_EN: 'You start with more gold pieces: 126, or 230 if you are Small.',
      resume_FR: "Vous commencez avec plus de pièces d'or : 126, ou 230 si vous êtes de petite taille.",
    },
  ]),
  ...powers(campaign(17), [
    {
      id: 7818,
      nom_EN: 'Child of Kintargo',
      nom_FR: 'Enfant de Kintargo',
      ...trained(1, 'connaissances_noblesse'),
      resume_EN: "You start with a noble's outfit; +1 on Knowledge (nobility) checks, a class skill for you.",
      resume_FR:
        'Vous commencez avec une tenue de noble ; +1 aux tests de Connaissances (noblesse), compétence de classe pour vous.',
    },
    {
      id: 7819,
      nom_EN: 'Diva in Training',
      nom_FR: 'Apprentie diva',
      ...gives({
        comp_de_classe: '54,55,56,57,58,59,60,61,62,',
        txtSorts: ['Language-dependent spells - +1 DC', 'Sorts dépendant du langage - +1 au DD'],
      }),
      trait_choix: true,
      resume_EN:
        '+1 on checks with one Perform skill of your choice; all of them are class skills for you. Your language-dependent spells are harder to resist by 1.',
      resume_FR:
        "+1 aux tests d'une compétence de Représentation de votre choix ; toutes sont pour vous des compétences de classe. Le DD de vos sorts dépendant du langage augmente de 1.",
    },
  ]),
];
