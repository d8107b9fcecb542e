import { Control, type ControlOptions, controlOf } from './control';
import { element } from './element';

/** A control that holds others. */
export class Box extends Control {
  /** @param inner where the children stand */
  constructor(
    outer: HTMLElement,
    options: ControlOptions,
    children: Control[],
    protected readonly inner: HTMLElement = outer,
  ) {
    super(outer, options);
    this.add(...children);
  }

  get children(): Control[] {
    return [...this.inner.children].flatMap((child) => controlOf(child) ?? []);
  }

  add(...children: Control[]): void {
    this.inner.append(...children.map((child) => child.element));
  }

  /** Puts these in the place of what it holds, in one step. */
  replace(...children: Control[]): void {
    const old = this.children.filter((child) => !children.includes(child));
    for (const child of old) child.remove();
    this.add(...children);
  }

  clear(): void {
    this.replace();
  }
}

/** Options may be left out. */
type Arguments<O> = [children: Control[]] | [options: O, children: Control[]];

function split<O>(given: Arguments<O>): [O | undefined, Control[]] {
  return given.length === 1 ? [undefined, given[0]] : given;
}

/** Controls one under the other. */
export function stack(...given: Arguments<ControlOptions>): Box {
  const [options, children] = split(given);
  return new Box(element('div', 'stack'), options ?? {}, children);
}

/** Controls side by side, always. */
export function row(...given: Arguments<ControlOptions>): Box {
  const [options, children] = split(given);
  return new Box(element('div', 'row'), options ?? {}, children);
}

/** Controls side by side where there is room, else one under the other. */
export function columns(...given: Arguments<ControlOptions>): Box {
  const [options, children] = split(given);
  return new Box(element('div', 'columns'), options ?? {}, children);
}
