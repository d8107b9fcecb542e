/** The fields of the effects screen in which a player says more about the chosen power. */

import type { Pouvoir } from '../../model/pouvoir';
import type { ClassSlot } from '../../model/tables/class-slots';
import { Checkbox, Field, type Screen, Segmented, Select, Spinner, TextField } from '../../platform/ui';
import { contextOf } from '../../rules/character-context';
import { castersOf } from '../../rules/play/casting';
import type { Entered } from '../../rules/play/entered';
import { askedBy, CASTER_LEVEL } from '../../rules/play/entries';
import { entryFields, offersOf, sayEntry } from '../../rules/play/entry-fields';
import {
  costOf,
  gradeOf,
  type HolyItem,
  holyItemPoints,
  holyItems,
  holySymbol,
  holySymbolPoints,
} from '../../rules/play/holy-items';
import { mostFor } from '../../rules/play/starting-entry';
import { OTHER_LEVEL } from '../../view/play/power-entry';
import { studied } from '../viewer/character';

const panels = Object.entries(holyItems) as [keyof typeof holyItems, HolyItem][];
const panelFields = panels.flatMap(([, { bonus, abilities }]) => [
  bonus,
  ...abilities.flatMap(({ box, cost }) => (typeof cost === 'number' ? [box] : [box, gradeOf(box)])),
]);
const allFields = [...Object.keys(entryFields), ...panelFields, ...holySymbol.fields];

/** The class that is pressed; undefined where another caster level is entered. */
export function casterOn(screen: Screen): ClassSlot | undefined {
  const pressed = screen.get('pougest_CLBut', Segmented).value ?? OTHER_LEVEL;
  return pressed === OTHER_LEVEL ? undefined : (pressed as ClassSlot);
}

export function casterLevelOn(screen: Screen): number {
  const caster = casterOn(screen);
  return caster ? studied()[`classe${caster}_nls_pui`] : screen.number(CASTER_LEVEL);
}

export function enteredOn(screen: Screen): Entered {
  const values = allFields.map((field) => [field, screen.get(field, Field).value]);
  return { ...Object.fromEntries(values), [CASTER_LEVEL]: casterLevelOn(screen) };
}

/** Shows the fields that the power asks for, with these values; fields without one stay as they are. */
export function showEntry(screen: Screen, power: Pouvoir | undefined, values: Entered = {}): void {
  const asked = power ? askedBy(contextOf(studied()), power).fields : [];
  for (const itemId of [...Object.keys(entryFields), ...Object.keys(holyItems), 'pougest_holySymbol']) {
    screen.get(itemId).hidden = !asked.includes(itemId);
  }
  if (power) fillFields(screen, power, asked, values);
  showPoints(screen);
  const asksForLevel = asked.includes(CASTER_LEVEL) || (power !== undefined && studied().mode_combat_on);
  const levels = screen.get('pougest_CLBut', Segmented);
  levels.hidden = !asksForLevel || levels.buttons.filter((button) => !button.hidden).length === 1;
  if (asksForLevel) showLevel(screen);
  else screen.conceal(CASTER_LEVEL);
  const shown = asked.filter((itemId) => itemId in entryFields && !screen.get(itemId).hidden);
  screen.get('pougest_CLform').hidden = shown.length === 0 && !asksForLevel;
}

/** What one field offers can depend on those above it. A field that offers nothing is not shown. */
function fillFields(screen: Screen, power: Pouvoir, asked: readonly string[], values: Entered): void {
  const c = contextOf(studied());
  screen.get('pougest_variable', Spinner).max = mostFor(c, power);
  const { [CASTER_LEVEL]: level, ...others } = values;
  for (const itemId of asked.filter((field) => field in entryFields)) {
    const field = screen.get(itemId, Field);
    if (field instanceof Select) {
      field.setOptions(offersOf(c, power, itemId, enteredOn(screen)));
      field.hidden = field.options.length === 0;
    }
    if (itemId in others && !field.hidden) screen.fill({ [itemId]: others[itemId] });
  }
  screen.fill(Object.fromEntries(Object.entries(others).filter(([field]) => !(field in entryFields))));
  if (level !== undefined) {
    const caster = castersOf(studied(), power.id).find((slot) => studied()[`classe${slot}_nls_pui`] === level);
    screen.fill({ pougest_CLBut: caster ?? OTHER_LEVEL, [CASTER_LEVEL]: level });
  }
  const isArmour = power.variable_a_entrer === 'recSacA';
  screen.get('pougest_holyVesselPou01').disabled = isArmour; // Bashing
  if (isArmour) screen.fill({ pougest_holyVesselPou01: false });
}

/** Where no level is pressed, the first class counts. Another level than that of a class is entered. */
export function showLevel(screen: Screen): void {
  const levels = screen.get('pougest_CLBut', Segmented);
  if (levels.value === undefined) {
    const first = levels.buttons.findIndex((button) => !button.hidden);
    screen.fill({ pougest_CLBut: first + 1 });
  }
  screen.get(CASTER_LEVEL).hidden = levels.value !== OTHER_LEVEL;
}

/** What the abilities of a holy item cost, the grades of those chosen, and what is spent of the points that there are. */
export function showPoints(screen: Screen): void {
  const character = studied();
  const entered = enteredOn(screen);
  for (const [, item] of panels) {
    for (const ability of item.abilities) {
      const name = sayEntry(ability.name, character.langue);
      screen.get(ability.box, Checkbox).label = `${name} (${costOf(ability, entered)})`;
      if (typeof ability.cost !== 'number') screen.get(gradeOf(ability.box)).hidden = !entered[ability.box];
    }
    screen.get(item.total, TextField).value = holyItemPoints(character, item, entered);
  }
  screen.get(holySymbol.total, TextField).value = holySymbolPoints(character, entered);
}
