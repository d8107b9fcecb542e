/*
 * Lists the rage powers and passes each row through one helper that fills in what they share. A
 * row gives its names, its flags and, where it has an effect to record, a gives() call. The helper
 * then adds the type, a default for typ_ExtSurMag and the link to the class feature.
 */
import type { PouvoirRow } from '../../model/pouvoir';
import { gives, granting } from './effects';

/** Powers that barbarians choose. Whoever has one has the class feature Rage Powers. */
function rage(row: PouvoirRow): PouvoirRow {
  // The type and 'Ext' come before the row, so a row can override them. The fields from granting()
  // come last and win over the row's own, which is why it is handed the row too.
  return { type: 'pouvoir de rage', typ_ExtSurMag: 'Ext', ...row, ...granting('1211,', row) };
}

/**
 * Roused Anger and Animal Fury write their notes out in both languages. Rows such as Powerful Blow
 * pass an empty object and a field name, so no fixed value stands in them. Renewed Vigor alone
 * sets a minimum level, 4.
 */
export const ragePowers: readonly PouvoirRow[] = [
  {
    id: 1220,
    nom_EN: 'Roused Anger',
    nom_FR: 'Réveil de la colère',
    toujours_actif: true,
    ...gives({
      txtJS: [
        'When raging - immune to fatigue; a rage begun while fatigued leaves you exhausted',
        'En rage - immunisé contre la fatigue ; une rage commencée en étant fatigué vous laisse épuisé',
      ],
    }),
  },
  {
    id: 1222,
    nom_EN: 'Powerful Blow',
    nom_FR: 'Coup puissant',
    toujours_actif: true,
    ...gives({}, 'txtComb'),
  },
  {
    id: 1224,
    nom_EN: 'Raging Climber',
    nom_FR: 'Grimpeur enragé',
    toujours_actif: true,
  },
  {
    id: 1226,
    nom_EN: 'Animal Fury',
    nom_FR: 'Fureur animale',
    ...gives({
      txtComb: [
        'When raging - a bite that hits gives +2 on your next grapple check',
        'En rage - une morsure réussie donne +2 à votre prochain test de lutte',
      ],
    }),
  },
  {
    id: 1230,
    nom_EN: 'Renewed Vigor',
    nom_FR: 'Regain de vigueur',
    toujours_actif: true,
    utilisations_quotidiennes: true,
    niv_min_typ: 4,
    ...gives({}, 'txtComb'),
  },
  {
    id: 1231,
    nom_EN: 'Scent (rage)',
    nom_FR: 'Odorat (rage)',
  },
  {
    id: 1233,
    nom_EN: 'Strength Surge',
    nom_FR: 'Afflux de force',
    toujours_actif: true,
    ...gives({}, 'txtMan'),
  },
  {
    id: 1236,
    nom_EN: 'Surprise Accuracy',
    nom_FR: 'Précision surprenante',
    activation_utile: true,
    ...gives({}, 'attaque_mor'),
  },
  {
    id: 1243,
    nom_EN: 'Raging Leaper',
    nom_FR: 'Sauteur enragé',
    toujours_actif: true,
    ...gives({}, 'txtComp', 'acrobaties_sauts'),
  },
  {
    id: 1244,
    nom_EN: 'Superstition',
    nom_FR: 'Superstition',
    toujours_actif: true,
    ...gives({}, 'txtJS'),
  },
  {
    id: 1246,
    nom_EN: 'Low-Light Vision',
    nom_FR: 'Vision nocturne',
    toujours_actif: true,
    ...gives({}, 'vis_noc'),
  },
  {
    id: 1247,
    nom_EN: 'Night Vision',
    nom_FR: 'Vision dans le noir',
    toujours_actif: true,
    ...gives({}, 'vis_noi'),
  },
].map(rage);
