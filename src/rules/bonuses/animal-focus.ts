import { hunterLevel, steps } from './levels';
import type { NumberRule } from './shared-rows';
import { bonus } from './table';

/** What hunters and their companions take on from animals, but for ability scores. */
const byLevel =
  (first: number, from8: number, from15: number): NumberRule =>
  (c) =>
    steps(hunterLevel(c), { 0: first, 8: from8, 15: from15 });

const skilled = byLevel(4, 6, 8);

bonus('perception_apt', { 4710: skilled }); // Falcon
bonus('natation_apt', { 4711: skilled }); // Frog
bonus('acrobaties_sauts', { 4711: skilled }); // Frog
bonus('escalade_apt', { 4712: skilled }); // Monkey
bonus('discretion_apt', { 4714: skilled }); // Owl

bonus('vis_noi', { 4707: byLevel(60, 90, 90) }); // Bat
bonus('per_av', { 4707: byLevel(0, 0, 10) }); // Bat
bonus('VD_bon', { 4716: byLevel(5, 10, 20) }); // Stag
// Wolf: scent at a distance, then as keen as a wolf's
bonus('odorat', { 4718: byLevel(10, 20, 1) });
