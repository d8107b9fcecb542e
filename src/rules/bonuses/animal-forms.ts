/** The forms of a shapeshifting ranger, whose highest level makes them stronger. */

import { flightGrades } from '../../model/ids/grades';
import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';
import { bonus } from '../tables/bonuses';
import { toAll } from './shared-rows';

const orMastered = (usual: number, mastered: number) => (c: Context) =>
  c.owns(powerIds.masterShifter) ? mastered : usual;

toAll(['acrobaties', 'escalade'], { 6630: orMastered(4, 10) }); // Form of the Cat
bonus('force_alt', { 6632: orMastered(4, 8) }); // Form of the Bear
bonus('CA_nat', { 6629: orMastered(2, 4) }); // Form of the Dragon

bonus('VD_aut', { 6630: orMastered(10, 20) }); // Form of the Cat
bonus('VD_nag_change', { 6631: orMastered(30, 60) }); // Form of the Otter
bonus('VD_vol_change', {
  6627: orMastered(0, 40), // Form of the Eagle
  6629: orMastered(0, 30), // Form of the Dragon
});
bonus('vol_man', {
  6627: orMastered(0, flightGrades.good), // Form of the Eagle
  6629: orMastered(0, flightGrades.average), // Form of the Dragon
});
