import { getTextLangue } from '../../app/language';
import { storagePlaces } from '../../model/tables/storage-places';
import { safeText } from '../../text/entities';
import { convPoids } from '../../text/units';
import type { Context } from '../context';
import { creatureFields } from '../creature-fields';
import { detChargeLourde } from '../items/load';
import { storeName } from '../items/places';
import { genLiObjEnt } from '../items/worth';
import { armourTraining } from '../levels/training-steps';
import { labelled, line } from '../texts/markup';
import { genUtQuot } from './daily-uses';
import { toTenths } from './life-bar';
import { textLine } from './power-lines';

function weight(pounds: number, language: string): string {
  return `${toTenths(Number(convPoids(pounds, language)))} ${getTextLangue('lbs', language)}`;
}

// Load

/** The load, and the one that comes next with its limit. Beyond the heavy load, it tells what is too much. */
function loadOf(c: Context): readonly [load: string, next: string, limit: number] {
  const heavy = detChargeLourde(c);
  switch (c.record.charge_transportee) {
    case 1:
      return ['Light Load', 'Medium Load', heavy / 3];
    case 2:
      return ['Medium Load', 'Heavy Load', (2 * heavy) / 3];
    case 3:
      return ['Heavy Load', 'Impossible Load', detChargeLourde(c, true)];
    default:
      return ['Impossible Load', 'Heavy Load', detChargeLourde(c, true)];
  }
}

const armours = ['', 'Light Armor', 'Medium Armor', 'Heavy Armor'];
const MEDIUM = 2;

/** Training lets its owner move at full speed in medium armour, then in heavy armour. */
function isSlow(c: Context): boolean {
  const { charge_transportee: load, typ_armure_portee: armour } = c.record;
  const trained = armourTraining.findLastIndex((power) => c.owns(power)) + 1;
  return load >= MEDIUM || (armour >= MEDIUM && trained < armour - 1);
}

function encumbrance(c: Context): string {
  if (c.master.Non_cencumbrance_opt) return '';
  const { langue } = c.master;
  const said = (text: string) => getTextLangue(text, langue);
  const [load, next, limit] = loadOf(c);
  const carried = weight(c.record.poids_porte, langue);
  const armour = armours[Math.min(c.record.typ_armure_portee, 3)];
  const notes = [armour && `, ${said(armour)}`, isSlow(c) && ` ; ${said('reduced speed')}`].filter(Boolean).join('');
  const text = `${said(load)} (${carried}, ${said(next)} ${convPoids(toTenths(limit), langue)} ${said('lbs')})${notes}`;
  return textLine(c, 'Encumbrance', text);
}

// Things

function belongings(c: Context): string {
  const { record, master } = c;
  const { langue } = master;
  const itemsOf = (list: string) => genLiObjEnt(list, langue);
  if (!c.isCharacter) return textLine(c, 'Belongings', itemsOf(creatureFields(record)?.possessions ?? '') || '-');
  const ofBody = itemsOf(record.entrepot_sup);
  if (ofBody) return textLine(c, 'Belongings', ofBody);
  const places = storagePlaces.map((place) => {
    const items = itemsOf(record[place.field]);
    const name =
      'label' in place ? getTextLangue(place.label, langue) : safeText(storeName(record, place.field, langue));
    return items && line(labelled(`${name.trimEnd()} (${weight(record[`${place.field}_pds`], langue)})`, items));
  });
  return places.join('');
}

/** What is worn, how heavy everything is, where things are, and what powers with limited uses have left. */
export function htmlViewObj(c: Context): string {
  return textLine(c, 'Equipped Items', c.record.objets_equipes_txt) + encumbrance(c) + belongings(c) + genUtQuot(c);
}
