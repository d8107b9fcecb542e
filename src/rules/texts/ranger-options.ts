/** What a ranger chooses from: favoured enemies, what it adapts from them, favoured terrains, terrain mastery. */

import { labelText } from '../../app/language';
import { favouredEnemies } from '../../data/favoured-enemies';
import type { Perso } from '../../model/perso';
import { Pouvoirs } from '../../store/powers';
import { getValBazChp } from '../../text/bazar';
import { isPouIn } from '../../text/id-lists';
import type { Language } from '../../text/language';
import { intPar } from '../../text/parameters';
import { range } from '../../text/sequences';
import { premLetMaj } from '../../text/vocabulary';
import { idSet } from '../id-sets';
import { favouredTerrains, stepsOf, terrainSteps } from '../levels/training-steps';
import { labelOf } from './names';
import { optionItems, sortOptionsIfAny } from './options';

export function getTxtAda(power: number): string {
  return favouredEnemies.find((kind) => kind.power === power)?.adaptations?.join(',') ?? '';
}

/** The adaptations still open: the character keeps "3771_2,3,/3775_1," of those taken. */
export function genOptTxtAda(record: Perso, power: number, language: Language, alsoTaken = ''): string {
  const entries = getValBazChp(record.option_baz, 'adaptation', 'str').split('/');
  const taken = (entries.find((entry) => entry.startsWith(`${power}_`))?.slice(`${power}_`.length) ?? '') + alsoTaken;
  const adaptations = favouredEnemies.find((kind) => kind.power === power)?.adaptations ?? [];
  const open = adaptations.flatMap((label, place) =>
    isPouIn(taken, place + 1) ? [] : { text: premLetMaj(labelText(label, language)), value: place + 1 },
  );
  return sortOptionsIfAny(open, "'");
}

/** The favoured enemies with their bonuses, a new one counting as its first step. */
export function genOptTxtEnnJure(newPower: number, powers: string, language: Language): string {
  const owned = idSet(powers);
  const options = favouredEnemies.flatMap(({ power, label }) => {
    const step = stepsOf(power).findLastIndex((id) => owned.has(id)) + 1 || (newPower === power ? 1 : 0);
    return step > 0 ? { text: `${labelText(label, language)} +${2 * step}`, value: power } : [];
  });
  return options.length > 0 ? `[${optionItems(options, "'")}]` : '';
}

const masteries = { first: 5841, count: 24 };

/** The favoured terrains with their bonuses. */
export function genOptTxtEnvPred(newPower: number, record: Perso, language: Language): string {
  return terrainOptions(favouredTerrains, language, (power, place) => {
    const times = terrainSteps(record, place + 1) + (power === newPower ? 1 : 0);
    return times > 0 ? ` +${2 * times}` : undefined;
  });
}

/** The terrains that can still be mastered; mastery begins with the second terrain. */
export function genOptTxtMaiTer(newTerrain: number, record: Perso, language: Language): string {
  return terrainOptions(masteries, language, (power, place) => {
    if (isPouIn(record.pouvoirs_du_perso_base, power)) return undefined;
    const terrain = place + 2;
    const isNew = newTerrain === favouredTerrains.first + terrain - 1;
    return isNew || terrainSteps(record, terrain) > 0 ? '' : undefined;
  });
}

/** The powers of a run that get a suffix, each named by what stands in parentheses. */
function terrainOptions(
  run: { first: number; count: number },
  language: Language,
  suffixOf: (power: number, place: number) => string | undefined,
): string {
  const options = range(run.first, run.first + run.count - 1).flatMap((power, place) => {
    const suffix = suffixOf(power, place);
    const chosen = Pouvoirs.getById(power);
    return suffix === undefined || !chosen ? [] : { text: intPar(labelOf(chosen, language)) + suffix, value: power };
  });
  return sortOptionsIfAny(options, "'");
}
