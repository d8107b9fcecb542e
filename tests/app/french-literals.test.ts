/*
 * Reads the program's own sources as syntax trees and searches them for English texts that would
 * reach a French reader untranslated. The trees are built once on loading, and the three tests
 * filter the same nodes in different ways: by translation call, by the look of a text in screen
 * files, and by the options handed to controls. Each test gathers its finds as `file: text` and
 * expects none, so a failure names the texts to deal with.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseAst } from 'vite';
import { expect, it } from 'vitest';
import { traduct } from '../../src/app/language';

/** Texts in the code have French. What both languages write alike stands here. */
const alike = new Set([
  ...`Action Activation Adjacent Animal Base Bonus Chaos Charges Code Colossal Combat Confirmation Confusion
    Constitution Dex Discipline Distance Eidolon Fortification Hallucination Identification Inquisition Intelligence Message
    Normal Note Notes Option Options Poisons Portrait Potions Prestige Race Racial Rd Ref Round Rounds Secret
    Social Superstition Temp. Total Traits Type Variable Variables constant max min`.split(/\s+/),
  ...['Bonus (+2)', 'Charges (max)', 'Normal ', 'Standard (4d6)', 'Variable #2'],
  // Names, and what tells the language itself
  ...['English', 'Français', 'Open Game License', 'Jaime', 'Graal', 'Kingmaker', 'francais'],
  'Which language do you want to use?/Quelle langue voulez-vous utiliser ?',
]);

/** Parts of longer texts, and French words in records and item ids. */
const notShownAlone = new Set([
  ...['Giantslayer', "Hell's Rebels", 'Legend', 'Edition', 'Creation', 'Connaissances (', 'Skill Focus [Knowledge ('],
  ...`Familier Objet Domaine Verts Blanche Tete Front Yeux Epaules Torse Corps Armure Taille Selle Bras Mains Pieds
    Sabots Arme Bouclier Autre Hw Uw`.split(/\s+/),
]);

interface Node {
  type: string;
  [field: string]: unknown;
}

/**
 * Syntax trees hold null where an optional part is absent, hence the `?.`; plain strings and
 * numbers have no `type` and drop out too.
 */
const isNode = (value: unknown): value is Node => typeof (value as Node | null)?.type === 'string';

/** All of a tree but errors that are thrown: nobody reads those. */
const nodesOf = (node: Node): Node[] =>
  node.type === 'ThrowStatement' ? [] : [node, ...Object.values(node).flat().filter(isNode).flatMap(nodesOf)];

/**
 * Paths are relative to the working directory, so the tests must run from the project root. The
 * names kept in `file` are relative to `src`, which the path pattern for screens further down
 * relies on.
 */
const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts') && !file.startsWith('data'))
  .map((file) => {
    const tree = parseAst(readFileSync(join('src', file), 'utf8'), { lang: 'ts' });
    return { file, nodes: nodesOf(tree as unknown as Node) };
  });

/**
 * A template with n placeholders has n + 1 fixed parts. One part therefore means a text without
 * placeholders, and only such a template counts as a known text.
 */
function textOf({ type, value, quasis }: Node): string | undefined {
  if (type === 'Literal' && typeof value === 'string') return value;
  const parts = type === 'TemplateLiteral' ? (quasis as { value: { cooked: string } }[]) : [];
  return parts.length === 1 ? parts[0].value.cooked : undefined;
}

/** The texts that an expression can give: `isNew ? 'New' : 'Old'` gives both. */
function textsOf(node: Node): string[] {
  // A literal ends the search. Otherwise the branches are followed, nested ones too, so `name ||
  // 'None'` gives 'None', while a plain variable or a call gives nothing.
  const text = textOf(node);
  if (text !== undefined) return [text];
  if (node.type === 'ConditionalExpression') return [node.consequent, node.alternate].filter(isNode).flatMap(textsOf);
  return node.type === 'LogicalExpression' ? [node.left, node.right].filter(isNode).flatMap(textsOf) : [];
}

/**
 * The property name is tried before the bare name, so both `language.t('Fire')` and `t('Fire')`
 * count as calls of `t`.
 */
function calls(functions: string): (node: Node) => boolean {
  const names = functions.split(' ');
  return ({ type, callee }) => {
    const called = callee as { name?: string; property?: { name?: string } } | undefined;
    return type === 'CallExpression' && names.includes(called?.property?.name ?? called?.name ?? '');
  };
}

const isTranslation = calls('t said labelText getTextLangue getTextLangue2');

/**
 * A text that `traduct` hands back unchanged is taken to have no French. A word that is spelled
 * the same in both languages would be reported as well, unless it stands in `alike`.
 */
const hasNoFrench = (text: string) => text !== '' && !alike.has(text) && traduct(text, 'francais') === text;

it('stand in the French lists where they are translated', () => {
  const missing = sources.flatMap(({ file, nodes }) => {
    // All arguments are looked at, not just the first. A language name written as a literal is
    // checked too, and 'francais' passes because it stands in `alike`.
    const texts = nodes.filter(isTranslation).flatMap((call) => (call.arguments as Node[]).flatMap(textsOf));
    return texts.filter(hasNoFrench).map((text) => `${file}: ${text}`);
  });
  expect(missing).toEqual([]);
});

/**
 * Accepts a text whose first word is a capital followed by small letters, and rejects one made up
 * wholly of three-letter words of that kind. 'Hit points' is wording; 'Str Dex', 'AC' and
 * 'deg_let' are not.
 */
const isWording = (text: string) => /^[A-Z][a-z']+($|[ .,:?!(])/.test(text) && !/^([A-Z][a-z]{2}( |$))+$/.test(text);

it('stand in the French lists where screens and their tables hold them', () => {
  // The dot after `rules` matches the path separator, be it a slash or a backslash.
  const ofScreens = sources.filter(({ file }) => /^(view|controller|rules.(creation|leveling|play))/.test(file));
  const missing = ofScreens.flatMap(({ file, nodes }) => {
    // Here a text counts wherever it stands in the code, even in a comparison or as part of a
    // longer text. Those that are no complete screen text are let through by `notShownAlone`.
    const texts = nodes.map(textOf).filter((text) => text !== undefined && isWording(text) && hasNoFrench(text));
    return texts.filter((text) => !notShownAlone.has(text as string)).map((text) => `${file}: ${text}`);
  });
  expect(missing).toEqual([]);
});

const isControl = calls(
  'button checkbox fieldset label list numberField radio searchField select slider spinner textArea textField toggle toolbar',
);
const shownFields = ['label', 'title', 'text', 'placeholder', 'empty', 'instructions'];

it('are translated where a control shows them', () => {
  const plain = sources.flatMap(({ file, nodes }) => {
    // Only options written out as an object in the first argument can be examined; a variable in
    // that place has no `properties` and adds nothing.
    const options = nodes
      .filter(isControl)
      .flatMap((call) => (call.arguments as Node[])[0]?.properties ?? []) as Node[];
    const shown = options.filter(({ key }) => shownFields.includes((key as { name?: string } | undefined)?.name ?? ''));
    // `textOf` gives a text only if the option is a bare literal. A value wrapped in a translation
    // call yields undefined and passes, so this test finds a missing call even where the French
    // text exists.
    const texts = shown.map(({ value }) => textOf(value as Node)).filter((text) => text !== undefined);
    return texts.filter((text) => isWording(text) && !alike.has(text)).map((text) => `${file}: ${text}`);
  });
  expect(plain).toEqual([]);
});
