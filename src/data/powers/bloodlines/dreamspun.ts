/*
 * Builds the six powers, ids 6361 to 6366, of lignage '94,' as one read-only array, from three
 * features calls that group them by type code. The lignage is written on each row, so none may be
 * added without it. Limits on use are set row by row: Dreamshaper and Solipsism spread daily,
 * while Lullaby sets utilisable_3plus directly.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, features } from '../features';

/**
 * Solipsism pairs activation_utile with the rend_intangible effect, as becoming incorporeal is
 * something the character turns on. The arcana's bonus is half the level of the spell, so a
 * 4th-level spell gives +2 to AC and saves, against its single target only.
 */
export const dreamspunPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 6362, nom_EN: 'Lullaby', nom_FR: 'Berceuse', lignage: '94,', utilisable_3plus: true },
    told('txtComb', {
      id: 6364,
      nom_EN: 'Dreamshaper',
      nom_FR: 'Façonneur de rêves',
      ...attack,
      ...daily,
      lignage: '94,',
      resume_EN: "You enter a sleeper's dreams to change its memories or to question it (Will negates).",
      resume_FR: "Vous entrez dans les rêves d'un dormeur pour changer ses souvenirs ou l'interroger (Volonté annule).",
    }),
    { id: 6365, nom_EN: 'Eye of Somnus', nom_FR: 'Œil de Somnus', lignage: '94,' },
  ]),
  ...features('Sur', [
    { id: 6363, nom_EN: 'Combat Precognition', nom_FR: 'Prémonition de combat', lignage: '94,' },
    {
      id: 6366,
      nom_EN: 'Solipsism',
      nom_FR: 'Solipsisme',
      ...daily,
      lignage: '94,',
      activation_utile: true,
      ...gives({ rend_intangible: true }),
      resume_EN: 'You fade into a dream and become incorporeal.',
      resume_FR: 'Vous vous fondez dans le rêve et devenez intangible.',
    },
  ]),
  ...features('Nat', [
    {
      id: 6361,
      nom_EN: 'Bloodline Arcana [Dreamspun]',
      nom_FR: 'Arcanes de lignage [Onirique]',
      ...gives({
        txtCA: [
          'Bloodline Arcana [Dreamspun] - a spell against a single creature gives you half its level (insight) to AC and saves against that creature for 1 round',
          'Arcanes de lignage [Onirique] - un sort contre une seule créature vous donne la moitié de son niveau (intuition) à la CA et aux jets de sauvegarde contre elle pendant 1 round',
        ],
      }),
      lignage: '94,',
    },
  ]),
];
