import { t } from '../../app/screen-texts';
import { button, screen, spacer, stack, textArea, textField, toolbar } from '../../platform/ui';
import './note-form.css';

/** A note being written. */
export const gennoteform = screen('gennoteform', () => [
  toolbar({ itemId: 'geNote_ttb', title: t('Note Creation') }, [
    button({ icon: 'back', look: 'back', name: t('Back to the list'), tap: 'cancelView' }),
  ]),
  stack({ fill: true }, [
    textField({ itemId: 'geNote_titre', label: t('Title') }),
    textArea({ itemId: 'geNote_texte', label: t('Text') }),
  ]),
  toolbar({ dock: 'bottom' }, [
    spacer(),
    button({ itemId: 'geNote_valBut', text: t('Validate'), look: 'action', tap: 'valChanges' }),
  ]),
]);
