import type { Picture } from './picture.js';
import { dot, pen } from './strokes.js';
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

const { line, ring } = pen(2.4);
const skills: Record<string, Picture> = {
  Comp_classe: { drawings: [ring(12, 12, 9) + line([7.8, 12.3], [10.8, 15.3], [16.2, 9])], colour: 'green' },
  Comp_pasClasse: { drawings: [ring(12, 12, 9)], colour: 'steel' },
  Comp_famille: { drawings: [ring(12, 12, 9) + dot(7.8, 12) + dot(12, 12) + dot(16.2, 12)], colour: 'gold' },
};

export const powers = { ...schools, ...descriptors, ...feats, ...masterpieces, ...skills };
