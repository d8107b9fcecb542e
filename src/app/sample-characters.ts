/*
 * Turns the ready-made characters of the data list into stored records and keeps their texts in
 * the app's language. Adding one creates a character and an allies record that share a new saveId,
 * then a note with its story that points to the character's id. Translation later recognises a
 * sample by its exact name alone, so a renamed character is left as it is.
 */
import { type SampleCharacter, sampleCharacters } from '../data/sample-characters';
import { AlliesPer } from '../model/allies-per';
import { Note } from '../model/note';
import { Perso } from '../model/perso';
import { folded } from '../platform/search';
import { AlliesPers, Notes, Persos } from '../store/persisted';
import { settings } from '../store/settings';
import type { Language } from '../text/language';
import { newSaveId } from './characters';

const named = (name: string) => sampleCharacters.find((sample) => sample.name === name);

/**
 * Later spreads win: the appearance in the current language overrides the common fields, and name,
 * language and saveId override both.
 */
export function createIconics(name: string, saveId: number): Perso | undefined {
  const sample = named(name);
  const { langue } = settings();
  return sample && Perso.from({ ...sample.character, ...sample.appearance[langue], nom: name, langue, saveId });
}

export function createIconicsAllies(name: string, saveId: number): AlliesPer | undefined {
  const sample = named(name);
  return sample && AlliesPer.from({ ...sample.allies, saveId });
}

function createStory(sample: SampleCharacter, character: Perso): Note {
  return new Note({ type: 'legende', persoId: character.id, ...sample.story[character.langue] });
}

/** Adds the sample character of this name, however it is written; false when there is none. */
export function addSample(typed: string): boolean {
  // The typed name is compared in folded form, but the stored name is passed on, because the
  // functions above look for an exact match.
  const sample = sampleCharacters.find(({ name }) => folded(name) === folded(typed));
  if (!sample) return false;
  const saveId = newSaveId();
  const character = createIconics(sample.name, saveId);
  const allies = createIconicsAllies(sample.name, saveId);
  if (!character || !allies) return false;
  Persos.add(character);
  AlliesPers.add(allies);
  Notes.add(createStory(sample, character));
  return true;
}

/** The two that a new player finds in the list. */
export function addFirstSamples(): void {
  // One after the other: newSaveId counts on from the largest stored id, so the first must be
  // stored before the second asks. After 7 they get 8 and 9.
  for (const { name } of sampleCharacters.slice(0, 2)) addSample(name);
}

/** Sample characters speak the language of the app. What their player wrote about them stays. */
export function translateSamples(language: Language): void {
  for (const character of Persos.records) {
    const sample = named(character.nom);
    if (!sample || character.langue === language) continue;
    // Must run before langue is changed, since it reads the old language from the character.
    translateTexts(character, sample, language);
    character.langue = language;
    character.txt_classes2 = '';
    character.recalc_perso = 'tout';
  }
  Persos.changed();
  Notes.changed();
}

function translateTexts(character: Perso, { appearance, story }: SampleCharacter, language: Language): void {
  const before = character.langue;
  for (const field of ['peau', 'yeux', 'cheveux'] as const) {
    // A text that still equals the sample's wording in the old language was not edited, so it may
    // be replaced.
    if (character[field] === appearance[before][field]) character[field] = appearance[language][field];
  }
  const untouched = Notes.find('texte', story[before].texte);
  if (untouched?.persoId === character.id) Object.assign(untouched, story[language], { intro: '' });
}
