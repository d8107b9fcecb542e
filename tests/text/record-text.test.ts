/*
 * Pins down the text form of records: fields closed by three asterisks, and records parted by
 * three bars. Reading gives an object, and getFieldMonster picks one field out of the text.
 */
import { expect, it } from 'vitest';
import { getFieldMonster, readRecordText, recordTextsOf } from '../../src/text/record-text';

it('reads fields in order, whole numbers as numbers', () => {
  // Only a whole number in its plain form becomes a number, so 007 and +3 stay text. The last
  // piece has no closing asterisks and is dropped.
  expect(readRecordText('id: 7***nom_EN: Fire: Greater***FP_base: 1***a: 007***b: +3***c: -3***d: ***cut')).toEqual({
    id: 7,
    nom_EN: 'Fire: Greater',
    FP_base: 1,
    a: '007',
    b: '+3',
    c: -3,
    d: '',
  });
  // An empty piece ends the reading, whereas a piece without a colon is skipped.
  expect(readRecordText('***id: 7***')).toEqual({});
  expect(readRecordText('id: 7***broken***nom_EN: Wolf***')).toEqual({ id: 7, nom_EN: 'Wolf' });
});

it('takes the records of a pack up to an empty one', () => {
  expect(recordTextsOf('id: 1***|||id: 2***')).toEqual(['id: 1***', 'id: 2***']);
  expect(recordTextsOf('id: 1***||||||id: 2***')).toEqual(['id: 1***']);
  expect(recordTextsOf('')).toEqual([]);
});

// A field that the text lacks can have a default, and sous_type_base must not be taken for
// type_base.
it.each([
  ['type_base: animal***', 'type_base', 'animal'],
  ['sous_type_base: x***type_base: animal***', 'type_base', 'animal'],
  ['nbDVbase: 3***', 'nbDVbase', 3],
  ['type_base: animal***', 'livre', 'Bestiary 1'],
  ['type_base: animal***', 'vrai_monstre', true],
  ['vrai_monstre: false***', 'vrai_monstre', false],
  ['', 'nom_EN', ''],
])('%s %s is %j', (text, field, value) => expect(getFieldMonster(text, field)).toBe(value));
