const UNTIDY = /\+-|-\+|\+\+|[^ /([]\+0/;
const ADDS_NOTHING = /([^ /([])\+0/;

/**
 * Tidies the signs of a text built from signed numbers: "Str +-2" becomes "Str -2" and "1d8+0" becomes "1d8",
 * while a "+0" that stands for itself stays.
 */
export function enlevePlM(value: string | number): string {
  let text = String(value);
  while (UNTIDY.test(text)) {
    text = text.replaceAll('+-', '-').replaceAll('-+', '-').replaceAll('++', '+').replace(ADDS_NOTHING, '$1');
  }
  return text;
}

/** "+3", "-2", "+0" */
export function signed(value: number | string): string {
  return enlevePlM(`+${value}`);
}
