import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import { featureTexts } from './scripts/build/featureTexts.ts';
import { buildSettings, definitions } from './settings.config.ts';

/** WebKit's driver is slow, and each browser needs its own display. */
const isSlow = process.env.ENGINE === 'webkit';

const pathOf = (name: string) => fileURLToPath(new URL(name, import.meta.url));

export default defineConfig({
  plugins: [featureTexts({ everywhere: true })],
  resolve: { alias: { '@mivelo': pathOf('./src'), '@': pathOf('./src') } },
  define: definitions(buildSettings({})),
  test: {
    projects: [
      {
        extends: true,
        test: {
          name: 'unit',
          environment: 'happy-dom',
          // Gives each file a fresh DOM without starting a new Node.js process.
          pool: 'vmForks',
          environmentOptions: { happyDOM: { url: 'http://localhost:4200/' } },
          include: ['src/**/*.test.{ts,tsx}', 'sandbox/**/*.test.ts', 'scripts/**/*.test.ts'],
          setupFiles: ['./sandbox/testing/setup.ts'],
          restoreMocks: true,
          // The first test of a file includes the time to load its imports.
          testTimeout: 20_000,
          hookTimeout: 20_000,
        },
      },
      {
        extends: true,
        test: {
          name: 'journeys',
          environment: 'node',
          // Safe, because each file starts its own browser and server.
          isolate: false,
          include: ['e2e/**/*.test.ts'],
          testTimeout: isSlow ? 240_000 : 120_000,
          hookTimeout: isSlow ? 90_000 : 60_000,
          // After the unit tests, because browsers are slow on a busy machine.
          sequence: { groupOrder: 1 },
          maxWorkers: isSlow ? 1 : '75%',
          // Same as Playwright's timeout for a click.
          expect: { poll: { timeout: 30_000 } },
        },
      },
    ],
  },
});
