/*
 * Lets the player raise one ability at levels such as 4 and 8, and marks the choice in the new
 * level's record.
 */
import { leveling1 } from '../../view/leveling/ability';
import type { Step } from './step';

const fields = {
  force: 'force',
  dext: 'dexterite',
  constit: 'constitution',
  intel: 'intelligence',
  sagesse: 'sagesse',
  charisme: 'charisme',
} as const;

/** Every fourth level raises an ability. */
export const abilityStep: Step = {
  isNeeded: ({ character, number }) => character !== undefined && number % 4 === 0,
  open: () => leveling1.create(),
  finish({ record }, screen) {
    // A choice without an entry in fields leaves the record untouched, and the step still ends.
    const chosen = fields[screen.text('lev1_pl1car') as keyof typeof fields];
    if (chosen) record[chosen] = 1;
    return true;
  },
};
