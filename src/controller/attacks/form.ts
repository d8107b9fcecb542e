/*
 * Turns the controls of the attack form into a DefinedAttack and back again. attackShown reads the
 * controls in two passes: weapons, natural weapons and modes first, then the powers, whose choice
 * is worked out from the attack found so far. showAttack goes the other way, from the attack down
 * to weapon, powers and ability cards, and hides what the attack doesn't need. The two halves
 * share no variable but the screen, and visibility is part of what they pass on: a control that
 * showAttack hid is skipped by attackShown or read as a default.
 */
import { Checkbox, quietly, type Screen, Select, Spinner } from '../../platform/ui';
import {
  offeredAmmunition,
  offeredModes,
  offeredNaturalWeapons,
  offeredPowers,
  offeredWeapons,
} from '../../rules/attacks/attack-choices';
import { resized } from '../../rules/attacks/attack-editing';
import { typesOfAttack } from '../../rules/attacks/attack-types';
import type { DefinedAttack, DefinedWeapon } from '../../rules/attacks/defined-attack';
import { baneEntry, baneOf, laid } from '../../rules/attacks/laid-powers';
import { offeredAbilities, readWeaponEffect, worthOf, writeWeaponEffect } from '../../rules/attacks/weapon-effects';
import type { Context } from '../../rules/context';
import { labelOf, type Named } from '../../rules/texts/names';
import { Objets } from '../../store/items';
import { Pouvoirs } from '../../store/powers';
import { type AttackType, highestEntry } from '../../text/attack-code';
import { type ChosenList, chosenLists } from '../../view/defineatt';
import { abilityEffects, numberOf, type WeaponForm, weaponForms } from '../../view/defineatt-weapon';

/** An attack on the controls of its form, and what they say as an attack. */

// From the controls

/** What the lines in sight say, made as many as the player asks for. */
function chosen(screen: Screen, lines: readonly string[], count: string, offered: readonly number[]): number[] {
  // A hidden line may still hold the number of an earlier choice, so it must not count. resized
  // then fits the list to the count that the player has set, with the offered ids at hand.
  const inSight = lines.filter((line) => !screen.get(line).hidden).map((line) => screen.number(line));
  return resized(inSight, screen.number(count), offered);
}

const idsOf = (records: readonly Named[]) => records.map(({ id }) => id);

/**
 * The weapons start with no powers, because offeredPowers needs an attack to judge by; the last
 * line then lays the powers on them. Weapons and forms are matched by place, which holds as long
 * as the boxes in sight are the first ones. showAttack sees to that by showing one box for each
 * weapon, from the first on.
 */
export function attackShown(c: Context, screen: Screen): DefinedAttack {
  const type = screen.number('att_optionType') as AttackType;
  const { modes, natural } = chosenLists;
  const weapons = weaponForms
    .filter(({ box }) => !screen.get(box).hidden)
    .map(({ item, ammunition, trained }) => ({
      item: screen.number(item),
      ammunition: screen.get(ammunition).hidden ? 0 : screen.number(ammunition),
      trained: screen.checked(trained),
      powers: [],
    }));
  // A hidden control for the hands means that the type doesn't ask for them, and the attack is
  // then read as one-handed, whatever number the control still holds.
  const attack = {
    type,
    hands: screen.get('att_nbMainsArme1').hidden ? 1 : screen.number('att_nbMainsArme1'),
    weapons,
    natural: chosen(screen, natural.lines, natural.count, idsOf(offeredNaturalWeapons(c))),
    modes: chosen(screen, modes.lines, modes.count, idsOf(offeredModes(c, type))),
  };
  // The plain magic weapon is put ahead of the offered powers, so resized has at least one id to
  // work with even where offeredPowers gives none.
  const offered = [laid.magicWeapon, ...idsOf(offeredPowers(c, attack))];
  // The place in the result also picks the spinner in entered. A power that was just added
  // therefore reads the spinner of a line still out of sight, where showPowers has left a 1.
  const laidOn = (form: WeaponForm) =>
    chosen(screen, form.effects, form.effectCount, offered).map(
      (power, place) => [power, entered(c, screen, form, power, place)] as const,
    );
  return { ...attack, weapons: weapons.map((weapon, place) => ({ ...weapon, powers: laidOn(weaponForms[place]) })) };
}

/** What the player entered for a power laid on a weapon. */
function entered(c: Context, screen: Screen, form: WeaponForm, power: number, place: number): string | number {
  // Powers that lend abilities have a card with a bonus and checkboxes, bane has its own control,
  // and other powers take the number beside their line.
  const effect = abilityEffects.find((one) => one.power === power);
  if (effect) {
    const { bonus, ability } = effect.of(form);
    const boxes = screen.all(ability, Checkbox);
    // Boxes and offered abilities are paired by position, so the card must list them in the order
    // of offeredAbilities. A hidden box doesn't suit the reach of the weapon and is left out even
    // if it is ticked.
    const ticked = offeredAbilities(c, power).filter((_, at) => !boxes[at].hidden && boxes[at].value);
    return writeWeaponEffect(c, power, { bonus: screen.number(bonus), abilities: idsOf(ticked) });
  }
  return power === laid.bane ? baneEntry(screen.number(form.bane)) : screen.number(numberOf(form.effects[place]));
}

// To the controls

/** Offers these, and what is chosen already, though it may be out of reach now. */
function offer(c: Context, screen: Screen, itemId: string, offered: readonly Named[], chosen: Named | undefined): void {
  // The chosen record is looked for by identity, not by id, so it has to be the same object that
  // the offered list holds, or it would be listed twice. With nothing chosen, the offered list
  // stands as it is and the value becomes undefined.
  const all = chosen && !offered.includes(chosen) ? [chosen, ...offered] : offered;
  const select = screen.get(itemId, Select);
  select.setOptions(all.map((one) => ({ text: labelOf(one, c.master.langue), value: one.id })));
  select.value = chosen?.id;
}

