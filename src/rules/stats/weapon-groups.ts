import { Pouvoirs } from '../../store/powers';
import { isPouIn } from '../../text/id-lists';
import { intPar } from '../../text/parameters';
import { premLetMaj } from '../../text/vocabulary';
import { labelOf } from '../texts/names';
import { option, sortOptions } from '../texts/options';

/** Weapon Training with each of the groups. */
const firstGroup = 3390;
const lastGroup = 3404;
const thrownWeapons = 3450;
const groups = [...Array.from({ length: lastGroup - firstGroup + 1 }, (_, i) => firstGroup + i), thrownWeapons];

/** The weapon groups that are not trained yet, as options. */
export function entAuxArmes(powers: string, language: string): string {
  const options = groups.map((id) => {
    const training = isPouIn(powers, id) ? undefined : Pouvoirs.getById(id);
    return training ? option(premLetMaj(intPar(labelOf(training, language))), id) : '';
  });
  return options.join('') && sortOptions(options.join(''));
}
