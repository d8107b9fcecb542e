import { t } from '../../app/screen-texts';
import { button, htmlPanel, screen, toolbar } from '../../platform/ui';
import './sheet.css';

/** The skills of a character, with what makes up each modifier. */
export const compform = screen('compform', (skills: string) => [
  toolbar({ itemId: 'comp_ttb', title: t('Skills') }, [
    button({ icon: 'back', look: 'back', name: t('Character'), tap: 'cancelView' }),
  ]),
  htmlPanel({ itemId: 'compResume', name: t('Skills'), page: 'sheet', html: skills, fill: true }),
]);
