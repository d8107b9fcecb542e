/*
 * Covers the ways between typed letters and HTML entities: into entities, back to letters, down to
 * plain letters, and the escaping of markup. Several are run on each other's output, so a letter
 * missing from one table shows up.
 */
import { describe, expect, it } from 'vitest';
import { chgtCharHtml, chgtCharHtmlNorm, chgtCharHtmlRev, letterEntities, safeText } from '../../src/text/entities';

const LETTERS = 'éèâÂàÀçÇÉêÊÈëËîÎôÔöÖœŒûùï';

describe('entities', () => {
  it('writes what is typed in entity form, once', () => {
    const written = chgtCharHtml("Épée d'à côté");
    expect(written).toBe('&Eacute;p&eacute;e d&apos;&agrave; c&ocirc;t&eacute;');
    // Text already converted may pass again: the `&` of an entity is not escaped a second time.
    expect(chgtCharHtml(written)).toBe(written);
    expect(chgtCharHtmlRev(written)).toBe("Épée d'à côté");
  });

  it('gives every letter back, and its plain form', () => {
    expect(chgtCharHtmlRev(chgtCharHtml(LETTERS))).toBe(LETTERS);
    // The plain form may be longer, as œ becomes two letters.
    expect(chgtCharHtmlNorm(chgtCharHtml(LETTERS))).toBe('eeaAaAcCEeEEeEiIoOoOoeOeuui');
  });

  // `&rsquo;` comes back as a straight apostrophe, `&lsquo;` stays. `letterEntities` changes
  // accented letters only.
  it.each([
    [chgtCharHtml, 'Û \u2018a\u2019 \u2212', '&Ucirc &lsquo;a&rsquo; &minus;'],
    [chgtCharHtmlRev, '&Ucirc &Ucirc;', 'Û Û;'],
    [chgtCharHtmlRev, 'l&rsquo;arc &lsquo;x', "l'arc &lsquo;x"],
    [chgtCharHtmlNorm, 'C&oelig;ur &minus;2&#145;', "Coeur \u22122'"],
    [letterEntities, "l'\u00e9t\u00e9 \u2212 \u2019", "l'&eacute;t&eacute; \u2212 \u2019"],
  ])('%o turns %j into %j', (convert, text, expected) => expect(convert(text)).toBe(expected));

  it('keeps nothing as it is and writes numbers as text', () => {
    expect([chgtCharHtml(''), chgtCharHtml(0), chgtCharHtml(undefined)]).toEqual(['', '0', undefined]);
  });

  it('lets no markup through, and entities stay', () => {
    // Only brackets and quotes are escaped; a lone `&` stays too.
    expect(safeText('<img src="x" onerror="go()"> d&eacute;j&agrave; & co')).toBe(
      '&lt;img src=&quot;x&quot; onerror=&quot;go()&quot;&gt; d&eacute;j&agrave; & co',
    );
  });
});
