import { rmSync } from 'node:fs';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, preview } from 'vite';
import type { TestProject } from 'vitest/node';
import { findBrowser, installBrowser } from '../../tools/install.js';
import type { codes } from './tour/characters';

const ANY_FREE_PORT = 0;
/** No file changes during a run. */
const fetchedOnce = { 'Cache-Control': 'max-age=86400, immutable' };

declare module 'vitest' {
  interface ProvidedContext {
    /** Address of the built app, with a slash at the end. */
    address: string;
    /** Folder that holds it. */
    built: string;
    /** The characters of the tour. */
    codes: typeof codes;
  }
}

/**
 * Builds the app, together with the pages that only journeys open, and serves it for all journeys. Each run has its own
 * folder and port, so several can go on at once.
 */
export default async function serve({ provide }: TestProject): Promise<() => Promise<void>> {
  if (!findBrowser()) installBrowser();
  // Under the test runner's own setting, the build would be one for development.
  process.env.NODE_ENV = 'production';
  const built = await mkdtemp(join(tmpdir(), 'built-app-'));
  // A run that is interrupted ends without its teardown.
  process.once('exit', () => rmSync(built, { recursive: true, force: true }));
  await build({
    logLevel: 'warn',
    build: {
      outDir: built,
      emptyOutDir: true,
      rolldownOptions: { input: { platform: 'tests/journeys/pages/platform.html', controls: 'tests/ui/demo.html' } },
    },
  });
  const server = await preview({
    build: { outDir: built },
    preview: { port: ANY_FREE_PORT, host: 'localhost', allowedHosts: true, headers: fetchedOnce },
  });
  provide('address', server.resolvedUrls?.local[0] ?? '');
  provide('built', built);
  provide('codes', await codesOfTour());
  return () => server.close();
}

/** They take all rules to make. Bundled, those are read in a fraction of the time that the test runner needs. */
async function codesOfTour(): Promise<typeof codes> {
  const outDir = await mkdtemp(join(tmpdir(), 'characters-'));
  try {
    await build({
      configFile: false,
      logLevel: 'warn',
      ssr: { noExternal: true },
      build: {
        ssr: 'tests/journeys/tour/characters.ts',
        outDir,
        emptyOutDir: true,
        rolldownOptions: {
          treeshake: false,
          checks: { bundlerTimings: false },
          output: { entryFileNames: 'characters.mjs' },
        },
      },
    });
    return (await import(pathToFileURL(join(outDir, 'characters.mjs')).href)).codes;
  } finally {
    await rm(outDir, { recursive: true });
  }
}
