/** The windows that every screen must suit. */
export const windows = {
  smallPhone: { width: 360, height: 640 },
  phone: { width: 390, height: 844 },
  phoneOnItsSide: { width: 844, height: 390 },
  tablet: { width: 820, height: 1180 },
  desktop: { width: 1440, height: 900 },
};

/** What the camera and the system take of the phone on its side. */
export const takenEdges = { left: 59, right: 59, bottom: 21 };

/** Runs in the page: what a finger would meet at the sides, where the camera can lie. */
export function buriedAtEdges({ left, right }: typeof takenEdges): string[] {
  const buried = new Set<string>();
  for (const x of [left / 2, innerWidth - right / 2]) {
    for (let y = 5; y < innerHeight; y += 10) {
      const met = document.elementFromPoint(x, y)?.closest('button, input, select, textarea, .letters');
      if (met) buried.add(`beneath the camera: "${met.ariaLabel ?? met.textContent}"`);
    }
  }
  return [...buried];
}

export type Size = typeof windows.phone;

/**
 * Runs in the page, until it is laid out for its window, and tells its size. The viewer writes its pages anew when a timer tells it that a
 * turn has ended: a timer of the same length that is set later ends later.
 */
export async function laidOut(turningTime: number): Promise<Size> {
  await new Promise(requestAnimationFrame);
  const turns = document.querySelector('[data-screen=persoviewer]:not([inert])');
  if (turns) await new Promise((ended) => setTimeout(ended, turningTime));
  return { width: innerWidth, height: innerHeight };
}
