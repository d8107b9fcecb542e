import type { Rows } from '../store';
import { fillInBlocks, type Line } from './blocks';
import { Control, type ControlOptions } from './control';
import { element, folded, glyph } from './element';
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
  /** Shown when there are no rows. */
  empty?: string;
  select?: string;
  /** Gives each row a button of its own, which selects nothing. */
  disclose?: string;
  /** What the button of each row does, as an icon and in a word. */
  discloseIcon?: string;
  discloseName?: string;
  /** Raised when the rows were written anew. */
  redrawn?: string;
}

export class List<T extends Record = Record> extends Control {
  private view: Rows<T>;
  private seenVersion = -1;
  private selectedId: T['id'] | undefined;
  private lineOf: (record: T) => HTMLElement | undefined = () => undefined;
  private readonly lines = element('div', 'lines');
  private readonly index = element('div', 'letters');

  constructor(private readonly options: ListOptions<T>) {
    super(element('div', 'list', { 'data-bound': true }), options);
    this.view = options.rows;
    this.element.append(this.lines);
    if (options.indexBar) this.element.append(element('div', 'index', { 'aria-hidden': 'true' }, this.index));
    this.element.addEventListener('click', (event) => this.tap(event.target as Element));
    this.index.addEventListener('pointermove', (event) => {
      if (event.buttons > 0) this.jump(document.elementFromPoint(event.clientX, event.clientY));
    });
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

  /** Scrolls to a record. */
  reveal(record: T): void {
    this.follow();
    this.lineOf(record)?.scrollIntoView({ block: 'nearest' });
  }

  /** Writes the rows anew; for a change that the view does not know of. */
  refresh(): void {
    this.seenVersion = this.view.version;
    const { group, empty } = this.options;
    const lines: Line[] = [];
    const places = new Map<T['id'], number>();
    const groups = new Map<string, T>();
    for (const [index, record] of this.view.records.entries()) {
      const heading = group?.(record);
      if (heading !== undefined && !groups.has(heading)) {
        groups.set(heading, record);
        lines.push({ heading: true, make: () => element('h3', 'group', {}, heading) });
      }
      places.set(record.id, lines.length);
      lines.push({ heading: false, make: () => this.line(record, index) });
    }
    const elementAt = fillInBlocks(this.lines, lines);
    this.lineOf = (record) => elementAt(places.get(record.id) ?? -1);
    if (lines.length === 0 && empty) this.lines.append(element('p', 'empty', {}, empty));
    if (this.options.indexBar) this.writeIndex(groups);
    this.raise(this.options.redrawn, this);
  }

  override follow(): void {
    if (this.view.version !== this.seenVersion) this.refresh();
  }

  private line(record: T, index: number): HTMLElement {
    const main = element('button', 'row-text', { type: 'button' });
    main.innerHTML = this.options.row(record);
    const line = element('div', 'item', { 'data-id': record.id, 'data-index': index }, main);
    if (this.options.disclose) {
      const disclose = element('button', 'disclose', { type: 'button' }, glyph(this.options.discloseIcon ?? 'forward'));
      disclose.ariaLabel = this.options.discloseName ?? uiTexts.open;
      line.append(disclose);
    }
    if (record.id === this.selectedId) line.ariaCurrent = 'true';
    return line;
  }

  private tap(target: Element): void {
    if (target.closest('.letters')) {
      this.jump(target);
      return;
    }
    const line = target.closest<HTMLElement>('[data-index]');
    if (!line) return;
    const index = Number(line.dataset.index);
    const record = this.view.records[index];
    if (!record || String(record.id) !== line.dataset.id) return;
    if (target.closest('.disclose')) {
      this.raise(this.options.disclose, index, record, this);
      return;
    }
    this.mark(record);
    this.raise(this.options.select, record, this);
  }

  private mark(record: T | undefined): void {
    this.follow();
    this.selectedId = record?.id;
    for (const line of this.lines.querySelectorAll('[aria-current]')) line.ariaCurrent = null;
    const line = record && this.lineOf(record);
    if (line) line.ariaCurrent = 'true';
  }

  private writeIndex(groups: Map<string, T>): void {
    const letters = new Map<string, T>();
    for (const [heading, record] of groups) {
      const letter = folded(heading).charAt(0).toUpperCase();
      if (!letters.has(letter)) letters.set(letter, record);
    }
    this.index.replaceChildren(
      ...[...letters].map(([letter, first]) => element('span', '', { 'data-first': first.id }, letter)),
    );
  }

  private jump(target: Element | null): void {
    const first = target?.closest<HTMLElement>('[data-first]')?.dataset.first;
    const record = this.view.records.find(({ id }) => String(id) === first);
    const line = record && this.lineOf(record);
    (line?.previousElementSibling ?? line)?.scrollIntoView({ block: 'start' });
  }
}

export const list = <T extends Record>(options: ListOptions<T>): List<T> => new List(options);
