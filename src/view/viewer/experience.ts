/*
 * Lays out the experience form: read-only figures for the current and the next level, an amount to
 * add or subtract, and a choice between three progressions. The screen takes no arguments, so the
 * figures and the checked progression have to be set from outside through the item ids. The radios
 * share the group `typXPProg`, and their values run against the speed: 3 is slow, 2 medium and 1
 * fast.
 */
import { t } from '../../app/screen-texts';
import { button, fieldset, numberField, radio, row, screen, spacer, textField, toolbar } from '../../platform/ui';
import './experience.css';

/**
 * Translates the label itself, so callers pass the English text. Two fields are both labelled
 * "Level"; only their ids, `xp_xpactuelLev` and `xp_xpNextLevLev`, tell them apart.
 */
const shown = (itemId: string, label: string) => textField({ itemId, label: t(label), readOnly: true });

/** The experience of a character. */
export const xpform = screen('xpform', () => [
  toolbar({ itemId: 'xp_tb', title: t('XP') }, [
    button({ icon: 'back', look: 'back', name: t('Character'), tap: 'backXP' }),
    spacer(),
    button({ itemId: 'xp_butAnn', text: t('Cancel'), look: 'secondary', tap: 'cancelXP' }),
  ]),
  fieldset(
    {
      itemId: 'xp_gest',
      title: t('XP Management'),
      instructions: t(
        "Add or subtract the amount of XP with buttons '+' and '-'. Tap the button 'Next Level' to give your character the amount of XP needed for the next level. You can do it multiple times.",
      ),
    },
    [
      shown('xp_currentLevel', 'Current Level'),
      row([shown('xp_xpactuel', 'Current XP'), shown('xp_xpactuelLev', 'Level')]),
      row([shown('xp_xpNextLev', 'Next Level XP'), shown('xp_xpNextLevLev', 'Level')]),
      row([
        numberField({ itemId: 'xp_xpAmount', label: t('XP to add/subtract') }),
        button({ icon: 'add', name: t('Add'), tap: 'addXP' }),
        button({ icon: 'minus2', name: t('Remove'), tap: 'minXP' }),
      ]),
      button({ itemId: 'xp_butNextLev', text: t('Next Level'), repeats: true, tap: 'NextLev' }),
    ],
  ),
  fieldset(
    {
      itemId: 'xp_typXPForm',
      title: t('XP Progression'),
      instructions: t(
        "Check the type of XP progression you want for this character. If you do it when the amount of XP of your character isn't 0 then the XP will be calculated to fit the current level of your character.",
      ),
    },
    [
      { itemId: 'xp_xpProg', label: 'Slow', value: 3 },
      { itemId: 'xp_xpProM', label: 'Medium', value: 2 },
      { itemId: 'xp_xpProF', label: 'Fast', value: 1 },
    ].map(({ label, ...progression }) =>
      radio({ ...progression, label: t(label), group: 'typXPProg', check: 'checkTypXP' }),
    ),
  ),
]);
