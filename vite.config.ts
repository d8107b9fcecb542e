import { defineConfig } from 'vitest/config';
import { patience } from './tests/patience.ts';
import { compiledAppPlugin } from './tools/compiled-app-plugin.ts';
import { contentSecurityPolicy, contentSecurityPolicyPlugin } from './tools/content-security-policy.ts';
import { plainScriptPlugin } from './tools/plain-script-plugin.ts';
import { resourcesPlugin } from './tools/resources-plugin.ts';
import { serviceWorkerPlugin } from './tools/service-worker-plugin.ts';

export default defineConfig({
  // Addresses relative to the page: the built files work in any folder of any host.
  base: './',
  publicDir: false,
  plugins: [
    contentSecurityPolicyPlugin(),
    resourcesPlugin(),
    plainScriptPlugin('whole-app'),
    serviceWorkerPlugin(),
    compiledAppPlugin(),
  ],
  build: {
    target: 'es2023',
    assetsInlineLimit: 0,
    // Each further file costs a start more than the styles that it does not need yet.
    cssCodeSplit: false,
    // Rules, catalogues and screens are one file, which is loaded once the list of characters is shown.
    chunkSizeWarningLimit: 3500,
    // One letter that is not Latin has browsers hold and read the whole script at twice its length.
    rolldownOptions: { checks: { bundlerTimings: false }, output: { charset: 'ascii' } },
  },
  worker: { format: 'es', rolldownOptions: { checks: { bundlerTimings: false } } },
  preview: { headers: { 'Content-Security-Policy': contentSecurityPolicy } },
  test: {
    include: ['tests/**/*.test.ts'],
    // The catalogues are read once a worker, not once a file.
    isolate: false,
    // Each further worker reads and warms up the whole app again.
    maxWorkers: 1,
    // Rules make many short-lived values: with more room for them, garbage is collected less often.
    execArgv: ['--max-semi-space-size=64'],
    setupFiles: 'tests/setup.ts',
    unstubGlobals: true,
    restoreMocks: true,
    testTimeout: patience.test,
    hookTimeout: patience.test,
  },
});
