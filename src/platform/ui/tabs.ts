import { Box } from './box';
import { Button } from './button';
import { Control, type ControlOptions } from './control';
import { element } from './element';
import type { EventName } from './event-name';

export interface TabOptions extends ControlOptions {
  title: string;
  icon?: string;
  badge?: string | number;
  content?: Control[];
}

export interface TabPanelOptions extends ControlOptions {
  tabs: TabOptions[];
  value?: number;
  /** Asks for another tab. The handler shows it, or stays. */
  press?: EventName;
}

export class Tab extends Box {
  readonly button: Button;

  constructor(options: TabOptions) {
    super(element('section', 'tab'), options, options.content ?? []);
    this.button = new Button({ text: options.title, icon: options.icon, badge: options.badge, pressed: false });
  }

  get badge(): string {
    return this.button.badge;
  }
  set badge(badge: string | number) {
    this.button.badge = badge;
  }
}

/** Pages of which one is shown; their buttons stand at the bottom, or at the side of a wide screen. */
export class TabPanel extends Control {
  readonly tabs: readonly Tab[];
  private shown = -1;

  constructor(options: TabPanelOptions) {
    const tabs = options.tabs.map((tab) => new Tab(tab));
    const bar = element('nav', 'tab-bar', {}, ...tabs.map((tab) => tab.button.element));
    const panel = element('div', 'tab-panel fill', {}, bar, ...tabs.map((tab) => tab.element));
    super(panel, options);
    // The keyboard comes to them where they are seen: first at the side, last at the bottom.
    new ResizeObserver(() => {
      const isBelow = getComputedStyle(panel).flexDirection === 'column';
      if (isBelow !== (panel.lastElementChild === bar)) panel[isBelow ? 'append' : 'prepend'](bar);
    }).observe(panel);
    this.tabs = tabs;
    tabs.forEach((tab, index) => {
      tab.button.element.addEventListener('click', () => {
        if (index !== this.shown) this.raise(options.press, index, this.shown, this);
      });
    });
    this.value = options.value ?? 0;
  }

  /** The index of the tab shown. */
  get value(): number {
    return this.shown;
  }
  set value(index: number) {
    const isFocused = this.tabs[this.shown]?.button.element === document.activeElement;
    if (isFocused) this.tabs[index].button.element.focus({ preventScroll: true });
    this.shown = index;
    this.tabs.forEach((tab, at) => {
      tab.hidden = at !== index;
      tab.button.pressed = at === index;
    });
  }
}

export const tabPanel = (options: TabPanelOptions): TabPanel => new TabPanel(options);
