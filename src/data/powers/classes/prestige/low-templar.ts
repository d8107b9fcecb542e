/*
 * Describes what a low templar gains, with two branching features at the centre. Their general
 * rows, 7625 and 7631, are choices, and each has four variants, one for each side of the
 * alignment, kept as features with ids of their own. The function path builds the fields of the
 * first four variants from the names of the creatures concerned, and damnation holds the fixed
 * fields of the other four. Both are spread after the id and the names, so they have to leave
 * those keys alone. Rows 7623 and 7624 count bonuses through gives, while 7628 to 7630 go through
 * told.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, granting, told } from '../../effects';
import { attack, choices, defence, features } from '../../features';

/** Magic may ignore one side of the alignment, and the creatures of that side are easier to win over. */
const path = (creatures: string, frenchCreatures: string) => ({
  ...defence,
  ...granting(
    '7634,', // Ignored Alignment
    gives({
      txtComp: [
        `Diplomacy - +2 (circumstance) with creatures of the ${creatures} subtype`,
        `Diplomatie - +2 (circonstance) avec les créatures ${frenchCreatures}`,
      ],
    }),
  ),
  resume_EN: 'Magic may ignore this aspect of your alignment.',
  resume_FR: 'La magie peut ignorer cette composante de votre alignement.',
});

/**
 * A plain object is enough here, unlike path, since the four variants of Damnation/Redemption have
 * the same text. Spreading it copies its fields into each row, so an edit reaches 7632, 7633, 7637
 * and 7638 together. It neither grants 7634, as path does, nor counts a bonus: the rise of
 * Leadership by 1 stands in the summary alone. The English and the French are written by hand, so
 * a change to one has to be made in the other.
 */
const damnation = {
  ...defence,
  resume_EN: 'Magic may ignore this aspect of your alignment, and your Leadership rises by 1.',
  resume_FR: 'La magie peut ignorer cette composante de votre alignement, et votre Prestige augmente de 1.',
};

/**
 * The variants of the path share arguments in pairs: Chaotic 7626 and Evil 7635 speak of chaotic
 * or evil creatures, Lawful 7627 and Good 7636 of lawful or good ones. Bonuses that hold in
 * general are fields, such as bluff: 2 and BMO_aut: 2, while those tied to one case, such as +2 on
 * Linguistics to create forgeries, are text. In 7623, " ## " stands between two notes in one
 * string, in both languages. Row 7634 is what path grants, so its id must match the string there.
 */
