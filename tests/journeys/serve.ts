import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, preview } from 'vite';
import type { TestProject } from 'vitest/node';
import { findBrowser, installBrowser } from '../../tools/install.js';

const ANY_FREE_PORT = 0;

declare module 'vitest' {
  interface ProvidedContext {
    /** Address of the built app, with a slash at the end. */
    address: string;
    /** Folder that holds it. */
    built: string;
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
    preview: { port: ANY_FREE_PORT, host: 'localhost', allowedHosts: true },
  });
  provide('address', server.resolvedUrls?.local[0] ?? '');
  provide('built', built);
  return async () => {
    await server.close();
    await rm(built, { recursive: true });
  };
}
