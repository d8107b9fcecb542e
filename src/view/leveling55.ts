import { t } from '../app/words';
import { button, fieldset, row, screen, select, textArea, textField } from '../platform/ui';
import { levelStep } from './leveling-bars';
import './leveling55.css';

/** The languages of a level. */
export const leveling55 = screen('leveling55', () =>
  levelStep(
    {
      title: t('Languages Learned'),
      next: 'valLev55',
      back: 'Lev55Back',
      left: [button({ itemId: 'lev55_nbLangues', text: t('Languages') })],
    },
    [
      fieldset(
        {
          title: t('Languages'),
          instructions: t(
            "Add the languages known by your character with the '+' button. If the language doesn't exist in the database write it down on the field 'other' prior to add it.",
          ),
        },
        [
          select({ itemId: 'lev55_spiLan', label: t('Languages'), placeholder: t('Name') }),
          row([
            textField({ itemId: 'lev55_languesAut', label: t('Other') }),
            button({ icon: 'add', name: t('Add'), tap: 'valLangue' }),
            button({ icon: 'delete', name: t('Reset'), tap: 'delLangue' }),
          ]),
          textField({ itemId: 'lev55_languesChoisies', label: t('Chosen Languages'), readOnly: true }),
          textArea({ itemId: 'lev55_languesP', label: t('Spoken Languages'), readOnly: true }),
        ],
      ),
    ],
  ),
);
