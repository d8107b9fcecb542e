import { mkdtemp, rm } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { build } from 'vite';

const root = fileURLToPath(new URL('..', import.meta.url));

/** Imports a TypeScript file of this folder with all that it needs of the app, without a browser. */
export async function importTypeScript(file) {
  const outDir = await mkdtemp(join(root, 'node_modules', '.tools-'));
  try {
    const entry = join(root, 'tools', file);
    await build({ configFile: false, root, logLevel: 'error', build: { ssr: entry, outDir, minify: false } });
    return await import(pathToFileURL(join(outDir, `${basename(file, '.ts')}.js`)).href);
  } finally {
    await rm(outDir, { recursive: true });
  }
}
