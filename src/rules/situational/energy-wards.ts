/** Spells that take damage in place of the creature. */

import type { Bilingual } from '../../text/language';
import { entered, isEntered, withValue } from './rows';
import { type SituationalRule, situational } from './table';

const energies = {
  fire: { french: 'feu', ofFrench: 'de feu' },
  cold: { french: 'froid', ofFrench: 'de froid' },
  acid: { french: 'acide', ofFrench: "d'acide" },
  sonic: { french: 'son', ofFrench: 'de son' },
  electricity: { french: 'électricité', ofFrench: "d'électricité" },
} as const;

type Energy = keyof typeof energies;

/** What a ward absorbs grows up to caster level 10. */
const wards =
  (perLevel: number, [spell, frenchSpell]: Bilingual) =>
  (energy: Energy): SituationalRule =>
    withValue(entered, (casterLevel) => {
      const { french, ofFrench } = energies[energy];
      const absorbed = perLevel * Math.min(10, casterLevel);
      return [
        `${spell} (${energy}) - absorbs ${absorbed} ${energy} damage`,
        `${frenchSpell} (${french}) - absorbe ${absorbed} dégâts ${ofFrench}`,
      ];
    });

const protection = wards(12, ['Protection from Energy', 'Protection contre les énergies destructives']);
const reservoir = wards(6, ['Draconic Reservoir', 'Réservoir draconique']);

const halved = (shield: Bilingual, energy: Energy): Bilingual => [
  `Fire Shield (${shield[0]}) - you take only half damage from ${energy}-based attacks. If such an attack allows a Reflex save for half damage, you take no damage on a successful saving throw`,
  `Bouclier de feu (${shield[1]}) - vous subissez des dégâts réduits de moitié contre les attaques basées sur le ${energies[energy].french} (sur un jet de Ref réussi pour demi-dégâts vous ne subissez aucun dégât)`,
];
const warmShield = halved(['warm', 'chaud'], 'cold');
const coldShield = halved(['cold', 'froid'], 'fire');

situational('txtRes', {
  2643: protection('fire'), // Protection from Energy (fire)
  2644: protection('cold'), // Protection from Energy (cold)
  2645: protection('acid'), // Protection from Energy (acid)
  2646: protection('sonic'), // Protection from Energy (sonic)
  2647: protection('electricity'), // Protection from Energy (electricity)
  // Stoneskin
  2897: withValue(entered, (casterLevel) => {
    const absorbed = 10 * Math.min(15, casterLevel);
    return [`Stoneskin - absorbs ${absorbed} damage points`, `Peau de pierre - absorbe ${absorbed} points de dégâts`];
  }),
  2905: withValue(isEntered(0), (isWarm) => (isWarm ? warmShield : coldShield)), // Fire Shield
  5793: reservoir('fire'), // Draconic Reservoir (fire)
  5794: reservoir('cold'), // Draconic Reservoir (cold)
  5795: reservoir('acid'), // Draconic Reservoir (acid)
  5796: reservoir('electricity'), // Draconic Reservoir (electricity)
});
