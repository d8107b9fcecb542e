import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { namesake, powers } from '../features';
import { trained } from './trained';

/** Traits from an upbringing in a faith or near magic. */
export const faithAndMagicTraits: readonly PouvoirRow[] = [
  ...powers({ type: 'trait', type_de_trait: 'foi', toujours_actif: true }, [
    {
      id: 4252,
      nom_EN: 'Birthmark',
      nom_FR: 'Tache de naissance',
      ...gives({ txtJS: ['Charms and compulsions - +2 (trait)', 'Charmes et compulsions - +2 (trait)'] }),
      resume_EN: 'Your birthmark serves as a holy symbol; +2 on saves against charms and compulsions.',
      resume_FR:
        'Votre tache de naissance sert de symbole sacré ; +2 aux jets de sauvegarde contre les charmes et compulsions.',
    },
    {
      id: 4253,
      nom_EN: 'Caretaker',
      nom_FR: 'Soignant',
      ...trained(1, 'premiers_secours'),
      resume_EN: '+1 on Heal checks, a class skill for you.',
      resume_FR: '+1 aux tests de Premiers secours, compétence de classe pour vous.',
    },
    {
      id: 4254,
      ...namesake('Child of the Temple', 'Enfant du temple', 'Knowledge (nobility)', 'Connaissances (noblesse)'),
      ...trained(1, 'connaissances_noblesse', 'connaissances_religion'),
      resume_EN: '+1 on Knowledge (nobility) and (religion) checks; the former is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (noblesse) et (religion) ; la première est une compétence de classe pour vous.',
    },
    {
      id: 4255,
      ...namesake('Child of the Temple', 'Enfant du temple', 'Knowledge (religion)', 'Connaissances (religion)'),
      ...trained(1, 'connaissances_religion', 'connaissances_noblesse'),
      resume_EN: '+1 on Knowledge (nobility) and (religion) checks; the latter is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (noblesse) et (religion) ; la seconde est une compétence de classe pour vous.',
    },
    {
      id: 4256,
      ...namesake(
        'Devotee of the Green',
        'Adepte de la voie verte',
        'Knowledge (geography)',
        'Connaissances (géographie)',
      ),
      ...trained(1, 'connaissances_geographie', 'connaissances_nature'),
      resume_EN: '+1 on Knowledge (geography) and (nature) checks; the former is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (géographie) et (nature) ; la première est une compétence de classe pour vous.',
    },
    {
      id: 4257,
      ...namesake('Devotee of the Green', 'Adepte de la voie verte', 'Knowledge (nature)', 'Connaissances (nature)'),
      ...trained(1, 'connaissances_nature', 'connaissances_geographie'),
      resume_EN: '+1 on Knowledge (geography) and (nature) checks; the latter is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (géographie) et (nature) ; la seconde est une compétence de classe pour vous.',
    },
    {
      id: 4258,
      nom_EN: 'Ease of Faith',
      nom_FR: 'Foi sereine',
      ...trained(1, 'diplomatie'),
      resume_EN: '+1 on Diplomacy checks, a class skill for you.',
      resume_FR: '+1 aux tests de Diplomatie, compétence de classe pour vous.',
    },
    {
      id: 4259,
      nom_EN: 'History of Heresy',
      nom_FR: 'Passé hérétique',
      resume_EN: 'As long as you cast no divine spells, +1 on saves against them.',
      resume_FR: 'Tant que vous ne lancez pas de sorts divins, +1 aux jets de sauvegarde contre eux.',
    },
    {
      id: 4260,
      nom_EN: 'Indomitable Faith',
      nom_FR: 'Foi indomptable',
      ...gives({ JS_Vol_tra: 1 }),
      resume_EN: '+1 on Will saves.',
      resume_FR: '+1 aux jets de Volonté.',
    },
    {
      id: 4261,
      nom_EN: 'Sacred Conduit',
      nom_FR: 'Conduit sacré',
      resume_EN: 'The energy you channel is harder to resist by 1.',
      resume_FR: "Le DD de votre canalisation d'énergie augmente de 1.",
    },
    {
      id: 4262,
      nom_EN: 'Sacred Touch',
      nom_FR: 'Contact sacré',
      ...gives({
        txtComb: [
          'Sacred Touch - standard action: your touch stabilizes a dying creature',
          'Contact sacré - action simple : votre contact stabilise une créature mourante',
        ],
      }),
      resume_EN: 'Your touch stabilizes a dying creature.',
      resume_FR: 'Votre contact stabilise une créature mourante.',
    },
    {
      id: 4263,
      ...namesake(
        'Scholar of the Great Beyond',
        "Érudit de l'au-delà",
        'Knowledge (history)',
        'Connaissances (histoire)',
      ),
      ...trained(1, 'connaissances_histoire', 'connaissances_plans'),
      resume_EN: '+1 on Knowledge (history) and (planes) checks; the former is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (histoire) et (plans) ; la première est une compétence de classe pour vous.',
    },
    {
      id: 4264,
      ...namesake('Scholar of the Great Beyond', "Érudit de l'au-delà", 'Knowledge (planes)', 'Connaissances (plans)'),
      ...trained(1, 'connaissances_plans', 'connaissances_histoire'),
      resume_EN: '+1 on Knowledge (history) and (planes) checks; the latter is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (histoire) et (plans) ; la seconde est une compétence de classe pour vous.',
    },
  ]),
  ...powers({ type: 'trait', type_de_trait: 'magie', toujours_actif: true }, [
    {
      id: 4265,
      nom_EN: 'Classically Schooled',
      nom_FR: 'Formation classique',
      ...trained(1, 'art_de_la_magie'),
      resume_EN: '+1 on Spellcraft checks, a class skill for you.',
      resume_FR: "+1 aux tests d'Art de la magie, compétence de classe pour vous.",
    },
    {
      id: 4266,
      nom_EN: 'Dangerously Curious',
      nom_FR: 'Dangereusement curieux',
      ...trained(1, 'utilisation_dobjets_magiques'),
      resume_EN: '+1 on Use Magic Device checks, a class skill for you.',
      resume_FR: "+1 aux tests d'Utilisation d'objets magiques, compétence de classe pour vous.",
    },
    {
      id: 4267,
      nom_EN: 'Focused Mind',
      nom_FR: 'Esprit concentré',
      ...gives({ concentration: 2 }),
      resume_EN: '+2 on concentration checks.',
      resume_FR: '+2 aux tests de concentration.',
    },
    {
      id: 4268,
      nom_EN: 'Gifted Adept',
      nom_FR: 'Adepte doué',
      trait_choix: true,
      resume_EN: 'You cast one spell of your choice as if one level higher.',
      resume_FR: 'Vous lancez un sort de votre choix comme avec un niveau de plus.',
    },
    {
      id: 4269,
      nom_EN: 'Hedge Magician',
      nom_FR: 'Magicien des rues',
      ...gives({
        txtSorts: ['Magic items - making them costs 5% less', 'Objets magiques - leur fabrication coûte 5% de moins'],
      }),
      resume_EN: 'Making magic items costs you 5% less.',
      resume_FR: "La fabrication d'objets magiques vous coûte 5% de moins.",
    },
    {
      id: 4270,
      nom_EN: 'Magical Knack',
      nom_FR: 'Don pour la magie',
      trait_choix: true,
      resume_EN: 'Your caster level in one class rises by 2, up to your Hit Dice.',
      resume_FR: 'Votre NLS dans une classe augmente de 2, sans dépasser vos dés de vie.',
    },
    {
      id: 4271,
      nom_EN: 'Magical Lineage',
      nom_FR: 'Lignée magique',
      trait_choix: true,
      resume_EN: 'Metamagic raises one spell of your choice by one level less.',
      resume_FR: "La métamagie augmente d'un niveau de moins un sort de votre choix.",
    },
    {
      id: 4272,
      nom_EN: 'Magical Talent',
      nom_FR: 'Talent magique',
      trait_choix: true,
      resume_EN: 'You can cast one cantrip of your choice once per day.',
      resume_FR: 'Vous lancez un tour de magie de votre choix une fois par jour.',
    },
    {
      id: 4273,
      ...namesake('Mathematical Prodigy', 'Prodige mathématique', 'Knowledge (arcana)', 'Connaissances (mystères)'),
      ...trained(1, 'connaissances_mysteres', 'connaissances_ingenierie'),
      resume_EN: '+1 on Knowledge (arcana) and (engineering) checks; the former is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (mystères) et (ingénierie) ; la première est une compétence de classe pour vous.',
    },
    {
      id: 4274,
      ...namesake(
        'Mathematical Prodigy',
        'Prodige mathématique',
        'Knowledge (engineering)',
        'Connaissances (ingénierie)',
      ),
      ...trained(1, 'connaissances_ingenierie', 'connaissances_mysteres'),
      resume_EN: '+1 on Knowledge (arcana) and (engineering) checks; the latter is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (mystères) et (ingénierie) ; la seconde est une compétence de classe pour vous.',
    },
    {
      id: 4275,
      nom_EN: 'Skeptic',
      nom_FR: 'Sceptique',
      ...gives({ txtJS: ['Illusions - +2 (trait)', 'Illusions - +2 (trait)'] }),
      resume_EN: '+2 on saves against illusions.',
      resume_FR: '+2 aux jets de sauvegarde contre les illusions.',
    },
  ]),
];
