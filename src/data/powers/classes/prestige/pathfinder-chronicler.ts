/*
 * Collects the powers of this class as one flat list, first the 'Sur' group and then the 'Ext'
 * group. Rows state their rules in two ways: told takes the row with its summaries, while gives
 * takes a pair of sentences, English before French, that already start with the power's name. One
 * row leads to another through an id written as a string, and the rest stand alone.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, granting, told } from '../../effects';
import { daily, features } from '../../features';

/**
 * Deep Pockets (4053) refers to its encumbrance row (4055) by the string '4055,', comma included.
 * The compiler does not tie that string to the numeric id, so both must change together. In 4062
 * and 4064, typ_util_quot comes after ...daily because the later key wins in an object literal.
 * Inspire Action (4061) covers both of its stages in one row: at level 8 the ally gets a move
 * action, at level 9 a standard one, and that threshold stands only in the text.
 */
export const pathfinderChroniclerPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 4059, nom_EN: 'Epic Tales', nom_FR: 'Sagas épiques' },
    told('txtComb', {
      id: 4061,
      nom_EN: 'Inspire Action',
      nom_FR: 'Inspirer une action',
      resume_EN: 'Your performance gives an ally an extra move action at once, or a standard action from level 9.',
      resume_FR:
        'Votre représentation donne aussitôt à un allié une action de mouvement de plus, ou une action simple à partir du niveau 9.',
    }),
    told('txtComb', {
      id: 4062,
      nom_EN: 'Call Down the Legends',
      nom_FR: 'Conjurer les légendes',
      ...daily,
      typ_util_quot: 's',
      resume_EN: 'You call up 2d4 barbarians of level 4, as by a horn of Valhalla.',
      resume_FR: 'Vous appelez 2d4 barbares de niveau 4, comme avec un cor du Valhalla.',
    }),
    {
      id: 4063,
      nom_EN: 'Greater Epic Tales',
      nom_FR: 'Sagas épiques légendaires',
      ...gives({
        txtComb: [
          'Greater Epic Tales - whoever reads your epic tale aloud spreads its effect to others',
          "Sagas épiques légendaires - qui lit votre saga à voix haute en étend les effets à d'autres",
        ],
      }),
    },
    told('txtComb', {
      id: 4064,
      nom_EN: 'Lay of the Exalted Dead',
      nom_FR: 'Lai des morts honorés',
      ...daily,
      typ_util_quot: 's',
      resume_EN: 'You call up 1d4+1 incorporeal barbarians of level 5, whose sight shakes your foes (Will negates).',
      resume_FR:
        'Vous appelez 1d4+1 barbares intangibles de niveau 5, dont la vue secoue vos ennemis (Volonté annule).',
    }),
  ]),
  ...features('Ext', [
    told('txtComp', {
      id: 4053,
      nom_EN: 'Deep Pockets',
      nom_FR: 'Poches profondes',
      ...granting('4055,'),
      resume_EN: 'You carry unnamed gear up to this worth, and gain +4 on Sleight of Hand to hide small objects.',
      resume_FR:
        "Vous portez du matériel non précisé jusqu'à cette valeur, et gagnez +4 en Escamotage pour cacher de petits objets.",
    }),
    { id: 4054, nom_EN: 'Master Scribe', nom_FR: 'Maître scribe' },
    { id: 4055, nom_EN: 'Deep Pockets (encumbrance)', nom_FR: 'Poches profondes (encombrement)', particularite: false },
    told('txtJS', {
      id: 4056,
      nom_EN: 'Live to Tell the Tale',
      nom_FR: 'Survivre pour le raconter',
      ...daily,
      resume_EN: 'One round after a failed save against a lasting effect, you try again.',
      resume_FR: 'Un round après un jet raté contre un effet durable, vous le retentez.',
    }),
    { id: 4057, nom_EN: 'Pathfinding', nom_FR: 'Découverte des sentiers' },
    {
      id: 4058,
      nom_EN: 'Improved Aid',
      nom_FR: 'Aide supérieure',
      ...gives({
        txtComb: [
          'Improved Aid - aiding another grants +4 instead of +2',
          "Aide supérieure - aider quelqu'un accorde +4 au lieu de +2",
        ],
      }),
    },
    { id: 4060, nom_EN: 'Whispering Campaign', nom_FR: 'Rumeurs' },
  ]),
];
