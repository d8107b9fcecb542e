export interface Mail {
  readonly subject: string;
  readonly body: string;
  readonly recipients?: readonly string[];
  /** The body is HTML, not plain text. */
  readonly html?: boolean;
}

const LINE = 76;
/** Base64 makes 48 letters of them, which leaves room for the name of the header line and the frame of the word. */
const BYTES_IN_ENCODED_WORD = 36;

/** A message file that mail programs open as a message still to be sent. */
export function mailDraft({ subject, body, recipients = [], html = false }: Mail): string {
  return [
    'X-Unsent: 1',
    ...(recipients.length > 0 ? [`To: ${recipients.join(', ').replace(/[\r\n]+/g, ' ')}`] : []),
    `Subject: ${encodedWords(subject)}`,
    'MIME-Version: 1.0',
    `Content-Type: text/${html ? 'html' : 'plain'}; charset=utf-8`,
    'Content-Transfer-Encoding: base64',
    '',
    ...(base64(body).match(new RegExp(`.{1,${LINE}}`, 'g')) ?? []),
    '',
  ].join('\r\n');
}

/** Header lines hold plain letters only, and few of them: other texts go into them in encoded pieces. */
function encodedWords(text: string): string {
  const pieces = [''];
  for (const letter of text) {
    const longer = pieces[pieces.length - 1] + letter;
    if (new TextEncoder().encode(longer).length > BYTES_IN_ENCODED_WORD) pieces.push(letter);
    else pieces[pieces.length - 1] = longer;
  }
  return pieces.map((piece) => `=?utf-8?B?${base64(piece)}?=`).join('\r\n ');
}

function base64(text: string): string {
  const bytes = new TextEncoder().encode(text);
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}
