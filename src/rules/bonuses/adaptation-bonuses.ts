/** Speeds and senses that a ranger takes on from favoured enemies: the number of the trait by the enemy's power. */

import { isPouIn } from '../../text/id-lists';
import { adaptations } from './adaptation';
import { toAll } from './shared-rows';

const adapted = [
  {
    field: 'VD_aut',
    bonus: 10,
    traits: {
      3799: 2, // Favored Enemy I [Humanoid (goblinoid)]
      3800: 2, // Favored Enemy I [Humanoid (reptilian)]
    },
  },
  {
    field: 'VD_nag_aut',
    bonus: 15,
    traits: {
      3772: 7, // Favored Enemy I [Animal]
      3779: 5, // Favored Enemy I [Vermin]
      3790: 4, // Favored Enemy I [Humanoid (aquatic)]
    },
  },
  {
    field: 'VD_esc_aut',
    bonus: 15,
    traits: {
      3772: 1, // Favored Enemy I [Animal]
      3779: 1, // Favored Enemy I [Vermin]
    },
  },
  {
    field: 'vis_noc',
    bonus: 1,
    traits: {
      3772: 5, // Favored Enemy I [Animal]
      3773: 4, // Favored Enemy I [Construct]
      3774: 3, // Favored Enemy I [Magical beast]
      3775: 5, // Favored Enemy I [Dragon]
      3776: 3, // Favored Enemy I [Fey]
      3778: 1, // Favored Enemy I [Plant]
      3789: 3, // Favored Enemy I [Monstrous humanoid]
      3790: 1, // Favored Enemy I [Humanoid (aquatic)]
      3791: 2, // Favored Enemy I [Humanoid (elf)]
      3793: 6, // Favored Enemy I [Humanoid (gnome)]
      3797: 1, // Favored Enemy I [Humanoid (giant)]
    },
  },
  {
    field: 'vis_noi',
    bonus: 60,
    traits: {
      3771: 2, // Favored Enemy I [Aberration]
      3772: 2, // Favored Enemy I [Animal]
      3773: 1, // Favored Enemy I [Construct]
      3774: 1, // Favored Enemy I [Magical beast]
      3775: 1, // Favored Enemy I [Dragon]
      3777: 1, // Favored Enemy I [Undead]
      3779: 2, // Favored Enemy I [Vermin]
      3780: 1, // Favored Enemy I [Outsider (air)]
      3789: 1, // Favored Enemy I [Monstrous humanoid]
      3790: 3, // Favored Enemy I [Humanoid (aquatic)]
      3792: 1, // Favored Enemy I [Humanoid (gnoll)]
      3796: 1, // Favored Enemy I [Humanoid (dwarf)]
      3798: 1, // Favored Enemy I [Humanoid (orc)]
      3799: 1, // Favored Enemy I [Humanoid (goblinoid)]
      3800: 1, // Favored Enemy I [Humanoid (reptilian)]
    },
  },
] as const;

for (const { field, bonus, traits } of adapted) {
  const numbers: Readonly<Record<string, number>> = traits;
  toAll([field], {
    6646: (c, enemy) => (isPouIn(adaptations(c, enemy), numbers[enemy]) ? bonus : 0), // Adaptation
  });
}
