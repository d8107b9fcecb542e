/*
 * Lists the duelist's powers, which all share the Ext tag, so a single features call makes the
 * whole list and nothing needs spreading together. Rows are tagged with attack or defence where
 * one applies; 4086 has neither. Five rows add a ready-made line through gives, and the line's
 * field follows the tag: txtCA for the defensive Parry, txtComb for the four attack powers.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives } from '../../effects';
import { attack, defence, features } from '../../features';

/**
 * Riposte (4090) builds on Parry (4087): its line speaks of a successful parry, so a change to the
 * wording of one should be checked against the other. The lines begin with the power's own name,
 * in English and then in French, and have to be edited along with nom_EN and nom_FR. Where the tag
 * and gives share a field, gives wins because it is spread last. Row 4088 has summaries but no
 * line for a text field.
 */
export const duelistPowers: readonly PouvoirRow[] = features('Ext', [
  { id: 4084, nom_EN: 'Canny Defense', nom_FR: 'Défense astucieuse', ...defence },
  { id: 4085, nom_EN: 'Precise Strike', nom_FR: 'Attaque précise', ...attack },
  { id: 4086, nom_EN: 'Improved Reaction', nom_FR: 'Réaction accrue' },
  {
    id: 4087,
    nom_EN: 'Parry',
    nom_FR: 'Parade',
    ...defence,
    ...gives({
      txtCA: [
        'Parry - in a full attack, you can give up an attack to parry one against you or an adjacent ally',
        "Parade - lors d'une attaque à outrance, vous pouvez renoncer à une attaque pour en parer une contre vous ou un allié adjacent",
      ],
    }),
  },
  // Told with Mobility
  {
    id: 4088,
    nom_EN: 'Enhanced Mobility',
    nom_FR: 'Grande souplesse',
    ...defence,
    resume_EN:
      'In light or no armor and without a shield, you gain +4 to AC against attacks of opportunity for leaving a threatened square.',
    resume_FR:
      "En armure légère au plus et sans bouclier, vous gagnez +4 à la CA contre les attaques d'opportunité quand vous quittez une case menacée.",
  },
  { id: 4089, nom_EN: 'Grace', nom_FR: 'Style', ...defence },
  {
    id: 4090,
    nom_EN: 'Riposte',
    nom_FR: 'Riposte',
    ...attack,
    ...gives({
      txtComb: [
        'Riposte - a successful parry earns you an attack of opportunity',
        "Riposte - une parade réussie vous donne droit à une attaque d'opportunité",
      ],
    }),
  },
  {
    id: 4091,
    nom_EN: 'Acrobatic Charge',
    nom_FR: 'Charge acrobatique',
    ...attack,
    ...gives({
      txtComb: [
        'Acrobatic Charge - you can charge over difficult terrain',
        'Charge acrobatique - vous pouvez charger en terrain difficile',
      ],
    }),
  },
  { id: 4092, nom_EN: 'Elaborate Defense', nom_FR: 'Parade élaborée', ...defence },
  {
    id: 4093,
    nom_EN: 'No Retreat',
    nom_FR: 'Pas de retraite',
    ...attack,
    ...gives({
      txtComb: [
        'No Retreat - an adjacent foe that withdraws provokes an attack of opportunity',
        "Pas de retraite - un ennemi adjacent qui bat en retraite provoque une attaque d'opportunité",
      ],
    }),
  },
  {
    id: 4094,
    nom_EN: 'Crippling Critical',
    nom_FR: 'Mutilation',
    ...attack,
    ...gives({
      txtComb: [
        'Crippling Critical - your critical hits also hamper their victim: slower, weaker, clumsier or bleeding',
        'Mutilation - vos coups critiques handicapent aussi leur victime : plus lente, plus faible, plus maladroite ou en sang',
      ],
    }),
  },
]);
