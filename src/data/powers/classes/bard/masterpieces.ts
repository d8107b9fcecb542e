/*
 * Builds the rows for bardic masterpieces, each from a base row and two descriptions, English
 * first and French second. The helper runs once per entry as the module loads, so the exported
 * array holds finished rows, which bardPowers spreads after the bard's features. The short
 * summaries in the base row are written apart from the descriptions, so a change to an effect has
 * to be made in both places and in both languages.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { always, granting } from '../../effects';

/**
 * All three parts are plain strings, so the compiler accepts them in the wrong order; the labels
 * only document the positions. The same shape serves both languages.
 */
type Description = readonly [use: string, action: string, benefit: string];

/** The lines of the sheet tell its use, its action, then its benefit: the screen that teaches it reads them there. */
function masterpiece(
  row: PouvoirRow & { nom_FR: string },
  [use, action, benefit]: Description,
  [utilisation, temps, effet]: Description,
): PouvoirRow {
  // The row is spread first, so the type and typ_ExtSurMag set after it win over any values an
  // entry gives. nom_FR is required in the parameter type because the French line prints it. For
  // Triple Time the English line reads "Masterpieces - Triple Time (Use: 1 round of performance;
  // Action: 1 minute): the speed of allies on land grows by 10 ft. for 1 hour".
  return {
    ...row,
    type: 'chef doeuvre',
    typ_ExtSurMag: 'Sur',
    // Bardic Masterpiece, which lists them
    ...granting(
      '8138,',
      always({
        txtComb: [
          `Masterpieces - ${row.nom_EN} (Use: ${use}; Action: ${action}): ${benefit}`,
          `Chefs-d'œuvre - ${row.nom_FR} (Utilisation : ${utilisation} ; Action : ${temps}) : ${effet}`,
        ],
      }),
    ),
  };
}

/** What bards learn in the place of a feat or of a spell of this level at least. */
export const masterpieces: readonly PouvoirRow[] = [
  masterpiece(
    {
      id: 8139,
      nom_EN: 'Symphony of the Elysian Heart',
      nom_FR: 'Symphonie du cœur élyséen',
      conditions: 'comp:57_7,|61_7,//',
      niv_min_typ: 3,
      resume_EN: 'Allies move as with freedom of movement.',
      resume_FR: 'Les alliés se déplacent comme avec liberté de mouvement.',
    },
    ['4 rounds of performance', '1 full round', 'allies move as with freedom of movement'],
    ['4 rounds de représentation', '1 round complet', 'les alliés se déplacent comme avec liberté de mouvement'],
  ),
  masterpiece(
    {
      id: 8140,
      nom_EN: 'The Lullaby of Ember the Ancient',
      nom_FR: "Berceuse d'Ember l'Ancien",
      conditions: 'comp:62_7,//',
      niv_min_typ: 3,
      resume_EN: 'Your listeners fall asleep, whatever their Hit Dice.',
      resume_FR: "Vos auditeurs s'endorment, quels que soient leurs dés de vie.",
    },
    ['3 rounds of performance', '3 full rounds', 'those who fail a Will save fall asleep'],
    ['3 rounds de représentation', '3 rounds complets', "les cibles qui ratent un jet de Volonté s'endorment"],
  ),
  masterpiece(
    {
      id: 8141,
      nom_EN: 'Triple Time',
      nom_FR: 'Mesure à trois temps',
      conditions: 'comp:59_3,|60_3,|61_3,//',
      niv_min_typ: 1,
      resume_EN: 'Allies are 10 feet faster for an hour.',
      resume_FR: 'Les alliés sont plus rapides de 3 m pendant une heure.',
    },
    ['1 round of performance', '1 minute', 'the speed of allies on land grows by 10 ft. for 1 hour'],
    ['1 round de représentation', '1 minute', 'la vitesse au sol des alliés augmente de 3 m pendant 1 heure'],
  ),
];
