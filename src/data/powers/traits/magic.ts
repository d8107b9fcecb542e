import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { namesake, powers } from '../features';
import { trained } from './trained';

/** Traits from an upbringing near magic. */
export const magicTraits: readonly PouvoirRow[] = powers(
  { type: 'trait', type_de_trait: 'magie', toujours_actif: true },
  [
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
      nom_FR: 'Dangereuse curiosité',
      ...trained(1, 'utilisation_dobjets_magiques'),
      resume_EN: '+1 on Use Magic Device checks, a class skill for you.',
      resume_FR: "+1 aux tests d'Utilisation d'objets magiques, compétence de classe pour vous.",
    },
    {
      id: 4267,
      nom_EN: 'Focused Mind',
      nom_FR: 'Concentration',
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
      nom_FR: 'Lignage magique',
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
  ],
);
