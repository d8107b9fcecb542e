/*
 * Builds the label for one creature slot: the translated kind, followed by a name. Where the name
 * comes from depends on the kind, since plain allies are named after a creature record and the
 * rest by a field stored beside the slot.
 */
import { labelText } from '../../app/language';
import type { AlliesPer } from '../../model/allies-per';
import type { AllySlot } from '../../model/tables/creature-slots';
import type { Language } from '../../text/language';
import { creatureRecord } from '../creature-records';
import { labelOf } from './names';

const kinds = {
  ally: 'Ally',
  familiar: 'Familiar',
  companion: 'Animal Companion',
  mount: 'Mount ',
  eidolon: 'Eidolon',
} as const;

/** "Ally #3 - Wolf", "Familiar - Hoot" */
export function creatureName(slot: AllySlot, allies: AlliesPer, language: Language): string {
  // The mount's key ends in a space, so the label is trimmed before anything is joined to it.
  const kind = labelText(kinds[slot.kind], language).trim();
  // An empty name is filtered out, which leaves the kind alone without a dangling dash.
  if (slot.kind !== 'ally') return [kind, allies[`${slot.name}_nom`]].filter(Boolean).join(' - ');
  const creature = creatureRecord(allies[slot.name]);
  return `${kind} #${slot.number}${creature ? ` - ${labelOf(creature, language)}` : ''}`;
}
