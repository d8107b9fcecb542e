/*
 * Builds the three fieldsets that describe a character and returns them apart, so a caller can
 * place each one itself. The prefix starts the itemId of each text field and select, which keeps
 * the ids of the two uses distinct.
 */
import { t } from '../../app/screen-texts';
import { alignments } from '../../model/tables/alignments';
import { button, type Control, columns, fieldset, row, select, textField } from '../../platform/ui';
import { range } from '../../text/sequences';

const hands = ['right-handed', 'left-handed'];

interface Start {
  instructions?: string;
  /** What stands in the fields at first. */
  values?: Readonly<Record<string, string | number>>;
}

/** Who a character is and what it looks like: of a new one, and of one that is changed. */
export function identityFields(prefix: 'crea3' | 'gestPer', { instructions, values = {} }: Start = {}) {
  // The field nom with the prefix crea3 becomes crea3_nom and starts with values.nom; a field that
  // values lacks starts as undefined.
  const text = (field: string, label: string) =>
    textField({ itemId: `${prefix}_${field}`, label, value: values[field] });
  // Only the text goes through t; the value stays the untranslated word, so it is the same in each
  // language. Start values aren't read here.
  const choice = (field: string, label: string, offered: readonly string[]) =>
    select({ itemId: `${prefix}_${field}`, label, options: offered.map((value) => ({ text: t(value), value })) });

  const soul: Control = fieldset({ title: t('Soul'), instructions }, [
    text('nom', t('Name')),
    choice('alignement', t('Alignment'), alignments),
    row([text('dieu_sup', t('God/Faith')), button({ text: t('Check'), tap: 'checkDieu' })]),
  ]);
  const body: Control = fieldset({ title: t('Body') }, [
    columns([choice('sexe', t('Sex'), ['F', 'M']), text('age', t('Age'))]),
    columns([text('taille', t('Height (ft)')), text('poids', t('Weight (lbs)'))]),
    columns([text('cheveux', t('Hair')), text('yeux', t('Eyes'))]),
    columns([text('peau', t('Skin')), choice('lateralite', t('Laterality'), hands)]),
  ]);
  // The numbers of days and months become strings because choice takes strings.
  const origins: Control = fieldset({ title: t('Origins') }, [
    text('campagne', t('Campaign')),
    text('origine_sup', t('Region of Origin')),
    columns([
      choice('date_jour', t('Day'), range(1, 30).map(String)),
      choice('date_mois', t('Month'), range(1, 12).map(String)),
      text('date_annee', t('Year')),
    ]),
  ]);
  return { soul, body, origins };
}
