import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import type { Perso } from '../../model/perso';
import type { Menu } from '../../model/pick-list-entries';
import { inOrder } from '../../platform/store';
import { Menus } from '../../store/pick-lists';
import { isPouIn } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { findNivCla, findNLSCla } from '../levels/class-levels';
import { pendingLevels } from '../levels/experience';

/** What a character must have to find an entry in its More menu. The others are always there. */
const needs: Readonly<Record<number, (perso: Perso) => boolean>> = {
  1: (perso) => perso.sort_menu, // Spells
  7: (perso) => pendingLevels(perso) !== 0, // Level Up
  8: (perso) => perso.compagnon_animal_niv !== 0, // Animal Companion
  9: (perso) => perso.familier_niv !== 0, // Familiar
  10: (perso) => perso.destrier_niv !== 0, // Mount
  14: (perso) => isPouIn(perso.pouvoirs_du_perso, powerIds.eidolon), // Eidolon
  16: (perso) => findNLSCla(perso, classIds.bard) >= 4, // Masterpieces
};

const SPELLS = 1;
const LEVEL_UP = 7;
const withExtracts = { EN: 'Spells/Extracts', FR: 'Sorts/Extraits' };

export type MenuEntry = Pick<Menu, 'id' | 'icone'> & { name: string; badge?: number };

/** The More menu of a character, in the order of the alphabet. */
export function genMenuOpt(perso: Perso): MenuEntry[] {
  const language = languageSuffix(perso.langue);
  const offered = Menus.where(({ id }) => needs[id]?.(perso) ?? true);
  const makesExtracts = findNivCla(perso, classIds.alchemist) > 0;
  return inOrder(offered, [`nomCS_${language}`]).map((entry) => ({
    id: entry.id,
    icone: entry.icone,
    name: entry.id === SPELLS && makesExtracts ? withExtracts[language] : entry[`nom_${language}`],
    badge: entry.id === LEVEL_UP ? Math.max(0, pendingLevels(perso)) : undefined,
  }));
}
