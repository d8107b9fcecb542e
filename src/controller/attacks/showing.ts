/*
 * Puts a DefinedAttack on the controls of the attack form and shows those that it needs. Control
 * runs from the attack to each weapon, then to its powers, and from there to the cards of powers
 * that lend abilities. What is hidden matters as much as what is set, because the reading side
 * takes hidden controls as not chosen. The contents of an ability card are made when its power is
 * first shown and cleared when the power is gone.
 */
import { Box, Checkbox, quietly, type Screen, Select, Spinner } from '../../platform/ui';
import {
  offeredAmmunition,
  offeredModes,
  offeredNaturalWeapons,
  offeredPowers,
  offeredWeapons,
} from '../../rules/attacks/attack-choices';
import { typesOfAttack } from '../../rules/attacks/attack-types';
import type { DefinedAttack, DefinedWeapon } from '../../rules/attacks/defined-attack';
import { baneOf, laid } from '../../rules/attacks/laid-powers';
import { offeredAbilities, readWeaponEffect, suitsReach, worthOf } from '../../rules/attacks/weapon-effects';
import type { Context } from '../../rules/context';
import { labelOf, type Named } from '../../rules/texts/names';
import { Objets } from '../../store/items';
import { Pouvoirs } from '../../store/powers';
import { highestEntry } from '../../text/attack-code';
import { type ChosenList, chosenLists } from '../../view/attacks/screen';
import {
  type AbilityEffect,
  abilityEffects,
  abilityLines,
  numberOf,
  type WeaponForm,
  weaponForms,
} from '../../view/attacks/weapon';

/** Offers these, and what is chosen already, though it may be out of reach now. */
function offer(c: Context, screen: Screen, itemId: string, offered: readonly Named[], chosen: Named | undefined): void {
  // A choice that is no longer offered is put at the head of the list, so the select can still
  // show it. The comparison is by object, so chosen and offered have to come from the same
  // records.
  const all = chosen && !offered.includes(chosen) ? [chosen, ...offered] : offered;
  const select = screen.get(itemId, Select);
  select.setOptions(all.map((one) => ({ text: labelOf(one, c.master.langue), value: one.id })));
  select.value = chosen?.id;
}

/** Puts an attack on the controls of the form, and shows those that it needs. */
export function showAttack(c: Context, screen: Screen, attack: DefinedAttack): void {
  const { asksHands } = typesOfAttack[attack.type];
  quietly(screen, () => {
    screen.set('att_optionType', attack.type);
    screen.set('att_nbMainsArme1', attack.hands);
    screen.get('att_nbMainsArme1').hidden = !asksHands;
    // All forms are gone through, not just those in use, so that a weapon left from the attack
    // shown before gets hidden.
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
 * Called for modes and for natural weapons alike. An id whose record wasn't found arrives as
 * undefined and still takes its line, with nothing selected, so lines and ids stay in step.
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
  // In a double weapon the second item is shown but not free to choose.
  screen.get(form.item).disabled = isDouble === true && form.number === 2;
  const ammunition = offeredAmmunition(c, type, weapon.item);
  // Hidden only if nothing is offered and nothing is chosen. Hiding ammunition that is chosen
  // would make it read back as 0.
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
    // Places past the last power get [0, 1]: 0 hides the line, and 1 is the number that a newly
    // added power starts from.
    const [power, entry] = powers[place] ?? [0, 1];
    const highest = highestEntry(power);
    const number = screen.get(numberOf(line), Spinner);
    // Without a highest entry there is no number to choose, and the stored entry may be text meant
    // for another control, so the spinner is given 1.
    number.hidden = highest === undefined;
    number.max = highest;
    number.value = number.hidden ? 1 : entry;
    screen.get(line).hidden = power === 0;
    if (power !== 0) offer(c, screen, line, offered, Pouvoirs.getById(power));
  }
  // A map keeps the last value set for a key, so the powers are reversed to let the first one
  // count. With [7, 2] before [7, 3], the reversed list sets 3 and then 2, and 7 gives 2.
  const entries = new Map(powers.toReversed());
  const bane = entries.get(laid.bane);
  screen.get(form.bane).hidden = bane === undefined;
  if (bane !== undefined) screen.set(form.bane, baneOf(String(bane)));
  const ability = entries.get(laid.hellsKnight);
  // Hidden when the power isn't laid; the control then keeps its earlier number.
  screen.get(form.hellsKnight).hidden = ability === undefined;
  if (ability !== undefined) screen.set(form.hellsKnight, Number(ability));
  // Types that don't say whether they are ranged count as melee.
  const { isRanged = false } = typesOfAttack[attack.type];
  for (const effect of abilityEffects) showAbilities(c, screen, form, effect, entries, isRanged);
}

/**
 * The controls inside the card exist only while the power is laid, so code that reads them has to
 * check that first, as the reading side does with the bonus.
 */
function showAbilities(
  c: Context,
  screen: Screen,
  form: WeaponForm,
  lending: AbilityEffect,
  entries: ReadonlyMap<number, string | number>,
  isRanged: boolean,
): void {
  const { power } = lending;
  const { card, bonus, worth, ability } = lending.of(form);
  const lines = screen.get(card, Box);
  lines.hidden = !entries.has(power);
  // Clearing also throws away the bonus and ticks, so a power that is laid again later starts from
  // its entry and not from old boxes.
  if (lines.hidden) {
    lines.clear();
    return;
  }
  const abilities = offeredAbilities(c, power);
  // The lines are made once and then reused while the card stays in sight. They must be there
  // before the bonus, worth and boxes below are set.
  if (lines.children.length === 0) lines.add(...abilityLines(form, lending, abilities, c.master.langue));
  const effect = readWeaponEffect(c, power, String(entries.get(power)));
  screen.set(bonus, effect.bonus);
  screen.set(worth, worthOf(effect));
  for (const [place, box] of screen.all(ability, Checkbox).entries()) {
    // Boxes are paired with abilities by position, in the order in which abilityLines was given
    // them. One that doesn't suit the reach is hidden but still shows whether the effect has it.
    box.hidden = !suitsReach(abilities[place], isRanged);
    box.value = effect.abilities.includes(abilities[place].id);
  }
}
