/*
 * Supplies the half-elf racial traits as one constant array under race number 1. Standard traits
 * come first; alternates follow and state, by id, which standard traits are given up for them. The
 * rows are all written by hand, so unlike races with a per-skill trait, no id here depends on the
 * order of another list. Effects that apply to a whole statistic are stored as numbers or flags
 * through `always` and `gives`, whereas those bound to a situation are stored as an English and
 * French text pair. The summaries are separate strings and are not derived from the effects, so a
 * changed bonus has to be edited in both summaries too.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { always, gives } from '../effects';
import { namesake } from '../features';
import { alternateTraits, standardTraits } from './trait-rows';

/**
 * Only traits 43 and 74 are ever traded away here. Adaptability (74) is the price of five
 * alternates, Multitalented (43) is the whole price of Arcane Training, and Water Child costs
 * both. Dual Minded, for example, gives up 74 and brings 2 in `JS_Vol_aut`. Water Child shows how
 * an effect is split: the +4 on Swim is a number in `natation_rac`, but taking 10 has no numeric
 * form and goes in `txtComp`. Elven Immunities likewise pairs a plain flag for sleep with text for
 * the +2, which holds only against enchantments. Traits marked `toujours_actif: false` carry no
 * effect keys, just their summary.
 */
export const halfElfTraits: readonly PouvoirRow[] = [
  ...standardTraits(1, [
    {
      id: 43,
      nom_EN: 'Multitalented',
      nom_FR: 'Talents multiples',
      toujours_actif: false,
      resume_EN: 'You have two favored classes.',
      resume_FR: 'Vous avez deux classes de prédilection.',
    },
    {
      id: 74,
      nom_EN: 'Adaptability',
      nom_FR: 'Adaptabilité',
      toujours_actif: false,
      resume_EN: 'You gain Skill Focus for a skill of your choice.',
      resume_FR: 'Vous obtenez le don Talent pour une compétence de votre choix.',
    },
    {
      id: 75,
      nom_EN: 'Elven Immunities',
      nom_FR: 'Immunités elfiques',
      resume_EN: 'Immune to magic sleep; +2 on saves against enchantments.',
      resume_FR: "Immunité contre le sommeil magique ; +2 aux jets de sauvegarde contre l'enchantement.",
      ...always({
        imm_sommeil: true,
        txtJS: ['Enchantment spells and effects - +2 (racial)', "Sorts et effets d'enchantement - +2 (racial)"],
      }),
    },
    {
      id: 76,
      nom_EN: 'Elf Blood',
      nom_FR: 'Sang elfique',
      toujours_actif: false,
      resume_EN: 'You count as an elf and as a human.',
      resume_FR: 'Vous comptez comme un elfe et comme un humain.',
    },
    {
      id: 77,
      nom_EN: 'Keen Senses',
      nom_FR: 'Sens aiguisés',
      resume_EN: '+2 on Perception checks.',
      resume_FR: '+2 aux tests de Perception.',
      ...always({ perception_rac: 2 }),
    },
    {
      id: 2821,
      ...namesake('Low-Light Vision', 'Vision nocturne', 'half-elf', 'demi-elfe'),
      typ_ExtSurMag: 'Ext',
      ...gives({ vis_noc: 1 }),
      resume_EN: 'You see twice as far in dim light.',
      resume_FR: 'Vous voyez deux fois plus loin dans une faible lumière.',
    },
  ]),
  ...alternateTraits(1, [
    {
      id: 78,
      nom_EN: 'Ancestral Arms',
      nom_FR: 'Armes ancestrales',
      trait_remplace1: 74,
      resume_EN: 'You are proficient with one martial or exotic weapon of your choice.',
      resume_FR: 'Vous savez manier une arme de guerre ou exotique de votre choix.',
    },
    {
      id: 79,
      nom_EN: 'Dual Minded',
      nom_FR: 'Double esprit',
      trait_remplace1: 74,
      ...gives({ JS_Vol_aut: 2 }),
      resume_EN: '+2 on Will saves.',
      resume_FR: '+2 aux jets de Volonté.',
    },
    {
      id: 80,
      nom_EN: 'Water Child',
      nom_FR: "Enfant de l'eau",
      trait_remplace1: 74,
      trait_remplace2: 43,
      ...gives({
        natation_rac: 4,
        txtComp: ['Swim - you can always take 10', 'Natation - vous pouvez toujours faire 10'],
      }),
      resume_EN: '+4 on Swim checks, on which you can always take 10.',
      resume_FR: '+4 aux tests de Natation, où vous pouvez toujours faire 10.',
    },
    {
      id: 81,
      nom_EN: 'Arcane Training',
      nom_FR: 'Formation aux arcanes',
      trait_remplace1: 43,
      ...gives({
        txtSorts: [
          'Scrolls and wands - you use those of your favored arcane class as if one level higher in it',
          'Parchemins et baguettes - vous utilisez ceux de votre classe profane de prédilection comme avec un niveau de plus',
        ],
      }),
      resume_EN:
        'You have a single favored class, an arcane one, and use its scrolls and wands as if one level higher.',
      resume_FR:
        "Vous n'avez qu'une classe de prédilection, profane, et en utilisez les parchemins et baguettes comme avec un niveau de plus.",
    },
    {
      id: 82,
      nom_EN: 'Integrated',
      nom_FR: 'Intégré',
      trait_remplace1: 74,
      resume_EN: '+1 on Bluff, Disguise and Knowledge (local) checks.',
      resume_FR: '+1 aux tests de Bluff, de Déguisement et de Connaissances (folklore local).',
      ...always({ bluff_rac: 1, deguisement_rac: 1, connaissances_folklore_local_rac: 1 }),
    },
    {
      id: 83,
      nom_EN: 'Sociable',
      nom_FR: 'Sociable',
      trait_remplace1: 74,
      resume_EN: 'You can try a second time to improve an attitude that a failed Diplomacy check left unchanged.',
      resume_FR: "Vous pouvez tenter une seconde fois d'améliorer une attitude après un test de Diplomatie raté.",
      ...always({
        txtComp: [
          'Diplomacy - you can retry once after a failed attempt to improve an attitude',
          "Diplomatie - vous pouvez réessayer une fois après avoir échoué à améliorer l'attitude de quelqu'un",
        ],
      }),
    },
  ]),
];
