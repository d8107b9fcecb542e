/*
 * Builds the closing block of traits, special qualities, tricks, evolutions and expertise. Lines
 * without a text vanish, since textLine returns an empty text for them.
 */
import type { Context } from '../context';
import { idToNameEvo } from '../texts/evolution-names';
import { plainNames, powerLine, textLine } from './power-lines';

function evolutions(c: Context): string {
  const list = c.slot.kind === 'eidolon' ? c.allies?.eidolon_evolutions : c.character?.evolutions;
  return list ? idToNameEvo(list, c.language) : '';
}

/** What the creature is and can do besides its feats, skills and attacks. */
export function htmlView3c(c: Context): string {
  const tours = c.creature?.tours ?? ''; // only trained animals have tricks
  const { traits_raciaux, traits, particularites, expertise, expertise_armures_txt } = c.record;
  // The two expertise lines fall back to "-", so they are shown even when there is nothing to
  // name.
  const lines =
    powerLine(c, 'Racial Traits', traits_raciaux) +
    powerLine(c, 'Traits', traits) +
    powerLine(c, 'SQ', particularites) +
    textLine(c, 'Tricks', plainNames(c, tours)) +
    textLine(c, 'Evolutions', evolutions(c)) +
    textLine(c, 'Weapon Expertise', expertise || '-') +
    textLine(c, 'Armor Expertise', expertise_armures_txt || '-');
  // typeset starts a chapter at exactly this opening tag, so its class must stay the same there.
  return `<div class="qualities">${lines}</div>`;
}
