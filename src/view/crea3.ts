/*
 * Builds the third step of a new character as four fieldsets, for soul, languages, body and
 * origins, and hands them to creationStep, which sets them between its two toolbars. The step
 * number 3 makes those bars raise valCrea3 for the way on and crea3Back for the way back. Several
 * fields start with a value, such as an age of 25, and the area for spoken languages is disabled,
 * so it cannot be typed into. The starting words for eyes and skin depend on isFrench, while the
 * one for hair goes through t.
 */
import { t } from '../app/words';
import { button, columns, fieldset, row, screen, select, textArea, textField } from '../platform/ui';
import { creationStep } from './creation-bars';

/**
 * A code serves both as the value of its option and as the key that t receives for the text, so
 * changing one alters what the select holds as well as what it shows.
 */
const alignments = ['LG', 'NG', 'CG', 'LN', 'N', 'CN', 'LE', 'NE', 'CE'];
const hands = ['right-handed', 'left-handed'];

/**
 * Leaves the value untranslated, so what a select holds does not depend on the language shown:
 * 'LG' becomes the text t('LG') with the value 'LG'.
 */
const options = (values: readonly string[]) => values.map((value) => ({ text: t(value), value }));
/**
 * Adds 1 because the index starts at 0: upTo(12) gives '1' to '12'. The values are strings, unlike
 * the year, which starts as the number 4700. The list of days is fixed at 30, whatever month is
 * chosen.
 */
const upTo = (last: number) => options(Array.from({ length: last }, (_, index) => String(index + 1)));

/** Who a new character is, what it speaks and where it comes from. */
export const crea3 = screen('crea3', (isFrench: boolean) =>
  creationStep(
    {
      step: 3,
      title: t('Soul, Body and Origins'),
      counter: button({ itemId: 'crea3_nbLangues', text: t('Languages') }),
    },
    [
      fieldset(
        {
          title: t('Soul'),
          instructions: t("Click on the 'check' button to see if your god/philosophy exist in PFRPG's world"),
        },
        [
          textField({ itemId: 'crea3_nom', label: t('Name'), value: 'Jaime' }),
          select({ itemId: 'crea3_alignement', label: t('Alignment'), options: options(alignments) }),
          row([
            textField({ itemId: 'crea3_dieu_sup', label: t('God/Faith') }),
            button({ text: t('Check'), tap: 'checkDieu' }),
          ]),
        ],
      ),
      fieldset(
        {
          title: t('Languages'),
          instructions: t(
            "Add the languages known by your character with the '+' button. If the language doesn't exist in the database write it down on the field 'other' prior to add it.",
          ),
        },
        [
          select({ itemId: 'crea3_spiLan', label: t('Languages'), placeholder: t('Name') }),
          row([
            textField({ itemId: 'crea3_languesAut', label: t('Other') }),
            button({ icon: 'add', name: t('Add'), tap: 'valLangue' }),
            button({ icon: 'delete', name: t('Reset'), tap: 'delLangue' }),
          ]),
          textArea({ itemId: 'crea3_languesP', label: t('Spoken Languages'), disabled: true }),
        ],
      ),
      fieldset({ title: t('Body') }, [
        columns([
          select({ itemId: 'crea3_sexe', label: t('Sex'), options: options(['F', 'M']) }),
          textField({ itemId: 'crea3_age', label: 'Age', value: 25 }),
        ]),
        columns([
          textField({ itemId: 'crea3_taille', label: t('Height (ft)'), value: t("5'10") }),
          textField({ itemId: 'crea3_poids', label: t('Weight (lbs)'), value: t('130') }),
        ]),
        columns([
          textField({ itemId: 'crea3_cheveux', label: t('Hair'), value: t('Blond') }),
          textField({ itemId: 'crea3_yeux', label: t('Eyes'), value: isFrench ? 'Verts' : 'Green' }),
        ]),
        columns([
          textField({ itemId: 'crea3_peau', label: t('Skin'), value: isFrench ? 'Blanche' : 'White' }),
          select({ itemId: 'crea3_lateralite', label: t('Laterality'), options: options(hands) }),
        ]),
      ]),
      fieldset({ title: t('Origins') }, [
        textField({ itemId: 'crea3_campagne', label: t('Campaign'), value: 'Graal' }),
        textField({ itemId: 'crea3_origine_sup', label: t('Region of Origin') }),
        columns([
          select({ itemId: 'crea3_date_jour', label: t('Day'), options: upTo(30) }),
          select({ itemId: 'crea3_date_mois', label: t('Month'), options: upTo(12) }),
          textField({ itemId: 'crea3_date_annee', label: t('Year'), value: 4700 }),
        ]),
      ]),
    ],
  ),
);
