/*
 * Shows two lists side by side, the languages on offer and those already spoken, over a field for
 * other languages and a button that raises valID2. Rows of the first raise addLangue and rows of
 * the second delLangue.
 */
import { t } from '../app/words';
import type { Langue } from '../model/pick-list-entries';
import type { Store } from '../platform/store';
import { button, list, row, screen, textField, toolbar } from '../platform/ui';
import { ending } from '../rules/texts/names';
import { Langues } from '../store/origins';
import './gestpersolang.css';

/** The languages that a character can learn, and those that it speaks. */
export const gestpersolang = screen('gestpersolang', (language: string, spoken: Store<Langue>) => {
  const name = `nom_${ending(language)}` as const;
  // Both lists are ordered by this field, while their rows show the one in name.
  const sortName = `nomCS_${ending(language)}` as const;
  return [
    row({ fill: true }, [
      list<Langue>({
        itemId: 'gestPer_languesDisp',
        fill: true,
        rows: Langues.view({ where: ({ nom_lic }) => !nom_lic, orderBy: [sortName] }),
        // Uses the field that the view is ordered by, so entries with the same first letter come
        // together under one heading.
        group: (entry) => entry[sortName].charAt(0),
        row: (entry) => entry[name],
        disclose: 'addLangue',
        discloseIcon: 'add',
        discloseName: t('Add'),
      }),
      list<Langue>({
        itemId: 'gestPer_languesConn',
        fill: true,
        rows: spoken.view({ orderBy: [sortName] }),
        row: (entry) => entry[name],
        disclose: 'delLangue',
        discloseIcon: 'minus',
        discloseName: t('Remove'),
      }),
    ]),
    toolbar({ dock: 'bottom' }, [
      textField({ itemId: 'gestPer_languesOther', label: t('Other Languages') }),
      button({ itemId: 'gestPer_but2', text: t('Validate Changes'), look: 'action', tap: 'valID2' }),
    ]),
  ];
});
