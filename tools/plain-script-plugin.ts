/**
 * Makes a plain script of a module that the page imports when it is needed. Browsers keep the compiled code of a script
 * that they have run before; a module that was fetched in the background Chromium compiles anew at each start.
 */

import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { build, type Plugin, version } from 'vite';

/** The module's `import()` then gives a `PlainScript` (src/platform/plain-script.ts). */
export function plainScriptPlugin(chunkName: string): Plugin {
  const made = createHash('sha256')
    .update(version)
    .update(readFileSync(fileURLToPath(import.meta.url)))
    .digest('hex');
  const isScript = (file: string) => file.startsWith(`assets/${chunkName}-`) && file.endsWith('.js');
  return {
    name: 'plain-script',
    apply: 'build',
    // Whoever runs the script fetches it. Fetched as a module, it would be read twice.
    config: () => ({
      build: { modulePreload: { resolveDependencies: (_, files) => files.filter((file) => !isScript(file)) } },
    }),
    // A file is named after what it held before this plugin changed it.
    augmentChunkHash: () => made,
    generateBundle: {
      order: 'post',
      async handler(_, bundle) {
        const chunks = Object.values(bundle).filter((file) => file.type === 'chunk');
        const script = chunks.find(({ fileName }) => isScript(fileName));
        if (!script) return;
        const address = script.fileName.replace('assets/', './');
        const { code, parts } = await plainScript(script.code);
        const imports = parts.map((part) => `import(${JSON.stringify(part)})`);
        const found = `Promise.all([${imports}]).then(parts=>({address:new URL("${address}",import.meta.url).href,parts}))`;
        for (const chunk of chunks) {
          for (const quote of '"\'`')
            chunk.code = chunk.code.replace(`import(${quote}${address}${quote})`, () => found);
        }
        script.code = code;
      },
    },
  };
}

const entry = `import * as app from 'module'; document.currentScript.app = app;`;

/** The code of a module as a plain script, and the modules that it expects as its `parts`. */
async function plainScript(module: string): Promise<{ code: string; parts: string[] }> {
  const sources: Readonly<Record<string, string>> = { entry, module };
  const parts: string[] = [];
  const built = await build({
    configFile: false,
    logLevel: 'error',
    plugins: [
      {
        name: 'finished-chunk',
        enforce: 'pre',
        resolveId(id) {
          if (id in sources) return id;
          if (!parts.includes(id)) parts.push(id);
          return { id, external: true };
        },
        load: (id) => sources[id],
      },
    ],
    build: {
      write: false,
      target: 'esnext',
      modulePreload: false,
      rolldownOptions: {
        input: 'entry',
        checks: { bundlerTimings: false },
        output: {
          charset: 'ascii',
          format: 'iife',
          // As modules are.
          strict: true,
          globals: (id) => `document.currentScript.parts[${parts.indexOf(id)}]`,
        },
      },
    },
  });
  if (!('output' in built)) throw new Error('Only a watcher builds more than once');
  return { code: built.output[0].code, parts };
}
