/*
 * Lists the powers of the aberrant bloodline, grouped by kind of ability: one features call each
 * for 'Ext', 'Sur' and 'Mag'. The groups are spread into one flat array, and each call passes the
 * bloodline's code once, as its last argument.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, defence, features, manyADay, namesake } from '../features';

/**
 * Grouping by kind puts the ids out of order, but 3279 to 3284 each occur once.
 */
export const aberrantPowers: readonly PouvoirRow[] = [
  ...features(
    'Ext',
    [
      {
        id: 3279,
        ...namesake('Bloodline Arcana', 'Arcanes de lignage', 'aberrant', 'aberrant'),
        ...gives({ txtSorts: ['Polymorph spells - last 50% longer', 'Sorts de métamorphose - durent 50% de plus'] }),
      },
      { id: 3281, nom_EN: 'Long Limbs', nom_FR: 'Longs membres' },
      { id: 3282, nom_EN: 'Unusual Anatomy', nom_FR: 'Anatomie hors du commun', ...defence },
      {
        id: 3284,
        nom_EN: 'Aberrant Form',
        nom_FR: 'Forme aberrante',
        ...gives({ imm_coups_critiques: true, imm_attaques_sournoises: true, vis_av: 60, RD_tout: 5 }),
      },
    ],
    { lignage: '65,' },
  ),
  ...features('Sur', [{ id: 3283, nom_EN: 'Alien Resistance', nom_FR: "Résistance de l'au-delà", ...defence }], {
    lignage: '65,',
  }),
  ...features('Mag', [{ id: 3280, nom_EN: 'Acidic Ray', nom_FR: "Rayon d'acide", ...attack, ...manyADay }], {
    lignage: '65,',
  }),
];
