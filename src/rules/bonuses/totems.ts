import { domainLevel } from '../levels/level-in';
import { bonus, each } from '../tables/bonuses';
import { ifEntered, toAll } from './shared-rows';

/** Totem transformations: swifter, with keener senses, or with an animal's weapons or hide, as chosen. */
const SWIFT = 0;
const KEEN = 1;

const EAGLE = 6240;
const LION = 6241;
const WOLF = 6242;
const BEAR = 6243;
const SERPENT = 6244;

const running = [LION, WOLF];
const smelling = [LION, WOLF, BEAR, SERPENT];

bonus('VD_bon', { ...each(running, ifEntered(SWIFT, 20)), [BEAR]: ifEntered(SWIFT, 10) });
bonus('VD_vol_change', { [EAGLE]: ifEntered(SWIFT, 30) });
bonus('vol_man', { [EAGLE]: ifEntered(SWIFT, 3, 5) });
toAll(['VD_nag_change', 'VD_esc_change'], { [SERPENT]: ifEntered(SWIFT, 20) });
bonus('natation_rac', { [BEAR]: ifEntered(SWIFT, 4) });

bonus('vis_noc', each([EAGLE, ...smelling], ifEntered(KEEN, 1)));
bonus('odorat', each(smelling, ifEntered(KEEN, 1)));
bonus('perception_rac', {
  [EAGLE]: ifEntered(KEEN, 4),
  6257: (c) => Math.max(1, Math.floor(domainLevel(c, 165) / 2)), // Eyes of the Hawk
});
