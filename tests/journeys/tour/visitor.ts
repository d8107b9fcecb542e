/** Who makes the tour, in any browser and language: what a gesture aims at is named by a selector. */

import { atWork } from '../waiting';
import { type Driven, gone, paste, tapOn } from './tap';

export interface Browsing {
  page: Driven;
  choose(selector: string, text: string): Promise<unknown>;
}

export const item = (itemId: string): string => `[data-item="${itemId}"]`;
export const icon = (name: string): string => `[data-icon="${name}"]`;

/** Nothing beneath the mask, a box or another screen, and nothing hidden. */
const reachable = (selector: string) =>
  `:is(${selector}):not([inert] *, [hidden], [hidden] *, body:has(dialog[open]) .stage :not(dialog *))`;

export class Visitor {
  /** The names of all screens that were looked at. */
  readonly screens = new Set<string>();

  constructor(
    private readonly browsing: Browsing,
    private readonly inspect: (place: string, isFurtherPane: boolean) => Promise<void>,
  ) {}

  /** Taps one after the other, each when the app has done what the one before asked for. */
  async tap(...selectors: string[]): Promise<void> {
    for (const selector of selectors) {
      await tapOn(this.browsing.page, reachable(selector));
      await this.idle();
    }
  }

  async type(selector: string, text: string): Promise<void> {
    await paste(this.browsing.page, reachable(selector), text);
  }

  /** Chooses the first option of a select whose text fits. */
  async choose(itemId: string, wanted: RegExp): Promise<void> {
    const select = reachable(`${item(itemId)} select`);
    const texts = await this.browsing.page.evaluate(
      (all) => [...document.querySelectorAll(all)].map(({ textContent }) => textContent),
      `${select} option`,
    );
    await this.browsing.choose(select, texts.find((text) => wanted.test(text)) ?? wanted.source);
    await this.idle();
  }

  sees(selector: string): Promise<boolean> {
    return this.browsing.page.evaluate(
      (all) => [...document.querySelectorAll(all)].some((one) => one.checkVisibility()),
      reachable(selector),
    );
  }

  async look(place: string, isFurtherPane = false): Promise<void> {
    await this.idle();
    const names = await this.browsing.page.evaluate(
      (all) => [...document.querySelectorAll<HTMLElement>(all)].map(({ dataset }) => dataset.screen ?? ''),
      reachable('[data-screen]:not([inert])'),
    );
    for (const name of names) this.screens.add(name);
    await this.inspect(place, isFurtherPane);
  }

  /** Looks at each section that a strip leads to, and at each pane of it. */
  async lookThrough(place: string, strip = 'pane', within = ''): Promise<void> {
    const buttons = `${within} ${item(strip)} .segments > .button`;
    if (!(await this.sees(buttons))) return this.look(place);
    for (let at = 1; await this.sees(`${buttons}:nth-child(${at})`); at++) {
      await this.tap(`${buttons}:nth-child(${at})`);
      if (strip === 'pane') await this.look(`${place} ${at}`, at > 1);
      else await this.lookThrough(`${place} ${at}`, 'pane', within);
    }
    await this.tap(`${buttons}:first-child`);
  }

  private async idle(): Promise<void> {
    await gone(this.browsing.page, atWork);
  }
}
