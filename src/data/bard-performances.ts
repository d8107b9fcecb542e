/** The performances of a bard and the level of each. */
export const bardPerformances: readonly (readonly [level: number, power: number])[] = [
  [1, 7], // Countersong
  [1, 8], // Distraction
  [1, 9], // Fascinate
  [1, 10], // Inspire Courage
  [3, 3225], // Inspire Competence
  [6, 3226], // Suggestion
  [8, 3227], // Dirge of Doom
  [9, 3228], // Inspire Greatness
  [12, 3229], // Soothing Performance
  [14, 3230], // Frightening Tune
  [15, 3231], // Inspire Heroics
  [18, 3232], // Mass Suggestion
  [20, 3233], // Deadly Performance
];

const none: readonly number[] = [];

/** What an archetype of the bard has in place of a performance. */
export const archetypePerformances: Readonly<Record<number, Readonly<Record<number, number | readonly number[]>>>> = {
  // Arcane Duelist
  11: { 7: 3234, 3226: 3235, 3232: 3236 },
  // Songhealer
  12: { 3230: 3239, 3233: 3240 },
  // Dervish Dancer
  13: {
    10: none,
    3226: none,
    3227: none,
    3228: none,
    3229: none,
    3230: none,
    3231: none,
    3232: none,
    3233: none,
  },
  // Archivist
  19: { 10: 6111, 3226: 6112, 3232: 6113 },
  // Street Performer
  20: { 7: none, 10: 6117, 3225: 6118, 3228: 6119, 3231: 6120 },
  // Court Bard
  21: { 10: 6124, 3225: 6125, 3227: 6126, 3230: 6127 },
  // Sea Singer
  22: { 7: 6133, 3225: 6134, 3226: 6135, 3232: 6136 },
  // Detective
  23: { 10: 6140, 3228: 6141, 3231: 6142 },
  // Sandman
  24: { 10: 6147, 3225: none, 3226: 6148, 3228: 6149, 3231: 6150, 3232: 6151, 3233: 6152 },
  // Magician
  25: { 7: none, 10: 6156, 3227: 6157, 3230: 6158 },
  // Savage Skald
  26: { 9: 6164, 3226: 6165, 3229: 6167, 3232: 6168 },
};

/** Song of the Fallen, which the Savage Skald knows besides. */
export const addedPerformance = { archetype: 26, level: 10, power: 6166 };
