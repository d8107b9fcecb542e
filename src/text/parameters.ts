/** Names with a parameter, "Weapon Focus [longsword]" and "Perform (sing)", and the tag of a choice taken again. */

export function intPar(name: string): string {
  return between(name, '[', ']') ?? between(name, '(', ')') ?? '';
}

/** The name without its parameter. */
export function prePar(name: string): string {
  const [beforeBracket, ...parameter] = name.split(' [');
  return parameter.length > 0 ? beforeBracket : name.split(' (')[0];
}

/** The tag for one time more: nothing, " [x2]", " [x3]". */
export function plUnEntreCro(tag: string): string {
  return timesTag(timesOf(tag) + 1);
}

export function moUnEntreCro(tag: string): string {
  return timesTag(timesOf(tag) - 1);
}

function between(name: string, open: string, close: string): string | undefined {
  const start = name.indexOf(open);
  const end = name.indexOf(close);
  return start < 0 || end < 0 ? undefined : name.slice(start + 1, end);
}

function timesOf(tag: string): number {
  return tag === '' ? 1 : Number.parseInt(intPar(tag).slice(1), 10);
}

function timesTag(times: number): string {
  return times < 2 ? '' : ` [x${times}]`;
}
