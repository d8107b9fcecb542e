import { giveScratchAllies } from '../../app/studied';
import { AlliesPer } from '../../model/allies-per';
import { Perso } from '../../model/perso';
import { recalculate } from '../recalculation/recalculate';

interface Rest {
  /** The character as it was then. */
  readonly seen: Perso;
  readonly calm: Perso;
}

const known = new WeakMap<Perso, Rest>();

const isSame = (a: Perso, b: Perso) => Perso.differences(a, b).every((field) => field === 'id');

/** The character while nothing is switched on, as requirements ask for it: who flies by a spell has not learnt to. */
export function atRest(character: Perso): Perso {
  if (character.pouvoirs_actives === '') return character;
  const before = known.get(character);
  if (before && isSame(before.seen, character)) return before.calm;
  const calm = Perso.copy(character);
  Object.assign(calm, { pouvoirs_actives: '', sort_metamorphose: 0, creature_metamorphosee: 0 });
  giveScratchAllies(calm, new AlliesPer());
  recalculate(calm, { everything: true });
  known.set(character, { seen: Perso.copy(character), calm });
  return calm;
}
