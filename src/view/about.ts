import { t } from '../app/screen-texts';
import { button, htmlPanel, screen, toolbar } from '../platform/ui';
import './about.css';

/** A text about the app: the licence of its rules, its credits or its links. */
export const oglviewer = screen('oglviewer', (title: string, html: string) => [
  toolbar({ itemId: 'OGL_tb', title }, [button({ icon: 'back', look: 'back', name: t('Options'), tap: 'backOGL' })]),
  htmlPanel({ itemId: 'OGL_text', name: title, page: 'information', html, fill: true }),
]);
