/**
 * Keeps a copy of every file of the built app, so that it starts with no network. A new build is fetched in the
 * background, only what differs, and takes the old one's place when all of it is there. While a host or a cache before
 * it still hands out an old file, the new build is not installed, and the browser tries again later.
 */

/** The build writes this in front of the script: its version, and the path and digest of each of its files. */
declare const BUILD: { readonly version: string; readonly files: Readonly<Record<string, string>> };
declare const self: ServiceWorkerGlobalScope;

const SIMULTANEOUS = 8;
const { scope } = self.registration;
const cacheNames = `app ${scope} `;
const cacheName = cacheNames + BUILD.version;

self.addEventListener('install', (event) => event.waitUntil(keepFiles()));
self.addEventListener('activate', (event) => event.waitUntil(takeOver()));
self.addEventListener('message', ({ data }) => {
  if (data === 'take over') self.skipWaiting();
});
self.addEventListener('fetch', (event) => {
  const [address] = event.request.url.split(/[?#]/);
  if (!address.startsWith(scope)) return;
  const file = decodeURI(address.slice(scope.length)) || 'index.html';
  if (Object.hasOwn(BUILD.files, file)) event.respondWith(kept(file, event.request));
});

async function keepFiles(): Promise<void> {
  const cache = await caches.open(cacheName);
  const left = Object.keys(BUILD.files).values();
  const keepNext = async () => {
    for (const file of left) await cache.put(keyOf(file), (await keptBefore(file)) ?? (await fetched(file)));
  };
  await Promise.all(Array.from({ length: SIMULTANEOUS }, keepNext));
}

async function keptBefore(file: string): Promise<Response | undefined> {
  const response = await caches.match(keyOf(file));
  return response && (await isWhole(file, response)) ? response : undefined;
}

async function fetched(file: string): Promise<Response> {
  // Some hosts redirect index.html to its folder, and browsers open no page from a redirected answer.
  const address = scope + (file === 'index.html' ? '' : encodeURI(file));
  const response = await fetch(address, { cache: 'no-cache' });
  if (!response.ok) throw new Error(`${address}: ${response.status}`);
  if (!(await isWhole(file, response))) throw new Error(`${address} is not the file of this build`);
  return response;
}

async function isWhole(file: string, response: Response): Promise<boolean> {
  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', await response.clone().arrayBuffer()));
  const digits = Array.from(digest, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return digits.startsWith(BUILD.files[file]);
}

async function takeOver(): Promise<void> {
  const old = (await caches.keys()).filter((name) => name.startsWith(cacheNames) && name !== cacheName);
  await Promise.all(old.map((name) => caches.delete(name)));
  await self.clients.claim();
}

async function kept(file: string, request: Request): Promise<Response> {
  const cache = await caches.open(cacheName);
  return (await cache.match(keyOf(file))) ?? fetch(request);
}

function keyOf(file: string): string {
  return `${scope}${encodeURI(file)}?${BUILD.files[file]}`;
}

export {};
