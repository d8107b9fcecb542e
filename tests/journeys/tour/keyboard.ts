import type { Page } from 'playwright-core';

/** Runs in the page: watches which controls of the screen or box in front have not had the focus yet. */
function watchFocus() {
  const front = document.querySelector('dialog[open]') ?? document.querySelector('.stage > .screen:not([inert])');
  /** These are one stop each: the arrow keys do the rest. */
  const stopOf = (control: Element): Element | string =>
    control instanceof HTMLInputElement && control.type === 'radio'
      ? control.name
      : (control.closest('.lines, .spinner, .picker .list') ?? control);
  const controls = [...(front?.querySelectorAll('button, input, select, textarea, a, .letters') ?? [])].filter(
    (control) => control.checkVisibility({ visibilityProperty: true }) && !control.matches(':disabled, [inert] *'),
  );
  const left = new Map(controls.map((control) => [stopOf(control), control]));
  const watch = ({ target }: Event) => left.delete(stopOf(target as Element));
  addEventListener('focusin', watch);
  return {
    left: () =>
      [...left.values()].map(
        (control) => `out of reach: ${control.ariaLabel ?? control.textContent} (${control.tagName})`,
      ),
    end: () => removeEventListener('focusin', watch),
  };
}

/** The controls that the Tab key does not come to, once round. */
export async function keyboardFaults(page: Page): Promise<string[]> {
  const watch = await page.evaluateHandle(watchFocus);
  const left = () => watch.evaluate(({ left }) => left());
  /** Pages that scroll, and the browser's own bar, are stops too. */
  const furtherStops = 4;
  let missed = await left();
  for (let before = Number.POSITIVE_INFINITY; missed.length > 0 && missed.length < before; missed = await left()) {
    before = missed.length;
    await holdTab(page, before + furtherStops);
  }
  await watch.evaluate(({ end }) => end());
  return missed;
}

/** The key repeats as fast as the page takes it, so that not every stop is painted. */
async function holdTab(page: Page, stops: number): Promise<void> {
  await Promise.all(Array.from({ length: stops }, () => page.keyboard.down('Tab')));
  await page.keyboard.up('Tab');
}
