import { t } from '../app/words';
import { button, htmlPanel, screen, toolbar } from '../platform/ui';

/** What stands in the place of a part that the app does not have yet. */
export const followsLine = () => htmlPanel({ page: 'empty', html: t('This part of the app is still to come.') });

export const follows = screen('follows', (title: string) => [
  toolbar({ title }, [button({ icon: 'user', look: 'back', name: t('Character'), tap: 'back' })]),
  followsLine(),
]);
