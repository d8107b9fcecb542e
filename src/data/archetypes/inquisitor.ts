import type { ArchetypeRow } from '../../model/archetype';

export const inquisitorArchetypes: readonly ArchetypeRow[] = [
  {
    id: 109,
    nom_EN: 'Witch Hunter',
    nom_FR: 'Chasseur de sorcière',
    classe: 15,
    pou_niv1: '5299,', // Spell Sage
    pou_niv2: '5300,', // Knowledgeable Defense
    pou_niv6: '5302,', // Spell Scent
    pou_niv14: '5304,', // Witch's Bane
    pou_remp_niv1: '53,', // Monster Lore
    pou_remp_niv2: '5020,34,', // Detect Alignment, Track
    pou_remp_niv5: '5024,', // Discern Lies
    pou_remp_niv14: '5027,', // Exploit Weakness
    pou_remp_niv20: '5029,', // True Judgment
  },
];
