/*
 * Builds the rows for pearls that recall spells and for ioun stones, with names and texts in both
 * languages. Nine pearls differ only in spell level and come from a builder; the tenth recalls two
 * spells and so has a row of its own. An ioun stone's effect is a number or flag in a field, a
 * text, or an id handed to granting. All rows pass through magic in one call.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting, told } from '../effects';
import { limited, magic } from './item-rows';

/**
 * The type accepts any number as level, and nothing checks it; the calls below use 1 to 9. In each
 * of them the id is 1778 plus the level, as in pearl(1784, 6), so a wrong pairing is easy to spot.
 */
function pearl(id: number, level: number): PouvoirRow {
  // The level ends up only in names and text, not in a field of its own, so a reader of the row
  // cannot calculate with it. The effect goes through limited rather than gives because the text
  // promises one use a day. txtSorts is a pair with English first; swapping the two strings would
  // still compile.
  return {
    id,
    nom_EN: `Pearl of Power [level ${level}]`,
    nom_FR: `Perle de thaumaturge [niveau ${level}]`,
    ...limited({
      txtSorts: [
        `Pearl of Power - 1/day, you recall a prepared spell of level ${level}`,
        `Perle de thaumaturge - 1/j, vous rappelez un sort préparé de niveau ${level}`,
      ],
    }),
  };
}

/** What ioun stones and pearls of power do. */
export const stonePowers: readonly PouvoirRow[] = magic([
  pearl(1779, 1),
  pearl(1780, 2),
  pearl(1781, 3),
  pearl(1782, 4),
  pearl(1783, 5),
  pearl(1784, 6),
  pearl(1785, 7),
  pearl(1786, 8),
  pearl(1787, 9),
  {
    id: 1788,
    nom_EN: 'Pearl of Power [two 6th-level spells]',
    nom_FR: 'Perle de thaumaturge [deux sorts de niveau 6]',
    ...limited({
      txtSorts: [
        'Pearl of Power - 1/day, you recall two prepared spells up to level 6',
        "Perle de thaumaturge - 1/j, vous rappelez deux sorts préparés jusqu'au niveau 6",
      ],
    }),
  },
  {
    id: 1947,
    nom_EN: 'Ioun Stone, Clear Spindle',
    nomV_EN: 'Clear Spindle Ioun Stone',
    nom_FR: 'Pierre ioun, fuseau transparent',
    nomV_FR: 'Fuseau transparent',
    ...gives({ pas_besoin_manger: true }),
  },
  {
    id: 1948,
    nom_EN: 'Ioun Stone, Dusty Rose Prism',
    nomV_EN: 'Dusty Rose Prism Ioun Stone',
    nom_FR: 'Pierre ioun, prisme rose poussiéreux',
    nomV_FR: 'Prisme rose poussiéreux',
    ...gives({ CA_int: 1 }),
  },
  {
    id: 2017,
    nom_EN: 'Ioun Stone, Dark Blue Rhomboid',
    nomV_EN: 'Dark Blue Rhomboid Ioun Stone',
    nom_FR: 'Pierre ioun, rhomboïde bleu foncé',
    nomV_FR: 'Rhomboïde bleu foncé',
    ...granting('1509,'),
  },
  {
    id: 2033,
    nom_EN: 'Ioun Stone, Iridescent Spindle',
    nomV_EN: 'Iridescent Spindle Ioun Stone',
    nom_FR: 'Pierre ioun, fuseau iridescent',
    nomV_FR: 'Fuseau iridescent',
    ...gives({ txtJS: ['Needs - you do not need to breathe', "Besoins - vous n'avez pas besoin de respirer"] }),
  },
  {
    id: 2041,
    nom_EN: 'Ioun Stone, Pearly White Spindle',
    nomV_EN: 'Pearly White Spindle Ioun Stone',
    nom_FR: 'Pierre ioun, fuseau blanc nacré',
    nomV_FR: 'Fuseau blanc nacré',
    ...gives({
      txtRes: [
        'Pearly White Spindle - you regain 1 hit point every 10 minutes',
        'Fuseau blanc nacré - vous récupérez 1 point de vie toutes les 10 minutes',
      ],
    }),
  },
  {
    id: 2086,
    nom_EN: 'Ioun Stone, Orange Prism',
    nomV_EN: 'Orange Prism Ioun Stone',
    nom_FR: 'Pierre ioun, prisme orange',
    ...gives({ NLS_pui: 1 }),
  },
  {
    id: 2087,
    nom_EN: 'Ioun Stone, Pale Green Prism',
    nomV_EN: 'Pale Green Prism Ioun Stone',
    nom_FR: 'Pierre ioun, prisme vert pâle',
    ...gives({ attaque_comp: 1, JS_comp: 1, comp_glob_com: 1, test_de_carac: 1 }),
  },
  told('txtComb', {
    id: 9012,
    nom_EN: 'Ioun Stone, Pale Lavender Ellipsoid',
    nomV_EN: 'Pale Lavender Ellipsoid Ioun Stone',
    nom_FR: 'Pierre ioun, ellipsoïde bleu lavande',
    resume_EN: 'With a readied action, absorbs spells up to level 4; 20 levels in all.',
    resume_FR: "Par une action préparée, absorbe les sorts jusqu'au niveau 4 ; 20 niveaux en tout.",
  }),
  told('txtComb', {
    id: 9013,
    nom_EN: 'Ioun Stone, Lavender and Green Ellipsoid',
    nomV_EN: 'Lavender and Green Ellipsoid Ioun Stone',
    nom_FR: 'Pierre ioun, ellipsoïde vert et lavande',
    resume_EN: 'With a readied action, absorbs spells up to level 8; 50 levels in all.',
    resume_FR: "Par une action préparée, absorbe les sorts jusqu'au niveau 8 ; 50 niveaux en tout.",
  }),
  told('txtComb', {
    id: 9014,
    nom_EN: 'Ioun Stone, Vibrant Purple Prism',
    nomV_EN: 'Vibrant Purple Prism Ioun Stone',
    nom_FR: 'Pierre ioun, prisme violet',
    resume_EN: 'Holds 3 levels of spells that you can cast.',
    resume_FR: 'Contient 3 niveaux de sorts que vous pouvez lancer.',
  }),
]);
