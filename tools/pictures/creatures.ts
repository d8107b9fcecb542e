/*
 * Turns a table of creature types and one of attack kinds into named pictures and joins them in
 * one record. Both tables go through the same conversion, while a dashed ring drawn here by hand
 * stands for an empty type or attack.
 */
import type { Picture } from './picture.js';
import { pen } from './strokes.js';
import { pictures } from './tables.js';

const { arc } = pen(1.8);
/**
 * Eight arcs of 24 degrees, one starting every 45, leave gaps between them: 0 to 24, 45 to 69, and
 * so on.
 */
const nothing: Picture = {
  drawings: [Array.from({ length: 8 }, (_, i) => arc(12, 12, 9, i * 45, i * 45 + 24)).join('')],
  colour: 'steel',
};

/** Creature type to its drawing, for icons and portraits. It must suit all of the type: a paw, not a bear. */
export const creatureTypes = {
  aberration: ['brain-tentacle', 'violet'],
  animal: ['flat-paw-print', 'brown'],
  creature_artificielle: ['rock-golem', 'steel'],
  creature_magique: ['griffin-symbol', 'gold'],
  dragon: ['dragon-head', 'red'],
  exterieur: ['aura', 'blue'],
  exterieur_diable: ['imp', 'red'],
  fee: ['fairy', 'teal'],
  humanoide: ['barbute', 'blue'],
  humanoide_geant: ['giant', 'brown'],
  humanoide_monstrueux: ['minotaur', 'orange'],
  humanoide_orque: ['orc-head', 'green'],
  mort_vivant: ['raise-zombie', 'steel'],
  plante: ['vine-leaf', 'green'],
  vase: ['slime', 'green'],
  vermine: ['long-antennae-bug', 'orange'],
} as const;

/**
 * The prefix goes on here, so `dragon` in the table comes out as `type_dragon`.
 */
const icons = pictures(
  Object.fromEntries(Object.entries(creatureTypes).map(([type, [name, colour]]) => [`type_${type}`, [name, colour]])),
);

const attacks = pictures({
  typAtt_1: ['broadsword', 'red'],
  typAtt_2: ['crossed-swords', 'red'],
  typAtt_3: ['bo', 'red'],
  typAtt_4: ['high-shot', 'red'],
  typAtt_5: ['thrown-daggers', 'red'],
  typAtt_6: ['wolverine-claws', 'red'],
});

export const creatures = { ...icons, type_vide: nothing, ...attacks, typAtt_0: nothing };
