/*
 * Turns two trait literals into the rows of race 14 when the module loads; index.ts spreads them
 * into traitsOfRaces.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { daily, defence, namesake } from '../features';
import { standardTraits } from './trait-rows';

/**
 * In the first row 'Mag' comes after the daily spread, so it wins over any typ_ExtSurMag set
 * there.
 */
export const nobleDrowTraits: readonly PouvoirRow[] = standardTraits(14, [
  {
    id: 4759,
    ...namesake('Spell-Like Abilities', 'Pouvoirs magiques', 'drow noble', 'drow noble'),
    ...daily,
    typ_ExtSurMag: 'Mag',
    resume_EN: 'You have more spell-like abilities, and use them more often.',
    resume_FR: 'Vous avez plus de pouvoirs magiques, que vous utilisez plus souvent.',
  },
  {
    id: 4760,
    ...namesake('Spell Resistance', 'Résistance à la magie', 'drow noble', 'drow noble'),
    ...defence,
    resume_EN: 'Spell resistance 11 + your level.',
    resume_FR: 'Résistance à la magie de 11 + votre niveau.',
  },
]);
