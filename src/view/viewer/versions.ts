/*
 * Shows the versions that the caller passes as a list, next to a panel for the sheet of one of
 * them. Selecting a row and loading it are different events, selectPerso and loadPerso. Until a
 * version is selected, the panel holds only a hint and the buttons to recalculate and remove are
 * disabled, since they have nothing to act on.
 */
import { t } from '../../app/screen-texts';
import type { Perso } from '../../model/perso';
import type { Rows } from '../../platform/store';
import { button, htmlPanel, list, row, screen, spacer, stack, toolbar } from '../../platform/ui';
import { safeText } from '../../text/entities';
import './versions.css';
import './sheet.css';

/** Earlier versions of a character, and the sheet of the one that is selected. */
export const gestpersosaves = screen('gestpersosaves', (versions: Rows<Perso>) => [
  row({ itemId: 'gestPer_form5', fill: true }, [
    list<Perso>({
      itemId: 'gestPer_liPersos',
      fill: true,
      rows: versions,
      // A version is recognised by its classes alone, as the name would be the same text in row
      // after row.
      row: ({ txt_classes }) => safeText(txt_classes),
      select: 'selectPerso',
      disclose: 'loadPerso',
      discloseIcon: 'download',
      discloseName: t('Load this version'),
      empty: `${t('No save.')} ${t('One is made at each new level while this option of the character is on:')} ${t('Record Character Save at each Level')}`,
    }),
    stack({ fill: true }, [
      htmlPanel({ itemId: 'gestPer_viewPerso', page: 'sheet', html: t('No character version selected') }),
    ]),
  ]),
  toolbar({ dock: 'bottom' }, [
    button({
      itemId: 'gestPer_calcSave',
      icon: 'refresh3',
      name: t('Recalculate'),
      disabled: true,
      tap: 'calcPersoSave',
    }),
    spacer(),
    button({ itemId: 'gestPer_delSave', icon: 'delete', name: t('Remove'), disabled: true, tap: 'delPersoSave' }),
  ]),
]);
