import { isPouIn } from '../../text/id-lists';
import { adaptations } from './adaptation';
import { toAll } from './shared-rows';

/** Speeds and senses that a ranger takes on from favoured enemies: the number of the trait by the enemy's power. */
const adapted = [
  { field: 'VD_aut', bonus: 10, traits: { 3799: 2, 3800: 2 } },
  { field: 'VD_nag_aut', bonus: 15, traits: { 3772: 7, 3779: 5, 3790: 4 } },
  { field: 'VD_esc_aut', bonus: 15, traits: { 3772: 1, 3779: 1 } },
  {
    field: 'vis_noc',
    bonus: 1,
    traits: {
      ...{ 3772: 5, 3773: 4, 3774: 3, 3775: 5, 3776: 3, 3778: 1, 3789: 3, 3790: 1, 3791: 2, 3793: 6, 3797: 1 },
    },
  },
  {
    field: 'vis_noi',
    bonus: 60,
    traits: {
      ...{ 3771: 2, 3772: 2, 3773: 1, 3774: 1, 3775: 1, 3777: 1, 3779: 2, 3780: 1 },
      ...{ 3789: 1, 3790: 3, 3792: 1, 3796: 1, 3798: 1, 3799: 1, 3800: 1 },
    },
  },
] as const;

for (const { field, bonus, traits } of adapted) {
  const numbers: Readonly<Record<string, number>> = traits;
  toAll([field], {
    6646: (c, enemy) => (isPouIn(adaptations(c, enemy), numbers[enemy]) ? bonus : 0), // Adaptation
  });
}
