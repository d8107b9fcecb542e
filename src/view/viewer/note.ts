/*
 * Shows the title and text of one note, with buttons to go back and to edit it.
 */
import { inLetters, t } from '../../app/screen-texts';
import type { Note } from '../../model/note';
import { button, htmlPanel, screen, spacer, toolbar } from '../../platform/ui';
import { safeText } from '../../text/entities';

/**
 * The text goes through safeText before its breaks are replaced, so the marker must go through it
 * too, or the two would no longer match.
 */
const lineBreak = safeText('</br>');

/** A note to be read. */
export const noteviewer = screen('noteviewer', ({ titre, texte }: Note) => [
  toolbar({ itemId: 'noteView_ttb', title: inLetters(titre) }, [
    button({ icon: 'back', look: 'back', name: t('Back to the list'), tap: 'cancelView' }),
    spacer(),
    button({ icon: 'compose', name: t('Edit'), tap: 'editNote' }),
  ]),
  htmlPanel({
    itemId: 'noteView_html',
    page: 'information',
    name: inLetters(titre),
    fill: true,
    html: safeText(texte).replaceAll(lineBreak, '<br>'),
  }),
]);
