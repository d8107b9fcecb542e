import { t } from '../app/screen-texts';
import { button, fieldset, screen, select, spacer, spinner, toggle, toolbar } from '../platform/ui';
import { languageOptions } from './parts/language-options';

/** What the app and new characters start with. */
export const options = screen('options', () => [
  toolbar({ title: t('Options') }, [button({ icon: 'home', look: 'back', name: t('Home'), tap: 'backToHomeCommand' })]),
  fieldset(
    {
      itemId: 'slc_optionsForm',
      instructions: t(
        "The options chosen here will be applied by default to the newly created characters, but won't affect those already existing",
      ),
    },
    [
      select({
        itemId: 'slc_langues',
        label: t('Language'),
        change: 'changeLangue',
        options: languageOptions,
      }),
      spinner({
        itemId: 'slc_viewFlex',
        label: t('Allies View (%)'),
        min: 20,
        max: 100,
        cycle: true,
        change: 'spinViewFlex',
      }),
      toggle({ itemId: 'slc_PH', label: t('Hero Points'), change: 'togPH' }),
      toggle({ itemId: 'slc_encumbrance', label: t('Non-Encumbrance'), change: 'togEnc' }),
    ],
  ),
  toolbar({ dock: 'bottom' }, [
    spacer(),
    button({ icon: 'link', name: t('Useful Links'), tap: 'liensButtonTap' }),
    button({ icon: 'illustrations', name: t('Illustrators'), tap: 'illuButtonTap' }),
    button({ text: 'OGL', tap: 'OGLButtonTap' }),
    spacer(),
  ]),
]);
