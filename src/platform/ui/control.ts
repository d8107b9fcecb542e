import type { EventName } from './event-name';

/** What every control can be given. Its element carries the item id as `data-item`. */
export interface ControlOptions {
  itemId?: string;
  hidden?: boolean;
  disabled?: boolean;
  /** Its part of the width in a row or in columns; by default as much as the others. */
  share?: number;
  /** Takes the height that is left and scrolls by itself. */
  fill?: boolean;
}

/** A screen, as its controls know it. */
interface Receiver extends Control {
  receive(event: EventName, args: unknown[]): void;
}

const controls = new WeakMap<Element, Control>();
const quiet = new WeakMap<Element, number>();

export class Control {
  /**
   * @param element the finished element, with all that is in it
   * @param able the part that can be disabled
   */
  constructor(
    readonly element: HTMLElement,
    options: ControlOptions = {},
    private readonly able: HTMLElement = element,
  ) {
    controls.set(element, this);
    if (options.itemId) element.dataset.item = options.itemId;
    if (options.hidden) this.hidden = true;
    if (options.disabled) this.disabled = true;
    if (options.share !== undefined) this.share = options.share;
    if (options.fill) element.classList.add('fill');
  }

  get itemId(): string {
    return this.element.dataset.item ?? '';
  }

  get hidden(): boolean {
    return this.element.hidden !== false;
  }
  set hidden(hidden: boolean) {
    this.element.hidden = hidden;
  }

  get disabled(): boolean {
    return 'disabled' in this.able ? Boolean(this.able.disabled) : Boolean(this.able.inert);
  }
  set disabled(disabled: boolean) {
    if ('disabled' in this.able) this.able.disabled = disabled;
    else this.able.inert = disabled;
  }

  set share(share: number) {
    this.element.style.setProperty('--share', String(share));
  }

  /** The screen that it stands in; none once it is removed. */
  private get screen(): Receiver | undefined {
    const element = this.element.closest('[data-screen]:not([data-ended])');
    return element ? (controls.get(element) as Receiver) : undefined;
  }

  raise(event: EventName | undefined, ...args: unknown[]): void {
    const { screen } = this;
    if (event && screen && !isQuiet(this.element)) screen.receive(event, args);
  }

  remove(): void {
    retire(this.element);
    this.element.remove();
  }

  /** Takes over what changed in the store's view that it shows. */
  follow(): void {}
}

export function controlOf(element: Element): Control | undefined {
  return controls.get(element);
}

/** The controls directly or anywhere in an element, in the order seen. */
export function controlsIn(parent: Element, selector: string): Control[] {
  return [...parent.querySelectorAll(selector)].flatMap((element) => controls.get(element) ?? []);
}

/** Ends the screens in a removed element: they raise nothing more, but look the same while they slide away. */
export function retire(element: HTMLElement): void {
  element.dataset.ended = '';
  for (const inner of element.querySelectorAll<HTMLElement>('[data-screen]')) inner.dataset.ended = '';
}

/** Runs work while the events of a control, and of all controls in it, are dropped. It nests. Not for async work. */
export function quietly<T>(scope: Control, work: () => T): T {
  const { element } = scope;
  quiet.set(element, (quiet.get(element) ?? 0) + 1);
  try {
    return work();
  } finally {
    quiet.set(element, (quiet.get(element) ?? 1) - 1);
  }
}

function isQuiet(element: Element): boolean {
  for (let at: Element | null = element; at; at = at.parentElement) if (quiet.get(at)) return true;
  return false;
}

/** Bound controls compare their view's version: after each event, and whenever they are read. */
export function followStores(): void {
  for (const control of controlsIn(document.documentElement, '[data-bound]')) control.follow();
}
