import { t } from '../../app/screen-texts';
import { button, figure, screen } from '../../platform/ui';
import { languageFields } from '../parts/language-fields';
import { levelStep } from '../parts/wizard-bars';

/** The languages of a level. */
export const leveling55 = screen('leveling55', () =>
  levelStep(
    {
      title: t('Languages Learned'),
      next: 'valLev55',
      back: 'Lev55Back',
      left: [button({ itemId: 'lev55_nbLangues', text: t('Languages') })],
    },
    [languageFields('lev55', [figure({ itemId: 'lev55_languesChoisies', label: t('Chosen Languages') })])],
  ),
);
