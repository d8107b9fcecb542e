/*
 * Builds the screen of the attacks and joins its routes. Opening fills the weapon choices and the
 * names of the options first, then creates the screen and puts the shown option on the form, so
 * the controls find their choices ready. The list asks back for a picture and a line for each
 * option, both worked out from the character given at opening.
 */
import { attackOptionIcon } from '../../model/att-opt';
import type { Perso } from '../../model/perso';
import type { Routes, Screen } from '../../platform/ui';
import { lineToBe } from '../../rules/attacks/attack-line';
import { type OptionNumber, storedAttack } from '../../rules/attacks/attack-options';
import { genCodeAtt } from '../../rules/attacks/defined-attack';
import { contextOf } from '../../rules/character-context';
import { peupleArmesStore } from '../../rules/items/weapon-choices';
import { setAttack } from '../../rules/sheet/attack-lines';
import { defineatt, sections } from '../../view/attacks/screen';
import { editingRoutes } from './editing';
import { nameOptions, openOption, optionRoutes } from './options';

/**
 * Later entries win: an editing route would replace an option route of the same name.
 */
export const attackRoutes: Routes = {
  defineatt: { ...optionRoutes, ...editingRoutes, pressOptAtt: onPressOptAtt },
};

/** The attacks of the character as it was worked out last, with the first one on the form. */
export function openAttacks(character: Perso): Screen {
  peupleArmesStore(character);
  nameOptions(character);
  const screen = attackScreenOf(character);
  openOption(screen);
  return screen;
}

function attackScreenOf(character: Perso): Screen {
  const c = contextOf(character);
  return defineatt.create({
    language: character.langue,
    // Reads the stored code at each call, so a code changed on this same character object is seen
    // the next time the list asks.
    pictureOf: ({ id }) => attackOptionIcon(character[`att${id as OptionNumber}`]),
    lineOf: ({ id }) => {
      const attack = storedAttack(character, id as OptionNumber);
      return attack ? setAttack(lineToBe(c, genCodeAtt(attack)), c) : '';
    },
  });
}

function onPressOptAtt(screen: Screen, shown: string): void {
  // One section is open at a time: pressing one hides the panels of the others.
  for (const { panel } of sections) screen.get(panel).hidden = panel !== shown;
}
