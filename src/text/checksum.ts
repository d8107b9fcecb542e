/** Eight hexadecimal digits that differ when a text was damaged: the FNV-1a hash of its bytes. */
export function checksumOf(text: string): string {
  let sum = 0x811c9dc5;
  for (const byte of new TextEncoder().encode(text)) sum = Math.imul(sum ^ byte, 0x01000193);
  return (sum >>> 0).toString(16).padStart(8, '0');
}
