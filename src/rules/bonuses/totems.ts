/** Totem transformations: swifter, with keener senses, or with an animal's weapons or hide, as chosen. */

import { powerIds } from '../../model/ids/powers';
import { halfAtLeast1 } from '../levels/by-level';
import { domainLevel } from '../levels/level-in';
import { bonus, each } from '../tables/bonuses';
import { ifEntered, toAll } from './shared-rows';

const SWIFT = 0;
const KEEN = 1;

const FEATHER_DOMAIN = 165;

const running = [powerIds.lionTotemTransformation, powerIds.wolfTotemTransformation];
const smelling = [
  powerIds.lionTotemTransformation,
  powerIds.wolfTotemTransformation,
  powerIds.bearTotemTransformation,
  powerIds.serpentTotemTransformation,
];

bonus('VD_bon', {
  ...each(running, ifEntered(SWIFT, 20)),
  6243: ifEntered(SWIFT, 10), // Totem Transformation [Bear]
});
bonus('VD_vol_change', { 6240: ifEntered(SWIFT, 30) }); // Totem Transformation [Eagle]
bonus('vol_man', { 6240: ifEntered(SWIFT, 3, 5) }); // Totem Transformation [Eagle]
toAll(['VD_nag_change', 'VD_esc_change'], { 6244: ifEntered(SWIFT, 20) }); // Totem Transformation [Serpent]
bonus('natation_rac', { 6243: ifEntered(SWIFT, 4) }); // Totem Transformation [Bear]

bonus('vis_noc', each([powerIds.eagleTotemTransformation, ...smelling], ifEntered(KEEN, 1)));
bonus('odorat', each(smelling, ifEntered(KEEN, 1)));
bonus('perception_rac', {
  6240: ifEntered(KEEN, 4), // Totem Transformation [Eagle]
  6257: (c) => halfAtLeast1(domainLevel(c, FEATHER_DOMAIN)), // Eyes of the Hawk
});
