/**
 * Lets the tests import the rules and all below them as compiled modules, which Node runs itself. Vitest would translate
 * over a thousand files one by one, and turn every use of an import into a call. In watch mode it still does, since it
 * must see them change.
 */

import { mkdtempSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { build, normalizePath } from 'vite';
import type { Plugin } from 'vitest/config';
import { sourcePaths } from './sources.ts';

/** Gives each file with the path of its module. */
async function compile(): Promise<Map<string, string>> {
  // Vitest leaves what stands in node_modules to Node.
  const outDir = mkdtempSync(resolve('node_modules', '.tests-'));
  process.once('exit', () => rmSync(outDir, { recursive: true, force: true }));
  const input = sourcePaths(/^(platform|text|model|data|store|app|rules)\//);
  const output = { preserveModules: true, preserveModulesRoot: '.' };
  await build({
    configFile: false,
    logLevel: 'error',
    build: { ssr: true, outDir, sourcemap: true, rolldownOptions: { input, output, treeshake: false } },
  });
  const moduleOf = (file: string) => join(outDir, file.replace(/\.ts$/, '.js'));
  return new Map(input.map((file) => [normalizePath(resolve(file)), normalizePath(moduleOf(file))]));
}

export function compiledAppPlugin(): Plugin {
  let isWanted = false;
  let compiled: Promise<Map<string, string>> | undefined;
  return {
    name: 'compiled-app',
    enforce: 'pre',
    configureVitest({ vitest }) {
      isWanted = !vitest.config.watch;
    },
    async resolveId(imported, importer) {
      if (!isWanted) return undefined;
      compiled ??= compile();
      const [modules, file] = await Promise.all([compiled, this.resolve(imported, importer)]);
      return (file && modules.get(file.id)) ?? file;
    },
  };
}
