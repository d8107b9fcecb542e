/*
 * Builds the part of a page about gear by joining worn items, encumbrance, stored things and
 * limited uses, in that order. The load category and the weights are read from the record as they
 * stand, so they have to be worked out before this runs. Weights are converted and rounded to
 * tenths only for display, and a part with nothing to show adds no text.
 */
import { getTextLangue } from '../../app/language';
import { isCreature } from '../../model/being';
import { loads } from '../../model/ids/loads';
import { storagePlaces } from '../../model/tables/storage-places';
import { safeText } from '../../text/entities';
import type { Language } from '../../text/language';
import { convPoids, measureText } from '../../text/units';
import type { Context } from '../context';
import { storeName } from '../items/places';
import { genLiObjEnt } from '../items/worth';
import { detChargeLourde } from '../stats/encumbrance';
import { isBurdened } from '../stats/speeds';
import { labelled, line } from '../texts/markup';
import { genUtQuot } from './daily-uses';
import { toTenths } from './life-bar';
import { textLine } from './power-lines';

function weight(pounds: number, language: Language): string {
  return `${measureText(toTenths(convPoids(pounds, language)), language)} ${getTextLangue('lbs', language)}`;
}

// Load

/** The load, and the one that comes next with its limit. Beyond the heavy load, it tells what is too much. */
function loadOf(c: Context): readonly [load: string, next: string, limit: number] {
  // The lower limits are thirds of the heavy load: if that is 90, a light load ends at 30 and a
  // medium one at 60.
  const heavy = detChargeLourde(c);
  switch (c.record.charge_transportee) {
    case loads.light:
      return ['Light Load', 'Medium Load', heavy / 3];
    case loads.medium:
      return ['Medium Load', 'Heavy Load', (2 * heavy) / 3];
    case loads.heavy:
      return ['Heavy Load', 'Impossible Load', detChargeLourde(c, true)];
    default:
      return ['Impossible Load', 'Heavy Load', detChargeLourde(c, true)];
  }
}

const armours = ['', 'Light Armor', 'Medium Armor', 'Heavy Armor'];

function encumbrance(c: Context): string {
  // With this option on, the whole line goes, armour and speed notes included.
  if (c.master.Non_cencumbrance_opt) return '';
  const [load, next, limit] = loadOf(c);
  const carried = weight(c.record.poids_porte, c.language);
  // Type 0 gives an empty text and so no note; types above 3 are read as heavy armour.
  const armour = armours[Math.min(c.record.typ_armure_portee, 3)];
  // The filter drops the empty text and the false, which join would otherwise print as a word.
  const notes = [armour && `, ${c.said(armour)}`, isBurdened(c) && ` ; ${c.said('reduced speed')}`]
    .filter(Boolean)
    .join('');
  // The carried weight already ends in its unit, so the unit is written out only after the limit.
  const text = `${c.said(load)} (${carried}, ${c.said(next)} ${c.weight(toTenths(limit))} ${c.said('lbs')})${notes}`;
  return textLine(c, 'Encumbrance', text);
}

// Things

function belongings(c: Context): string {
  const { record } = c;
  const itemsOf = (list: string) => genLiObjEnt(list, c.language);
  if (isCreature(record)) return textLine(c, 'Belongings', itemsOf(record.possessions) || '-');
  // Anything listed in entrepot_sup replaces the whole list of places.
  const ofBody = itemsOf(record.entrepot_sup);
  if (ofBody) return textLine(c, 'Belongings', ofBody);
  const places = storagePlaces.map((place) => {
    const items = itemsOf(record[place.field]);
    const name = 'label' in place ? c.said(place.label) : safeText(storeName(record, place.field, c.language));
    // A place without items yields an empty text, so its name and weight are not shown either.
    return items && line(labelled(`${name.trimEnd()} (${weight(record[`${place.field}_pds`], c.language)})`, items));
  });
  return places.join('');
}

/** What is worn, how heavy everything is, where things are, and what powers with limited uses have left. */
export function htmlViewObj(c: Context): string {
  return textLine(c, 'Equipped Items', c.record.objets_equipes_txt) + encumbrance(c) + belongings(c) + genUtQuot(c);
}
