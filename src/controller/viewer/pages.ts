import { t } from '../../app/screen-texts';
import type { ShownAlly } from '../../app/stored-sheets';
import { findStudiedAlliesPer } from '../../app/studied';
import { type AlliesPer, slotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import type { AllySlot } from '../../model/tables/creature-slots';
import { Carousel, say, wordsIn } from '../../platform/ui';
import { afficheView } from '../../rules/sheet/page';
import { slotsInUse } from '../../rules/slots/slots';
import { creatureName } from '../../rules/texts/creature-names';
import { isWide } from '../../view/parts/wide';
import { persoviewbase } from '../../view/viewer/summary';
import { writePages } from './page-layout';

/** Companions come before the ten other allies. */
const firstCompanion = 11;
const byPlace = (a: AllySlot, b: AllySlot) => placeOf(a) - placeOf(b);
const placeOf = ({ number }: AllySlot) => (number < firstCompanion ? number + firstCompanion : number - firstCompanion);

/** The slots whose pages belong to the sheet. */
export function alliesToShow(character: Perso): AllySlot[] {
  const allies = findStudiedAlliesPer(character);
  if (!allies) return [];
  return slotsInUse(character)
    .map((c) => c.slot as AllySlot)
    .filter((slot) => allies[slot.name] !== 0 && slotField(allies, slot.prefix, 'aff'))
    .sort(byPlace);
}

/** Those that the player wants to see beside it now. */
export function alliesShown(character: Perso): ShownAlly[] {
  const allies = findStudiedAlliesPer(character) as AlliesPer;
  const slots = character.affiche_allies ? alliesToShow(character) : [];
  return slots.map((slot) => ({ number: slot.number, name: creatureName(slot, allies, character.langue) }));
}

/** Shows the sheet and the pages of the allies as they were worked out last. */
export function showPages(character: Perso): void {
  writePages(character, alliesShown(character), (prefix) => afficheView(character, prefix));
  sayDefence(character);
}

let said = { id: '', text: '' };

/** What a fight turns on is said as soon as the sheet has another figure. */
function sayDefence({ id, CA, pv_total, deg_let }: Perso): void {
  const text = `${wordsIn(CA.split('</br>')[0])}, ${t('HP')} ${pv_total}/${pv_total + deg_let}`;
  if (id === said.id && text !== said.text) say(text);
  said = { id, text };
}

/** Turns to the page of the first ally, where it does not stand beside the sheet. */
export function showFirstAlly(): void {
  if (!isWide()) persoviewbase.live.get('viewMonstre', Carousel).value = 1;
}
