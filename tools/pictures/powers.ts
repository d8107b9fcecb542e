/*
 * Collects the pictures for schools, descriptors, feats, masterpieces and skills into one record.
 * Most come from tables of drawing names, and the masterpieces get their table computed from the
 * names themselves. The skill signs skip the tables and are drawn directly with strokes, but have
 * the same picture shape, so all groups can be merged.
 */
import type { Picture } from './picture.js';
import { dot, pen, star } from './strokes.js';
import { pictures } from './tables.js';

const schools = pictures({
  Ecole_Abj: ['magic-shield', 'blue'],
  Ecole_Div: ['crystal-ball', 'teal'],
  Ecole_Enc: ['charm', 'violet'],
  Ecole_Evo: ['fire-spell-cast', 'orange'],
  Ecole_Ill: ['domino-mask', 'violet'],
  Ecole_Inv: ['magic-portal', 'gold'],
  Ecole_Nec: ['death-skull', 'steel'],
  Ecole_Tra: ['frog', 'green'],
  Ecole_Uni: ['star-swirl', 'red'],
});

const descriptors = pictures({
  reg_feu: ['flame', 'orange'],
  reg_air: ['whirlwind', 'teal'],
  reg_eau: ['water-drop', 'blue'],
  reg_terre: ['rock', 'brown'],
  reg_bois: ['oak-leaf', 'green'],
  reg_metal: ['metal-bar', 'steel'],
  reg_froid: ['snowflake-2', 'blue'],
  reg_acide: ['acid', 'green'],
  reg_elec: ['lightning-helix', 'gold'],
  reg_son: ['sonic-boom', 'violet'],
  reg_bien: ['angel-wings', 'gold'],
  reg_loi: ['scales', 'blue'],
  reg_chaos: ['spiky-explosion', 'violet'],
  reg_mal: ['devil-mask', 'red'],
});

/**
 * A list in place of a single name puts several drawings in one picture. Two are scaled to 0.56
 * and set at the top left and bottom right.
 */
const feats = pictures({
  Don_base: ['star-medal', 'gold'],
  Don_combat: ['crossed-swords', 'red'],
  Don_critique: ['bullseye', 'red'],
  Don_equipe: ['three-friends', 'blue'],
  Don_equipeCombat: [['three-friends', 'crossed-swords'], 'blue'],
  Don_creaObj: ['anvil-impact', 'orange'],
  Don_metamagie: ['fairy-wand', 'violet'],
  tour: ['sitting-dog', 'brown'],
  'astuce du chasseur': ['wolf-trap', 'green'],
});

/** Drawings of the performances that a masterpiece can need. */
const performances = {
  Chant: 'musical-notes',
  Claviers: 'piano-keys',
  Cordes: 'lyre',
  Danse: 'ballerina-shoes',
  Declamation: 'public-speaker',
  Drame: 'drama-masks',
  Farce: 'jester-hat',
  Percussions: 'drum',
  Vent: 'pan-flute',
};
/**
 * `Cordes_Percussions_Vent` gives lyre, drum and pan flute, placed in that order. Every part must
 * be a key of `performances`, since the cast hides a missing one from the type check. Three parts
 * are the most that have a layout; with a fourth, all would be drawn at full size over each other.
 */
const masterpieces = pictures(
  Object.fromEntries(
    [
      'Chant',
      'Chant_Declamation',
      'Claviers',
      'Claviers_Vent',
      'Cordes',
      'Cordes_Percussions_Vent',
      'Cordes_Vent',
      'Danse',
      'Declamation',
      'Drame',
      'Drame_Declamation',
      'Drame_Farce',
      'Farce',
      'Farce_Declamation',
      'Percussions',
      'Percussions_Vent',
    ].map((name) => [
      `chefoeuvre_${name}`,
      [name.split('_').map((part) => performances[part as keyof typeof performances]), 'gold'],
    ]),
  ),
);

/** Marks that nobody takes for a box to tick. */
const skills: Record<string, Picture> = {
  Comp_classe: { drawings: [star(10)], colour: 'green' },
  Comp_pasClasse: { drawings: [pen(2).line([9, 12], [15, 12])], colour: 'steel' },
  Comp_famille: { drawings: [dot(5.5, 12, 2) + dot(12, 12, 2) + dot(18.5, 12, 2)], colour: 'gold' },
};

/**
 * No name occurs in two groups, so the order of the spreads does not matter; a repeated name would
 * keep its last picture.
 */
export const powers = { ...schools, ...descriptors, ...feats, ...masterpieces, ...skills };
