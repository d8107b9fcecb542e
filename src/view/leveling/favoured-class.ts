/*
 * Builds the screen for what a favoured class level gives: a hit point, a skill point or one of up
 * to three miscellaneous options. The select for Finding Haleen, the fieldset of option selects
 * and the one for an extra ability all start hidden. The three ability lists start without rows,
 * and the second and third lie in hidden stacks of their own, each with a back button that raises
 * closeFamily.
 */
import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import { noRows } from '../../platform/store';
import {
  button,
  type EventName,
  fieldset,
  htmlPanel,
  label,
  list,
  radio,
  screen,
  select,
  stack,
} from '../../platform/ui';
import { type Language, languageSuffix } from '../../text/language';
import { levelStep } from '../parts/wizard-bars';
import './favoured-class.css';

/** What a level in a favoured class brings. */
export const leveling4 = screen('leveling4', (language: Language) => {
  // An entry whose value starts with option also gets a panel named after its itemId: Lev4_OptMisc
  // gives Lev4_OptMisc_about. Such an entry therefore needs an itemId, while the skill point does
  // without.
  const choices = [
    { itemId: 'Lev4_Optpv', label: t('+1 Hit Point'), value: 'pv' },
    { label: t('+1 Skill Point'), value: 'pc' },
    { itemId: 'Lev4_OptMisc', label: t('Miscellaneous'), value: 'option' },
    { itemId: 'Lev4_OptMisc2', label: `${t('Miscellaneous')} #2`, value: 'option2', hidden: true },
    { itemId: 'Lev4_OptMisc3', label: `${t('Miscellaneous')} #3`, value: 'option3', hidden: true },
  ];
  // The third list passes no event, which leaves its select undefined.
  const abilities = (itemId: string, event?: EventName) =>
    list<Pouvoir>({
      itemId,
      rows: noRows,
      row: (power) => power[`nom_${languageSuffix(language)}`],
      // Headings are capitals, so a name that starts with a small b stands under B. An empty name
      // gives an empty heading, as charAt then returns an empty string.
      group: (power) => power[`nomCS_${languageSuffix(language)}`].charAt(0).toUpperCase(),
      indexBar: true,
      select: event,
      empty: t('No Data found.'),
    });
  /** What is chosen with a power takes the place of the list that it stands in. */
  const further = (place: 2 | 3, event?: EventName) =>
    stack({ itemId: `Lev4_donLisCont${place}`, hidden: true }, [
      button({ itemId: `Lev4_chosenWith${place}`, icon: 'back', look: 'back', tap: 'closeFamily' }),
      abilities(`Lev4_donLis${place}`, event),
    ]);
  return levelStep({ title: t('Favored Class Option'), next: 'valLev4', back: 'Lev4Back' }, [
    fieldset({ itemId: 'Lev4_opt', title: t('Choice') }, [
      ...choices.flatMap((choice) => [
        radio({ ...choice, group: 'plus2', check: 'checkOpt' }),
        ...(choice.value.startsWith('option') ? [htmlPanel({ itemId: `${choice.itemId}_about` })] : []),
      ]),
      select({
        itemId: 'lev4_findHaleen',
        label: t('Finding Haleen'),
        hidden: true,
        options: [
          { text: t('+1 Hit Point'), value: 'pv' },
          { text: t('+1 Skill Point'), value: 'pc' },
        ],
      }),
    ]),
    fieldset({ itemId: 'Lev4_slcOpt', title: t('Options'), hidden: true }, [
      select({ itemId: 'Lev4_slcOptB', label: t('Selection') }),
      select({ itemId: 'Lev4_slcOptC', label: `${t('Selection')} #2`, hidden: true }),
    ]),
    fieldset({ itemId: 'Lev4_pouSup', title: t('Extra Ability'), hidden: true }, [
      label({ text: t('Select your extra ability prior to click next') }),
      abilities('Lev4_donLis1', 'selectExtraAb'),
      further(2, 'selectExtraAb2'),
      further(3),
    ]),
  ]);
});
