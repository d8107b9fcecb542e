/*
 * Describes the battle herald's powers from both sides: the commands that the herald can give, and
 * the effects that someone under a command switches on. The commands hang on the choice row 5958,
 * which the shared fields of the powers group name by id. The effect rows at the end repeat eight
 * of the command names under ids of their own and ask for the herald's bonus, since the one who
 * receives it may be another character. Changing what such a command does therefore touches two
 * rows, for example 5951 and 8515 for Stand Firm.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, granting, told } from '../../effects';
import { choices, daily, effects, features, namesake, powers } from '../../features';

/**
 * Row 5958 is the choice and row 5943 the daily feature; both are called Inspiring Command, hence
 * the class names passed to namesake. Renumbering 5958 means changing '5958,' in the powers group
 * too, or the commands point to the wrong row. In the effects, gives names the statistics that
 * take the bonus: with 3 entered in var, Stand Firm concerns DMD_aut and JS_Vig_comp by 3. Bonuses
 * tied to a situation stay in the summary: 5962 (flanking) and 5969 (aiding) name no statistic,
 * and 5967 names only BMO_aut, leaving critical hits and AC to the text.
 */
export const battleHeraldPowers: readonly PouvoirRow[] = [
  ...choices('Ext', [
    {
      id: 5958,
      ...namesake('Inspiring Command', 'Ordre exaltant', 'battle herald', 'héraut de guerre'),
    },
  ]),
  ...features('Ext', [
    { id: 5943, nom_EN: 'Inspiring Command', nom_FR: 'Ordre exaltant', ...daily },
    { id: 5971, nom_EN: 'Improved Leadership', nom_FR: 'Prestige supérieur' },
    { id: 5972, nom_EN: 'Voice of Authority', nom_FR: "Voix de l'autorité" },
    told('txtComp', {
      id: 5973,
      nom_EN: 'Easy March',
      nom_FR: 'Marche facile',
      ...daily,
      resume_EN: 'Allies within 60 feet hustle or force march without harm.',
      resume_FR: 'Les alliés à 18 m ou moins pressent le pas ou font une marche forcée sans dommage.',
    }),
    told('txtComb', {
      id: 5975,
      nom_EN: 'Persistent Commands',
      nom_FR: 'Ordres persistants',
      resume_EN: 'Your commands go on for some rounds when you can no longer keep them up.',
      resume_FR: 'Vos ordres durent encore quelques rounds quand vous ne pouvez plus les maintenir.',
    }),
    {
      id: 5977,
      nom_EN: 'Complex Commands',
      nom_FR: 'Ordres complexes',
      ...gives({
        txtComb: [
          'Complex Commands - you can give two inspiring commands at once',
          'Ordres complexes - vous pouvez donner deux ordres exaltants à la fois',
        ],
      }),
    },
  ]),
  ...powers({ type: 'ordre exaltant', typ_ExtSurMag: 'Ext', toujours_actif: true, ...granting('5958,') }, [
    told('txtComb', {
      id: 5944,
      nom_EN: 'Battle Magic',
      nom_FR: 'Magie de bataille',
      resume_EN: 'One ally adds the bonus to caster level and concentration checks.',
      resume_FR: 'Un allié ajoute le bonus aux tests de NLS et de concentration.',
    }),
    told('txtComb', {
      id: 5945,
      nom_EN: 'Keep Your Heads',
      nom_FR: 'Gardez la tête froide',
      resume_EN: 'Allies add the bonus to Will saves and concentration checks.',
      resume_FR: 'Les alliés ajoutent le bonus aux jets de Volonté et à la concentration.',
    }),
    told('txtComb', {
      id: 5946,
      nom_EN: 'Inspired Tactics',
      nom_FR: 'Tactiques inspirées',
      resume_EN:
        'Allies add the bonus to confirm critical hits, to combat maneuvers, and to AC against attacks that these provoke.',
      resume_FR:
        "Les alliés ajoutent le bonus pour confirmer les critiques, aux manœuvres offensives, et à la CA contre les attaques qu'elles provoquent.",
    }),
    told('txtComb', {
      id: 5947,
      nom_EN: 'None Shall Fall',
      nom_FR: 'Nul ne tombera',
      resume_EN: 'As many allies as the bonus heal 1d6 hit points, and the poisoned repeat their save with the bonus.',
      resume_FR:
        "Autant d'alliés que le bonus regagnent 1d6 points de vie, et les empoisonnés refont leur jet avec le bonus.",
    }),
    told('txtComb', {
      id: 5948,
      nom_EN: 'Pincer Maneuver',
      nom_FR: 'Manœuvre en tenaille',
      resume_EN: 'Allies add the bonus to attack and damage when flanking, and to AC while they move.',
      resume_FR:
        'Les alliés ajoutent le bonus aux attaques et aux dégâts en tenaille, et à la CA quand ils se déplacent.',
    }),
    told('txtComb', {
      id: 5949,
      nom_EN: 'Rally',
      nom_FR: 'Ralliement',
      resume_EN: 'Allies repeat a save against fear, with the bonus.',
      resume_FR: 'Des alliés refont un jet de sauvegarde contre la terreur, avec le bonus.',
    }),
    told('txtComb', {
      id: 5950,
      nom_EN: 'Scatter',
      nom_FR: 'Dispersion',
      resume_EN: 'Allies have the Wind Stance feat.',
      resume_FR: 'Les alliés bénéficient du don Comme le vent.',
    }),
    told('txtComb', {
      id: 5951,
      nom_EN: 'Stand Firm',
      nom_FR: 'Tenez bon',
      resume_EN: 'Allies add the bonus to CMD and Fortitude saves.',
      resume_FR: 'Les alliés ajoutent le bonus au DMD et aux jets de Vigueur.',
    }),
    told('txtComb', {
      id: 5952,
      nom_EN: 'Reveille',
      nom_FR: 'Réveil',
      resume_EN: 'Allies repeat a save against sleep, fatigue or exhaustion, with the bonus.',
      resume_FR: "Des alliés refont un jet de sauvegarde contre le sommeil, la fatigue ou l'épuisement, avec le bonus.",
    }),
    {
      id: 5953,
      nom_EN: 'Sound the Charge',
      nom_FR: 'Sonnez la charge',
      resume_EN: 'Your allies charge harder and faster.',
      resume_FR: 'Vos alliés chargent plus fort et plus vite.',
    },
    told('txtComb', {
      id: 5954,
      nom_EN: 'Teamwork',
      nom_FR: "Travail d'équipe",
      resume_EN: 'Allies add the bonus when they aid another.',
      resume_FR: "Les alliés ajoutent le bonus quand ils aident quelqu'un.",
    }),
    told('txtComb', {
      id: 5955,
      nom_EN: 'Tuck and Roll',
      nom_FR: 'Roulé-boulé',
      resume_EN: 'Allies add the bonus to Acrobatics and Reflex saves.',
      resume_FR: 'Les alliés ajoutent le bonus en Acrobaties et aux jets de Réflexes.',
    }),
    told('txtComb', {
      id: 5974,
      nom_EN: 'Inspire Greatness',
      nom_FR: 'Inspiration glorieuse',
      resume_EN: 'Allies gain 2 Hit Dice, +2 (competence) on attack rolls and +1 on Fortitude saves.',
      resume_FR: 'Des alliés gagnent 2 dés de vie, +2 (compétence) aux attaques et +1 en Vigueur.',
    }),
    told('txtComb', {
      id: 5976,
      nom_EN: 'Inspire Last Stand',
      nom_FR: 'Inspirer le dernier carré',
      resume_EN: 'Allies within 30 feet have the Diehard feat.',
      resume_FR: 'Les alliés à 9 m ou moins bénéficient du don Dur à cuire.',
    }),
  ]),
  ...effects(
    'Ext',
    [
      {
        id: 5962,
        nom_EN: 'Pincer Maneuver',
        nom_FR: 'Manœuvre en tenaille',
        variable_a_entrer: 'var',
        resume_EN:
          "You add the bonus to attack and damage when flanking, and to AC while you move. Enter the herald's bonus.",
        resume_FR:
          'Vous ajoutez le bonus aux attaques et aux dégâts en tenaille, et à la CA quand vous vous déplacez. Indiquez celui du héraut.',
      },
      {
        id: 5965,
        nom_EN: 'Sound the Charge',
        nom_FR: 'Sonnez la charge',
        variable_a_entrer: 'var',
        ...gives({}, 'attaque_comp', 'degats_comp'),
        resume_EN: "You add the bonus to attack and damage, and charge faster. Enter the herald's bonus.",
        resume_FR: 'Vous ajoutez le bonus aux attaques et aux dégâts, et chargez plus vite. Indiquez celui du héraut.',
      },
      {
        id: 5967,
        nom_EN: 'Inspired Tactics',
        nom_FR: 'Tactiques inspirées',
        variable_a_entrer: 'var',
        ...gives({}, 'BMO_aut'),
        resume_EN:
          "You add the bonus to confirm critical hits, to combat maneuvers, and to AC against attacks that these provoke. Enter the herald's bonus.",
        resume_FR:
          "Vous ajoutez le bonus pour confirmer les critiques, aux manœuvres offensives, et à la CA contre les attaques qu'elles provoquent. Indiquez celui du héraut.",
      },
      {
        id: 5969,
        nom_EN: 'Teamwork',
        nom_FR: "Travail d'équipe",
        variable_a_entrer: 'var',
        resume_EN: "You add the bonus when you aid another. Enter the herald's bonus.",
        resume_FR: "Vous ajoutez le bonus quand vous aidez quelqu'un. Indiquez celui du héraut.",
      },
      {
        id: 8513,
        nom_EN: 'Battle Magic',
        nom_FR: 'Magie de bataille',
        variable_a_entrer: 'var',
        ...gives({}, 'concentration', 'NLS_RM'),
        resume_EN: "You add the bonus to caster level and concentration checks. Enter the herald's bonus.",
        resume_FR: 'Vous ajoutez le bonus aux tests de NLS et de concentration. Indiquez celui du héraut.',
      },
      {
        id: 8514,
        nom_EN: 'Keep Your Heads',
        nom_FR: 'Gardez la tête froide',
        variable_a_entrer: 'var',
        ...gives({}, 'JS_Vol_comp', 'concentration'),
        resume_EN: "You add the bonus to Will saves and concentration checks. Enter the herald's bonus.",
        resume_FR: 'Vous ajoutez le bonus aux jets de Volonté et à la concentration. Indiquez celui du héraut.',
      },
      {
        id: 8515,
        nom_EN: 'Stand Firm',
        nom_FR: 'Tenez bon',
        variable_a_entrer: 'var',
        ...gives({}, 'DMD_aut', 'JS_Vig_comp'),
        resume_EN: "You add the bonus to CMD and Fortitude saves. Enter the herald's bonus.",
        resume_FR: 'Vous ajoutez le bonus au DMD et aux jets de Vigueur. Indiquez celui du héraut.',
      },
      {
        id: 8516,
        nom_EN: 'Tuck and Roll',
        nom_FR: 'Roulé-boulé',
        variable_a_entrer: 'var',
        ...gives({}, 'acrobaties_apt', 'JS_Ref_comp'),
        resume_EN: "You add the bonus to Acrobatics and Reflex saves. Enter the herald's bonus.",
        resume_FR: 'Vous ajoutez le bonus en Acrobaties et aux jets de Réflexes. Indiquez celui du héraut.',
      },
    ],
    { type: 'activeDon' },
  ),
];
