import { defineConfig } from 'vitest/config';
import { patience } from './tests/patience.ts';

/** Journeys: the built app in the real browser. */
export default defineConfig({
  test: {
    include: ['tests/**/*.journey.ts'],
    globalSetup: 'tests/journeys/serve.ts',
    setupFiles: 'tests/journeys/each-file.ts',
    // A worker's browser keeps several cores busy.
    maxWorkers: '40%',
    // The browser's driver is read once a worker, not once a file.
    isolate: false,
    expect: { poll: { timeout: patience.step } },
    testTimeout: patience.test,
    hookTimeout: patience.test,
  },
});
