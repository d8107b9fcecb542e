/** Lets the built app start with no network, and tells when a newer build of it is ready. */

const newVersionCallbacks: (() => void)[] = [];
let newVersion: ServiceWorker | undefined;

/** Where the browser does not allow it, as without HTTPS, and in the development server, the app needs its network. */
export async function installForOffline(): Promise<void> {
  if (!import.meta.env.PROD || !('serviceWorker' in navigator)) return;
  const registration = await navigator.serviceWorker.register('./service-worker.js').catch(() => undefined);
  if (!registration) return;
  watch(registration.waiting);
  registration.addEventListener('updatefound', () => watch(registration.installing));
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible') registration.update().catch(() => undefined);
  });
}

/** Calls back once a newer build has been fetched and can take this one's place. */
export function onNewVersion(callback: () => void): void {
  newVersionCallbacks.push(callback);
  if (newVersion) callback();
}

/** Starts the app again, with the newer build if there is one. */
export function reload(): void {
  if (newVersion?.state !== 'installed') {
    location.reload();
    return;
  }
  navigator.serviceWorker.addEventListener('controllerchange', () => location.reload(), { once: true });
  newVersion.postMessage('take over');
}

function watch(worker: ServiceWorker | null): void {
  const isReady = () => {
    // The first build ever installed takes no other's place.
    if (worker?.state !== 'installed' || !navigator.serviceWorker.controller) return;
    newVersion = worker;
    for (const callback of newVersionCallbacks) callback();
  };
  worker?.addEventListener('statechange', isReady);
  isReady();
}
