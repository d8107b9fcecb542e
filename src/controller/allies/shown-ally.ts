import { findStudiedAlliesPer } from '../../app/studied';
import { type AlliesPer, type SlotValues, setSlotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import type { Screen } from '../../platform/ui';
import { allySlot } from '../../rules/creatures/ally-slots';
import { changeRecalcPerso } from '../../rules/slots/requests';
import { studied } from '../viewer/character';

/** The slots of the character whose screens are open. */
export function alliesOf(character: Perso): AlliesPer {
  const allies = findStudiedAlliesPer(character);
  if (!allies) throw new Error('The character has no record of its allies');
  return allies;
}

/** The ally that the screen shows. */
export function shownAlly(screen: Screen) {
  const character = studied();
  const allies = alliesOf(character);
  const number = screen.number('allies_num');
  const slot = allySlot(number);
  return { character, allies, number, slot, isEmpty: allies[slot.name] === 0 };
}

/** Changes an ally. What a change reaches is worked out when the sheet is shown next. */
export function changeAlly(screen: Screen, values: Partial<SlotValues>, categories = ''): void {
  const { allies, isEmpty, slot } = shownAlly(screen);
  if (isEmpty) return;
  for (const [field, value] of Object.entries(values)) {
    setSlotField(allies, slot.prefix, field as keyof SlotValues, value);
  }
  keepAlly(screen, categories);
}

export function keepAlly(screen: Screen, categories: string, power: string | number = ''): void {
  const { character, slot } = shownAlly(screen);
  if (categories) changeRecalcPerso(character, slot.prefix, categories, power);
}
