import { Box } from './box';
import { Control, type ControlOptions } from './control';
import { element, uniqueId, type Wording, write } from './element';
import { sayOf } from './status';

export interface ToolbarOptions extends ControlOptions {
  title?: Wording;
  dock?: 'top' | 'bottom' | 'right';
  /** `alert`: a bar that must be noticed. */
  look?: 'alert';
}

/** A bar at an edge of the screen. With a title, what comes before the first spacer stands left of it. */
export class Toolbar extends Box {
  readonly dock: 'top' | 'bottom' | 'right';
  private readonly heading: HTMLElement;

  constructor(options: ToolbarOptions, children: Control[]) {
    const dock = options.dock ?? 'top';
    const bar = element('div', `toolbar ${dock} ${options.look ?? ''}`.trim(), { role: 'toolbar' });
    const heading = element('h1', 'title', { id: uniqueId() });
    write(heading, options.title ?? '');
    if (options.title === undefined) {
      super(bar, options, children);
    } else {
      const spacerAt = children.findIndex((child) => child instanceof Spacer);
      const left = spacerAt < 0 ? children : children.slice(0, spacerAt);
      const right = spacerAt < 0 ? [] : children.slice(spacerAt + 1);
      const end = element('div', 'side end');
      bar.classList.add('titled');
      bar.append(element('div', 'side', {}, ...left.map((child) => child.element)), heading, end);
      super(bar, options, right, end);
    }
    this.dock = dock;
    this.heading = heading;
  }

  get title(): string {
    return this.heading.textContent;
  }
  set title(title: Wording) {
    const before = this.title;
    write(this.heading, title);
    if (this.title !== before) sayOf(this, typeof title === 'string' ? title : title[0]);
  }
}

export const toolbar = (options: ToolbarOptions, children: Control[] = []): Toolbar => new Toolbar(options, children);

/** Takes the room that is left in a bar. */
export class Spacer extends Control {}

export const spacer = (): Spacer => new Spacer(element('div', 'spacer'));
