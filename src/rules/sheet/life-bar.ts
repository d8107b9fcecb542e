/** How much life a creature has left. */

export interface Life {
  current: number;
  temporary: number;
  maximum: number;
  nonLethal: number;
  /** The hit points at which it is dead. */
  dead: number;
}

/** Temporary hit points keep it alive. */
export const isDead = ({ current, temporary, dead }: Life) => current + temporary <= dead;

/** Red, green, blue and opacity. */
type Colour = readonly [number, number, number, number];

/** A colour at a place of the bar, in percent of its filled part. */
type Stop = readonly [place: number, colour: Colour];

const dead: Colour = [16, 7, 94, 1];
const dying: Colour = [224, 33, 221, 1];
const atZero: Colour = [190, 30, 120, 1];
const disabled: Colour = [168, 28, 25, 1];
const unscathed: Colour = [11, 49, 244, 1];

/** The colours at shares of the maximum. */
const wounds: readonly (readonly [share: number, colour: Colour])[] = [
  [0.11, [244, 74, 8, 1]],
  [0.33, [244, 147, 8, 1]],
  [0.56, [244, 213, 8, 1]],
  [0.9, [107, 162, 12, 1]],
];

/** Two colours blended; a weight of 1 gives the first. */
export function calcColor(a: Colour, b: Colour, weight: number): Colour {
  const blend = (part: number) => a[part] * weight + b[part] * (1 - weight);
  return [Math.floor(blend(0)), Math.floor(blend(1)), Math.floor(blend(2)), blend(3)];
}

export const toTenths = (value: number) => Math.floor(value * 10) / 10;
const asShare = (value: number) => Math.min(Math.max(value || 0, 0), 1);
const faded = ([red, green, blue]: Colour): Colour => [red, green, blue, 0.4];

/** From death on the left to the maximum and all temporary hit points on the right. */
function barOf(life: Life): { width: number; stops: readonly Stop[] } {
  const { current, temporary, maximum } = life;
  if (isDead(life)) return { width: 0, stops: [[0, dead]] };
  const depth = 0 - life.dead;
  const left = depth + current + temporary;
  const whole = depth + maximum + temporary;
  const width = toTenths(100 * asShare(left / whole));
  const end = toTenths(100 * asShare((depth + current) / left));
  const placeOf = (hitPoints: number) => toTenths(((depth + hitPoints) / whole / width) * 10_000);
  const health = toTenths(((depth + current) / (depth + maximum)) * end);
  const limits = wounds.map(([share, colour]): Stop => [placeOf(share * maximum), colour]);
  const passed = limits.filter(([place]) => health > place);
  const stops: Stop[] = [[0, dead]];
  if (current < 0) stops.push([end, calcColor(dead, dying, asShare(-current / depth))]);
  else {
    const zero = placeOf(0);
    const [from, before] = passed.at(-1) ?? [0, disabled];
    const [to, next] = limits[passed.length] ?? [end, unscathed];
    stops.push([zero - 0.5, dying], [zero, atZero], [zero + 0.5, disabled], ...passed);
    stops.push([end, calcColor(before, next, asShare((to - health) / (to - from)))]);
  }
  if (temporary > 0 && passed.length < limits.length) stops.push([end + 0.2, unscathed]);
  return { width, stops: withNonLethal(stops, end, toTenths(100 * asShare(1 - life.nonLethal / left))) };
}

/** What non-lethal damage has taken is pale. */
function withNonLethal(stops: readonly Stop[], end: number, from: number): readonly Stop[] {
  if (from >= 100) return stops;
  if (from >= end) return [...stops, [from, unscathed], [from + 0.2, faded(unscathed)]];
  const first = stops.findIndex(([place]) => place > from);
  const [[start, before], [place, after]] = [stops[first - 1], stops[first]];
  const colour = calcColor(before, after, asShare((place - from) / (place - start)));
  const pale = stops.slice(first).map(([later, its]) => [later, faded(its)] as const);
  return [...stops.slice(0, first), [from, colour], [from + 0.2, faded(colour)], ...pale];
}

/** The bar as it stands above the hit points; it ends with the first two closing tags in a row. */
export function genLifeBar(life: Life): string {
  const { width, stops } = barOf(life);
  const colours = stops.map(([place, colour]) => `rgba(${colour.join(',')}) ${Number(place.toFixed(1))}%`).join(', ');
  const filled = `width:${width}%;background-image:linear-gradient(to right, ${colours});`;
  return `<div style="background:#F7CDCD;" class="life-bar"><div style="${filled}"></div></div>`;
}
