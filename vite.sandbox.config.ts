import { defineConfig } from 'vite';

/** Bundles the sandbox back end into one file that runs with Node.js alone. */
export default defineConfig({
  publicDir: false,
  build: {
    ssr: 'sandbox/server.ts',
    outDir: 'build/sandbox',
    target: 'node20',
    rolldownOptions: { output: { entryFileNames: 'server.js' } },
  },
});
