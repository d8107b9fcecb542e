/** What hunters and their companions take on from animals, but for ability scores. */

import { reached } from '../levels/by-level';
import { hunterLevel } from '../levels/level-in';
import { type NumberRule, toAll } from './shared-rows';

const byLevel =
  (first: number, from8: number, from15: number): NumberRule =>
  (c) =>
    reached(hunterLevel(c), { 0: first, 8: from8, 15: from15 });

const skilled = byLevel(4, 6, 8);

toAll(['perception_apt'], { 4710: skilled }); // Falcon
toAll(['natation_apt', 'acrobaties_sauts_apt'], { 4711: skilled }); // Frog
toAll(['escalade_apt'], { 4712: skilled }); // Monkey
toAll(['discretion_apt'], { 4714: skilled }); // Owl

toAll(['vis_noi'], { 4707: byLevel(60, 90, 90) }); // Bat
toAll(['per_av'], { 4707: byLevel(0, 0, 10) }); // Bat
toAll(['VD_bon'], { 4716: byLevel(5, 10, 20) }); // Stag
toAll(['odorat'], { 4718: byLevel(10, 20, 1) }); // Wolf: a range, then scent as keen as a wolf's
