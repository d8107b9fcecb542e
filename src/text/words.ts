/** The words of a text, for long lists that are written without quotes and commas: `words('force dexterite')`. */
export function words(text: string): string[] {
  return text.split(/\s+/).filter(Boolean);
}
