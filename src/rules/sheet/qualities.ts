import { Pouvoirs } from '../../store/powers';
import type { Context } from '../context';
import { idToNameEvo } from '../creatures/evolution-names';
import { idToName } from '../texts/names';
import { powerLine, textLine } from './power-lines';

/** Only animals that were trained have tricks. */
function tricks({ record, master }: Context): string {
  const { tours = '' } = record as { tours?: string };
  return tours && idToName(tours, Pouvoirs, master.langue);
}

function evolutions(c: Context): string {
  const list = c.slot.kind === 'eidolon' ? c.allies?.eidolon_evolutions : c.isCharacter && c.record.evolutions;
  return list ? idToNameEvo(list, c.master.langue) : '';
}

/** What the creature is and can do besides its feats, skills and attacks. */
export function htmlView3c(c: Context): string {
  const { traits_raciaux, traits, particularites, expertise, expertise_armures_txt } = c.record;
  return (
    powerLine(c, 'Racial Traits', traits_raciaux) +
    powerLine(c, 'Traits', traits) +
    powerLine(c, 'SQ', particularites) +
    textLine(c, 'Tricks', tricks(c)) +
    textLine(c, 'Evolutions', evolutions(c)) +
    textLine(c, 'Weapon Expertise', expertise || '-') +
    textLine(c, 'Armor Expertise', expertise_armures_txt || '-')
  );
}
