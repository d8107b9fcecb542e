/**
 * The ids that the code names: in constants, lists, ranges, keys of rows and codes of spell-like abilities.
 *
 * A number tells its kind by its company: the ids of one list are of one kind, and a name or a call around it can say
 * which. Without either, every number of four digits or more is an id; an amount is written `15_000`.
 *
 * Two comments say what the code cannot:
 *   // Run: 7120-7158      beside an id that anything but a size is added to: the ids that can come of it
 *   // Untold: 7491 7492   in a file that names them: nothing tells what these ids are, so they have no record
 */

import { type ESTree, parseSync, Visitor } from 'vite';
import { range } from '../../src/text/sequences';
import { hasRecord, type Kind, type Mention } from './mention';

const SMALLEST_PLAIN_ID = 1000;
/** Natural weapons have an item for each of the nine sizes. */
const isSize = /^size|typ_taille/;
const kinds = ['power', 'item', 'creature'] as const;

/** What says the kind of the ids in a constant, in its declaration or where it is used. */
const signs: Readonly<Record<(typeof kinds)[number], (name: string) => RegExp>> = {
  power: (name) => new RegExp(`\\b(has|owns|chose|switchedOn|hasFeat|timesOwned|variable|usesSpent)\\(${name}\\)`),
  item: (name) => new RegExp(`\\bisItem\\(${name}\\)|\\bitem: ${name}\\b`),
  creature: (name) => new RegExp(`\\bcreature\\??\\.id [=!]== ${name}\\b|const (?=\\w*creature)${name}\\b`, 'i'),
};

/** "7120-7158 7160" */
function idsOf(runs: string): number[] {
  return runs.split(' ').flatMap((run) => {
    const [first, last = first] = run.split('-').map(Number);
    return range(first, last);
  });
}

/** Elsewhere an id is that of a power. */
const namesThings = /item|attack|creature|forms|skills/;

/** The catalogue that holds most of the ids. */
function likeliestKind(path: string, ids: readonly number[]): Kind {
  if (!namesThings.test(path)) return 'power';
  const held = (kind: Kind) => ids.filter((id) => hasRecord({ kind, id })).length;
  return kinds.reduce((best, kind) => (held(kind) > held(best) ? kind : best));
}

export interface SourceFindings {
  mentions: Mention[];
  /** Ids marked as untold, whether they are named or not. */
  untold: number[];
  /** The places where something is added to an id and no comment gives the run. */
  openRuns: string[];
}

export function readSource(path: string, source: string): SourceFindings {
  const { program, comments } = parseSync(path, source);
  const lineOf = ({ start }: ESTree.Span) => source.slice(0, start).split('\n').length;
  const marked = (word: string) =>
    comments.flatMap((comment) => {
      const runs = comment.value.match(`\\b${word}: (\\d[\\d -]*\\d)`)?.[1];
      return runs ? [{ comment, ids: idsOf(runs) }] : [];
    });
  const untold = marked('Untold').flatMap(({ ids }) => ids);
  const runs = marked('Run');
  const constants = new Map([...source.matchAll(/^const (\w+) = (\d+);/gm)].map(([, name, id]) => [name, Number(id)]));
  const findings: SourceFindings = { mentions: [], untold, openRuns: [] };

  /** Literals that were counted with their company. */
  const counted = new Set<unknown>();
  const mention = (node: ESTree.Span, ids: readonly number[], kind = likeliestKind(path, ids)) => {
    const place = `${path}:${lineOf(node)}`;
    findings.mentions.push(...ids.map((id) => ({ kind, id, place, isUntold: untold.includes(id) })));
  };
  const idIn = (node: ESTree.Node | null): number => {
    if (node?.type === 'Identifier') return constants.get(node.name) ?? 0;
    return node?.type === 'Literal' && /^\d+$/.test(node.raw ?? '') ? Number(node.value) : 0;
  };
  const mentionTogether = (nodes: readonly (ESTree.Node | null)[], kind?: Kind) => {
    const literals = nodes.filter(
      (node): node is ESTree.Node =>
        node?.type === 'Literal' && !counted.has(node) && idIn(node) >= (kind ? 1 : SMALLEST_PLAIN_ID),
    );
    const ofAll = kind ?? likeliestKind(path, literals.map(idIn));
    for (const literal of literals) {
      counted.add(literal);
      mention(literal, [idIn(literal)], ofAll);
    }
  };

  new Visitor({
    VariableDeclarator({ id, init }) {
      if (id.type !== 'Identifier' || !(idIn(init) || init?.type === 'ArrayExpression')) return;
      // What a run is counted from need not be one of its ids.
      if (new RegExp(`\\b${id.name} \\+`).test(source)) counted.add(init);
      const kind = kinds.find((kind) => signs[kind](id.name).test(source));
      if (kind) mentionTogether(init?.type === 'ArrayExpression' ? init.elements : [init], kind);
    },
    // A pair is more often a row than a list.
    ArrayExpression: ({ elements }) => elements.length > 2 && mentionTogether(elements),
    ObjectExpression: ({ properties }) => mentionTogether(properties.map((row) => ('key' in row ? row.key : null))),
    CallExpression(call) {
      const [first, last] = call.arguments.map(idIn);
      const isRange = call.callee.type === 'Identifier' && call.callee.name === 'range';
      if (!isRange || first < SMALLEST_PLAIN_ID || !last) return;
      for (const end of call.arguments) counted.add(end);
      mention(call, range(first, last));
    },
    BinaryExpression(sum) {
      if (sum.operator !== '+' || idIn(sum.left) < SMALLEST_PLAIN_ID) return;
      counted.add(sum.left);
      const added = source.slice(sum.right.start, sum.right.end);
      if (isSize.test(added))
        return mention(
          sum,
          range(1, 9).map((size) => idIn(sum.left) + size),
          'item',
        );
      const isGiven = runs.some(({ comment }) => [0, 1].includes(lineOf(sum) - lineOf(comment)));
      if (!isGiven) findings.openRuns.push(`${path}:${lineOf(sum)}`);
    },
    Literal(literal) {
      if (typeof literal.value !== 'string') return mentionTogether([literal]);
      const listed = literal.value.match(/(?<![\d.])\d{4,}(?=(?:[dmn][\w/]*|o)?,(?! ))/g);
      if (listed) mention(literal, listed.map(Number));
    },
  }).visit(program);
  for (const { comment, ids } of runs) mention(comment, ids);
  return findings;
}
