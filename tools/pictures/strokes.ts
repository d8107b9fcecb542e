/**
 * Line drawings as filled outlines, so that a glyph is one path and needs no stroke settings.
 * Points are given on a grid of 24 by 24; every outline runs clockwise, so overlapping parts unite.
 */
export type Point = readonly [x: number, y: number];

const unit = 512 / 24;

const at = (x: number, y: number) => `${Math.round(x * unit)} ${Math.round(y * unit)}`;
const curve = (radius: number, large: boolean, clockwise: boolean, to: string) => {
  const r = Math.round(radius * unit);
  return `A${r} ${r} 0 ${large ? 1 : 0} ${clockwise ? 1 : 0} ${to}`;
};

const circle = (x: number, y: number, radius: number, clockwise: boolean) =>
  `M${at(x - radius, y)}${curve(radius, false, clockwise, at(x + radius, y))}${curve(radius, false, clockwise, at(x - radius, y))}Z`;

export const dot = (x: number, y: number, radius = 1.3): string => circle(x, y, radius, true);

/** A filled shape; its corners are given clockwise. */
export const solid = (...corners: Point[]): string => `M${corners.map(([x, y]) => at(x, y)).join('L')}Z`;

/** A star of five points in the middle of the grid. */
export const star = (radius: number): string =>
  solid(
    ...Array.from({ length: 10 }, (_, i): Point => {
      const [reach, angle] = [i % 2 ? radius * 0.41 : radius, ((i * 36 - 90) * Math.PI) / 180];
      return [12 + reach * Math.cos(angle), 12 + reach * Math.sin(angle)];
    }),
  );

/** The lines of one thickness. */
export function pen(thickness: number) {
  const half = thickness / 2;

  function segment([ax, ay]: Point, [bx, by]: Point): string {
    const length = Math.hypot(bx - ax, by - ay);
    const nx = ((by - ay) / length) * half;
    const ny = ((ax - bx) / length) * half;
    const start = at(ax + nx, ay + ny);
    return (
      `M${start}L${at(bx + nx, by + ny)}${curve(half, false, true, at(bx - nx, by - ny))}` +
      `L${at(ax - nx, ay - ny)}${curve(half, false, true, start)}Z`
    );
  }

  /** A line through the points, with round ends and corners. */
  const line = (...points: Point[]): string =>
    points
      .slice(1)
      .map((point, i) => segment(points[i] as Point, point))
      .join('');

  /** A closed line through the points. */
  const outline = (...points: Point[]): string => line(...points, points[0] as Point);

  /** Part of a circle; angles in degrees, clockwise from the right. */
  function arc(x: number, y: number, radius: number, from: number, to: number): string {
    const on = (r: number, degrees: number) => {
      const angle = (degrees * Math.PI) / 180;
      return at(x + r * Math.cos(angle), y + r * Math.sin(angle));
    };
    const large = to - from > 180;
    const start = on(radius + half, from);
    return (
      `M${start}${curve(radius + half, large, true, on(radius + half, to))}` +
      `${curve(half, false, true, on(radius - half, to))}` +
      `${curve(radius - half, large, false, on(radius - half, from))}${curve(half, false, true, start)}Z`
    );
  }

  const ring = (x: number, y: number, radius: number): string =>
    circle(x, y, radius + half, true) + circle(x, y, radius - half, false);

  /** A rectangle with round corners. */
  function box(x: number, y: number, width: number, height: number, r = 2): string {
    const right = x + width;
    const bottom = y + height;
    return [
      line([x + r, y], [right - r, y]),
      arc(right - r, y + r, r, -90, 0),
      line([right, y + r], [right, bottom - r]),
      arc(right - r, bottom - r, r, 0, 90),
      line([right - r, bottom], [x + r, bottom]),
      arc(x + r, bottom - r, r, 90, 180),
      line([x, bottom - r], [x, y + r]),
      arc(x + r, y + r, r, 180, 270),
    ].join('');
  }

  return { line, outline, arc, ring, box };
}
