/** Names written one after the other: `words('force dexterite')`. */
export function words(text: string): string[] {
  return text.split(/\s+/).filter(Boolean);
}
