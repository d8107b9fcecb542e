import { t } from '../../app/screen-texts';
import { button, type Control, fieldset, row, select, textArea, textField } from '../../platform/ui';

/** Languages that are added one by one, from the list or typed. `chosen` stands above those that are spoken. */
export function languageFields(prefix: 'crea3' | 'lev55', chosen: Control[] = []): Control {
  const instructions =
    "Add the languages known by your character with the '+' button. If the language doesn't exist in the database write it down on the field 'other' prior to add it.";
  return fieldset({ title: t('Languages'), instructions: t(instructions) }, [
    select({ itemId: `${prefix}_spiLan`, label: t('Languages'), placeholder: t('Name') }),
    row([
      textField({ itemId: `${prefix}_languesAut`, label: t('Other') }),
      button({ icon: 'add', name: t('Add'), tap: 'valLangue' }),
      button({ icon: 'reset', name: t('Reset'), tap: 'delLangue' }),
    ]),
    ...chosen,
    textArea({ itemId: `${prefix}_languesP`, label: t('Spoken Languages'), readOnly: true }),
  ]);
}
