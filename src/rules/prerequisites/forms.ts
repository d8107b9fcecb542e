/**
 * The forms in which prerequisites say what they ask for. A row reads the text after a code once, the "5_8" of
 * "classe:5_8", and gives the test that is run for each applicant. `power` is the one that the applicant wants.
 */

import type { Pouvoir } from '../../model/pouvoir';
import { entriesOf } from '../../text/id-lists';
import type { Applicant } from './applicant';

export type Test = (who: Applicant, power: Pouvoir | undefined) => boolean;
export type Row = (text: string) => Test;
/** Rows by their codes. */
export type Checks = Readonly<Record<string, Row>>;

const integer = (text: string) => Number.parseInt(text, 10);

/** "6": at least so much. */
export function atLeast(value: (who: Applicant) => number): Row {
  return (text) => {
    const least = integer(text);
    return (who) => value(who) >= least;
  };
}

/** "5_8": at least 8 of number 5. */
export function atLeastOf(value: (who: Applicant, id: number, power: Pouvoir | undefined) => number): Row {
  return (text) => {
    const [id, least] = text.split('_').map(integer);
    return (who, power) => value(who, id, power) >= least;
  };
}

/** "dex13": at least 13 of what the three letters name; a number alone has the letters given here. */
export function atLeastOfWord(value: (who: Applicant, word: string) => number, withoutWord = ''): Row {
  return (text) => {
    const hasWord = Number.isNaN(integer(text));
    const word = hasWord ? text.slice(0, 3) : withoutWord;
    const least = integer(hasWord ? text.slice(3) : text);
    return (who) => value(who, word) >= least;
  };
}

/** A number that is the one asked for; 0 asks for any. */
export function chosen(choices: (who: Applicant) => readonly unknown[]): Row {
  return (text) => {
    const wanted = integer(text);
    return (who) => choices(who).some((choice) => (wanted === 0 ? Boolean(choice) : choice === wanted));
  };
}

export function id(holds: (who: Applicant, id: number) => boolean): Row {
  return (text) => {
    const id = integer(text);
    return (who) => holds(who, id);
  };
}

export function word(holds: (who: Applicant, word: string) => boolean): Row {
  return (text) => (who) => holds(who, text);
}

/** "255,1370,": everything that the entries ask for. */
export function all(row: Row): Row {
  return (text) => {
    const tests = entriesOf(text).map(row);
    return (who, power) => tests.every((test) => test(who, power));
  };
}
