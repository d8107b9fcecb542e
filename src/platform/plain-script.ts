/** A part of the app that the build made a plain script of (tools/plain-script-plugin.ts). */
export interface PlainScript {
  readonly address: string;
  /** The modules that it shares with the page. */
  readonly parts: readonly unknown[];
}

/** Fetches it once the page has nothing more urgent to fetch. A failure shows when it is run. */
export function fetchAhead({ address }: PlainScript): Promise<void> {
  return new Promise((ended) => {
    const link = Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', fetchPriority: 'low' });
    document.head.append(Object.assign(link, { href: address, onload: () => ended(), onerror: () => ended() }));
  });
}

/** Runs it, and gives what it exports. */
export function runScript<Exports>({ address, parts }: PlainScript): Promise<Exports> {
  return new Promise((ran, failed) => {
    const script = Object.assign(document.createElement('script'), { parts, app: undefined as Exports | undefined });
    const fail = () => failed(new Error(`Failed to run ${address}`));
    const onload = () => (script.app ? ran(script.app) : fail());
    document.head.append(Object.assign(script, { src: address, onload, onerror: fail }));
  });
}
