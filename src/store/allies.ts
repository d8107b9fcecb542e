import { Allie } from '../model/allie';
import { creatureSlots } from '../model/tables/creature-slots';
import { catalogue } from './catalogue';

/** The ally slots; while a character is open they have the names of its allies. */
export const Allies = catalogue(
  Allie,
  creatureSlots
    .filter((slot) => slot.kind === 'ally')
    .map(({ number, name }) => ({
      id: number,
      nom_EN: `Ally #${number}`,
      nom_FR: `Allié #${number}`,
      codeEnt: name,
    })),
);
