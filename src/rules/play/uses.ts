import { labelText } from '../../app/language';
import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import type { SlotPrefix } from '../../model/tables/creature-slots';
import { storagePlaces } from '../../model/tables/storage-places';
import { inOrder } from '../../platform/store';
import { Objets } from '../../store/items';
import { changeUtQuotVal } from '../../text/daily-uses';
import { effacerItemListe, entriesOf } from '../../text/id-lists';
import { readEntries } from '../../text/item-entries';
import type { Context } from '../context';
import { findObjPou } from '../items/found-items';
import { changeChPrObj, convEntNum2, findCodeObj, findEntObj, type ListField } from '../items/places';
import { spentAs, usesAllowed, usesSpent } from '../powers/limited-uses';
import { powersIn } from '../powers-in';
import { changeRecalcPerso } from '../slots/requests';
import { ownerOf } from '../slots/slots';
import { labelOf } from '../texts/names';
import { transParj } from '../texts/periods';

/** Something that can be used a number of times, and what is left of it. */
export interface Use {
  id: number;
  name: string;
  left: number;
  most: number;
  /** "3/day", "50 ch." */
  allowed: string;
  /** Its name stands in italics. */
  isSpell?: true;
  /** Where the item is. */
  place?: string;
  /** Keeps what is left from now on. Where it is missing, nothing can be changed. */
  keep?: (left: number) => void;
  /** Whether all that are listed together use up the same. */
  isShared?: boolean;
}

export const byName = (uses: readonly Use[]): Use[] => inOrder(uses, ['name']);

// Powers: what each source of a power has spent stands in the order of the sources

const spentField = 'utilQuotPou';

/** The uses of a power from one of its sources; none for a power without limit. */
function useOf(c: Context, power: Pouvoir, source = 0): Use[] {
  const most = usesAllowed(c, power);
  if (most === 0) return [];
  const { master: perso, slot } = c;
  let spent = usesSpent(c, power, source);
  const keep = (left: number) => {
    const owner = ownerOf(perso, slot.prefix);
    const field = slot.prefix + spentField;
    if (!owner) return;
    const list = String(owner[field]);
    owner[field] = changeUtQuotVal(list, spentAs(list, power), spent, most - left);
    spent = most - left;
    changeRecalcPerso(perso, slot.prefix, 'base,');
  };
  const allowed = `${most}/${transParj(power.typ_util_quot, perso.langue)}`;
  return [{ id: power.id, name: labelOf(power, perso.langue), left: Math.max(0, most - spent), most, allowed, keep }];
}

/** What the creature can do a number of times by itself. */
export function usesOfPowers(c: Context): Use[] {
  return byName(powersIn(c.record.pouvoirs_du_perso).flatMap((power) => useOf(c, power)));
}

// Items

const belongings = ({ langue }: Perso) => labelText('Belongings', langue);

/** What its items can do a number of times: a line for each item, though it be of the same kind. */
export function usesOfItems(c: Context): Use[] {
  const { pouvoirs_des_possessions: ofBelongings, pouvoirs_actifs } = c.record;
  const inEffect = powersIn(entriesOf(effacerItemListe(ofBelongings, pouvoirs_actifs))).filter(
    ({ type }) => type === 'objet',
  );
  const sources = new Map<number, number>();
  const uses = [...powersIn(entriesOf(ofBelongings)), ...inEffect].flatMap((power) => {
    const source = sources.get(power.id) ?? 0;
    sources.set(power.id, source + 1);
    const place = c.isCharacter
      ? findEntObj(c.master, findObjPou(power.id), source + 1, c.language)
      : belongings(c.master);
    return useOf(c, power, source).map((use) => ({ ...use, place }));
  });
  return byName(uses);
}

function chargesIn(c: Context, field: ListField, list: string, place: string): Use[] {
  const { master: perso, slot } = c;
  return readEntries(list).flatMap(({ id, count, charges }) => {
    const item = Objets.getById(id);
    if (!item || item.charges_max <= 0) return [];
    const isOwn = findCodeObj(perso, field, id) !== '';
    return Array.from({ length: count }, (_, unit) => ({
      id,
      name: labelOf(item, perso.langue),
      left: charges[unit] ?? 0,
      most: item.charges_max,
      allowed: `${item.charges_max} ch.`,
      place,
      keep: isOwn
        ? (left: number) => {
            changeChPrObj(perso, field, id, unit + 1, 'ch', left);
            changeRecalcPerso(perso, slot.prefix, 'pou_bag,pou_bat,');
          }
        : undefined,
    }));
  });
}

/** The charges of each item that has some. What the bestiary gives a creature keeps its own. */
export function chargesOf(c: Context): Use[] {
  const { master: perso, creature, slot } = c;
  if (creature) {
    const field = `${slot.prefix as SlotPrefix}possessions` as const;
    return byName(chargesIn(c, field, creature.possessions, belongings(perso)));
  }
  const places = storagePlaces.flatMap(({ field, number }) =>
    chargesIn(c, field, perso[field], convEntNum2(perso, number, perso.langue)),
  );
  return byName(places);
}
