/*
 * Converts one table of names into pictures that are all red and hold a single drawing without a
 * mark; a new entry needs only a name, a drawing and a colour.
 */
import { pictures } from './tables.js';

export const menu = pictures({
  sorts2: ['spell-book', 'red'],
  anatomy: ['juggler', 'red'],
  legende: ['scroll-unfurled', 'red'],
  star: ['stars-stack', 'red'],
  quill: ['quill-ink', 'red'],
  d20_NB: ['dice-twenty-faces-twenty', 'red'],
  up2red: ['upgrade', 'red'],
  compAni: ['wolf-head', 'red'],
  familier: ['raven', 'red'],
  destrier: ['horse-head', 'red'],
  setting_dragon: ['gears', 'red'],
  'frankenstein-creature': ['frankenstein-creature', 'red'],
  'fairy-wand': ['fairy-wand', 'red'],
  eidolon: ['spectre', 'red'],
  duality: ['duality', 'red'],
  masterpieces: ['lyre', 'red'],
});
