import { HtmlPanel, type HtmlPanelOptions } from './content';
import type { List } from './list';

type Row = { id: string | number };
type Rows = Pick<List<Row>, 'element' | 'rows'>;

interface Told {
  html: string;
  list?: Rows;
  row?: Row;
}

function isInSight({ list, row }: Told): boolean {
  if (!list) return true;
  const isListed = !row || list.rows.records.some(({ id }) => id === row.id);
  return isListed && list.element.getClientRects().length > 0;
}

/** What is said about the rows of some lists. It shows the latest text whose row is still there to be seen. */
export class Description extends HtmlPanel {
  /** One for each list, the latest last. */
  private told: Told[] = [];
  private shown = '';

  constructor(options: HtmlPanelOptions) {
    super(options);
    this.element.dataset.bound = '';
    this.element.role = 'status';
  }

  /** Without a row the text is about the whole list. Without a list it stands until the next one comes. */
  tell(html: string, list?: Rows, row?: Row): void {
    this.told = [...this.told.filter((other) => other.list && other.list !== list), { html, list, row }];
    // The same words are said again.
    this.shown = '';
    this.follow();
  }

  clear(): void {
    this.told = [];
    this.follow();
  }

  override follow(): void {
    const html = this.told.findLast(isInSight)?.html ?? '';
    if (html === this.shown) return;
    this.shown = html;
    this.html = html;
    this.element.scrollTop = 0;
  }
}

export const description = (options: HtmlPanelOptions): Description => new Description(options);
