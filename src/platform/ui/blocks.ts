/** Long lists in blocks: the browser skips those that are far from view, and their lines are written when they come near. */

import { element } from './element';

const blockSize = 50;

export interface Line {
  heading: boolean;
  /** A heading that stands before its first row, where there are two columns. */
  isLetter?: boolean;
  make: () => HTMLElement;
}

interface Block {
  start: number;
  lines: Line[];
  /** How many lines its rows take in two columns. */
  pairs: number;
}

/** A block ends behind a full line of two columns, or before a heading, so that no cell is left empty. */
function cut(lines: readonly Line[]): Block[] {
  const blocks: Block[] = [];
  let isHalfFull = false;
  for (const [place, line] of lines.entries()) {
    if (line.heading && !line.isLetter) isHalfFull = false;
    const mayEnd = !isHalfFull && !lines[place - 1]?.heading;
    if (place === 0 || (mayEnd && blocks[blocks.length - 1].lines.length >= blockSize)) {
      blocks.push({ start: place, lines: [], pairs: 0 });
    }
    const block = blocks[blocks.length - 1];
    block.lines.push(line);
    if (line.heading) continue;
    isHalfFull = !isHalfFull;
    if (isHalfFull) block.pairs++;
  }
  return blocks;
}

/** What the blocks of a list were like. When it is written anew, they keep their heights, and no row jumps or flashes. */
function measured(parent: HTMLElement) {
  return [...parent.querySelectorAll<HTMLElement>('.block')].map((block) => {
    const { top, bottom } = block.getBoundingClientRect();
    const isInSight = bottom > 0 && top < innerHeight;
    return { count: Number(block.dataset.lines), height: getComputedStyle(block).height, isInSight };
  });
}

/** Returns a function that writes the block of a line at once and gives the line's element. */
export function fillInBlocks(parent: HTMLElement, lines: readonly Line[]): (place: number) => HTMLElement | undefined {
  const allAtOnce = lines.length <= 2 * blockSize || !('oncontentvisibilityautostatechange' in parent);
  const before = allAtOnce ? [] : measured(parent);
  const blocks = cut(lines).map(({ start, lines: own, pairs }, place) => {
    const block = element('div', 'block', { role: 'presentation', 'data-lines': own.length });
    const headings = own.filter((line) => line.heading).length;
    const titles = own.filter((line) => line.heading && !line.isLetter).length;
    block.style.setProperty('--headings', String(headings));
    block.style.setProperty('--titles', String(titles));
    block.style.setProperty('--rows', String(own.length - headings));
    block.style.setProperty('--pairs', String(pairs));
    const old = before.at(place);
    if (old?.count === own.length && old.height !== 'auto') block.style.setProperty('--expected', old.height);
    const write = () => {
      if (!block.firstChild) block.append(...own.map((line) => line.make()));
      return block;
    };
    if (allAtOnce || start === 0 || old?.isInSight) write();
    else {
      block.addEventListener('contentvisibilityautostatechange', (event) => {
        if (!(event as ContentVisibilityAutoStateChangeEvent).skipped) write();
      });
    }
    return { start, block, write };
  });
  parent.replaceChildren(...blocks.map(({ block }) => block));
  return (place) => {
    const holder = blocks.findLast(({ start }) => start <= place);
    return holder?.write().children[place - holder.start] as HTMLElement | undefined;
  };
}

let latestScroll = 0;

/** Scrolls to a line, and again when the blocks around it have been written and have their true heights. */
export function scrollToLine(line: Element | null | undefined, block: ScrollLogicalPosition): void {
  const scroll = (again: number) => {
    line?.scrollIntoView({ block, inline: 'nearest' });
    if (again > 0) latestScroll = requestAnimationFrame(() => scroll(again - 1));
  };
  cancelAnimationFrame(latestScroll);
  scroll(3);
}
