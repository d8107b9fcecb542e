import { defineConfig } from 'vitest/config';
import { patience } from './tests/patience.ts';

/** Journeys: the built app in the real browser. */
export default defineConfig({
  test: {
    include: ['tests/**/*.journey.ts'],
    globalSetup: 'tests/journeys/serve.ts',
    setupFiles: 'tests/journeys/one-core.ts',
    // Each further worker starts a browser, and compiles the app in it again.
    maxWorkers: '40%',
    // The browser and its driver start once a worker, not once a file.
    isolate: false,
    expect: { poll: { timeout: patience.step } },
    testTimeout: patience.test,
    hookTimeout: patience.test,
  },
});
