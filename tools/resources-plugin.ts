import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

/** Puts the pictures into the built app under the names by which records know them, such as resources/icons/x.png. */
export function resourcesPlugin(): Plugin {
  return {
    name: 'resources',
    apply: 'build',
    generateBundle() {
      for (const entry of readdirSync('resources', { recursive: true, withFileTypes: true })) {
        if (!entry.isFile()) continue;
        const path = join(entry.parentPath, entry.name);
        this.emitFile({ type: 'asset', fileName: path.replaceAll('\\', '/'), source: readFileSync(path) });
      }
    },
  };
}
