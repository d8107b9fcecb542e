import { labelText } from '../../app/language';
import { inLetters } from '../../app/screen-texts';
import { type AlliesPer, slotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import { type AllySlot, allySlots } from '../../model/tables/creature-slots';
import type { Language } from '../../text/language';
import { creatureRecord } from '../creature-records';
import { labelOf } from './names';
import { optionItems } from './options';

const kinds = {
  ally: 'Ally',
  familiar: 'Familiar',
  companion: 'Animal Companion',
  mount: 'Mount ',
  eidolon: 'Eidolon',
} as const;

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

/** "Ally #3 - Wolf", "Familiar - Hoot" */
export function creatureName(slot: AllySlot, allies: AlliesPer, language: Language): string {
  const kind = labelText(kinds[slot.kind], language).trim();
  if (slot.kind !== 'ally') return [kind, allies[`${slot.name}_nom`]].filter(Boolean).join(' - ');
  const creature = creatureRecord(allies[slot.name]);
  return `${kind} #${slot.number}${creature ? ` - ${labelOf(creature, language)}` : ''}`;
}
