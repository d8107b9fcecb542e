/**
 * Bards give up a feat or a spell for a masterpiece, and get one of the same kind and level back for it. What each one
 * cost stands in the character's options: "8139/don,8141/sor3".
 */

import { classIds } from '../../model/ids/classes';
import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { Pouvoirs } from '../../store/powers';
import { changeValBazChp, getValBazChp } from '../../text/bazar';
import { compteNbItePou, effacerItemListe, enleveNum, entriesOf } from '../../text/id-lists';
import { getNumCla, listPouClasses } from '../levels/class-levels';
import { powersIn } from '../powers-in';

export type Price = 'feat' | { spellLevel: number };

const KEY = 'chefoeuvre';
const FEAT = 'don';
const SPELL = 'sor';

const entryOf = ({ id }: Pouvoir, price: Price) => `${id}/${price === 'feat' ? FEAT : `${SPELL}${price.spellLevel}`}`;

const costsOf = ({ option_baz }: Perso) => getValBazChp(option_baz, KEY, 'str').split(',').filter(Boolean);
const isOf =
  ({ id }: Pouvoir) =>
  (cost: string) =>
    cost.startsWith(`${id}/`);

const withCosts = ({ option_baz }: Perso, costs: readonly string[]) =>
  changeValBazChp(option_baz, KEY, costs.join(','), 'str');

/** What the character gave for it. One that was not learnt so is returned for a feat. */
export function priceOf(character: Perso, masterpiece: Pouvoir): Price {
  const [, cost = FEAT] = costsOf(character).find(isOf(masterpiece))?.split('/') ?? [];
  return cost.startsWith(SPELL) ? { spellLevel: Number(cost.slice(SPELL.length)) } : 'feat';
}

export const masterpieces = (): Pouvoir[] => Pouvoirs.where(({ type }) => type === 'chef doeuvre');

type BookField = 'grimoire1' | 'grimoire2' | 'grimoire3' | 'grimoire4' | 'grimoire5';

function bookField(character: Perso): BookField | undefined {
  const slot = getNumCla(character, classIds.bard);
  return slot ? (`grimoire${slot}` as BookField) : undefined;
}

/** The spells that the character knows as a bard. */
export function bardSpells(character: Perso): Pouvoir[] {
  const field = bookField(character);
  const ids = field ? entriesOf(character[field]) : [];
  return powersIn(new Set(ids));
}

/** What a class or a race gives would come back by itself, and so is no payment. */
export function featsToPayWith(character: Perso): Pouvoir[] {
  const ofClasses = listPouClasses(character, undefined, 0);
  return powersIn(character.dons).filter(
    ({ id }) => compteNbItePou(character.pouvoirs_du_perso_base, id) > compteNbItePou(ofClasses, id),
  );
}

const spellPrice = (spell: Pouvoir): Price => ({ spellLevel: spell.Bar ?? 0 });

/** The character with a masterpiece in the place of a feat or spell. */
export function learnt(character: Perso, masterpiece: Pouvoir, paid: Pouvoir): Partial<Perso> {
  const { pouvoirs_du_perso_base: chosen, pouvoirs_du_perso, dons } = character;
  const field = bookField(character);
  const isSpell = paid.type === 'sort' && field !== undefined;
  return {
    ...(isSpell ? { [field]: effacerItemListe(`${paid.id},`, character[field]) } : { dons: enleveNum(paid.id, dons) }),
    pouvoirs_du_perso: `${pouvoirs_du_perso}${masterpiece.id},`,
    pouvoirs_du_perso_base: `${isSpell ? chosen : enleveNum(paid.id, chosen)}${masterpiece.id},`,
    option_baz: withCosts(character, [
      ...costsOf(character),
      entryOf(masterpiece, isSpell ? spellPrice(paid) : 'feat'),
    ]),
  };
}

/** The character with a feat or spell in the place of a masterpiece. */
export function returned(character: Perso, masterpiece: Pouvoir, gained: Pouvoir): Partial<Perso> {
  const { dons } = character;
  const without = (list: string) => effacerItemListe(`${masterpiece.id},`, list);
  const chosen = without(character.pouvoirs_du_perso_base);
  const field = bookField(character);
  const isSpell = gained.type === 'sort' && field !== undefined;
  return {
    ...(isSpell
      ? { [field]: `${character[field]}${gained.id},`, pouvoirs_du_perso_base: chosen }
      : { dons: `${dons}${gained.id},`, pouvoirs_du_perso_base: `${chosen}${gained.id},` }),
    pouvoirs_du_perso: without(character.pouvoirs_du_perso),
    option_baz: withCosts(
      character,
      costsOf(character).filter((cost) => !isOf(masterpiece)(cost)),
    ),
  };
}
