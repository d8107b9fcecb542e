import { characterPortraits } from '../../data/built-in-pictures';
import { portraitGroups } from '../../data/portraits';
import { Perso } from '../../model/perso';

/** The portrait of a character who has no own one; '' when there is none for the race. */
export function getBase64(sex: string, race: number): string {
  const group = portraitGroups.findIndex(({ races }) => races.includes(race)) + 1;
  return characterPortraits[`${group}${sex}`] ?? '';
}

Perso.alwaysRules({
  avatar: (record) => record.avatar_base || getBase64(record.sexe, record.race),
  avatar_hauteur: (record) =>
    record.avatar_base_hauteur || `resources/icons/MagicItemSlots_${record.langue}_${record.sexe}.png`,
});
