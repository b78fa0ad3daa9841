import { buildApp, installPackages } from './prepare.mjs';

installPackages();
buildApp();
const { startServer } = await import('../build/sandbox/server.js');
await startServer();
