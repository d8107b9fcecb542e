/** On the lists of all elementalists. */
const ofEachElement: readonly number[] = [
  2375, // Summon Monster II
  2847, // Resist Energy
  5640, // Elemental Touch
  2642, // Protection from Energy
  5627, // Elemental Aura
  5792, // Draconic Reservoir
  2377, // Summon Monster IV
  2835, // Elemental Body I
  5665, // Detonate
  5815, // Dragon's Breath
  2378, // Summon Monster V
  2836, // Elemental Body II
  2969, // Planar Binding, Lesser
  5607, // Planar Adaptation
  2379, // Summon Monster VI
  2837, // Elemental Body III
  2938, // Planar Binding
  1080, // Elemental Body IV
  2380, // Summon Monster VII
  5608, // Planar Adaptation, Mass
  2381, // Summon Monster VIII
  3032, // Planar Binding, Greater
  3054, // Gate
];

/** What a wizard's elemental school has on its list besides the spells with the descriptor of the element. */
export const elementalistSpells: Readonly<Record<number, readonly number[]>> = {
  // Air
  34: [
    ...ofEachElement,
    1108, // Message
    1133, // Shocking Grasp
    1176, // Feather Fall
    1195, // Levitate
    2548, // Lightning Bolt
    2599, // Fly
    2906, // Shout
    2948, // Overland Flight
    8525, // Suffocation
    1079, // Chain Lightning
    2520, // Control Weather
    4560, // Fly, Mass
    3024, // Shout, Greater
    4562, // Stormbolts
    5818, // Suffocation, Mass
  ],
  // Water
  37: [
    ...ofEachElement,
    1098, // Ray of Frost
    1074, // Obscuring Mist
    2519, // Fog Cloud
    2887, // Sleet Storm
    2896, // Water Breathing
    2602, // Wall of Ice
    2664, // Ice Storm
    2912, // Solid Fog
    2662, // Cone of Cold
    2935, // Cloudkill
    2965, // Freezing Sphere
    2520, // Control Weather
    2392, // Horrid Wilting
    3027, // Polar Ray
  ],
  // Fire
  40: [
    ...ofEachElement,
    2480, // Pyrotechnics
    2905, // Fire Shield
  ],
  // Earth
  45: [
    ...ofEachElement,
    1101, // Acid Splash
    1152, // Grease
    2476, // Acid Arrow
    2482, // Glitterdust
    2852, // Shatter
    5655, // Create Pit
    2477, // Stinking Cloud
    5701, // Spiked Pit
    2897, // Stoneskin
    5699, // Acid Pit
    2945, // Passwall
    5700, // Hungry Pit
    2968, // Acid Fog
    2970, // Wall of Iron
    2979, // Flesh to Stone
    2982, // Stone to Flesh
    1198, // Reverse Gravity
    3009, // Statue
    3040, // Iron Body
  ],
};
