/*
 * Shows two lists: the languages on offer, without those whose nom_lic is filled in, and the
 * spoken ones from the store that the caller passes. The button of a row only sends addLangue or
 * delLangue, and the bar at the bottom sends valID2, so nothing is changed here.
 */
import { t } from '../../app/screen-texts';
import type { Langue } from '../../model/pick-list-entries';
import type { Store } from '../../platform/store';
import { button, fieldset, list, screen, spacer, textField, toolbar } from '../../platform/ui';
import { Langues } from '../../store/origins';
import { type Language, languageSuffix } from '../../text/language';
import { panes } from '../parts/panes';

/** The languages that a character can learn, and those that it speaks. */
export const gestpersolang = screen('gestpersolang', (language: Language, spoken: Store<Langue>) => {
  // "as const" keeps this a union of field names instead of a plain string, which lets entry[name]
  // be checked as a field of Langue.
  const name = `nom_${languageSuffix(language)}` as const;
  const sortName = `nomCS_${languageSuffix(language)}` as const;
  return [
    panes([
      {
        title: t('Languages'),
        content: [
          list<Langue>({
            itemId: 'gestPer_languesDisp',
            rows: Langues.view({ where: ({ nom_lic }) => !nom_lic, orderBy: [sortName] }),
            // The rows are ordered by the same field that gives the heading, so languages under
            // one letter stand together.
            group: (entry) => entry[sortName].charAt(0),
            indexBar: true,
            row: (entry) => entry[name],
            disclose: 'addLangue',
            discloseIcon: 'add',
            discloseName: t('Add'),
          }),
        ],
      },
      {
        title: t('Spoken Languages'),
        content: [
          list<Langue>({
            itemId: 'gestPer_languesConn',
            rows: spoken.view({ orderBy: [sortName] }),
            row: (entry) => entry[name],
            disclose: 'delLangue',
            discloseIcon: 'minus',
            discloseName: t('Remove'),
          }),
          fieldset({}, [textField({ itemId: 'gestPer_languesOther', label: t('Other Languages') })]),
        ],
      },
    ]),
    toolbar({ dock: 'bottom' }, [
      spacer(),
      button({ itemId: 'gestPer_but2', text: t('Validate Changes'), look: 'action', tap: 'valID2' }),
    ]),
  ];
});
