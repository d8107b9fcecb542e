/*
 * Builds the screen that shows how often things can still be used, and the line for a single use.
 * The strip chooses the section and the selects narrow it down by target, item type, class and
 * level. The class and level selects, like the fieldset for the remaining uses, start empty and
 * are filled from outside. `useLine` makes one control from one `Use`, and changing its number
 * raises `changePouNb`.
 */
import { inLetters, t } from '../../app/screen-texts';
import {
  button,
  type Control,
  fieldset,
  label,
  row,
  screen,
  segmented,
  select,
  spacer,
  spinner,
  stack,
  toolbar,
} from '../../platform/ui';
import type { Use } from '../../rules/play/uses';
import './uses.css';

/** The sections of the screen. */
export const sections = { items: 1, spells: 2, abilities: 3, others: 4 } as const;
/**
 * Values of the type select for items. `charges` is 0, so compare with it instead of testing
 * whether a value is truthy.
 */
export const itemUses = { charges: 0, daily: 1 } as const;

/** What can be used a number of times, and what is left of it. */
export const utilpougest = screen('utilpougest', (targets: string) => [
  toolbar({ title: t('Uses of Abilities') }, [
    button({ icon: 'back', look: 'back', name: t('Character'), tap: 'backPouView' }),
    spacer(),
    button({ icon: 'fire', name: t('Rest'), tap: 'restButtonTap' }),
  ]),
  segmented({
    itemId: 'utilpougest_type',
    strip: true,
    value: sections.items,
    press: 'pressType',
    buttons: [
      { itemId: 'utilpougest_objets', text: t('Items'), value: sections.items },
      { itemId: 'utilpougest_sorts', text: t('Spells'), value: sections.spells },
      { itemId: 'utilpougest_poumag', text: t('Spell-like abilities'), value: sections.abilities },
      { itemId: 'utilpougest_autres', text: t('Others'), value: sections.others },
    ],
  }),
  fieldset({ itemId: 'utilpougest_select' }, [
    select({ itemId: 'utilpougest_idChoix', label: t('Target'), options: targets, value: 0, change: 'changeTarget' }),
    select({
      itemId: 'utilpougest_objSelect',
      label: 'Type',
      options: [
        { text: 'Charges', value: itemUses.charges },
        { text: t('Daily Use'), value: itemUses.daily },
      ],
      change: 'changeTypeObject',
    }),
    select({ itemId: 'utilpougest_classSort', label: t('Class'), change: 'changeClassNiv' }),
    select({ itemId: 'utilpougest_nivSort', label: t('Level'), change: 'changeClassNiv' }),
  ]),
  fieldset({ itemId: 'utilpougest_pou', title: t('Remaining Uses') }, []),
  label({ itemId: 'utilpougest_none', text: t('Nothing here has limited uses.') }),
]);

/** One line for each use, in their order. */
export function useLine({ name, left, most, allowed, place, keep, isSpell }: Use): Control {
  // The item ids are the same in each line, so they do not tell which use a line belongs to; that
  // has to come from its position. Empty parts are dropped before joining: '3/day' and 'Ring' give
  // '3/day · Ring', '3/day' alone stands without the dot. A use whose `keep` is undefined still
  // shows its count, but the spinner is disabled.
  return row({ itemId: 'utilpougest_lignePou' }, [
    stack([
      label({ itemId: isSpell && 'spellName', text: name }),
      label({ itemId: 'utilpougest_nomPou', text: inLetters([allowed, place].filter(Boolean).join(' · ')) }),
    ]),
    spinner({
      itemId: 'utilpougest_nbPou',
      name,
      min: 0,
      max: most,
      value: left,
      disabled: keep === undefined,
      change: 'changePouNb',
    }),
  ]);
}
