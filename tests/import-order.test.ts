import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { expect, it } from 'vitest';

/** The folders of src/, lowest first. A folder imports only from those before it. */
const folders = [
  ...['platform', 'text', 'model', 'data', 'store', 'app'],
  // Who is computed, and what every rule may ask
  ...['rules', 'rules/levels', 'rules/texts', 'rules/tables', 'rules/forms', 'rules/slots'],
  // The subjects
  ...['rules/items', 'rules/skills', 'rules/powers', 'rules/spells', 'rules/creatures', 'rules/stats'],
  ...['rules/attacks', 'rules/prerequisites'],
  // Rows by id
  ...['rules/bonuses', 'rules/variables', 'rules/information', 'rules/situational'],
  // The page and the run
  ...['rules/sheet', 'rules/recalculation'],
  // What the player does
  ...['rules/leveling', 'rules/creation', 'rules/play', 'rules/attack-roller'],
  ...['rules/index', 'view', 'controller', 'main'],
];

const modules = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts'))
  .map((file) => file.replaceAll('\\', '/').slice(0, -'.ts'.length));

/** The entry of the list that a module belongs to. Each folder of the rules has one of its own. */
function folderOf(module: string): string {
  const [top, ...rest] = module.split('/');
  return top === 'rules' && (rest.length > 1 || rest[0] === 'index') ? `${top}/${rest[0]}` : top;
}

const anyImport = /(?:from |import |import\()'(\.[^']*)'/g;
/** Neither `import type` nor `import()`. */
const loadedAtOnce = /^(?:import|export) (?!type )(?:[^;']* from )?'(\.[^']*)'/gm;

function importsOf(module: string, kind = anyImport): string[] {
  const paths = readFileSync(`src/${module}.ts`, 'utf8').matchAll(kind);
  return [...paths]
    .map(([, path]) => posix.join(posix.dirname(module), path))
    .map((target) => (modules.includes(`${target}/index`) && !modules.includes(target) ? `${target}/index` : target));
}

it('every folder has its place in the order', () => {
  expect([...new Set(modules.map(folderOf))].toSorted()).toEqual(folders.toSorted());
});

it('a folder imports only from those before it', () => {
  const place = (module: string) => folders.indexOf(folderOf(module));
  const upward = modules.flatMap((module) =>
    importsOf(module)
      .filter((target) => place(target) > place(module))
      .map((target) => `${module} imports ${target}`),
  );
  expect(upward).toEqual([]);
});

it('the list of characters and a stored sheet are shown without catalogues, and with no rules but those of their layout', () => {
  const loaded = new Set(['main', 'controller/launch']);
  for (const module of loaded) {
    for (const target of importsOf(module, loadedAtOnce)) if (modules.includes(target)) loaded.add(target);
  }
  expect([...loaded].filter((module) => /^(data|rules|view)\//.test(module)).toSorted()).toEqual([
    'data/experience',
    'data/french/app-messages',
    'data/french/texts',
    'rules/levels/experience',
    'rules/sheet/layout',
    'rules/sheet/portrait',
    'rules/sheet/sizes',
    'rules/sheet/typesetting',
    'view/home',
    'view/parts/wide',
    'view/viewer',
    'view/viewer/keep-place',
    'view/viewer/pages',
    'view/viewer/play-switches',
    'view/viewer/scroll-places',
    'view/viewer/summary',
  ]);
});
