import { folded } from '../search';
import type { Rows } from '../store';
import { fillInBlocks, type Line, scrollToLine } from './blocks';
import { Control, type ControlOptions } from './control';
import { element, glyph, nameWith, scrollerOf, wordsIn, wordsOf } from './element';
import type { EventName } from './event-name';
import { LetterIndex } from './letter-index';
import { RowKeys } from './row-keys';
import { sayOf } from './status';
import { Strip } from './strip';
import { uiTexts } from './texts';

type Record = { id: string | number };

export interface ListOptions<T extends Record> extends ControlOptions {
  rows: Rows<T>;
  /** The HTML of a row. */
  row: (record: T) => string;
  /** The heading that a record stands under; the rows come in the order of the headings. */
  group?: (record: T) => string;
  /** Letters at the side that lead to the groups. */
  indexBar?: boolean;
  /** A few short rows side by side, in a strip that can be swiped. */
  strip?: boolean;
  /** Shown when there are no rows, in place of "Nothing found". */
  empty?: string;
  /** The rows stand for what their arrows open: those are easy to see and to hit. */
  opensRows?: boolean;
  select?: EventName;
  /** Gives each row a button of its own, which selects nothing. */
  disclose?: EventName;
  /** The rows that have this button; without it, all. */
  discloses?: (record: T) => boolean;
  /** What the button of each row does, as an icon and in a word. */
  discloseIcon?: string;
  discloseName?: string;
  /** The rows whose button leads to further rows instead, as that of a family does. */
  opens?: (record: T) => boolean;
  /** Raised when the rows were written anew. */
  redrawn?: EventName;
}

export class List<T extends Record = Record> extends Control {
  private view: Rows<T>;
  private seenVersion = -1;
  private selectedId: T['id'] | undefined;
  private written: ReadonlySet<T['id']> = new Set();
  private lineAt: (index: number) => HTMLElement | undefined = () => undefined;
  /** The place of the first row of each letter. */
  private letters = new Map<string, number>();
  private readonly lines = element('div', 'lines', { tabindex: -1 });
  private readonly index: LetterIndex | undefined;
  private readonly strip: Strip | undefined;
  private readonly keys = new RowKeys(this.lines, {
    count: () => this.view.records.length,
    rowAt: (index) => this.lineAt(index),
    nameAt: (index) => wordsIn(this.options.row(this.view.records[index])),
  });

  constructor(private readonly options: ListOptions<T>) {
    super(element('div', 'list', { 'data-bound': true }), options);
    this.view = options.rows;
    if (options.opensRows) this.element.classList.add('opens-rows');
    if (options.indexBar) this.index = new LetterIndex((letter) => this.jump(letter));
    this.element.append(this.index?.element ?? '', this.lines);
    if (options.strip) this.strip = new Strip(this.element, this.lines, '[aria-current]');
    this.lines.addEventListener('click', (event) => this.tap(event.target as Element));
    this.follow();
  }

  get rows(): Rows<T> {
    return this.view;
  }
  set rows(rows: Rows<T>) {
    this.view = rows;
    this.refresh();
  }

  /** The selected record; undefined where there is none, or where it is listed no more. */
  get selected(): T | undefined {
    return this.selectedId === undefined
      ? undefined
      : this.view.records.find((record) => record.id === this.selectedId);
  }
  set selected(record: T | undefined) {
    const changes = record !== undefined && record.id !== this.selectedId;
    this.mark(record);
    if (changes) this.raise(this.options.select, record, this);
  }

  get selectedIndex(): number {
    const { selected } = this;
    return selected ? this.view.records.indexOf(selected) : -1;
  }
  set selectedIndex(index: number) {
    this.selected = this.view.records[index];
  }

  /** The records whose rows are within the window. */
  get inSight(): T[] {
    this.follow();
    return [...this.lines.querySelectorAll<HTMLElement>('.item')].flatMap((line) => {
      const { top, bottom } = line.getBoundingClientRect();
      return bottom > 0 && top < innerHeight ? this.view.records[Number(line.dataset.index)] : [];
    });
  }

  /** Scrolls to a record. */
  reveal(record: T): void {
    this.follow();
    const line = this.lineOf(record);
    this.lines.classList.add('measuring');
    line?.scrollIntoView({ block: 'nearest' });
    // Browsers remember the heights that they have drawn.
    requestAnimationFrame(() => requestAnimationFrame(() => this.lines.classList.remove('measuring')));
  }

  /** Lets the keyboard go on from the selected row. */
  focus(): void {
    const row = this.keys.focus({ index: Math.max(0, this.selectedIndex), button: 0 });
    if (!row) this.lines.focus({ preventScroll: true });
  }

  /** Writes the rows anew; for a change that the view does not know of. The focus stays with its row, or in its place. */
  refresh(): void {
    const { spot, entry } = this.keys;
    const entryId = entry && this.lineAt(entry.index)?.dataset.id;
    const { written } = this;
    this.write();
    this.sayAdded(written);
    const isAnother = this.isAnother(written);
    const moved = this.view.records.findIndex(({ id }) => String(id) === entryId);
    // The first row gives way to one that comes before it.
    if (entry && entry.index > 0 && moved >= 0 && !isAnother) this.keys.enterAt(moved, entry.button);
    else this.keys.enterAt(Math.max(0, this.selectedIndex));
    if (spot) {
      const button = this.keys.focus(moved < 0 ? spot : { ...spot, index: moved });
      if (!button) this.lines.focus({ preventScroll: true });
      // The row that takes over may stand behind a heading, out of sight. Under a finger nothing moves.
      else if (moved < 0 && button.matches(':focus-visible')) scrollToLine(button, 'nearest');
    }
    if (isAnother) this.showTop();
    this.strip?.showChosen();
    this.raise(this.options.redrawn, this);
  }