export const lowTemplarPowers: readonly PouvoirRow[] = [
  ...choices('Ext', [
    {
      id: 7625,
      nom_EN: 'Path of Darkness/Path of Light',
      nom_FR: "Voie de l'obscurité/Voie de la lumière",
      resume_EN: 'You choose between the way of darkness and that of light.',
      resume_FR: "Vous choisissez entre la voie de l'obscurité et celle de la lumière.",
    },
  ]),
  ...features('Ext', [
    { id: 7622, nom_EN: 'Crusader', nom_FR: 'Croisé', ...defence },
    {
      id: 7623,
      nom_EN: 'Flag of Convenience',
      nom_FR: 'Pavillon de complaisance',
      ...gives({
        bluff: 2,
        deguisement: 2,
        txtComp: [
          'Flag of Convenience - moving around, aloofness, cruelty and lost followers do not lower your Leadership ## Linguistics - +2 to create forgeries',
          'Pavillon de complaisance - vos déplacements, votre froideur, votre cruauté et la perte de suivants ne réduisent pas votre Prestige ## Linguistique - +2 pour créer des contrefaçons',
        ],
      }),
      resume_EN: '+2 on Bluff and Disguise checks, and your Leadership does not suffer from your ways.',
      resume_FR: '+2 aux tests de Bluff et de Déguisement, et votre Prestige ne souffre pas de vos manières.',
    },
    {
      id: 7624,
      nom_EN: 'Dirty Fighting',
      nom_FR: 'Combat déloyal',
      ...gives({
        BMO_aut: 2,
        txtComb: [
          'Dirty Fighting - no penalty with improvised weapons; instead of extra damage, a critical hit can stagger, nauseate, deafen, blind, sicken or fatigue (roll 1d6)',
          'Combat déloyal - aucun malus avec une arme improvisée ; au lieu de dégâts supplémentaires, un critique peut rendre chancelant, nauséeux, sourd, aveugle, fiévreux ou fatigué (1d6)',
        ],
      }),
      resume_EN:
        'You take no penalty with improvised weapons and gain +2 on combat maneuvers. Instead of extra damage, a critical hit can stagger, nauseate, deafen, blind, sicken or fatigue (roll 1d6).',
      resume_FR:
        'Vous ne subissez aucun malus avec une arme improvisée et gagnez +2 aux manœuvres offensives. Au lieu de dégâts supplémentaires, un critique peut rendre chancelant, nauséeux, sourd, aveugle, fiévreux ou fatigué (1d6).',
    },
    {
      id: 7626,
      nom_EN: 'Path of Darkness/Path of Light [Chaotic]',
      nom_FR: "Voie de l'obscurité/Voie de la lumière [Chaotique]",
      ...path('chaotic or evil', 'du Chaos ou du Mal'),
    },
    {
      id: 7627,
      nom_EN: 'Path of Darkness/Path of Light [Lawful]',
      nom_FR: "Voie de l'obscurité/Voie de la lumière [Loyale]",
      ...path('lawful or good', 'de la Loi ou du Bien'),
    },
    told('txtCA', {
      id: 7628,
      nom_EN: 'Live to Fight Another Day',
      nom_FR: 'Vivre pour se battre un autre jour',
      ...defence,
      resume_EN: 'You can withdraw as a standard action, but then move only up to your speed.',
      resume_FR:
        'Vous pouvez battre en retraite par une action simple, mais ne vous déplacez alors que de votre vitesse.',
    }),
    told('txtComb', {
      id: 7629,
      nom_EN: 'Ruthless',
      nom_FR: 'Impitoyable',
      resume_EN:
        'When your melee attack kills or fells a foe, you make another attack as a swift action, with the bonus to its damage.',
      resume_FR:
        'Quand votre attaque au corps à corps tue ou abat un ennemi, vous en portez une autre par une action rapide, avec le bonus aux dégâts.',
    }),
    told('txtComb', {
      id: 7630,
      nom_EN: 'Parting Shot',
      nom_FR: 'Flèche du Parthe',
      ...attack,
      resume_EN: 'You can withdraw as a move action, but then move only up to your speed.',
      resume_FR:
        'Vous pouvez battre en retraite par une action de mouvement, mais ne vous déplacez alors que de votre vitesse.',
    }),
    { id: 7634, nom_EN: 'Ignored Alignment', nom_FR: 'Alignement ignoré', particularite: false },
    {
      id: 7632,
      nom_EN: 'Damnation/Redemption [Chaotic]',
      nom_FR: 'Damnation/Rédemption [Chaotique]',
      ...damnation,
    },
    {
      id: 7633,
      nom_EN: 'Damnation/Redemption [Lawful]',
      nom_FR: 'Damnation/Rédemption [Loyale]',
      ...damnation,
    },
    {
      id: 7635,
      nom_EN: 'Path of Darkness/Path of Light [Evil]',
      nom_FR: "Voie de l'obscurité/Voie de la lumière [Mauvaise]",
      ...path('chaotic or evil', 'du Chaos ou du Mal'),
    },
    {
      id: 7636,
      nom_EN: 'Path of Darkness/Path of Light [Good]',
      nom_FR: "Voie de l'obscurité/Voie de la lumière [Bonne]",
      ...path('lawful or good', 'de la Loi ou du Bien'),
    },
    {
      id: 7637,
      nom_EN: 'Damnation/Redemption [Evil]',
      nom_FR: 'Damnation/Rédemption [Mauvaise]',
      ...damnation,
    },
    {
      id: 7638,
      nom_EN: 'Damnation/Redemption [Good]',
      nom_FR: 'Damnation/Rédemption [Bonne]',
      ...damnation,
    },
  ]),
  ...choices('Sur', [
    {
      id: 7631,
      nom_EN: 'Damnation/Redemption',
      nom_FR: 'Damnation/Rédemption',
      resume_EN: 'Your path ends in damnation or in redemption.',
      resume_FR: 'Votre voie mène à la damnation ou à la rédemption.',
    },
  ]),
];
