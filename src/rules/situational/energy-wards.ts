import { entered, isEntered, tells } from './rows';
import { type Lines, type SituationalRule, situational } from './table';

/** Spells that take damage in place of the creature. */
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
  (perLevel: number, [spell, frenchSpell]: Lines) =>
  (energy: Energy): SituationalRule =>
    tells(entered, (casterLevel) => {
      const { french, ofFrench } = energies[energy];
      const absorbed = perLevel * Math.min(10, casterLevel);
      return [
        `${spell} (${energy}) - absorbs ${absorbed} ${energy} damage`,
        `${frenchSpell} (${french}) - absorbe ${absorbed} dégâts ${ofFrench}`,
      ];
    });

const protection = wards(12, ['Protection from Energy', 'Protection contre les énergies destructives']);
const reservoir = wards(6, ['Draconic Reservoir', 'Réservoir draconique']);

const halved = (shield: Lines, energy: Energy): Lines => [
  `Fire Shield (${shield[0]}) - you take only half damage from ${energy}-based attacks. If such an attack allows a Reflex save for half damage, you take no damage on a successful saving throw`,
  `Bouclier de feu (${shield[1]}) - vous ne subissez des dégâts réduits de moitié contre les attaques basées sur le ${energies[energy].french} (sur un jet de Ref réussi pour demi-dégâts vous ne subissez aucun dégât)`,
];
const warmShield = halved(['warm', 'chaud'], 'cold');
const coldShield = halved(['cold', 'froid'], 'fire');

situational('txtRes', {
  2643: protection('fire'),
  2644: protection('cold'),
  2645: protection('acid'),
  2646: protection('sonic'),
  2647: protection('electricity'),
  // Stoneskin
  2897: tells(entered, (casterLevel) => {
    const absorbed = 10 * Math.min(15, casterLevel);
    return [`Stoneskin - absorbs ${absorbed} damage points`, `Peau de pierre - absorbe ${absorbed} points de dégâts`];
  }),
  2905: tells(isEntered(0), (isWarm) => (isWarm ? warmShield : coldShield)), // Fire Shield
  5793: reservoir('fire'),
  5794: reservoir('cold'),
  5795: reservoir('acid'),
  5796: reservoir('electricity'),
});
