/*
 * Builds a native fieldset whose legend and advice paragraph can be rewritten later, and hands its
 * controls to Box together with the card that stands between the two.
 */
import { Box } from './box';
import type { Control, ControlOptions } from './control';
import { element } from './element';

export interface FieldsetOptions extends ControlOptions {
  title?: string;
  instructions?: string;
}

/** A card with a title, lines and instructions. Disabled, it disables all that is in it. */
export class Fieldset extends Box {
  private readonly heading: HTMLElement;
  private readonly advice: HTMLElement;

  constructor(options: FieldsetOptions, children: Control[]) {
    // Without a title the legend is still made, but empty: the getter then gives '' and a later
    // title has its place.
    const heading = element('legend', '', {}, options.title);
    const advice = element('p', 'instructions', {}, options.instructions);
    // Fold finds this element by its class and moves it into a drawer; legend and advice lie
    // outside it and stay behind.
    const card = element('div', 'card');
    super(element('fieldset', 'fieldset', {}, heading, card, advice), options, children, card);
    this.heading = heading;
    this.advice = advice;
  }

  get title(): string {
    return this.heading.textContent;
  }
  set title(title: string) {
    this.heading.textContent = title;
  }

  get instructions(): string {
    return this.advice.textContent;
  }
  set instructions(instructions: string) {
    this.advice.textContent = instructions;
  }
}

export const fieldset = (options: FieldsetOptions, children: Control[]): Fieldset => new Fieldset(options, children);
