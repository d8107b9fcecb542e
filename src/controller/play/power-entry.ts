import type { Pouvoir } from '../../model/pouvoir';
import { Checkbox, Field, type Screen, Segmented, Select, TextField } from '../../platform/ui';
import { contextOf } from '../../rules/contexts';
import { askedBy, CASTER_LEVEL } from '../../rules/play/entries';
import { type Entered, entryFields, offersOf, sayEntry } from '../../rules/play/entry-fields';
import {
  costOf,
  gradeOf,
  type HolyItem,
  holyItemPoints,
  holyItems,
  holySymbol,
  holySymbolPoints,
} from '../../rules/play/holy-items';
import { OTHER_LEVEL } from '../../view/pougest-entries';
import { studied } from '../viewer/character';

/** The fields of the effects screen in which a player says more about the chosen power. */
const panels = Object.entries(holyItems) as [keyof typeof holyItems, HolyItem][];
const panelFields = panels.flatMap(([, { bonus, abilities }]) => [
  bonus,
  ...abilities.flatMap(({ box, cost }) => (typeof cost === 'number' ? [box] : [box, gradeOf(box)])),
]);
const allFields = [...Object.keys(entryFields), ...panelFields, ...holySymbol.fields];

/** The caster level of the class that is pressed, or the one entered. */
export function casterLevelOn(screen: Screen): number {
  const pressed = Number(screen.get('pougest_CLBut', Segmented).value ?? OTHER_LEVEL);
  if (pressed === OTHER_LEVEL) return screen.number(CASTER_LEVEL);
  return studied()[`classe${pressed as 1}_nls_pui`];
}

export function enteredOn(screen: Screen): Entered {
  const values = allFields.map((field) => [field, screen.get(field, Field).value]);
  return { ...Object.fromEntries(values), [CASTER_LEVEL]: casterLevelOn(screen) };
}

/** Shows the fields that the power asks for, filled with what was entered for it earlier. */
export function showEntry(screen: Screen, power: Pouvoir | undefined, earlier: Entered = {}): void {
  const character = studied();
  const c = contextOf(character);
  const asked = power ? askedBy(c, power).fields : [];
  for (const itemId of Object.keys(entryFields)) {
    const field = screen.get(itemId, Field);
    field.hidden = !asked.includes(itemId);
    if (!power || field.hidden) continue;
    if (field instanceof Select) {
      field.setOptions(offersOf(c, power, itemId, enteredOn(screen)));
      field.hidden = field.options.length === 0;
    }
    if (earlier[itemId] !== undefined && !field.hidden) screen.fill({ [itemId]: earlier[itemId] });
  }
  for (const [panel] of panels) screen.get(panel).hidden = !asked.includes(panel);
  screen.get('pougest_holySymbol').hidden = !asked.includes('pougest_holySymbol');
  const { [CASTER_LEVEL]: level, ...others } = earlier;
  const ofPanels = Object.entries(others).filter(([field]) => !(field in entryFields));
  screen.fill(Object.fromEntries(ofPanels));
  if (level !== undefined) screen.fill({ pougest_CLBut: OTHER_LEVEL, [CASTER_LEVEL]: level });
  // A vessel that is armour bashes nobody.
  screen.get('pougest_holyVesselPou01').disabled = power?.variable_a_entrer === 'recSacA';
  showPoints(screen);

  const asksForLevel = asked.includes(CASTER_LEVEL) || (power !== undefined && character.mode_combat_on);
  screen.get('pougest_CLBut').hidden = !asksForLevel;
  showLevel(screen);
  screen.get('pougest_CLform').hidden = !asksForLevel && asked.every((field) => screen.get(field).hidden);
}

/** Where no level is pressed, the first class counts. Another level than that of a class is entered. */
export function showLevel(screen: Screen): void {
  const levels = screen.get('pougest_CLBut', Segmented);
  if (levels.value === undefined) {
    const first = levels.buttons.findIndex((button) => !button.hidden);
    screen.fill({ pougest_CLBut: first + 1 });
  }
  screen.get(CASTER_LEVEL).hidden = levels.hidden || levels.value !== OTHER_LEVEL;
}

/** What the abilities of a holy item cost, and what is spent of the points that there are. */
export function showPoints(screen: Screen): void {
  const character = studied();
  const entered = enteredOn(screen);
  for (const [, item] of panels) {
    for (const ability of item.abilities) {
      const name = sayEntry(ability.name, character.langue);
      screen.get(ability.box, Checkbox).label = `${name} (${costOf(ability, entered)})`;
    }
    screen.get(item.total, TextField).value = holyItemPoints(character, item, entered);
  }
  screen.get(holySymbol.total, TextField).value = holySymbolPoints(character, entered);
}