/**
 * Type and hands go first, then one box for each weapon, then modes and natural weapons. A place
 * beyond the last weapon finds undefined and its box is hidden, which is how attackShown later
 * knows that there is no such weapon.
 */
export function showAttack(c: Context, screen: Screen, attack: DefinedAttack): void {
  const { asksHands } = typesOfAttack[attack.type];
  quietly(screen, () => {
    screen.set('att_optionType', attack.type);
    screen.set('att_nbMainsArme1', attack.hands);
    screen.get('att_nbMainsArme1').hidden = !asksHands;
    for (const [place, form] of weaponForms.entries()) {
      const weapon = attack.weapons[place];
      screen.get(form.box).hidden = !weapon;
      if (weapon) showWeapon(c, screen, form, attack, weapon);
    }
    showChosen(
      c,
      screen,
      chosenLists.modes,
      offeredModes(c, attack.type),
      attack.modes.map((id) => Pouvoirs.getById(id)),
    );
    showChosen(
      c,
      screen,
      chosenLists.natural,
      offeredNaturalWeapons(c),
      attack.natural.map((id) => Objets.getById(id)),
    );
  });
}

/**
 * The count, the box and the lines all follow from the length of the chosen list: with two ids,
 * the lines at places 0 and 1 are shown and the others hidden. The search is disabled once each
 * line is taken, as a further choice would have no line to go to.
 */
function showChosen(
  c: Context,
  screen: Screen,
  { count, box, lines, search }: ChosenList,
  offered: readonly Named[],
  chosen: readonly (Named | undefined)[],
): void {
  screen.set(count, chosen.length);
  screen.get(search).disabled = chosen.length === lines.length;
  screen.get(box).hidden = chosen.length === 0;
  for (const [place, line] of lines.entries()) {
    screen.get(line).hidden = place >= chosen.length;
    if (place < chosen.length) offer(c, screen, line, offered, chosen[place]);
  }
}

function showWeapon(c: Context, screen: Screen, form: WeaponForm, attack: DefinedAttack, weapon: DefinedWeapon): void {
  const { type } = attack;
  const { isDouble } = typesOfAttack[type];
  offer(c, screen, form.item, offeredWeapons(c, type), Objets.getById(weapon.item));
  // The second form of a double weapon shows its item but can't be changed by itself.
  screen.get(form.item).disabled = isDouble === true && form.number === 2;
  const ammunition = offeredAmmunition(c, type, weapon.item);
  // Ammunition that the attack already has keeps the control in sight, even if none is offered for
  // the weapon now. If it were hidden, attackShown would read it as 0 and the choice would be
  // lost.
  screen.get(form.ammunition).hidden = ammunition.length === 0 && weapon.ammunition === 0;
  offer(c, screen, form.ammunition, ammunition, Objets.getById(weapon.ammunition));
  screen.set(form.trained, weapon.trained);
  showPowers(c, screen, form, attack, weapon);
}

function showPowers(c: Context, screen: Screen, form: WeaponForm, attack: DefinedAttack, weapon: DefinedWeapon): void {
  const { powers } = weapon;
  const offered = offeredPowers(c, attack);
  screen.set(form.effectCount, powers.length);
  for (const [place, line] of form.effects.entries()) {
    // A place without a power gets power 0, which hides the line, and the value 1, which waits in
    // the spinner for a power added later.
    const [power, value] = powers[place] ?? [0, 1];
    const highest = highestEntry(power);
    const spinner = screen.get(numberOf(line), Spinner);
    // A power without a highest entry has no number to enter, so its spinner is hidden and set to
    // 1 instead of taking the stored value, which may be text.
    spinner.hidden = highest === undefined;
    spinner.max = highest;
    spinner.value = highest === undefined ? 1 : value;
    screen.get(line).hidden = power === 0;
    if (power !== 0) offer(c, screen, line, offered, Pouvoirs.getById(power));
  }
  // Gives the value of the first power with this id, or undefined if the weapon doesn't have it.
  // The controls below are hidden on undefined, so a value of 0 still counts as laid.
  const entryOf = (wanted: number) => powers.find(([power]) => power === wanted)?.[1];
  const bane = entryOf(laid.bane);
  screen.get(form.bane).hidden = bane === undefined;
  if (bane !== undefined) screen.set(form.bane, baneOf(String(bane)));
  // The name of the field that tells, in each offered ability, whether it suits this kind of
  // attack.
  const reach = typesOfAttack[attack.type].isRanged ? 'arme_a_distance' : 'arme_de_melee';
  for (const { power, of } of abilityEffects) {
    const ids = of(form);
    const entry = entryOf(power);
    // A power that isn't laid is read from an empty text, so its hidden card is filled too and
    // doesn't keep the bonus or ticks of another attack.
    const effect = readWeaponEffect(c, power, String(entry ?? ''));
    screen.get(ids.card).hidden = entry === undefined;
    screen.set(ids.bonus, effect.bonus);
    screen.set(ids.worth, worthOf(effect));
    const abilities = offeredAbilities(c, power);
    for (const [at, box] of screen.all(ids.ability, Checkbox).entries()) {
      // The box at a position belongs to the ability at the same position, the pairing that
      // entered relies on when it reads the ticks.
      box.hidden = !abilities[at][reach];
      box.value = effect.abilities.includes(abilities[at].id);
    }
  }
}
