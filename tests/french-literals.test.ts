/*
 * Searches the source code for English texts that the dictionary cannot turn into French. Each
 * file outside the data is parsed once into a flat list of syntax nodes, which both tests share.
 * The first test looks at the arguments of translating calls, the second at texts in screens and
 * tables that look like words to be read.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseAst } from 'vite';
import { expect, it } from 'vitest';
import { traduct } from '../src/app/language';

/** English texts in the code that have no French. */

/** What is the same in both languages: names, abbreviations and words that French shares. */
const alike = new Set<string>([]);

interface Node {
  type: string;
  [field: string]: unknown;
}

const isNode = (value: unknown): value is Node => typeof (value as Node | null)?.type === 'string';

/**
 * The flat call puts lists of nodes, such as arguments, beside single ones; names, numbers and
 * nulls are then filtered out.
 */
const childrenOf = (node: Node): Node[] => Object.values(node).flat().filter(isNode);

const descendantsOf = (node: Node): Node[] => [node, ...childrenOf(node).flatMap(descendantsOf)];

/**
 * Gives a text only if it is fixed. A template without expressions has exactly one quasi, so the
 * first is the whole text.
 */
function textOf({ type, value, quasis, expressions }: Node): string | undefined {
  if (type === 'Literal' && typeof value === 'string') return value;
  if (type !== 'TemplateLiteral' || (expressions as Node[]).length > 0) return undefined;
  return (quasis as { value: { cooked: string } }[])[0].value.cooked;
}

const translating = new Set(['t', 'said', 'labelText', 'getTextLangue', 'getTextLangue2']);

function isTranslated({ type, callee }: Node): boolean {
  const called = callee as { name?: string; property?: { name?: string } } | undefined;
  // The property comes first, so both t('x') and app.t('x') count.
  return type === 'CallExpression' && translating.has(called?.property?.name ?? called?.name ?? '');
}

/** The texts that an expression can give: `isNew ? 'New' : 'Old'` gives both. */
function given(node: Node): string[] {
  const text = textOf(node);
  if (text !== undefined) return [text];
  const { type, consequent, alternate, left, right } = node as Record<string, Node> & { type: string };
  if (type === 'ConditionalExpression') return [consequent, alternate].flatMap(given);
  // From name || 'None' comes only 'None', because an identifier gives no text.
  return type === 'LogicalExpression' ? [left, right].flatMap(given) : [];
}

const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts') && !file.startsWith('data'))
  .map((file) => ({ file, nodes: descendantsOf(parseAst(readFileSync(join('src', file), 'utf8'), { lang: 'ts' }) as unknown as Node) }));

const isEnglishOnly = (text: string) => traduct(text, 'francais') === text && !alike.has(text);

it('have French where the code translates them', () => {
  const missing = sources.flatMap(({ file, nodes }) =>
    nodes
      .filter(isTranslated)
      .flatMap((call) => (call.arguments as Node[]).flatMap(given))
      .filter(isEnglishOnly)
      .map((text) => `${file}: ${text}`),
  );
  expect(missing).toEqual([]);
});

/**
 * Matches 'Melee' and 'Hit Points', but not 'HP' or 'id': a capital, then small letters up to the
 * end or a separator.
 */
const reads = /^[A-Z][a-z']+([ .,:?!(].*)?$/;
it('have French where screens and their tables hold them', () => {
  const missing = sources
    .filter(({ file }) => /^(view|controller|rules.leveling|rules.creation)/.test(file))
    .flatMap(({ file, nodes }) =>
      nodes
        .map(textOf)
        .filter((text) => text !== undefined)
        .filter((text) => reads.test(text) && isEnglishOnly(text))
        .map((text) => `${file}: ${text}`),
    );
  expect([...new Set(missing)]).toEqual([]);
});
