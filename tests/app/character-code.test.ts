/*
 * Checks the way of a character into a code and back: first the cipher alone, then the records,
 * allies and items that the code carries. Some cases compare the plain text exactly, since stored
 * codes depend on that format. Many others feed in damaged or impossible codes and expect nothing
 * at all in return, never a character that is half filled. The stores are shared by the tests, so
 * they are emptied before each one.
 */
import { readFileSync } from 'node:fs';
import { beforeEach, describe, expect, it } from 'vitest';
import { getCodePerso, readCharacterCode } from '../../src/app/character-code';
import { genDecrypt, genEncrypt, hexToString, stringToHex } from '../../src/app/cipher';
import { AlliesPer } from '../../src/model/allies-per';
import { ObjetPer } from '../../src/model/objet-per';
import { Perso } from '../../src/model/perso';
import { AlliesPers, Objets_perso } from '../../src/store/persisted';

/**
 * A field is written as name||type_$$_value and ends with §§§. The character comes first, then the
 * allies behind **||**||**, then the items behind %%%££%%%, each as its id, _$$_ and its text.
 */
const lyra =
  "nom||string_$$_Lyra§§§force||int_$$_14§§§**||**||**familier||int_$$_3§§§familier_nom||string_$$_Brise§§§%%%££%%%1000002_$$_Bone dagger___Dague d'os||livre:perso||type1:13||§§§";

/** Players keep codes for years: every later version must read this one. */
const storedCode = readFileSync('tests/app/lyra.code', 'utf8');

beforeEach(() => {
  AlliesPers.clear();
  Objets_perso.clear();
});

describe('the cipher', () => {
  it('reads a code that was made long ago', () => {
    expect(genDecrypt(storedCode)).toBe(lyra);
  });

  // The title shows the index of the case and not its text, which keeps the 50,000 letters out of
  // the report.
  it.each(['', 'Lyra', 'Élan à 8 lettres', '“€” 😀 Ж', 'x'.repeat(50_000)])('gives back text %#', (text) => {
    expect(genDecrypt(genEncrypt(text))).toBe(text);
  });

  // Two digits stand for a letter: A is 41, § is a7 and é is e9. Reading also takes capitals and
  // skips line breaks and spaces.
  it('writes letters in hexadecimal', () => {
    expect([stringToHex(''), stringToHex('A§é')]).toEqual(['0x', '0x41a7e9']);
    expect(hexToString('0x41A7\r\n e9')).toBe('A§é');
  });

  it('gives nothing for a code that is cut short or foreign', () => {
    const code = genEncrypt(lyra);
    // Holds each beginning of the code, from the empty text up to the one that lacks two digits or
    // more.
    const cut = Array.from({ length: code.length - 1 }, (_, length) => code.slice(0, length));
    const foreign = ['Lyra', '0x', '0xzz', `0x${'00'.repeat(64)}`, code.slice(2)];
    expect([...cut, ...foreign].filter((text) => genDecrypt(text) !== '')).toEqual([]);
  });
});

