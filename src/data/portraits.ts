/** The portraits of characters who have none of their own: the races that share them, and the drawing for each sex. */
export const portraitGroups = [
  { races: [1, 3, 9, 11], M: 'elf-helmet', F: 'woman-elf-face' }, // Half-elf, Elf, Aasimar, Duergar
  { races: [2, 7, 8, 12], M: 'dwarf-face', F: 'dwarf-helmet' }, // Half-orc, Dwarf, Orc, Goblin
  { races: [4, 5, 10], M: 'hood', F: 'cowled' }, // Gnome, Halfling, Drow
  { races: [6], M: 'swordman', F: 'swordwoman' }, // Human
];

/** The drawing in the app's own icon. */
export const coverDrawing = 'dragon-head';
