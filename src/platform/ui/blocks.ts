import { element } from './element';

const blockSize = 50;

export interface Line {
  heading: boolean;
  make: () => HTMLElement;
}

/**
 * Long lists in blocks: the browser skips those that are far from view, and their lines are written when they come
 * near. Returns a function that writes the block of a line at once and gives the line's element.
 */
export function fillInBlocks(parent: HTMLElement, lines: readonly Line[]): (index: number) => HTMLElement | undefined {
  const writers: (() => HTMLElement)[] = [];
  const blocks: HTMLElement[] = [];
  const allAtOnce = lines.length <= 2 * blockSize || !('oncontentvisibilityautostatechange' in parent);
  for (let start = 0; start < lines.length; start += blockSize) {
    const own = lines.slice(start, start + blockSize);
    const block = element('div', 'block', { role: 'presentation' });
    const headings = own.filter((line) => line.heading).length;
    block.style.setProperty('--headings', String(headings));
    block.style.setProperty('--lines', String(own.length - headings));
    const write = () => {
      if (!block.firstChild) block.append(...own.map((line) => line.make()));
      return block;
    };
    if (allAtOnce || start === 0) write();
    else {
      block.addEventListener('contentvisibilityautostatechange', (event) => {
        if (!(event as ContentVisibilityAutoStateChangeEvent).skipped) write();
      });
    }
    writers.push(write);
    blocks.push(block);
  }
  parent.replaceChildren(...blocks);
  return (index) => writers[Math.floor(index / blockSize)]?.().children[index % blockSize] as HTMLElement | undefined;
}
