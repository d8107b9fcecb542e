/**
 * Character codes are texts in UTF-8, enciphered with DES in CBC mode and written in hexadecimal. Codes lie in
 * mails and notes for years: the key, the mode and the filling of the last block stay as they are.
 */

import des from 'des.js';
import { keyPhrase } from './key-phrase';

const BLOCK = 8;
const cipher = des.CBC.instantiate(des.DES);
const iv = new Uint8Array(BLOCK);

/** The cipher takes a key of eight bytes: every eighth letter of the phrase goes into the same one. */
const key = new Uint8Array(BLOCK);
for (const [place, byte] of new TextEncoder().encode(keyPhrase).entries()) key[place % BLOCK] ^= byte;

export function genEncrypt(text: string): string {
  const work = cipher.create({ type: 'encrypt', key, iv });
  return stringToHex(letters([...work.update(new TextEncoder().encode(text)), ...work.final()]));
}

/** '' for a code that is cut short or comes from elsewhere. */
export function genDecrypt(code: string): string {
  const enciphered = Uint8Array.from(hexToString(code), (letter) => letter.charCodeAt(0));
  if (enciphered.length === 0 || enciphered.length % BLOCK !== 0) return '';
  const work = cipher.create({ type: 'decrypt', key, iv, padding: false });
  const bytes = Uint8Array.from([...work.update(enciphered), ...work.final()]);
  // Numbers that stood behind the code in a mail may look like further blocks.
  for (let end = bytes.length; end > 0; end -= BLOCK) {
    const text = textBefore(end, bytes);
    if (text) return text;
  }
  return '';
}

/** The last block is filled up with bytes that tell how many they are. */
function textBefore(end: number, bytes: Uint8Array): string {
  const filling = bytes[end - 1];
  const isFilledUp =
    filling > 0 && filling <= BLOCK && bytes.subarray(end - filling, end).every((byte) => byte === filling);
  try {
    return isFilledUp ? new TextDecoder('utf-8', { fatal: true }).decode(bytes.subarray(0, end - filling)) : '';
  } catch {
    return '';
  }
}

/** Two digits for each letter, whose code is below 256. */
export function stringToHex(text: string): string {
  return `0x${Array.from(text, (letter) => letter.charCodeAt(0).toString(16).padStart(2, '0')).join('')}`;
}

/** '' for a text that is not in this form. Mail programs may have broken it into lines. */
export function hexToString(hex: string): string {
  const digits = hex.replace(/\s+/g, '');
  return /^0x([\da-f]{2})*$/i.test(digits)
    ? letters((digits.slice(2).match(/../g) ?? []).map((pair) => Number.parseInt(pair, 16)))
    : '';
}

function letters(bytes: readonly number[]): string {
  return Array.from(bytes, (byte) => String.fromCharCode(byte)).join('');
}
