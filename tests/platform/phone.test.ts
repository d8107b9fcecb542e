/*
 * Checks two browser helpers: one reads kind, system and major version from a user agent, the
 * other builds the text of a mail as a draft. The drafts are taken apart again by splitting at
 * blank lines and decoding base64, so what is compared is what a mail program would read.
 */
import { describe, expect, it } from 'vitest';
import { deviceOf } from '../../src/platform/device';
import { mailDraft } from '../../src/platform/mail-draft';

// The two Macintosh rows share one user agent, so the touch points alone decide: 5 make it a
// tablet with version 17 (from Version/17.4, not from 10_15_7), 0 makes it other with version 0.
it.each([
  ['a phone', 'Mozilla/5.0 (Linux; Android 14; Pixel 8) Chrome/126.0 Mobile Safari/537.36', 5, 'phone', 'Android', 14],
  ['a tablet', 'Mozilla/5.0 (Linux; Android 9; SM-T510) Chrome/126.0 Safari/537.36', 5, 'tablet', 'Android', 9],
  [
    'a phone of the other system',
    'Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X) Version/17.4 Mobile/15E148',
    5,
    'phone',
    'iOS',
    17,
  ],
  ['an old tablet', 'Mozilla/5.0 (iPad; CPU OS 12_2 like Mac OS X) Version/12.1 Mobile/15E148', 5, 'tablet', 'iOS', 12],
  [
    'a tablet that calls itself a desktop',
    'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Version/17.4 Safari/605.1.15',
    5,
    'tablet',
    'iOS',
    17,
  ],
  [
    'a desktop of the same maker',
    'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Version/17.4 Safari/605.1.15',
    0,
    'other',
    'other',
    0,
  ],
  ['a desktop', 'Mozilla/5.0 (X11; Linux x86_64) Chrome/126.0 Safari/537.36', 0, 'other', 'other', 0],
])('knows %s', (_, userAgent, touchPoints, kind, system, version) => {
  expect(deviceOf(userAgent, touchPoints)).toEqual({ kind, system, version });
});

describe('mail draft', () => {
  const decoded = (text: string) => Buffer.from(text, 'base64').toString();

  it('holds any subject and body in short plain lines', () => {
    // Accents and emoji take several bytes in UTF-8, and twenty repetitions force the subject into
    // several encoded words. The line break before Bcc must stay part of the subject.
    const subject = `Feuille de personnage - ${'Élodie 😀 '.repeat(20)}\r\nBcc: all@example.org`;
    const body = `<p>${'é'.repeat(5000)}</p>`;
    const draft = mailDraft({ subject, body, html: true });
    expect(draft).toMatch(/^[\x20-\x7e\r\n]*$/);
    const lines = draft.split('\r\n');
    expect(Math.max(...lines.map((line) => line.length))).toBeLessThanOrEqual(76);
    // The first blank line ends the headers, so the wrapped base64 of the body may hold single
    // line breaks only.
    const [head, content] = draft.split('\r\n\r\n');
    expect(head).toContain('Content-Type: text/html; charset=utf-8');
    expect(head).not.toMatch(/^Bcc/m);
    // Each word is decoded by itself: a character cut in two between words would come out as
    // U+FFFD.
    const words = [...head.matchAll(/=\?utf-8\?B\?(.*?)\?=/g)].map(([, word]) => decoded(word));
    expect(words.join('')).toBe(subject);
    expect(words.join('')).not.toContain('\ufffd');
    expect(decoded(content)).toBe(body);
  });

  it('takes no header from a recipient', () => {
    const draft = mailDraft({
      subject: '',
      body: 'x',
      recipients: ['a@example.org', 'b@example.org\r\nBcc: c@example.org'],
    });
    // The line break inside the second recipient has become one space, which leaves its Bcc as
    // text within To.
    expect(draft).toContain('\r\nTo: a@example.org, b@example.org Bcc: c@example.org\r\n');
  });
});
