export interface Device {
  readonly kind: 'phone' | 'tablet' | 'other';
  readonly system: 'Android' | 'iOS' | 'other';
  /** Major version of the system, 0 when the browser does not tell. */
  readonly version: number;
}

export const device = deviceOf(globalThis.navigator?.userAgent ?? '', globalThis.navigator?.maxTouchPoints ?? 0);

export function deviceOf(userAgent: string, touchPoints: number): Device {
  const version = (pattern: RegExp) => Number(pattern.exec(userAgent)?.[1] ?? 0);
  if (/Android/.test(userAgent)) {
    return {
      kind: /Mobile/.test(userAgent) ? 'phone' : 'tablet',
      system: 'Android',
      version: version(/Android (\d+)/),
    };
  }
  if (/iPhone|iPod/.test(userAgent)) return { kind: 'phone', system: 'iOS', version: version(/ OS (\d+)_/) };
  if (/iPad/.test(userAgent)) return { kind: 'tablet', system: 'iOS', version: version(/ OS (\d+)_/) };
  // A tablet of this maker calls itself a desktop, but no desktop of theirs has a touch screen.
  if (/Macintosh/.test(userAgent) && touchPoints > 1) {
    return { kind: 'tablet', system: 'iOS', version: version(/Version\/(\d+)/) };
  }
  return { kind: 'other', system: 'other', version: 0 };
}
