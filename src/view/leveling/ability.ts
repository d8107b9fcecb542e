/*
 * Builds the screen that offers six abilities as radios, one of which takes the +1 bonus. They
 * share the group CarBonus; the first starts checked and is the one radio with an itemId.
 */
import { t } from '../../app/screen-texts';
import { fieldset, radio, screen } from '../../platform/ui';
import { levelStep } from '../parts/wizard-bars';

/**
 * Label for t first, then the value that the radio carries.
 */
const abilities = [
  ['Strength', 'force'],
  ['Dexterity', 'dext'],
  ['Constitution', 'constit'],
  ['Intelligence', 'intel'],
  ['Wisdom', 'sagesse'],
  ['Charisma', 'charisme'],
] as const;

/** Every fourth level: one ability rises by 1. */
export const leveling1 = screen('leveling1', () =>
  levelStep({ title: t('Abilities '), next: 'valLev1' }, [
    fieldset(
      { title: t('Bonus'), instructions: t('Pick the ability in which your character will have a +1 bonus') },
      abilities.map(([label, value], place) =>
        radio({
          itemId: place === 0 ? 'lev1_pl1car' : undefined,
          group: 'CarBonus',
          label: t(label),
          value,
          checked: place === 0,
        }),
      ),
    ),
  ]),
);
