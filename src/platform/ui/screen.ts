import { Box } from './box';
import { type Control, controlOf, controlsIn, followStores, quietly, retire } from './control';
import { dispatch } from './dispatch';
import { element } from './element';
import type { EventName } from './event-name';
import { Field, type Value } from './field';
import { Gone } from './run';
import { putOnTop, removeLayer, type Transition, topLayer } from './stage';
import { Toolbar } from './toolbar';

/** A class of controls, for look-ups: `Select`, `List<Perso>`. */
// biome-ignore lint/suspicious/noExplicitAny: constructors differ in their arguments
export type Kind<C> = abstract new (...args: any[]) => C;

export interface ScreenOptions {
  /** Event raised while the screen is shown, when the device has turned or the window has another size. */
  turned?: EventName;
}

export class Screen extends Box {
  constructor(
    readonly name: string,
    children: Control[],
    readonly options: ScreenOptions,
  ) {
    const docked = (dock: Toolbar['dock']) =>
      children.filter((child) => child instanceof Toolbar && child.dock === dock).map((child) => child.element);
    const body = element('div', 'body', { tabindex: -1 });
    // A form keeps the radio groups of two screens apart.
    const form = element(
      'form',
      'screen',
      { 'data-screen': name, novalidate: true },
      ...docked('top'),
      element('div', 'middle', {}, body, ...docked('right')),
      ...docked('bottom'),
    );
    form.addEventListener('submit', (event) => event.preventDefault());
    const inBody = children.filter((child) => !(child instanceof Toolbar));
    super(form, {}, inBody, body);
    const title = form.querySelector('.toolbar > h1');
    if (title) {
      body.role = 'group';
      body.setAttribute('aria-labelledby', title.id);
    }
  }

  /** Brings the screen to the front. The others stay alive beneath. */
  show(transition?: Transition): void {
    window.addEventListener('resize', noticeTurn);
    putOnTop(this.element, transition);
    followStores();
  }

  override remove(): void {
    retire(this.element);
    removeLayer(this.element);
  }

  receive(event: EventName, args: unknown[]): void {
    dispatch(this, event, args);
  }

  all(itemId: string): Control[];
  all<C extends Control>(itemId: string, kind: Kind<C>): C[];
  all(itemId: string, kind?: Kind<Control>): Control[] {
    if ('ended' in this.element.dataset) throw new Gone(this.name);
    const found = controlsIn(this.element, `[data-item="${CSS.escape(itemId)}"]`);
    return kind ? found.filter((control) => control instanceof kind) : found;
  }

  get(itemId: string): Control;
  get<C extends Control>(itemId: string, kind: Kind<C>): C;
  get(itemId: string, kind?: Kind<Control>): Control {
    const [first] = kind ? this.all(itemId, kind) : this.all(itemId);
    if (first) return first;
    throw new Error(`The screen ${this.name} has no ${kind?.name ?? 'control'} ${itemId}`);
  }

  has(itemId: string): boolean {
    return this.all(itemId).length > 0;
  }

  /** The value of a field as a number; 0 where there is none. */
  number(itemId: string): number {
    return Number(this.get(itemId, Field).value) || 0;
  }

  /** The value of a field as a text; '' where there is none. */
  text(itemId: string): string {
    return String(this.get(itemId, Field).value ?? '');
  }

  checked(itemId: string): boolean {
    return Boolean(this.get(itemId, Field).value);
  }

  set(itemId: string, value: Value): void {
    this.get(itemId, Field).value = value;
  }

  /** Sets many fields and raises nothing. */
  fill(values: Record<string, Value>): void {
    quietly(this, () => {
      for (const [itemId, value] of Object.entries(values)) this.set(itemId, value);
    });
  }

  reveal(...itemIds: string[]): void {
    this.setHidden(itemIds, false);
  }

  conceal(...itemIds: string[]): void {
    this.setHidden(itemIds, true);
  }

  private setHidden(itemIds: string[], hidden: boolean): void {
    for (const itemId of itemIds) {
      this.get(itemId);
      for (const control of this.all(itemId)) control.hidden = hidden;
    }
  }
}

export interface ScreenType<A extends unknown[]> {
  readonly screenName: string;
  readonly isLive: boolean;
  /** The live screen; throws `Gone` where there is none. */
  readonly live: Screen;
  /** Builds the screen without showing it. A live one of the same name is replaced. */
  create(...args: A): Screen;
  destroy(): void;
}

export function screen<A extends unknown[]>(
  screenName: string,
  build: (...args: A) => Control[],
  options: ScreenOptions = {},
): ScreenType<A> {
  let latest: Screen | undefined;
  const live = () => (latest && !('ended' in latest.element.dataset) ? latest : undefined);
  return {
    screenName,
    get isLive() {
      return live() !== undefined;
    },
    get live() {
      const found = live();
      if (!found) throw new Gone(screenName);
      return found;
    },
    create(...args) {
      const children = build(...args);
      live()?.remove();
      latest = new Screen(screenName, children, options);
      return latest;
    },
    destroy() {
      live()?.remove();
      latest = undefined;
    },
  };
}

/** The screen on top; none before the first is shown, or after it was destroyed. */
export function shownScreen(): Screen | undefined {
  const top = topLayer();
  return top && !('ended' in top.dataset) ? (controlOf(top) as Screen) : undefined;
}

/** Milliseconds without a further change of size, after which a turn has ended. */
export const turningTime = 50;

let turning: ReturnType<typeof setTimeout> | undefined;

/** Turning a device changes the window's size several times; the screen hears of it once. */
function noticeTurn(): void {
  clearTimeout(turning);
  turning = setTimeout(() => {
    const shown = shownScreen();
    shown?.raise(shown.options.turned);
  }, turningTime);
}
