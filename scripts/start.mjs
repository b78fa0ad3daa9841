import { buildApp } from './prepare.mjs';

buildApp();
const { startServer } = await import('../build/sandbox/server.js');
await startServer();