  /** Whether most rows are others than before: a list that has only gained or lost some keeps its place. */
  private isAnother(before: ReadonlySet<T['id']>): boolean {
    const kept = [...this.written].filter((id) => before.has(id)).length;
    return before.size > 0 && kept < Math.max(before.size, this.written.size) / 2;
  }

  /** Where its beginning was scrolled away, it comes back, with what stands above it if that fits. */
  private showTop(): void {
    const scroller = scrollerOf(this.element);
    const above = this.element.getBoundingClientRect().top - scroller.getBoundingClientRect().top;
    const start = above + scroller.scrollTop;
    if (above < 0) scroller.scrollTop = start < scroller.clientHeight / 2 ? 0 : start;
  }

  override follow(): void {
    if (this.view.version !== this.seenVersion) this.refresh();
  }

  private write(): void {
    this.seenVersion = this.view.version;
    this.written = new Set(this.view.records.map(({ id }) => id));
    const { group, empty = uiTexts.nothingFound } = this.options;
    const lines: Line[] = [];
    const places: number[] = [];
    const headings = new Set<string>();
    this.letters = new Map();
    for (const [index, record] of this.view.records.entries()) {
      const heading = group?.(record);
      if (heading !== undefined && !headings.has(heading)) {
        headings.add(heading);
        const letter = folded(heading).charAt(0).toUpperCase();
        if (!this.letters.has(letter)) this.letters.set(letter, index);
        const isLetter = heading.length === 1;
        const look = isLetter ? 'group letter' : 'group';
        lines.push({ heading: true, isLetter, make: () => element('h3', look, {}, heading) });
      }
      places.push(lines.length);
      lines.push({ heading: false, make: () => this.line(record, index) });
    }
    const elementAt = fillInBlocks(this.lines, lines);
    this.lineAt = (index) => elementAt(places[index] ?? -1);
    if (lines.length === 0) this.lines.append(element('p', 'empty', {}, empty));
    this.index?.show([...this.letters.keys()]);
  }

  /** Names a row that has joined the others. */
  private sayAdded(before: ReadonlySet<T['id']>): void {
    if (this.written.size !== before.size + 1) return;
    const [added, another] = this.view.records.filter(({ id }) => !before.has(id));
    if (!another) this.say(added);
  }

  /** Tells those who listen what a row shows now. */
  say(record: T): void {
    sayOf(this, wordsIn(this.options.row(record)));
  }

  private line(record: T, index: number): HTMLElement {
    const { row, disclose, discloses = () => true, opens } = this.options;
    const { discloseIcon = 'forward', discloseName = uiTexts.open } = opens?.(record) ? {} : this.options;
    const attributes = { type: 'button', tabindex: -1 };
    const main = element('button', 'row-text', attributes);
    main.innerHTML = row(record);
    const line = element('div', 'item', { 'data-id': record.id, 'data-index': index }, main);
    if (disclose && discloses(record)) {
      const name = nameWith(discloseName, wordsOf(main));
      line.append(element('button', 'disclose', { ...attributes, 'aria-label': name }, glyph(discloseIcon)));
    }
    if (record.id === this.selectedId) markCurrent(line);
    return line;
  }

  private lineOf(record: T): HTMLElement | undefined {
    return this.lineAt(this.view.records.findIndex(({ id }) => id === record.id));
  }

  private tap(target: Element): void {
    const line = target.closest<HTMLElement>('[data-index]');
    if (!line) return;
    const index = Number(line.dataset.index);
    const record = this.view.records[index];
    if (!record || String(record.id) !== line.dataset.id) return;
    const room = this.room;
    if (target.closest('.disclose')) this.raise(this.options.disclose, index, record, this);
    else {
      this.mark(record);
      this.raise(this.options.select, record, this);
    }
    // What the tap opens, such as a description, takes room from the list: the row must not end up behind it.
    if (this.room < room) (this.lineOf(record) ?? this.lineAt(index))?.scrollIntoView({ block: 'nearest' });
  }

  /** The height that the list is seen through. */
  private get room(): number {
    return scrollerOf(this.element).clientHeight;
  }

  private mark(record: T | undefined): void {
    this.follow();
    this.selectedId = record?.id;
    for (const line of this.lines.querySelectorAll('[aria-current]')) line.ariaCurrent = null;
    const line = record && this.lineOf(record);
    if (!line) return;
    markCurrent(line);
    if (!this.keys.spot) this.keys.enterAt(this.selectedIndex);
    this.strip?.showChosen();
  }

  private jump(letter: string): void {
    const first = this.letters.get(letter) ?? 0;
    const line = this.lineAt(first);
    scrollToLine(line?.previousElementSibling, 'start');
    this.keys.enterAt(first);
  }
}

/** The line shows it, its button says it. */
function markCurrent(line: HTMLElement): void {
  for (const part of [line, line.firstElementChild]) if (part) part.ariaCurrent = 'true';
}

export const list = <T extends Record>(options: ListOptions<T>): List<T> => new List(options);
