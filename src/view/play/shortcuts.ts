/*
 * Builds the screen on which a player picks shortcuts: a choice of type above two panes, the
 * powers on offer and the shortcuts taken. Both lists share their grouping and row text through
 * `powers`, and differ in their rows and in the event for adding or removing. The views belong to
 * the caller, and the screen only reads them.
 */
import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import type { View } from '../../platform/store';
import { button, list, screen, select, toolbar } from '../../platform/ui';
import { labelOf } from '../../rules/texts/names';
import { TypesDePou } from '../../store/pick-lists';
import { type Language, languageSuffix } from '../../text/language';
import { panes } from '../parts/panes';

/** The powers that a player wants at hand, chosen among all that can be switched on. */
export const raccourcisgest = screen(
  'raccourcisgest',
  (language: Language, offered: View<Pouvoir>, shortcuts: View<Pouvoir>) => {
    const name = `nom_${languageSuffix(language)}` as const;
    const sortName = `nomCS_${languageSuffix(language)}` as const;
    const powers = {
      // The letter comes from the sort name, while the row shows the other name, so the two can
      // begin differently. An empty sort name gives an empty heading.
      group: (power: Pouvoir) => power[sortName].charAt(0).toUpperCase(),
      indexBar: true,
      row: (power: Pouvoir) => power[name],
    };
    return [
      toolbar({ title: t('Shortcuts') }, [
        button({ icon: 'back', look: 'back', name: t('Character'), tap: 'backButtonTap' }),
      ]),
      select({
        itemId: 'rac_typAct',
        label: 'Type',
        options: {
          rows: TypesDePou.view({ orderBy: [sortName] }),
          text: (kind) => labelOf(kind, language),
          value: 'id',
        },
        change: 'changeType',
      }),
      panes([
        {
          title: t('Effects'),
          content: [
            list<Pouvoir>({
              ...powers,
              itemId: 'rac_listPou',
              rows: offered,
              disclose: 'addRac',
              // Offers 'Add' only for what is not yet a shortcut. `includes` compares by identity,
              // so both views must hold the same objects; an equal copy would be offered again.
              discloses: (power) => !shortcuts.records.includes(power),
              discloseIcon: 'add',
              discloseName: t('Add'),
            }),
          ],
        },
        {
          title: t('Shortcuts'),
          content: [
            list<Pouvoir>({
              ...powers,
              itemId: 'rac_listRac',
              rows: shortcuts,
              disclose: 'delRac',
              discloseIcon: 'minus',
              discloseName: t('Remove'),
              empty: t('No ability found.'),
            }),
          ],
        },
      ]),
    ];
  },
);
