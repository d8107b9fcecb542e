import { t } from '../../app/screen-texts';
import { button, fieldset, screen, select, toggle, toolbar } from '../../platform/ui';
import { languageOptions } from '../parts/language-options';

/** What one character has of its own: its language, and what its sheet shows. */
export const optionsperso = screen('optionsperso', () => [
  toolbar({ title: 'Options' }, [
    button({ icon: 'back', look: 'back', name: t('Character'), tap: 'backToHomeCommand' }),
  ]),
  fieldset({ itemId: 'slc_optionsForm' }, [
    select({
      itemId: 'optPer_langues',
      label: t('Language'),
      change: 'changeLangue',
      options: languageOptions,
    }),
    toggle({ itemId: 'optPer_PH', label: t('Hero Points'), change: 'togPH' }),
    toggle({ itemId: 'optPer_encumbrance', label: t('Non-Encumbrance'), change: 'togEnc' }),
    toggle({ itemId: 'optPer_spellInfo', label: t('Additional Spell Info'), change: 'togSpInfo' }),
    toggle({ itemId: 'optPer_dis', label: t('Disrepute & Infamy'), change: 'togDis' }),
    toggle({ itemId: 'optPer_recordSave', label: t('Record Character Save at each Level'), change: 'togRecSave' }),
  ]),
]);
