import { inLetters } from '../../app/screen-texts';
import { type AlliesPer, slotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import { allySlots } from '../../model/tables/creature-slots';
import { creatureName } from '../../rules/texts/creature-names';
import { optionItems } from '../../rules/texts/options';
import type { Language } from '../../text/language';

/** The creatures of a character by the numbers of their slots, after the character itself: options of a select. */
export function genOptAllies(
  perso: Perso,
  allies: AlliesPer | undefined,
  language: Language,
  onlyWithOwnThings = false,
): string {
  const filled = allySlots.filter(
    ({ name, prefix }) =>
      allies?.[name] && (!onlyWithOwnThings || slotField(allies, prefix, 'personalisation_possetequip')),
  );
  const creatures = filled.map((slot) => ({
    text: creatureName(slot, allies as AlliesPer, language),
    value: slot.number,
  }));
  const targets = [{ text: perso.nom, value: 0 }, ...creatures];
  // A name may hold what ends a text of the list.
  return optionItems(targets.map(({ text, value }) => ({ text: inLetters(text).replace(/["\\]/g, '\\$&'), value })));
}
