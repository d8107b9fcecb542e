/** How every number is read that a person types. */

/** "1 500,5": groups of three digits, with the same sign before each. */
const grouped = /^([+-]?[1-9]\d{0,2})(?:([ ,.])\d{3})(?:\2\d{3})*(?!\d|\2)/;

/**
 * "1,5" and "1.5", "1,500", "1 500" and "1'500", "−3"; undefined for what is no number. Three digits behind a comma or
 * a point are thousands, unless that is the decimal sign of the language in which the number was typed.
 */
export function typedNumber(typed: string, decimalSign?: ',' | '.'): number | undefined {
  const text = typed
    .trim()
    .replace(/^[−–]/, '-')
    .replace(/[\s'’]/g, ' ')
    .replace(/^([+-]?)0+(?=\d)/, '$1')
    .replace(grouped, (digits, _, sign) => (sign === decimalSign ? digits : digits.replaceAll(sign, '')))
    .replace(',', '.');
  const value = Number(text);
  return text === '' || !Number.isFinite(value) ? undefined : value;
}
