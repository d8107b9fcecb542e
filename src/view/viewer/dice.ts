/*
 * Shows three text fields for a character's dice shortcuts, with a help text below and a button
 * that raises `valChanges`. The fields start empty and are told apart by the ids `formu_for1` to
 * `formu_for3`, so filling and reading them goes by those ids.
 */
import { getTextLangue } from '../../app/language';
import { t } from '../../app/screen-texts';
import { button, fieldset, htmlPanel, screen, spacer, textField, toolbar } from '../../platform/ui';
import type { Language } from '../../text/language';

/**
 * This goes into an `htmlPanel`, so breaks and entities are markup and a literal `<` or `&` has to
 * be written as an entity.
 */
const help =
  'Write down the dice formulae you want to have as shortcuts. A typical formula can be written, without spaces, like this - 1d12+2d6+9. There are a few things you can add to the formula:</br>&#x2A; you can reroll the values which are equal or less than a particular value &ndash; ex: 3d8(MO_1)+5 will reroll all the ones rolled by this potion of cure serious wounds.</br>&#x2A; you can discard a certain number of dice with the lowest values &ndash; ex: 4d6(DIS_1) will discard the lowest result of the four d6 and add the three others.';

/** The dice that a character has at hand. */
export const desformulasgest = screen('desformulasgest', (language: Language) => [
  toolbar({ title: t('Dice Formulae') }, [
    button({ icon: 'back', look: 'back', name: t('Character'), tap: 'backButtonTap' }),
  ]),
  fieldset(
    {},
    [1, 2, 3].map((number) => textField({ itemId: `formu_for${number}`, label: `${t('Formula')} #${number}` })),
  ),
  htmlPanel({ html: getTextLangue(help, language) }),
  toolbar({ dock: 'bottom' }, [spacer(), button({ text: t('Validate'), look: 'action', tap: 'valChanges' })]),
]);
