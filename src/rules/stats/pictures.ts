import { characterPortraits } from '../../data/built-in-pictures';
import { Perso } from '../../model/perso';

/** The races that share a portrait. */
const portraitGroups = [
  [1, 3, 9, 11], // Half-elf, Elf, Aasimar, Duergar
  [2, 7, 8, 12], // Half-orc, Dwarf, Orc, Goblin
  [4, 5, 10], // Gnome, Halfling, Drow
  [6], // Human
];

/** The portrait of a character who has no own one; '' when there is none for the race. */
export function getBase64(sex: string, race: number): string {
  const group = portraitGroups.findIndex((races) => races.includes(race)) + 1;
  return characterPortraits[`${group}${sex}`] ?? '';
}

Perso.alwaysRules({
  avatar: (record) => record.avatar_base || getBase64(record.sexe, record.race),
  avatar_hauteur: (record) =>
    record.avatar_base_hauteur || `resources/icons/MagicItemSlots_${record.langue}_${record.sexe}.png`,
});
