/** Holds the names that comments give to ids in the tables of rules against the records of these ids. */

import { type ESTree, parseSync, Visitor } from 'vite';
import { catalogues } from './mention';

/** Below it, a key without a name may be a level or a size. */
const SMALLEST_PLAIN_ID = 1000;

/** What rows of rules are for. */
const kinds = ['power', 'armour', 'archetype', 'creature'] as const;

const recordNames = (id: number) =>
  kinds.flatMap((kind) => catalogues[kind].getById(id)?.nom_EN.replaceAll('&apos;', "'") ?? []);

/** "Wolf: a keen nose" names "Animal Focus [Wolf]", and "Augment, while it lasts" names "Augment [Effect]". */
function names(comment: string, name: string): boolean {
  const [withoutNote] = comment.split(/[:,(]/);
  return comment.startsWith(name.replace(/ \[.*/, '')) || name.includes(withoutNote);
}

export function wrongNames(path: string, source: string): string[] {
  const { program, comments } = parseSync(path, source);
  const lines = source.split('\n');
  const lineOf = (place: number) => source.slice(0, place).split('\n').length;
  const commentOn = new Map(comments.map(({ start, value }) => [lineOf(start), value.trim()]));
  const found: string[] = [];

  function compare(id: ESTree.Node, commentsOfRow: (string | undefined)[]): void {
    if (id.type !== 'Literal' || typeof id.value !== 'number') return;
    const comment = commentsOfRow.find((text) => text !== undefined);
    const place = `${path}:${lineOf(id.start)}`;
    if (comment === undefined) {
      if (id.value >= SMALLEST_PLAIN_ID) found.push(`${place} does not name ${id.value}`);
    } else if (!comment.startsWith('Untold: ')) {
      const recorded = recordNames(id.value);
      if (recorded.some((name) => names(comment, name))) return;
      found.push(`${place} names ${id.value} "${comment}", but its record "${recorded.join('" or "')}"`);
    }
  }

  new Visitor({
    ObjectExpression({ properties }) {
      const rows = properties.filter((row) => row.type === 'Property');
      for (const row of rows) {
        const line = lineOf(row.start);
        const isAbove = lines[line - 2]?.trimStart().startsWith('//');
        const above = isAbove ? commentOn.get(line - 1) : undefined;
        const isAlone = rows.every((other) => other === row || lineOf(other.start) !== line);
        if (isAlone) compare(row.key, [commentOn.get(line), commentOn.get(lineOf(row.end)), above]);
      }
    },
    ArrayExpression({ elements }) {
      for (const id of elements) {
        if (id?.type !== 'Literal') continue;
        const line = lineOf(id.start);
        const comment = commentOn.get(line);
        if (comment && lines[line - 1].trimStart().startsWith(`${id.raw}, //`)) compare(id, [comment]);
      }
    },
  }).visit(program);
  return found;
}
