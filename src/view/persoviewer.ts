/*
 * Shows a character's stored sheet under a bar with its name and a way home, computing nothing
 * anew.
 */
import { inLetters, t } from '../app/words';
import type { Perso } from '../model/perso';
import { button, htmlPanel, screen, toolbar } from '../platform/ui';

/**
 * The order here is the order on the page, since the pieces are joined without anything between
 * them.
 */
const sections = [
  ...(['html1', 'html1b', 'html_pv', 'htmlJS', 'htmlRes', 'html2a', 'html2b', 'html_sorts'] as const),
  ...(['html3a', 'html3b', 'html3c', 'html_obj'] as const),
];

/** A character with its sheet as it was last computed. */
export const persoviewer = screen('persoviewer', (character: Perso) => [
  toolbar({ itemId: 'ttb_viewer', title: inLetters(character.nom) }, [
    button({ icon: 'home', look: 'back', name: t('Home'), tap: 'backToHomeCommand' }),
  ]),
  htmlPanel({ html: sections.map((section) => character[section]).join(''), fill: true }),
]);
