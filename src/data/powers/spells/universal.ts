/*
 * Lists the spells of the universal school, written as short literal rows that the shared spell
 * builder turns into full ones when the module loads.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { spells } from './spell-rows';

/**
 * Levels and flags are unpacked onto each row: Wish ends up with Ens: 9, sort_info_parant: true
 * and sort_materiel: true, without the two nested fields. Level 0 is a real level, as on
 * Prestidigitation, so test whether the class key is present, not whether its value is truthy.
 */
export const universalSpells: readonly PouvoirRow[] = spells('Uni', [
  {
    id: 1112,
    nom_EN: 'Prestidigitation',
    nom_FR: 'Prestidigitation',
    levels: { Ens: 0, Mag: 0, Bar: 0 },
    resume_EN: 'Small tricks for an hour.',
    resume_FR: 'De menus tours pendant une heure.',
  },
  {
    id: 1113,
    nom_EN: 'Arcane Mark',
    nom_FR: 'Signature magique',
    levels: { Ens: 0, Mag: 0 },
    resume_EN: 'Writes a personal rune, visible or not.',
    resume_FR: 'Inscrit une rune personnelle, visible ou non.',
  },
  {
    id: 2686,
    nom_EN: 'Wish',
    nom_FR: 'Souhait',
    levels: { Ens: 9 },
    flags: ['sort_info_parant', 'sort_materiel'],
    resume_EN: 'Grants almost anything you can say.',
    resume_FR: 'Accorde presque tout ce que vous savez formuler.',
  },
  {
    id: 2949,
    nom_EN: 'Permanency',
    nom_FR: 'Permanence',
    levels: { Ens: 5 },
    flags: ['sort_materiel'],
    resume_EN: 'Makes some spells permanent.',
    resume_FR: 'Rend certains sorts permanents.',
  },
  {
    id: 3010,
    nom_EN: 'Limited Wish',
    nom_FR: 'Souhait limité',
    levels: { Ens: 7 },
    flags: ['sort_materiel'],
    resume_EN: 'Grants a wish, within limits.',
    resume_FR: 'Exauce un souhait, avec des limites.',
  },
]);
