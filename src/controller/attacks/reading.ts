/*
 * Reads the attack form into a DefinedAttack. It takes the weapons from the boxes in sight, then
 * the natural weapons and modes, and last the powers of each weapon with what was entered for
 * them. Hidden controls count as not chosen or give a default, so the result depends on what was
 * last shown as much as on the values. Nothing on the screen is changed.
 */
import { Checkbox, type Screen } from '../../platform/ui';
import { offeredModes, offeredNaturalWeapons } from '../../rules/attacks/attack-choices';
import { ownNaturalWeapons, resized } from '../../rules/attacks/attack-editing';
import type { DefinedAttack } from '../../rules/attacks/defined-attack';
import { baneEntry, laid } from '../../rules/attacks/laid-powers';
import { offeredAbilities, readWeaponEffect, writeWeaponEffect } from '../../rules/attacks/weapon-effects';
import type { Context } from '../../rules/context';
import type { Named } from '../../rules/texts/names';
import type { AttackType } from '../../text/attack-code';
import { chosenLists } from '../../view/attacks/screen';
import { abilityEffects, numberOf, type WeaponForm, weaponForms } from '../../view/attacks/weapon';

/** What the lines in sight say, made as many as the player asks for. */
function chosen(screen: Screen, lines: readonly string[], count: string, offered: readonly number[]): number[] {
  // Only lines in sight hold a current choice. resized then makes the list as long as the count
  // says, from the offered ids where more are needed.
  const inSight = lines.filter((line) => !screen.get(line).hidden).map((line) => screen.number(line));
  return resized(inSight, screen.number(count), offered);
}

const idsOf = (records: readonly Named[]) => records.map(({ id }) => id);

/** The attack that the controls of the form say. */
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
  // The character's own natural weapons come ahead of the other offered ones, and the set drops an
  // id that is in both lists while keeping its first position.
  const proposed = new Set([...ownNaturalWeapons(c).flat(), ...idsOf(offeredNaturalWeapons(c))]);
  const attack = {
    type,
    hands: screen.get('att_nbMainsArme1').hidden ? 1 : screen.number('att_nbMainsArme1'),
    weapons,
    natural: chosen(screen, natural.lines, natural.count, [...proposed]),
    modes: chosen(screen, modes.lines, modes.count, idsOf(offeredModes(c, type))),
  };
  // The count decides, not the visible lines. If it rises from 1 to 2, the second line is still
  // hidden and its power becomes the magic weapon; if it falls from 3 to 2, the third line is
  // dropped though it is still in sight. A count above the number of lines gives no more powers
  // than there are lines.
  const laidOn = (form: WeaponForm) =>
    form.effects.slice(0, screen.number(form.effectCount)).map((line, place) => {
      const power = screen.get(line).hidden ? laid.magicWeapon : screen.number(line);
      return [power, entered(c, screen, form, power, place)] as const;
    });
  return { ...attack, weapons: weapons.map((weapon, place) => ({ ...weapon, powers: laidOn(weaponForms[place]) })) };
}

/** What the player entered for a power laid on a weapon. */
function entered(c: Context, screen: Screen, form: WeaponForm, power: number, place: number): string | number {
  const effect = abilityEffects.find((one) => one.power === power);
  if (effect) {
    const { bonus, ability } = effect.of(form);
    // An effect that was just chosen has nothing on its card yet.
    if (!screen.has(bonus)) return writeWeaponEffect(c, power, readWeaponEffect(c, power, ''));
    // Position links each box to its ability, so both must be in the order of offeredAbilities.
    // Ticks on hidden boxes are left out.
    const boxes = screen.all(ability, Checkbox);
    const ticked = offeredAbilities(c, power).filter((_, at) => !boxes[at].hidden && boxes[at].value);
    return writeWeaponEffect(c, power, { bonus: screen.number(bonus), abilities: idsOf(ticked) });
  }
  if (power === laid.bane) return baneEntry(screen.number(form.bane));
  // This power takes its number from a control of its own on the weapon form; the remaining powers
  // use the spinner beside their line.
  return screen.number(power === laid.hellsKnight ? form.hellsKnight : numberOf(form.effects[place]));
}
