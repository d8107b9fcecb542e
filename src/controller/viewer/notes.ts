/*
 * Manages the notes and legends of a character through a list, a viewer and an editor. Both kinds
 * share these screens, and the kind chosen on opening decides the wording and the type of new
 * entries. The list passes a note to the viewer, which records its id in the settings; the editor
 * later finds the note by that id. Saving writes to the store and returns to the viewer.
 */
import { t } from '../../app/screen-texts';
import { Note } from '../../model/note';
import type { Perso } from '../../model/perso';
import { type Handlers, List, type Screen, Toolbar } from '../../platform/ui';
import { Notes } from '../../store/persisted';
import { settings } from '../../store/settings';
import { noteviewer } from '../../view/viewer/note';
import { gennoteform } from '../../view/viewer/note-form';
import { type NoteKind, notescontainer } from '../../view/viewer/notes';
import { agrees } from '../agreement';
import { agreesToDrop, noteKept } from '../leaving';
import { studied } from './character';

export const noteListRoutes: Handlers = {
  newNote: onNewNote,
  deleteNote: onDeleteNote,
  noteDisclose: onNoteDisclose,
};
export const noteRoutes: Handlers = {
  cancelView: onCancelViewNote,
  editNote: onEditNote,
  valChanges: onValChanges,
};

/**
 * Stands for a line break in stored texts. The editor shows "\n" instead, so "a\nb" is stored as
 * "a</br>b" and turned back when the note is edited.
 */
const lineBreak = '</br>';
const wordOf: Record<NoteKind, string> = { note: 'Note', legende: 'Legend' };

let kind: NoteKind = 'note';
/** The note in the editor; none while a new one is written. */
let edited: Note | undefined;

export const openNotes = (character: Perso): Screen => open(character, 'note');
export const openLegends = (character: Perso): Screen => open(character, 'legende');

/** The editor is there as long as the list: it keeps what was written last. */
function open({ id }: Perso, chosen: NoteKind): Screen {
  kind = chosen;
  gennoteform.create();
  return notescontainer.create(kind, id);
}

function viewerOf(note: Note): Screen {
  // Must be set whenever a note is shown, because onEditNote has no other way to know which one it
  // is.
  settings().noteUtilisee = note.id;
  return noteviewer.create(note);
}

function onNoteDisclose(_: Screen, __: number, note: Note): void {
  viewerOf(note).show('left');
}

function openEditor(note?: Note): Screen {
  edited = note;
  const editor = gennoteform.live;
  editor.get('geNote_ttb', Toolbar).title = t(`${wordOf[kind]} ${note ? 'Edition' : 'Creation'}`);
  // Without a note the fields are left as they are, so the text last in the editor stays.
  if (note) editor.fill({ geNote_titre: note.titre, geNote_texte: note.texte.replaceAll(lineBreak, '\n') });
  // Comes after the fields are filled, so that the text just loaded is what counts as kept.
  noteKept(editor);
  return editor;
}

function onNewNote(): void {
  openEditor().show('left');
}

function onEditNote(): void {
  const note = Notes.getById(settings().noteUtilisee);
  if (note) openEditor(note).show('fade');
}

function onValChanges(editor: Screen): void {
  // Only a new note gets a type and an owner; an existing one is changed in place and keeps both.
  const note = edited ?? new Note({ type: kind, persoId: studied().id });
  Object.assign(note, {
    titre: editor.text('geNote_titre'),
    texte: editor.text('geNote_texte').replaceAll('\n', lineBreak),
    intro: '',
  });
  Notes.add(note);
  // From now on the editor holds this note, so saving again changes it instead of creating a
  // second one.
  edited = note;
  viewerOf(note).show('fade');
}

async function onDeleteNote(container: Screen): Promise<void> {
  const note = container.get('noteCont_list', List<Note>).selected;
  if (!note) return;
  const question = `Do you really want to delete this ${wordOf[kind].toLowerCase()}?`;
  if (!(await agrees(t(question)))) return;
  Notes.remove(note);
}

export async function onCancelViewNote(screen: Screen): Promise<void> {
  if (await agreesToDrop(screen)) notescontainer.live.show('right');
}
