import { labelText } from '../../app/language';
import { favouredEnemies } from '../../data/favoured-enemies';
import type { Perso } from '../../model/perso';
import { Pouvoirs } from '../../store/powers';
import { getValBazChp } from '../../text/bazar';
import { isPouIn } from '../../text/id-lists';
import { getValTiretCode } from '../../text/numbered-codes';
import { intPar } from '../../text/parameters';
import { premLetMaj } from '../../text/vocabulary';
import { idSet } from '../id-sets';
import { stepsOf } from '../levels/training-steps';
import { labelOf } from './names';
import { option, sortOptions } from './options';

/** What a ranger chooses from: favoured enemies, what it adapts from them, favoured terrains, terrain mastery. */
export function getTxtAda(power: number): string {
  return favouredEnemies.find((kind) => kind.power === power)?.adaptations?.join(',') ?? '';
}

/** The adaptations still open: the character keeps "3771_2,3,/3775_1," of those taken. */
export function genOptTxtAda(record: Perso, power: number, language: string, alsoTaken = ''): string {
  const entries = getValBazChp(record.option_baz, 'adaptation', 'str').split('/');
  const taken = (entries.find((entry) => entry.startsWith(`${power}_`))?.slice(`${power}_`.length) ?? '') + alsoTaken;
  const adaptations = favouredEnemies.find((kind) => kind.power === power)?.adaptations ?? [];
  const open = adaptations.map((label, place) =>
    isPouIn(taken, place + 1) ? '' : option(premLetMaj(labelText(label, language)), place + 1, "'"),
  );
  return open.join('') && sortOptions(open.join(''));
}

/** The favoured enemies with their bonuses, a new one counting as its first step. */
export function genOptTxtEnnJure(newPower: number, powers: string, language: string): string {
  const owned = idSet(powers);
  const options = favouredEnemies.map(({ power, label }) => {
    const step = stepsOf(power).findLastIndex((id) => owned.has(id)) + 1 || (newPower === power ? 1 : 0);
    return step && option(`${labelText(label, language)} +${2 * step}`, power, "'");
  });
  const listed = options.filter(Boolean).join('');
  return listed && `[${listed.slice(0, -1)}]`;
}

const terrains = { first: 3941, count: 44 };
const masteries = { first: 5841, count: 24 };

/** How often each favoured terrain was chosen: one count a terrain, joined by "_". */
function timesChosen(record: Perso, field: number): number {
  return getValTiretCode(getValBazChp(record.option_baz, 'envPred', 'str'), field) || 0;
}

/** The favoured terrains with their bonuses. */
export function genOptTxtEnvPred(newPower: number, record: Perso, language: string): string {
  return terrainOptions(terrains, language, (power, place) => {
    const times = timesChosen(record, place + 1) + (power === newPower ? 1 : 0);
    return times > 0 ? ` +${2 * times}` : undefined;
  });
}

/** The terrains that can still be mastered; mastery begins with the second terrain. */
export function genOptTxtMaiTer(newPower: number, record: Perso, language: string): string {
  return terrainOptions(masteries, language, (power, place) => {
    if (isPouIn(record.pouvoirs_du_perso_base, power)) return undefined;
    return power === newPower || timesChosen(record, place + 2) > 0 ? '' : undefined;
  });
}

/** The powers of a run that get a suffix, each named by what stands in parentheses. */
function terrainOptions(
  run: { first: number; count: number },
  language: string,
  suffixOf: (power: number, place: number) => string | undefined,
): string {
  const options = Array.from({ length: run.count }, (_, place) => {
    const power = run.first + place;
    const suffix = suffixOf(power, place);
    const chosen = Pouvoirs.getById(power);
    return suffix === undefined || !chosen ? '' : option(intPar(labelOf(chosen, language)) + suffix, power, "'");
  });
  return options.join('') && sortOptions(options.join(''));
}
