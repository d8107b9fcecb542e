/*
 * Builds transmutation spells that turn the caster into a vermin, an undead or a monstrous
 * humanoid. The literal rows hold an id, names, class levels and summaries; one local helper fills
 * in what they share, then hands them to the common spell builder, which adds the type and school
 * and flattens the levels. The work is done once, when the module loads, and the result is a plain
 * list of finished rows.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { asking } from '../effects';
import { type SpellRow, spells } from './spell-rows';

/**
 * Takes rows with nested levels and returns flat ones. Row 7909 enters with levels { Ens: 8 } and
 * comes out of the spell builder with Ens: 8 directly on it and no key for Alc or Mag, since a
 * class missing from levels is left out instead of being set to 0.
 */
function forms(rows: readonly SpellRow[]): PouvoirRow[] {
  // Order matters in the merge: the defaults come first so that a row can override them, and the
  // result of asking comes last, so its fields win over both. It is given the row as written,
  // without the defaults, so it cannot see the 'meta' entry set here.
  return spells(
    'Tra',
    rows.map((row) => ({
      activation_utile: true,
      reg_meta: true,
      variable_a_entrer: 'meta',
      ...row,
      ...asking('tout', row),
    })),
  );
}

/** Spells beyond the core rules by which a creature takes another form. */
export const furtherPolymorphs: readonly PouvoirRow[] = [
  ...forms([
    {
      id: 7401,
      nom_EN: 'Vermin Shape I',
      nom_FR: 'Forme de vermine I',
      levels: { Ens: 4, Dru: 3, Alc: 4, Sor: 3, Mag: 4 },
      resume_EN: 'You turn into a Small or Medium vermin.',
      resume_FR: 'Vous devenez une vermine de taille P ou M.',
    },
    {
      id: 7402,
      nom_EN: 'Vermin Shape II',
      nom_FR: 'Forme de vermine II',
      levels: { Ens: 5, Dru: 4, Alc: 5, Sor: 4, Mag: 5 },
      resume_EN: 'You turn into a Tiny to Large vermin.',
      resume_FR: 'Vous devenez une vermine de taille TP à G.',
    },
    {
      id: 7906,
      nom_EN: 'Undead Anatomy I',
      nom_FR: 'Anatomie de mort-vivant I',
      levels: { Ens: 3, Alc: 3, Mag: 3 },
      resume_EN: 'You turn into a Small or Medium undead.',
      resume_FR: 'Vous devenez un mort-vivant de taille P ou M.',
    },
    {
      id: 7907,
      nom_EN: 'Undead Anatomy II',
      nom_FR: 'Anatomie de mort-vivant II',
      levels: { Ens: 5, Alc: 5, Mag: 5 },
      resume_EN: 'You turn into a Tiny to Large undead.',
      resume_FR: 'Vous devenez un mort-vivant de taille TP à G.',
    },
    {
      id: 7908,
      nom_EN: 'Undead Anatomy III',
      nom_FR: 'Anatomie de mort-vivant III',
      levels: { Ens: 6, Alc: 6, Mag: 6 },
      resume_EN: 'You turn into a Diminutive to Huge undead.',
      resume_FR: 'Vous devenez un mort-vivant de taille Min à TG.',
    },
    {
      id: 7909,
      nom_EN: 'Undead Anatomy IV',
      nom_FR: 'Anatomie de mort-vivant IV',
      levels: { Ens: 8 },
      resume_EN: 'You turn into an undead, even an incorporeal one.',
      resume_FR: 'Vous devenez un mort-vivant, même intangible.',
    },
    {
      id: 8030,
      nom_EN: 'Monstrous Physique I',
      nom_FR: 'Physique monstrueux I',
      levels: { Ens: 3, Alc: 3, Mag: 3 },
      resume_EN: 'You turn into a Small or Medium monstrous humanoid.',
      resume_FR: 'Vous devenez un humanoïde monstrueux de taille P ou M.',
    },
    {
      id: 8031,
      nom_EN: 'Monstrous Physique II',
      nom_FR: 'Physique monstrueux II',
      levels: { Ens: 4, Alc: 4, Mag: 4 },
      resume_EN: 'You turn into a Tiny to Large monstrous humanoid.',
      resume_FR: 'Vous devenez un humanoïde monstrueux de taille TP à G.',
    },
    {
      id: 8032,
      nom_EN: 'Monstrous Physique III',
      nom_FR: 'Physique monstrueux III',
      levels: { Ens: 5, Alc: 5, Mag: 5 },
      resume_EN: 'You turn into a Diminutive to Huge monstrous humanoid.',
      resume_FR: 'Vous devenez un humanoïde monstrueux de taille Min à TG.',
    },
    {
      id: 8033,
      nom_EN: 'Monstrous Physique IV',
      nom_FR: 'Physique monstrueux IV',
      levels: { Ens: 6, Alc: 6, Mag: 6 },
      resume_EN: 'You turn into a monstrous humanoid with more of its abilities.',
      resume_FR: 'Vous devenez un humanoïde monstrueux avec plus de ses pouvoirs.',
    },
  ]),
];
