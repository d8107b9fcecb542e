/** The templates that a player gives an ally, as its slot keeps them: ",geante,demi-dragon rouge,". */

import { type AlliesPer, setSlotField, slotField } from '../../model/allies-per';
import type { SlotPrefix } from '../../model/tables/creature-slots';

const HALF_DRAGON = 'demi-dragon';

const without = (list: string, template: string) =>
  list
    .split(',')
    .filter(
      (entry) => entry !== '' && entry !== template && !(template === HALF_DRAGON && entry.startsWith(`${template} `)),
    );

const written = (templates: readonly string[]) => (templates.length === 0 ? '' : `,${templates.join(',')},`);

/** Templates that raise three abilities: "111000" for the first three. */
const raising: Readonly<Record<string, 'bonusDemiCeleste' | 'bonusDemiFielon' | undefined>> = {
  'demi-celeste': 'bonusDemiCeleste',
  'demi-fielon': 'bonusDemiFielon',
};

const usualAbilities = '111000';

/** Gives an ally a template, with a half-dragon's colour or the three abilities that are raised. */
export function giveTemplate(allies: AlliesPer, prefix: SlotPrefix, template: string, choice = ''): void {
  const others = without(slotField(allies, prefix, 'archetypes'), template);
  const entry = template === HALF_DRAGON ? `${template} ${choice}` : template;
  setSlotField(allies, prefix, 'archetypes', written([...others, entry]));
  const field = raising[template];
  if (field) setSlotField(allies, prefix, field, choice);
}

export function takeTemplate(allies: AlliesPer, prefix: SlotPrefix, template: string): void {
  setSlotField(allies, prefix, 'archetypes', written(without(slotField(allies, prefix, 'archetypes'), template)));
  const field = raising[template];
  if (field) setSlotField(allies, prefix, field, usualAbilities);
}
