import { defineConfig } from 'vitest/config';

/** Journeys: the built app in the real browser. */
export default defineConfig({
  test: {
    include: ['tests/**/*.journey.ts'],
    globalSetup: 'tests/journeys/serve.ts',
    testTimeout: 60_000,
    hookTimeout: 60_000,
  },
});
