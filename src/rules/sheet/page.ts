/** The page of a character (prefix '') or of an ally. */

import type { Perso } from '../../model/perso';
import type { AllySlot } from '../../model/tables/creature-slots';
import { creatureOfSlot } from '../slots/computed';
import { readySection } from '../slots/ready-sections';
import { slotNamed } from '../slots/slots';
import { joinSections, type SectionField, storedSection } from './layout';
import { chgtAvatar } from './portrait';

/** An ally that was not computed has no sections of its own: its creature has them ready. */
function readySections(perso: Perso, slot: AllySlot): ((field: SectionField) => string) | undefined {
  const creature = creatureOfSlot(perso, slot);
  if (!creature || storedSection(perso, slot.prefix, 'html1') !== '') return undefined;
  return (field) => {
    const text = readySection(creature, field, perso.langue);
    return field === 'html1' ? chgtAvatar(text, creature.avatar) : text;
  };
}

export function afficheView(perso: Perso, prefix: string, withInformation = perso.affiche_infos): string {
  const slot = slotNamed(prefix);
  const ready = slot && readySections(perso, slot);
  return joinSections(ready ?? ((field) => storedSection(perso, slot?.prefix ?? '', field)), withInformation);
}
