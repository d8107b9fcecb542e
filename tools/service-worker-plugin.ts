/*
 * Builds the service worker as a second entry beside the page and, once the output is on disk,
 * digests the written files. The list of digests, and a version that is itself the digest of that
 * list, go in front of the worker's code as the constant BUILD. A changed file thus changes the
 * version.
 */
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import type { Plugin } from 'vite';

const SERVICE_WORKER = 'service-worker.js';

/** Tells the built service worker which files to keep, each with a digest that it checks them by. */
export function serviceWorkerPlugin(): Plugin {
  return {
    name: 'service-worker',
    apply: 'build',
    config: () => ({
      build: {
        rolldownOptions: {
          input: { index: 'index.html', 'service-worker': 'src/platform/service-worker.ts' },
          output: {
            // No hash here: the steps after the build find the worker by this exact name.
            entryFileNames: ({ name }) => (name === 'service-worker' ? SERVICE_WORKER : 'assets/[name]-[hash].js'),
          },
        },
      },
    }),
    writeBundle: {
      order: 'post',
      sequential: true,
      handler({ dir = 'dist' }) {
        const path = join(dir, SERVICE_WORKER);
        const files = digestsOf(dir);
        const build = { version: digest(JSON.stringify(files)), files };
        writeFileSync(path, `const BUILD = ${JSON.stringify(build)};\n${readFileSync(path, 'utf8')}`);
      },
    },
  };
}

function digestsOf(directory: string): Record<string, string> {
  // The worker is left out because it is to hold this list, and writing the list changes it.
  // Sorting keeps the version independent of the order in which folders are read.
  const files = readdirSync(directory, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && entry.name !== SERVICE_WORKER)
    .map((entry) => join(entry.parentPath, entry.name))
    .sort();
  return Object.fromEntries(
    files.map((file) => [relative(directory, file).replaceAll('\\', '/'), digest(readFileSync(file))]),
  );
}

/** The beginning of the SHA-256 digest. */
export function digest(contents: string | Buffer): string {
  return createHash('sha256').update(contents).digest('hex').slice(0, 16);
}
