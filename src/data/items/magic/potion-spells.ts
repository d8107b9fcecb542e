/** The spells of the core rulebook that can be drunk as potions: those that work on a creature at once. */
export const potionSpells = [
  1038, // Resistance
  2616, // Stabilize
  2617, // Virtue
  3063, // Guidance
  1044, // Endure Elements
  1114, // Protection from Law
  1115, // Protection from Good
  1116, // Protection from Chaos
  1117, // Protection from Evil
  1146, // Mage Armor
  1165, // Enlarge Person
  1176, // Feather Fall
  1184, // Reduce Person
  1186, // Jump
  2356, // Cure Light Wounds
  2618, // Shield of Faith
  2620, // Sanctuary
  2659, // Remove Fear
  3069, // Hide from Undead
  3157, // Hide from Animals
  3159, // Pass without Trace
  3160, // Magic Fang
  1036, // Barkskin
  1195, // Levitate
  1200, // Aid
  2363, // Cure Moderate Wounds
  2474, // Blur
  2608, // Invisibility
  2622, // Bull's Strength
  2623, // Cat's Grace
  2624, // Bear's Endurance
  2625, // Fox's Cunning
  2626, // Owl's Wisdom
  2627, // Eagle's Splendor
  2634, // Lesser Restoration
  2844, // Spider Climb
  2846, // Protection from Arrows
  2847, // Resist Energy
  2855, // Misdirection
  2869, // Darkvision
  3077, // Remove Paralysis
  3082, // Delay Poison
  3140, // Undetectable Alignment
  866, // Haste
  1076, // Gaseous Form
  2358, // Cure Serious Wounds
  2364, // Neutralize Poison
  2366, // Remove Disease
  2572, // Tongues
  2599, // Fly
  2603, // Heroism
  2642, // Protection from Energy
  2657, // Remove Curse
  2878, // Rage
  2882, // Displacement
  2896, // Water Breathing
  2984, // Nondetection
  3091, // Remove Blindness/Deafness
  3093, // Water Walk
  3142, // Good Hope
  3163, // Greater Magic Fang
];

/** And those that are rubbed on things as oils. */
export const oilSpells = [
  1095, // Light
  2615, // Purify Food and Drink
  1188, // Magic Weapon
  3072, // Magic Stone
  3155, // Shillelagh
  3206, // Bless Weapon
  2384, // Darkness
  2668, // Align Weapon
  2867, // Make Whole
  2889, // Gentle Repose
  1516, // Greater Magic Weapon
  2637, // Daylight
  2639, // Magic Vestment
  2891, // Keen Edge
  2893, // Flame Arrow
];
