/*
 * Lists the records of one owner and one kind from the shared Notes store, ordered and grouped by
 * title. Both screens, notes and legends, come from the same code, and the kind decides the title
 * and the filter.
 */
import { t } from '../../app/screen-texts';
import type { Note } from '../../model/note';
import { button, list, screen, spacer, toolbar } from '../../platform/ui';
import { Notes } from '../../store/persisted';
import { safeText } from '../../text/entities';
import './notes.css';

export type NoteKind = Note['type'];

/** The notes of a character, or its legends. */
export const notescontainer = screen('notescontainer', (kind: NoteKind, owner: string) => [
  toolbar({ itemId: 'notesCont_tb', title: kind === 'note' ? 'Notes' : t('Legends') }, [
    button({ icon: 'back', look: 'back', name: t('Character'), tap: 'cancelView' }),
    spacer(),
    button({ icon: 'add1', name: t('Add'), tap: 'newNote' }),
  ]),
  list<Note>({
    itemId: 'noteCont_list',
    rows: Notes.view({ where: ({ type, persoId }) => type === kind && persoId === owner, orderBy: ['titre'] }),
    // NFD splits an accented letter into the letter and its accent, so "école" comes under "E"
    // together with "Epée". An empty title gives an empty heading.
    group: ({ titre }) => titre.normalize('NFD').charAt(0).toUpperCase(),
    row: noteRow,
    disclose: 'noteDisclose',
    opensRows: true,
    empty: t('No notes found.'),
  }),
  toolbar({ dock: 'bottom' }, [button({ icon: 'trash', name: t('Remove'), tap: 'deleteNote' })]),
]);

function noteRow({ titre, intro }: Note): string {
  // It is kept in italics: "<i>", the beginning, and "...</i>" where the note goes on.
  const beginning = intro.replace(/^<i>/, '').replace(/(\.\.\.)<\/i>$/, '$1');
  // The italics are taken off before safeText is applied: "<i>At dawn...</i>" becomes "At
  // dawn...".
  return `<span class="note"><strong>${safeText(titre)}</strong><small>${safeText(beginning)}</small></span>`;
}