describe('a character code', () => {
  // The item 1000003 is in the store but not among the character's things, so it stays out. The
  // fields come in an order of their own: PH_opt stands before force although it was given after
  // it.
  it('holds what differs from a new character, its allies and the items of its player', () => {
    const character = new Perso({ nom: 'Lyra', saveId: 7, force: 14, PH_opt: true, sac_a_dos: '1000002_1_-1/_-1/,' });
    const allies = new AlliesPer({
      saveId: 7,
      familier: 3,
      familier_nom: 'Brise',
      eidolon_possessions: '5_1_-1/_-1/,',
    });
    // None of these may appear in the code: the expected text below has neither the pages, the
    // avatar, the marks for recalculation nor CA. The saveId is left out as well.
    Object.assign(character, { html1: '<b>page</b>', avatar_base: 'data:', recalc_perso: 'tout,', CA: 'computed' });
    Object.assign(allies, { familier_html1: '<b>page</b>', allie3_recalc_perso: 'tout,' });
    AlliesPers.add(allies);
    Objets_perso.add(new ObjetPer({ objId: 1000002, txt: 'Bone dagger___Dague||type1:13||' }));
    Objets_perso.add(new ObjetPer({ objId: 1000003, txt: 'of another character___' }));
    expect(genDecrypt(getCodePerso(character))).toBe(
      'nom||string_$$_Lyra§§§PH_opt||bool_$$_true§§§force||int_$$_14§§§sac_a_dos||string_$$_1000002_1_-1/_-1/,§§§' +
        '**||**||**familier||int_$$_3§§§familier_nom||string_$$_Brise§§§eidolon_possessions||string_$$_5_1_-1/_-1/,§§§' +
        '%%%££%%%1000002_$$_Bone dagger___Dague||type1:13||§§§#f28dc697',
    );
  });

  // The code names neither langue nor recalc_perso, so reading has to supply them.
  it('becomes records and items', () => {
    const sent = readCharacterCode(genEncrypt(lyra));
    expect(sent?.character).toMatchObject({ nom: 'Lyra', force: 14, langue: 'english', recalc_perso: 'tout' });
    expect(sent?.allies).toMatchObject({ familier: 3, familier_nom: 'Brise' });
    expect([...(sent?.items ?? [])]).toEqual([[1000002, "Bone dagger___Dague d'os||livre:perso||type1:13||"]]);
  });

  it('brings every letter that a player typed, also those that separate its parts', () => {
    const names = ['Élan “€” 😀', 'a||b:c_$$_d', 'Sir §', '§§', '§§§', '%%%££%%%', '**||**||**'];
    const shown = names.map((nom) => {
      const page = readCharacterCode(getCodePerso(new Perso({ nom, force: 11 })))?.character.nom ?? '';
      // Turns numeric entities back into letters, such as &#167; into §, so that the name is
      // compared as a reader would see it.
      return page.replace(/&#(\d+);/g, (_, letter) => String.fromCharCode(letter));
    });
    expect(shown).toEqual(names);
  });

  // Wraps the given parts in a code that is otherwise valid and has a name, so a refusal can only
  // come from what a test adds.
  const withFields = (fields: string, allies = '', items = '') =>
    readCharacterCode(genEncrypt(`nom||string_$$_Lyra§§§${fields}**||**||**${allies}%%%££%%%${items}`));

  // These fields are known but passed over, and the rest of the code still counts, unlike the
  // unknown field in the next test. The id is made anew, so it is checked by its form and then
  // copied into the expected character.
  it('sets no field that a code never holds', () => {
    const sent = withFields('saveId||int_$$_1§§§html1||string_$$_x§§§CA||string_$$_x§§§');
    const { id } = sent?.character ?? { id: '' };
    expect(id).toMatch(/^[\da-f]{32}$/);
    expect({ ...sent?.character }).toEqual({ ...new Perso({ id, nom: 'Lyra' }) });
  });

  it.each([
    ['an unknown field', '__proto__||string_$$_x§§§'],
    ['an entry without a value', 'force||int§§§'],
    ['an entry without an end', 'force||int_$$_14'],
    ['an unknown language', 'langue||string_$$_german§§§'],
    ['a text for a number', 'force||string_$$_<img src=x>§§§'],
    ['a dash for a level', 'classe1_niv||int_$$_-§§§'],
    ['a score beyond all bounds', 'force||int_$$_7647§§§'],
    ['an endless weight', 'poids||float_$$_1e999§§§'],
    ['an unknown class', 'classe1||int_$$_999§§§'],
    ['a list that is none', 'ceinture||string_$$_x_y_z,§§§'],
    ['fewer things than none', 'dos||string_$$_58_-3_-1/_-1/,§§§'],
    ['countless swords', 'dos||string_$$_58_999999999_-1/_-1/,§§§'],
  ])('is refused as a whole for %s', (_, field) => {
    expect(withFields(field)).toBeUndefined();
  });

  // A count of 5,000,000 passes for the thing 1, while 999,999,999 of the thing 58 is refused
  // above. The limit must therefore not be tightened for all things alike.
  it('is refused for what it says of an ally, and not for a hoard of gold', () => {
    expect(withFields('', 'allie1_possessions||string_$$_x_y_z,§§§')).toBeUndefined();
    expect(withFields('dos||string_$$_1_5000000_-1/_-1/,§§§')).toBeDefined();
  });

  it.each([
    'type1:9||calcFait:1||icone:x" onerror="alert(1)||',
    'type1:9||prix:5||nomV_EN:Other||',
    'type1:13||arme:209||taille:100000000||',
    'type1:11||armure:6||taille:12||',
    'type1:9||poids_base:abc||',
    'type1:13||arme:9999||',
  ])('is refused for the item %s', (fields) => {
    expect(withFields('', '', `1000000_$$_Gem||${fields}§§§`)).toBeUndefined();
  });

  // Covers both forms: old is only the encrypted text, while code comes from getCodePerso, which
  // adds a # and eight more letters at the end. The repeated attacks make the text long and
  // regular, so a gap can leave something that still looks well formed.
  it('is refused with any one wrong digit, and with any eight letters left out', () => {
    const old = genEncrypt(lyra);
    const attacks = {
      att1: '12///Longsword///1d8+5///19-20///'.repeat(9),
      att2: '12///Longbow///1d8///x3///'.repeat(9),
    };
    const code = getCodePerso(new Perso({ nom: 'Lyra', ...attacks }));
    expect([old, code].map((whole) => readCharacterCode(whole)?.character.nom)).toEqual(['Lyra', 'Lyra']);
    // Replaces each digit behind 0x in turn by 7, or by 8 where it already is a 7, so the digit is
    // sure to differ.
    const withWrongDigit = [...old].flatMap((digit, place) =>
      place < 2 ? [] : [old.slice(0, place) + (digit === '7' ? '8' : '7') + old.slice(place + 1)],
    );
    // Sixteen digits are eight letters. The first gap starts at place 2, right behind 0x, the next
    // at 18, then 34, so the gaps lie end to end.
    const withGap = [...code].flatMap((_, place) =>
      place % 16 === 2 ? [code.slice(0, place) + code.slice(place + 16)] : [],
    );
    expect([...withWrongDigit, ...withGap].filter((text) => readCharacterCode(text))).toEqual([]);
  });

  // Breaks the code into lines of at most 76 signs, as mail programs do: 200 digits give lines of
  // 76, 76 and 48.
  const folded = (code: string, sign: string) => code.match(/.{1,76}/g)?.join(sign);

  it.each<[string, (code: string) => string]>([
    ['words around it', (code) => `Hi Ana, level 10\n${code}\nde mon téléphone`],
    ['words on its own line', (code) => `He is 10x a dead bee${code}face`],
    ['quoted lines', (code) => `> > ${folded(code, '\r\n> > ')}\r\n> Fred`],
    ['soft breaks', (code) => `${folded(code, '=\n')}\u00ad`],
    ['numbers behind it', (code) => `${code}\n20260512\n06 12 34 56 78`],
  ])('is found in a mail with %s, if it is whole', (_, mailWith) => {
    const nameIn = (code: string) => readCharacterCode(mailWith(code))?.character.nom;
    const codes = [storedCode.trim(), getCodePerso(new Perso({ nom: 'Lyra', force: 14 }))];
    expect(codes.map(nameIn)).toEqual(['Lyra', 'Lyra']);
    // Each cut code is put into the same mail as the whole one. This matters most for the numbers
    // behind it, whose digits must not pass for the missing end.
    const cut = codes.flatMap((code) => [...code].map((_, place) => code.slice(0, place)));
    expect(cut.filter(nameIn)).toEqual([]);
  });

  // The vertical tab in the name comes back as a space, and the code is still accepted.
  it('can be read when a name was pasted with signs that no keyboard has', () => {
    expect(readCharacterCode(getCodePerso(new Perso({ nom: 'Sir\u000bLyra' })))?.character.nom).toBe('Sir Lyra');
  });

  // Only the opening sign is replaced, by &lt;, while the > stays as it was typed.
  it('brings no markup', () => {
    const sent = readCharacterCode(getCodePerso(new Perso({ nom: '<img src=x onerror=alert(1)>' })));
    expect(sent?.character.nom).toBe('&lt;img src=x onerror=alert(1)>');
  });

  it.each([
    ['empty', ''],
    ['without allies', 'nom||string_$$_Lyra§§§'],
    ['without a field', '**||**||**%%%££%%%'],
  ])('is refused when it is %s', (_, text) => {
    // The texts are encrypted properly, so the refusal is about what they hold: each lacks a part
    // or the fields that a character needs.
    expect(readCharacterCode(genEncrypt(text))).toBeUndefined();
  });
});
