/**
 * The layers that full screens are: one is on top, the others keep their place beneath. A layer that is removed
 * while on top stays to be seen until another takes its place, so that there is never an empty frame.
 */

import { element } from './element';
import { focusScreen } from './focus';
import { dropStrayGestures } from './gestures';
import { noteEntry, notePress } from './pressed';
import { prepareStatus } from './status';

export type Transition = 'left' | 'right' | 'up' | 'down' | 'fade';

const entrances: Record<Transition, Keyframe> = {
  left: { translate: '100% 0' },
  right: { translate: '-100% 0' },
  up: { translate: '0 100%' },
  down: { translate: '0 -100%' },
  fade: { opacity: 0 },
};
const exits: Record<Transition, Keyframe> = {
  left: { translate: '-100% 0' },
  right: { translate: '100% 0' },
  up: { translate: '0 -100%' },
  down: { translate: '0 100%' },
  fade: { opacity: 1 },
};
const still: Keyframe = { translate: '0 0', opacity: 1 };
const timing: KeyframeAnimationOptions = { duration: 240, easing: 'cubic-bezier(.2, .7, .2, 1)' };

let stage: HTMLElement | undefined;
let top: HTMLElement | undefined;
const removed = new WeakSet<HTMLElement>();
let finishTransition = () => {};

/** The part of the page that all screens stand in. */
export function theStage(): HTMLElement {
  if (!stage?.isConnected) {
    stage = element('main', 'stage');
    stage.addEventListener('click', notePress, { capture: true });
    document.body.append(stage);
    prepareStatus();
    dropStrayGestures();
  }
  return stage;
}

export const topLayer = (): HTMLElement | undefined => top;

export function putOnTop(layer: HTMLElement, transition?: Transition): void {
  finishTransition();
  const before = top;
  if (before === layer) return;
  top = layer;
  if (layer.parentElement !== theStage()) theStage().append(layer);
  layer.classList.remove('beneath');
  layer.inert = false;
  if (before) before.inert = true;
  noteEntry(layer, transition !== undefined && transition !== 'left');
  focusScreen(layer);

  const leave = () => {
    if (!before) return;
    if (removed.has(before)) before.remove();
    else before.classList.add('beneath');
  };
  if (!before || !transition || matchMedia('(prefers-reduced-motion: reduce)').matches) {
    leave();
    return;
  }
  const moves = [
    layer.animate([entrances[transition], still], timing),
    before.animate([still, exits[transition]], timing),
  ];
  const finish = () => {
    finishTransition = () => {};
    for (const move of moves) move.cancel();
    leave();
  };
  finishTransition = finish;
  moves[0]?.addEventListener('finish', () => {
    if (finishTransition === finish) finish();
  });
}

/** Has the browser lay a layer out, without a frame in which it could be seen: it then has its styles and fonts at hand. */
export function layOutUnseen(layer: HTMLElement): void {
  theStage().append(layer);
  layer.getBoundingClientRect();
  layer.remove();
}

export function removeLayer(layer: HTMLElement): void {
  if (layer !== top) {
    layer.remove();
    return;
  }
  removed.add(layer);
  layer.inert = true;
}
