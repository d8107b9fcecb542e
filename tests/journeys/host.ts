import { cp, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { extname, join } from 'node:path';
import { inject, onTestFinished } from 'vitest';

const TYPES: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript', '.css': 'text/css' };

/**
 * A host that serves a copy of the built app from one of its folders, where a test may put a newer build. The platform's
 * test page stands beside the app's own page, so that it finds the same service worker.
 */
export async function openHost() {
  const folder = await mkdtemp(join(tmpdir(), 'host-'));
  await cp(inject('built'), folder, { recursive: true });
  const testPage = await readFile(join(folder, 'tests/journeys/pages/platform.html'), 'utf8');
  await writeFile(join(folder, 'platform.html'), testPage.replaceAll('../../../', './'));
  const server = createServer(async ({ url = '' }, response) => {
    const path = decodeURI(url.split('?')[0]).replace(/^\/my sheets\//, '') || 'index.html';
    try {
      const contents = await readFile(join(folder, path));
      response.setHeader('Content-Type', TYPES[extname(path)] ?? 'application/octet-stream').end(contents);
    } catch {
      response.writeHead(404).end();
    }
  });
  await new Promise<void>((listening) => server.listen(0, 'localhost', listening));
  onTestFinished(async () => {
    server.closeAllConnections();
    server.close();
    await rm(folder, { recursive: true });
  });

  const read = (file: string) => readFile(join(folder, file), 'utf8');
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}/my%20sheets/`,
    read,
    async edit(file: string, change: (text: string) => string): Promise<void> {
      await writeFile(join(folder, file), change(await read(file)));
    },
  };
}
