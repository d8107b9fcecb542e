/** What the player changes on the form. The rest of it follows at once, and so does the line. */

import { type Checkbox, type Handler, type Handlers, pickFromList, type Screen, type Select } from '../../platform/ui';
import { offeredModes, offeredNaturalWeapons, offeredWeapons } from '../../rules/attacks/attack-choices';
import { withEffect, withTraining, withType, withWeapon } from '../../rules/attacks/attack-editing';
import type { DefinedAttack } from '../../rules/attacks/defined-attack';
import { contextOf } from '../../rules/character-context';
import type { Context } from '../../rules/context';
import { labelOf, type Named } from '../../rules/texts/names';
import type { AttackType } from '../../text/attack-code';
import { effectEvent, weaponEvents, weaponForms } from '../../view/attacks/weapon';
import { studied } from '../viewer/character';
import { edit } from './options';
import { attackShown } from './reading';

export const editingRoutes: Handlers = {
  // The earlier type is put back into the attack first, so withType receives both the type it
  // leaves and the one it goes to.
  changeTypeAtt: (screen, type: AttackType, before: AttackType) =>
    change(screen, (c, attack) => withType(c, { ...attack, type: before }, type)),
  // Both weapon forms share this event, and the id of the field tells which of them was changed.
  changeArme: (screen, item: number, _: number, { itemId }: Select) =>
    change(screen, (c, attack) => withWeapon(c, attack, placeOf('item', itemId), item)),
  autoExp: (screen, trained: boolean, { itemId }: Checkbox) =>
    change(screen, (_, attack) => withTraining(attack, placeOf('trained', itemId), trained)),
  ...Object.fromEntries([...weaponEvents, 'spinNat', 'spinOpt'].map((event) => [event, onEdit])),
  ...Object.fromEntries(weaponForms.flatMap(({ effects }, place) => effects.map((_, at) => onEffect(place, at)))),
  searchArme1: (screen) => onSearchArme(screen, 0),
  searchArme2: (screen) => onSearchArme(screen, 1),
  searchMode: onSearchMode,
  searchNat: onSearchNat,
};

/**
 * Gives the position of the weapon form, counted from 0, or -1 if no form has such a field.
 */
const placeOf = (part: 'item' | 'trained', itemId: string) => weaponForms.findIndex((form) => form[part] === itemId);

/**
 * The path every edit takes: the attack is read from the form, changed, and handed to edit.
 * Reading and changing share one context, so both see the same character.
 */
function change(screen: Screen, changed: (c: Context, attack: DefinedAttack) => DefinedAttack): void {
  const c = contextOf(studied());
  edit(screen, changed(c, attackShown(c, screen)));
}

/**
 * The form already holds the new value, so reading it and passing it on unchanged is enough.
 */
function onEdit(screen: Screen): void {
  change(screen, (_, attack) => attack);
}

/** The route of an effect that another one is chosen for. */
function onEffect(place: number, at: number): [string, Handler] {
  // Each effect has its own event, so the place of the form and of the effect are fixed here when
  // the routes are built.
  const event = effectEvent(weaponForms[place].number, at);
  return [event, (screen) => change(screen, (c, attack) => withEffect(c, attack, place, at))];
}

// Found by name

/** Undefined when the list was closed. */
async function find(records: readonly Named[], current = 0): Promise<number | undefined> {
  // Options keep the order of the records, so the position picked leads back to the record. If
  // current matches none, -1 is passed as the selected position.
  const options = records.map((record) => ({ text: labelOf(record, studied().langue), value: record.id }));
  const place = await pickFromList(
    '',
    options,
    records.findIndex(({ id }) => id === current),
  );
  // Compared with undefined, because 0 is a valid position: the first record.
  return place === undefined ? undefined : records[place].id;
}

/** Any weapon at hand can be found, whatever the type of the attack is. */
async function onSearchArme(screen: Screen, place: number): Promise<void> {
  // The weapon now in the form is marked in the list.
  const item = await find(offeredWeapons(contextOf(studied())), screen.number(weaponForms[place].item));
  if (item !== undefined) change(screen, (c, attack) => withWeapon(c, attack, place, item));
}

async function onSearchMode(screen: Screen): Promise<void> {
  const c = contextOf(studied());
  const { type, modes } = attackShown(c, screen);
  // Modes that the attack already has are left out, so none is added twice.
  const others = offeredModes(c, type).filter(({ id }) => !modes.includes(id));
  const mode = await find(others);
  // The attack is read again after the list closes, and the mode is added to what the form holds
  // then.
  if (mode !== undefined) change(screen, (_, attack) => ({ ...attack, modes: [...attack.modes, mode] }));
}

async function onSearchNat(screen: Screen): Promise<void> {
  const weapon = await find(offeredNaturalWeapons(contextOf(studied())));
  // Natural weapons are not filtered, so picking the same one again adds it a second time.
  if (weapon !== undefined) change(screen, (_, attack) => ({ ...attack, natural: [...attack.natural, weapon] }));
}
