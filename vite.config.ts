import { defineConfig } from 'vitest/config';
import { contentSecurityPolicy, contentSecurityPolicyPlugin } from './tools/content-security-policy.ts';
import { resourcesPlugin } from './tools/resources-plugin.ts';
import { serviceWorkerPlugin } from './tools/service-worker-plugin.ts';

export default defineConfig({
  // Addresses relative to the page: the built files work in any folder of any host.
  base: './',
  publicDir: false,
  plugins: [contentSecurityPolicyPlugin(), resourcesPlugin(), serviceWorkerPlugin()],
  build: {
    target: 'es2023',
    assetsInlineLimit: 0,
    // The catalogues are one file, which every start needs: less than a megabyte once it is compressed.
    chunkSizeWarningLimit: 3000,
    rolldownOptions: { checks: { bundlerTimings: false } },
  },
  worker: { format: 'es' },
  preview: { headers: { 'Content-Security-Policy': contentSecurityPolicy } },
  test: {
    include: ['tests/**/*.test.ts'],
    // The catalogues are read once a worker, not once a file.
    isolate: false,
    setupFiles: 'tests/setup.ts',
    unstubGlobals: true,
    restoreMocks: true,
    testTimeout: 60_000,
    hookTimeout: 60_000,
  },
});
