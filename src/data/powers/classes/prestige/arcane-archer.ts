/*
 * Builds one flat, read-only list of power rows for an archer whose magic works through arrows,
 * with English and French text side by side. Rows are grouped by the tag passed to features, 'Sur'
 * for the arrow enhancements and Imbue Arrow, 'Mag' for the four special shots, and both groups
 * are spread into a single array. Shared traits come from the attack and daily fragments, while
 * gives and told tie some rows to the txtComb key. Ids 4022 to 4042 also appear in
 * corePrestigePowers with partly different flags and wording, so an edit here does not carry over
 * there.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { attack, daily, features } from '../../features';

/**
 * In each literal a later key overrides an earlier one, so activation_utile, written after the
 * attack spread, stays true whatever that fragment holds. General rows such as 4024 (elemental)
 * set particularite to false and have no summary; the concrete variants, 4033 to 4042, carry the
 * flag and the rules text. Summaries saying "this energy" or "the opposite alignment" rely on the
 * row's name to tell which: 4033 to 4035 add 1d6, 4036 to 4038 add 1d6 plus a burst on a critical
 * hit, and 4039 to 4042 add 2d6. In txtComb pairs, English comes first, then French.
 */
export const arcaneArcherPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 4022, nom_EN: 'Enhance Arrows (magic)', nom_FR: 'Flèche magique (magie)', particularite: false },
    { id: 4023, nom_EN: 'Enhance Arrows', nom_FR: 'Flèche magique', ...attack },
    { id: 4024, nom_EN: 'Enhance Arrows (elemental)', nom_FR: 'Flèche magique (élémentaire)', particularite: false },
    { id: 4025, nom_EN: 'Enhance Arrows (distance)', nom_FR: 'Flèche magique (distance)', particularite: false },
    {
      id: 4026,
      nom_EN: 'Enhance Arrows (elemental burst)',
      nom_FR: 'Flèche magique (énergie intense)',
      particularite: false,
    },
    { id: 4027, nom_EN: 'Enhance Arrows (aligned)', nom_FR: 'Flèche magique (alignement)', particularite: false },
    {
      id: 4028,
      nom_EN: 'Imbue Arrow',
      nom_FR: 'Flèche enchantée',
      ...attack,
      ...gives({
        txtComb: [
          'Imbue Arrow - you can place an area spell on an arrow, which bursts where the arrow strikes',
          'Flèche enchantée - vous pouvez placer un sort de zone sur une flèche : il éclate là où elle frappe',
        ],
      }),
    },
    {
      id: 4033,
      nom_EN: 'Enhance Arrows (flaming)',
      nom_FR: 'Flèche magique (feu)',
      ...attack,
      activation_utile: true,
      resume_EN: 'Your nonmagical arrows deal 1d6 more damage of this energy.',
      resume_FR: 'Vos flèches non magiques infligent 1d6 dégâts de plus de cette énergie.',
    },
    {
      id: 4034,
      nom_EN: 'Enhance Arrows (frost)',
      nom_FR: 'Flèche magique (froid)',
      ...attack,
      activation_utile: true,
      resume_EN: 'Your nonmagical arrows deal 1d6 more damage of this energy.',
      resume_FR: 'Vos flèches non magiques infligent 1d6 dégâts de plus de cette énergie.',
    },
    {
      id: 4035,
      nom_EN: 'Enhance Arrows (shock)',
      nom_FR: 'Flèche magique (foudre)',
      ...attack,
      activation_utile: true,
      resume_EN: 'Your nonmagical arrows deal 1d6 more damage of this energy.',
      resume_FR: 'Vos flèches non magiques infligent 1d6 dégâts de plus de cette énergie.',
    },
    {
      id: 4036,
      nom_EN: 'Enhance Arrows (flaming burst)',
      nom_FR: 'Flèche magique (feu intense)',
      ...attack,
      activation_utile: true,
      resume_EN: 'Your nonmagical arrows deal 1d6 more damage of this energy, and burst on a critical hit.',
      resume_FR:
        'Vos flèches non magiques infligent 1d6 dégâts de plus de cette énergie, et explosent sur un critique.',
    },
    {
      id: 4037,
      nom_EN: 'Enhance Arrows (icy burst)',
      nom_FR: 'Flèche magique (froid intense)',
      ...attack,
      activation_utile: true,
      resume_EN: 'Your nonmagical arrows deal 1d6 more damage of this energy, and burst on a critical hit.',
      resume_FR:
        'Vos flèches non magiques infligent 1d6 dégâts de plus de cette énergie, et explosent sur un critique.',
    },
    {
      id: 4038,
      nom_EN: 'Enhance Arrows (shocking burst)',
      nom_FR: 'Flèche magique (foudre intense)',
      ...attack,
      activation_utile: true,
      resume_EN: 'Your nonmagical arrows deal 1d6 more damage of this energy, and burst on a critical hit.',
      resume_FR:
        'Vos flèches non magiques infligent 1d6 dégâts de plus de cette énergie, et explosent sur un critique.',
    },
    {
      id: 4039,
      nom_EN: 'Enhance Arrows (anarchic)',
      nom_FR: 'Flèche magique (anarchique)',
      ...attack,
      activation_utile: true,
      resume_EN: 'Your nonmagical arrows deal 2d6 more damage to creatures of the opposite alignment.',
      resume_FR: "Vos flèches non magiques infligent 2d6 dégâts de plus aux créatures de l'alignement opposé.",
    },
    {
      id: 4040,
      nom_EN: 'Enhance Arrows (axiomatic)',
      nom_FR: 'Flèche magique (axiomatique)',
      ...attack,
      activation_utile: true,
      resume_EN: 'Your nonmagical arrows deal 2d6 more damage to creatures of the opposite alignment.',
      resume_FR: "Vos flèches non magiques infligent 2d6 dégâts de plus aux créatures de l'alignement opposé.",
    },
    {
      id: 4041,
      nom_EN: 'Enhance Arrows (holy)',
      nom_FR: 'Flèche magique (sainte)',
      ...attack,
      activation_utile: true,
      resume_EN: 'Your nonmagical arrows deal 2d6 more damage to creatures of the opposite alignment.',
      resume_FR: "Vos flèches non magiques infligent 2d6 dégâts de plus aux créatures de l'alignement opposé.",
    },
    {
      id: 4042,
      nom_EN: 'Enhance Arrows (unholy)',
      nom_FR: 'Flèche magique (impie)',
      ...attack,
      activation_utile: true,
      resume_EN: 'Your nonmagical arrows deal 2d6 more damage to creatures of the opposite alignment.',
      resume_FR: "Vos flèches non magiques infligent 2d6 dégâts de plus aux créatures de l'alignement opposé.",
    },
  ]),
  ...features('Mag', [
    told('txtComb', {
      id: 4029,
      nom_EN: 'Seeker Arrow',
      nom_FR: 'Flèche à tête chercheuse',
      ...attack,
      ...daily,
      resume_EN: 'An arrow flies around corners to a target that you know, ignoring cover and concealment.',
      resume_FR:
        "Une flèche contourne les obstacles jusqu'à une cible connue, sans tenir compte de l'abri ni du camouflage.",
    }),
    told('txtComb', {
      id: 4030,
      nom_EN: 'Phase Arrow',
      nom_FR: 'Flèche de phase',
      ...attack,
      ...daily,
      resume_EN: 'An arrow passes through nonmagical barriers, ignoring cover, concealment, armor and shield.',
      resume_FR:
        "Une flèche traverse les obstacles non magiques, sans tenir compte de l'abri, du camouflage, de l'armure ni du bouclier.",
    }),
    told('txtComb', {
      id: 4031,
      nom_EN: 'Hail of Arrows',
      nom_FR: 'Pluie de flèches',
      ...attack,
      ...daily,
      resume_EN: 'As a full-round action, you shoot one arrow at each of several targets, at your best bonus.',
      resume_FR:
        'Par une action complexe, vous tirez une flèche sur chacune de plusieurs cibles, à votre meilleur bonus.',
    }),
    told('txtComb', {
      id: 4032,
      nom_EN: 'Arrow of Death',
      nom_FR: 'Flèche de mort',
      ...attack,
      resume_EN: 'In a day you make one arrow that kills whoever it wounds (Fortitude negates).',
      resume_FR: "En une journée, vous fabriquez une flèche qui tue celui qu'elle blesse (Vigueur annule).",
    }),
  ]),
];
