/** The saving throws of items: their own, or those of whoever has them where these are better. */

import type { Perso } from '../../model/perso';
import { emptySlotItem, equipmentSetSlots } from '../../model/tables/equipment-slots';
import { safeText } from '../../text/entities';
import { readEntries } from '../../text/item-entries';
import { languageSuffix } from '../../text/language';
import { signed } from '../../text/signs';
import { computedItem } from '../items/computed-items';
import { getRecFromEnt, type ListField, listAt, slotPrefixOf } from '../items/places';
import { wordingIn } from '../wording';

type Owner = Perso & { txt_htmlJS_FR?: string; txt_htmlJS_EN?: string };

interface Saves {
  fortitude: number;
  reflex: number;
  will: number;
}

const figures = /<\/b> ([+-]\d+)/g;

/** A creature shown as the bestiary has it was never computed: its saves stand on the page that comes with it. */
function savesOf({ JS_Vig, JS_Ref, JS_Vol, txt_htmlJS_FR, txt_htmlJS_EN }: Owner): Saves {
  const ready = txt_htmlJS_FR || txt_htmlJS_EN || '';
  const isComputed = JS_Vig !== 0 || JS_Ref !== 0 || JS_Vol !== 0 || ready === '';
  const [fortitude = 0, reflex = 0, will = 0] = isComputed
    ? [JS_Vig, JS_Ref, JS_Vol]
    : Array.from(ready.matchAll(figures), ([, save]) => Number(save));
  return { fortitude, reflex, will };
}

function equippedItems(owner: Owner, isCharacter: boolean): number[] {
  const items = equipmentSetSlots.map((slot) => owner[`objets_equipes_${slot}${isCharacter ? '_base' : ''}`]);
  return items.filter((item) => item !== emptySlotItem);
}

/** The table for a place, or for everything that its owner has equipped. */
export function htmlViewJSIt(perso: Perso, equippedOnly: boolean, place: ListField): string {
  const { said } = wordingIn(perso.langue);
  const owner = getRecFromEnt(perso, place) as Owner | undefined;
  if (!owner) return said('No Item');
  const { fortitude, reflex, will } = savesOf(owner);
  const ids = equippedOnly
    ? equippedItems(owner, slotPrefixOf(place) === '')
    : readEntries(listAt(perso, place)).map(({ id }) => id);
  const rows = ids.flatMap((id) => {
    const item = computedItem(id);
    if (!item) return [];
    const name = safeText(item[`nom_${languageSuffix(perso.langue)}`]);
    const saves = [reflex, fortitude, will].map((save) => `<td><b>${signed(Math.max(item.JS, save))}</b></td>`);
    return [`<tr><th scope="row">${name}</th><td>${signed(item.JS)}</td>${saves.join('')}</tr>`];
  });
  if (rows.length === 0) return said('No Item');
  const titles = ['Item', 'Raw', 'Ref', 'Fort', 'Will'].map((title) => `<th scope="col">${said(title)}</th>`);
  return `<table><tr>${titles.join('')}</tr>${rows.join('')}</table>`;
}
