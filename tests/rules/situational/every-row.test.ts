/*
 * Runs all powers that have a text through seven sections of the sheet, for a strong and a bare
 * creature of each class, and looks for broken values, a missing language, untranslated text and
 * unknown headings. The texts of a section are worked out once, while the tests are being
 * collected, and the tests then only filter them. Offenders are compared with an empty list, so a
 * failure shows which powers are wrong.
 */
import { describe, expect, it } from 'vitest';
import { classIds } from '../../../src/model/ids/classes';
import { headingsIn } from '../../../src/rules/situational/headings';
import { powersWithText, SEPARATOR, type Section } from '../../../src/rules/situational/table';
import { creature, type Who } from '../creature';
import { toldAbout } from './told';

const sections: readonly Section[] = ['txtJS', 'txtCA', 'txtComp', 'txtComb', 'txtRes', 'txtMan', 'txtSorts'];
const powers = powersWithText();

/** A member of every class with all powers that have a text, and one with none of them. */
const everyone: readonly Who[] = Object.values(classIds).flatMap((id) => [
  { levels: { [id]: 20 }, owns: powers, has: [3, 5906, ...powers], record: { alignement: 'CE', dieu: 1 } },
  { levels: { [id]: 1 } },
]);

/** Bonuses to things that have the same name in French. */
const sameInFrench = /^(Poison|Perception|AO|Charge|Initiative|Bluff) - [+-]\d+( \((racial|trait)\))?$/;

/**
 * A text without ' - ' gives index -1, which Math.max turns into an empty heading; slice(0, -1)
 * would return nearly the whole text.
 */
const headingOf = (text: string) => text.slice(0, Math.max(0, text.indexOf(' - ')));

describe.each(sections)('%s', (section) => {
  const texts = everyone
    .map((who) => creature(who))
    .flatMap((c) => powers.map((power) => ({ power, lines: toldAbout(c, section, power) })));
  // Entries are paired by position, so both languages must tell theirs in the same order. Where
  // the French has fewer, french is undefined.
  const entries = texts.flatMap(({ power, lines: [english, french] }) => {
    const [first, second] = [english.split(SEPARATOR), french.split(SEPARATOR)];
    return first.map((text, i) => ({ power, english: text, french: second[i] }));
  });

  it('tells something', () => {
    expect(entries.some(({ english }) => english !== '')).toBe(true);
  });

  it('is written out in both languages', () => {
    const wrong = texts.filter(({ lines: [english, french] }) => {
      // Fails when just one language is empty, when a missing value has leaked into a sentence, or
      // when a '<' opens anything but an i tag.
      return (english === '') !== (french === '') || /undefined|NaN|\[object|<(?!\/?i>)/.test(english + french);
    });
    expect(wrong).toEqual([]);
  });

  it('has its French in French', () => {
    const same = entries.filter(({ english, french }) => english && english === french && !sameInFrench.test(english));
    expect(same).toEqual([]);
  });

  it('uses the headings of the sheet in both languages, where they have a French name', () => {
    const inFrench = headingsIn('francais');
    const inEnglish = new Set([...headingsIn('english').keys()].filter((heading) => heading !== 'Gaze attacks'));
    const lost = entries.filter(
      ({ english, french }) => french && inEnglish.has(headingOf(english)) && !inFrench.has(headingOf(french)),
    );
    expect([...new Set(lost.map(({ power }) => power))]).toEqual([]);
  });
});
