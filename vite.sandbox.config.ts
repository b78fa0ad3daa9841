import { defineConfig } from 'vite';

/** The back end for one machine, as one file that plain Node.js runs. */
export default defineConfig({
  publicDir: false,
  build: {
    ssr: 'sandbox/server.ts',
    outDir: 'build/sandbox',
    target: 'node20',
    rolldownOptions: { output: { entryFileNames: 'server.js' } },
  },
});
