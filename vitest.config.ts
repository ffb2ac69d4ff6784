import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    // The default place is shared by all worktrees of a clone, whose runs then take files from each other.
    fsModuleCache: false,
    maxWorkers: 4,
    testTimeout: 60_000, // longer than any wait inside a test: see src/testing/setup.ts
    // Without frames: see src/testing/browser-gaps.ts.
    fakeTimers: {
      toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date', 'performance'],
    },
  },
});
